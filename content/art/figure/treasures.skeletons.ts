/*
 * Builds looping skeleton files for treasures, weapons and books, which all hover in the same way,
 * and for the escort cars, which bring their own figure and actions. The sprites and colours come
 * from the treasure tables, whose keys name the files.
 */
import { type Clip, effectTemplate } from './effect/clip';
import { motes, pulse, spin } from './effect/motions';
import { COATS } from './looks/beasts';
import { clipTemplate } from './skeleton/templates';
import type { SkeletonSource } from './source';
import { type EscortCar, escortFigure } from './treasure/escortCar';
import { GOD_WEAPONS, MAGIC_TREASURES, MENTAL_ARTS, type Treasure } from './treasure/treasures';

export const about =
  'Magic treasures, god weapons and mental arts, each around its middle; escort cars, on the ground';

/**
 * The y track in hovering has its key times written out up to 180, so they must change together
 * with this length.
 */
const LENGTH = 180;

/** It hovers before a slowly turning seal. */
const hovering = ({ sprite, colour }: Treasure): Clip => ({
  length: LENGTH,
  loop: true,
  layers: [
    { sprite: 'disc', colour, size: pulse(LENGTH, 2.2, 2.5), alpha: '0 60' },
    { sprite: 'seal', colour, size: 1.35, r: spin(LENGTH), alpha: '0 45' },
    { sprite, colour, y: '0 5, 45 -7, 90 5, 135 -7, 180 5', r: pulse(LENGTH, -2.5, 2.5) },
    ...motes(7, LENGTH, { colour, width: 220, height: 220, atY: 110 }),
  ],
});

/**
 * The action is the name under which the movie is played: mc for treasures and weapons, xinfa for
 * books.
 */
const templatesOf = (treasures: Record<string, Treasure>, action: string) =>
  Object.entries(treasures).map(([name, treasure]) =>
    effectTemplate(`common/${name}`, { [action]: hovering(treasure) }),
  );

/** From one star to five. */
const CARS: EscortCar[] = [
  { beast: COATS.fox, colour: '#5fa05a', chests: 1 },
  { beast: COATS.wolf, colour: '#4a86c8', chests: 2 },
  { beast: COATS.tiger, colour: '#8a5cc8', chests: 2 },
  { beast: COATS.whiteTiger, colour: '#e8862e', chests: 3 },
  { beast: COATS.qilin, colour: '#d03a3c', chests: 3 },
];

/**
 * A car's file number is its place in CARS plus one, so the fox is biaoche1 and the order must
 * stay.
 */
export const skeletons: SkeletonSource[] = [
  ...templatesOf(MAGIC_TREASURES, 'mc'),
  ...templatesOf(GOD_WEAPONS, 'mc'),
  ...templatesOf(MENTAL_ARTS, 'xinfa'),
  ...CARS.map((car, i) => clipTemplate(`common/biaoche${i + 1}`, escortFigure(car), ['dartCar', 'mc'])),
];
