/*
 * Holds the content of the talent tree, which the talent table turns into rows and skills. Each
 * branch is one column, so its cells leave the same remainder when divided by 3, and no cell may
 * appear twice since the number becomes the talent's id. Within a branch the talents must stay in
 * order from top to bottom, because each one requires its predecessor in the list. Rows may be
 * skipped, as between cells 7 and 13. An art has to be an array and boosts a plain object, as that
 * difference alone decides whether the talent is cast or passive.
 */
import type { Stuff } from '@content/art/pen/colours';
import type { Boosts } from '@/config/rows/skillRules';
import { type Art, heal, lay, State, strike } from '../battle/skills';

/** `pos` counts the cells row by row, three to a row. An art is cast; boosts always hold. */
type Talent = [pos: number, name: string, des: string, glyph: string, does: Art | Boosts];

/** The three columns of the tree: attack, life and defence, and finesse. Each talent needs the one above it. */
export const BRANCHES: { stuff: Stuff; talents: Talent[] }[] = [
  {
    stuff: 'fire',
    talents: [
      [1, '破空斩', '凝气于刃，一剑破空，专取一人。', 'saber-slash', ['cleave', strike('foe', 240)]],
      [4, '剑心', '心中有剑，出手自然凌厉。', 'pointy-sword', { att: 3 }],
      [7, '会心', '看准破绽，一击中的。', 'bullseye', { crit: 3 }],
      [13, '碎甲', '再厚的甲胄也有缝隙。', 'broken-shield', { pierce: 5 }],
      [16, '狂澜', '暴击之时，势如狂澜。', 'big-wave', { crithurt: 10 }],
      [
        19,
        '焚天诀',
        '引天火入剑，烧尽眼前之敌。',
        'burning-meteor',
        ['blaze', strike('frontRow', 150), lay(State.Burning, { percent: 25 })],
      ],
      [25, '杀伐', '百战之后，剑下再无犹疑。', 'crossed-swords', { hurt: 4 }],
      [
        31,
        '万剑归宗',
        '剑道的尽头，天下之剑皆听号令。',
        'sword-array',
        ['swordRain', strike('foes', 130, { pierce: 25 })],
      ],
    ],
  },
  {
    stuff: 'jade',
    talents: [
      [2, '强身', '筋骨强健，是一切修行的根基。', 'muscle-up', { hpmax: 3 }],
      [5, '铁骨', '千锤百炼，骨如精铁。', 'lamellar', { def: 5 }],
      [11, '吐纳', '一呼一吸之间，伤势自愈。', 'meditation', { regen: 1 }],
      [14, '回春诀', '以自身真元，温养同伴。', 'lotus', ['healing', heal('friends', 70)]],
      [23, '金身', '真气护体，刀剑难伤。', 'bell-shield', { ahurt: 4 }],
      [26, '不屈', '越是绝境，越不肯倒下。', 'mountains', { acrit: 4, hpmax: 2 }],
      [32, '涅槃', '置之死地而后生。', 'feathered-wing', { revive: 20 }],
    ],
  },
  {
    stuff: 'sapphire',
    talents: [
      [3, '轻身', '身随意动，总能抢先一步。', 'feather', { speed: 2 }],
      [6, '凝神', '未战而气已盈。', 'third-eye', { energy: 10 }],
      [9, '幻步', '虚虚实实，教人无从下手。', 'footsteps', { dodge: 2 }],
      [
        12,
        '惊雷诀',
        '唤来一道惊雷，震得敌人动弹不得。',
        'heavy-lightning',
        ['thunder', strike('twoFoes', 140), lay(State.Stun, { chance: 30 })],
      ],
      [18, '追风', '一剑未收，一剑又至。', 'tornado', { combo: 6 }],
      [21, '借力', '以彼之道，还施彼身。', 'yin-yang', { counter: 8 }],
      [27, '噬灵', '夺敌之精气，补己之不足。', 'magic-swirl', { leech: 4 }],
      [30, '天人合一', '与天地同息，攻守浑然一体。', 'star-swirl', { att: 3, def: 3, hpmax: 3 }],
    ],
  },
];

/**
 * Cell 31 has icon 2031. Anything that draws or shows a talent's picture should come through here,
 * so that the numbers agree.
 */
export const talentIcon = (pos: number) => 2000 + pos;
