/*
 * Answers the requests of a weekly tournament and moves its phase along with the world clock. What
 * the two servers share sits in the edition (status, king, forecasts, rounds), while each player's
 * flowers and claimed rewards sit in his own part. The query and the requests that go through
 * admit call catchUpWithWeek before they read the status, so they judge the phase the clock asks
 * for and not a stale one. Login, the tick and the gm command catch up in the same way, and the gm
 * command moves the clock itself.
 */
import { FORECAST_SLOTS, isRunning, WUDAOHUI_FUNCTION, WudaohuiStatus } from '@/core/const/contest/wudaohui';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType, ResourceId } from '@/core/const/items';
import { msgWudaohui } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { clockText } from '../../kit/calendar';
import { answer, feature } from '../../kit/feature';
import { catchUpWithDay } from '../../kit/presence';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { catchUpWithSchedule } from '../../kit/schedule';
import { requireFunction } from '../../ledger/functions';
import { grantReward } from '../../ledger/grant';
import { askedCount, pay } from '../../ledger/pay';
import { PLACES_ON_A_BOARD } from '../../ledger/social/boards';
import { replay } from '../../wudaohui/duels';
import { addHot, editionOf, entrantOf, type Forecast, standingsBy } from '../../wudaohui/edition';
import { knockoutOf } from '../../wudaohui/knockout';
import { beginDay, challenge, drawRivals, partOf, qualifyingOf } from '../../wudaohui/qualifying';
import { catchUpWithWeek, nextStepTime, OPENS_AT } from '../../wudaohui/week';

const { Qualifying, Top8, Top4, Top2, Top1, Close } = WudaohuiStatus;
/**
 * The gm command takes these words as its argument and lists them in its description. A word that
 * is no key gives undefined and is refused there.
 */
const PHASES = new Map(
  Object.entries({ qualifying: Qualifying, top8: Top8, top4: Top4, top2: Top2, top1: Top1, close: Close }),
);

/** The weekly tournament of two servers: five days of qualifying, then a knockout of sixteen. */
export default feature({
  requests: [
    answer(msgWudaohui.CSWudaohuiQuery, role => {
      catchUpWithWeek(role);
      const { status, kingUid, monday, forecasts } = editionOf(role);
      // These fields are answered in every phase, so a client can still show the last king and
      // knockout while no edition runs.
      const lasting = { status, kingUid, lastOpenTime: monday + OPENS_AT, knockout: knockoutOf(role) };
      if (!isRunning(status)) return lasting;
      const { flower, flowerGotIds, todayFlower, todayFlowerGotIds } = partOf(role);
      const flowers = {
        flower,
        flowerGotIds,
        todayFlower,
        todayFlowerGotIds,
        hot: entrantOf(role, role.uid)?.hot,
      };
      // A player who has made no forecast has no entry here, and spreading undefined adds no
      // fields.
      return { ...lasting, ...flowers, ...forecasts[role.uid], qualifying: qualifyingOf(role) };
    }),

    answer(msgWudaohui.CSWudaohuiQualifyingLeadboard, role => boardOf(role, 'score')),
    answer(msgWudaohui.CSWudaohuiHotLeadboard, role => boardOf(role, 'hot')),

    answer(msgWudaohui.CSWudaohuiChangeEnemy, role => {
      admit(role, Qualifying);
      pay(role, [GameConst.wudaohui_refresh_cost]);
      // Drawn after the payment, so a payment that is refused leaves the old rivals in place.
      drawRivals(role);
      return { qualifying: qualifyingOf(role) };
    }),

    answer(msgWudaohui.CSWudaohuiBattle, (role, { enemyIdx }) => {
      admit(role, Qualifying);
      return { battle: challenge(role, enemyIdx), qualifying: qualifyingOf(role) };
    }),

    answer(msgWudaohui.CSWudaohuiReplay, (role, { reportId }) => ({
      battle: replay(role, reportId)?.battle ?? refuse(ResultCode.NotFound),
    })),

    answer(msgWudaohui.CSWudaohuiFlower, (role, { tarUid, num }) => {
      admit(role);
      // Looked up before paying, so an unknown target costs no flowers. It also makes the lookup
      // of the target's role below sound.
      if (!entrantOf(role, tarUid)) refuse(ResultCode.NotFound);
      pay(role, [{ t: MaterialType.Props, id: ResourceId.Flower, n: askedCount(num) }]);
      addHot(role.turn.role(tarUid)!, num);
      const part = partOf(role);
      // The giver's two counters grow together and are what the two reward requests measure; the
      // receiver gains hot instead. Giving 10 with 25 in all and 5 today leaves 35 and 15.
      part.flower += num;
      part.todayFlower += num;
      return { flower: part.flower, todayFlower: part.todayFlower };
    }),

    answer(msgWudaohui.CSWudaohuiFlowerReward, (role, { id }) => {
      admit(role);
      const { flower, flowerGotIds } = partOf(role);
      const row = role.tables.wudaohuiContainer.getFlowerDefine(id)?.cfgData;
      // claim adds the id to this same array, so the reply already lists the reward just taken.
      return { awards: claim(role, row, flower, flowerGotIds), flowerGotIds };
    }),

    answer(msgWudaohui.CSWudaohuiTodayFlowerReward, (role, { id }) => {
      admit(role);
      const { todayFlower, todayFlowerGotIds } = partOf(role);
      const row = role.tables.wudaohuiContainer.getPopularDailyDefine(id)?.cfgData;
      return { awards: claim(role, row, todayFlower, todayFlowerGotIds), todayFlowerGotIds };
    }),

    answer(msgWudaohui.CSWudaohuiFans8, (role, { idol8Dict }) => {
      admit(role, Qualifying);
      const slots = Object.values(idol8Dict);
      // The indexOf test finds duplicates: with slots 0, 2, 0 the last one has index 2 but is
      // first found at 0, so the request is refused. This runs before unknown entrants are
      // dropped, so their slots count too. An empty dictionary passes and clears the forecast.
      if (slots.some((slot, index) => slot < 0 || slot >= FORECAST_SLOTS || slots.indexOf(slot) < index))
        refuse(ResultCode.BadRequest);
      // A client that was online at the turn of the week still names last week's favourites.
      const picks = Object.entries(idol8Dict).filter(([uid]) => entrantOf(role, uid));
      forecastOf(role).idol8Dict = Object.fromEntries(picks);
      return { idol8Dict: forecastOf(role).idol8Dict };
    }),

    answer(msgWudaohui.CSWudaohuiFansKing, (role, { tarUid }) => {
      admit(role, Top8);
      const [{ round, maths }] = editionOf(role).rounds;
      // Only the first entry of the rounds matters: the king may be forecast until its round
      // counter leaves 0.
      if (round > 0) refuse(ResultCode.ActivityClosed);
      // The pick must be one of the fighters of that entry's matches. A request without a target
      // skips this check and clears the pick below.
      if (tarUid && !maths.some(({ attUid, defUid }) => tarUid === attUid || tarUid === defUid))
        refuse(ResultCode.NotFound);
      forecastOf(role).idolKing = tarUid || undefined;
      return { idolKing: forecastOf(role).idolKing };
    }),
  ],

  gm: {
    wudaohui: {
      param: 'next',
      desc: `把世界时钟拨到武道会的下一步（next）或某个阶段：${[...PHASES.keys()].join('、')}；留空则只查看`,
      run(role, word) {
        catchUpWithWeek(role);
        if (word === 'next') stepAhead(role);
        else if (word !== '') {
          const wanted = PHASES.get(word) ?? refuse(ResultCode.NotFound);
          // Goes step by step, so the phases on the way are caught up with one after another. If
          // the wanted phase is already on, the clock stays where it is.
          while (editionOf(role).status !== wanted) stepAhead(role);
        }
        // The clock may have passed midnight or a scheduled moment, so the player's day and
        // schedule follow before the reply is made.
        catchUpWithDay(role);
        catchUpWithSchedule(role);
        return `武道会 ${WudaohuiStatus[editionOf(role).status]}，世界时间 ${clockText(role.now)}`;
      },
    },
  },

  onLogin: catchUpWithWeek,

  onNewDay: role => beginDay(role),

  onTick(turn) {
    // Catches up once per server and not once per player: online players of servers 1, 1 and 2
    // lead to two calls.
    for (const sid of new Set(turn.onlinePlayers().map(role => role.sid))) catchUpWithWeek({ turn, sid });
  },
});

