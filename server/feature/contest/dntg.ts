/*
 * Runs the event in which players and robots climb floors by score. A fight request first checks
 * floor and life, then `challenge` or `duel` decides the outcome and passes it on to `fell`,
 * `kill` and `award`, and `replyTo` turns the score gained into coins. Climbers and waves of
 * guards live in the state of `dntg`, which requests, robots and the tick all change. The tick
 * renews beaten waves, revives the fallen and lets robots score out of sight, while those in sight
 * act through `robotActs`.
 */
import { BossRefusal } from '@/core/const/contest/boss';
import { DNTGNpc, DNTGRefusal, PEACEFUL_FLOOR, spiritStacks } from '@/core/const/contest/dntg';
import { GameConst } from '@/core/const/GameConst';
import { ResourceId } from '@/core/const/items';
import { RankType } from '@/core/const/social/social';
import { msgTiangong } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { boosted } from '../../battle/Fighter';
import { fight, type Outcome } from '../../battle/fight';
import { fightersOf, monstersOf } from '../../battle/fighters';
import {
  addScore,
  ceilingOf,
  climberOf,
  dntg,
  floorOfMap,
  floorRow,
  guardsOn,
  moveTo,
  recordOf,
  visitors,
  waveOn,
} from '../../dntg/palace';
import { isDown, relive, requireAlive, strikeDown } from '../../field/contenders';
import { EventField, type Foe, type Place } from '../../field/EventField';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { pick } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import type { Server } from '../../kit/state';
import { gmNumbers } from '../../ledger/gmNumbers';
import { grant, resource } from '../../ledger/grant';
import { levelOf } from '../../ledger/level';
import { powerOfRole } from '../../ledger/power';

/** Of the challenger's own power, since players of all levels climb the same floors. */
const MIGHT = { guards: 0.2, moreAFloor: 0.05, boss: 0.95 };
/**
 * At level 30, a fight that brings 80 points pays 0.5 * 30 * 80 = 1200 coins.
 */
const COINS_A_LEVEL_AND_POINT = 0.5;
/**
 * The risk of falling one floor on revival, unless the player takes the safe way.
 */
const DROP_CHANCE = 1 / 3;
const MOST_ROBOTS_SHOWN = 5;
/** How often a robot's blow goes to a person instead, and how often it fells its guard. */
const ROBOT = { spite: 0.03, skill: 0.35 };
/**
 * Out of sight a robot beats a guard in so many seconds: on its way up about as a player does, who would else find the
 * floors empty; on the floor that it is good for, divided by that floor.
 */
const ROBOT_SECONDS = { climbing: 13, staying: 300 };

/**
 * The assertion relies on the place being one of the event's maps, which is what `isMap` below
 * tests for.
 */
const floorAt = (place: Place) => floorOfMap(place, place.mapId)!;

const field = new EventField({
  isMap: (mapId, { activityContainer }) =>
    activityContainer.getTiangongDefines(true).some(({ cfgData }) => cfgData.map === mapId),
  // Without a running event the field has neither guards nor robots, and `guardsOn` and `robotsOn`
  // are not called.
  foes: place => (dntg.run(place) ? guardsOn(place, floorAt(place)) : []),
  robots: place => (dntg.run(place) ? robotsOn(place, floorAt(place)) : []),
  onBlow: robotActs,
});

