import type { Containers } from '@/config/Containers';
import type { msgBase, msgEntry, msgGm } from '@/generated/messages';
import type { Fields, RequestType } from '@/net/codec/MessageType';
import type { ActivityKind } from '../activities/ActivityKind';
import type { Progress } from '../ledger/progress';
import type { Board } from '../ledger/social/boards';
import type { Features } from './Features';
import type { Role } from './Role';
import type { TimedEvent } from './schedule';
import type { Turn } from './Turn';

/** The accounts that stand ready for development: a fresh role, one at level 30, one that has everything. */
export type PreparedAccount = 'new' | 'lv30' | 'rich';

/** What others see of a player. */
export type Card = Fields<msgBase.PlayerData>;

/** One feature of the local world: the default export of a file in server/feature. All parts are optional. */
export interface Feature {
  /** Hooks run in rising order, by file name among equals; 0 when not given. */
  order?: number;
  /** A request that no feature answers is refused as unknown. */
  requests?: Answer[];
  /** GM commands by their word. */
  gm?: Record<string, GmCommand>;
  /** Rank boards by the id that clients ask for (`RankType`). */
  boards?: Record<string, Board>;
  /** What it has on the schedule. */
  events?(tables: Containers, features: Features): TimedEvent[];
  /** The kinds of activity that it runs; the calendar opens no others. */
  activities?: ActivityKind[];
  /** This feature's fields of a player's card. */
  card?(role: Role): Card;
  /** The same for a robot, where players can change what it is. */
  robotCard?(role: Role): Card;
  /** This feature's fields of the login reply; level, power, VIP level and label come from the card. */
  loginFields?(role: Role): Fields<msgEntry.SCLogin>;
  onCreate?(role: Role): void;
  /** Fills the role of a prepared account, after every feature's `onCreate`. */
  onPrepare?(role: Role, account: PreparedAccount): void;
  /** The role counts as online only afterwards: pushes to it from here go nowhere, its queries will tell it all. */
  onLogin?(role: Role): void;
  onLogout?(role: Role): void;
  /** Once for each role after the daily reset: at once when it is online, else before its next `onLogin` or deed. */
  onNewDay?(role: Role, daysPassed: number): void;
  /** The same once after midnight, which the calendar's days begin with. */
  onMidnight?(role: Role): void;
  /** Hears every `did` and `has`, at once and also for a role that is offline or just being made. */
  onProgress?(role: Role, progress: Progress): void;
  /** Every second, in a turn of its own. */
  onTick?(turn: Turn): void;
}

export interface GmCommand {
  /** What to type after the word, as the console shows it. */
  param: string;
  desc: string;
  /** Returns the text for the console, or the whole reply when there is a battle to play. */
  run(role: Role, param: string): string | Fields<msgGm.SCGmDo>;
}

export interface Answer {
  type: RequestType;
  handle(role: Role, request: object): unknown;
}

/** Gives a feature file its types. */
export function feature(definition: Feature): Feature {
  return definition;
}

/** Answers one request with the fields of its reply. Handlers are synchronous: each is one transaction. */
export function answer<Request extends object, Reply extends object | undefined>(
  type: RequestType<Request, Reply>,
  handle: (role: Role, request: Request) => Reply extends object ? Fields<Reply> : void,
): Answer {
  return { type, handle };
}
