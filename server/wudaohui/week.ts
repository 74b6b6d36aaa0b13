import { WINS_A_MATCH, WudaohuiStatus } from '@/core/const/contest/wudaohui';
import { GameConst } from '@/core/const/GameConst';
import { serverOf } from '../gate/servers';
import { calendarDayOf, DAY, HOUR, MINUTE, ZONE_OFFSET } from '../kit/calendar';
import type { Server } from '../kit/state';
import { editionOf, emptyWeek, serversOfTeam, setStatus } from './edition';
import { beginKnockout, playGame, tellKnockout } from './knockout';
import { enterArenasBest, fightForArenasBest } from './qualifying';

interface Step {
  /** From Monday's first moment. */
  at: number;
  run(server: Server, time: number): void;
}

const WEEK = 7 * DAY;
const SATURDAY = 5 * DAY;
const BETWEEN_GAMES = 5 * MINUTE;
export const OPENS_AT = 8 * HOUR;

/** Two rounds on Saturday and two on Sunday, each with time for the longest match. */
const gamesOf = (round: number): Step[] => {
  const [hour, minute] = GameConst.wudaohui_open_time[round]!;
  const start = SATURDAY + Math.floor(round / 2) * DAY + hour * HOUR + minute * MINUTE;
  return Array.from({ length: 2 * WINS_A_MATCH - 1 }, (_, game) => ({
    at: start + game * BETWEEN_GAMES,
    run: server => playGame(server, round),
  }));
};

const STEPS: Step[] = [
  { at: OPENS_AT, run: open },
  ...[0, 1, 2, 3, 4].map(day => ({ at: day * DAY + 22 * HOUR, run: fightForArenasBest })),
  { at: SATURDAY, run: beginKnockout },
  ...[0, 1, 2, 3].flatMap(gamesOf),
];

/** Does what is due. A week that has begun is always played to its end; those in which nobody came are left out. */
export function catchUpWithWeek(server: Server): void {
  const edition = editionOf(server);
  if (edition.monday > 0) runDueSteps(server);
  const monday = Math.max(mondayOf(server.turn.now), firstMonday(server));
  if (monday <= edition.monday) return;
  Object.assign(edition, emptyWeek(), { monday });
  setStatus(server, WudaohuiStatus.Unopen);
  tellKnockout(server);
  runDueSteps(server);
}

/** When something happens next, be it only the turn of the week. */
export function nextStepTime(server: Server): number {
  const { monday, step } = editionOf(server);
  return monday + (STEPS[step]?.at ?? WEEK);
}

function runDueSteps(server: Server): void {
  const edition = editionOf(server);
  while (edition.step < STEPS.length && nextStepTime(server) <= server.turn.now) {
    const time = nextStepTime(server);
    STEPS[edition.step++].run(server, time);
  }
}

function open(server: Server): void {
  enterArenasBest(server);
  setStatus(server, WudaohuiStatus.Qualifying);
}

function mondayOf(time: number): number {
  const day = calendarDayOf(time);
  return (day - ((day + 3) % 7)) * DAY + ZONE_OFFSET;
}

/** The first on which the younger server is a week old. */
function firstMonday(server: Server): number {
  const { openTime } = serverOf(server.turn, serversOfTeam(server)[1].sid)!;
  return mondayOf(openTime + 2 * WEEK - DAY);
}
