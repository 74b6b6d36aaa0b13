/*
 * Builds the level gifts, one for each entry of BLESSINGS and ten levels apart, each with a normal
 * reward and a separate diamond reward.
 */
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { coins, diamonds, ingots, props, range, rounded } from './amounts';
import { FIGHTS_AN_HOUR, incomeAt } from './curve';
import { defineTables } from './defineTables';
import { PropsId } from './ids';
import { Rewards } from './shared';

const rewards = new Rewards(LocationIds.Activity.ActivityFuliCommonListView);

/** What so many idle hours pay at a level. */
const coinsAt = (level: number, hours: number) =>
  coins(rounded(incomeAt(level, hours * FIGHTS_AN_HOUR).coins, 2));

/** From level 30 on; together they are the 11100 that the blessing's card promises. */
const BLESSINGS = [300, 300, 400, 400, 500, 500, 600, 600, 700, 700, 800, 800, 1000, 1000, 1200, 1300];
/**
 * The goods take turns by step, so the fifth gift starts again with the first of them.
 */
const GROWTH_GOODS = [PropsId.MountFeed, PropsId.WingFeather, PropsId.RefineStone, ResourceId.PetExp];

/**
 * The first gift, at level 30, holds 100 ingots and 20 of the first good; the sixteenth, at level
 * 180, holds 850 ingots, 170 of the fourth and 1300 diamonds. Another entry in BLESSINGS adds a
 * gift and changes the promised total.
 */
const levelGifts = range(0, BLESSINGS.length - 1).map(step => ({
  id: 1001 + step,
  actid: 20401,
  level: 30 + 10 * step,
  reward: rewards.add(
    ingots(100 + 50 * step),
    props(GROWTH_GOODS[step % GROWTH_GOODS.length], 20 + 10 * step),
    coinsAt(30 + 10 * step, 1),
  ),
  eternalreward: rewards.add(diamonds(BLESSINGS[step])),
}));

export default defineTables({ cfgAct13: levelGifts, cfgReward: rewards.rows });
