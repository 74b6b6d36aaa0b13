import { type Actions, eachAction, varied } from '../movement/Action';
import { revalue } from '../movement/track';
import { PERSON_ACTIONS } from '../person/actions';
import { onJoints } from '../person/joints';
import { mannersOf, STRIKES, type Strike } from '../person/strikes';
import { Figure } from '../skeleton/Figure';
import type { Slot } from '../skeleton/Model';
import { limb } from '../skeleton/slots';
import { TRAILS } from './trails';
import { WEAPON_DRAWINGS, type Weapon, type WeaponKind } from './weapons';

/** How each weapon leans in the hand at rest, in degrees, and how its own bearer strikes with it. */
const HANDLING: Record<WeaponKind, { lean: number; strike: Strike }> = {
  sword: { lean: 0, strike: 'cut' },
  saber: { lean: 0, strike: 'cleave' },
  fan: { lean: 26, strike: 'waft' },
  whisk: { lean: 14, strike: 'lash' },
  parasol: { lean: 10, strike: 'twirl' },
  spear: { lean: 12, strike: 'thrust' },
  staff: { lean: 12, strike: 'conjure' },
  flute: { lean: -6, strike: 'play' },
  bow: { lean: 10, strike: 'shoot' },
};

/** Their trails lie behind the weapon; all others leave it. */
const ARCS: Strike[] = ['cut', 'cleave', 'lash'];

export const strikeOf = ({ kind }: Weapon) => HANDLING[kind].strike;

export function weaponSlots(weapon: Weapon, strike: Strike): Slot[] {
  const held = limb('weapon', pen => WEAPON_DRAWINGS[weapon.kind](pen, weapon));
  const trail = { ...limb('trail', pen => TRAILS[strike](pen, weapon.glow ?? '#8fdcff')), hidden: true };
  return ARCS.includes(strike) ? [trail, held] : [held, trail];
}

/** The actions with the weapon leaning its own way while it is only carried. */
export const holding = ({ kind }: Weapon, actions: Actions) =>
  eachAction(actions, (action, name) => {
    if (name !== 'stand' && name !== 'move') return action;
    return varied(action, {
      weapon: { w: revalue(action.bones.weapon.w ?? 0, angle => angle + HANDLING[kind].lean) },
    });
  });

/**
 * A player's weapon, on the joints of every body. It has its own manner, which battles play with the body's; in the
 * plain strike it follows the arm's cut.
 */
export function weaponFigure(weapon: Weapon): Figure {
  const strike = strikeOf(weapon);
  const { bones, rear, alpha } = STRIKES[strike];
  const catt = { ...varied(PERSON_ACTIONS.catt, { weapon: bones.weapon, trail: bones.trail }), rear, alpha };
  return new Figure(fromBehind => onJoints(weaponSlots(weapon, strike), fromBehind), {
    ...holding(weapon, { ...PERSON_ACTIONS, catt }),
    ...mannersOf(catt, strike === 'cut' ? [] : [strike]),
  });
}