/** Havoc in heaven: nine floors, climbed by beating guards and each other. */
export default feature({
  activities: [dntg.kind],
  boards: { [RankType.Tiangong]: dntg.board },

  requests: [
    answer(msgTiangong.CSTiangongQuery, role => {
      // Asking while the event is closed is no error: the reply is just empty.
      if (!dntg.run(role)) return {};
      dntg.admit(role);
      return { tiangong: recordOf(role) };
    }),

    answer(msgTiangong.CSTiangongEnter, (role, { tiangongId }) => {
      dntg.admit(role);
      const climber = climberOf(role);
      // The flag is read before it is cleared, so the first entry after an arrival answers true
      // and a repeated one false. A missing flag counts as false.
      const { floor, isFirstEnter = false } = climber;
      if (tiangongId !== floor) refuse(DNTGRefusal.OtherFloor);
      climber.isFirstEnter = false;
      return { isFirstEnter, refreshTime: waveOn(role, floor).refreshTime };
    }),

    answer(msgTiangong.CSTiangongBattle, (role, { npcUid }) => {
      const floor = floorToFightOn(role);
      const key = field.foeKey(role, npcUid);
      // A guard who has fallen since the client last saw him is no longer in the list, so the
      // request is refused before any blow is shown.
      const guard = guardsOn(role, floor).find(foe => foe.key === key) ?? refuse(BossRefusal.RivalIsGone);
      field.showBlow(role, key);
      return replyTo(role, () => challenge(role, floor, guard));
    }),

    answer(msgTiangong.CSTiangongFight, (role, { tarUid }) => {
      const floor = floorToFightOn(role);
      if (floor === PEACEFUL_FLOOR) refuse(DNTGRefusal.PeacefulFloor);
      const rival = field.opponent(role, tarUid);
      // A rival can still stand on this map after his own floor has changed by a climb or a drop;
      // he is then out of reach.
      if (climberOf(rival).floor !== floor) refuse(BossRefusal.RivalIsGone);
      if (isDown(climberOf(rival), role.now)) refuse(BossRefusal.RivalIsDown);
      return replyTo(role, () => duel(role, rival));
    }),

    answer(msgTiangong.CSTiangongRelive, (role, { isSafe }) => {
      dntg.admit(role);
      relive(role, climberOf(role), isSafe ? [GameConst.tiangong_revive_cost] : []);
      // The drop is rolled before the record is made, so the reply already names the lower floor.
      if (!isSafe) mayDrop(role);
      return { tiangong: recordOf(role) };
    }),
  ],

  gm: {
    tiangong: {
      param: '9 0 0',
      desc: '大闹天宫：前往第几层 本层积分 阵亡秒数',
      run(role, param) {
        const [floor, score = 0, seconds = 0] = gmNumbers(param);
        if (!role.tables.activityContainer.getTiangongDefine(floor) || score < 0)
          refuse(ResultCode.BadRequest);
        const { rivals } = dntg.admit(role);
        const climber = climberOf(role);
        moveTo(climber, floor);
        climber.highest = Math.max(climber.highest, floor);
        // The score is added after the move, so it counts for the new floor and may carry the
        // climber higher. That is why the answer names `climber.floor` and not the parameter.
        addScore(role, score);
        if (seconds > 0)
          strikeDown(climber, { now: role.now, seconds, killerName: role.turn.role(pick(rivals))!.nick });
        tell(role);
        return `已到第${climber.floor}层`;
      },
    },
  },

  onTick(turn) {
    for (const server of dntg.running(turn)) {
      const { waves, contenders } = dntg.state(server);
      // Only a wave whose last guard has fallen has a refresh time. Clearing it here keeps the
      // next tick from renewing the wave again.
      for (const wave of Object.values(waves)) {
        if (wave.refreshTime && wave.refreshTime <= turn.now)
          Object.assign(wave, { number: wave.number + 1, fallen: [], refreshTime: undefined });
      }
      for (const [uid, climber] of Object.entries(contenders)) {
        // Those who did not ask for a revival get up here when their time is over, at the same
        // risk of a drop as in an unsafe request.
        if (!climber.reliveTime || isDown(climber, turn.now)) continue;
        climber.reliveTime = climber.killerName = undefined;
        mayDrop(turn.role(uid)!);
        tell(turn.role(uid)!);
      }
      climbUnseen(server);
    }
  },
});

/** The floor on which the role belongs, stands and lives. */
function floorToFightOn(role: Role): number {
  dntg.admit(role);
  const climber = climberOf(role);
  // After a climb or a drop the player must first go to the map of his new floor before he can
  // fight again.
  if (floorAt(field.placeOf(role)) !== climber.floor) refuse(DNTGRefusal.OtherFloor);
  requireAlive(climber, role.now);
  return climber.floor;
}

/** The score that a fight has brought is paid in coins too. */
function replyTo(role: Role, hold: () => Outcome) {
  const before = climberOf(role).hurt;
  const { battle } = hold();
  const coins = Math.round(COINS_A_LEVEL_AND_POINT * levelOf(role) * (climberOf(role).hurt - before));
  field.sync(role.turn);
  return { battle, awards: grant(role, [resource(ResourceId.Coin, coins)]), tiangong: recordOf(role) };
}

function challenge(role: Role, floor: number, guard: Foe): Outcome {
  const { group = [], boss } = floorRow(role, floor);
  const hasBoss = guard.npcCid === DNTGNpc.Boss;
  const monsters = hasBoss ? [boss!, ...group] : group;
  // Guards have 0.25 of the player's power on floor 1 and 0.65 on floor 9; a boss has 0.95 on
  // whatever floor he stands. A player of power 10000 thus meets 6500 in the guards of floor 9 and
  // 9500 in a boss.
  const power = powerOfRole(role) * (hasBoss ? MIGHT.boss : MIGHT.guards + floor * MIGHT.moreAFloor);
  const outcome = fight(role.tables, fightersOf(role), monstersOf(role.tables, { monsters, power, hasBoss }));
  // The first monster gives the killer's name, which is the boss where there is one.
  if (outcome.isWon) fell(role, floor, guard);
  else kill(role, role.tables.materialContainer.getHeroDefine(monsters[0])!.cfgData.name, outcome);
  return outcome;
}

/**
 * Serves players and robots alike. The guard's key goes into `fallen` first, since the count of
 * guards left depends on it; when none is left, the wave gets its refresh time, given in seconds
 * and stored in milliseconds.
 */
