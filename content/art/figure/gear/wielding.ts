import { type Actions, eachAction, varied } from '../movement/Action';
import { revalue } from '../movement/track';
import { PERSON_ACTIONS } from '../person/actions';
import { onJoints } from '../person/joints';
import type { Strike } from '../person/strikes';
import { Figure } from '../skeleton/Figure';
import type { Slot } from '../skeleton/Model';
import { limb } from '../skeleton/slots';
import { TRAILS } from './trails';
import { WEAPON_DRAWINGS, type Weapon, type WeaponKind } from './weapons';

/** How each weapon leans in the hand at rest, in degrees, and how its own bearer strikes with it. */
const HANDLING: Record<WeaponKind, { lean: number; strike: Strike }> = {
  sword: { lean: 0, strike: 'cut' },
  saber: { lean: 0, strike: 'cut' },
  fan: { lean: 26, strike: 'cut' },
  whisk: { lean: 14, strike: 'cut' },
  parasol: { lean: 10, strike: 'cut' },
  spear: { lean: 12, strike: 'thrust' },
  staff: { lean: 12, strike: 'conjure' },
  flute: { lean: -6, strike: 'play' },
  bow: { lean: 10, strike: 'shoot' },
};

export const strikeOf = ({ kind }: Weapon) => HANDLING[kind].strike;

export function weaponSlots(weapon: Weapon, strike: Strike): Slot[] {
  const held = limb('weapon', pen => WEAPON_DRAWINGS[weapon.kind](pen, weapon));
  const trail = { ...limb('trail', pen => TRAILS[strike](pen, weapon.glow ?? '#8fdcff')), hidden: true };
  return strike === 'cut' ? [trail, held] : [held, trail];
}

/** The actions with the weapon leaning its own way while it is only carried. */
export const holding = ({ kind }: Weapon, actions: Actions) =>
  eachAction(actions, (action, name) => {
    if (name !== 'stand' && name !== 'move') return action;
    return varied(action, {
      weapon: { w: revalue(action.bones.weapon.w ?? 0, angle => angle + HANDLING[kind].lean) },
    });
  });

/** A player's weapon, on the joints of every body. The body doesn't know what it holds, so every kind is swung. */
export const weaponFigure = (weapon: Weapon) =>
  new Figure(rear => onJoints(weaponSlots(weapon, 'cut'), rear), holding(weapon, PERSON_ACTIONS));
