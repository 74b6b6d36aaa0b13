/*
 * Turns colour sets into ready monster figures, one per id. The kin helper binds a plan, its
 * actions, a size and a hub into a maker, and the table then calls that maker with a look and, for
 * bosses, a fire colour. The fire alone decides between the ordinary and the boss form, so both
 * share one plan and cannot drift apart in shape. Each Figure is made once at load, and everyone
 * who looks up an id gets the same instance.
 */
import { BIRD_ACTIONS, birdPlan } from '../beast/bird';
import { DRAGON_ACTIONS, dragon } from '../beast/dragon';
import { QUADRUPED_ACTIONS, quadruped } from '../beast/quadruped';
import type { IdOf, MONSTERS } from '../cast';
import { bearPlan } from '../monster/bear';
import { GIANT_ACTIONS } from '../monster/giant';
import { golemPlan } from '../monster/golem';
import { ogrePlan } from '../monster/ogre';
import { SERPENT_ACTIONS, serpentPlan } from '../monster/serpent';
import { skeletonSoldierPlan } from '../monster/skeletonSoldier';
import { SPIDER_ACTIONS, spiderPlan } from '../monster/spider';
import { wheeling, withWheel } from '../monster/wheel';
import { WRAITH_ACTIONS, wraithPlan } from '../monster/wraith';
import type { Actions } from '../movement/Action';
import { Figure } from '../skeleton/Figure';
import type { Plan } from '../skeleton/Model';
import { COATS } from './beasts';

/**
 * Multiplies the size of the kind and does not replace it, so proportions between kinds survive: a
 * boss golem is 1.05 × 1.36 = 1.428 and a boss wyrm 1.25 × 1.36 = 1.7.
 */
const BOSS_SIZE = 1.36;

/** A kind of monster. One that is given the colour of a fire is a boss: larger, and with the wheel behind it. */
const kin =
  <Look>(plan: (look: Look, rear: boolean) => Plan, actions: Actions, size: number, hub: number) =>
  (look: Look, fire?: string) =>
    fire
      ? new Figure(rear => withWheel(plan(look, rear), fire, hub), wheeling(actions), size * BOSS_SIZE)
      : new Figure(rear => plan(look, rear), actions, size);

/**
 * The last number, the hub, reaches only withWheel, so changing it moves nothing on a monster
 * without fire.
 */
const ogre = kin(ogrePlan, GIANT_ACTIONS, 1, 170);
/**
 * Takes the same look fields as the ogre, because bearPlan is built on ogrePlan, and so can share
 * the giant actions.
 */
const bear = kin(bearPlan, GIANT_ACTIONS, 1, 170);
const skeletonSoldier = kin(skeletonSoldierPlan, GIANT_ACTIONS, 1, 170);
/**
 * Slightly larger than the other users of GIANT_ACTIONS and with its own hub, 146 where they have
 * 170.
 */
const golem = kin(golemPlan, GIANT_ACTIONS, 1.05, 146);
const wraith = kin(wraithPlan, WRAITH_ACTIONS, 1.1, 146);
const spider = kin(spiderPlan, SPIDER_ACTIONS, 1.05, 104);
const serpent = kin(serpentPlan, SERPENT_ACTIONS, 1.05, 144);
/**
 * The table gives every beast, wyrm and bird a fire, so these three sizes are seen there only
 * after the boss factor: 1.2 becomes 1.632 here.
 */
const beast = kin(quadruped, QUADRUPED_ACTIONS, 1.2, 116);
const wyrm = kin(dragon, DRAGON_ACTIONS, 1.25, 116);
const bird = kin(birdPlan, BIRD_ACTIONS, 1.1, 130);

/**
 * Entries with a second argument are bosses: golem 4002 has none and stays at 1.05, while 4007
 * passes a fire and gets the wheel and 1.428. Where a coat is spread from COATS, the spread must
 * come first so that the colours after it win; it makes a new object, so the tiger mount keeps its
 * own colours. The written order does not matter for lookups, and integer keys are enumerated in
 * ascending order, which puts 4114 last.
 */
