/*
 * Builds the tables behind summoning: the two kinds of call with their odds and pools, the
 * recommended lineups, the gifts for having met a partner, the rule text and the refusal messages.
 * Pools, gifts and lineups all draw on PARTNERS, so a change in the cast reaches them by itself.
 * The rule text takes its counts and scores from the call rows and GameConst. Gifts are registered
 * with one Rewards collector, whose rows are exported at the end.
 */
import type { HEROES } from '@content/art/figure/cast';
import { GameConst } from '@/core/const/GameConst';
import { CurrencyId, type ItemRef, MaterialType, Quality } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { CallCode, CallKind } from '@/core/const/lineup/call';
import { ingots, props, resource } from '../amounts';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { marked, Rewards, rules } from '../shared';
import { fragmentId, PARTNERS } from './heroIds';

type Partner = (typeof HEROES)[number]['name'];
type Lineup = [title: string, first: Partner, second: Partner, third: Partner, pet: number, tactic: string];

const { Green, Blue, Purple, Orange } = Quality;

/**
 * Matches the quality in which a partner is first met, since PARTNERS holds only that form; risen
 * forms do not enter the pools.
 */
const ofQuality = (qual: Quality) => PARTNERS.filter(partner => partner.qual === qual);
const asItem = ({ id }: { id: number }): ItemRef => ({ t: MaterialType.Hero, id, n: 1 });
const partners = (qual: Quality) => ofQuality(qual).map(asItem);
/**
 * One entry of n fragments for each Orange partner, addressed by family because a fragment id
 * carries no quality or star.
 */
const fragments = (n: number) => ofQuality(Orange).map(({ family }) => props(fragmentId(family), n));

/**
 * prob and pools run in parallel, and prob adds up to 100: whole Purple partners, in third place,
 * have a weight of 2. Change both arrays together and restore the sum.
 */
const friendly = {
  id: CallKind.Friendly,
  cost1: resource(CurrencyId.Friendship, 10),
  cost10: resource(CurrencyId.Friendship, 100),
  prob: [64, 28, 2, 5, 1],
  pools: [partners(Green), partners(Blue), partners(Purple), fragments(2), fragments(5)],
  score: 1,
};

/**
 * Whole Orange partners weigh 2 here, their fragments 12 + 6 = 18. RULES quotes superbAt and
 * score, and derives the 11 calls without known partners from 10 + 1.
 */
const senior = {
  id: CallKind.Senior,
  cost1: props(PropsId.SummonCharm, 1),
  cost10: props(PropsId.SummonCharm, 10),
  prob: [62, 18, 2, 12, 6],
  pools: [partners(Blue), partners(Purple), partners(Orange), fragments(2), fragments(5)],
  score: 10,
  first: partners(Purple),
  superb: partners(Orange),
  superbAt: [10, 40],
};

const RULES = rules(
  `高级召唤每${marked('24小时')}免费一次，首次必得${marked('SR')}。`,
  `此后${marked(`${senior.superbAt[0]}次`)}之内必得${marked('SSR')}伙伴，再往后每${marked(`${senior.superbAt[1]}次`)}之内必得一位。`,
  `最初${senior.superbAt[0] + 1}次高级召唤不会请来已结识的伙伴。`,
  `每次高级召唤积攒${senior.score}点能量，友情召唤${friendly.score}点；满${marked(`${GameConst.zhaohuan_score_max}点`)}可兑换一位随机的SSR伙伴。`,
  `未上阵的伙伴最多${GameConst.hero_pack_max}位，背包放不下时无法召唤。`,
);

