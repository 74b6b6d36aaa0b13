/*
 * Runs a player through linked rooms, each with one guard to beat. Enter starts the run or moves
 * to a room that an exit leads to, Battle fights the guard, and a win with rooms still ahead
 * records the fallen and draws blessings to choose from. All of this lives in one state object for
 * the role, which is put back to its empty form by a loss, the last win, a reset or a new day. The
 * scene follows that state: it is furnished anew when the player enters the room's map and after a
 * win there.
 */
import { CopyFunction, FIRST_PALACE, REVIVES_A_RUN } from '@/core/const/adventure/copy';
import { GameConst } from '@/core/const/GameConst';
import { TaskType } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { msgLonggong } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { boosted, type Fighter } from '../../battle/Fighter';
import { fight } from '../../battle/fight';
import { fightersOf, monstersOf } from '../../battle/fighters';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { pick, pickByLots } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { requireFunction } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { grantReward } from '../../ledger/grant';
import { pay } from '../../ledger/pay';
import { powerOfRole } from '../../ledger/power';
import { did } from '../../ledger/progress';
import { spendTimes } from '../../ledger/times';
import type { Scene } from '../../scene/Scene';
import { onSceneEntered, scenes } from '../../scene/Scenes';
import { stageOf } from '../../story/journey';

const OFFERS = 3;
const GUARD_CELL = { x: 17, y: 21 };

/**
 * A function and not a constant, so that a reset brings fresh arrays and objects and no two runs
 * fill the same ones.
 */
const noRun = () => ({
  longgongId: FIRST_PALACE,
  isJoin: false,
  passIds: [] as number[],
  zhufuIds: [] as number[],
  selectZhufuIds: [] as number[],
  enemyZhufuDict: {} as Record<number, number>,
  deadUnits: [] as ReturnType<typeof asDead>[],
  reliveNum: 0,
  /** Midway between the player's and his story boss's as the run began; every guard has its share of it. */
  power: 0,
});

const run = roleState('treasure', noRun);

