/*
 * Lists the portrait pictures of the cast. Each character becomes a sitting, a figure with an id
 * and a sky colour, and from it come one square head and three round ones; heroes, townsfolk and
 * monsters also get a half figure. The drawing of each picture is handed over as a function, not
 * as a finished string. Shadows for unknown characters are cut from the first player's figure.
 */
import { clip, linear } from '../pen/paint';
import { circle, clipped } from '../pen/svg';
import { alias, type Picture, picture } from '../picture';
import { CLOTHES, HEROES, MONSTERS, PETS, SPIRITS, TOWNSFOLK } from './cast';
import { mix } from './drawing/colour';
import { PET_FIGURES, SPIRIT_FIGURES } from './looks/beasts';
import { CLOTHES_LOOKS } from './looks/clothes';
import { HERO_LOOKS } from './looks/heroes';
import { MONSTER_FIGURES } from './looks/monsters';
import { TOWNSFOLK_LOOKS } from './looks/townsfolk';
import type { Look } from './person/Look';
import { personFigure } from './person/person';
import { halfFigure, roundHead, type Sitting, silhouette, squareHead } from './portrait';

export const about =
  'Heads of everybody in the cast, square and round, half figures for talks, and the shadow of a stranger';

const HEAD = 100;
const HALF = 360;

const person = (id: number, look: Look): Sitting => ({
  id,
  figure: personFigure({ look }),
  sky: mix(look.second, '#bfe0e6', 0.45),
});

/**
 * The spread copies the look before smile is set, so the shared entry in CLOTHES_LOOKS stays as it
 * was.
 */
const players = CLOTHES.map(({ id }) => person(id, { ...CLOTHES_LOOKS[id], smile: true }));
/**
 * Monsters come as figures and bring no look to mix a sky from, so they share one fixed colour.
 */
const others = [
  ...HEROES.map(({ id }) => person(id, HERO_LOOKS[id].look)),
  ...TOWNSFOLK.map(({ id }) => person(id, TOWNSFOLK_LOOKS[id].look)),
  ...MONSTERS.map(({ id }) => ({ id, figure: MONSTER_FIGURES[id], sky: '#7a3a52' })),
];
const companions = [
  ...PETS.map(({ id }) => ({ id, figure: PET_FIGURES[id], sky: '#7fb8a8' })),
  ...SPIRITS.map(({ id }) => ({ id, figure: SPIRIT_FIGURES[id], sky: '#8fa8d8' })),
];

const headPicture = (name: string, body: () => string) =>
  picture(`texture/icon/head/${name}.png`, [HEAD, HEAD], body);

/** "y_" is a player's round head, "fight_" runs along the battle's bar, "boss_" stands in lists of foes. */
const headsOf = (sitting: Sitting) => [
  headPicture(`Icon_${sitting.id}`, () => squareHead(sitting, HEAD)),
  ...['y', 'fight', 'boss'].map(use =>
    headPicture(`Icon_${use}_${sitting.id}`, () => roundHead(sitting, HEAD)),
  ),
];

const halfOf = (sitting: Sitting) =>
  picture(`texture/icon/half/Half_${sitting.id}.png`, [HALF, HALF], () => halfFigure(sitting, HALF));

const shadow = (colour: string) => () => silhouette(players[0].figure, HEAD, colour);

/** In a round frame until its head comes, or where there is none. */
const stranger = () =>
  circle(48, 48, 47, linear(['#93D2BC', '#2F8C7D'])) +
  clipped(clip(circle(48, 48, 47, '#000')), silhouette(players[0].figure, 96, '#21555a'));

/**
 * Players get half figures only through the two aliases below, which need at least two entries in
 * CLOTHES when this module loads.
 */
export const pictures: Picture[] = [
  ...[...players, ...others, ...companions].flatMap(headsOf),
  ...others.map(halfOf),

  // Talks know the leads by these two numbers.
  alias('texture/icon/half/Half_4.png', halfOf(players[0])),
  alias('texture/icon/half/Half_3.png', halfOf(players[1])),
  picture('atlas/main/portrait-ground.png', [96, 96], stranger),
  headPicture('Hero_Common_1', shadow('#6f9195')),
  headPicture('Head_nobody', shadow('#8a93a4')),
];
