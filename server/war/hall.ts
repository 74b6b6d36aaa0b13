/** The sign-up for the Lingxiao hall, and the battle of two servers in it. */
import { GameConst } from '@/core/const/GameConst';
import { WarLine, WarMail, WarRefusal } from '@/core/const/sect/jzlx';
import { msgJuezhanlingxiao as msg } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import type { Battle } from '../battle/Fighter';
import { contenderOf, isDown, relive, requireAlive, strikeDown } from '../field/contenders';
import { EventField } from '../field/EventField';
import { DAY } from '../kit/calendar';
import { answer } from '../kit/feature';
import type { Role } from '../kit/Role';
import { pick } from '../kit/random';
import { refuse } from '../kit/refuse';
import type { Server } from '../kit/state';
import { rewardItems } from '../ledger/grant';
import { memberOf, requireSect, sectOf, sectsOn } from '../ledger/sect/sects';
import { sendMail } from '../ledger/social/mail';
import {
  type Assault,
  assaultRecord,
  beginAssault,
  fell,
  foesOf,
  isWon,
  scoreBoard,
  sectStandings,
  standings,
  storm,
} from './Assault';
import { guardsOf, isComplete, islandOf, powerOf, powerOfAll, soldiersOf } from './islands';
import { championOf, enthrone, hallRecord } from './throne';
import {
  atClock,
  isOfAge,
  type Moment,
  nameOf,
  proclaim,
  requireWar,
  requireWarrior,
  rewardOfRank,
  tablesOf,
  tellAll,
  timeOfDay,
  warOf,
} from './war';

/**
 * Decides which sect gets the hall: servers sign up, the two strongest fight, and the winner's
 * sect is enthroned. contestHall picks the two and puts a HallFight into the war, or enthrones a
 * champion at once if the own server isn't among them. Requests, robots' blows on the field and
 * robotsFightForHall all change that one object and then call carryOn. As soon as the fight is
 * won, carryOn calls decide, which awards the contenders, clears the fight and enthrones the
 * victor.
 */
export interface HallFight extends Assault {
  /** The two servers, or the own alone. */
  sids: string[];
}

/**
 * The start counts and the end doesn't: 19:30 is in time, 20:00 is too late.
 */
const SIGNUP = { afterDays: 10, from: atClock('19:30'), to: atClock('20:00') };
/** Of each camp; the other server sends more, so that the players must tip the scales. */
const ROBOTS = { own: 2, rival: 4, everyMs: 20_000, aloneMs: 90_000 };
/**
 * Goes to the winner's `hurt`, also when the winner is the one who was challenged.
 */
const DUEL_SCORE = 50;
const DEAD_SECONDS = 30;

const rowOf = (server: Server) => tablesOf(server).getLxCityDefine()!.cfgData;

/**
 * With a rival server this gives up to two own robots and four of the other; with the own server
 * alone, up to two.
 */
const robotsOf = (server: Server, { sids }: HallFight) =>
  sids.flatMap(sid => soldiersOf(server, sid).slice(0, sid === server.sid ? ROBOTS.own : ROBOTS.rival));

/**
 * Leaves out robots that are down at the given moment, so the field shows none that wait for
 * revival.
 */
const standingRobots = (at: Moment, fight: HallFight) =>
  robotsOf(at, fight).filter(({ uid }) => !isDown(fight.contenders[uid], at.now));

const field = new EventField({
  isMap: (mapId, { jzlxContainer }) => mapId === jzlxContainer.getLxCityDefine()!.cfgData.map,
  foes: place => (warOf(place).hallFight ? foesOf(warOf(place).hallFight!, rowOf(place)) : []),
  robots(place) {
    const { hallFight } = warOf(place);
    // A place carries no time of its own, so the turn's clock is put in for the check of who is
    // down.
    return hallFight
      ? standingRobots({ ...place, now: place.turn.now }, hallFight).map(({ uid }) => uid)
      : [];
  },
  onBlow(place, robot, key) {
    const { hallFight } = warOf(place);
    // `nextBlow` is one clock for all robots together: after a blow at 20:05:00 no robot strikes
    // before 20:05:20. A foe that has already fallen is no longer in `left`, and a blow at it is
    // ignored.
    if (!hallFight?.left.includes(key) || robot.now < hallFight.nextBlow) return;
    hallFight.nextBlow = robot.now + ROBOTS.everyMs;
    fell(hallFight, rowOf(place), robot, key);
    carryOn({ ...place, now: robot.now }, hallFight);
  },
});

const peopleOf = (server: Server) =>
  field.people({ turn: server.turn, sid: server.sid, mapId: rowOf(server).map });

