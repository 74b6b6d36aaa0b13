/*
 * Makes a plain and a great book for every entry of PET_ARTS, with the passive skill that each one
 * teaches. BOOKS holds skill, quality and item id together, and the skill, pet skill and item
 * tables are all cut from it, so their ids agree. The gift tables choose their books from the same
 * list.
 */
import { PetRule } from '@/core/const/lineup/pet';
import { passive } from '../battle/skills';
import { defineTables } from '../defineTables';
import { JumpId } from '../ids';
import { propsRow } from '../items';
import { marked, rules } from '../shared';
import { artIcon, PET_ARTS } from './petIds';

/**
 * The order matters: the place of a grade, 0 or 1, is added to the skill and item ids, multiplies
 * the strength and picks the icon.
 */
const GRADES = [
  { qual: 3, point: 400, prefix: '', from: [JumpId.CouponShop, JumpId.DiscountShop, JumpId.PetIsland] },
  { qual: 5, point: 800, prefix: '高级', from: [JumpId.HonorShop, JumpId.DiscountShop, JumpId.JiutianHunt] },
];

/** By the number of skills that the pet would have, from 2. */
const CHANCES_OF_ANOTHER = [1, 0.5, 0.25, 0.04, 0.01, 0, 0, 0, 0];

/**
 * The great book of the first art has step 1: skill 7000102, item 120101002, icon 203201 and a
 * combo of 20 × 2 = 40. Both grades share stype 1, which marks them as the same kind of skill.
 */
export const BOOKS = PET_ARTS.flatMap(([art, boosts], index) =>
  GRADES.map(({ prefix, ...grade }, step) => {
    const strength = Object.entries(boosts).map(([key, percent]) => [key, percent * (step + 1)]);
    const icon = artIcon(index + 1, step > 0);
    const name = prefix + art;
    const [skill] = passive({ id: 7000101 + 100 * index + step, name, icon }, Object.fromEntries(strength));
    return { ...grade, skill, icon, stype: index + 1, itemid: 120101001 + 1000 * index + step };
  }),
);

/**
 * The chances are numbered from 2, so the row for two skills holds 1, the row for three 0.5, and
 * rows 7 to 10 hold 0.
 */
export default defineTables({
  cfgSkills: BOOKS.map(({ skill }) => skill),
  cfgPetSkills: BOOKS.map(({ skill, stype, qual, itemid, point }) => ({
    id: skill.id,
    stype,
    qual,
    itemid,
    point,
  })),
  cfgItem3: BOOKS.map(({ skill, itemid, qual, icon, from }) =>
    propsRow(itemid, `${skill.name}秘籍`, {
      qual,
      icon,
      from,
      des: `可使宠物习得技能「${skill.name}」：${skill.des}`,
    }),
  ),
  cfgPetStudyProb: CHANCES_OF_ANOTHER.map((prob, index) => ({ id: index + 2, prob })),
  cfgRuleTips: [
    {
      id: PetRule.Skills,
      title: '宠物技能',
      content: rules(
        `除天生技能外，最多可通过学习领悟${marked('5个')}技能，其余技能格由合宠开启。`,
        '已有技能越多，新技能越容易顶替已学技能；悟性越高，越容易多出一个。',
        '同类技能只能拥有一个，高级技能会直接取代同类的普通技能。',
        `拥有${marked('3个')}技能时可锁定${marked('1个')}，锁定的技能不会被顶替。`,
        `拥有${marked('5个')}技能时可锁定${marked('2个')}。`,
      ),
    },
  ],
});
