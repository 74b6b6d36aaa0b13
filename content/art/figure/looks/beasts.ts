/*
 * Gives each pet and spirit its figure by id. Small helpers pair a body plan with the actions made
 * for it, so an entry has only to name colours and, for most, a size. Coats and birds with names
 * serve as they are or as a base that an entry spreads and partly overrides. Each plan is passed
 * as a function of the view, so the figure can ask for the front and the rear.
 */
import type { Beast } from '../beast/Beast';
import { BIRD_ACTIONS, type Bird, birdPlan } from '../beast/bird';
import { DRAGON_ACTIONS, dragon } from '../beast/dragon';
import { KOI_ACTIONS, type Koi, koiPlan } from '../beast/koi';
import { QUADRUPED_ACTIONS, quadruped, turtle } from '../beast/quadruped';
import { SITTER_ACTIONS, type Sitter, sitterPlan } from '../beast/sitter';
import type { IdOf, PETS, SPIRITS } from '../cast';
import { Figure } from '../skeleton/Figure';

/**
 * Checked against the type of a beast, while each entry keeps its own exact shape and name. A
 * change here also reaches the entries that spread it: the fox's belly shows on 20001 and on
 * 20012, which replaces only coat, iris, sock and mark.
 */
export const COATS = {
  fox: {
    kind: 'fox',
    coat: '#f0923e',
    belly: '#fff4e2',
    iris: '#3f9f8a',
    mood: 'sweet',
    sock: '#5b3440',
    mark: '#e4475a',
  },
  nineTails: {
    kind: 'fox',
    coat: '#f7f1ee',
    belly: '#f3b9c4',
    iris: '#d8435a',
    mood: 'keen',
    sock: '#f3b9c4',
    mark: '#d8323c',
    manyTails: true,
  },
  whiteTiger: {
    kind: 'tiger',
    coat: '#fbf7ef',
    belly: '#ffffff',
    iris: '#3f8fd0',
    mood: 'keen',
    pattern: 'stripes',
    mark: '#3c4560',
  },
  tiger: {
    kind: 'tiger',
    coat: '#f2a13c',
    belly: '#fff3da',
    iris: '#c8862a',
    mood: 'keen',
    pattern: 'stripes',
    mark: '#3a2633',
  },
  qilin: {
    kind: 'qilin',
    coat: '#6cc4b4',
    belly: '#fff0cf',
    mane: '#f07a4a',
    iris: '#c8862a',
    mood: 'keen',
    pattern: 'scales',
    hoof: '#d9a441',
  },
  wolf: {
    kind: 'wolf',
    coat: '#7c8db0',
    belly: '#eef2f8',
    iris: '#f0b23c',
    mood: 'wild',
    sock: '#e6ecf5',
    mark: '#8fe3ff',
  },
  jadeDragon: {
    kind: 'qilin',
    coat: '#5fc2a8',
    belly: '#fff0c8',
    mane: '#f3a54a',
    horn: '#f3dca0',
    iris: '#c8862a',
    mood: 'keen',
  },
  goldDragon: {
    kind: 'qilin',
    coat: '#f0b84a',
    belly: '#fff4d8',
    mane: '#e2573f',
    horn: '#fff3d0',
    iris: '#b03a48',
    mood: 'keen',
  },
  turtle: { kind: 'turtle', coat: '#8fb98a', belly: '#f6ecc6', iris: '#6a4a2a', mood: 'sweet' },
} satisfies Record<string, Beast>;

/**
 * The kind decides the build and the rest is colour: frost is a phoenix in blue. As with the
 * coats, pets that spread a bird inherit whatever they do not name.
 */
export const BIRDS = {
  crane: { kind: 'crane', main: '#fffdf8', tip: '#3b3a52', crest: '#e0433c', iris: '#8a5a20' },
  phoenix: { kind: 'phoenix', main: '#e8503c', tip: '#f6a13a', crest: '#ffd56a', iris: '#3f9f8a' },
  frost: { kind: 'phoenix', main: '#7fb6ea', tip: '#5a62cc', crest: '#e3f4ff', iris: '#5a62cc' },
} satisfies Record<string, Bird>;

/**
 * Plan and actions belong together, since the actions move bones that the plan has to provide. The
 * default size of 1.1 applies to 20003 and 20008, which name none.
 */
const onFourLegs = (beast: Beast, size = 1.1) =>
  new Figure(rear => quadruped(beast, rear), QUADRUPED_ACTIONS, size);
const flying = (bird: Bird, size: number) => new Figure(rear => birdPlan(bird, rear), BIRD_ACTIONS, size);
/**
 * Takes the same type as the four-legged helper, so the helper and not the coat's kind makes the
 * dragon: jadeDragon and goldDragon are both of kind 'qilin', and would walk on four legs if
 * passed to onFourLegs.
 */
const coiling = (beast: Beast, size: number) => new Figure(rear => dragon(beast, rear), DRAGON_ACTIONS, size);
/**
 * Monkeys, pandas and rabbits share this plan and its actions; the kind within the sitter tells
 * them apart.
 */
const sitting = (sitter: Sitter, size: number) =>
  new Figure(rear => sitterPlan(sitter, rear), SITTER_ACTIONS, size);
/**
 * The size is fixed, so both koi are equally large.
 */
