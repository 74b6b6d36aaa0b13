/*
 * Fits the person's animations to a big, heavy body. GIANT holds joints and feet but leaves out
 * the slots, so a monster's plan spreads it and adds its own drawings. GIANT_ACTIONS passes each
 * person action through varied with the tracks kept under its name, then through wincing.
 */
import { type Action, type ActionName, type Bones, eachAction, varied } from '../movement/Action';
import { rigOf } from '../movement/Movement';
import { PERSON_ACTIONS } from '../person/actions';
import type { Plan } from '../skeleton/Model';

/** Giants move as people do, on broader joints. */
export const GIANT = {
  rig: rigOf({
    hip: '3 -78 root',
    legF: '28 -70 hip',
    legN: '-24 -68 hip',
    chest: '3 -90 hip',
    armF: '54 -148 chest',
    foreF: '74 -112 armF',
    head: '16 -166 chest',
    armN: '-48 -148 chest',
    foreN: '-70 -112 armN',
    weapon: '-76 -66 foreN',
  }),
  feet: { legN: [-24, -2], legF: [28, -4] },
} satisfies Omit<Plan, 'slots'>;

const { stand, down } = PERSON_ACTIONS;

/**
 * The record type demands an entry for every action name. Spreading stand's chest and down's root
 * keeps their other tracks while sy and y are set here. The weapon swings of catt, satt and hit
 * start and end at -28, where stand starts, so the weapon does not jump between them; down leaves
 * it at -112.
 */
const HEAVIER: Record<ActionName, Bones> = {
  stand: {
    weapon: { w: '0 -28, 24 -24, 48 -28' },
    foreF: { r: '0 12, 24 16, 48 12' },
    chest: { ...stand.bones.chest, sy: '0 1, 22 1.035, 48 1' },
  },
  move: { weapon: { w: '0 -46, 8 -58, 16 -46' } },
  catt: { weapon: { w: '0 -28, 4 -58, 5.4 -14, 7 104, 11 116, 20 -28' } },
  satt: { weapon: { w: '0 -28, 6 -60, 10 12, 20 6, 28 -28' } },
  hit: { weapon: { w: '0 -28, 3 -60, 14 -28' } },
  down: {
    weapon: { w: '0 -28, 16 -120, 28 -112' },
    root: { ...down.bones.root, y: '0 0, 9 0, 16 -48, 19 -58, 22 -49, 28 -49' },
    armN: { r: '0 15, 4 70, 9 30, 15 44, 28 26' },
    armF: { r: '0 -16, 4 -66, 15 -40, 28 -22' },
  },
};

/** A monster has no face for pain: it shuts its eyes. */
export const wincing = (action: Action): Action => ({
  ...action,
  face: action.face?.replace(/hurt|faint/g, 'blink'),
});

export const GIANT_ACTIONS = eachAction(PERSON_ACTIONS, (action, name) =>
  wincing(varied(action, HEAVIER[name])),
);
