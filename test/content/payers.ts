/** Who pays what. A table that names items and is not mentioned here counts as a payer to which no way leads. */
import { JumpId } from '@content/table/ids';
import type { Containers } from '@/config/Containers';
import { CurrencyId, Quality, ResourceId } from '@/core/const/items';
import { FOREVER_TITLE_ITEM } from '@/core/const/trade/vip';

/** Columns are named "Table.column", without the "cfg". */
export const PRICES = /\.(\w*cost\d*|unlock|activate|itemid|refresh|upgradeitem|forgetitem)$/i;
export const ONLY_SHOWN =
  /\.(show|showreward|notice\d|hero)$|^(DailyTask|DailyTaskTime|DailyAct|UserWeapon|UserClothes|Reward|Goods)\.|^StarTower\.item/;
/** What the item of that row opens into, merges into or is taken apart into. */
export const YIELDS = /^(Item4\.reward|Item5\.item|Fusion\.reward|Recovery\.reward|Jewel\.next|\w+\.mixId)$/;
/** The tournament's tab is refused, so what it pays reaches nobody. */
export const WITHHELD = /^Wudaohui/;
/** What only those get who pay money. */
export const FOR_MONEY =
  /^(VipTask|Eternal|Act(7|14|25|26|27|30|34|37|42|44)|Act35_recharge)\.|\.(upgrade|eternalreward|vipreward)$/;

/** The columns that are paid where a jump leads, each with the id of its row. */
export const PAID_AT: Record<JumpId, RegExp> = {
  [JumpId.Recharge]: /^(Eternal|Act37|VipTask)\./,
  [JumpId.Story]: /^Story/,
  [JumpId.VipBoss]: /^VipBoss\./,
  [JumpId.WorldBoss]: /^WorldBoss\./,
  [JumpId.MingyuBoss]: /^MingyuBoss\./,
  [JumpId.ShenyuBoss]: /^ShenyuBoss.* 1/,
  [JumpId.ShenjingBoss]: /^ShenyuBoss.* 2/,
  [JumpId.FieldBattle]: /^Yezhan\./,
  [JumpId.Arena]: /^Arena/,
  [JumpId.MaterialCopy]: /^DailyDungeon\./,
  [JumpId.DNTG]: /^Tiangong/,
  [JumpId.TeamDungeon]: /^TeamDungeon\./,
  [JumpId.Tower]: /^Immortal\./,
  [JumpId.StarTower]: /^StarTower\./,
  [JumpId.SumeruTower]: /^(Sumeru|XumiShop)/,
  [JumpId.MonsterAttack]: /^GongCheng/,
  [JumpId.SectBoss]: /^CropsBoss/,
  [JumpId.Sect]: /^(Crops(?!Boss)|Escort|GangsShop)/,
  [JumpId.SectGuard]: /^CropsGuare/,
  [JumpId.DragonPalace]: /^Longgong\./,
  [JumpId.West]: /^Xtqj/,
  [JumpId.Summon]: /^(Zhaohuan|HeroActivate)\./,
  [JumpId.DailyTasks]: /^DailyTaskBox\./,
  [JumpId.Activities]: /^(Act\d+(?!\d*Shop)|Tiangong|GongCheng)/,
  [JumpId.PetIsland]: /^Xuanwudao\./,
  [JumpId.GhostHunt]: /^GrabGhost\./,
  [JumpId.Capture]: /^Capture\./,
  [JumpId.Market]: /^Market\./,
  [JumpId.ExpCopy]: /^ExpStage\./,
  [JumpId.Shop]: /Shop\./,
  [JumpId.SpendIngots]: /^SystemShop\./,
  [JumpId.TreasureHunt]: /^Act15(_.* 1-|\.)/,
  [JumpId.LingxiaoHunt]: /^Act15_.* 2-/,
  [JumpId.JiutianHunt]: /^Act15_.* 3-/,
  [JumpId.Friends]: /^Friends\./,
  [JumpId.SectWar]: /^JZLX/,
  [JumpId.SectDevote]: /^GangsShop\./,
  [JumpId.Competition]: /^Competition/,
  [JumpId.Soaring]: /^Act8_/,
  [JumpId.CouponShop]: /^CouponsShop\./,
  [JumpId.DiscountShop]: /^DiscountShop\./,
  [JumpId.HonorShop]: /^HonorShop\./,
  [JumpId.SoulShop]: /^SoulShop\./,
  [JumpId.SectShop]: /^GangsShop\./,
  [JumpId.SystemShop]: /^SystemShop\./,
  [JumpId.HuntShop]: /^Act15Shop\./,
  [JumpId.LingxiaoShop]: /^LingxiaoShop\./,
  [JumpId.MoneyTree]: /^Act23\./,
  [JumpId.Carnival]: /^Act31_/,
  [JumpId.Feast]: /^Act3[56]/,
};

/** What the world's code pays without a column that names an item, under a name that `PAID_AT` can match. */
export function paidByCode({ materialContainer: items }: Containers): Record<string, number[]> {
  const ids = (rows: { cfgData: { id: number } }[]) => rows.map(row => row.cfgData.id);
  const commonest = [Quality.Green, Quality.Blue];
  return {
    'Story.drops': ids(commonest.flatMap(qual => items.equipMap.where({ qual }))),
    'Capture.prey': ids(
      items.heroMap
        .values()
        .filter(({ cfgData: { id, same, qual } }) => id === same && commonest.includes(qual)),
    ),
    'Friends.hearts': [CurrencyId.Friendship],
    'Act15.points': [100000013],
    'Act23.shake': [ResourceId.Coin],
    'Act41.tokens': [100000016, 100000017],
    'Act37.recharge': [ResourceId.Diamond],
    'Wudaohui.qualifying': [ResourceId.Flower],
    'ExpStage.refined': [ResourceId.ExpRefine],
    'Eternal.card': [FOREVER_TITLE_ITEM],
    'Market.robots': ids(items.marketMap.values()),
  };
}

/** What the world's code takes without a column that names it as a price. */
export const SPENT_BY_CODE: number[] = [
  ResourceId.Exp,
  ResourceId.Talent,
  ResourceId.HeroExp,
  ResourceId.Act8Exp,
  ResourceId.PetExp,
  ResourceId.PetZizhi,
  ResourceId.Flower,
  ResourceId.Escort,
  // The fruits of the sects' beasts
  120000025,
  120000026,
  120000027,
];
