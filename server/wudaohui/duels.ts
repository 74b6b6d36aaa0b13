/*
 * Fights the tournament's duels and can fight them again. Each duel is frozen as a report that
 * holds both line-ups, popularity included, and a random seed; `play` works out the result from
 * that report and the config tables, so the first fight and a replay take the same path. Attackers
 * keep their qualifying reports, while knockout reports lie in one list for both servers of a
 * team.
 */
import { hotBuffOf } from '@/services/wudaohui/hotBuffOf';
import type { Fighter } from '../battle/Fighter';
import { fight, type Outcome } from '../battle/fight';
import { fightersOf } from '../battle/fighters';
import { pushCapped } from '../kit/capped';
import type { Role } from '../kit/Role';
import { roleState, type Server, serverState } from '../kit/state';
import { editionOf, entrantOf, serversOfTeam } from './edition';

/** All that it takes to fight a duel again, blow for blow; far smaller than its record. */
interface Report {
  id: number;
  seed: string;
  attackers: Fighter[];
  defenders: Fighter[];
}

export const MOST_LOGS = 50;
/** Fifteen matches of five games. */
const MOST_GAMES = 75;

const ownReports = roleState('wudaohuiReports', (): Report[] => []);
const sharedReports = serverState('wudaohuiGames', (): Report[] => []);
const knockoutReports = (server: Server) => sharedReports(serversOfTeam(server)[0]);

/** A fight under both sides' popularity. One of the qualifying can be replayed by the attacker, a game by all. */
export function duel(attacker: Role, defender: Role, stage: 'qualifying' | 'knockout') {
  // The id comes from a counter that both servers share and that the turn of the week leaves
  // alone, so a lookup across both lists can't meet the same id twice.
  const report = {
    id: ++editionOf(attacker).lastReportId,
    seed: String(Math.random()),
    attackers: cheered(attacker),
    defenders: cheered(defender),
  };
  if (stage === 'qualifying') pushCapped(ownReports(attacker), report, MOST_LOGS);
  else pushCapped(knockoutReports(attacker), report, MOST_GAMES);
  const { battle, isWon } = play(attacker, report);
  return { battle, isWon, log: { winUid: (isWon ? attacker : defender).uid, reportId: report.id } };
}

/**
 * Undefined for a report that is gone or that lies with another attacker.
 */
export function replay(role: Role, reportId: number): Outcome | undefined {
  const report = [...ownReports(role), ...knockoutReports(role)].find(({ id }) => id === reportId);
  return report && play(role, report);
}

function play({ tables }: Role, { attackers, defenders, seed }: Report): Outcome {
  return fight(tables, attackers, defenders, { seed });
}

function cheered(role: Role): Fighter[] {
  const buff = hotBuffOf(role.tables.wudaohuiContainer, entrantOf(role, role.uid)?.hot ?? 0).cfgData;
  return fightersOf(role).map(fighter => {
    // The buff goes on a copy, so that the object from `fightersOf` keeps its own values.
    const prop = { ...fighter.prop };
    for (const key of ['hpmax', 'att', 'def', 'crit2'] as const) prop[key] = (prop[key] ?? 0) + buff[key];
    return { ...fighter, prop };
  });
}
