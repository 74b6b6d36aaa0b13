/*
 * Describes how each boss map looks and turns every look into a map source through `fieldMap`. A
 * look is a function that returns colours and lists of props; two are written out in full and two
 * start from the heaven landscape.
 */
import { timber } from '@content/art/land/roof';
import { bareTree, foliage } from '@content/art/land/tree';
import { crystals, flowers, lotus, mushrooms, pebbles, petals, ripples, tuft } from '@content/art/land/wild';
import type { MapSource } from '@content/art/picture';
import { fieldMap } from './fields.maps';
import { type Landscape, landscapes } from './landscapes';
import { bossRes } from './places';
import { houses, rock, street, thing, tree, trees } from './props';

/**
 * The spread comes first so that the colours after it win; whatever is not named here stays as in
 * `timber`.
 */
const sooty = { ...timber, tileLight: '#8C86A8', tile: '#45405E', tileShade: '#262238', wood: '#6B2338' };
const stormy = { ...timber, tileLight: '#E6F0FF', tile: '#6E8CC8', tileShade: '#34467E' };

/**
 * The `Record` type ties the looks to `bossRes`: a key added there without a look here, or the
 * reverse, does not compile.
 */
const looks: Record<keyof typeof bossRes, () => Landscape> = {
  scorchedVale: () => ({
    air: { sky: '#5A2220', mist: '#E8A070', rock: '#6E3A34' },
    ground: '#6E5450',
    trail: '#A88468',
    water: { colour: '#F07A2E', bank: '#4A3434', afloat: [ripples('#FFD27A')] },
    tall: [tree(bareTree('#2E2024')), tree(crystals('#F0803C')), rock('#4E3C40', '#C8583A', 9)],
    low: [rock('#4E3C40', '#C8583A', 2), thing(crystals('#F6B04A'), 24), street.burner()],
    litter: [ripples('#D9703C'), pebbles('#4A3838'), petals('#F6A04A'), tuft('#4A3838')],
    landmarks: [street.furnace(), houses.tent('#8E2E28')],
    marker: street.flag('伐'),
  }),
  // Hall and pagoda are both given `sooty`, so their roofs match.
  underworld: () => ({
    air: { sky: '#14162E', mist: '#5E6A94', rock: '#2A2C50' },
    ground: '#3C4060',
    trail: '#73789A',
    paved: true,
    water: { colour: '#2C8C88', bank: '#585C80', afloat: [lotus(true), petals('#E2434E')] },
    tall: [
      tree(bareTree('#16162A')),
      trees.willow(['#8C9CD0', '#565E9C', '#343868']),
      tree(crystals('#6FE3D8')),
    ],
    low: [thing(mushrooms('#6FE3D8'), 22), rock('#4A4C70', '#7C80B0', 3), street.stoneLantern()],
    litter: [flowers('#E2434E', '#2A2C48'), petals('#E2434E'), tuft('#2A2C48'), pebbles('#585C80')],
    landmarks: [houses.hall({ half: 130, made: sooty }), houses.pagoda(3, sooty)],
    marker: street.lamp(),
  }),
  // Each key after the spread replaces heaven's whole value, lists included; nothing is merged.
  // Water, low props, landmarks and marker are not set here, so a change to them in
  // `landscapes.heaven` shows up on this map.
  skyTerrace: () => ({
    ...landscapes.heaven(),
    air: { sky: '#D9A85A', mist: '#FFF4D8', rock: '#C8A878' },
    ground: '#D9C48C',
    trail: '#F7F0DC',
    tall: [trees.broad(foliage.ginkgo), street.column(), tree(crystals('#F6D98A'))],
    litter: [petals('#FFF6D8'), flowers('#FFFFFF', '#B89C5E'), tuft('#B89C5E')],
  }),
  // Unlike the sky terrace, this one also replaces the low props and the landmarks.
  stormTerrace: () => ({
    ...landscapes.heaven(),
    air: { sky: '#1E2A54', mist: '#A9B8E0', rock: '#46548C' },
    ground: '#5A6C9C',
    trail: '#B4C0DC',
    tall: [tree(crystals('#9CC8FF')), street.column(), trees.pine(foliage.snow)],
    low: [thing(crystals('#C3A0F2'), 24), street.drum(), rock('#4A5884', '#C9D8F6', 4)],
    litter: [ripples('#9CC8FF'), pebbles('#8494C0'), tuft('#42507C')],
    landmarks: [houses.pagoda(3, stormy), houses.pavilion(stormy)],
  }),
};

/**
 * Passes the function `look` itself, not its result. `Object.entries` types names as plain
 * strings, hence the cast, which holds because `looks` has just the keys of `bossRes`. The maps
 * come in the order in which the looks are written.
 */
export const maps: MapSource[] = Object.entries(looks).map(([name, look]) =>
  fieldMap(bossRes[name as keyof typeof looks], look),
);
