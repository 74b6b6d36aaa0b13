/*
 * Runs bosses whose single life is worn down by players and robots together. A request finds its
 * raid through the map on which the role stands, and blows from either side end in `afterBlow`,
 * which keeps the score, raises the shield, and calls `fall` when life runs out. `fall` pays and
 * empties the raid, and the tick later calls `bringBack`. Raid objects are made anew for each
 * call, so what must last belongs in the raid's state; code that changes it takes it from
 * `begin()`.
 */
import type { Containers } from '@/config/Containers';
import {
  BOSS_NPC,
  BossRefusal,
  BossType,
  FIELD_KINDS,
  type FieldKind,
  MINGYU_FIGHT,
} from '@/core/const/contest/boss';
import { GameConst } from '@/core/const/GameConst';
import { ResultCode } from '@/net/ResultCode';
import { bossRowsOf, gateOf, meetsRestriction } from '@/services/boss/bossRules';
import { BOSS_WIRES } from '@/services/boss/bossWires';
import type { Battle } from '../../battle/Fighter';
import { Raid } from '../../boss/Raid';
import { shareSpoils } from '../../boss/spoils';
import { buyInspire, contenderOf, isDown, relive, requireAlive, strikeDown } from '../../field/contenders';
import { EventField, type Place } from '../../field/EventField';
import { LAIR } from '../../field/posts';
import { strikeBoss } from '../../field/sharedBoss';
import { SIDS } from '../../gate/servers';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { pick } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { requireFunction } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { levelOf } from '../../ledger/level';
import { did } from '../../ledger/progress';
import { spendTimes, timesLeft } from '../../ledger/times';

/** Of the boss's life, give or take half. */
const ROBOT_BLOW = 0.018;
/** How often a robot turns on a person: when it could strike the boss, and when the shield leaves it idle. */
const SPITE = { usual: 0.04, idle: 0.2 };
/** So long after the last person has gone, the robots have finished their work. */
const LEFT_ALONE_MS = 60_000;

/**
 * Connects the raids to the shared field. A dead boss is no foe, so it vanishes from the map until
 * it is reborn; its key is the boss's id, the same that `attack` passes to `showBlow`.
 */
const field = new EventField({
  isMap: (mapId, tables) => bossOnMap(tables, mapId) !== undefined,
  foes(place) {
    const { isAlive, kind, row } = raidAt(place);
    return isAlive
      ? [{ key: row.cfgData.id, npcCid: BOSS_NPC[kind], pos: LAIR, fields: { heroCid: row.cfgData.role } }]
      : [];
  },
  robots: place => raidAt(place).robots,
  onBlow: (place, robot) => robotActs(raidAt(place), robot),
});

/** World, mingyu and shenyu bosses: each on a field of its own, with one life for all who come. */
export default feature({
  requests: FIELD_KINDS.flatMap(kind => {
    const wires = BOSS_WIRES[kind];
    return [
      answer(wires.query, role => {
        // Answers for each boss of the kind, wherever the player stands, while the requests below
        // need him on the field.
        const raids = Raid.all(role, kind);
        return { allBoss: raids.map(raid => raid.record), allPlayer: raids.map(raid => raid.recordOf(role)) };
      }),

      answer(wires.battle, (role, { bossId }) => ({ battle: attack(role, raidOf(role, kind, bossId)) })),

      answer(wires.pk, (role, { tarUid }) => {
        const raid = raidOf(role, kind);
        const rival = field.opponent(role, tarUid);
        // Someone who hasn't fought yet has no entry among the contenders and counts as alive.
        requireAlive(raid.state.contenders[role.uid], role.now);
        if (isDown(raid.state.contenders[rival.uid], role.now)) refuse(BossRefusal.RivalIsDown);
        return { battle: duel(raid, role, rival) };
      }),

      answer(wires.inspire, (role, { bossId }) => {
        const raid = raidOf(role, kind, bossId);
        const own = contenderOf(raid.begin().contenders, role);
        buyInspire(role, own, [GameConst.boss_inspire_cost], GameConst.boss_inspire_max);
        raid.tell(role);
      }),

      answer(wires.relive, (role, { bossId }) => {
        const raid = raidOf(role, kind, bossId);
        relive(role, raid.state.contenders[role.uid], [raid.row.cost]);
        raid.tell(role);
      }),
    ];
  }),

  gm: {
    boss: {
      param: '1 10000 0',
      desc: '设置BOSS血量：种类（1世界 2冥域 3神域） ID 百分比；0为被他人击杀',
      // Sets the life left by percentage and goes through the same announcement or fall as a real
      // blow. It doesn't pass through `afterBlow`, so the shield isn't raised by shares of life
      // skipped this way.
      run(role, param) {
        const [kind, bossId, percent] = gmNumbers(param, 3);
        const row = role.tables.bossContainer.getBossInfoById(kind, bossId) ?? refuse(ResultCode.NotFound);
        if (percent < 0 || percent > 100) refuse(ResultCode.BadRequest);
        const raid = new Raid(role, kind, row);
        // A fallen boss is brought back first, so that the new life isn't written into a raid that
        // waits for its rebirth.
        if (!raid.isAlive) bringBack(raid);
        const [robot] = raid.robots;
        // Rounding up means that only 0 per cent kills: 1 per cent of 250 is 2.5 and leaves 3.
        raid.begin().hp = Math.ceil((raid.state.hpmax * percent) / 100);
        if (raid.isAlive) raid.announce();
        else fall(raid, role.turn.role(robot)!);
        return `${row.plainName}还剩${percent}%`;
      },
    },
  },

  onTick(turn) {
    // Only raids that have begun are visited; an untouched boss needs no clock.
    for (const raid of SIDS.flatMap(sid => Raid.begun({ turn, sid }))) {
      const { rebornTime, lastBlowTime } = raid.state;
      // While a rebirth is due, the raid waits for nothing else. Otherwise a fallen boss on an
      // empty field would fall, and pay, again.
      if (rebornTime) {
        if (rebornTime <= turn.now) bringBack(raid);
      } else if (lastBlowTime + LEFT_ALONE_MS <= turn.now && field.people(raid.place).length === 0) {
        fall(raid, turn.role(pick(raid.robots))!);
      }
    }
  },
});

