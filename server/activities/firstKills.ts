import { ActType } from '@/core/const/activity/activity';
import { dayOf } from '../kit/calendar';
import type { Role } from '../kit/Role';
import { lastRunOf } from '../kit/schedule';
import { serverState } from '../kit/state';
import { robotsOn } from '../robots/robots';
import { ActivityKind } from './ActivityKind';
import { prizes } from './prizes';
import { announce, eventOf, runFor } from './runs';

/** By activity and row, the name of the player who was first. */
const slayers = serverState('firstKills', (): Record<number, Record<number, string>> => ({}));

const rowsOf = (role: Role, actId: number) =>
  role.tables.activityContainer.getAct20Defines(actId).map(row => row.cfgData);

/** Whose prize: every player's once the boss has fallen, or his who has felled it himself. */
export enum KillPrize {
  Server,
  Personal,
}

export const firstKills = new ActivityKind(ActType.ActType20, {
  start: () => ({
    serverGotIds: [] as number[],
    personalKillIds: [] as number[],
    personalGotIds: [] as number[],
  }),
  record: (state, role, actId) => ({ act20: { ...state, serverKillDict: killersOf(role, actId) } }),
  prizes({ serverGotIds, personalKillIds, personalGotIds }, role, actId) {
    const rows = role.tables.activityContainer.getAct20Defines(actId);
    const killers = killersOf(role, actId);
    return [
      prizes(
        rows,
        serverGotIds,
        ({ id }) => id in killers,
        ({ server }) => server,
      ),
      prizes(
        rows,
        personalGotIds,
        ({ id }) => personalKillIds.includes(id),
        ({ personal }) => personal,
      ),
    ];
  },
  onOpen(server, actId) {
    delete slayers(server)[actId];
  },
});

/** The bosses that have fallen, by row. With each day that passes the robots fell one more, unless a player was faster. */
export function killersOf(role: Role, actId: number): Record<number, string> {
  const run = runFor(role, actId) ?? lastRunOf(role, eventOf(actId));
  // A clock that is turned back ends a run before its beginning.
  const days = run ? Math.max(0, dayOf(Math.min(role.now, run.endTime)) - dayOf(run.openTime)) : 0;
  const strongest = robotsOn(role.sid).toSorted((a, b) => b.strength - a.strength);
  const byRobots = rowsOf(role, actId)
    .slice(0, days)
    .map(({ id }, index) => [id, strongest[index % 3].nick]);
  return { ...Object.fromEntries(byRobots), ...slayers(role)[actId] };
}

/** Says that a player has killed a mingyu boss. */
export function noteFirstKill(role: Role, bossId: number): void {
  if (role.robot) return;
  firstKills.update(role, ({ personalKillIds }, actId) => {
    const row = rowsOf(role, actId).find(({ boss }) => boss === bossId);
    if (!row || personalKillIds.includes(row.id)) return;
    personalKillIds.push(row.id);
    if (row.id in killersOf(role, actId)) return;
    slayers(role)[actId] = { ...slayers(role)[actId], [row.id]: role.nick };
    for (const other of role.turn.onlinePlayers(role.sid)) announce(other, actId);
  });
}
