/*
 * Holds one drawing function for each kind of weapon, chosen by its kind. Negative heights lie
 * above the fist and positive ones below. Within a function the order of calls is the order of
 * layers: light first, then the main shapes, then the fittings that hide their joints. Colours
 * left out of a weapon fall back to ones that suit its kind. A held weapon is drawn straight from
 * the table, while a lone one first gets the piece of grip that a hand would cover.
 */
import { band } from '../drawing/band';
import { dark, INK, light, lineOf, mix } from '../drawing/colour';
import { GOLD, gem, halo, petals, rod, shaded, steel, tassel } from '../drawing/ornaments';
import type { Pen } from '../drawing/Pen';
import { ellipse, loop, open, polar, polygon, rows, straight } from '../drawing/points';

/** Weapons are drawn around the fist, pointing up. They lie over their bearer, so the grip leaves a gap for the fingers. */

export type WeaponKind =
  'sword' | 'saber' | 'spear' | 'staff' | 'fan' | 'flute' | 'bow' | 'whisk' | 'parasol';

/**
 * Only the kind is required. A colour that its kind does not use is ignored, and the fallback for
 * the same field differs from kind to kind.
 */
export interface Weapon {
  kind: WeaponKind;
  /**
   * Read by sword, saber and spear.
   */
  blade?: string;
  wood?: string;
  /**
   * Read by sword, staff, bow and whisk; for the staff it is the large orb in the crook.
   */
  gem?: string;
  /**
   * The leaf's painting on a fan, the hair of a whisk, the cover of a parasol.
   */
  silk?: string;
  /** Colour of the light around it. */
  glow?: string;
}

const EDGE = 2.4;
const JADE = '#57cfae';
const CINNABAR = '#d8434a';

/**
 * Draws nothing for a weapon without a glow. It has to be called before the shape it surrounds, or
 * the light would lie over it.
 */
function aura(pen: Pen, { glow }: Weapon, shape: string): void {
  if (glow) halo(pen, shape, glow, 15);
}

/** A shaft between two heights, but for the place of the fist. */
const shaft = (top: number, bottom: number) => `M0 ${top}L0 -9M0 9L0 ${bottom}`;

/** The ribs of a fan spread over these angles. */
const RIBS = Array.from({ length: 11 }, (_, i) => -154 + i * 12.25);
/**
 * Distances are measured from the fan's pivot. The last of the 11 ribs stands at -154 + 10 × 12.25
 * = -31.5 degrees, so the fan opens over 122.5 degrees.
 */
const rib = (angle: number, from: number, to: number) => straight([polar(angle, from), polar(angle, to)]);