/**
 * The first match wins, in the order of `FIELD_KINDS`, so this relies on a map belonging to one
 * boss only.
 */
function bossOnMap(tables: Containers, mapId: number) {
  for (const kind of FIELD_KINDS) {
    const row = bossRowsOf(tables, kind).find(({ map }) => map === mapId);
    if (row) return { kind, row };
  }
  return undefined;
}

function raidAt(place: Place): Raid {
  const { kind, row } = bossOnMap(place.turn.world.tables, place.mapId)!;
  return new Raid(place, kind, row);
}

/** The living boss on whose field the role stands, if it is open to him. */
function raidOf(role: Role, kind: FieldKind, bossId?: number): Raid {
  const raid = raidAt(field.placeOf(role));
  const { id, type, restrict } = raid.row.cfgData;
  // A duel names no boss, and then any id passes; the kind is compared in either case, since ids
  // may recur between kinds.
  if (raid.kind !== kind || id !== (bossId ?? id)) refuse(BossRefusal.NotOnTheField);
  requireFunction(role, gateOf(role.tables, kind, type).funId ?? refuse(ResultCode.NotOpen));
  if (!meetsRestriction(role.tables, restrict, levelOf(role))) refuse(ResultCode.LevelTooLow);
  // Death is checked last, so a player who lacks the function or the level hears of that even
  // while the boss is down.
  return raid.isAlive ? raid : refuse(BossRefusal.BossIsDown);
}

/** An attempt goes with the reward: at a world boss it is spent on joining, at the others on the last blow. */
function attack(role: Role, raid: Raid): Battle {
  const { id, type, role: monster, power } = raid.row.cfgData;
  const { timesId } = gateOf(role.tables, raid.kind, type);
  const state = raid.begin();
  const own = contenderOf(state.contenders, role);
  requireAlive(own, role.now);
  if (raid.isShielded) refuse(BossRefusal.Shielded);
  // Where only the killer is paid, the attempt is spent after the fight. It has to be checked
  // beforehand, or someone with none left could strike the last blow.
  if (!raid.paysAll && timesLeft(role, timesId) === 0) refuse(ResultCode.NoTimesLeft);
  // `joined` lasts for one life of the boss, so a second fight after reviving costs no further
  // attempt.
  if (!state.joined.includes(role.uid)) {
    if (raid.paysAll) spendTimes(role, timesId);
    state.joined.push(role.uid);
  }
  const inspired = 100 * GameConst.boss_inspire_prop * own.inspire;
  const { battle, hurt } = strikeBoss(role, state, { monster, power, inspired });
  // `strikeBoss` has already lowered the raid's life, so this asks about the state after the blow.
  // A boss that survives puts the player down; one that dies leaves him standing and, where only
  // the killer is paid, takes his attempt.
  if (raid.isAlive) strikeDown(own, { now: role.now, seconds: waitOf(raid), shown: battle });
  else if (!raid.paysAll) spendTimes(role, timesId);
  if (raid.kind === BossType.MingYuBoss) did(role, MINGYU_FIGHT);
  field.showBlow(role, id);
  afterBlow(raid, role, hurt);
  return battle;
}

