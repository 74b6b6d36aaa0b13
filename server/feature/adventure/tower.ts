/*
 * Runs three towers through one set of functions that take the tower as an argument, so the
 * message handlers differ in little but that. The state is one number for a tower, the count of
 * floors cleared, from which the next floor, the swept floor and the rank all follow. Floors are
 * numbered from 1 while their rows are indexed from 0, hence the id - 1 in the lookups. A won
 * climb raises the count and pays; a sweep pays again for the highest cleared floor and leaves the
 * count alone.
 */
import { FLOORS_BEFORE_SWEEP, TowerFunction, TowerTab } from '@/core/const/adventure/tower';
import { RankType } from '@/core/const/social/social';
import { TimesId } from '@/core/const/TimesId';
import { msgImmortal, msgStartower, msgSumerutower } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fight } from '../../battle/fight';
import { fightersOf, monstersOf } from '../../battle/fighters';
import { weekdayOf } from '../../kit/calendar';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { floorsCleared, setFloorsCleared } from '../../ledger/adventure/towers';
import { requireFunction } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { grantReward } from '../../ledger/grant';
import { pay } from '../../ledger/pay';
import type { Board } from '../../ledger/social/boards';
import { spendTimes, timesLeft, timesRow } from '../../ledger/times';

const { TongTian, Star, Sumeru } = TowerTab;
/**
 * A tab's value is also the index into PREPARED and into the gm numbers, so the three values have
 * to be 0, 1 and 2.
 */
const TOWERS = [TongTian, Star, Sumeru];
const PREPARED = { new: [0, 0, 0], lv30: [12, 4, 1], rich: [180, 121, 6] };

/** The three towers: each floor is won once, and two of the towers are swept every day. */
export default feature({
  boards: {
    [RankType.Immortal]: boardOf(TongTian),
    [RankType.Startower]: boardOf(Star),
  },

  requests: [
    answer(msgImmortal.CSImmortalQuery, role => positionOf(role, TongTian)),
    answer(msgImmortal.CSImmortalPower, (role, { id }) => powerOf(role, TongTian, id)),
    answer(msgImmortal.CSImmortalBattle, role => climb(role, TongTian)),

    answer(msgStartower.CSStartowerQuery, role => positionOf(role, Star)),
    answer(msgStartower.CSStartowerPower, (role, { id }) => powerOf(role, Star, id)),
    answer(msgStartower.CSStartowerBattle, role => climb(role, Star)),

    answer(msgSumerutower.CSSumerutowerQuery, role => positionOf(role, Sumeru)),
    answer(msgSumerutower.CSSumerutowerPower, (role, { id }) => powerOf(role, Sumeru, id)),
    answer(msgSumerutower.CSSumerutowerBattle, role => climb(role, Sumeru)),

    answer(msgImmortal.CSImmortalSaodang, role => {
      // Settles the floor first, so that a role which may not sweep is refused before a try or a
      // price is taken.
      const floor = sweptFloor(role, TongTian, FLOORS_BEFORE_SWEEP);
      payForSweep(role);
      const { sweepreward } = role.tables.copyContainer.getTongTianTowerDefine(floor)!.cfgData;
      return { awards: grantReward(role, sweepreward) };
    }),

    answer(msgSumerutower.CSSumerutowerSaodang, role => {
      // One cleared floor is enough here, and the sweep pays the floor's ordinary reward, where
      // the other tower has a separate one for sweeping.
      const floor = sweptFloor(role, Sumeru, 1);
      spendTimes(role, TimesId.SumerutowerSaodangFree);
      return { awards: grantReward(role, rewardOf(role, Sumeru, floor)) };
    }),
  ],

  gm: {
    towers: {
      param: '20 20 3',
      desc: '设置已通关层数：通天塔 摘星楼 须弥塔；重新登录后生效',
      run(role, param) {
        const floors = gmNumbers(param, TOWERS.length);
        for (const tower of TOWERS) {
          // 0, for nothing cleared, and the full number of floors are both accepted.
          if (floors[tower] < 0 || floors[tower] > floorsOf(role, tower).length)
            refuse(ResultCode.BadRequest);
          setFloorsCleared(role, tower, floors[tower]);
        }
        return '层数已设置';
      },
    },
  },

  onPrepare(role, account) {
    for (const tower of TOWERS) setFloorsCleared(role, tower, PREPARED[account][tower]);
  },
});

