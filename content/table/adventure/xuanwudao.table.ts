/*
 * Turns the list of islands into rows with their foes, pets and rewards, and gives each island a
 * map of its own. The position in `ISLANDS` sets ids, maps and how good things get. The offer for
 * buying nets is looked up in the shop's tables, so these have to be loaded before this module.
 * Refusals, rules and the daily task round off the mode.
 */
import { AutoMoveMode } from '@/core/const/adventure/map';
import { ISLAND_FUNCTION, ISLAND_RULE, IslandRefusal } from '@/core/const/adventure/xuanwudao';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { fieldPlaces } from '../../map/places';
import { coins, gift, props, rounded } from '../amounts';
import { monsterId } from '../battle/monster.table';
import { incomeAt, powerAt } from '../curve';
import { defineTables } from '../defineTables';
import { JumpId, PropsId } from '../ids';
import { petsOfRank } from '../lineup/pet.table';
import { PetGift } from '../lineup/petIds';
import { marked, Rewards, rules } from '../shared';
import shops from '../trade/shop.table';
import { dailyTasks } from './dailyTasks';
import { ISLANDS } from './islands';
import { field } from './map.table';

const FIRST_MAP = 27401;
/** A little more than an idle fight of the story. */
const MIGHT = 0.35;

/**
 * Finds the offer by what it sells and not by a fixed id: first the goods that are nets, then the
 * first offer in the system shop for one of them. If the shop stopped selling nets, `netOffer`
 * would be undefined and reading its id would fail while the islands are built.
 */
const netGoods = shops.cfgGoods!.filter(row => row.goods.id === ResourceId.XuanwudaoGrab).map(row => row.id);
const netOffer = shops.cfgSystemShop!.find(row => netGoods.includes(row.goodsid))!;
const rewards = new Rewards(LocationIds.XuanWuDao.XuanWuDaoView);
const washPills = (n: number) => props(ResourceId.PetZizhi, n);

/**
 * Nets and foe quality rise with every second island: the first two take 1 net and have quality 2,
 * the third takes 2 and has quality 3. `finds` lists single items, with three sizes of wash pills,
 * 1 to 3 on the first island and 2 to 4 on the second, and the books entered twice.
 */
const islands = ISLANDS.map(({ unlock, level, ranks, folk }, index) => ({
  id: index + 1,
  map: FIRST_MAP + index,
  unlock,
  buy: netOffer.id,
  web: 1 + Math.floor(index / 2),
  monsters: folk.map(name => monsterId(name, 2 + Math.floor(index / 2))),
  power: rounded(MIGHT * powerAt(level)),
  pets: ranks.flatMap(petsOfRank),
  reward: rewards.add(props(ResourceId.PetExp, 2 + index), coins(incomeAt(level, 2).coins)),
  finds: rewards.add(
    ...[1, 2, 3].map(n => washPills(n + index)),
    gift(PetGift.Books),
    gift(PetGift.Books),
    props(PropsId.CoreEssence, 1),
    gift(PetGift.Cores),
  ),
}));

/**
 * The maps repeat `FIRST_MAP + index` from the rows above, so both have to go through `ISLANDS` in
 * the same order.
 */
export default defineTables({
  cfgXuanwudao: islands,
  cfgReward: rewards.rows,
  cfgMap: ISLANDS.map(({ name, land }, index) =>
    field(FIRST_MAP + index, name, land, { ai: AutoMoveMode.AllPlayerAutoMove, aiMove: fieldPlaces.round }),
  ),
  cfgErrorCode: [
    { key: 'XUANWUDAO_NO_ENTER', code: IslandRefusal.NotEntered, desc: '未进入玄武岛' },
    { key: 'XUANWUDAO_NO_GRAB', code: IslandRefusal.NoPetMet, desc: '未遇到宠物' },
  ],
  cfgRuleTips: [
    {
      id: ISLAND_RULE,
      title: '玄武岛',
      content: rules(
        `登岛后自动巡游，每隔片刻便会遇到${marked('妖怪或宠物')}。`,
        `战胜妖怪可得驭兽丸，偶有${marked('洗髓丹、技能书与内丹')}；每日奖励次数随VIP等级提升。`,
        `每日可${marked('免费捕捉3次')}，之后需消耗天罗地网；宠物逃走时不扣次数与天罗地网。`,
        '越往深处，宠物品质越高，所需天罗地网也越多。',
        '宠物背包已满时无法捕捉；战败将被送回主城。',
      ),
    },
  ],
  ...dailyTasks({
    id: 11,
    name: '玄武岛抓宠',
    way: JumpId.PetIsland,
    open: ISLAND_FUNCTION,
    counts: { frequency: TimesId.XuanwudaoGrab },
    active: 2,
    max: 10,
    des: '随渡海渔翁登岛，用免费次数捕捉宠物。',
    yields: [props(ResourceId.PetExp, 1), washPills(1), gift(PetGift.Books)],
  }),
});
