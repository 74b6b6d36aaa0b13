/** What the draws have in common: the turntable of fourteen, the log of who won what, and a day that ends at midnight. */
import type { ItemRef } from '@/core/const/items';
import type { msgActivity } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import { calendarDayOf } from '../kit/calendar';
import { pushCapped } from '../kit/capped';
import type { Role } from '../kit/Role';
import { pick, pickByLots } from '../kit/random';
import { serverState } from '../kit/state';
import { grantReward } from '../ledger/grant';
import { pay } from '../ledger/pay';
import { robotsOn } from '../robots/robots';
import type { ActivityKind } from './ActivityKind';
import { announce, runFor } from './runs';

type LogLine = Fields<msgActivity.DrawLog>;
type Won = Omit<LogLine, 'nick'>;

const MOST_LINES = 20;
const ROBOT_LINES = 6;

const logs = serverState('drawLogs', (): Record<string, LogLine[]> => ({}));

/** Who has won what on a server, the oldest first. The robots have drawn before the first player looks. */
export class DrawLog {
  constructor(private readonly robotDraw: (role: Role, actId: number, pool: number) => Won) {}

  /** `pool` tells the draws of one activity apart. */
  lines(role: Role, actId: number, pool = 0): LogLine[] {
    const robots = robotsOn(role.sid);
    logs(role)[`${actId} ${pool}`] ??= robots
      .slice(0, ROBOT_LINES)
      .map(() => ({ nick: pick(robots).nick, ...this.robotDraw(role, actId, pool) }));
    return logs(role)[`${actId} ${pool}`];
  }

  /** Tells the other players; the winner has it with his reply. */
  add(role: Role, actId: number, won: Won, pool = 0): void {
    pushCapped(this.lines(role, actId, pool), { nick: role.nick, ...won }, MOST_LINES);
    for (const other of role.turn.onlinePlayers(role.sid)) {
      if (other.uid !== role.uid && runFor(other, actId)) announce(other, actId);
    }
  }
}

interface Slot {
  weight: number;
  reward: number;
}

export const pickSlot = <Data extends { weight: number }>(rows: readonly { cfgData: Data }[]) =>
  pickByLots(rows, row => row.cfgData.weight).cfgData;

/** Pays each win by itself. The rarest comes first: the turntable stops on it, and the log names it. */
export function payWins<Win extends Slot>(role: Role, wins: readonly Win[]) {
  const ordered = wins.toSorted((a, b) => a.weight - b.weight);
  return { wins: ordered, awards: ordered.flatMap(({ reward }) => grantReward(role, reward)) };
}

/** One draw or ten on a turntable whose slots never change. */
export function turnTable(
  role: Role,
  { cost1, cost10 }: Record<'cost1' | 'cost10', ItemRef[]>,
  slots: readonly { cfgData: Slot & { id: number } }[],
  isTen: boolean,
): { awards: ItemRef[]; turntableIds: number[] } {
  pay(role, isTen ? cost10 : cost1);
  const { wins, awards } = payWins(
    role,
    Array.from({ length: isTen ? 10 : 1 }, () => pickSlot(slots)),
  );
  return { awards, turntableIds: wins.map(({ id }) => id) };
}

/** For the `start` of a kind that begins anew every midnight. */
export const today = (role: Role) => ({ day: calendarDayOf(role.now) });

/** Gives such a kind its `start` again, for `onMidnight`. */
export const anew =
  <State extends { day: number }>(kind: ActivityKind<State>) =>
  (role: Role): void =>
    kind.update(role, (state, actId) => {
      if (state.day !== today(role).day) Object.assign(state, kind.rules.start?.(role, actId));
    });
