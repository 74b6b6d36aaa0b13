import { robotByUid, robotsOn } from '../robots/robots';
import type { World } from '../World';
import { presence } from './presence';
import { Role } from './Role';
import type { RoleRow } from './Store';

interface OpenState {
  owner: string;
  key: string;
  value: object;
  /** As it was read; none for a state that is new. */
  stored: string | undefined;
}

/**
 * One step of the world, usually one request: all of it happens or none. States are read on first use and
 * written at the end, and pushes wait until that is committed. Keep neither a turn nor its roles beyond it.
 */
export class Turn {
  /** The frames to send once the turn is committed. */
  readonly outbox: { uid: string; frame: Uint8Array }[] = [];
  readonly #states = new Map<string, OpenState>();
  readonly #roles = new Map<string, Role>();
  readonly #closingSteps: (() => void)[] = [];
  readonly #realTime: number;

  constructor(readonly world: World) {
    this.#realTime = world.realTime();
  }

  /** The world's time in milliseconds; it stands still during a turn. */
  get now(): number {
    return this.#realTime + this.#clock.shift;
  }

  /** When the world first ran; the opening times of its servers count from here. */
  get foundedAt(): number {
    return this.#clock.foundedAt;
  }

  /** Moves the world's clock for everybody, and for good. */
  shiftClock(ms: number): void {
    this.#clock.shift += ms;
  }

  /** A player or a robot, online or not. */
  role(uid: string): Role | undefined {
    const known = this.#roles.get(uid);
    if (known) return known;
    const row = this.world.store.role(uid) ?? robotByUid(uid);
    return row && this.#roleOf(row);
  }

  roleNamed(sid: string, nick: string): Role | undefined {
    const row = this.world.store.roleNamed(sid, nick) ?? robotsOn(sid).find(robot => robot.nick === nick);
    return row && this.#roleOf(row);
  }

  /** An account's roles, the one played last first. */
  rolesOfAccount(account: string): Role[] {
    const roles = this.world.store.rolesOfAccount(account).map(row => this.#roleOf(row));
    return roles.sort((a, b) => presence(b).loginTime - presence(a).loginTime);
  }

  /** The roles that people made on a server. */
  players(sid: string): Role[] {
    return this.world.store.rolesOnServer(sid).map(row => this.#roleOf(row));
  }

  /** The robots of a server, the strongest first. */
  robots(sid: string): Role[] {
    return robotsOn(sid).map(row => this.#roleOf(row));
  }

  /** The players who are logged in: on one server, or on all. */
  onlinePlayers(sid?: string): Role[] {
    const roles = [...this.world.online.keys()].map(uid => this.role(uid)!);
    return roles.filter(role => sid === undefined || role.sid === sid);
  }

  /** What `roleState` and `serverState` are built on. */
  state<T extends object>(owner: string, key: string, start: () => T): T {
    const id = `${owner}/${key}`;
    const open = this.#states.get(id);
    if (open) return open.value as T;
    const stored = this.world.store.state(owner, key);
    const value = stored === undefined ? start() : grown(JSON.parse(stored), start);
    this.#states.set(id, { owner, key, value, stored });
    return value;
  }

  atEnd(step: () => void): void {
    this.#closingSteps.push(step);
  }

  /** Runs the steps left for the end, and those that they leave in their turn. */
  settle(): void {
    while (this.#closingSteps.length > 0) this.#closingSteps.shift()!();
  }

  /** Writes the states that changed. */
  save(): void {
    this.settle();
    for (const { owner, key, value, stored } of this.#states.values()) {
      const json = JSON.stringify(value);
      if (json !== stored) this.world.store.setState(owner, key, json);
    }
  }

  get #clock() {
    return this.state('world', 'clock', () => ({ shift: 0, foundedAt: this.#realTime }));
  }

  #roleOf(row: RoleRow): Role {
    const role = this.#roles.get(row.uid) ?? new Role(this, row);
    this.#roles.set(row.uid, role);
    return role;
  }
}

function grown<T extends object>(stored: T, start: () => T): T {
  return Array.isArray(stored) ? stored : { ...start(), ...stored };
}
