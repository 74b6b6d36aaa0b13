/*
 * Runs ten races, each with targets that a player claims while it is open and a ranking that is
 * paid by mail when it closes. Progress marks a race as changed, and the gathered changes are
 * pushed to the player as fresh records. Closing a race freezes its standings, and the leaderboard
 * then shows those until the race opens again. What a player has won is kept apart from the
 * standings, so a repeated race can rank him anew without paying him again.
 */
import { COMPETITION_MAIL } from '@/core/const/activity/competition';
import { RankType } from '@/core/const/social/social';
import { TaskType } from '@/core/const/TaskType';
import { msgCompetition } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { prizes } from '../../activities/prizes';
import { serverOf } from '../../gate/servers';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { seededRandom } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { lastRunOf, nextRunOf, runOf } from '../../kit/schedule';
import { roleState, type Server, serverState } from '../../kit/state';
import { runsAround, type Span, serverDays } from '../../kit/timetable';
import { gathered } from '../../ledger/gathered';
import { rewardItems } from '../../ledger/grant';
import { holdingOf, totalOf } from '../../ledger/progress';
import { type Board, cardBoard, leaderboard, type Standing, standingsOn } from '../../ledger/social/boards';
import { sendMail } from '../../ledger/social/mail';

/**
 * The two can differ: targets may count grades while the ranking goes by power.
 */
interface Race {
  /** What its targets count. */
  measure: TaskType;
  /** What it is ranked by: a board of its own, or one of the rank lists. */
  board: Board | RankType;
}

/** A race of something that no card shows; `best` is about what the strongest robot has. */
const unseen = (measure: TaskType, best: number): Race => ({
  measure,
  board: {
    score: player => holdingOf(player, measure),
    // Seeding with the robot and the measure gives the same score at every look, so robots don't
    // jump about on the board. With `best` 240, a strength of 1 gives 168 to 240, and a strength
    // of 0.5 gives 21 to 30.
    robotScore: ({ uid, robot }) =>
      Math.round(best * robot!.strength ** 3 * (0.7 + 0.3 * seededRandom(uid + measure)())),
  },
});

/**
 * Adds up the heroes that have a seat; one whose `seatId` is 0 or missing counts nothing. A card
 * without heroes gives undefined, not 0.
 */
const seatedPower = cardBoard(({ heros }) =>
  heros?.heros?.reduce((sum, { seatId, power = 0 }) => sum + (seatId ? power : 0), 0),
);

/** By `compId`, which is also the server's day on which it is run. */
const RACES: Record<number, Race> = {
  1: { measure: TaskType.GreatSummon, board: seatedPower },
  2: { measure: TaskType.MountGrade, board: RankType.MountPower },
  3: { measure: TaskType.WingGrade, board: RankType.WingPower },
  4: { measure: TaskType.PetPower, board: RankType.PetPower },
  5: unseen(TaskType.JewelLevels, 240),
  6: unseen(TaskType.XinfaPower, 50_000),
  7: unseen(TaskType.FabaoPower, 70_000),
  8: unseen(TaskType.GodWeaponPower, 90_000),
  9: { measure: TaskType.Power, board: RankType.Power },
  10: { measure: TaskType.ImmortalFloor, board: RankType.Immortal },
};
/**
 * Object keys are strings, and without `Number` the `includes` check on a client's `compId` would
 * never match.
 */
const COMP_IDS = Object.keys(RACES).map(Number);

const eventOf = (compId: number) => `comp${compId}`;
const timetableOf = (compId: number) => serverDays(compId, 1);

/** Kept for life, so that a race that is run again pays nobody twice. */
const winnings = roleState('competition', () => ({ targetIds: [] as number[], placedIn: [] as number[] }));

/** How each race that is over has ended. */
const results = serverState('competitionResults', (): Record<number, Standing[]> => ({}));

/**
 * The set keeps a race that changes several times from being told more than once in a batch. The
 * record is built at the push, so it holds the values of that moment.
 */
const changed = gathered(
  () => new Set<number>(),
  (role, compIds) => {
    for (const compId of compIds)
      role.push(msgCompetition.SCCompetitionChange, { competitionItem: recordOf(role, compId) });
  },
);