export const MONSTER_FIGURES: Record<IdOf<typeof MONSTERS>, Figure> = {
  4001: ogre({
    skin: '#6fa088',
    cloth: '#6b3f3a',
    metal: '#b9c2cf',
    pelt: '#cdb48a',
    horn: '#eadfc6',
    hair: '#e8e2d4',
    eye: '#ff6a4a',
  }),
  4002: golem({ stone: '#8d93a6', moss: '#7fae5b', core: '#45d0e6' }),
  4003: wraith({ robe: '#4a3f7c', bone: '#e9e4f3', glow: '#6fe3d8' }),
  4004: spider({ shell: '#3c5f5c', glow: '#9be35a', eye: '#ffd24a' }),
  4005: serpent({ coat: '#3f9488', belly: '#fbe9bd', mark: '#f0b64a', hood: '#2a5f74', eye: '#ff5a4a' }),
  4011: bear({
    skin: '#8a5a3e',
    cloth: '#3f5a52',
    metal: '#b9c2cf',
    pelt: '#c9a878',
    horn: '#eadfc6',
    hair: '#8a5a3e',
    eye: '#ffb52e',
  }),
  4114: skeletonSoldier({ bone: '#efe8d6', armour: '#5a4a6e', metal: '#c9a24e', glow: '#7cf07a' }, '#4cd86a'),
  4006: ogre(
    {
      skin: '#c9564a',
      cloth: '#4a3550',
      metal: '#e0b04e',
      pelt: '#e9a44a',
      horn: '#f3e3bd',
      hair: '#33263a',
      eye: '#ffb52e',
      spikes: true,
    },
    '#ff7a2e',
  ),
  4007: golem({ stone: '#5a4a58', moss: '#8e3f3a', core: '#ff8a2e' }, '#ff6a1e'),
  4008: wraith({ robe: '#6b2338', bone: '#f3dfc6', glow: '#ff9a3c' }, '#ff9a3c'),
  4009: spider({ shell: '#4c4468', glow: '#e6559a', eye: '#ff5a78' }, '#e6559a'),
  4101: ogre(
    {
      skin: '#5c5468',
      cloth: '#a83a30',
      metal: '#e0b04e',
      pelt: '#efe6d2',
      horn: '#f6c25a',
      hair: '#f4f0e6',
      eye: '#ff5a3a',
      spikes: true,
    },
    '#f0452e',
  ),
  4102: golem({ stone: '#a9cfe6', moss: '#f4fbff', core: '#3a7cf0' }, '#4a9cf8'),
  4103: serpent(
    { coat: '#d9a13c', belly: '#fff1c9', mark: '#b9362a', hood: '#8a4a1c', eye: '#58e0c8', crown: '#ff6a4a' },
    '#2ec8a8',
  ),
  4104: spider({ shell: '#7a2430', glow: '#ffb03a', eye: '#fff06a' }, '#e8362e'),
  4105: wraith({ robe: '#d9dce6', bone: '#fbf7ec', glow: '#7cf07a' }, '#4cd86a'),
  4106: ogre(
    {
      skin: '#4a86a8',
      cloth: '#26203a',
      metal: '#c9d2e0',
      pelt: '#5a3a6e',
      horn: '#e9e4f3',
      hair: '#d9402e',
      eye: '#9cff7a',
      spikes: true,
    },
    '#5ad87a',
  ),
  4107: golem({ stone: '#d9ac4e', moss: '#c8402e', core: '#7cf0ff' }, '#ff8a3a'),
  4108: ogre(
    {
      skin: '#8a6cc8',
      cloth: '#f0e6c8',
      metal: '#f6d05a',
      pelt: '#34467e',
      horn: '#f6d05a',
      hair: '#bfe6ff',
      eye: '#fff59a',
      spikes: true,
    },
    '#6ab8ff',
  ),
  4109: beast(
    { ...COATS.tiger, coat: '#e8763a', belly: '#ffe9c4', iris: '#4ad8b0', mood: 'wild' },
    '#f0452e',
  ),
  4110: beast(
    {
      ...COATS.qilin,
      coat: '#4a4258',
      belly: '#d8b48a',
      mane: '#ff6a2e',
      iris: '#ffd24a',
      hoof: '#e0b04e',
      mood: 'wild',
    },
    '#ff7a2e',
  ),
  4111: wyrm(
    {
      ...COATS.goldDragon,
      coat: '#3c4a6e',
      belly: '#f0cf84',
      mane: '#e8b23c',
      iris: '#ff5a3a',
      mood: 'wild',
    },
    '#f0b23c',
  ),
  4112: bird(
    { kind: 'phoenix', main: '#7a5cc8', tip: '#2f3a8e', crest: '#ffe066', iris: '#ffb52e' },
    '#6ab8ff',
  ),
  4113: beast(
    {
      ...COATS.nineTails,
      coat: '#8a5cae',
      belly: '#f6d8ee',
      iris: '#ffd24a',
      sock: '#4a2f6a',
      mark: '#ff7ab0',
      mood: 'wild',
    },
    '#e6559a',
  ),
  4010: serpent(
    { coat: '#6c559c', belly: '#f0dcf3', mark: '#f08ab0', hood: '#3b2f63', eye: '#ffd24a', crown: '#d9dfec' },
    '#b868f0',
  ),
};