/** Refuses unless the player may take part and the edition runs, where given in that phase. */
function admit(role: Role, phase?: WudaohuiStatus): void {
  requireFunction(role, WUDAOHUI_FUNCTION);
  catchUpWithWeek(role);
  const { status } = editionOf(role);
  // A given phase must match exactly, so a request for Top8 is refused during Qualifying. Without
  // one, any running status will do.
  if (phase ? status !== phase : !isRunning(status)) refuse(ResultCode.ActivityClosed);
}

/**
 * The player's own row is sought in the full standings and not in the cut list, so he sees it even
 * below the last place shown. It is undefined if he does not stand there at all.
 */
function boardOf(role: Role, measure: 'score' | 'hot') {
  const standings = standingsBy(role, measure);
  return {
    ranks: standings.slice(0, PLACES_ON_A_BOARD),
    mine: standings.find(({ uid }) => uid === role.uid),
  };
}

/**
 * Makes the entry on first use and keeps an existing one, so choosing a king does not wipe the
 * eight favourites.
 */
function forecastOf(role: Role): Forecast {
  editionOf(role).forecasts[role.uid] ??= { idol8Dict: {} };
  return editionOf(role).forecasts[role.uid];
}

/** The id of a flower reward is the number of flowers that it takes. */
function claim(role: Role, row: { id: number; reward: number } | undefined, given: number, gotIds: number[]) {
  if (!row) refuse(ResultCode.NotFound);
  if (gotIds.includes(row.id)) refuse(ResultCode.AlreadyClaimed);
  // A row with id 50 refuses at 49 flowers and pays at 50. Flowers are not used up, so one total
  // can serve several rows.
  if (given < row.id) refuse(ResultCode.ConditionNotMet);
  gotIds.push(row.id);
  return grantReward(role, row.reward);
}

function stepAhead(role: Role): void {
  // Shifts by the difference: at time 1000 with the next step at 1600 the clock moves by 600. The
  // catch-up then applies the step, without which the loop in the gm command would not see the
  // status change.
  role.turn.shiftClock(nextStepTime(role) - role.now);
  catchUpWithWeek(role);
}