const swimming = (koi: Koi) => new Figure(rear => koiPlan(koi, rear), KOI_ACTIONS, 0.85);

/**
 * The record type requires a figure for every pet in the cast, so a new id there fails the type
 * check until it is added here. In the entries that spread a coat, the overrides stand after it,
 * since the later value wins. Thus 20016 takes the qilin's scales, belly and mood but its own
 * coat, mane, iris and hoof. Both turtles call their plan directly because it takes a third
 * argument, a colour, which onFourLegs has no room for.
 */
export const PET_FIGURES: Record<IdOf<typeof PETS>, Figure> = {
  20001: onFourLegs(COATS.fox, 1),
  20002: sitting(
    {
      kind: 'monkey',
      coat: '#c9813f',
      limbs: '#c9813f',
      belly: '#fbe3c4',
      iris: '#a35a2c',
      hoop: '#f2c14e',
      scarf: '#d8433c',
    },
    1.25,
  ),
  20003: onFourLegs(COATS.wolf),
  20004: sitting(
    { kind: 'panda', coat: '#fbf8f2', limbs: '#3a3446', belly: '#ffffff', iris: '#4a7a3a', scarf: '#5fa05a' },
    1.3,
  ),
  20005: new Figure(rear => turtle(COATS.turtle, rear, '#3f7f86'), QUADRUPED_ACTIONS, 1.1),
  20006: onFourLegs(COATS.whiteTiger, 1.2),
  20007: flying(BIRDS.phoenix, 1.05),
  20008: onFourLegs(COATS.nineTails),
  20009: onFourLegs(COATS.qilin, 1.2),
  20010: coiling(COATS.jadeDragon, 1.2),
  20011: sitting(
    {
      kind: 'rabbit',
      coat: '#fbd3c4',
      limbs: '#fff1ea',
      belly: '#fffaf6',
      iris: '#8a4a9a',
      scarf: '#4fa37a',
    },
    1.15,
  ),
  20012: onFourLegs({ ...COATS.fox, coat: '#a9d6f2', iris: '#5a62cc', sock: '#4a6fb0', mark: '#ffffff' }, 1),
  20013: flying({ ...BIRDS.crane, tip: '#e8688a', crest: '#f2a13c' }, 1),
  20014: onFourLegs(
    { ...COATS.wolf, coat: '#7a55c0', belly: '#e9dcff', sock: '#33285c', mark: '#ffe066' },
    1.2,
  ),
  20015: sitting(
    {
      kind: 'monkey',
      coat: '#eef3f8',
      limbs: '#cfdcea',
      belly: '#f9d2c8',
      iris: '#d8a020',
      hoop: '#5f9bd8',
      scarf: '#2d5590',
      mark: '#d8323c',
    },
    1.4,
  ),
  20016: onFourLegs(
    { ...COATS.qilin, coat: '#d8483c', mane: '#ffc94a', iris: '#2f8f7a', hoof: '#3a2633' },
    1.2,
  ),
  20017: flying(
    { ...BIRDS.phoenix, main: '#3fb596', tip: '#2f6fc0', crest: '#ffe08a', iris: '#c8862a' },
    1.05,
  ),
  20018: onFourLegs(
    { ...COATS.tiger, coat: '#4a4a68', belly: '#c9c6dc', iris: '#f2c14e', mark: '#f2c14e' },
    1.25,
  ),
  20019: new Figure(
    rear =>
      turtle(
        { ...COATS.turtle, coat: '#56709e', belly: '#f0d590', iris: '#e0a020', mood: 'keen' },
        rear,
        '#33305c',
      ),
    QUADRUPED_ACTIONS,
    1.35,
  ),
  20020: coiling(
    { ...COATS.goldDragon, coat: '#c4364a', belly: '#ffdca0', mane: '#ffd04a', iris: '#f2b13c' },
    1.25,
  ),
};

/**
 * Complete for the spirits of the cast in the same way. They use the helpers of the pets at
 * smaller sizes, from 0.6 to 0.85 where pets have 1 to 1.4. The crane, the frost bird and the gold
 * dragon are taken unchanged, so recolouring one of those above recolours the spirit as well.
 */
export const SPIRIT_FIGURES: Record<IdOf<typeof SPIRITS>, Figure> = {
  5001: swimming({ main: '#fff4ea', spot: '#f0633c', fin: '#f58a5a', iris: '#3a62b0' }),
  5002: sitting(
    {
      kind: 'rabbit',
      coat: '#fbf7f4',
      limbs: '#fbf7f4',
      belly: '#ffffff',
      iris: '#d8435a',
      scarf: '#7c62c2',
      mark: '#f2c14e',
    },
    0.8,
  ),
  5003: flying(BIRDS.crane, 0.6),
  5004: swimming({ main: '#5a5878', spot: '#f0c15a', fin: '#e0a83c', iris: '#c8862a' }),
  5005: sitting(
    {
      kind: 'rabbit',
      coat: '#f8dc94',
      limbs: '#fff3d0',
      belly: '#fffaf0',
      iris: '#6a4ab0',
      scarf: '#2d5590',
      mark: '#5f9bd8',
    },
    0.8,
  ),
  5006: flying(BIRDS.frost, 0.6),
  5007: coiling(COATS.goldDragon, 0.68),
};
