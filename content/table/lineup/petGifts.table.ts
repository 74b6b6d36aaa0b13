/*
 * Builds the gift items that hold pets, pet care, skill books and inner cores. The contents are
 * drawn from the pet, book and core tables, so a new entry there joins the gift of its rank, grade
 * or type by itself. Every gift registers its contents in one rewards object, and its row refers
 * to what add returned. How a gift opens decides whether its contents are registered one by one or
 * together.
 */
import { GiftKind } from '@/config/rows/item';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { CoreType } from '@/core/const/lineup/pet';
import { props } from '../amounts';
import { defineTables } from '../defineTables';
import { foundAt, JumpId } from '../ids';
import { Rewards } from '../shared';
import { petsOfRank } from './pet.table';
import { CORE_ROWS } from './petCores.table';
import { PetGift, petGiftIcon } from './petIds';
import { BOOKS } from './petSkills.table';

const { Chance, Choice, Whole } = GiftKind;
const { CouponShop, DiscountShop, HonorShop, HuntShop, LingxiaoShop } = JumpId;

/**
 * Follows the order of the ranks given: pets(2, 3) lists the four pets of rank 2, then the four of
 * rank 3.
 */
const pets = (...ranks: number[]) => ranks.flatMap(petsOfRank).map(id => ({ t: MaterialType.Pet, id, n: 1 }));
/**
 * Matches a book's quality exactly. BOOKS holds only 3 and 5, so another grade would leave the
 * gift empty.
 */
const books = (grade: number) =>
  BOOKS.filter(({ qual }) => qual === grade).map(({ itemid }) => props(itemid, 1));
/**
 * A core's cost is one of its own item, so the joined costs are just what the gift should hold:
 * one of each core of that type.
 */
const cores = (type: CoreType) => CORE_ROWS.filter(row => row.type === type).flatMap(row => row.cost);
/**
 * The amounts 40 and 4 are also written out in the gift's description below and must change with
 * it.
 */
const care = [props(ResourceId.PetExp, 40), props(ResourceId.PetZizhi, 4)];

const GIFTS: [
  id: PetGift,
  name: string,
  qual: number,
  opening: GiftKind,
  from: JumpId[],
  des: string,
  items: ItemRef[],
][] = [
  [PetGift.Egg, '宠物蛋', 3, Chance, [CouponShop, DiscountShop], '可随机孵出一只寻常宠物。', pets(2, 3)],
  [PetGift.RareEgg, '灵兽蛋', 5, Chance, [HonorShop], '可随机孵出一只灵兽或神兽。', pets(4, 5)],
  [PetGift.DivineEgg, '上古神兽蛋', 6, Choice, [LingxiaoShop], '可任选一只上古神兽。', pets(6)],
  [PetGift.Care, '驭兽锦囊', 3, Whole, [CouponShop], '内有驭兽丸40颗、洗髓丹4颗。', care],
  [
    PetGift.Books,
    '宠物秘籍匣',
    3,
    Chance,
    [CouponShop, DiscountShop, JumpId.PetIsland],
    '可随机获得一本宠物技能书。',
    books(3),
  ],
  [
    PetGift.GreatBooks,
    '高级秘籍匣',
    5,
    Chance,
    [HonorShop, DiscountShop],
    '可随机获得一本高级宠物技能书。',
    books(5),
  ],
  [
    PetGift.Cores,
    '内丹玉匣',
    4,
    Choice,
    [HonorShop, DiscountShop, JumpId.PetIsland],
    '可任选一颗普通内丹。',
    cores(CoreType.Plain),
  ],
  [PetGift.GreatCores, '高级内丹匣', 6, Choice, [HuntShop], '可任选一颗高级内丹。', cores(CoreType.Great)],
];

const rewards = new Rewards(LocationIds.Pet.PetMainView);
/**
 * For gifts with a choice. Each item becomes a separate reward under a key counted from 1, so that
 * one can be given without the others.
 */
const oneOf = (items: ItemRef[]) =>
  Object.fromEntries(items.map((item, index) => [index + 1, rewards.add(item)]));

/**
 * Chance and Whole gifts both register their full list as a single reward; only stype tells them
 * apart. Sort numbers run from 30 to 37, and the boxes of pet equipment start at 40, so more than
 * ten gifts here would mix with them.
 */
export default defineTables({
  cfgItem4: GIFTS.map(([id, name, qual, opening, from, des, items], index) => ({
    id,
    name,
    qual,
    des,
    icon: petGiftIcon(id),
    type: MaterialType.Gift,
    stype: opening,
    sort: 30 + index,
    max: 9999,
    reward: opening === Choice ? oneOf(items) : rewards.add(...items),
    jump: foundAt(...from),
  })),
  cfgReward: rewards.rows,
});
