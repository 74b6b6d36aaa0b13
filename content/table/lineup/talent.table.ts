/*
 * Turns the talent branches into rows of the tree and the skills behind them. A talent's cell
 * number is its id and also sets its skill ids, its icon and, through its row, the player levels
 * and costs. An array in the branch data becomes an active skill, a plain object a passive one.
 */
import { range } from '../amounts';
import { active, passive } from '../battle/skills';
import { defineTables } from '../defineTables';
import { BRANCHES, talentIcon } from './talents';

const LEVELS = 5;
/** The first talent is a gift, and has a level more. */
const FIRST = { userLv: [0, 50, 90, 125, 180, 240], cost: [0, 2, 4, 6, 8, 10] };

/** Deeper rows open later and cost more. */
function demands(pos: number) {
  // Cells 1 to 3 are row 0. Cell 31 is in row 10, so it opens at player levels 130, 145, 160, 175
  // and 190 and costs 4, 8, 12, 16 and 20.
  const row = Math.floor((pos - 1) / 3);
  const from = 30 + 10 * row;
  return {
    userLv: range(0, LEVELS - 1).map(level => from + 15 * level),
    cost: range(1, LEVELS).map(level => level * (1 + Math.floor(row / 3))),
  };
}

const talents = BRANCHES.flatMap(branch =>
  branch.talents.map(([pos, name, des, , does], index) => {
    const { userLv, cost } = pos === 1 ? FIRST : demands(pos);
    const skill = { id: 3100001 + 100 * pos, name, icon: talentIcon(pos), levels: cost.length };
    const skills = Array.isArray(does)
      ? active({ ...skill, growth: 0.1 }, ...does)
      : passive({ ...skill, growth: 0.5 }, does);
    // The requirement is the talent listed just before in the branch, so gaps between rows are
    // fine but the order isn't free. The first of a branch requires none.
    const pre = branch.talents[index - 1]?.[0];
    return { skills, row: { id: pos, pos, pre, skills: skills.map(({ id }) => id), userLv, cost, des } };
  }),
);

export default defineTables({
  cfgUserTalent: talents.map(({ row }) => row),
  cfgSkills: talents.flatMap(({ skills }) => skills),
});
