/** What activities commonly pay. */
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { coins, props, rounded } from '../amounts';
import { FIGHTS_AN_HOUR, incomeAt } from '../curve';
import { PropsId } from '../ids';
import { PARTNERS } from '../lineup/heroIds';

const GROWTH_GOODS = [PropsId.MountFeed, PropsId.WingFeather, PropsId.RefineStone, ResourceId.PetExp];

export const charms = (n: number) => props(PropsId.SummonCharm, n);

/** What so many idle hours pay at a level. */
export const coinsAt = (level: number, hours: number) =>
  coins(rounded(incomeAt(level, hours * FIGHTS_AN_HOUR).coins, 2));

/** The plain materials of growth, taken in turn. */
export const growthGoods = (turn: number, n: number) => props(GROWTH_GOODS[turn % GROWTH_GOODS.length], n);

export function partner(name: (typeof PARTNERS)[number]['name']): ItemRef {
  return { t: MaterialType.Hero, id: PARTNERS.find(other => other.name === name)!.id, n: 1 };
}
