import type { Containers } from '@/config/Containers';
import { ResultCode } from '@/net/ResultCode';
import { Gate } from './gate/Gate';
import { Features, gatherFeatures } from './kit/Features';
import type { Feature } from './kit/feature';
import { catchUpWithDay } from './kit/presence';
import { Store } from './kit/Store';
import { calmSwitches } from './kit/Switches';
import { Turn } from './kit/Turn';
import { readTables } from './kit/tables';
import { readSettings, type Settings } from './settings';
import { Connection } from './socket/Connection';
import type { Peer } from './socket/Line';

export interface WorldOptions {
  /** The SQLite file; without one the world forgets all when it closes. */
  dataFile?: string;
  settings?: Partial<Settings>;
  /** In place of the features in server/feature. */
  features?: Feature[];
  /** Roles begin with the chain of target tasks behind them, and so with all its gates open. */
  skipsTasks?: boolean;
  /** In place of the machine's clock. */
  realTime?: () => number;
  /** In place of the console. */
  log?: (...details: unknown[]) => void;
}

/** The stand-in for gate and game servers. It knows no network: `startWorld` puts it on one, tests call it directly. */
export class World {
  readonly settings: Settings;
  readonly store: Store;
  readonly features: Features;
  readonly gate: Gate;
  readonly realTime: () => number;
  readonly log: (...details: unknown[]) => void;
  readonly skipsTasks: boolean;
  readonly switches = calmSwitches();
  readonly connections = new Set<Connection>();
  /** The connections of the roles that are logged in, by uid. */
  readonly online = new Map<string, Connection>();
  #tables: Containers | undefined;

  static async open(options: WorldOptions = {}): Promise<World> {
    return new World(options.features ?? (await gatherFeatures()), options);
  }

  private constructor(features: Feature[], options: WorldOptions) {
    this.settings = { ...readSettings(), ...options.settings };
    this.features = new Features(features);
    this.store = new Store(options.dataFile);
    this.gate = new Gate(this);
    this.realTime = options.realTime ?? Date.now;
    this.skipsTasks = options.skipsTasks ?? false;
    this.log = options.log ?? console.error;
  }

  /** The built tables, in the client's own containers. */
  get tables(): Containers {
    this.#tables ??= readTables();
    return this.#tables;
  }

  /** Runs `work` as one transaction. Its pushes leave only after the commit; when it throws, nothing happened. */
  turn<T>(work: (turn: Turn) => T): T {
    if (this.store.inTransaction) throw new Error('a turn is running: work with that one');
    const turn = new Turn(this);
    const result = this.store.transaction(() => {
      const result = work(turn);
      turn.save();
      return result;
    });
    for (const { uid, frame } of turn.outbox) this.online.get(uid)?.send(frame);
    return result;
  }

  /** A turn that nobody asked for, so that nobody can be told of its failure but the log. */
  quietTurn(work: (turn: Turn) => void): void {
    try {
      this.turn(work);
    } catch (error) {
      this.report(error);
    }
  }

  /** Logs what no client is to blame for, and answers with the code that tells them so. */
  report(error: unknown): ResultCode {
    const hindrance = this.store.hindranceIn(error);
    this.log(hindrance ?? error);
    return hindrance ? ResultCode.Maintenance : ResultCode.ServerError;
  }

  connect(peer: Peer): Connection {
    return new Connection(this, peer);
  }

  /** What happens as time passes; due every second. */
  tick(): void {
    for (const uid of this.online.keys()) this.quietTurn(turn => catchUpWithDay(turn.role(uid)!));
    for (const feature of this.features.all) {
      if (feature.onTick) this.quietTurn(turn => feature.onTick?.(turn));
    }
  }

  /** Moves the clock and lets what is due then happen. */
  shiftClock(ms: number): void {
    this.turn(turn => turn.shiftClock(ms));
    this.tick();
  }

  /** Cuts every client off, as a failing network would. */
  loseLines(): void {
    for (const connection of [...this.connections]) connection.close();
  }

  resetSwitches(): void {
    Object.assign(this.switches, calmSwitches());
  }

  close(): void {
    this.loseLines();
    try {
      this.store.close();
    } catch (error) {
      this.report(error);
    }
  }
}
