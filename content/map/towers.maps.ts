/*
 * Describes the two grounds for the towers as themes for `fieldMap`, so they keep the clearings of
 * every other field. Both are paved and aloft and differ in colours, plants and landmarks. Each
 * theme is wrapped in a function, so its props and drawings are made only when that function is
 * called.
 */
import { scrollCloud } from '@content/art/land/cloud';
import { imperial, timber } from '@content/art/land/roof';
import { foliage } from '@content/art/land/tree';
import { crystals, koi, lotus, pebbles, petals } from '@content/art/land/wild';
import { gold3 } from '@content/art/pen/colours';
import { place } from '@content/art/pen/svg';
import type { MapSource } from '@content/art/picture';
import { fieldMap } from './fields.maps';
import { towerRes } from './places';
import { houses, street, thing, tree, trees } from './props';

/**
 * Only the three tile colours change; all else stays as in `timber`.
 */
const midnight = { ...timber, tileLight: '#9CB4EC', tile: '#3C4C94', tileShade: '#20285A' };
/**
 * Raised by 14 above its shadow so that it seems to hover, yet it takes up ground 40 to either
 * side like a rock.
 */
const cloud = (fill: string) => thing(place(0, -14, scrollCloud(fill, gold3), 'scale(.8)'), 40);

export const maps: MapSource[] = [
  fieldMap(towerRes.skyTerrace, () => ({
    air: { sky: '#D89868', mist: '#FBE6C0', rock: '#C08C6C' },
    ground: '#C9B48C',
    trail: '#F3E7CB',
    paved: true,
    aloft: true,
    water: { colour: '#E8C078', bank: '#FBF4E3', afloat: [lotus(true), koi('#E2603E')] },
    tall: [street.column(), trees.pine(), street.column()],
    low: [cloud('#FFFDF4'), street.burner(), cloud('#FBE6C0')],
    litter: [petals('#FBDD95'), pebbles('#A8946C')],
    landmarks: [houses.pagoda(5, imperial), houses.pagoda(3, imperial)],
    marker: street.flag('塔'),
  })),
  fieldMap(towerRes.starTerrace, () => ({
    air: { sky: '#101838', mist: '#4C5C9C', rock: '#28346C' },
    ground: '#34447C',
    trail: '#8494C4',
    paved: true,
    aloft: true,
    water: { colour: '#18204C', bank: '#A4B0DC', afloat: [petals('#FFF4CE')] },
    tall: [tree(crystals('#A8C8FF')), trees.pine(foliage.snow), street.column()],
    low: [cloud('#8C9CD8'), thing(crystals('#FBDD95'), 24), street.stoneLantern()],
    litter: [petals('#FFF4CE'), petals('#BCD4FF'), pebbles('#5868A4')],
    landmarks: [houses.pagoda(5, midnight), houses.pavilion(midnight)],
    marker: street.lamp(),
  })),
];
