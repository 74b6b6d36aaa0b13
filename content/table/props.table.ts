/*
 * Builds the item rows for upgrade materials, tickets and tokens, and for the pieces of two armour
 * sets. Materials are written out one by one, while set pieces are generated from the list of part
 * nouns. Both pass through `propsRow` into the same table, so their ids must not meet.
 */
import { defineTables } from './defineTables';
import { SET_NOUNS } from './equipment/equipParts';
import { JumpId } from './ids';
import { propsRow } from './items';

const { MaterialCopy, SystemShop, TreasureHunt, HuntShop, MingyuBoss, Sect, ShenjingBoss, ShenyuBoss } =
  JumpId;

/**
 * After the description comes any number of places where the item can be found; the flower has
 * none, which gives it an empty list. Ids are written out and don't depend on the position, so an
 * entry can move without changing its item. Amounts in the descriptions, such as the 10, 50 and
 * 100 experience of the three fruits or the eight tokens for a spin, are plain text: when such a
 * rule changes, the words have to be changed here as well.
 */
const materials: [id: number, name: string, qual: number, des: string, ...from: JumpId[]][] = [
  [120000002, '灵芝草', 3, '坐骑最爱的仙草，用于坐骑进阶。', MaterialCopy, SystemShop],
  [120000003, '仙羽', 3, '云端飘落的翎羽，用于翅膀进阶。', MaterialCopy, SystemShop],
  [120000004, '红装碎片', 6, '上古神装的残片，集齐可打造神装。', MingyuBoss, TreasureHunt, JumpId.HonorShop],
  [120000005, '驭兽丸', 3, '百草炼成的丹丸，用于提升宠物等级。', JumpId.PetIsland, SystemShop],
  [120000006, '捉妖网', 3, '缚妖索织成的罗网，可捕捉妖怪作为伙伴。', SystemShop],
  [120000007, '高级内丹精华', 5, '可代替任意高级内丹，用于提升内丹等级。', HuntShop, TreasureHunt],
  [
    120000008,
    '内丹精华',
    4,
    '可代替任意普通内丹，用于提升内丹等级。',
    JumpId.HonorShop,
    JumpId.DiscountShop,
    JumpId.PetIsland,
  ],
  [120000009, '精灵糖果', 3, '花蜜熬成的糖果，用于精灵进阶。', MaterialCopy, SystemShop],
  [120000010, '通脉丹', 3, '服下周身暖流涌动，用于打通经脉。', MaterialCopy],
  [120000011, '心法残卷', 4, '前人手录的修行心得，用于修炼心法。', JumpId.West],
  [120000012, '转生丹', 5, '九转而成的金丹，主角转生必不可少。', JumpId.WorldBoss, SystemShop],
  [120000013, '精炼石', 3, '熔炼装备所得的精粹，用于装备精炼。', MaterialCopy, JumpId.WorldBoss],
  [120000014, '锻造石', 4, '地火淬过的玄铁，用于装备锻造。', JumpId.Tower, JumpId.HonorShop],
  [120000015, '洗炼石', 4, '灵泉浸润的玉石，可重洗装备的附加属性。', JumpId.SectShop, SystemShop],
  [
    120000016,
    '凌霄淬炼石',
    5,
    '采自凌霄殿前，用于淬炼凌霄套装。',
    ShenyuBoss,
    JumpId.LingxiaoHunt,
    JumpId.LingxiaoShop,
  ],
  [
    120000017,
    '雷鸣淬炼石',
    5,
    '雷池中劈出的奇石，用于淬炼雷鸣套装。',
    ShenjingBoss,
    JumpId.JiutianHunt,
    JumpId.LingxiaoShop,
  ],
  [120000018, '雷纹砂', 5, '隐有电光流转，用于淬炼雷鸣套装的部件。', ShenjingBoss, HuntShop],
  [120000019, '法宝灵露', 4, '玉净瓶中的甘露，用于提升法宝等级。', JumpId.DragonPalace, SystemShop],
  [120000020, '洗髓丹', 4, '伐毛洗髓，可重洗宠物的资质。', JumpId.PetIsland, SystemShop],
  [
    120000021,
    '悟性丹',
    4,
    '开启灵智，用于培养宠物的悟性。',
    JumpId.TeamDungeon,
    JumpId.SectShop,
    JumpId.DiscountShop,
  ],
  [
    120000022,
    '根骨丹',
    4,
    '强筋健骨，用于培养宠物的根骨。',
    JumpId.TeamDungeon,
    JumpId.SectShop,
    JumpId.DiscountShop,
  ],
  [120000023, '经验炼化丹', 4, '以多余的修为炼化而成，可在荣誉商店换取天赋晶石。', JumpId.ExpCopy],
  [120000024, '鲜花', 3, '赠给武道会的选手，为其增添人气。武道会暂未开放。'],
  [120000025, '青灵果', 2, '喂养宗门神兽，可增加10点经验。', Sect],
  [120000026, '朱灵果', 3, '喂养宗门神兽，可增加50点经验。', Sect],
  [120000027, '金灵果', 4, '喂养宗门神兽，可增加100点经验。', JumpId.SectBoss],
  [120000028, '召唤符', 5, '焚符一道，可进行一次高级召唤。', SystemShop, JumpId.DiscountShop],
  [120000029, '天罗地网', 4, '天蚕丝织成的网，可在玄武岛捕捉宠物。', SystemShop],
  [120000030, '行镖令', 4, '镖局的令牌，可用于提升镖车品质。', JumpId.SectShop],
  [
    120000031,
    '时装精髓',
    5,
    '云锦抽出的丝线，可代替碎片提升时装等级。',
    JumpId.CouponShop,
    JumpId.LingxiaoShop,
  ],
  [120000032, '世界BOSS令', 4, '持此令可额外挑战一次世界BOSS。', JumpId.DailyTasks],
  [120000033, '冥域通行令', 5, '持此令可额外挑战一次冥域BOSS。', JumpId.SectShop],
  [120000034, '高级探宝符', 5, '朱砂金粉绘成，可进行一次凌霄探宝或九天探宝。', SystemShop],
  [120000035, '经验副本令', 4, '持此令可额外进入一次经验副本。', JumpId.DailyTasks],
  [120000036, '探宝符', 4, '符纸自会指向宝物，可进行一次幸运探宝。', SystemShop],
  [120000037, '抽奖令', 4, '周末狂欢时，每8枚可转动一次转盘。', JumpId.Carnival],
  [120000038, '战纹精华', 4, '分解战纹所得，用于强化战纹。', JumpId.Tower, JumpId.DiscountShop],
  [120000039, '盛典卡', 5, '开服盛宴的请柬，可转动一次转盘。', JumpId.Feast],
  [120000040, '须弥晶', 5, '芥子之中别有天地，可用于兑换战纹。', JumpId.SumeruTower],
];

/**
 * Makes one piece for each noun, with ids and icons counting up side by side: the third piece of
 * the first set gets id 120600003 and icon 303. The icons of the two sets start at 301 and 309, so
 * more than eight nouns would make the first set run into the second one's pictures. Pieces come
 * from the set's own boss or from the hunt shop.
 */
function setPieces(set: string, firstId: number, firstIcon: number, boss: JumpId) {
  // The index decides the id, so a new order of `SET_NOUNS` would give existing ids to other
  // parts.
  return SET_NOUNS.map((part, index) =>
    propsRow(firstId + index, `${set}之${part}`, {
      qual: 6,
      icon: firstIcon + index,
      des: `用于激活或进阶${set}套装的这一部位。`,
      from: [boss, HuntShop],
    }),
  );
}

/**
 * Materials are passed on without an icon, whereas set pieces bring their own.
 */
export default defineTables({
  cfgItem3: [
    ...materials.map(([id, name, qual, des, ...from]) => propsRow(id, name, { qual, des, from })),
    ...setPieces('凌霄', 120600001, 301, ShenyuBoss),
    ...setPieces('雷鸣', 120700001, 309, ShenjingBoss),
  ],
});
