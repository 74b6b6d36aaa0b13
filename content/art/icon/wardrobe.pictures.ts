/*
 * Draws item icons from the same figures and gear that the looks themselves use. Clothes, spirits,
 * mounts and wings are posed still, measured by `roomOf` and fitted upright; weapons are drawn
 * alone, measured by their pen and set aslant. Both ways end in `fitted`, which centres and scales
 * the drawing, and `icon` puts a pale glow behind it.
 */
import { CLOTHES, MOUNTS, SPIRITS, WEAPONS, WINGS } from '../figure/cast';
import { type Box, emptyBox, union } from '../figure/drawing/bounds';
import { drawn } from '../figure/drawing/Pen';
import { drawLoneWeapon, type Weapon } from '../figure/gear/weapons';
import { wingFigure } from '../figure/gear/wings';
import { SPIRIT_FIGURES } from '../figure/looks/beasts';
import { CLOTHES_LOOKS } from '../figure/looks/clothes';
import { WEAPON_LOOKS, WING_LOOKS } from '../figure/looks/gear';
import { MOUNT_FIGURES } from '../figure/looks/mounts';
import { personFigure } from '../figure/person/person';
import type { Figure } from '../figure/skeleton/Figure';
import { still } from '../figure/skeleton/still';
import { radial } from '../pen/paint';
import { circle, d, place, scaled } from '../pen/svg';
import { type Picture, picture } from '../picture';
import { iconSize, itemPath } from './paint';

export const about = 'Items that unlock a look show that look: clothes, spirits, mounts, wings and weapons';

/** About the room that a standing figure takes; the turn of its limbs is left out. */
function roomOf({ front: { plan } }: Figure): Box {
  // Measures just the first picture of a slot, and skips hidden, blended and empty ones, which
  // would stretch the box.
  const boxes = plan.slots
    .filter(slot => !slot.hidden && !slot.blend && !slot.pictures[0].pen.empty)
    .map(
      ({ bone, pictures: [{ pen, local, mirrored, scale = 1, about: [aboutX, aboutY] = [0, 0] }] }): Box => {
        const joint = local ? plan.rig[bone] : { x: 0, y: 0 };
        // Mirroring flips x around the `about` point, so the edges may swap: 10 and 30 around 0
        // become -10 and -30. Hence the min and max below, which y does not need.
        const xs = [pen.left, pen.left + pen.width].map(
          x => joint.x + aboutX + (x - aboutX) * (mirrored ? -scale : scale),
        );
        const ys = [pen.top, pen.top + pen.height].map(y => joint.y + aboutY + (y - aboutY) * scale);
        return { left: Math.min(...xs), right: Math.max(...xs), top: ys[0], bottom: ys[1] };
      },
    );
  return boxes.reduce(union, emptyBox());
}

/** A drawing with the middle of its box in the middle of the icon, its longer side so long. */
function fitted(body: string, { left, top, right, bottom }: Box, length: number, turn = 0): string {
  const size = scaled(length / Math.max(right - left, bottom - top));
  // The transform applies from right to left: the box's middle moves to the origin, then comes the
  // scale, then the turn. Turning first would swing the drawing off centre.
  return place(
    48,
    48,
    body,
    d`rotate(${turn}) ${size} translate(${-(left + right) / 2} ${-(top + bottom) / 2})`,
  );
}

function standing(...figures: Figure[]): string {
  const pieces = figures.map(figure => still(figure.front)).join('');
  // Several figures share one box, so a mount's head stays in place on its body. The reduce has no
  // start value and needs at least one figure.
  return fitted(pieces, figures.map(roomOf).reduce(union), 88);
}

function aslant(weapon: Weapon): string {
  const pen = drawn(pen => drawLoneWeapon(pen, weapon));
  const box = { left: pen.left, top: pen.top, right: pen.left + pen.width, bottom: pen.top + pen.height };
  // A slender weapon may be longer, since at 45 degrees it takes less room: 20 by 100 is scaled to
  // 21.6 by 108 and spans about 92 of the icon's 96 units.
  return fitted(pen.inner('weapon'), box, pen.height > 3 * pen.width ? 108 : 84, 45);
}

const icon = (id: number, draw: () => string) =>
  picture(
    itemPath(id),
    iconSize,
    () =>
      circle(
        48,
        48,
        46,
        radial([
          ['#FFF6D8', 0.45],
          ['#FFF6D8', 0],
        ]),
      ) + draw(),
  );

/**
 * The id is both the item's icon number and the key into the table of looks, so a new one in a
 * cast list needs its look there too.
 */
export const pictures: Picture[] = [
  ...CLOTHES.map(({ id }) => icon(id, () => standing(personFigure({ look: CLOTHES_LOOKS[id] })))),
  ...SPIRITS.map(({ id }) => icon(id, () => standing(SPIRIT_FIGURES[id]))),
  ...MOUNTS.map(({ id }) => icon(id, () => standing(MOUNT_FIGURES[id].body, MOUNT_FIGURES[id].head))),
  ...WINGS.map(({ id }) => icon(id, () => standing(wingFigure(WING_LOOKS[id])))),
  ...WEAPONS.map(({ id }) => icon(id, () => aslant(WEAPON_LOOKS[id]))),
];
