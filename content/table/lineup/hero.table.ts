/*
 * Generates a row for every form that a partner can take, along with the two leads, and the tables
 * for raising, fusing and dismantling them. The ladder of forms is the backbone: a form's index in
 * it, the rung, sets its strength, its level cap and what it leaves behind. Each partner enters
 * the ladder at the quality in which it is first met and links every form to the next by id and
 * price. Several arrays are read by family number minus one, so they must stay in the order of the
 * cast.
 */
import { CLOTHES } from '@content/art/figure/cast';
import { HeroKind } from '@/config/rows/hero';
import { CurrencyId, MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { range, resource, rewardOf, rounded } from '../amounts';
import { heroExpToComplete } from '../curve';
import { defineTables, type RawRows } from '../defineTables';
import { JumpId } from '../ids';
import { propsRow } from '../items';
import { marked, Rewards, rules } from '../shared';
import { type Form, fragmentId, heroId, LEAD_IDS, PARTNERS } from './heroIds';
import { LEAD_SKILLS, partnerSkills } from './heroSkills.table';

type Hero = RawRows['cfgHero'];

/** The forms through which a partner rises, with the level each may reach. */
const LADDER = [
  { qual: 2, star: 0, cap: 50 },
  { qual: 3, star: 0, cap: 70 },
  { qual: 4, star: 0, cap: 90 },
  { qual: 4, star: 1, cap: 110 },
  { qual: 4, star: 2, cap: 125 },
  { qual: 4, star: 3, cap: 140 },
  { qual: 5, star: 0, cap: 170 },
  { qual: 5, star: 1, cap: 199 },
  { qual: 5, star: 2, cap: 199 },
  { qual: 5, star: 3, cap: 199 },
  { qual: 6, star: 0, cap: 199 },
];

/**
 * Equals the highest cap in LADDER. Raise both together, or the new levels will have no experience
 * row.
 */
const TOP_LEVEL = 199;
/** In percent: how much stronger each rung is than the one before. */
const STEP = 25;

/** Factors of life, attack and defence, of about equal power: even, fierce, sturdy, keen. */
const BUILDS = [
  [1, 1, 1],
  [0.92, 1.16, 0.92],
  [1.08, 0.84, 1.12],
  [0.98, 1.1, 0.86],
];
/**
 * Indexes into BUILDS, one for each family. A missing entry would not fail: body would receive
 * undefined and fall back to the even build.
 */
const BUILD_OF_FAMILY = [
  2, 2, 0, 3, 0, 3, 0, 1, 1, 3, 2, 0, 3, 0, 2, 1, 2, 3, 0, 2, 1, 0, 2, 3, 0, 1, 2, 1, 0,
];

/** Who each partner is. */
const LORE = [
  '泰山脚下的石匠少年，一根铁棍专打不平。',
  '偷溜下山的小道童，铃声响处百病全消。',
  '东海孤岛上的剑客，观潮十年悟得一剑。',
  '塞外长大的猎户之女，箭比燕子还快。',
  '修行千年的牡丹花仙，伞下自有一片春光。',
  '云游四方的老道，十卦九不准，雷法却极灵。',
  '烟雨江南的吹笛人，一曲能教江水成冰。',
  '反出魔教的刀客，刀下从不留第二招。',
  '南疆寨主的掌上明珠，枪尖挑着一团烈火。',
  '镇守边关的神射手，立如青松，箭似骤雨。',
  '药王谷的传人，走到哪里，藤花便开到哪里。',
  '亡国的公子，箫声里藏着无人能解的毒。',
  '广寒宫的守夜人，剑光过处霜华满地。',
  '上古人皇的后裔，一声令下万剑来朝。',
  '洛水之畔的神女，罗扇轻摇可唤回将散之魂。',
  '西海龙宫的三太子，性烈如火，枪出如龙。',
  '山坡上的放牛郎，一支竹笛吹得牛群横冲直撞。',
  '水乡的渔家女，一柄鱼叉从不落空。',
  '屡试不第的书生，念起文章来连妖怪都犯困。',
  '解甲归田的老将，听见战鼓便又披上了旧甲。',
  '刚学会化形的小狐妖，耳朵总是忘了藏起来。',
  '背着药箱走江湖的郎中，诊金只收一碗清茶。',
  '代父出征的女将军，亲自擂鼓，三军为之一振。',
  '观星楼的主人，落子之前便已算尽了结局。',
  '昆仑雪顶的隐者，撑开伞便是一场大雪。',
  '梧桐山的凤凰之主，九次浴火，九次重生。',
  '活了不知几个甲子的老神仙，拂尘一扫，万法归寂。',
  '执掌忘川的冥府之主，他点到的名字无处可逃。',
  '执掌天书兵法的女神，挣脱魔气之后，誓与妖王再战一场。',
];

/** What every row has: its figure, and properties that rise by a quarter with each rung of the ladder. */
function body(look: number, rung: number, build = BUILDS[0]) {
  // Growth compounds, so rung 2 multiplies by 1.25 ** 2 = 1.5625 and an even build has 480 *
  // 1.5625 = 750 life there. The growth per level starts from a tenth of the same bases and scales
  // alike, while speed gains a flat 4 for each rung.
  const [life, attack, defence] = build.map(factor => factor * (1 + STEP / 100) ** rung);
  return {
    icon: look,
    avatarId: look,
    scale: 1,
    shift: { x: 92, y: 48 },
    type: MaterialType.Hero,
    sort: rung,
    hpmax: rounded(480 * life),
    att: rounded(100 * attack),
    def: rounded(50 * defence),
    speed: 100 + 4 * rung + (look % 7),
    hpGrow: rounded(48 * life),
    attGrow: rounded(10 * attack),
    defGrow: rounded(5 * defence),
  };
}

/**
 * Finds the first, starless rung of a quality: 4 gives 2, 5 gives 6. An unknown quality gives -1,
 * which slice would read as the last rung.
 */
const rungOf = (qual: number) => LADDER.findIndex(form => form.qual === qual);

/** The first entry is the hero that is changed, or for a new star its starless form. */
function priceOfNextForm(family: number, { qual, star }: Form): Hero['mixCost'] {
  // Asks for this very family at the current quality; the star parameter hides the outer one.
  const own = (star: number, num: number) => ({ id: heroId(HeroKind.Partner, family, { qual, star }), num });
  // Names no id, so it describes starless heroes by quality alone.
  const any = (qual: number, num: number) => ({ qual, star: 0, num });
  if (qual === 2) return [own(0, 2), any(2, 3)];
  if (qual === 3) return [own(0, 2), any(3, 3), any(2, 5)];
  // Only qualities from 4 up get here, as the lower ones have no stars. Going from one star to two
  // at quality 4 takes 2 starless copies of the partner and 4 heroes of quality 3.
  if (star < 3) return [own(0, star + 1), any(qual - 1, 2 * (star + 1))];
  // Three stars lead to the next quality. The top form has no successor, and partnerForms then
  // never asks for a price.
  return [own(3, 1), own(0, 3), any(qual, 3), any(qual - 1, 6)];
}

/**
 * All forms of a partner carry the id of the first one in same, which ties them together although
 * their own ids differ by quality and star.
 */
function partnerForms({ id: same, family, name, qual, look }: (typeof PARTNERS)[number]): Hero[] {
  // A partner first met at quality 2 gets all 11 forms, one first met at quality 5 only the last
  // 5.
  const forms = LADDER.slice(rungOf(qual));
  // The normal attack is taken off first because it has no higher levels; the other three ids can
  // be raised by adding to them.
  const [attack, ...ownSkills] = partnerSkills(family);
  return forms.map((form, step) => {
    // Undefined for the last form, so the spread below adds no mixId, price or tip to it.
    const next = forms[step + 1];
    // Each new form raises one skill, slot after slot.
    const skills = ownSkills.map((id, slot) => id + Math.floor((step + 2 - slot) / 3));
    return {
      id: heroId(HeroKind.Partner, family, form),
      name,
      qual: form.qual,
      star: form.star,
      stype: HeroKind.Partner,
      same,
      des: LORE[family - 1],
      skills: [attack, ...skills],
      ...body(look, LADDER.indexOf(form), BUILDS[BUILD_OF_FAMILY[family - 1]]),
      ...(next && {
        mixId: heroId(HeroKind.Partner, family, next),
        mixCost: priceOfNextForm(family, form),
        awakenTips: STEP,
      }),
    };
  });
}

/**
 * The index picks name and clothes, so both must follow the man, woman order of LEAD_IDS. Leads
 * have no next form and are left out of the recovery table.
 */
const leads = LEAD_IDS.map(
  (id, sex): Hero => ({
    id,
    name: ['少侠', '仙子'][sex],
    qual: 4,
    star: 0,
    stype: HeroKind.Lead,
    same: id,
    des: '初入仙途的修行之人，一人一剑，志在九霄。',
    skills: LEAD_SKILLS,
    ...body(CLOTHES[sex].id, rungOf(4)),
  }),
);

const FRAGMENTS_BY_QUALITY: Record<number, number> = { 2: 10, 3: 20, 4: 30, 5: 50 };

/**
 * The fusion row and the reward row meet in the id 13500000 + family, set by hand here and not
 * handed out by Rewards. The fragments give the partner in its first form.
 */
const fusions = PARTNERS.map(({ id, family, name, qual }) => {
  const fusion = { id: fragmentId(family), cost: FRAGMENTS_BY_QUALITY[qual], reward: 13500000 + family };
  const des = `集齐${fusion.cost}个可合成伙伴${name}。`;
  return {
    fusion,
    fragment: propsRow(fusion.id, `${name}碎片`, {
      qual,
      icon: 60 + qual,
      des,
      from: [JumpId.SoulShop],
    }),
    reward: rewardOf(fusion.reward, { t: MaterialType.Hero, id, n: 1 }),
  };
});

const partners = PARTNERS.flatMap(partnerForms);

/** By rung; the experience spent on a partner comes back besides. The soul shop must ask more for what any form is made of. */
const rewards = new Rewards(LocationIds.Partner.PartnerMainView);
/**
 * Indexed by rung, which cfgRecovery reads back from each hero's sort; giving sort another meaning
 * would break that lookup. Souls grow by 2.3 and experience by 2 per rung: rung 2 returns 5 * 5.29
 * = 26.45 souls before rounding, and 800 experience.
 */
const REMAINS = LADDER.map((_, rung) =>
  rewards.add(
    resource(CurrencyId.Soul, rounded(5 * 2.3 ** rung, 2)),
    resource(ResourceId.HeroExp, 200 * 2 ** rung),
  ),
);

/**
 * The star limit and the qualities that can be fused are written out by hand, so they must be kept
 * in step with LADDER and priceOfNextForm.
 */
const RULES = rules(
  `主角之外最多可上阵${marked('3名')}伙伴，第二、第三个阵位分别在${marked('VIP3')}、${marked('VIP5')}开启；同名伙伴只能上阵一名。`,
  '装备、强化等养成都留在阵位上，更换伙伴不会丢失。',
  `伙伴消耗${marked('灵元')}升级，等级不超过主角，上限随品质与星级提高。`,
  `SR及以上的伙伴可${marked('觉醒')}至三星；N、R伙伴和三星伙伴可${marked('合成')}为更高品质。`,
  `多余的伙伴可${marked('分解')}为魂晶与灵元。伙伴被分解、消耗或重生时，升级所用的灵元全部返还。`,
  `曾经拥有过指定的伙伴即可激活${marked('羁绊')}，永久提升主角的属性。`,
);

export default defineTables({
  cfgHero: [...leads, ...partners],
  cfgRecovery: partners.map(({ id, sort }) => ({ id, type: MaterialType.Hero, reward: REMAINS[sort!] })),
  cfgRuleTips: [{ id: 1020, title: '伙伴', content: RULES }],
  cfgHeroMaxLv: LADDER.map(({ qual, star, cap }) => ({ id: `${qual}-${star}`, max: cap })),
  cfgHeroExp: range(1, TOP_LEVEL).map(id => ({ id, exp: heroExpToComplete(id) })),
  cfgItem3: fusions.map(({ fragment }) => fragment),
  cfgFusion: fusions.map(({ fusion }) => fusion),
  cfgReward: [...rewards.rows, ...fusions.map(({ reward }) => reward)],
});
