/*
 * Derives five island maps from one shared recipe. Each look passes shore its own sky, ground and
 * sea colours, its tall props and one low prop, and gets back a full Landscape that fieldMap
 * paints under the id from islandRes. The sea itself appears only as ponds, since the plan is that
 * of the other fields.
 */
import { boat } from '@content/art/land/furniture';
import { bareTree, foliage } from '@content/art/land/tree';
import {
  clam,
  coral,
  crystals,
  flowers,
  koi,
  mushrooms,
  pebbles,
  reeds,
  ripples,
  tuft,
} from '@content/art/land/wild';
import { mix } from '@content/art/pen/colours';
import type { MapSource } from '@content/art/picture';
import { fieldMap } from './fields.maps';
import type { Landscape } from './landscapes';
import { islandRes } from './places';
import { houses, type Prop, rock, street, thing, tree, trees } from './props';

/** Sand, shells and a fisherman's hut; the islands differ by their light and by what grows. */
function shore(sky: string, ground: string, sea: string, tall: Prop[], own: Prop): Landscape {
  // Light serves as trail, bank, rock cap and pebbles, dark as rock and leaves, so one ground
  // colour sets the tone of the whole shore.
  const [light, dark] = [mix(ground, '#FFFFFF', 0.45), mix(ground, '#0B171C', 0.25)];
  // Paved and aloft are left out, so the trails are trodden and the tall props also grow outside
  // the vale. The sea colour returns in the cliffs, the tent and the flag. With two landmarks for
  // three sites, the cottage is built twice.
  return {
    air: { sky, mist: mix(sky, '#FFFFFF', 0.7), rock: mix(sea, '#0B171C', 0.2) },
    ground,
    trail: light,
    water: { colour: sea, bank: light, afloat: [koi('#F2C25A'), ripples('#FFFFFF')] },
    tall,
    low: [thing(clam(), 36), rock(dark, light, 3), own, thing(boat(), 50)],
    litter: [pebbles(light), tuft(dark), reeds(dark), flowers('#FBF4E3', dark)],
    landmarks: [houses.cottage(), houses.tent(sea)],
    marker: street.flag('岛', sea),
  };
}

/**
 * Functions, not finished landscapes, so a shore is put together only when its map is painted.
 */
const looks: Record<keyof typeof islandRes, () => Landscape> = {
  goldenShore: () =>
    shore('#6CB4D8', '#E2CC94', '#48B4C8', [trees.willow(), trees.pine()], thing(coral('#F08C84'), 24)),
  greenIslet: () =>
    shore(
      '#58A8A4',
      '#84B884',
      '#3CA4AC',
      [trees.bamboo(2), trees.broad(foliage.green)],
      thing(mushrooms('#E2603E'), 22),
    ),
  sunsetReef: () =>
    shore(
      '#D07860',
      '#D4A484',
      '#6C94B4',
      [trees.broad(foliage.maple), tree(coral('#E8604E'))],
      thing(coral('#F6C27A'), 24),
    ),
  // The snowy look comes from the foliage passed to the pine and from the pale ground; the recipe
  // has no switch for winter.
  iceCliff: () =>
    shore(
      '#7C9CC4',
      '#C4DCE8',
      '#5C94C4',
      [trees.pine(foliage.snow), tree(crystals('#B4E8F8'))],
      thing(crystals('#6CD4EE'), 24),
    ),
  northernDeep: () =>
    shore(
      '#1C2848',
      '#54688C',
      '#24406C',
      [tree(bareTree('#28304C')), tree(crystals('#86DCC0'))],
      thing(mushrooms('#5CCDC4'), 22),
    ),
};

/**
 * The id picks the layout as well as the map, so islands with different ids can differ in trails
 * and ponds although they share a recipe.
 */
export const maps: MapSource[] = Object.entries(looks).map(([name, look]) =>
  fieldMap(islandRes[name as keyof typeof looks], look),
);
