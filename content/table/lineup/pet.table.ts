/*
 * Builds the rows for pets: their looks, strength and innate skills, the costs of raising them,
 * the refusal messages and the merging tip. PETS and KINDS are joined by position, so the same
 * index gives a pet its name and look from one and its quality, attack and skill from the other.
 * That index also makes the pet id and the skill id, which is how a pet row finds its skill row.
 * Reordering one list without the other would hand pets the wrong skills. petsOfRank reads the
 * same list, so tables that hand out pets follow its qualities.
 */
import { PETS } from '@content/art/figure/cast';
import { MaterialType } from '@/core/const/items';
import { PetCode, PetRule } from '@/core/const/lineup/pet';
import { props, range } from '../amounts';
import { type Art, active, heal, lay, State, strike } from '../battle/skills';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { marked, rules } from '../shared';
import { ATTACKS } from './heroSkills.table';
import { petId } from './petIds';

/** In the order of the cast. */
const KINDS: [qual: number, des: string, attack: keyof typeof ATTACKS, skill: string, ...art: Art][] = [
  [2, '山林间常见的小狐，尾尖一点红，最是亲人。', 'claw', '狐火', 'fireball', strike('foe', 160)],
  [2, '偷吃过蟠桃的猴儿，机灵得叫人头疼。', 'claw', '乱抓', 'claws', strike('foe', 165, { blows: 3 })],
  [3, '每逢月圆便对空长啸，认主之后至死不渝。', 'bite', '啸月', 'claws', strike('weakestFoe', 190)],
  [
    3,
    '看着憨态可掬，却能把铜铁当点心。',
    'blow',
    '泰山压顶',
    'smash',
    strike('foe', 170),
    lay(State.Stun, { chance: 40 }),
  ],
  [
    3,
    '背驮晶山的老龟，千年也不过打个盹。',
    'bite',
    '玄晶甲',
    'blessing',
    lay(State.Shield, { aim: 'lead', percent: 240, turns: 3 }),
  ],
  [4, '镇守西方的凶兽，一声虎啸百兽伏地。', 'claw', '裂风爪', 'claws', strike('foe', 220, { pierce: 50 })],
  [
    6,
    '浴火而生的南方神鸟，羽落之处尽成火海。',
    'bolt',
    '南明离火',
    'fireball',
    strike('twoFoes', 180),
    lay(State.Burning, { percent: 40 }),
  ],
  [
    4,
    '青丘深处的天狐，每过百年多生一尾。',
    'claw',
    '摄魂',
    'curse',
    strike('foe', 200),
    lay(State.AttackDown, { percent: 25 }),
  ],
  [
    5,
    '踏浪而来的瑞兽，只在太平之世现身。',
    'orb',
    '碧水天华',
    'lotus',
    heal('weakestFriend', 250),
    lay(State.Renewal, { percent: 40 }),
  ],
  [6, '司掌风雷的东方神龙，见首而不见尾。', 'orb', '苍龙怒雷', 'thunder', strike('threeFoes', 170)],
  [2, '月宫里溜下来的小兔，药杵从不离身。', 'blow', '玉杵捣药', 'healing', heal('weakestFriend', 170)],
  [
    2,
    '生在雪线之上，呵一口气便凝成霜花。',
    'claw',
    '凝霜',
    'frost',
    strike('foe', 140),
    lay(State.SpeedDown, { percent: 15 }),
  ],
  [3, '朝饮晨露，暮披丹霞，常为仙人引路。', 'gale', '霞羽', 'petals', strike('backRow', 110)],
  [
    4,
    '踏着雷光奔行的狼王，快过自己的影子。',
    'bite',
    '紫电',
    'thunder',
    strike('foe', 190),
    lay(State.Stun, { chance: 35 }),
  ],
  [4, '双臂可拿日月、缩千山的雪岭灵猿。', 'blow', '撼山', 'quake', strike('frontRow', 125)],
  [
    5,
    '四蹄生焰，所过之处邪祟尽焚。',
    'bolt',
    '踏焰',
    'blaze',
    strike('frontRow', 140),
    lay(State.Burning, { percent: 30 }),
  ],
  [5, '西王母座前的信使，其鸣可愈百伤。', 'gale', '鸾鸣', 'chime', heal('friends', 110)],
  [
    5,
    '乘墨云而行的山君，专噬强弩之末。',
    'claw',
    '噬影',
    'claws',
    strike('weakestFoe', 270),
    lay(State.Bleeding, { percent: 35 }),
  ],
  [
    6,
    '镇守北冥的神龟，背上驮着整片沧海。',
    'orb',
    '北冥玄甲',
    'blessing',
    lay(State.Shield, { aim: 'friends', percent: 170, turns: 3 }),
  ],
  [
    6,
    '睁眼为昼，闭眼为夜的钟山之神。',
    'bolt',
    '烛照九阴',
    'blaze',
    strike('foes', 125),
    lay(State.Burning, { percent: 30 }),
  ],
];

/** Lowest and highest growth, by the kind's rank: a lucky pet is a grade above its kind. */
const GROWTH: Record<number, number[]> = {
  2: [1, 1.2],
  3: [1.15, 1.3],
  4: [1.28, 1.4],
  5: [1.37, 1.47],
  6: [1.45, 1.5],
};

/**
 * The last upgrade row, which costs 0 since no level follows it. The others grow with a gentle
 * square: level 1 costs 2, level 100 costs ceil(1 + 33.3 + 50) = 85 and level 198 costs 264.
 */
