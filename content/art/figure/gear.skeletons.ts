/*
 * Turns the looks of weapons and wings into skeleton sources. Each id's look becomes one figure,
 * from which the map files and a show file are made; a weapon gets a second show file, where it
 * hovers alone. The lists are joined when the module loads.
 */
import { type IdOf, WEAPONS, WINGS } from './cast';
import { drawn } from './drawing/Pen';
import { drawLoneWeapon, type Weapon } from './gear/weapons';
import { weaponFigure } from './gear/wielding';
import { wingFigure } from './gear/wings';
import { WEAPON_LOOKS, WING_LOOKS } from './looks/gear';
import { rigOf } from './movement/Movement';
import { revalue } from './movement/track';
import { Figure } from './skeleton/Figure';
import { FILES, mapTemplates, showTemplate } from './skeleton/templates';
import type { SkeletonSource } from './source';

export const about = 'Weapons and wings of players, which move in step with every body';

/** A weapon shown alone hovers aslant where a figure's chest would be. */
function displayed(weapon: Weapon): Figure {
  const pen = drawn(pen => drawLoneWeapon(pen, weapon));
  const middle = pen.top + pen.height / 2;
  const slots = [{ name: 'weapon', bone: 'weapon', pictures: [{ name: 'weapon', pen }] }];
  // Brings the longer side to 250: a picture 125 high is doubled.
  const size = 250 / Math.max(pen.width, pen.height);
  // The lift is divided by the size so that, once enlarged, it comes to 160 for long and short
  // weapons alike. Equal first and last keys close the loop.
  const hover = revalue('0 0, 30 -7, 60 0', y => y - middle - 160 / size);
  const stand = { length: 60, loop: true, bones: { weapon: { y: hover, r: '0 22, 30 25, 60 22' } } };
  return new Figure(() => ({ slots, rig: rigOf({ weapon: `0 ${middle} root` }) }), { stand }, size);
}

function weaponTemplates(id: IdOf<typeof WEAPONS>): SkeletonSource[] {
  const figure = weaponFigure(WEAPON_LOOKS[id]);
  return [
    ...mapTemplates(figure, { prefix: 'weapon/weapon_', id, files: FILES.body, atlas: 'weapons' }),
    showTemplate(`weapon_${id}`, figure),
    showTemplate(id, displayed(WEAPON_LOOKS[id])),
  ];
}

/**
 * Each pair of wings has an atlas of its own, while weapons share one and so must share one
 * density.
 */
function wingTemplates(id: IdOf<typeof WINGS>): SkeletonSource[] {
  const figure = wingFigure(WING_LOOKS[id]);
  return [
    ...mapTemplates(figure, { prefix: 'wing/wing_', id, files: FILES.wing, atlas: `wing_${id}` }),
    showTemplate(`wing_${id}`, figure),
  ];
}

export const skeletons: SkeletonSource[] = [
  ...WEAPONS.flatMap(({ id }) => weaponTemplates(id)),
  ...WINGS.flatMap(({ id }) => wingTemplates(id)),
];
