/*
 * Gives four maps their looks and builds each with fieldMap under its id from eventRes. Two looks
 * are recoloured forms of the heaven landscape, while the other two are written out in full.
 * Nothing is painted here: the looks are passed on as functions, and fieldMap calls them when the
 * map is painted.
 */
import { imperial, timber } from '@content/art/land/roof';
import { bareTree, foliage } from '@content/art/land/tree';
import { crystals, flowers, lotus, pebbles, petals, reeds, tuft } from '@content/art/land/wild';
import type { MapSource } from '@content/art/picture';
import { fieldMap } from './fields.maps';
import { type Landscape, landscapes } from './landscapes';
import { eventRes } from './places';
import { houses, rock, street, thing, tree, trees } from './props';

/**
 * Timber with grey tiles, shared by the archway of cityGate and by the hall and pagoda of
 * sectAltar.
 */
const slate = { ...timber, tileLight: '#A9AEB4', tile: '#5C646E', tileShade: '#343A44' };

const looks: Record<keyof typeof eventRes, () => Landscape> = {
  // Paving, the terrace over the clouds, water and low props come from heaven; all that is listed
  // after the spread replaces its counterpart.
  peachGarden: () => ({
    ...landscapes.heaven(),
    air: { sky: '#E6A9B8', mist: '#FFF1EC', rock: '#C49CB4' },
    ground: '#E2BCC0',
    trail: '#FBF1E6',
    tall: [trees.broad(foliage.peach), trees.broad(foliage.peach, 8), trees.broad(foliage.plum, 3)],
    litter: [petals('#FFFFFF'), petals('#F08C9C'), flowers('#FFF6D8', '#B98C98'), tuft('#C4949C')],
    landmarks: [houses.archway('南天门', imperial), houses.pavilion(imperial)],
    marker: street.flag('天'),
  }),
  // Here landmarks and marker are inherited as well, so a change to those of heaven shows in this
  // map too.
  jadeCourt: () => ({
    ...landscapes.heaven(),
    air: { sky: '#5C48A0', mist: '#F2DCF0', rock: '#8670B8' },
    ground: '#9484C4',
    trail: '#E6F2E6',
    water: { colour: '#7FD8C8', bank: '#F6E6B4', afloat: [lotus(true)] },
    tall: [trees.broad(foliage.wisteria, 3), street.column(), trees.broad(foliage.ginkgo)],
    low: [thing(crystals('#9CF0D0'), 24), street.burner()],
    litter: [petals('#F6D98A'), flowers('#FFFFFF', '#7464A8'), tuft('#7464A8')],
  }),
  // The flag is among the tall props, so it is scattered with the trees, inside the vale and in
  // the belt around it, besides standing as marker at the great clearing.
  cityGate: () => ({
    air: { sky: '#8C4A3A', mist: '#F0C08C', rock: '#6E5450' },
    ground: '#8C8A5C',
    trail: '#C4AC84',
    water: { colour: '#4C7478', bank: '#8C8468', afloat: [] },
    tall: [trees.pine(), tree(bareTree('#3A2C26')), street.flag('守'), trees.broad(foliage.maple)],
    low: [street.drum(), street.jars(), rock('#7C7870', '#A8A078', 3), thing(reeds('#8C7C48'))],
    litter: [pebbles('#74705C'), tuft('#66683E'), petals('#D9703C')],
    landmarks: [houses.archway('镇妖关', slate), houses.tent('#A8382C'), houses.tent('#2F6C7D')],
    marker: street.flag('守'),
  }),
  // Three landmarks for three sites, so each is built once. With a shorter list the first would
  // come round again.
  sectAltar: () => ({
    air: { sky: '#1F4A4C', mist: '#B4D8C8', rock: '#356662' },
    ground: '#4C7C68',
    trail: '#A9B8A8',
    paved: true,
    aloft: true,
    water: { colour: '#2F8C88', bank: '#A9B8A8', afloat: [lotus(false)] },
    tall: [trees.pine(), trees.bamboo(2), street.flag('宗')],
    low: [street.burner(), street.stoneLantern(), rock('#5C7470', '#7FB58E', 5)],
    litter: [tuft('#356050'), pebbles('#7C948C'), petals('#F6D98A')],
    landmarks: [houses.hall({ half: 130, made: slate }), street.furnace(), houses.pagoda(3, slate)],
    marker: street.flag('封'),
  }),
};

/**
 * Both tables share their keys, so the name alone joins look and id; the cast only restores the
 * type that Object.entries drops.
 */
export const maps: MapSource[] = Object.entries(looks).map(([name, look]) =>
  fieldMap(eventRes[name as keyof typeof looks], look),
);
