/** The guardian boss that rises in the own island's last city. */
import { GameConst } from '@/core/const/GameConst';
import { WarLine, WarLog, WarMail, WarNpc } from '@/core/const/sect/jzlx';
import { msgJuezhanlingxiao as msg } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import {
  buyInspire,
  type Contenders,
  contenderOf,
  ranked,
  relive,
  requireAlive,
  strikeDown,
} from '../field/contenders';
import { EventField } from '../field/EventField';
import { type SharedLife, strikeBoss } from '../field/sharedBoss';
import { MINUTE } from '../kit/calendar';
import { answer } from '../kit/feature';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import type { Server } from '../kit/state';
import { rewardItems } from '../ledger/grant';
import { THRONE } from './Assault';
import { islandOf, lastCityOf, powerOf, soldiersOf } from './islands';
import {
  type Moment,
  note,
  payOut,
  proclaim,
  requireWarrior,
  rewardOfRank,
  tablesOf,
  tellAll,
  warOf,
} from './war';

/**
 * Stages a fight against one boss whose life is shared by everybody who strikes it. raiseBoss puts
 * the Guardian into the war's `boss` field, and requests and robots alike work on that one object.
 * Blows of players and of robots both end in carryOn, which tells the life that is left and, once
 * it is gone, pays the contenders by rank and removes the boss. dismissBoss removes it without
 * pay. Damage must be booked on the boss and on the contender before carryOn runs, because the
 * ranking is taken there.
 */
export interface Guardian extends SharedLife {
  cityId: number;
  /**
   * From this moment on requireBoss refuses, even while the object still stands in the war.
   */
  endTime: number;
  contenders: Contenders;
}

/**
 * Counted from raiseBoss: a boss raised at 20:00 takes requests until just before 20:30.
 */
const STAYS_MS = 30 * MINUTE;
/** Against the power of a pack of its city. */
const BOSS = { life: 15, might: 0.7 };
/** A robot strikes thrice as often as a player who waits for his revivals, so its blows are lighter. */
const ROBOTS = { count: 4, hurtByPower: 0.1 };
/**
 * Rows of the leaderboard that a player is sent. His own rank is looked up in the full ranking, so
 * the fifth still learns his place.
 */
const LISTED = 4;

const cityOf = (server: Server, { cityId }: Guardian) => tablesOf(server).getCityDefine(cityId)!.cfgData;
const nameOf = (server: Server, boss: Guardian) =>
  server.turn.world.tables.materialContainer.getHeroDefine(cityOf(server, boss).bossrole2)!.cfgData.name;

/**
 * Yields the boss only for the map of its own city, so the field's callbacks find nothing on the
 * boss maps of other cities. The end time isn't looked at here.
 */
function bossOn(place: Server & { mapId: number }): Guardian | undefined {
  const { boss } = warOf(place);
  return boss && cityOf(place, boss).bossmap === place.mapId ? boss : undefined;
}

/**
 * The boss map of any city belongs to the field, whether a boss stands there or not; without one,
 * foes and robots are empty lists.
 */
const field = new EventField({
  isMap: (mapId, { jzlxContainer }) => jzlxContainer.cityMap.first({ bossmap: mapId }) !== undefined,
  foes(place) {
    const boss = bossOn(place);
    return boss
      ? [{ key: 1, npcCid: WarNpc.Boss, pos: THRONE, fields: { heroCid: cityOf(place, boss).bossrole2 } }]
      : [];
  },
  robots: place =>
    (bossOn(place) ? soldiersOf(place, place.sid).slice(0, ROBOTS.count) : []).map(({ uid }) => uid),
  onBlow(place, robot) {
    const boss = bossOn(place);
    if (!boss) return;
    // A robot of power 10,000 hurts for 500 to 1,500. The cap at the life left keeps `hp` from
    // falling below zero and credits no more than was really taken.
    const hurt = Math.min(boss.hp, Math.round(powerOf(robot) * ROBOTS.hurtByPower * (0.5 + Math.random())));
    boss.hp -= hurt;
    contenderOf(boss.contenders, robot).hurt += hurt;
    carryOn(robot, boss);
  },
});

const peopleOf = (server: Server, boss: Guardian) =>
  field.people({ turn: server.turn, sid: server.sid, mapId: cityOf(server, boss).bossmap });

/**
 * Entering only reads: it makes no contender, so a newcomer's rank and hurt stay undefined in the
 * answer.
 */