function fell(role: Role, floor: number, guard: Foe): void {
  const { score, refresh } = floorRow(role, floor);
  const wave = waveOn(role, floor);
  wave.fallen.push(guard.key);
  if (guard.npcCid === DNTGNpc.Boss) climberOf(role).hasSlainBoss = true;
  if (guardsOn(role, floor).length === 0) {
    wave.refreshTime = role.now + refresh! * 1000;
    for (const person of visitors(role).filter(other => climberOf(other).floor === floor))
      person.push(msgTiangong.SCTiangongRefreshTime, { refreshTime: wave.refreshTime });
  }
  // The award comes last, because the score may lift the climber to another floor, and he would
  // then miss the refresh notice for this one.
  award(role, score!);
}

function duel(attacker: Role, defender: Role): Outcome {
  const outcome = field.duel(attacker, defender, spirited);
  const [winner, loser] = outcome.isWon ? [attacker, defender] : [defender, attacker];
  climberOf(loser).beKilledNum += 1;
  // The battle is kept for the loser only if he was attacked; a losing attacker sees it in the
  // reply to his own request.
  kill(loser, winner.nick, outcome.isWon ? undefined : outcome);
  award(winner, GameConst.tiangong_pk_score);
  // The defender made no request, so he learns the result by this push, sent once death and score
  // are settled.
  tell(defender);
  return outcome;
}

/**
 * Makes up for deaths: the stacks won by being killed raise health and attack, two stacks by 200
 * times the configured numbers. Only duels use it; against guards the fighters go in unchanged.
 */
function spirited(role: Role) {
  const percent = 100 * spiritStacks(climberOf(role).beKilledNum);
  const { hpmax, att } = GameConst.tiangong_pk_buff;
  return boosted(fightersOf(role), { hpmax: percent * hpmax, att: percent * att });
}

function kill(role: Role, killerName: string, shown?: Outcome): void {
  const seconds = GameConst.tiangong_revive_cd;
  strikeDown(climberOf(role), { now: role.now, seconds, killerName, shown: shown?.battle });
}

function mayDrop(role: Role): void {
  const climber = climberOf(role);
  // Floor 1 is the lowest, so nobody drops from there. A climber on floor 5 lands on 4 in one case
  // of three.
  if (climber.floor > 1 && Math.random() < DROP_CHANCE) moveTo(climber, climber.floor - 1);
}

function award(role: Role, score: number): void {
  addScore(role, score);
  // All visitors are told, on whatever floor, and also when a robot has scored.
  for (const person of visitors(role)) person.atEnd(tellOfScores);
}

function tellOfScores(role: Role): void {
  // The message is empty: it says that scores have changed, not what they are.
  role.push(msgTiangong.SCTingongScoreChange, {});
}

function tell(role: Role): void {
  role.push(msgTiangong.SCTiangongChange, { tiangong: recordOf(role) });
}

function livingRobots(server: Server): Role[] {
  const robots = dntg.state(server).rivals.map(uid => server.turn.role(uid)!);
  return robots.filter(robot => !isDown(climberOf(robot), robot.now));
}

/**
 * The field and `climbUnseen` both use this choice, so a robot that is on show is not also paid
 * out of sight.
 */
function robotsOn(server: Server, floor: number): string[] {
  const here = livingRobots(server).filter(robot => climberOf(robot).floor === floor);
  return here.slice(0, MOST_ROBOTS_SHOWN).map(({ uid }) => uid);
}

function robotActs(place: Place, robot: Role, key: number): void {
  const floor = floorAt(place);
  const isFairGame = (role: Role) => climberOf(role).floor === floor && !isDown(climberOf(role), role.now);
  // The robot may have been struck down or have changed floors since the field last placed it
  // here.
  if (!isFairGame(robot)) return;
  const victim = floor === PEACEFUL_FLOOR ? undefined : pick(field.people(place).filter(isFairGame));
  const guard = guardsOn(place, floor).find(foe => foe.key === key);
  // The second roll happens only if the first one fails. With a person and the guard both at hand,
  // the robot attacks the person in 3% of its blows and fells the guard in about 34% (0.97 *
  // 0.35).
  if (victim && Math.random() < ROBOT.spite) duel(robot, victim);
  else if (guard && Math.random() < ROBOT.skill) fell(robot, floor, guard);
}

/** The robots whom nobody watches. */
function climbUnseen(server: Server): void {
  const watched = visitors(server).flatMap(person => robotsOn(server, climberOf(person).floor));
  for (const robot of livingRobots(server).filter(({ uid }) => !watched.includes(uid))) {
    const { floor } = climberOf(robot);
    // On floor 9 a robot at its ceiling needs about 33 seconds a guard, on floor 1 the full 300.
    const seconds = floor < ceilingOf(robot) ? ROBOT_SECONDS.climbing : ROBOT_SECONDS.staying / floor;
    // One roll a tick makes `seconds` an average, provided that ticks come a second apart. Only
    // the score is paid: no guard falls, so players find the waves untouched.
    if (Math.random() < 1 / seconds) award(robot, floorRow(server, floor).score!);
  }
}
