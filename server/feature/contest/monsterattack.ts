/*
 * Runs a siege in which waves of monsters stand before the city and contenders are ranked by the
 * damage they do. Requests, robot blows and the tick share one state per server: `wound` lowers
 * the share of life a monster has left, the last one beaten sets a time, and the tick then calls
 * `sendWave`. Because life is kept as a share, each challenger meets monsters sized to his own
 * power. Robots earn damage for the ranking through `creditRobot`, even while nobody watches. When
 * the activity closes, `settle` pays the people by rank.
 */
import { ActType } from '@/core/const/activity/activity';
import { BossRefusal } from '@/core/const/contest/boss';
import {
  MONSTER_ATTACK_MAIL,
  MONSTER_ATTACK_MAP,
  MonsterAttackNpc,
  monsterAttackFury,
} from '@/core/const/contest/monsterattack';
import { GameConst } from '@/core/const/GameConst';
import { ResourceId } from '@/core/const/items';
import { TitleId } from '@/core/const/lineup/attire';
import { RankType } from '@/core/const/social/social';
import { msgGongcheng } from '@/generated/messages';
import {
  type Contenders,
  contenderOf,
  powerOfRobot,
  relive,
  requireAlive,
  strikeDown,
} from '../../field/contenders';
import { Contest, payRank } from '../../field/contest';
import { EventField, type Foe } from '../../field/EventField';
import { LAIR, POSTS } from '../../field/posts';
import { strikeBoss } from '../../field/sharedBoss';
import { serverOf } from '../../gate/servers';
import { dayOf } from '../../kit/calendar';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import type { Server } from '../../kit/state';
import { grant, resource } from '../../ledger/grant';
import { giveTitle } from '../../ledger/lineup/titles';
import { powerOfRole } from '../../ledger/power';

interface Attack {
  /**
   * Holds people and robots alike, so they compete in one ranking.
   */
  contenders: Contenders;
  /**
   * The uids of the robots that take part.
   */
  rivals: string[];
  round: number;
  /** The share of its life that each of the wave has left, the leader first. */
  lives: number[];
  /** Of the next wave, once this one is beaten. */
  refreshTime?: number;
  /** As the clients know it. */
  endTime?: number;
}

/** `life` and `power` are of the challenger's own power; a robot's blow takes `robotBlow` of the life. */
const LEADER = { life: 1.6, power: 1.1, scale: 1.5, robotBlow: 0.08 };
/**
 * From full life a monster falls to 5 robot blows of 0.2, and the leader to 13 of 0.08, the last
 * of which is cut off at zero.
 */
const MONSTER = { life: 0.2, power: 0.5, scale: 1.1, robotBlow: 0.2 };
/**
 * The index in this list is the slot used for lives, keys and builds; slot 0, the lair, is the
 * leader's.
 */
const PLACES = [LAIR, ...POSTS];
/** The damage of a robot's blow, of its power, give or take half; and the seconds between two. */
const ROBOT = { damage: 0.07, seconds: 12 };
const LEVELS_A_DAY = 3;
const COINS_A_FIGHT = 100;

const freshWave = () => PLACES.map(() => 1);
const buildAt = (slot: number) => (slot === 0 ? LEADER : MONSTER);

const monsterAttack: Contest<Attack> = new Contest<Attack>('monsterattack', {
  type: ActType.ActType3,
  rivals: 6,
  start: () => ({ contenders: {}, rivals: [], round: 1, lives: freshWave() }),
  onOpen: tellEnd,
  onClose: settle,
});

const field = new EventField({
  isMap: mapId => mapId === MONSTER_ATTACK_MAP,
  foes: place => (monsterAttack.run(place) ? monstersOn(place) : []),
  robots: place => (monsterAttack.run(place) ? monsterAttack.state(place).rivals : []),
  // The robot's credit and the monster's wound are separate: the ranking goes by the robot's
  // power, the wound by the fixed share in the build.
  onBlow(place, robot, key) {
    const slot = key % PLACES.length;
    creditRobot(robot);
    // Rounded, since five fifths would leave a hair: a monster with one point of life.
    wound(place, slot, Number((monsterAttack.state(place).lives[slot] - buildAt(slot).robotBlow).toFixed(6)));
  },
});

