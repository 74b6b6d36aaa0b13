/*
 * Turns the list of inner cores into their property rows, level costs, items and, for the great
 * ones, active skills. The first GREAT_CORES entries of CORES become great cores and the rest
 * plain ones, each kind numbered from 0 within itself. ARTS runs beside the great cores by
 * position, so the order of both lists must agree. CORE_ROWS is exported because its cost entries
 * also serve as the contents of gifts.
 */
import { CoreType } from '@/core/const/lineup/pet';
import { props } from '../amounts';
import { type Art, active, heal, lay, State, strike } from '../battle/skills';
import { defineTables } from '../defineTables';
import { JumpId, PropsId } from '../ids';
import { propsRow } from '../items';
import { CORES, coreIcon, GREAT_CORES } from './petIds';

/** Those of the great cores, in their order. */
const ARTS: Art[] = [
  ['claws', strike('foe', 240, { blows: 3 })],
  ['thunder', strike('threeFoes', 130), lay(State.Stun, { chance: 20 })],
  ['blaze', strike('foes', 90), lay(State.Burning, { percent: 20 })],
  ['healing', heal('friends', 90)],
  ['blessing', lay(State.Shield, { aim: 'friends', percent: 100 })],
  ['blessing', lay(State.AttackUp, { aim: 'friends', percent: 15, turns: 3 })],
];

/**
 * Core levels at which the skill moves up a step. The first great core maps 1, 4, 7 and 10 to
 * skills 7100101 to 7100104. The length of this list is also the number of levels asked of the
 * skill, so the two change together.
 */
const SKILL_LEVELS = [1, 4, 7, 10];
/**
 * Taken in turn by the plain cores: those at 0 and 4 both raise hurt, the first by 290 and the
 * second by 185.
 */
const RATES = ['hurt', 'ahurt', 'crithurt2', 'acrithurt2'];

/**
 * Cost by core level from 1, ending in 0 at the top. The lengths set how many levels there are: 10
 * for great cores and 20 for plain ones. A great core's list must reach the last of SKILL_LEVELS.
 */
const COSTS = {
  [CoreType.Great]: [1, 8, 16, 32, 48, 64, 80, 100, 130, 0],
  [CoreType.Plain]: [1, 2, 4, 7, 10, 13, 16, 19, 22, 26, 30, 34, 38, 42, 46, 50, 54, 58, 62, 0],
};

/**
 * The gap of 100 between cores leaves room for the steps added to the first id.
 */
const skillId = (index: number) => 7100101 + 100 * index;

const great = (index: number) => ({
  id: 10001 + index,
  type: CoreType.Great,
  upgradeitem: 120201001 + index,
  forgetitem: PropsId.GreatCoreEssence,
  skills: Object.fromEntries(SKILL_LEVELS.map((level, step) => [level, skillId(index) + step])),
  ...(index < 3 ? { hpmax: 59960, att: 17769, def: 6012 } : { hpmax: 70220, att: 11890, def: 8016 }),
});

/** The first four have more of their rate, the others more of everything else. */
const plain = (index: number) => ({
  id: 20001 + index,
  type: CoreType.Plain,
  upgradeitem: 120202001 + index,
  forgetitem: PropsId.CoreEssence,
  ...(index < 4 ? { hpmax: 640, att: 130, def: 65 } : { hpmax: 840, att: 175, def: 85 }),
  [RATES[index % RATES.length]]: index < 4 ? 290 : 185,
});

/**
 * Subtracting GREAT_CORES starts the plain ones afresh: index 6 becomes plain 0, with id 20001 and
 * item 120202001. Each core costs one of its own upgrade item.
 */
export const CORE_ROWS = CORES.map(([name], index) => {
  const row = index < GREAT_CORES ? great(index) : plain(index - GREAT_CORES);
  return { ...row, name, des: name, cost: [props(row.upgradeitem, 1)] };
});

const ITEMS = {
  [CoreType.Great]: {
    qual: 6,
    des: '高级内丹。炼化后大幅提升宠物属性，并使其领悟一项绝技。',
    from: [JumpId.HuntShop, JumpId.JiutianHunt],
  },
  [CoreType.Plain]: {
    qual: 4,
    des: '灵兽修炼而成的普通内丹，炼化后可提升宠物属性。',
    from: [JumpId.HonorShop, JumpId.DiscountShop, JumpId.PetIsland],
  },
};

export default defineTables({
  cfgPetNeidan: CORE_ROWS,
  cfgPetNeidanCost: Object.entries(COSTS).flatMap(([type, costs]) =>
    costs.map((cost, index) => ({ id: `${type}-${index + 1}`, cost })),
  ),
  cfgItem3: CORE_ROWS.map(({ upgradeitem, name, type }, index) =>
    propsRow(upgradeitem, `${name}内丹`, { ...ITEMS[type], icon: coreIcon(index) }),
  ),
  cfgSkills: ARTS.flatMap((art, index) => {
    // Drops the first character and the dot, so 攻·狂暴 names its skill 狂暴. This suits the great
    // cores only; plain names have no such prefix.
    const name = CORES[index][0].slice(2);
    return active({ id: skillId(index), name, icon: coreIcon(index), levels: SKILL_LEVELS.length }, ...art);
  }),
});