function floorsOf({ tables: { copyContainer } }: Role, tower: TowerTab) {
  if (tower === TongTian) return copyContainer.getAllTongTianDefines();
  return tower === Star ? copyContainer.getAllStarToweDefine() : copyContainer.getSumeruTowerDefines();
}

function rewardOf(role: Role, tower: TowerTab, id: number): number {
  const floor = floorsOf(role, tower)[id - 1];
  // Rows that have rewardOn pay by the weekday of the role's present time, so the same floor can
  // give another reward tomorrow.
  return 'rewardOn' in floor ? floor.rewardOn(weekdayOf(role.now)) : floor.cfgData.reward;
}

/** Who has reached the top stays on the last floor. */
function positionOf(role: Role, tower: TowerTab) {
  // With 100 floors and 12 cleared the id is 13; with 100 cleared it is 100, not 101, and isEnd is
  // true.
  const [cleared, top] = [floorsCleared(role, tower), floorsOf(role, tower).length];
  return { id: Math.min(cleared + 1, top), isEnd: cleared >= top };
}

function powerOf(role: Role, tower: TowerTab, id: number) {
  // An id of 0 or past the top finds no row and is refused.
  return { power: (floorsOf(role, tower)[id - 1] ?? refuse(ResultCode.NotFound)).cfgData.power };
}

function climb(role: Role, tower: TowerTab) {
  // The first tower's function is asked for in all three, and Star needs its own besides.
  requireFunction(role, TowerFunction.TongTian);
  if (tower === Star) requireFunction(role, TowerFunction.Star);
  const { id, isEnd } = positionOf(role, tower);
  // Needed because positionOf still names the last floor at the top, which could otherwise be won
  // and paid for again.
  if (isEnd) refuse(ResultCode.AtTheLimit);
  const foes = monstersOf(role.tables, { ...floorsOf(role, tower)[id - 1].cfgData, hasBoss: true });
  const { battle, isWon } = fight(role.tables, fightersOf(role), foes);
  // The id is one above the count, so a win raises it by exactly one. It is stored before the
  // answer is built, which therefore shows the next floor.
  if (isWon) setFloorsCleared(role, tower, id);
  const awards = isWon ? grantReward(role, rewardOf(role, tower, id)) : [];
  return { ...positionOf(role, tower), battle, awards };
}

/** A sweep names no floor: it is the highest that is cleared. */
function sweptFloor(role: Role, tower: TowerTab, lowest: number): number {
  requireFunction(role, TowerFunction.TongTian);
  // The count doubles as the number of the highest floor. With nothing cleared it is 0, which a
  // lowest of 1 refuses.
  const floor = floorsCleared(role, tower);
  return floor >= lowest ? floor : refuse(ResultCode.ConditionNotMet);
}

function payForSweep(role: Role): void {
  // Read before spending, since taking the last free try would make the same question answer no.
  // With one free try left this sweep costs nothing and the next one is paid for.
  const isFree = timesLeft(role, TimesId.ImmortalSaodangFree) > 0;
  spendTimes(role, isFree ? TimesId.ImmortalSaodangFree : TimesId.ImmortalSaodangBuy);
  // The price of a bought sweep stands in the row of the free tries.
  if (!isFree) pay(role, timesRow(role, TimesId.ImmortalSaodangFree).firstCost!);
}

/** A robot has come as far as its power goes. */
function boardOf(tower: TowerTab): Board {
  return {
    score: player => floorsCleared(player, tower),
    robotScore(robot) {
      const { power = 0 } = robot.card;
      // For floors of power 100, 200 and 300 a robot of 250 gets index 1, so floor 2. If even the
      // first is too strong, the index is -1 and the score 0.
      return floorsOf(robot, tower).findLastIndex(floor => floor.cfgData.power <= power) + 1;
    },
  };
}