export const hallRequests = [
  answer(msg.CSJuezhanlingxiaoSignupQuery, role => {
    // Before the own server has signed up, members and sects stay empty, though it may have
    // guards.
    const sent = requireWar(role).isSignup ? guardsOf(role, islandOf(role)) : [];
    // Each sect counts with the power of its members among the guards; a sect that sends nobody
    // sums to zero and drops out.
    const sects = sectsOn(role)
      .map(sect => ({ name: sect.name, power: powerOfAll(sent.filter(guard => sectOf(guard) === sect)) }))
      .filter(({ power }) => power > 0);
    return {
      servers: candidates(role, isSignupTime(role)).map(({ sid, power }) => ({
        sid: nameOf(role, sid),
        power,
      })),
      members: sent.map(guard => ({ nick: guard.nick, power: powerOf(guard) })),
      sects: sects.sort((a, b) => b.power - a.power),
    };
  }),

  answer(msg.CSJuezhanlingxiaoSignup, role => {
    const war = requireWarrior(role, 'enroll');
    // Signing up takes every city of the own island, a hall that nobody holds yet and no battle
    // under way.
    if (!isComplete(role, islandOf(role)) || war.hall || war.hallFight) refuse(ResultCode.ConditionNotMet);
    if (!isSignupTime(role)) refuse(WarRefusal.NoSignupNow);
    war.isSignup = true;
  }),

  answer(msg.CSJuezhanlingxiaoOccupyEnter, role => {
    const fight = requireFight(role);
    // Called for its effect on `contenders`: whoever enters is entered there before his record is
    // made.
    contenderOf(fight.contenders, role);
    return { occupyWar: recordOf(role, fight) };
  }),

  answer(msg.CSJuezhanlingxiaoOccupyBattle, (role, { npcUid }) => {
    const fight = requireFight(role);
    requireAlive(fight.contenders[role.uid], role.now);
    // This `isWon` is the outcome of the single battle and hides the imported function of that
    // name, which tells whether the whole assault is over.
    const { battle, isWon } = storm(fight, rowOf(role), role, field.foeKey(role, npcUid));
    return settle(role, fight, battle, isWon ? undefined : role);
  }),

  answer(msg.CSJuezhanlingxiaoOccupyPK, (role, { tarUid }) => {
    const fight = requireFight(role);
    requireAlive(fight.contenders[role.uid], role.now);
    const rival = field.opponent(role, tarUid);
    if (rival.sid === role.sid) refuse(WarRefusal.Comrade);
    const { battle, isWon } = field.duel(role, rival);
    // The points are booked before settle, since its carryOn may end the fight and count the
    // scores.
    contenderOf(fight.contenders, isWon ? role : rival).hurt += DUEL_SCORE;
    return settle(role, fight, battle, isWon ? rival : role);
  }),

  answer(msg.CSJuezhanlingxiaoOccupyRelive, role => {
    const fight = requireFight(role);
    relive(role, fight.contenders[role.uid], [GameConst.JZLX_revive_cost].flat());
    pushRecord(role, fight);
  }),

  answer(msg.CSJuezhanlingxiaoOccupyMineSectLeaderboard, role => ({
    leaderboard: scoreBoard(role, requireWar(role).hallFight, requireSect(role)),
  })),

  answer(msg.CSJuezhanlingxiaoOccupyProgressLeaderboard, role => {
    const { islands, progress } = requireWar(role);
    const rows = islands.map(({ sid }) => ({ sid: nameOf(role, sid), score: progress[sid] ?? 0 }));
    // Ranks follow the position, so equal scores still get different ranks, in the order of the
    // islands.
    const ranked = rows.sort((a, b) => b.score - a.score).map((row, index) => ({ ...row, rank: index + 1 }));
    return { occupyProgressLeaderboard: ranked };
  }),
];

/** Whether the war is old enough for the hall. */
export const isHallDue = (at: Moment) => at.now >= warOf(at).openTime + SIGNUP.afterDays * DAY;

/** The sign-up closes: the two strongest fight. A battle without the own server is decided at once. */
export function contestHall(at: Moment): void {
  const war = warOf(at);
  // A hall that is taken or being fought for is left alone, so a repeated call changes nothing.
  if (war.hall || war.hallFight) return;
  // Ends a sign-up that was opened by hand, which isSignupTime would otherwise go on honouring.
  war.signupEnd = 0;
  // The robots' masters step in where no player is there to do it.
  war.isSignup ||= isComplete(at, islandOf(at)) && !at.turn.onlinePlayers(at.sid).some(mayEnrol);
  // Other servers count as open here whatever the hour. With powers 900, 700 and an own 500, the
  // own server is left out and the champion of the first takes the hall unfought.
  const sids = candidates(at, true)
    .slice(0, 2)
    .map(({ sid }) => sid);
  if (sids.includes(at.sid)) {
    war.hallFight = { ...beginAssault(at.now + ROBOTS.aloneMs), sids };
    tellAll(at, msg.SCJuezhanlingxiaoOccupyBegin, { occupyAttack: {} });
    proclaim(at, WarLine.HallBattle, [], nameOf(at, at.sid));
  } else if (sids.length > 0) {
    enthrone(at, championOf(at, sids[0]));
    tellAll(at, msg.SCJuezhanlingxiaoOccupyChange, { lingxiaoOccupy: hallRecord(at) });
  }
}