const TOP_LEVEL = 199;
const TOP_TRAINING = 20;
/**
 * Keyed by the names in PetCode, so the type check fails when a code has no message here or a
 * message has no code. The export turns each name into its code.
 */
const REFUSALS: Record<keyof typeof PetCode, string> = {
  PET_NOT_FOUND: '宠物不存在',
  PET_MAX_GENGU: '根骨已达上限',
  PET_MAX_LEVEL: '等级已达上限',
  PET_MAX_ZIZHI: '资质已达上限',
  PET_NO_SKILL: '宠物技能不存在',
  PET_HAS_SKILL: '已存在相同或更高品质的技能',
  PET_LOCK_LIMIT: '锁定技能数量超出限制',
  PET_HOLE_TAKEN: '该位置已有内丹',
  PET_NO_NEIDAN: '内丹不存在',
  PET_NEIDAN_TYPE: '不能再学习该类型的内丹',
  PET_HOLE_EMPTY: '内丹未学习',
  PET_MAX_NEIDAN: '内丹等级已达上限',
  PET_MAX_WUXING: '悟性已达上限',
  PET_NOT_WASHED: '宠物未进行洗炼',
  PET_DEPLOYED: '请先休息副宠',
  PET_PACK_FULL: '宠物背包已满',
  PET_MAX_STRENG: '宠物装备强化已达等级上限',
};

/**
 * The pet row and the skill row must both come here with the same index: 0 gives 4000101 and 1
 * gives 4000201.
 */
const skillId = (index: number) => 4000101 + 100 * index;

/**
 * One row for each step of training, at one pill a step. The top row keeps its cost entry but with
 * an amount of 0, so readers find the same shape in every row.
 */
const training = (pill: number) =>
  range(1, TOP_TRAINING).map(id => ({ id, cost: [props(pill, id < TOP_TRAINING ? 1 : 0)] }));

/** A pet that keeps up with its owner is about an eighth of his power. */
function strengthOf(qual: number, strikes: boolean) {
  // Shares of life, attack and defence. A pet whose first effect is a strike leans to attack; one
  // that heals or shields gets more life and defence. At quality 5 a striker starts with 1200
  // life, 300 attack and 120 defence, a healer with 1440, 240 and 180.
  const [life, attack, defence] = strikes ? [20, 5, 2] : [24, 4, 3];
  // Gain per level rises more slowly with quality than the starting values do: the factor goes
  // from 0.5 at quality 2 to 0.9 at quality 6, while the start triples. A quality 4 striker has 14
  // / 20 = 0.7, hence 14 life, 3.5 attack and 1.4 defence a level.
  const aLevel = (share: number) => (share * (6 + 2 * qual)) / 20;
  return {
    zizhi: 1000 + 1500 * qual,
    hpmax: 12 * life * qual,
    att: 12 * attack * qual,
    def: 12 * defence * qual,
    speed: 90 + 5 * qual,
    hpGrow: aLevel(life),
    attGrow: aLevel(attack),
    defGrow: aLevel(defence),
  };
}

/**
 * Every entry of PETS needs one in KINDS, as taking apart a missing entry throws while the tables
 * load.
 */
export default defineTables({
  cfgPet: PETS.map(({ id: look, name }, index) => {
    // The two gaps skip the skill's name and the look of its art, so deed is the first effect.
    // Later effects, such as a stun after a strike, don't count when the pet's strength is chosen.
    const [qual, des, attack, , , deed] = KINDS[index];
    return {
      id: petId(index),
      name,
      des,
      qual,
      icon: look,
      avatarId: look,
      scale: 1,
      type: MaterialType.Pet,
      skills: [skillId(index)],
      attack: ATTACKS[attack],
      skillmax: 10,
      grow: GROWTH[qual],
      ...strengthOf(qual, deed.effect === State.Strike),
    };
  }),
  cfgSkills: KINDS.flatMap(([, , , name, ...art], index) =>
    active({ id: skillId(index), name, icon: 301 + index }, ...art),
  ),
  cfgPetUpgrade: range(1, TOP_LEVEL).map(id => ({
    id,
    cost: id < TOP_LEVEL ? Math.ceil(1 + id / 3 + id ** 2 / 200) : 0,
  })),
  cfgPetGengu: training(PropsId.GenguPill),
  cfgPetWuxing: training(PropsId.WuxingPill),
  cfgErrorCode: Object.entries(REFUSALS).map(([key, desc]) => ({
    key,
    code: PetCode[key as keyof typeof PetCode],
    desc,
  })),
  cfgRuleTips: [
    {
      id: PetRule.Merge,
      title: '合宠',
      content: rules(
        `合成后保留${marked('主宠')}的外形、等级与天生技能，副宠消失。`,
        `成长率取两者的${marked('平均值')}，并有几率大幅提升。`,
        '资质、根骨与悟性在两者的数值之间随机。',
        `副宠升级所用的驭兽丸${marked('全部返还')}。`,
        '双方学过的技能各有几率保留，同类技能取品质较高者。',
        `合宠最多可拥有${marked('9个')}技能；变异宠物可达${marked('10个')}，合宠有小几率变异。`,
      ),
    },
  ],
});

/**
 * Returning an empty list for other ranks lets flatMap filter while the index still counts the
 * whole cast, which petId needs. Rank 2 matches indexes 0, 1, 10 and 11 and gives 160100101,
 * 160100201, 160101101 and 160101201. A rank without pets gives an empty list.
 */
export const petsOfRank = (qual: number) =>
  KINDS.flatMap(([rank], index) => (rank === qual ? petId(index) : []));