/** The dragon palace. Who survives a fight is healed for the next; who falls stays out. A lost fight ends the run. */
export default feature({
  requests: [
    answer(msgLonggong.CSLonggongQuery, recordOf),

    answer(msgLonggong.CSLonggongEnter, (role, { longgongId }) => {
      requireFunction(role, CopyFunction.Treasure);
      // Another room means moving on, which needs the present one beaten. The same room starts a
      // run if none is going, and otherwise just returns the record, so coming back costs no
      // second try.
      if (longgongId !== run(role).longgongId) {
        if (!isBeaten(role) || !waysOn(role).includes(longgongId)) refuse(ResultCode.ConditionNotMet);
        run(role).longgongId = longgongId;
      } else if (!run(role).isJoin) {
        spendTimes(role, TimesId.Longgong);
        begin(role);
      }
      return recordOf(role);
    }),

    answer(msgLonggong.CSLonggongBattle, role => {
      const state = run(role);
      const room = roomOf(role);
      // Compares persons and not ids, so a partner who is awakened after his fall still stays out.
      const living = fightersOf(role).filter(
        ({ unit }) => !state.deadUnits.some(dead => personOf(role, dead.id) === personOf(role, unit.cid)),
      );
      if (!state.isJoin || isBeaten(role) || living.length === 0) refuse(ResultCode.ConditionNotMet);

      // A room's might is its share of the run's power: a might of 0.5 with a power of 4000 makes
      // a guard of 2000.
      const guards = monstersOf(role.tables, { ...room, power: room.might * state.power, hasBoss: true });
      // The player's side has all the blessings chosen in this run, the guard the single one drawn
      // for its room at the start.
      const { battle, isWon, attackers } = fight(
        role.tables,
        blessed(role, living, state.zhufuIds),
        blessed(role, guards, [state.enemyZhufuDict[room.id]]),
      );
      did(role, TaskType.TreasureFight);
      const awards = isWon ? grantReward(role, room.reward) : [];
      // Must be read before the state is emptied, since that puts the role back in the first
      // palace. A room without exits is the last.
      const isEnd = !isWon || waysOn(role).length === 0;
      if (isEnd) {
        // Overwrites the fields within the same object, so the state stays the one that run(role)
        // returns.
        Object.assign(state, noRun());
      } else {
        // From here on isBeaten holds for this room, which the furnishing below relies on to open
        // the exits.
        state.passIds.push(room.id);
        state.deadUnits.push(
          ...attackers.fighters.filter(({ life }) => life <= 0).map(one => asDead(role, one)),
        );
        state.selectZhufuIds = drawOffers(role);
      }
      // Works with the room as it was fought in. After the last win the state is already empty, so
      // furnish takes the guard away and adds nothing.
      scenes(role.turn).withPerson(
        role,
        scene => isWon && scene.map.cfgData.id === room.map && furnish(role, scene),
      );
      return { ...recordOf(role), battle, awards, isEnd };
    }),

    answer(msgLonggong.CSLonggongZhufu, (role, { zhufuId }) => {
      const state = run(role);
      if (!state.selectZhufuIds.includes(zhufuId)) refuse(ResultCode.NotFound);
      state.zhufuIds.push(zhufuId);
      // Emptying the offer makes it one choice for one win; a second request finds nothing to
      // take.
      state.selectZhufuIds = [];
      return recordOf(role);
    }),

    answer(msgLonggong.CSLonggongZhufuRefresh, role => {
      // Checked before paying, so nothing is charged when there is no offer to replace.
      if (run(role).selectZhufuIds.length === 0) refuse(ResultCode.ConditionNotMet);
      pay(role, [GameConst.Longgong_refresh_cost]);
      // The old offers are still in the state during the draw, which keeps them from coming
      // straight back.
      run(role).selectZhufuIds = drawOffers(role);
      return recordOf(role);
    }),

    answer(msgLonggong.CSLonggongRelive, (role, { deadIdx }) => {
      const state = run(role);
      if (!state.deadUnits[deadIdx]) refuse(ResultCode.NotFound);
      if (state.reliveNum >= REVIVES_A_RUN) refuse(ResultCode.NoTimesLeft);
      // Closes the gap in the list, so the indexes of those after him drop by one and the client
      // must go by the new record.
      state.deadUnits.splice(deadIdx, 1);
      state.reliveNum++;
      return recordOf(role);
    }),

    answer(msgLonggong.CSLonggongReset, role => {
      Object.assign(run(role), noRun());
      return recordOf(role);
    }),
  ],

  gm: {
    treasure: {
      param: '4 1',
      desc: '开始一次龙宫寻宝并跳过前几场：已胜场数 阵亡人数',
      run(role, param) {
        const [wins, dead = 0] = gmNumbers(param);
        const state = begin(role);
        for (let won = 0; won < wins; won++) {
          // Takes the first blessing that the previous win offered. The first round has none, so 4
          // wins leave 3 blessings and one open offer.
          state.zhufuIds.push(...state.selectZhufuIds.slice(0, 1));
          // The first win happens in the first palace; each later one goes through the first exit.
          if (won > 0) state.longgongId = waysOn(role)[0];
          // Winning a room without exits would end the run, so so many wins cannot be skipped.
          if (waysOn(role).length === 0) refuse(ResultCode.BadRequest);
          state.passIds.push(state.longgongId);
          state.selectZhufuIds = drawOffers(role);
        }
        // Begins at the second fighter, so the first stays alive: '4 1' marks just the second as
        // fallen.
        state.deadUnits = fightersOf(role)
          .slice(1, 1 + dead)
          .map(one => asDead(role, one));
        role.push(msgLonggong.SCLonggongNotify, recordOf(role));
        return `已到${roomOf(role).name}`;
      },
    },
  },

  onNewDay(role) {
    // Without a run there is nothing to end and the client is told nothing.
    if (!run(role).isJoin) return;
    Object.assign(run(role), noRun());
    role.push(msgLonggong.SCLonggongNotify, recordOf(role));
  },
});