/** While no player is in the hall, the robots fight on at their leisure, up to this moment or `toTheEnd`. */
export function robotsFightForHall(at: Moment, toTheEnd = false): void {
  const fight = warOf(at).hallFight;
  // Unless the fight is to be finished, the robots wait for their next blow and give way to
  // anybody present in the hall.
  if (!fight || (!toTheEnd && (at.now < fight.nextBlow || peopleOf(at).length > 0))) return;
  while (!isWon(fight) && (toTheEnd || fight.nextBlow <= at.now)) {
    // Moves on from the old time, not from now, so missed blows are made up: due at 20:00:00 and
    // called at 20:03:10, the robots strike three times and are next due at 20:04:30.
    fight.nextBlow += ROBOTS.aloneMs;
    fell(fight, rowOf(at), pick(robotsOf(at, fight)), fight.left[0]);
  }
  // Once after all blows, so that many of them cause one update and at most one decision.
  carryOn(at, fight);
}

function isSignupTime(at: Moment): boolean {
  const time = timeOfDay(at.now);
  // Two ways in: a `signupEnd` that lies ahead, whatever the war's age, or the daily hours once
  // the hall is due.
  return at.now < warOf(at).signupEnd || (isHallDue(at) && time >= SIGNUP.from && time < SIGNUP.to);
}

function mayEnrol(role: Role): boolean {
  const rights = role.tables.sectContainer.getSectPowerDefine(memberOf(role)?.job);
  // A role without a sect, or whose job has no row of rights, counts as not allowed.
  return Boolean(rights?.isEnroll) && isOfAge(role);
}

/** Those signed up, the strongest first. The other servers sign up as soon as they may. */
function candidates(server: Server, isOpen: boolean) {
  // The own server counts if it has signed up, whatever `isOpen` says; the others need `isOpen`
  // and a complete island. On equal power the own server comes first.
  const { islands, isSignup } = warOf(server);
  return islands
    .filter(island => (island.sid === server.sid ? isSignup : isOpen && isComplete(server, island)))
    .map(island => ({ sid: island.sid, power: powerOfAll(guardsOf(server, island)) }))
    .sort((a, b) => b.power - a.power || Number(b.sid === server.sid) - Number(a.sid === server.sid));
}

function requireFight(role: Role): HallFight {
  return requireWarrior(role).hallFight ?? refuse(WarRefusal.NoHallFight);
}

function recordOf(role: Role, fight: HallFight) {
  return { ...assaultRecord(role, fight), reliveTime: fight.contenders[role.uid]?.reliveTime };
}

function pushRecord(role: Role, fight: HallFight): void {
  role.push(msg.SCJuezhanlingxiaoOccupyWarChange, { occupyWar: recordOf(role, fight) });
}

/**
 * The loser is undefined when a player has beaten a foe. A loser is struck down before carryOn, so
 * that the records pushed there already show his revival time.
 */
function settle(role: Role, fight: HallFight, battle: Battle, loser: Role | undefined) {
  if (loser)
    strikeDown(contenderOf(fight.contenders, loser), { now: role.now, seconds: DEAD_SECONDS, shown: battle });
  carryOn(role, fight);
  return { battle };
}

function carryOn(at: Moment, fight: HallFight): void {
  // The order matters: records go out while the fight still stands, decide may then remove it, and
  // field.sync comes last so that the map loses the foes and robots of a finished fight.
  for (const role of peopleOf(at)) pushRecord(role, fight);
  if (isWon(fight)) decide(at, fight);
  field.sync(at.turn);
}

/** The best sect of the better server takes the hall. */
function decide(at: Moment, fight: HallFight): void {
  const war = warOf(at);
  const sects = sectStandings(at, fight);
  // A server's score is the sum over its sects, and zero if none has scored.
  const totalOf = (sid: string) =>
    sects.reduce((sum, { sect, score }) => sum + (sect.sid === sid ? score : 0), 0);
  // Sorts a copy. On equal totals the first of `sids` wins, which contestHall has put there as the
  // stronger.
  const [best] = fight.sids.toSorted((a, b) => totalOf(b) - totalOf(a));
  // Where no sect of the better server has scored, its champion steps in.
  const victor = sects.find(({ sect }) => sect.sid === best)?.sect ?? championOf(at, best);
  // In percent of the better total: 800 against 600 gives 100 and 75. The divisor of at least 1
  // makes it 0, not NaN, when nobody has scored.
  for (const sid of fight.sids)
    war.progress[sid] = Math.floor((100 * totalOf(sid)) / Math.max(1, totalOf(best)));
  for (const { role, rank } of standings(at, fight)) {
    const awards = rewardItems(role, rewardOfRank(tablesOf(at).getScoreDefines(), rank));
    sendMail(role, { id: WarMail.Hall, params: [victor.name, rank], awards });
  }
  // Cleared only after totals and awards are worked out; from here on requireFight refuses, and a
  // new blow can't decide the same fight again.
  war.hallFight = undefined;
  enthrone(at, victor);
  tellAll(at, msg.SCJuezhanlingxiaoOccupyEnd, { lingxiaoOccupy: hallRecord(at) });
}
