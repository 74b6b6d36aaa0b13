/*
 * Builds the rows of the currencies and other countable resources, with id, icon and sort number
 * all taken from the position in one list.
 */
import { MaterialType, ResourceId } from '@/core/const/items';
import { defineTables } from './defineTables';
import { foundAt, JumpId } from './ids';

/**
 * The order must match `ResourceId`, which counts up from `Coin`. An entry put in the middle would
 * shift the id and picture of all that follow, so new ones belong at the end.
 */
const resources: [name: string, qual: number, des: string, ...from: JumpId[]][] = [
  ['金币', 2, '三界通行的钱币，强化装备处处用得着。', JumpId.Story, JumpId.MoneyTree, JumpId.GhostHunt],
  ['元宝', 5, '沉甸甸的金元宝，可在商店换取各色珍品。', JumpId.DailyTasks, JumpId.Recharge],
  ['钻石', 6, '天河深处凝成的晶石，一颗可抵两个元宝。', JumpId.Recharge],
  ['经验', 3, '一路降妖所得的修为，积满即可提升等级。', JumpId.Story, JumpId.ExpCopy, JumpId.GhostHunt],
  ['天赋晶石', 4, '映照本心的晶石，用于点亮主角天赋。', JumpId.StarTower, JumpId.HonorShop],
  ['友情点', 3, '道友之间的情谊，可用于友情召唤。', JumpId.Friends],
  ['魂晶', 4, '伙伴归去时留下的一点灵光，可在魂晶商店使用。', JumpId.Summon, JumpId.Capture],
  ['荣誉', 4, '以武会友赢得的声名，可在荣誉商店使用。', JumpId.Arena, JumpId.DragonPalace],
  ['宗门贡献', 4, '为山门出力的凭证，可在宗门商店使用。', JumpId.Sect, JumpId.SectBoss],
  ['灵元', 3, '天地灵气所聚，用于提升伙伴等级。', JumpId.Story, JumpId.GhostHunt],
  [
    '金券',
    5,
    '四海钱庄的票券，可在金券商店使用。',
    JumpId.MaterialCopy,
    JumpId.DragonPalace,
    JumpId.FieldBattle,
    JumpId.WorldBoss,
  ],
  ['修炼点', 4, '飞升之路上的点滴功行，用于提升飞升等级。', JumpId.Soaring],
  ['探宝积分', 4, '每次探宝都会积攒，可在探宝商店使用。', JumpId.TreasureHunt],
  ['凌霄战功', 5, '征战天庭立下的功勋，可在凌霄商店使用。', JumpId.SectWar],
  ['招财猫', 5, '摇一摇爪子，便有元宝滚滚而来。', JumpId.Feast],
  ['祈福灯', 4, '佳节放飞的明灯，可在兑换活动中换取好礼。', JumpId.Activities],
  ['同心结', 4, '红绳绾成的信物，可在兑换活动中换取好礼。', JumpId.Activities],
];

/**
 * The second entry, ingots, gets the id `Coin` + 1, the picture `Icon_202` and sort 2. `max` is
 * the largest whole number that JavaScript counts up to exactly, so in practice a resource has no
 * cap.
 */
export default defineTables({
  cfgItem2: resources.map(([name, qual, des, ...from], index) => ({
    id: ResourceId.Coin + index,
    name,
    icon: `icon/item/Icon_${201 + index}`,
    type: MaterialType.Resource,
    qual,
    sort: index + 1,
    max: Number.MAX_SAFE_INTEGER,
    des,
    jump: foundAt(...from),
  })),
});