export const WEAPON_DRAWINGS: Record<WeaponKind, (pen: Pen, weapon: Weapon) => void> = {
  sword(pen, weapon) {
    const blade = weapon.blade ?? '#b9d3e8';
    const shape = loop('*-5.4 -16, -5.6 -60, -5 -98, *0 -118, 5 -98, 5.6 -60, *5.4 -16');
    aura(pen, weapon, shape);
    pen.form(shape, steel(blade, [-6, 0], [6, 0]), EDGE, () => {
      pen.ink('0 -112, 0 -64, 0 -18', 1.8, dark(blade, 0.45), 'both', 0.7);
      pen.ink('-3 -104, -3.4 -62, -3.2 -24', 1.8, '#fff', 'both', 0.9);
      for (const y of [-30, -40, -50])
        pen.stroke(open(`-1.5 ${y}, 1.5 ${y - 3}, -1 ${y - 6}`), dark(blade, 0.4), 1.1, 0.8);
    });

    // The guard reaches from -24 to -9 and is drawn after the blade, so it covers the blade's foot
    // at -16.
    pen.form(
      loop('*0 -24, 6 -19, 15 -21, *19 -15, 13 -10, 4 -9, -4 -9, -13 -10, *-19 -15, -15 -21, -6 -19'),
      shaded(GOLD, [0, -24], [0, -8]),
      EDGE,
    );
    gem(pen, [0, -15], 3.8, weapon.gem ?? JADE);
    // Starts at 8, below the guard's end at -9; the space between is where the fingers show. The
    // pommel overlaps its lower end at 17.
    pen.form(loop('*-3.4 8, 3.4 8, *3.2 17, *-3.2 17'), weapon.wood ?? '#4c3450', EDGE);
    pen.form(ellipse(0, 19.5, 4.6), shaded(GOLD, [0, 15], [0, 28]), 2);
  },
  saber(pen, weapon) {
    const blade = weapon.blade ?? '#cfd6e4';
    const shape = loop('*-5 -14, -8 -50, -7 -86, *4 -116, 12 -92, 14 -62, *8 -14');
    aura(pen, weapon, shape);
    pen.form(shape, steel(blade, [-8, 0], [14, 0]), EDGE, () => {
      pen.ink('0 -106, -3 -60, 0 -18', 2.2, '#fff', 'both', 0.9);
      pen.ink('6 -98, 7.5 -60, 4 -16', 3, dark(blade, 0.4), 'both', 0.5);
      for (const y of [-34, -50, -66]) pen.stroke(ellipse(9.5, y, 2), lineOf(blade), 1.4);
    });

    // Spans -16.6 to -7.4 and so hides the foot of the blade at -14.
    pen.form(ellipse(1, -12, 13, 4.6), shaded(GOLD, [0, -17], [0, -8]), EDGE);
    pen.form(loop('*-3.6 8, 3.6 8, *5 20, *-2 20'), weapon.wood ?? '#7c2f33', EDGE);
    // The same ring in ink 5 wide and gold 2.6 wide leaves an outline of 1.2 inside and outside.
    pen.stroke(ellipse(2, 25, 4.4), INK, 5).stroke(ellipse(2, 25, 4.4), GOLD, 2.6);
  },
  spear(pen, weapon) {
    rod(pen, shaft(-92, 66), weapon.wood ?? '#7a2e38', 5.2);
    // The gold bands keep clear of the gap between -9 and 9, where they would lie across the hand.
    for (const y of [-62, -30, 40]) pen.stroke(`M0 ${y}L0 ${y + 5}`, GOLD, 5.2);
    const blade = weapon.blade ?? '#d4deec';
    const shape = loop('*-4.5 -96, -11 -110, -9.5 -126, *0 -152, 9.5 -126, 11 -110, *4.5 -96');
    aura(pen, weapon, shape);
    // The tassel hangs over the top of the shaft, which ends at -92. The blade comes after it, and
    // the gold collar at -96 then covers the place where both meet.
    pen.form(
      loop('*-4 -96, *-10 -84, *-7 -80, *-11 -72, *-4 -74, *0 -66, *4 -74, *11 -72, *7 -80, *10 -84, *4 -96'),
      CINNABAR,
      2,
    );
    pen.form(shape, steel(blade, [-10, 0], [10, 0]), EDGE, () => {
      pen.ink('0 -144, 0 -120, 0 -98', 1.8, dark(blade, 0.4)).ink('-3 -130, -4.6 -118, -3.6 -104', 2, '#fff');
    });
    pen.form(ellipse(0, -96, 5.6, 4), GOLD, 1.8);
    pen.form(loop('*-3.6 64, 3.6 64, *0 78'), GOLD, 2);
  },
  staff(pen, weapon) {
    const crook = 'M-5 -88C-30 -96 -26 -132 2 -134C24 -134 30 -110 14 -102';
    const orb = weapon.gem ?? '#58d3c0';
    rod(pen, shaft(-86, 64), weapon.wood ?? '#6a4a38', 5.6);
    aura(pen, weapon, crook);
    rod(pen, crook, GOLD, 6.4);
    // The upper knob, at -87, hides the seam between the shaft's end at -86 and the crook's start
    // at -88.
    pen.form(ellipse(0, -87, 7, 5), GOLD, 2).form(ellipse(0, 66, 4.6), GOLD, 2);
    pen.glow(0, -114, 20, 20, light(orb, 0.4), 0.8);
    gem(pen, [0, -114], 9.5, orb);
    // A pendant from the crook's tip at 14 -102: the cord ends at -94, the bead fills about -93.6
    // to -86.4, and the red strand goes on from -86.
    pen.stroke('M14 -102L15 -94', GOLD, 2).stroke('M15 -86L15 -74', CINNABAR, 2.4);
    gem(pen, [15, -90], 3.6, CINNABAR);
  },
  fan(pen, weapon) {
    const { silk = '#4c9c90', wood = '#8b5a3a' } = weapon;
    // Follows the outer rim at 64 and comes back along the inner one at 26. Without the reversal
    // the outline would cross itself.
    const leaf = polygon([
      ...RIBS.map(angle => polar(angle, 64)),
      ...RIBS.toReversed().map(angle => polar(angle, 26)),
    ]);
    aura(pen, weapon, leaf);
    // These sticks end at 30, four units under the leaf, so no gap shows at its inner rim at 26.
    for (const angle of RIBS) pen.stroke(rib(angle, 10, 30), INK, 4.4).stroke(rib(angle, 10, 30), wood, 2.2);
    pen.form(
      leaf,
      { from: [0, -64], to: [0, -20], stops: ['#f8f4e9', '#f4f1e6', mix('#f4f1e6', silk, 0.25)] },
      EDGE,
      () => {
        pen.fill(
          loop('-60 -18, -44 -34, -30 -28, -16 -42, -2 -30, 14 -40, 30 -28, 50 -34, 60 -10, 0 0'),
          silk,
          0.5,
        );
        pen.fill(loop('-60 -10, -36 -26, -16 -22, 6 -32, 26 -22, 60 -14, 0 4'), dark(silk, 0.3), 0.55);
        pen.fill(ellipse(18, -50, 5), '#e2564f', 0.9);
        // Folds alternate between white and faint ink. With 11 ribs, the first and the last are
        // both white.
        for (const [i, angle] of RIBS.entries())
          pen.stroke(rib(angle, 0, 66), i % 2 ? INK : '#fff', 1.3, i % 2 ? 0.22 : 0.5);
      },
    );
    // Both guard sticks are joined into one path, so a single call draws them.
    rod(pen, rib(RIBS[0], 10, 66) + rib(RIBS[10], 10, 66), wood, 3.2);
    tassel(pen, [0, 9], 18, CINNABAR);
  },
  flute(pen, weapon) {
    aura(pen, weapon, shaft(-74, 34));
    rod(pen, shaft(-74, 34), weapon.wood ?? '#7fb07a', 7);
    for (const y of [-66, -18, 26]) pen.stroke(`M-3.4 ${y}L3.4 ${y}`, GOLD, 3.4);
    for (const y of [-56, -48, -40, -32]) pen.fill(ellipse(0.6, y, 1.7), INK);
    tassel(pen, [0, 34], 24, CINNABAR);
  },
  bow(pen, weapon) {
    // Two separate curves that stop at -9 and 9, leaving the grip open. The string is drawn before
    // them and passes beneath.
    const limbs = 'M-8 -74C-18 -66 -6 -52 2 -40C8 -30 7 -18 4 -9M4 9C7 18 8 30 2 40C-6 52 -18 66 -8 74';
    aura(pen, weapon, limbs);
    pen.stroke('M-9 -73L-9 73', INK, 2.2, 0.8).stroke('M-9 -73L-9 73', '#f7f2df', 1.2);
    rod(pen, limbs, weapon.wood ?? '#a8473a', 7);
    for (const y of [-40, 40]) {
      // The factor puts the second knob on the limb's tip: 40 × 1.85 = 74.
      pen
        .form(ellipse(2, y, 6.4, 5), shaded(GOLD, [0, y - 5], [0, y + 5]), 2)
        .form(ellipse(-8, y * 1.85, 4), GOLD, 2);
      gem(pen, [2, y], 2.6, weapon.gem ?? JADE);
    }
  },
  whisk(pen, weapon) {
    const hair = weapon.silk ?? '#f4f1ea';
    const shape = loop(
      '*-4 -52, -20 -66, -30 -50, -36 -22, *-34 4, -26 -8, *-24 10, -17 -14, *-14 4, -8 -24, 4 -50, *4 -56',
    );
    pen.form(
      shape,
      { from: [0, -64], to: [-30, 8], stops: [light(hair, 0.5), hair, dark(hair, 0.2)] },
      EDGE,
      () => {
        for (const line of ['-2 -54, -22 -54, -31 -10', '0 -54, -15 -50, -24 -6', '0 -52, -8 -44, -15 -10'])
          pen.ink(line, 1.6, lineOf(hair, 0.3));
      },
    );
    // The handle follows the hair so that it lies over it, and the gold bead at -54 then covers
    // its upper end.
    rod(pen, shaft(-52, 28), weapon.wood ?? '#7a4a34', 4.8);
    gem(pen, [0, -54], 5.4, GOLD);
    gem(pen, [0, 30], 4, weapon.gem ?? JADE);
  },
  parasol(pen, weapon) {
    const colour = weapon.silk ?? '#e46a72';
    const shape = loop(
      '*-58 -82, -40 -104, 0 -118, 40 -104, *58 -82, 44 -86, *30 -78, 15 -84, *0 -77, -15 -84, *-30 -78, -44 -86',
    );
    aura(pen, weapon, shape);
    rod(pen, shaft(-84, 34), weapon.wood ?? '#8b5a3a', 4);
    pen.form(
      shape,
      { from: [-50, -110], to: [50, -80], stops: [light(colour, 0.45), colour, dark(colour, 0.28)] },
      EDGE,
      () => {
        // The ribs spread from nearly one point at the top to the hem: x = 30 gives '1.5 -118, 21
        // -104, 30 -78', which ends at a point of the scallops.
        for (const x of [-30, 0, 30])
          pen.ink(`${x * 0.05} -118, ${x * 0.7} -104, ${x} -78`, 1.6, lineOf(colour, 0.35));
        for (const [x, y] of rows('-34 -92, -12 -102, 14 -92, 36 -96'))
          pen.fill(petals([x, y], 3, 2).join(''), '#fff', 0.85);
        band(pen, '-58 -84, -44 -88, -30 -81, -15 -87, 0 -80, 15 -87, 30 -81, 44 -88, 58 -84', 3, '#f6dd9a', {
          edge: false,
        });
      },
    );
    pen.form(ellipse(0, -119, 3.6, 4.4), GOLD, 2);
  },
};

/** A weapon that nobody holds has its whole grip. */
export function drawLoneWeapon(pen: Pen, weapon: Weapon): void {
  // One unit longer at each end than the gap in a shaft, so no slit shows. It goes first, and the
  // weapon's own parts lie over its ends.
  rod(pen, 'M0 -10L0 10', weapon.wood ?? '#5c3c48', 5.6);
  WEAPON_DRAWINGS[weapon.kind](pen, weapon);
}
