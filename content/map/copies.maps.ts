/*
 * Describes the looks of six maps and turns each into a field through fieldMap. A look is a
 * function that returns a Landscape, and three of the six start from the sea palace and replace
 * parts of it. The keys of looks are also the keys of copyRes, which is how a look finds its map
 * id.
 */
import { imperial, timber } from '@content/art/land/roof';
import { bareTree, foliage } from '@content/art/land/tree';
import {
  clam,
  coral,
  crystals,
  flowers,
  kelp,
  koi,
  lotus,
  mushrooms,
  pebbles,
  petals,
  ripples,
  tuft,
} from '@content/art/land/wild';
import { mix } from '@content/art/pen/colours';
import type { MapSource } from '@content/art/picture';
import { fieldMap } from './fields.maps';
import { type Landscape, landscapes } from './landscapes';
import { copyRes } from './places';
import { houses, rock, street, thing, tree, trees } from './props';

/** The sea palace with another floor, and other things growing on it. */
function palace(ground: string, trail: string, growth: string[], gem: string): Landscape {
  // Both shades are derived from the ground, so rocks, ripples and tufts still suit it when a
  // caller passes another colour.
  const [light, dark] = [mix(ground, '#FFFFFF', 0.25), mix(ground, '#0B171C', 0.25)];
  // The spread has to come first, since later keys win. Air, paving, water, landmarks and marker
  // stay those of the sea palace.
  return {
    ...landscapes.seaPalace(),
    ground,
    trail,
    tall: growth.map(tree),
    low: [thing(clam(), 36), thing(crystals(gem), 24), rock(dark, light, 2)],
    litter: [ripples(light), tuft(dark), flowers(gem, dark), pebbles(light)],
  };
}

/**
 * Only the three tile colours are replaced; whatever else timber holds stays as it is.
 */
const violet = { ...timber, tileLight: '#D9CCF6', tile: '#7C68B8', tileShade: '#43367A' };

/**
 * The key type makes the compiler ask for a look for every name in copyRes and refuse any other.
 */
const looks: Record<keyof typeof copyRes, () => Landscape> = {
  // With neither paved nor aloft set, this one gets trodden trails, and its tall props also fill
  // the land outside the vale.
  quarry: () => ({
    air: { sky: '#3C6470', mist: '#C9DAD2', rock: '#56757C' },
    ground: '#7C8F88',
    trail: '#B4B4A0',
    water: { colour: '#58B9C4', bank: '#A9B8B0', afloat: [] },
    tall: [rock('#667C80', '#9CC4A8', 9), tree(crystals('#6CD4EE')), trees.pine(), tree(crystals('#F6D98A'))],
    low: [thing(crystals('#6CD4EE'), 24), thing(crystals('#86DCC0'), 24), street.jars()],
    litter: [pebbles('#A9B8B0'), pebbles('#6CD4EE'), tuft('#566F68')],
    landmarks: [houses.tent('#2F8C7D'), street.furnace()],
    marker: street.flag('矿'),
  }),
  // Being aloft, it stands on the wider brink outline and gets no outer belt of tall props.
  dreamland: () => ({
    air: { sky: '#2E2F5C', mist: '#C9B8DC', rock: '#5E5A94' },
    ground: '#7478A8',
    trail: '#C4BCD8',
    paved: true,
    aloft: true,
    water: { colour: '#4A5A9C', bank: '#B4AED2', afloat: [lotus(true), petals('#F2DEFF')] },
    tall: [trees.broad(foliage.wisteria, 3), trees.broad(foliage.wisteria, 7), trees.broad(foliage.plum)],
    low: [thing(crystals('#C3A0F2'), 24), thing(mushrooms('#5CCDC4'), 22), trees.shrub(foliage.wisteria)],
    litter: [tuft('#585C8E'), flowers('#F2DEFF', '#585C8E'), petals('#D9C6F6')],
    landmarks: [houses.pagoda(3, violet), houses.pavilion(violet)],
    marker: street.stoneLantern(),
  }),
  coralPalace: () =>
    palace('#8C7C9C', '#E6CCC8', [coral('#F08C84'), coral('#E8604E'), coral('#F6C27A')], '#F9C4B8'),
  kelpPalace: () =>
    palace('#3F9488', '#B4D8C0', [kelp('#8FDC8A'), kelp('#1F7A6C'), coral('#F6E08A')], '#B8F2D0'),
  // Builds on palace, not on the sea palace directly, and then swaps the landmarks. Three sites
  // share these two, so the hall is built twice and the pagoda once.
  kingsPalace: () => ({
    ...palace('#34588C', '#DCC890', [coral('#F6C25A'), coral('#E8604E'), kelp('#4FBF9A')], '#F6D98A'),
    landmarks: [houses.hall({ half: 130, made: imperial }), houses.pagoda(3, imperial)],
  }),
  // Paved but not aloft: slabs underfoot, with trees still closing in the vale.
  pilgrimsWay: () => ({
    air: { sky: '#D08C68', mist: '#FBE6C0', rock: '#B07858' },
    ground: '#CDAE74',
    trail: '#F1E2BC',
    paved: true,
    water: { colour: '#62B3A8', bank: '#F1E2BC', afloat: [lotus(true), koi('#F2C25A')] },
    tall: [trees.broad(foliage.ginkgo), trees.broad(foliage.maple, 5), tree(bareTree('#7A5236'))],
    low: [rock('#B87850', '#EBC98E', 4), street.burner(), trees.shrub(foliage.ginkgo)],
    litter: [tuft('#9C8C4E'), flowers('#FBF4E3', '#9C8C4E'), petals('#F2CF68'), pebbles('#B89868')],
    landmarks: [houses.pagoda(5, imperial), houses.pavilion(imperial)],
    marker: street.flag('经'),
  }),
};

/**
 * Object.entries widens the keys to string, hence the cast. The id found here also seeds the
 * trails, so a changed id gives the map another layout.
 */
export const maps: MapSource[] = Object.entries(looks).map(([name, look]) =>
  fieldMap(copyRes[name as keyof typeof looks], look),
);
