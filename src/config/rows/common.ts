import { MaterialType } from '@/core/const/items';
import { each, item, itemOf, list, num, opt, plain, ref, shape, textKey } from '../column';

export const items = list(item);
export const point = shape({ x: num, y: num });
/** Whatever the window that is opened understands. */
export const openArgs = plain<Record<string, unknown>>();

export const counter = ref('cfgFrequency');
export const funId = ref('cfgFunOpen');
export const hero = ref('cfgHero');
export const location = ref('cfgLocation');
export const mapId = ref('cfgMap');
export const propsItem = itemOf(MaterialType.Props);
export const reward = ref('cfgReward');
export const skill = ref('cfgSkills');

/** The way to a feature, step by step: a window, an NPC of the map or an action of the story copy. */
export const jumpSteps = list(
  shape({
    loc: opt(location),
    ignoreLoc: opt(location),
    map: opt(num),
    param: opt(openArgs),
    funcid: opt(funId),
    npc: opt(ref('cfgNpc')),
    act: opt(num),
  }),
);

/** Either so many of exactly `id`, or of anything with that quality, star and wear level. */
export function mixCost(table: `cfg${string}`) {
  return list(shape({ id: opt(ref(table)), ...each(['qual', 'star', 'level'], opt(num)), num }));
}

export const rewardRow = { id: num, reward };
export const rankRewardRow = { id: num, max: num, min: num, reward };
/** The top level has no price. */
export const levelCostRow = { id: num, cost: opt(items) };
export const washRow = { id: num, prop: textKey, min: num, max: num };
export const task = { taskType: num, taskMax: num };
