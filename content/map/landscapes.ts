/*
 * Holds the materials of the plain landscapes: colours, props and small drawings, but no
 * positions, which the field painter works out. Each landscape is a function that returns a fresh
 * object, so other map modules can spread one and replace parts without touching the original. Sea
 * palace and heaven are reused in that way, and a change to either reaches the maps built on it.
 */
import { scrollCloud } from '@content/art/land/cloud';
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
  reeds,
  ripples,
  tuft,
} from '@content/art/land/wild';
import { gold3 } from '@content/art/pen/colours';
import { circle, place } from '@content/art/pen/svg';
import type { mapRes } from './places';
import { houses, type Prop, rock, street, thing, tree, trees } from './props';
import type { Air, Water } from './terrain';

/** What a field is made of. */
export interface Landscape {
  /**
   * Colours the horizon, and the island's sides too when the field is aloft.
   */
  air: Air;
  /**
   * Also mixed into the edges of the ways, so a new ground colour changes their borders.
   */
  ground: string;
  /**
   * The colour of the slabs when paved; otherwise that of the trodden earth and of the stone
   * circle in the middle.
   */
  trail: string;
  /** Slabs in place of trodden earth. */
  paved?: boolean;
  /** A terrace over the clouds in place of a vale closed in by woods. */
  aloft?: boolean;
  /**
   * Needed even where water is plain, since a field has up to two ponds; an empty afloat list
   * leaves them bare.
   */
  water: Water;
  /**
   * Scattered only where they don't stand before ways, landmarks or ponds; when the field isn't
   * aloft they also form the belt around the vale.
   */
  tall: Prop[];
  /**
   * Scattered after the tall ones and without that check, so anything high enough to hide a walker
   * belongs in tall.
   */
  low: Prop[];
  /**
   * Finished drawings and not props: they are strewn on the ground and don't stand on it.
   */
  litter: string[];
  /** Built beside the clearings. */
  landmarks: Prop[];
  /** Stands around the great clearing. */
  marker: Prop;
}

/**
 * The tuft goes in twice, so leaves keep their share beside the flowers: two colours give four
 * entries, half of them tufts.
 */
const blooms = (leaf: string, ...colours: string[]) => [
  tuft(leaf),
  tuft(leaf),
  ...colours.map(colour => flowers(colour, leaf)),
];
/**
 * The same colours with two different last arguments, so the rocks aren't all one shape.
 */
const rocks = (colour: string, cap: string) => [rock(colour, cap, 1), rock(colour, cap, 6)];
const snowed = { ...timber, tileLight: '#FFFFFF', tile: '#E3EEF4', tileShade: '#7C9AAE' };
/**
 * Replaces the wood as well as the tiles, unlike the snowy set above.
 */
const glazed = { ...timber, tileLight: '#A6E6E6', tile: '#3E94B4', tileShade: '#22557C', wood: '#C8584A' };
/**
 * A ready string made once on loading; the sea palace uses it both in its ponds and on the ground.
 */
const bubbles =
  circle(0, 0, 7, 'none', { stroke: '#C9F2F2', width: 1.6 }) +
  circle(12, -16, 4, 'none', { stroke: '#C9F2F2', width: 1.4 });

/**
 * City is excluded because it has its own painter; every other name in mapRes must have an entry
 * here, or the compiler complains.
 */
