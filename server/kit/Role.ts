import type { Containers } from '@/config/Containers';
import type { Fields, MessageType } from '@/net/codec/MessageType';
import { writeNotice } from '@/net/frames';
import { isPrepared } from '../gate/prepared';
import { serverOf } from '../gate/servers';
import { robotCard } from '../robots/robotCard';
import { type Robot, robotByUid } from '../robots/robots';
import type { Card } from './feature';
import { checkNick } from './nicks';
import { presence } from './presence';
import type { RoleRow } from './Store';
import type { Turn } from './Turn';

/** A player's role, or a robot, for the length of one turn. */
export class Role {
  readonly uid: string;
  readonly sid: string;
  readonly account: string;
  /** Sex (`Gender`). */
  readonly leadid: number;
  readonly createTime: number;
  #nick: string;
  readonly #leftForEnd = new Set<(role: Role) => void>();

  constructor(
    readonly turn: Turn,
    row: RoleRow,
  ) {
    this.uid = row.uid;
    this.sid = row.sid;
    this.account = row.account;
    this.leadid = row.leadid;
    this.createTime = row.createTime;
    this.#nick = row.nick;
  }

  get nick(): string {
    return this.#nick;
  }

  /** The world's time. */
  get now(): number {
    return this.turn.now;
  }

  get tables(): Containers {
    return this.turn.world.tables;
  }

  get isGm(): boolean {
    return isPrepared(this.account);
  }

  get isOnline(): boolean {
    return this.turn.world.online.has(this.uid);
  }

  /** None for a player. */
  get robot(): Robot | undefined {
    return robotByUid(this.uid);
  }

  get serverOpenTime(): number {
    return serverOf(this.turn, this.sid)!.openTime;
  }

  /** The whole card: a robot's own, or what the features know of a player. */
  get card(): Card {
    const card = { nick: this.nick, leadid: this.leadid, serverName: serverOf(this.turn, this.sid)!.name };
    const robot = this.robot;
    const { all } = this.turn.world.features;
    const shares = all.map(feature => (robot ? feature.robotCard : feature.card)?.(this));
    if (robot) return Object.assign(card, robotCard(robot, this.tables, this.now), ...shares);
    return Object.assign(card, { isOnline: this.isOnline, logoutTime: presence(this).logoutTime }, ...shares);
  }

  /** Refuses a name that breaks the rules or is taken. */
  rename(nick: string): void {
    checkNick(this.turn, this.sid, nick);
    this.turn.world.store.rename(this.uid, nick);
    this.#nick = nick;
  }

  /** Sends a notice with the values as they are now, ahead of the turn's reply. Nothing reaches who is offline. */
  push<Notice extends object>(type: MessageType<Notice>, fields?: Fields<Notice>): void {
    if (!this.isOnline) return;
    const frame = writeNotice({ name: type.name, body: type.encode(type.create(fields)) });
    this.turn.outbox.push({ uid: this.uid, frame });
  }

  /** Runs `step` once at the end of the turn, however often it is asked for: many changes, one push. */
  atEnd(step: (role: Role) => void): void {
    if (this.#leftForEnd.has(step)) return;
    this.#leftForEnd.add(step);
    this.turn.atEnd(() => {
      this.#leftForEnd.delete(step);
      step(this);
    });
  }
}