/** Ten races, one on each of a server's first days. GM `event comp4 60` runs one out of turn. */
export default feature({
  events: () =>
    COMP_IDS.map(compId => ({
      name: eventOf(compId),
      when: timetableOf(compId),
      onOpen(server) {
        // Without this, a race that is run again would go on showing the standings of its last
        // run.
        delete results(server)[compId];
        tellAll(server, compId);
      },
      onClose(server) {
        // Settled before the players are told, so that a client that asks for the board on hearing
        // of the end finds the final standings.
        settle(server, compId);
        tellAll(server, compId);
      },
    })),

  requests: [
    answer(msgCompetition.CSCompetitionQuery, role => ({
      competitionItems: COMP_IDS.map(compId => recordOf(role, compId)),
    })),

    answer(msgCompetition.CSCompetitionLeaderboard, (role, { compId, top, low }) => {
      // Must come before `boardOf`, which takes for granted that the race exists.
      if (!COMP_IDS.includes(compId)) refuse(ResultCode.NotFound);
      // The last argument is undefined until the race has been settled.
      return leaderboard(role, boardOf(role, compId), top, low, results(role)[compId]);
    }),

    answer(msgCompetition.CSCompetitionClaims, (role, { targetId }) => {
      const target =
        role.tables.competitionContainer.competitionTargetMap.get(targetId) ?? refuse(ResultCode.NotFound);
      const { compId } = target.cfgData;
      // Targets can be claimed during the run alone; one that was reached but not claimed by the
      // end is lost.
      if (!runOf(role, eventOf(compId))) refuse(ResultCode.ActivityClosed);
      const reached = totalOf(role, RACES[compId].measure);
      // The list of claimed ids spans all races and is not emptied when one opens, so a target
      // claimed in an earlier run stays claimed.
      const targets = prizes([target], winnings(role).targetIds, ({ value }) => value <= reached);
      const { awards } = targets.claim(role, targetId);
      return { awards, competitionItem: recordOf(role, compId) };
    }),
  ],

  onProgress(role, { kind }) {
    // No two races share a measure, so the first match is the right one. Ids start at 1, which
    // lets the check below treat a missing one as false.
    const compId = COMP_IDS.find(id => RACES[id].measure === kind);
    if (compId && role.isOnline && runOf(role, eventOf(compId))) changed(role).add(compId);
  },
});

function recordOf(role: Role, compId: number) {
  const targets = role.tables.competitionContainer.getTargetById(compId);
  return {
    compId,
    ...spanOf(role, compId),
    targetValue: totalOf(role, RACES[compId].measure),
    targetClaimIds: winnings(role).targetIds.filter(id => targets.has(id)),
  };
}

/** On an old server the schedule has never seen the race. */
function spanOf({ turn, sid }: Server, compId: number): Span {
  // Callers may pass a role, so the bare server is rebuilt from `turn` and `sid` for the lookups.
  // A run that is open comes first, then the next one, then the last; the timetable is worked out
  // from the server's opening time only if there is none of these.
  const [server, event] = [{ turn, sid }, eventOf(compId)];
  return (
    runOf(server, event) ??
    nextRunOf(server, event) ??
    lastRunOf(server, event) ??
    runsAround(timetableOf(compId), serverOf(turn, sid)!.openTime, turn.now).latest!
  );
}

/**
 * A race ranked by a `RankType` borrows the board that a feature has registered for it, and that
 * board must exist.
 */
function boardOf({ turn }: Server, compId: number): Board {
  const { board } = RACES[compId];
  return typeof board === 'object' ? board : turn.world.features.boards.get(board)!;
}

function settle(server: Server, compId: number): void {
  const { competitionContainer } = server.turn.world.tables;
  const { name } = competitionContainer.competitionMap.get(compId)!.cfgData;
  const brackets = [...competitionContainer.getRankById(compId).values()];
  // The standings are stored first, and the places are paid from that same list, so the letters
  // agree with what the board shows later.
  results(server)[compId] = standingsOn(server, boardOf(server, compId));
  for (const { uid, rank } of results(server)[compId]) {
    const role = server.turn.role(uid)!;
    // `max` is the best rank of a bracket and `min` the worst, so the smaller number is in `max`:
    // a bracket with `max` 4 and `min` 10 takes in rank 7.
    const bracket = brackets.find(({ max, min }) => max <= rank && rank <= min);
    // Robots keep their places in the standings but get no letter, and the players behind them do
    // not move up.
    if (!bracket || role.robot || winnings(role).placedIn.includes(compId)) continue;
    winnings(role).placedIn.push(compId);
    sendMail(role, { id: COMPETITION_MAIL, params: [name, rank], awards: rewardItems(role, bracket.reward) });
  }
}

function tellAll({ turn, sid }: Server, compId: number): void {
  for (const role of turn.onlinePlayers(sid)) changed(role).add(compId);
}
