import {
  burner,
  column,
  drum,
  flagPole,
  furnace,
  jars,
  lampPost,
  lanternRope,
  stall,
  stoneLantern,
  tent,
  well,
} from '@content/art/land/furniture';
import {
  archway,
  cottage,
  gardenWall,
  type Hall,
  hall,
  pagoda,
  pavilion,
  shop,
} from '@content/art/land/house';
import type { Materials } from '@content/art/land/roof';
import { bamboo, broadTree, type Foliage, groundShadow, pine, shrub, willow } from '@content/art/land/tree';
import { boulder } from '@content/art/land/wild';
import { stencil } from '@content/art/pen/paint';
import { place, scaled } from '@content/art/pen/svg';

/** Something that stands on a map, with what it means for those who walk there. */
export interface Prop {
  draw: (x: number, y: number, transform: string) => string;
  /** Half width and depth of the ground that it takes. */
  foot: [half: number, depth: number];
  /** Where its feet stand, if one can pass between them. */
  legs?: number[];
  /** Half width and height of what hides a walker behind it. */
  cover?: [half: number, height: number];
}

const prop = (body: string, foot: Prop['foot'], cover?: Prop['cover']): Prop => ({
  draw: stencil(body),
  foot,
  cover,
});

/** A low thing on its shadow. */
export const thing = (body: string, half = 12) => prop(groundShadow(half + 12) + body, [half, half]);

/** Trees are drawn 130 high and grown to twice a figure's height. */
export const tree = (body: string) =>
  prop(place(0, 0, groundShadow(40) + body, scaled(2)), [12, 20], [84, 220]);

export const trees = {
  pine: (colours?: Foliage) => tree(pine(colours)),
  broad: (colours: Foliage, seed = 4) => tree(broadTree(colours, seed)),
  willow: (colours?: Foliage) => tree(willow(colours)),
  bamboo: (seed: number) => tree(bamboo(seed)),
  shrub: (colours: Foliage) => thing(place(0, 0, shrub(colours), scaled(1.7)), 26),
};

export const rock = (colour: string, cap: string, seed: number) => thing(boulder(colour, cap, seed), 36);

export const houses = {
  hall: (look: Hall) =>
    prop(hall(look), [look.half * 1.2, look.half * 0.95], [look.half * 1.15, look.half * 1.5]),
  pagoda: (storeys: number, made?: Materials) =>
    prop(pagoda(storeys, made), [148, 170], [120, 130 + storeys * 95]),
  pavilion: (made?: Materials) => prop(pavilion(made), [108, 110], [110, 230]),
  /** Takes the ground up to its ridge: many stroll past it, and behind it they would seem to walk on the roof. */
  shop: (name: string, cloth: string) => prop(shop(name, cloth), [160, 320]),
  cottage: (made?: Materials) => prop(cottage(made), [138, 130], [150, 200]),
  wall: (half: number) => prop(gardenWall(half), [half, 50], [half, 120]),
  archway: (name: string, made?: Materials): Prop => ({
    ...prop(archway(name, made), [12, 20], [280, 360]),
    legs: [-250, -120, 120, 250],
  }),
  tent: (cloth: string) => prop(groundShadow(110) + tent(cloth), [90, 80], [70, 140]),
};

export const street = {
  lamp: () => thing(lampPost(), 6),
  stoneLantern: () => thing(stoneLantern()),
  flag: (word: string, colour?: string) => thing(flagPole(word, colour), 6),
  column: () => prop(groundShadow(40) + column(), [20, 20], [32, 200]),
  burner: () => thing(burner(), 42),
  furnace: () => prop(furnace(), [90, 80], [80, 170]),
  jars: () => thing(jars(), 30),
  well: () => thing(well(), 40),
  drum: () => thing(drum(), 32),
  stall: (cloth: string, wares: string[]) =>
    prop(groundShadow(100, 20) + stall(cloth, wares), [80, 60], [90, 160]),
  lanternRope: (reach: number): Prop => ({ ...prop(lanternRope(reach), [6, 6]), legs: [-reach, reach] }),
};
