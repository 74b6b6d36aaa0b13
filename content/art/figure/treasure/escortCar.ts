/*
 * Draws a loaded cart and joins it to a four-legged beast in one figure, whose two actions are the
 * same rolling walk. The plan adds the cart's slots and bones to those of the beast. The flag
 * hangs on the cart's bone and so rocks with it, while the wheel hangs on the root and turns
 * without that rocking.
 */
import type { Beast } from '../beast/Beast';
import { QUADRUPED_ACTIONS, quadruped } from '../beast/quadruped';
import { band } from '../drawing/band';
import { BROAD_OUTLINE, dark, lineOf, OUTLINE } from '../drawing/colour';
import { GOLD, gem, rod, shaded } from '../drawing/ornaments';
import { drawn, type Pen } from '../drawing/Pen';
import { ellipse, loop, polygon, rows, shifted, straight, turned } from '../drawing/points';
import { pulse, spin } from '../effect/motions';
import { words } from '../effect/sprites';
import { varied } from '../movement/Action';
import { rigOf } from '../movement/Movement';
import { Figure } from '../skeleton/Figure';
import type { Plan } from '../skeleton/Model';
import { inOrder, limb } from '../skeleton/slots';

/** A beast that draws a cart of chests; more stars carry more of them. */
export interface EscortCar {
  beast: Beast;
  /** Colour of chests and flag. */
  colour: string;
  /**
   * At most three are drawn, since LOAD has three places.
   */
  chests: number;
}

const WOOD = '#9a6a43';
/** The places of the chests on the cart's bed, in the order of loading. */
const LOAD = rows('-34 -22, 30 -22, -2 -66');

function chestOfSilver(pen: Pen, [x, y]: number[], colour: string): void {
  const at = (shape: string) => shifted(shape, x, y);
  // The ends of the shading are in the pen's own units, so they must move with the chest as its
  // outline does.
  pen.form(
    loop(at('*-30 0, *-30 -30, -22 -43, 22 -43, *30 -30, *30 0')),
    shaded(colour, [x, y - 44], [x, y], 0.3),
    BROAD_OUTLINE,
    () => {
      for (const strap of ['-18 0, -18 -46', '18 0, 18 -46']) pen.stroke(straight(at(strap)), GOLD, 5);
      pen.stroke(straight(at('-30 -26, 30 -26')), lineOf(colour), 2.2);
    },
  );
  gem(pen, [x, y - 24], 5.5, GOLD);
}

function cart(pen: Pen, { colour, chests }: EscortCar): void {
  // Chests come before the bed, whose top edge at -26 then covers their bases at -22. The third,
  // at -66, rests on the lids of the first two, at -65.
  for (const place of LOAD.slice(0, chests)) chestOfSilver(pen, place, colour);
  pen.form(
    polygon('-74 -26, 70 -26, 66 -2, -70 -2'),
    shaded(WOOD, [0, -26], [0, 0], 0.3),
    BROAD_OUTLINE,
    () => band(pen, '-74 -14, 0 -14, 70 -14', 8, dark(colour, 0.3), { motif: 'meander', thread: GOLD }),
  );
}

function wheel(pen: Pen): void {
  // Four bars through the hub make eight spokes; the rim, drawn next, covers their ends at 32.
  rod(pen, [0, 45, 90, 135].map(angle => straight(turned('-32 0, 32 0', angle))).join(''), WOOD, 3.6);
  rod(pen, ellipse(0, 0, 34), dark(WOOD, 0.2), 7);
  gem(pen, [0, 0], 8, GOLD);
}

function flag(pen: Pen, colour: string): void {
  const cloth = loop('*0 -150, -40 -146, *-84 -128, -50 -108, *0 -84');
  pen.form(cloth, shaded(colour, [0, -150], [-60, -90], 0.2), OUTLINE, () => pen.stroke(cloth, GOLD, 7));
  const letter = drawn(pen => words('镖', 34, dark(colour, 0.5))(pen, '#fff3c4'));
  pen.stamp(letter, [-27, -122]);
  rod(pen, 'M0 0L0 -156', WOOD, 4.4);
  gem(pen, [0, -158], 5.5, GOLD);
}

/** The beast walks this far ahead of the middle of the whole. */
const AHEAD = 84;

export function escortFigure(car: EscortCar): Figure {
  const plan = (): Plan => {
    const beast = quadruped({ ...car.beast, saddle: car.colour }, false);
    // Later slots lie in front. The beast's tail is left out, and its face is taken from its place
    // and put last, so that the head stays before shaft and cart.
    const slots = [
      limb('flag', pen => flag(pen, car.colour)),
      ...beast.slots.filter(({ name }) => name !== 'tail' && name !== 'face'),
      limb('shaft', pen => rod(pen, 'M40 -10L156 -22', WOOD, 6), 'cart'),
      limb('cart', pen => cart(pen, car)),
      limb('wheel', wheel),
      ...inOrder(beast.slots, 'face'),
    ];
    // Joints are given in the whole figure, not from their parent: the flag at -212 -60 stands -66
    // -18 from the cart's joint.
    const rig = {
      ...beast.rig,
      ...rigOf({ cart: '-146 -42 root', flag: '-212 -60 cart', wheel: '-150 -38 root' }),
    };
    return { ...beast, slots, rig };
  };
  const { move } = QUADRUPED_ACTIONS;
  // Moving the root carries beast and cart together, so the cart's joint at -146 comes to -62. The
  // tracks take the length of move to keep step with the walk.
  const rolling = varied(move, {
    root: { x: AHEAD },
    cart: { r: pulse(move.length, -0.8, 0.8) },
    flag: { r: pulse(move.length, -5, -2), sx: pulse(move.length, 1, 0.92) },
    wheel: { r: spin(move.length) },
  });
  return new Figure(plan, { dartCar: rolling, mc: rolling }, 0.5);
}