export const landscapes: Record<Exclude<keyof typeof mapRes, 'city'>, () => Landscape> = {
  // Only bamboo is listed as tall, so the belt around the vale is a pure bamboo grove; the three
  // arguments vary the stems.
  bamboo: () => ({
    air: { sky: '#7FB8A8', mist: '#E9F0DA', rock: '#4F908B' },
    ground: '#94BE90',
    trail: '#D8D2A8',
    water: { colour: '#62B0A8', bank: '#C9D2BE', afloat: [lotus(false), koi('#E2603E')] },
    tall: [trees.bamboo(1), trees.bamboo(2), trees.bamboo(5)],
    low: [...rocks('#93A8A0', '#7FB58E'), trees.shrub(foliage.green)],
    litter: [...blooms('#58926E', '#FBF4E3'), petals('#C5DE9A'), pebbles('#C9D2BE')],
    landmarks: [houses.cottage(), houses.pavilion()],
    marker: street.stoneLantern(),
  }),
  peach: () => ({
    air: { sky: '#9CC8C4', mist: '#FBEDE2', rock: '#7AA8A4' },
    ground: '#9CC494',
    trail: '#EBDDB8',
    water: { colour: '#7CC2BC', bank: '#EBE4CF', afloat: [lotus(true), petals('#FBD9D4'), koi('#F2A04A')] },
    tall: [
      trees.broad(foliage.peach),
      trees.broad(foliage.peach, 8),
      trees.broad(foliage.plum, 3),
      trees.willow(),
    ],
    low: [rock('#A9B3A8', '#A9D0A0', 2), trees.shrub(foliage.peach), trees.shrub(foliage.green)],
    litter: [...blooms('#6FA67C', '#FBF4E3', '#F6B4B4'), petals('#FBD9D4'), petals('#F6C6C0')],
    landmarks: [houses.pavilion(), houses.cottage()],
    marker: street.lamp(),
  }),
  // Two of the four tall entries are the snowy pine. The broad tree gets its three colours written
  // out in place of a foliage set.
  snow: () => ({
    air: { sky: '#6E93B4', mist: '#EAF1F6', rock: '#7C9CB6' },
    ground: '#DFEAF0',
    trail: '#B9CBD8',
    water: { colour: '#9CCDE2', bank: '#F7FBFD', afloat: [] },
    tall: [
      trees.pine(foliage.snow),
      trees.pine(foliage.snow),
      trees.broad(['#FFFFFF', '#F4F1F4', '#DE8C96'], 6),
      tree(bareTree()),
    ],
    low: [...rocks('#8499AC', '#FFFFFF'), thing(crystals('#8FCDEE'), 24)],
    litter: [tuft('#A9BFCB'), ripples('#C5D7E2'), petals('#FFFFFF'), pebbles('#B4C4D0')],
    landmarks: [houses.hall({ half: 120, eaves: 1, bays: 3, made: snowed }), houses.pavilion(snowed)],
    marker: street.lamp(),
  }),
  // Rocks stand among the tall props too, so they help to close in the vale where few trees grow.
  desert: () => ({
    air: { sky: '#D9A273', mist: '#F9E7C0', rock: '#BC7F56' },
    ground: '#E2C187',
    trail: '#F1DFB2',
    water: { colour: '#58B3AD', bank: '#A9BC7A', afloat: [] },
    tall: [
      trees.broad(foliage.ginkgo),
      tree(bareTree('#7A5236')),
      rock('#C4875A', '#EBC98E', 9),
      rock('#B87850', '#EBC98E', 4),
    ],
    low: [...rocks('#C4875A', '#EBC98E'), thing(reeds('#A08A4A'))],
    litter: [ripples('#CFA96C'), ripples('#F1D8A4'), tuft('#A89A56'), pebbles('#C9A070')],
    landmarks: [houses.tent('#B9533A'), houses.tent('#2F8C7D')],
    marker: street.flag('关'),
  }),
  // The willow takes three darker greens of its own, while the reeds keep their default colour.
  marsh: () => ({
    air: { sky: '#2C4460', mist: '#8FA9AE', rock: '#3F5C70' },
    ground: '#4E7A74',
    trail: '#859684',
    water: { colour: '#3A6478', bank: '#62857A', afloat: [lotus(false), lotus(true)] },
    tall: [
      trees.willow(['#8FC4B0', '#568E86', '#33605F']),
      tree(bareTree('#26333C')),
      trees.broad(foliage.wisteria, 3),
    ],
    low: [
      thing(mushrooms('#9C86E0'), 22),
      thing(mushrooms('#5CCDC4'), 22),
      thing(reeds()),
      rock('#627A82', '#6FA58A', 3),
    ],
    litter: [...blooms('#38625E', '#C3ABE6'), petals('#C9F2B0'), pebbles('#718A88')],
    landmarks: [houses.pavilion(), houses.pagoda(3)],
    marker: street.stoneLantern(),
  }),
  // Paved but not aloft, so coral and kelp take the place of woods around the vale.
  seaPalace: () => ({
    air: { sky: '#123F66', mist: '#5CAAC0', rock: '#2A6890' },
    ground: '#4A94AC',
    trail: '#A9D2D4',
    paved: true,
    water: { colour: '#23598A', bank: '#8FC8CC', afloat: [koi('#F2C25A'), bubbles] },
    tall: [tree(coral('#F08C84')), tree(kelp('#4FBF9A')), tree(kelp('#2F9C94')), tree(coral('#C3A0E6'))],
    low: [
      thing(clam(), 36),
      thing(crystals('#8FE6E6'), 24),
      thing(coral('#F6C27A'), 20),
      rock('#4F7C9C', '#7FD0B8', 2),
    ],
    litter: [bubbles, ripples('#6FB4C6'), tuft('#2F7F8C'), flowers('#F9D3C4', '#2F7F8C'), pebbles('#8FC0CC')],
    landmarks: [houses.hall({ half: 130, made: glazed }), houses.pavilion(glazed)],
    marker: street.column(),
  }),
  // Aloft, so tall props grow only inside the vale and the rim stays open to the clouds. The small
  // cloud among the low props is drawn at 0.7 of its size and raised by 14.
  heaven: () => ({
    air: { sky: '#86B4D4', mist: '#FBF2DE', rock: '#93A9C4' },
    ground: '#B4D6BC',
    trail: '#F1EBD8',
    paved: true,
    aloft: true,
    water: { colour: '#8FD2D6', bank: '#FBF4E3', afloat: [lotus(true), koi('#F2C25A')] },
    tall: [
      trees.broad(foliage.ginkgo),
      trees.broad(foliage.plum),
      trees.broad(foliage.peach, 6),
      trees.pine(),
    ],
    low: [
      thing(place(0, -14, scrollCloud('#FFFDF4', gold3), 'scale(.7)'), 40),
      trees.shrub(foliage.plum),
      thing(crystals('#F6D98A'), 24),
    ],
    litter: [...blooms('#8CBCA0', '#FFFFFF', '#FBDD95'), petals('#FFF6D8')],
    landmarks: [houses.hall({ half: 130, made: imperial }), houses.pagoda(3, imperial)],
    marker: street.column(),
  }),
  // Slabs on the ways and woods around them. The pond's bank has the same colour as the slabs, so
  // the two read as one stonework.
  maple: () => ({
    air: { sky: '#C9A98C', mist: '#F9EBD0', rock: '#8C8F84' },
    ground: '#B4B47A',
    trail: '#DDD6BC',
    paved: true,
    water: { colour: '#62A8A4', bank: '#DDD6BC', afloat: [petals('#E98A4C'), koi('#E2432E')] },
    tall: [
      trees.broad(foliage.maple),
      trees.broad(['#F6A582', '#D65A40', '#9C3428'], 7),
      trees.broad(foliage.ginkgo, 2),
      trees.pine(),
    ],
    low: [...rocks('#A0A394', '#D9B060'), trees.shrub(foliage.maple)],
    litter: [...blooms('#8F9458', '#FBDD95'), petals('#E0703E'), petals('#F2CF68')],
    landmarks: [houses.hall({ half: 120, eaves: 1, bays: 3 }), houses.pagoda(3)],
    marker: street.flag('战'),
  }),
};
