/*
 * Builds the player's level table, the rebirth table and the first titles. `LEVEL_CAPS` drives the
 * first two: its highest value sets how many levels there are, and each entry makes one rebirth
 * row.
 */
import { props, range, rounded } from './amounts';
import { expToComplete, incomeAt } from './curve';
import { defineTables, type RawRows } from './defineTables';
import { PropsId } from './ids';

/** The highest level of each rebirth count. */
const LEVEL_CAPS = [89, 109, 124, 139, 154, 169, 184, 199, 209, 219, 229, 239, 249, 259];

/** A reward that grows with the level pays, for each unit, the coins of so many idle fights. */
const FIGHTS_A_COIN_FACTOR = 5;

/**
 * At level 100, `expLevel` is 1 + 1000 / 20 = 51 and `lingyuanLevel` is 1 + 12 = 13.
 */
function level(id: number): RawRows['cfgUserlv'] {
  return {
    id,
    exp: expToComplete(id),
    coin: rounded(2000 + 400 * id),
    coinLevel: incomeAt(id, FIGHTS_A_COIN_FACTOR).coins,
    expLevel: 1 + Math.floor(id ** 1.5 / 20),
    lingyuanLevel: 1 + Math.floor(id / 8),
  };
}

/**
 * `map` passes the cap first and its index second, so ids count from 0.
 */
function rebirth(maxlv: number, id: number): RawRows['cfgUserreborn'] {
  // The sum of 1 to `id`: 0, 1, 3, 6, so each rebirth adds more than the one before.
  const bonus = (id * (id + 1)) / 2;
  const isLast = id === LEVEL_CAPS.length - 1;
  // Rebirth 0 has no cap before it and starts at level 1; rebirth 1 starts at 90. The last one
  // costs nothing, as none follows.
  return {
    id,
    minlv: (LEVEL_CAPS[id - 1] ?? 0) + 1,
    maxlv,
    exp: expToComplete(maxlv),
    cost: isLast ? [] : [props(PropsId.RebirthPill, 5 * (id + 1))],
    hpmax: 4800 * bonus,
    att: 1000 * bonus,
    def: 500 * bonus,
    speed: 5 * id,
    hpGrow: 12 * id,
    attGrow: 2.5 * id,
    defGrow: 1.25 * id,
  };
}

const LABELS = ['萌新', '炼气', '筑基', '金丹', '元婴', '化神', '渡劫', '飞仙'];

export default defineTables({
  cfgUserlv: range(1, Math.max(...LEVEL_CAPS)).map(level),
  cfgUserreborn: LEVEL_CAPS.map(rebirth),
  cfgTitle2: LABELS.map((name, index) => ({ id: 100100001 + index, name, res: `wz_ch${index + 1}` })),
});
