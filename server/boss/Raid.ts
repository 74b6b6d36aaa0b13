import type { FieldBossDefine } from '@/config/rows/boss';
import { BossType, type FieldKind } from '@/core/const/contest/boss';
import { bossRowsOf } from '@/services/boss/bossRules';
import { BOSS_WIRES } from '@/services/boss/bossWires';
import { type Contender, type Contenders, isDown, ranked, rivalsFor } from '../field/contenders';
import type { Place } from '../field/EventField';
import type { Role } from '../kit/Role';
import { type Server, serverState } from '../kit/state';

/** One life of a boss, from the first blow to its return. */
interface RaidState {
  kind: FieldKind;
  bossId: number;
  hp: number;
  hpmax: number;
  contenders: Contenders;
  /** The people who have fought it. */
  joined: string[];
  lastBlowTime: number;
  immuneTime?: number;
  rebornTime?: number;
}

const PLACES_SHOWN = 3;
const ROBOTS = { least: 3, spread: 3 };

/** A boss that is unhurt has no entry. */
const states = serverState('bossRaids', (): Record<string, RaidState> => ({}));

/** One world, mingyu or shenyu boss of one server, for the length of a turn. */
export class Raid {
  readonly place: Place;
  readonly #key: string;

  constructor(
    { turn, sid }: Server,
    readonly kind: FieldKind,
    readonly row: FieldBossDefine,
  ) {
    this.place = { turn, sid, mapId: row.map };
    this.#key = `${kind} ${row.cfgData.id}`;
  }

  static all(server: Server, kind: FieldKind): Raid[] {
    return bossRowsOf(server.turn.world.tables, kind).map(row => new Raid(server, kind, row));
  }

  /** Those that are hurt or down. */
  static begun(server: Server): Raid[] {
    return Object.values(states(server)).flatMap(({ kind, bossId }) => {
      const row = server.turn.world.tables.bossContainer.getBossInfoById(kind, bossId);
      return row ? new Raid(server, kind, row) : [];
    });
  }

  /** To read. */
  get state(): Readonly<RaidState> {
    const { id: bossId, hpmax } = this.row.cfgData;
    const fresh = {
      kind: this.kind,
      bossId,
      hp: hpmax,
      hpmax,
      contenders: {},
      joined: [],
      lastBlowTime: this.#now,
    };
    return states(this.place)[this.#key] ?? fresh;
  }

  /** To change. */
  begin(): RaidState {
    states(this.place)[this.#key] = this.state;
    return this.state;
  }

  forget(): void {
    delete states(this.place)[this.#key];
  }

  get wires() {
    return BOSS_WIRES[this.kind];
  }

  /** A world boss pays all who fought it, the others only their killer. */
  get paysAll(): boolean {
    return this.kind === BossType.WorldBoss;
  }

  get isAlive(): boolean {
    return this.state.hp > 0;
  }

  get isShielded(): boolean {
    return (this.state.immuneTime ?? 0) > this.#now;
  }

  /** The same few haunt a boss all its lives. */
  get robots(): string[] {
    return this.isAlive ? rivalsFor(this.place, this.row.cfgData.power, this.#robotCount, this.#key) : [];
  }

  get record() {
    const { bossId, hp, hpmax, joined, contenders, rebornTime, immuneTime } = this.state;
    const leaderBoard = ranked(contenders)
      .slice(0, PLACES_SHOWN)
      .map(({ uid, rank, hurt }) => ({ rank, hurt, nick: this.place.turn.role(uid)?.nick }));
    const joinNum = this.isAlive ? joined.length + this.#robotCount : 0;
    return {
      bossId,
      hp,
      hpmax,
      joinNum,
      leaderBoard,
      rebornTime,
      immuneTime: this.isShielded ? immuneTime : undefined,
    };
  }

  recordOf({ uid }: Role) {
    const { bossId, joined, contenders } = this.state;
    const own: Contender | undefined = contenders[uid];
    return {
      bossId,
      isJoin: joined.includes(uid),
      rank: ranked(contenders).find(entry => entry.uid === uid)?.rank ?? 0,
      hurt: own?.hurt ?? 0,
      inspire: own?.inspire ?? 0,
      ...(isDown(own, this.#now) && { reliveTime: own.reliveTime, killerName: own.killerName }),
    };
  }

  /** The whole server hears of the boss, and everybody who has to do with it of himself. */
  announce(concerned = Object.keys(this.state.contenders)): void {
    const boss = this.record;
    for (const role of this.place.turn.onlinePlayers(this.place.sid)) {
      role.push(this.wires.change, { boss });
      if (concerned.includes(role.uid)) this.tell(role);
    }
  }

  tell(role: Role): void {
    role.push(this.wires.playerChange, { player: this.recordOf(role) });
  }

  get #robotCount(): number {
    return ROBOTS.least + ((this.row.level / 10 + this.kind) % ROBOTS.spread);
  }

  get #now(): number {
    return this.place.turn.now;
  }
}
