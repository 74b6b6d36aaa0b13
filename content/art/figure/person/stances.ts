import { type BoneTracks, varied } from '../movement/Action';
import { PERSON_ACTIONS } from './actions';

const { stand } = PERSON_ACTIONS;

/** A joint that rests at an angle and gives a little with every breath. */
const breathing = (angle: number, give: number): BoneTracks => ({
  r: `0 ${angle}, 24 ${angle + give}, 48 ${angle}`,
});

/** Ways to stand for those who carry their own weapon. Players all stand plain, since their gear is drawn apart. */
export const STANCES = {
  plain: stand,
  proud: varied(stand, {
    armN: breathing(42, 3),
    foreN: breathing(-64, 3),
    armF: breathing(-44, -3),
    foreF: breathing(84, 4),
    legN: { gx: -7 },
    legF: { gx: 6 },
    weapon: { w: '0 -24, 26 -20, 48 -24' },
  }),
  gentle: varied(stand, {
    armN: breathing(10, 3),
    foreN: breathing(-52, -4),
    armF: breathing(-14, -3),
    foreF: breathing(58, 4),
    head: { r: '0 4, 30 7, 48 4', y: '0 0, 26 -0.8, 48 0' },
    weapon: { w: '0 -34, 26 -31, 48 -34' },
  }),
  ready: varied(stand, {
    hip: { y: '0 7, 24 10, 48 7', x: '0 2, 48 2' },
    chest: { r: '0 7, 26 5, 48 7', sy: '0 1, 22 1.022, 48 1' },
    head: { r: '0 -6, 30 -4, 48 -6' },
    armN: breathing(74, 4),
    foreN: breathing(-26, 4),
    armF: breathing(-52, -4),
    foreF: breathing(-22, 4),
    legN: { gx: -13 },
    legF: { gx: 13 },
    weapon: { w: '0 -44, 26 -39, 48 -44' },
  }),
};
