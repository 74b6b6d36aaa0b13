/*
 * Builds the pets and their skills from two lists that are matched by position: `PETS` gives the
 * look and name, `KINDS` the rank, description and skill. A pet's base values follow from its rank
 * alone. The skill rows are made in a second pass over `KINDS`, and `skillId` links the two.
 */
import { PETS } from '@content/art/figure/cast';
import { MaterialType } from '@/core/const/items';
import { defineTables } from './defineTables';
import { type Art, active, heal, lay, State, strike } from './skills';

/** In the order of the cast. */
const KINDS: [qual: number, des: string, skill: string, ...art: Art][] = [
  [2, '山林间常见的小狐，尾尖一点红，最是亲人。', '狐火', 'fireball', strike('foe', 160)],
  [2, '偷吃过蟠桃的猴儿，机灵得叫人头疼。', '乱抓', 'claws', strike('foe', 165, { blows: 3 })],
  [3, '每逢月圆便对空长啸，认主之后至死不渝。', '啸月', 'claws', strike('weakestFoe', 190)],
  [
    3,
    '看着憨态可掬，却能把铜铁当点心。',
    '泰山压顶',
    'smash',
    strike('foe', 170),
    lay(State.Stun, { chance: 40 }),
  ],
  [
    3,
    '背驮晶山的老龟，千年也不过打个盹。',
    '玄晶甲',
    'blessing',
    lay(State.Shield, { aim: 'lead', percent: 240, turns: 3 }),
  ],
  [4, '镇守西方的凶兽，一声虎啸百兽伏地。', '裂风爪', 'claws', strike('foe', 220, { pierce: 50 })],
  [
    6,
    '浴火而生的南方神鸟，羽落之处尽成火海。',
    '南明离火',
    'fireball',
    strike('twoFoes', 180),
    lay(State.Burning, { percent: 40 }),
  ],
  [
    4,
    '青丘深处的天狐，每过百年多生一尾。',
    '摄魂',
    'curse',
    strike('foe', 200),
    lay(State.AttackDown, { percent: 25 }),
  ],
  [
    5,
    '踏浪而来的瑞兽，只在太平之世现身。',
    '碧水天华',
    'lotus',
    heal('weakestFriend', 250),
    lay(State.Renewal, { percent: 40 }),
  ],
  [6, '司掌风雷的东方神龙，见首而不见尾。', '苍龙怒雷', 'thunder', strike('threeFoes', 170)],
];

/** Lowest and highest growth, by the kind's rank. */
const GROWTH: Record<number, number[]> = {
  2: [1, 1.2],
  3: [1.15, 1.3],
  4: [1.28, 1.4],
  5: [1.37, 1.47],
  6: [1.45, 1.5],
};

/**
 * Both tables below must call this with the same index, or a pet would point to another pet's
 * skill. The third pet gets 4000301.
 */
const skillId = (index: number) => 4000101 + 100 * index;

export default defineTables({
  cfgPet: PETS.map(({ id: look, name }, index) => {
    // A look added to `PETS` needs its entry at the same place in `KINDS`; without one, this
    // destructuring throws.
    const [qual, des] = KINDS[index];
    // Rank 4 gives 960 health, 200 attack, 100 defence and 110 speed, and the three growth values
    // are a tenth of their bases: 96, 20 and 10. A rank without an entry in `GROWTH` would leave
    // `grow` undefined.
    return {
      id: 160100101 + 100 * index,
      name,
      des,
      qual,
      icon: look,
      avatarId: look,
      scale: 1,
      type: MaterialType.Pet,
      skills: [skillId(index)],
      skillmax: 10,
      grow: GROWTH[qual],
      zizhi: 1000 + 1500 * qual,
      hpmax: 240 * qual,
      att: 50 * qual,
      def: 25 * qual,
      speed: 90 + 5 * qual,
      hpGrow: 24 * qual,
      attGrow: 5 * qual,
      defGrow: 2.5 * qual,
    };
  }),
  cfgSkills: KINDS.flatMap(([, , name, ...art], index) =>
    active({ id: skillId(index), name, icon: 301 + index }, ...art),
  ),
});