/** The monster siege: wave after wave before the city's gate, and a ranking by damage. */
export default feature({
  activities: [monsterAttack.kind],
  boards: { [RankType.Gongcheng]: monsterAttack.board },

  requests: [
    answer(msgGongcheng.CSGongchengQuery, role => ({
      endTime: monsterAttack.run(role)?.endTime ?? 0,
      serverLevel: levelRow(role).id,
    })),

    answer(msgGongcheng.CSGongchengEnter, role => {
      const { contenders, round, refreshTime } = monsterAttack.admit(role);
      const { hurt, reliveTime } = contenderOf(contenders, role);
      return { hurt, reliveTime, round, refreshTime };
    }),

    answer(msgGongcheng.CSGongchengBattle, (role, { npcUid }) => {
      const { contenders, lives } = monsterAttack.admit(role);
      const own = contenderOf(contenders, role);
      requireAlive(own, role.now);
      // The key also carries the round, so a monster of an earlier wave isn't found and the
      // request is refused.
      const key = field.foeKey(role, npcUid);
      const foe = monstersOn(role).find(other => other.key === key) ?? refuse(BossRefusal.RivalIsGone);
      const slot = key % PLACES.length;
      const { buff, coin } = levelRow(role);
      const build = buildAt(slot);
      // With a power of 10000 the leader has 16000 life; if a share of 0.75 is left, he starts at
      // 12000. After a loss of 4000 the share written back is 8000 / 16000 = 0.5, and a player
      // with a power of 1000 would then meet him at 800 of 1600. Rounding up gives a living
      // monster at least one point.
      const hpmax = Math.ceil(build.life * powerOfRole(role));
      const life = { hpmax, hp: Math.ceil(lives[slot] * hpmax) };
      const { battle, hurt } = strikeBoss(role, life, {
        monster: foe.fields!.heroCid!,
        power: build.power * powerOfRole(role),
        scale: build.scale,
        fury: monsterAttackFury(buff, own.hurt),
      });
      // Added after the fight, so the fury above was reckoned from the damage of earlier fights
      // only.
      own.hurt += hurt;
      // Only a monster that survives puts the player down; after a kill he can fight on without a
      // wait.
      if (life.hp > 0)
        strikeDown(own, { now: role.now, seconds: GameConst.gongcheng_revive_cd, shown: battle });
      field.showBlow(role, key);
      wound(role, slot, life.hp / hpmax);
      field.sync(role.turn);
      // The coins are paid for the fight, won or lost, and grow with the server's level row.
      const awards = grant(role, [resource(ResourceId.Coin, Math.round(COINS_A_FIGHT * coin))]);
      return { battle, awards, hurt: own.hurt, reliveTime: own.reliveTime };
    }),

    answer(msgGongcheng.CSGongchengRelive, role =>
      relive(role, monsterAttack.admit(role).contenders[role.uid], [GameConst.gongcheng_revive_cost]),
    ),
  ],

  onTick(turn) {
    for (const server of monsterAttack.running(turn)) {
      const { refreshTime, rivals } = monsterAttack.state(server);
      // Called on each tick because the end can be moved while the siege runs; it sends nothing
      // when the time is unchanged.
      tellEnd(server);
      if (refreshTime && refreshTime <= turn.now) sendWave(server);
      // With people on the field the robots strike there and are credited by `onBlow`. Going on
      // would credit them twice.
      if (defenders(server).length > 0) continue;
      // One chance in twelve per tick replaces a robot's regular blows. It adds to the ranking but
      // wounds no monster.
      for (const uid of rivals) if (Math.random() < 1 / ROBOT.seconds) creditRobot(turn.role(uid)!);
    }
  },
});

const defenders = ({ turn, sid }: Server) => field.people({ turn, sid, mapId: MONSTER_ATTACK_MAP });

