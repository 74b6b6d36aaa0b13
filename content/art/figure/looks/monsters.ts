import type { IdOf, MONSTERS } from '../cast';
import { GIANT_ACTIONS } from '../monster/giant';
import { type Golem, golemPlan } from '../monster/golem';
import { type Ogre, ogrePlan } from '../monster/ogre';
import { SERPENT_ACTIONS, type Serpent, serpentPlan } from '../monster/serpent';
import { SPIDER_ACTIONS, type Spider, spiderPlan } from '../monster/spider';
import { WRAITH_ACTIONS, type Wraith, wraithPlan } from '../monster/wraith';
import { Figure } from '../skeleton/Figure';

const BOSS = 1.36;

const ogre = (look: Ogre, size = 1) => new Figure(rear => ogrePlan(look, rear), GIANT_ACTIONS, size);
const golem = (look: Golem, size = 1) =>
  new Figure(rear => golemPlan(look, rear), GIANT_ACTIONS, size * 1.05);
const wraith = (look: Wraith, size = 1) =>
  new Figure(rear => wraithPlan(look, rear), WRAITH_ACTIONS, size * 1.1);
const spider = (look: Spider, size = 1) =>
  new Figure(rear => spiderPlan(look, rear), SPIDER_ACTIONS, size * 1.05);
const serpent = (look: Serpent, size = 1) =>
  new Figure(rear => serpentPlan(look, rear), SERPENT_ACTIONS, size * 1.05);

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
    BOSS,
  ),
  4007: golem({ stone: '#5a4a58', moss: '#8e3f3a', core: '#ff8a2e' }, BOSS),
  4008: wraith({ robe: '#6b2338', bone: '#f3dfc6', glow: '#ff9a3c' }, BOSS),
  4009: spider({ shell: '#4c4468', glow: '#e6559a', eye: '#ff5a78' }, BOSS),
  4010: serpent(
    { coat: '#6c559c', belly: '#f0dcf3', mark: '#f08ab0', hood: '#3b2f63', eye: '#ffd24a', crown: '#d9dfec' },
    BOSS,
  ),
};