/** The first two are its core; the pet is named by its place in the cast. */
// biome-ignore format: a table
const LINEUPS: Lineup[] = [
  ['万剑归宗', '轩辕昭', '秦红玉', '洛神音', 9, '秦红玉擂鼓提升全队攻击，轩辕昭的万剑朝宗无视部分防御横扫全场，洛神音治疗加盾，攻守兼备。'],
  ['冰封千里', '夜无霜', '柳含烟', '白素雪', 7, '夜无霜与柳含烟轮番冰冻，白素雪再压低后排的速度，让对手迟迟出不了手。'],
  ['烈火燎原', '凤九歌', '金小蛮', '胡灵儿', 6, '三人的绝技都会点燃敌人，灼烧在对手每次行动时生效，敌人越多越占便宜。'],
  ['直取首级', '幽冥君', '敖烈', '厉千锋', 2, '敖烈与厉千锋重击一人，幽冥君专收残血之敌。对付单个首领最是痛快。'],
  ['雷霆封灵', '太虚真人', '墨千机', '玄机子', 9, '太虚真人沉默全场，墨千机削弱攻击，玄机子伺机眩晕，专克倚仗绝技的阵容。'],
  ['生生不息', '洛神音', '紫萝', '慕容辞', 8, '两位治疗稳住血线，慕容辞的毒慢慢消磨对手，适合越级挑战与持久战。'],
  ['箭如雨下', '岳长松', '凤九歌', '燕飞飞', 5, '三张弓越过前排直射后方，先除去对面的治疗，余下的便不足为惧。'],
  ['铜墙铁壁', '铁无咎', '紫萝', '秦红玉', 4, '铁无咎提升全队防御，紫萝持续回复，宠物再为主角加盾，稳扎稳打。'],
  ['横扫前阵', '金小蛮', '凌沧海', '秦红玉', 3, '三人都攻击整个前排，几个回合便能撕开防线，清剿成群的小妖最快。'],
  ['初出茅庐', '凌沧海', '花想容', '叶知秋', 0, '全是容易结识的R伙伴：一人破前排，一人减速全场，一人治疗，足以闯过前几章。'],
];

/**
 * The assertion holds because PARTNERS is mapped from the same cast that supplies the allowed
 * names.
 */
const named = (name: Partner) => asItem(PARTNERS.find(partner => partner.name === name)!);

const rewards = new Rewards(LocationIds.Call.CallHandbookView);
/**
 * Green has no gift, which works only because cfgHeroActivate keeps partners from Blue upward;
 * lowering that bound alone would give rows an undefined reward.
 */
const MEETING_GIFTS: Record<number, number> = {
  [Blue]: rewards.add(ingots(20)),
  [Purple]: rewards.add(ingots(50)),
  [Orange]: rewards.add(ingots(150)),
};

/**
 * Keyed by CallCode, so a code without a text fails to compile.
 */
const REFUSALS: Record<keyof typeof CallCode, string> = {
  ZHAOHUAN_NO_SCORE: '召唤能量不足',
  ZHAOHUAN_NO_ACTIVATE: '该伙伴没有图鉴奖励',
  ZHAOHUAN_GOT_ACTIVATE: '图鉴奖励已经领取',
  ZHAOHUAN_NO_GOT: '尚未结识该伙伴',
  ZHAOHUAN_NO_FRISTRECHARGE: '完成首充后方可兑换',
};

/**
 * A lineup's id is its position plus one, so inserting a row renumbers those after it. Pet ids
 * advance by 100 per place: place 0 gives 160100101, place 9 gives 160101001.
 */
export default defineTables({
  cfgZhaohuan: [friendly, senior],
  cfgTuiJian: LINEUPS.map(([title, first, second, third, pet, des2], index) => ({
    id: index + 1,
    title,
    hero: [...[first, second, third].map(named), { t: MaterialType.Pet, id: 160100101 + 100 * pet, n: 1 }],
    des1: `${first}、${second}`,
    des2,
  })),
  cfgHeroActivate: PARTNERS.filter(({ qual }) => qual >= Blue).map(({ id, qual }) => ({
    id,
    reward: MEETING_GIFTS[qual],
  })),
  cfgReward: rewards.rows,
  cfgRuleTips: [{ id: 1018, title: '召唤', content: RULES }],
  cfgErrorCode: Object.entries(REFUSALS).map(([key, desc]) => ({
    key,
    code: CallCode[key as keyof typeof CallCode],
    desc,
  })),
});