/** A server's level grows with its days. */
function levelRow({ turn, sid }: Server) {
  // A day of the server's age moves three rows on: the opening day takes row 0, two days later row
  // 6. Past the end of the table the last row holds, and an opening time still ahead counts as day
  // 0.
  const rows = turn.world.tables.copyContainer.gongchengLevelMap.values();
  const days = Math.max(0, dayOf(turn.now) - dayOf(serverOf(turn, sid)!.openTime));
  return (rows[LEVELS_A_DAY * days] ?? rows.at(-1)).cfgData;
}

/** After the last of the table the waves begin again. */
function waveRow(server: Server) {
  const rows = server.turn.world.tables.copyContainer.gongchengMap.values();
  // Rounds start at 1. With 10 rows, round 10 takes index 9 and round 11 index 0 again.
  return rows[(monsterAttack.state(server).round - 1) % rows.length].cfgData;
}

/**
 * The dead are filtered out after keys and places are given, so the survivors keep their slots.
 * With six places, slot 3 of round 2 has key 15, and 15 % 6 leads back to 3.
 */
function monstersOn(server: Server): Foe[] {
  const { round, lives } = monsterAttack.state(server);
  const { group, boss } = waveRow(server);
  return PLACES.map((pos, slot) => ({
    key: round * PLACES.length + slot,
    npcCid: slot === 0 ? MonsterAttackNpc.Leader : MonsterAttackNpc.Monster,
    pos,
    fields: { heroCid: slot === 0 ? boss : group },
  })).filter((_, slot) => lives[slot] > 0);
}

function wound(server: Server, slot: number, lifeLeft: number): void {
  const state = monsterAttack.state(server);
  state.lives[slot] = Math.max(0, lifeLeft);
  // The comparison with exactly 0 works because of the clamp above. `??=` keeps the first time
  // set, so a late blow on a beaten wave can't put off the next one.
  if (state.lives.every(life => life === 0))
    state.refreshTime ??= server.turn.now + waveRow(server).refresh * 1000;
}

/**
 * Raising the round also changes the monsters' keys, which makes the new wave different foes from
 * the old. Clearing `refreshTime` lets `wound` set it afresh.
 */
function sendWave(server: Server): void {
  const state = monsterAttack.state(server);
  Object.assign(state, { round: state.round + 1, lives: freshWave(), refreshTime: undefined });
  for (const role of defenders(server)) role.push(msgGongcheng.SCGongchengNext, { round: state.round });
}

/**
 * A robot with a power of 10000 gains between 350 and 1050, whatever life its target had.
 */
function creditRobot(robot: Role): void {
  const hurt = Math.ceil(ROBOT.damage * powerOfRobot(robot) * (0.5 + Math.random()));
  contenderOf(monsterAttack.state(robot).contenders, robot).hurt += hurt;
}

/** Clients ask for the end only at their start, so all hear when it is set or moved. */
function tellEnd(server: Server): void {
  const state = monsterAttack.state(server);
  // When there is no run any more, the present moment is taken as the end.
  const endTime = monsterAttack.run(server)?.endTime ?? server.turn.now;
  if (endTime === state.endTime) return;
  state.endTime = endTime;
  for (const role of server.turn.onlinePlayers(server.sid))
    role.push(msgGongcheng.SCGongchengEnd, { endTime });
}

function settle(server: Server): void {
  const present = defenders(server);
  tellEnd(server);
  for (const { uid, rank, score } of monsterAttack.standings(server)) {
    const role = server.turn.role(uid)!;
    // Robots are skipped only here and keep their ranks. If one of them is first, nobody gets the
    // title.
    if (role.robot) continue;
    if (rank === 1) giveTitle(role, TitleId.MonsterAttackFirst);
    const bands = role.tables.copyContainer.getGongchengRankDefines();
    // Presence is passed on for the payment; `includes` compares objects, so the field and
    // `turn.role` must give the same one within a turn.
    const awards = payRank(role, rank, {
      bands,
      isPresent: present.includes(role),
      mailId: MONSTER_ATTACK_MAIL,
    });
    role.push(msgGongcheng.SCGongchengStat, { hurt: score, rank, awards });
  }
}
