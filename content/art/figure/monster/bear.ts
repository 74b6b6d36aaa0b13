/*
 * Makes a bear out of the ogre by keeping its plan and swapping only the head. The plan is built
 * first, then its face slot is replaced by one that calls the head drawing below with the bear's
 * colours.
 */
import { dark, INK, light } from '../drawing/colour';
import type { Pen } from '../drawing/Pen';
import { ellipse, loop, rows } from '../drawing/points';
import type { Plan } from '../skeleton/Model';
import { type Glance, headSlot } from '../skeleton/slots';
import { embers, HEAVY, hide } from './features';
import { type Ogre, ogrePlan } from './ogre';

/**
 * Paints from back to front, so the order of the calls decides what covers what.
 */
function head(pen: Pen, { skin, eye }: Ogre, { rear, shut }: Glance): void {
  // Ears go first so that the skull overlaps their lower edge; the darker inside is left out from
  // behind.
  for (const [x, y] of rows('-30 -50, 36 -52'))
    pen.form(ellipse(x, y, 15), skin, HEAVY, () => rear || pen.fill(ellipse(x, y + 3, 8), dark(skin, 0.4)));
  // The shading heights -58 and 24 match the top and bottom points of this outline, so move them
  // together.
  pen.form(
    loop(
      '-34 -40, -10 -58, 18 -58, 40 -40, 46 -18, *56 -6, 44 -2, *50 12, 30 14, 8 24, -16 16, *-44 14, -36 0, *-50 -8, -40 -20',
    ),
    hide(skin, -58, 24),
    HEAVY,
  );
  // From behind, the ears and skull are the whole head.
  if (rear) return;
  embers(pen, { x: 4, y: -22, gap: 36, colour: eye, shut });
  // Brows follow the eyes so that the glow cannot cover them. Both drop towards the middle, from
  // -38 to -26, which gives the scowl.
  pen
    .ink('-28 -38, -14 -33, -2 -26', 5.6, dark(skin, 0.55))
    .ink('38 -38, 27 -33, 16 -26', 5.2, dark(skin, 0.55));
  pen.form(loop('-12 4, -8 -12, 8 -17, 24 -12, 29 4, 22 17, 8 20, -6 17'), light(skin, 0.5), 2.6);
  pen.form(loop('*-1 -12, 9 -15, *19 -12, 15 -4, 9 -1, 3 -4'), INK, 1.6, () =>
    pen.fill(ellipse(6, -10, 2.6, 1.6), '#fff', 0.7),
  );
  pen.form(loop('*-6 5, 9 3, *24 5, 18 14, 9 16, 0 14'), '#5b1d2a', 2.2);
  // Fangs come after the mouth to lie on top of it: for 19 the base runs from 15 to 23 and the
  // point reaches 14.
  for (const x of [-1, 19]) pen.form(loop(`*${x - 4} 4, *${x} 14, *${x + 4} 4`), '#fffaf0', 1.8);
}

/** A bear that has learned to stand up and to wield a club. */
export function bearPlan(bear: Ogre, rear: boolean): Plan {
  const plan = ogrePlan(bear, rear);
  const face = headSlot(rear, (pen, glance) => head(pen, bear, glance));
  // Matching by name keeps the face at its old place among the slots; without a slot called 'face'
  // the ogre's plan would pass through unchanged.
  return { ...plan, slots: plan.slots.map(slot => (slot.name === 'face' ? face : slot)) };
}
