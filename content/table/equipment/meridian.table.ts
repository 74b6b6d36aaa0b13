/*
 * Builds the veins and the arts, with the price of every step along them. Rows are first made with
 * their ids and properties, then chain adds the link to the next row and the cost of moving there.
 * All veins form one long chain, whereas each art has its own chain of stars and another for its
 * skill.
 */
import type { Boosts } from '@/config/rows/skillRules';
import { LocationIds } from '@/core/const/LocationIds';
import { FIRST_VEIN, STEPS_A_GRADE } from '@/services/meridian/meridianRules';
import { props, range } from '../amounts';
import { passive } from '../battle/skills';
import { defineTables } from '../defineTables';
import { PropsId } from '../ids';
import { marked, rules } from '../shared';
import { inProportion } from './pieces';

/** One for each grade: the twelve regular channels, then the eight wondrous ones. */
const VEINS = [
  ...'太阴肺 阳明大肠 阳明胃 太阴脾 少阴心 太阳小肠 太阳膀胱 少阴肾 厥阴心包 少阳三焦 少阳胆 厥阴肝'
    .split(' ')
    .map(name => `${name}经`),
  ...'阴维 阳维 阴跷 阳跷 带 冲 任 督'.split(' ').map(name => `${name}脉`),
];

const ARTS: [name: string, skill: string, boosts: Boosts][] = [
  ['庚金诀', '锐金', { pierce: 2 }],
  ['青木功', '长青', { regen: 0.4 }],
  ['玄水经', '若水', { dodge: 1 }],
  ['离火典', '燎原', { crithurt: 4 }],
  ['厚土录', '载物', { def: 3 }],
  ['太上篇', '归一', { att: 1.5, hpmax: 1.5 }],
];
const ART_GRADES = 5;
const SKILL_LEVELS = 10;

/** Links rows by `next`. Each but the last has the price of leaving it; steps count from 1. */
function chain<Row extends { id: number }>(rows: Row[], item: PropsId, price: (step: number) => number) {
  // The last row gets next 0 and an undefined cost, which marks the end of the way.
  return rows.map((row, index) => ({
    ...row,
    next: rows[index + 1]?.id ?? 0,
    cost: rows[index + 1] && [props(item, price(index + 1))],
  }));
}

const veins = VEINS.flatMap((name, index) =>
  range(1, STEPS_A_GRADE).map(level => {
    // The count runs on from vein to vein, so strength keeps rising: step 1 is worth 205 and step
    // 10 is worth 2500.
    const step = index * STEPS_A_GRADE + level;
    // Each vein has room for 100 ids; the first one begins at FIRST_VEIN itself.
    const id = FIRST_VEIN + 100 * index + level - 1;
    return { id, name, grade: index + 1, level, ...inProportion(200 * step + 5 * step ** 2) };
  }),
);

/** A later art costs more to unlock, and gives more at every step. */
const arts = ARTS.map(([name, skillName, boosts], index) => {
  const id = index + 1;
  // A grade has a row for level 0 too, so it holds STEPS_A_GRADE + 1 rows, and breaking through to
  // the next grade is a step with its own price. The second map counts steps across grades from 0:
  // at step 0 the first art has 1500 and the sixth 2250.
  const stars = range(1, ART_GRADES)
    .flatMap(grade =>
      range(0, STEPS_A_GRADE).map(level => ({ id: id * 10000 + grade * 100 + level, grade, level })),
    )
    .map((row, step) => ({
      ...row,
      ...inProportion(((9 + id) * (1500 + 400 * step + 10 * step ** 2)) / 10),
    }));
  const skills = passive(
    { id: 9020001 + 100 * id, name: skillName, icon: 3600 + id, levels: SKILL_LEVELS, growth: 0.5 },
    boosts,
  );
  const unlock = [props(PropsId.MindScroll, 5 * id)];
  // An art starts at its first star row, grade 1 level 0, which is 10100 for the first art, and at
  // the first level of its skill.
  return {
    stars,
    skills,
    row: { id, name, pro: stars[0].id, skill: skills[0].id, unlock, res: `xinfa${id}`, zoom: 1.3 },
  };
});

/**
 * Chaining each art on its own keeps `next` from leading into another art. A vein step costs 1
 * plus a quarter of its number rounded up: steps 1 to 4 cost 2 pills, step 5 costs 3.
 */
export default defineTables({
  cfgVein: chain(veins, PropsId.MeridianPill, step => 1 + Math.ceil(step / 4)),
  cfgXinfa: arts.map(({ row }) => row),
  cfgXinfaPro: arts.flatMap(({ stars }) => chain(stars, PropsId.MindScroll, step => 1 + Math.ceil(step / 6))),
  cfgXinfaSkills: arts.flatMap(({ skills }) =>
    chain(
      skills.map(({ id }) => ({ id })),
      PropsId.MindScroll,
      level => 5 * level,
    ),
  ),
  cfgSkills: arts.flatMap(({ skills }) => skills),
  cfgRuleTips: [
    {
      id: LocationIds.General.GeneralMeridiansView,
      title: '经脉与心法',
      content: rules(
        `每条经脉有${marked('十处穴位')}，用通脉丹逐一打通，全部打通后可进阶。`,
        `心法用心法残卷激活与升级，满${marked('十星')}后可突破。`,
        '每门心法附带一个被动技能，点击技能图标可单独升级。',
        '所有已激活的心法同时生效。经脉与心法属于阵位，更换伙伴后仍然保留。',
      ),
    },
  ],
});
