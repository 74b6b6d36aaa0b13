import type { ItemRef } from '@/core/const/items';
import { coins, props, range } from '../amounts';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { growthOf, SEAT_PARTS } from './equipParts';

/** So many stones a step: one at first, `most` for the last. The top level has a row without a price. */
function stoneCosts(stone: PropsId, top: number, most: number, bend: number) {
  const cost = (level: number): ItemRef[] => [
    props(stone, Math.round(1 + (most - 1) * (level / (top - 1)) ** bend)),
  ];
  return range(0, top).map(id => ({ id, cost: id === top ? [] : cost(id) }));
}

const strengthenCost = (level: number) => 10 * Math.round(2 + level + 53902 * (level / 199) ** 3);

/** What a whole seat has at a stage; each stage brings a little more than the one before. */
function stage(id: number, might: number) {
  const share = (might * id * (id + 9)) / 10;
  return { id, hpmax: Math.round(480 * share), att: Math.round(100 * share), def: Math.round(50 * share) };
}

/** Small beside the flat values, as a rate counts for much more in power than in a fight. */
const stageRate = (id: number) => id * (id + 9);

const STAGES = range(0, 19);

export default defineTables({
  cfgEquipStreng: SEAT_PARTS.map(({ part, name, weights }) => ({ id: part, name, ...growthOf(weights) })),
  cfgEquipStrengCost: range(0, 199).map(id => ({ id, cost: [coins(strengthenCost(id))] })),
  cfgEquipRefineCost: stoneCosts(PropsId.RefineStone, 159, 1229, 2.4),
  cfgEquipForgeCost: stoneCosts(PropsId.ForgeStone, 99, 201, 1.7),
  cfgEquipRefineProp: STAGES.map(id => ({ ...stage(id, 1), refine: 8 * id, hurt: stageRate(id) })),
  cfgEquipForgeProp: STAGES.map(id => ({ ...stage(id, 1.2), forge: 5 * id, ahurt: stageRate(id) })),
});