function robotActs(raid: Raid, robot: Role): void {
  const { contenders, hp, hpmax } = raid.state;
  if (!raid.isAlive || isDown(contenders[robot.uid], robot.now)) return;
  // People who merely stand on the field are left in peace; only those who have joined and are not
  // down can be picked.
  const isFairGame = ({ uid }: Role) =>
    raid.state.joined.includes(uid) && !isDown(contenders[uid], robot.now);
  const victim = pick(field.people(raid.place).filter(isFairGame));
  // Under the shield a robot either starts a duel, with a chance of 1 in 5, or does nothing this
  // time.
  if (victim && Math.random() < (raid.isShielded ? SPITE.idle : SPITE.usual)) {
    duel(raid, robot, victim);
  } else if (!raid.isShielded) {
    // Where only the killer is paid, or nobody has earned a share yet, they leave the last blow to people.
    const most = raid.paysAll && raid.state.joined.length > 0 ? hp : Math.floor(hp / 4);
    // A blow takes 0.9 to 2.7 per cent of full life, but never more than `most`. With the quarter
    // limit, 1000 points left allow at most 250, and 3 points left allow 0, so the boss can't die
    // of it.
    const hurt = Math.min(most, Math.ceil(hpmax * ROBOT_BLOW * (0.5 + Math.random())));
    raid.begin().hp -= hurt;
    afterBlow(raid, robot, hurt);
  }
}

/**
 * Puts the loser down, whichever side he was on, and notes the winner as his killer. Boss life,
 * hurt and attempts stay untouched.
 */
function duel(raid: Raid, attacker: Role, defender: Role): Battle {
  const { battle, isWon } = field.duel(attacker, defender);
  const [winner, loser] = isWon ? [attacker, defender] : [defender, attacker];
  strikeDown(contenderOf(raid.begin().contenders, loser), {
    now: loser.now,
    seconds: waitOf(raid),
    killerName: winner.nick,
    shown: isWon ? undefined : battle,
  });
  raid.tell(loser);
  return battle;
}

/**
 * Seconds that a beaten player stays down; a row without the value means no wait.
 */
const waitOf = (raid: Raid) => raid.row.cfgData.playerrevive ?? 0;

/**
 * Expects the blow to be taken off `hp` already, so `hp + hurt` is the life before it.
 */
function afterBlow(raid: Raid, striker: Role, hurt: number): void {
  const state = raid.begin();
  const { immunehp = [], immunetime } = raid.row.cfgData;
  // The hurt is added before a possible `fall`, so that the last blow counts when the spoils are
  // shared.
  contenderOf(state.contenders, striker).hurt += hurt;
  state.lastBlowTime = striker.now;
  // The shield rises only on the blow that crosses a share. Of 1000 life and a share of 0.5, a
  // blow of 100 down to 450 gives 450 <= 500 < 550 and raises it; the next one down to 350 gives
  // 500 < 450, which is false. Landing exactly on 500 counts as crossing, once.
  if (immunehp.some(share => state.hp <= share * state.hpmax && share * state.hpmax < state.hp + hurt))
    state.immuneTime = striker.now + immunetime * 1000;
  if (raid.isAlive) raid.announce();
  else fall(raid, striker);
}

/**
 * Ends one life of the boss. The spoils need the contenders and the joined, so both are emptied
 * only after sharing.
 */
function fall(raid: Raid, killer: Role): void {
  const state = raid.begin();
  // Kept from before the reset, because these players must still be told that their own records
  // are cleared.
  const concerned = Object.keys(state.contenders);
  state.hp = 0;
  state.immuneTime = undefined;
  state.rebornTime = killer.now + (raid.row.cfgData.bossrevive ?? 0) * 1000;
  raid.announce();
  shareSpoils(raid, killer, field.people(raid.place));
  Object.assign(state, { contenders: {}, joined: [] });
  for (const uid of concerned) raid.tell(killer.turn.role(uid)!);
  field.sync(killer.turn);
}

/**
 * Drops the old state before announcing, so that clients get the boss with full life. Those online
 * on the server hear of the rebirth, not only those on the field.
 */
function bringBack(raid: Raid): void {
  const { turn, sid } = raid.place;
  raid.forget();
  raid.announce();
  for (const role of turn.onlinePlayers(sid)) role.push(raid.wires.reborn, { bossId: raid.row.cfgData.id });
}