onSceneEntered((role, scene) => scene.map.cfgData.id === roomOf(role).map && furnish(role, scene));

function recordOf(role: Role) {
  // Takes out power, which serves the server's own reckoning, and sends the rest.
  const { power: _, ...longgong } = run(role);
  return { longgong };
}

function roomOf(role: Role) {
  return role.tables.copyContainer.getLongGongDefine(run(role).longgongId)!.cfgData;
}

function isBeaten(role: Role): boolean {
  return run(role).passIds.includes(run(role).longgongId);
}

/** The rooms that the exits of the present one lead to. */
function waysOn(role: Role): number[] {
  const { getNpcDefine } = role.tables.battleContainer;
  // A room without transfer gives an empty list, which marks the end of the run. The target is
  // turned into a number so that it can be compared with room ids.
  return (roomOf(role).transfer ?? []).map(exit => Number(getNpcDefine(exit)!.openParam!.param!.lgId));
}

function begin(role: Role) {
  const rooms = role.tables.copyContainer.longgongMap.values().map(row => row.cfgData);
  // The empty run is laid down first and the new values over it. The root of the product gives the
  // middle: a boss of 9000 and a player of 1000 make 3000, not 5000. The guards' blessings are
  // drawn now for all rooms, so they stay the same through the run.
  return Object.assign(run(role), noRun(), {
    isJoin: true,
    power: Math.sqrt(stageOf(role).bossPower * powerOfRole(role)),
    enemyZhufuDict: Object.fromEntries(rooms.map(({ id, blessings }) => [id, pick(blessings)])),
  });
}

/** Of different kinds, and of none that is owned or on offer now. A kind has one icon in all its qualities. */
function drawOffers(role: Role): number[] {
  const rows = role.tables.copyContainer.longgongBlessingMap.values().map(row => row.cfgData);
  const { zhufuIds, selectZhufuIds } = run(role);
  const taken = rows.filter(({ id }) => zhufuIds.includes(id) || selectZhufuIds.includes(id));
  return Array.from({ length: OFFERS }, () => {
    // A kind that is taken gets 0 lots, whatever its quality.
    const offer = pickByLots(rows, ({ icon, lots }) => (taken.some(other => other.icon === icon) ? 0 : lots));
    // Adds the fresh offer to the taken ones, so the next draw of the three cannot give its kind
    // again.
    taken.push(offer);
    return offer.id;
  });
}

function blessed(role: Role, fighters: Fighter[], blessingIds: number[]): Fighter[] {
  const { getLongGongBlessingDefine } = role.tables.copyContainer;
  // Each blessing boosts the result of the one before; without blessings the fighters come back as
  // they were.
  return blessingIds.reduce(
    (side, id) => boosted(side, getLongGongBlessingDefine(id)!.cfgData.boosts),
    fighters,
  );
}

/** An awakening gives a partner another id, and leaves him in his family, of which only one has a seat. */
function personOf(role: Role, id: number): number {
  // An id with no hero row stands for itself.
  return role.tables.materialContainer.getHeroDefine(id)?.cfgData.same ?? id;
}

function asDead(role: Role, { unit, kind }: Fighter) {
  // Only a pet carries its growth; for the others petGrow is undefined.
  return { t: unit.itemType, id: unit.cid, petGrow: kind === 'pet' ? role.card.pet?.grow : undefined };
}

/** The guard stands in its room until it is beaten; then the exits open. */
function furnish(role: Role, scene: Scene): void {
  const { npc, transfer = [], transferpos = [] } = roomOf(role);
  // Clears the scene first, so furnishing it again does not double the guard or the exits. Without
  // a run, and with the room not beaten, it stays empty.
  scene.removeNpcs();
  // Exits and their positions are paired by index, so the two lists must keep the same order.
  if (isBeaten(role)) for (const [index, exit] of transfer.entries()) scene.addNpc(exit, transferpos[index]);
  else if (run(role).isJoin) scene.addNpc(npc, GUARD_CELL);
}
