/** What the draws and the timed shops hand out, by name; each takes its count. */
import { type ItemRef, ResourceId } from '@/core/const/items';
import { gift, props } from '../amounts';
import pillTables from '../equipment/pill.table';
import giftTables from '../gift.table';
import { GiftId, PropsId, pillItemId } from '../ids';
import petGiftTables from '../lineup/petGifts.table';
import { PetGift } from '../lineup/petIds';
import propsTables from '../props.table';
import resourceTables from '../resource.table';

/**
 * The count is required here, unlike with box, so a call without one fails the type check.
 */
const thing = (id: number) => (n: number) => props(id, n);
/**
 * Gift boxes are mostly handed out singly, so the count may be left out: prize.jewelBox() is one
 * box and prize.jewelBox(2) is two.
 */
const box =
  (id: number) =>
  (n = 1) =>
    gift(id, n);

/**
 * Nearly all entries take just a count, which lets other tables pass them around as makers, as the
 * races do with their goods and the seasons with their wares.
 */
export const prize = {
  feed: thing(PropsId.MountFeed),
  feathers: thing(PropsId.WingFeather),
  sweets: thing(PropsId.SpiritSweet),
  petPills: thing(ResourceId.PetExp),
  marrow: thing(ResourceId.PetZizhi),
  refine: thing(PropsId.RefineStone),
  forge: thing(PropsId.ForgeStone),
  wash: thing(ResourceId.Wash),
  dew: thing(PropsId.FabaoDew),
  meridian: thing(PropsId.MeridianPill),
  scrolls: thing(PropsId.MindScroll),
  rebirth: thing(PropsId.RebirthPill),
  silk: thing(PropsId.AttireEssence),
  patterns: thing(PropsId.PatternEssence),
  summons: thing(PropsId.SummonCharm),
  charms: thing(PropsId.HuntCharm),
  greatCharms: thing(PropsId.GreatHuntCharm),
  fragments: thing(PropsId.GodFragment),
  coreEssence: thing(PropsId.GreatCoreEssence),
  lingxiaoStones: thing(PropsId.LingxiaoStone),
  leimingStones: thing(PropsId.LeimingStone),
  thunderSand: thing(PropsId.ThunderSand),
  weaponSouls: thing(120401002),
  // The exception: the pill's number comes first and the count second, so this cannot serve as a
  // maker that takes a count alone.
  pill: (pill: number, n = 1) => props(pillItemId(pill), n),
  essenceFlask: box(GiftId.EssenceFlask),
  jewelBag: box(GiftId.JewelBag),
  jewelBox: box(GiftId.JewelBox),
  partner: box(GiftId.PartnerPouch),
  greatPartner: box(ResourceId.HeroGift),
  rareEgg: box(PetGift.RareEgg),
  divineEgg: box(PetGift.DivineEgg),
  greatCores: box(PetGift.GreatCores),
  greatBooks: box(PetGift.GreatBooks),
};

/** A prize and its chance, in percent. */
export type Chance = [item: ItemRef, percent: number];

/**
 * Gathers the item rows of five table modules for looking up names. A module need not have all
 * three tables; the empty defaults cover those it lacks.
 */
const ITEM_ROWS = [giftTables, petGiftTables, pillTables, propsTables, resourceTables].flatMap(
  ({ cfgItem2 = [], cfgItem3 = [], cfgItem4 = [] }) => [...cfgItem2, ...cfgItem3, ...cfgItem4],
);

/** The lines of an odds list, keyed by its pool. */
export function oddsOf(pool: number, chances: readonly Chance[]) {
  const total = chances.reduce((sum, [, percent]) => sum + percent, 0);
  // Decimal chances seldom add up exactly in floating point, as 0.1 + 0.2 shows, so a tiny
  // difference is let through. Anything larger throws while the tables are built, which keeps a
  // wrong list from being shown.
  if (Math.abs(total - 100) > 1e-6) throw new Error(`The odds of pool ${pool} add up to ${total}%`);
  // Lines are numbered from 1 within the pool, so the first of pool 7 is 7-1. An item whose id is
  // in none of the five modules, such as a piece of equipment, makes the name lookup throw.
  return chances.map(([item, percent], index) => ({
    id: `${pool}-${index + 1}`,
    name: `${ITEM_ROWS.find(row => row.id === item.id)!.name}×${item.n}`,
    prob: `${percent}%`,
    item,
  }));
}