export const bossRequests = [
  answer(msg.CSJuezhanlingxiaoBossEnter, role => ({ bossWar: recordOf(role, requireBoss(role)) })),

  answer(msg.CSJuezhanlingxiaobossBattle, role => {
    // Both checks are needed: this one covers the warrior's rights and the end time, the next one
    // that he stands on the boss's map.
    requireBoss(role);
    const boss = bossOn(field.placeOf(role)) ?? refuse(ResultCode.NotFound);
    const { bossrole2, power, playerrevive } = cityOf(role, boss);
    const contender = contenderOf(boss.contenders, role);
    requireAlive(contender, role.now);
    // A whole percentage: a prop of 0.1 and three inspirations give 30.
    const inspired = Math.round(100 * GameConst.boss_inspire_prop * contender.inspire);
    const { battle, hurt } = strikeBoss(role, boss, {
      monster: bossrole2,
      power: power * BOSS.might,
      inspired,
    });
    // Credited before carryOn, which would otherwise rank and pay without the last blow.
    contender.hurt += hurt;
    // Whoever lands the final blow isn't struck down; after any other blow the player has to wait
    // for his revival.
    if (boss.hp > 0) strikeDown(contender, { now: role.now, seconds: playerrevive, shown: battle });
    carryOn(role, boss);
    return { battle };
  }),

  answer(msg.CSJuezhanlingxiaobossInspire, role => {
    const boss = requireBoss(role);
    buyInspire(
      role,
      contenderOf(boss.contenders, role),
      [GameConst.boss_inspire_cost].flat(),
      GameConst.boss_inspire_max,
    );
    // The boss's life hasn't changed, so the buyer alone is told.
    pushRecord(role, boss);
  }),

  answer(msg.CSJuezhanlingxiaobossRelive, role => {
    const boss = requireBoss(role);
    relive(role, boss.contenders[role.uid], [cityOf(role, boss).cost]);
    pushRecord(role, boss);
  }),
];

export function bossRecord({ cityId, hp, hpmax, endTime }: Guardian) {
  return { cityId, hp, hpmax, endTime };
}

/** None rises on an island without a city. */
export function raiseBoss(at: Moment): void {
  // An island without cities has no such row. With a row of power 2,000 the boss gets 30,000 life,
  // and a boss that still stands is never replaced.
  const city = lastCityOf(at, islandOf(at));
  if (!city || warOf(at).boss) return;
  const hp = city.power * BOSS.life;
  const boss = { cityId: city.id, hp, hpmax: hp, endTime: at.now + STAYS_MS, contenders: {} };
  warOf(at).boss = boss;
  tellAll(at, msg.SCJuezhanlingxiaobossChange, { bossBriefly: bossRecord(boss) });
  proclaim(at, WarLine.Boss, [nameOf(at, boss), city.name]);
}

/** A boss that nobody has slain leaves, and pays nothing. */
export function dismissBoss(at: Moment): void {
  // When the call comes late, the end time is passed on as the moment of leaving: for a boss due
  // to go at 20:30 and a call at 20:34, `now` is 20:30.
  const { boss } = warOf(at);
  if (boss)
    remove({ turn: at.turn, sid: at.sid, now: Math.min(at.now, boss.endTime) }, boss, WarLog.BossFled);
}

function requireBoss(role: Role): Guardian {
  const { boss } = requireWarrior(role);
  return boss && role.now < boss.endTime ? boss : refuse(ResultCode.NotFound);
}

function recordOf(role: Role, { contenders }: Guardian) {
  const all = ranked(contenders);
  const leaderBoard = all
    .slice(0, LISTED)
    .map(({ uid, rank, hurt }) => ({ rank, hurt, nick: role.turn.role(uid)!.nick }));
  // Someone who hasn't fought has no entry; the empty object then leaves these three fields
  // undefined.
  const { hurt, inspire, reliveTime } = contenders[role.uid] ?? {};
  return { leaderBoard, rank: all.find(({ uid }) => uid === role.uid)?.rank, hurt, inspire, reliveTime };
}

function pushRecord(role: Role, boss: Guardian): void {
  role.push(msg.SCJuezhanlingxiaobossWarChange, { bossWar: recordOf(role, boss) });
}

function carryOn(at: Moment, boss: Guardian): void {
  // Taken once, so that the same list decides who gets the record, who counts as present for
  // payOut and who is shown the reward.
  const people = peopleOf(at, boss);
  tellAll(at, msg.SCJuezhanlingxiaobossChange, { bossBriefly: bossRecord(boss) });
  for (const role of people) pushRecord(role, boss);
  if (boss.hp > 0) return;
  // Everyone ranked is paid, also those who have left the map.
  for (const { uid, rank } of ranked(boss.contenders)) {
    const role = at.turn.role(uid)!;
    const awards = rewardItems(
      role,
      rewardOfRank(tablesOf(at).getJZLXBossRankRewardDefines(boss.cityId), rank),
    );
    payOut(role, awards, people.includes(role), { id: WarMail.Boss, params: [nameOf(at, boss), rank] });
    if (people.includes(role)) role.push(msg.SCJuezhanlingxiaobossReward, { awards });
  }
  // Comes after the payments and clears the war's boss, so later blows find none and the awards
  // can't be paid twice.
  remove(at, boss, WarLog.BossSlain);
}

/**
 * The field is emptied before field.sync, whose callbacks read it and must find no boss. The
 * message without `bossBriefly` tells clients that there is none.
 */
function remove(at: Moment, boss: Guardian, how: WarLog): void {
  warOf(at).boss = undefined;
  note(at, how, nameOf(at, boss));
  tellAll(at, msg.SCJuezhanlingxiaobossChange, {});
  field.sync(at.turn);
}
