import type { Weapon } from '../gear/weapons';
import { holding, strikeOf, weaponSlots } from '../gear/wielding';
import { eachAction, varied } from '../movement/Action';
import { Figure } from '../skeleton/Figure';
import type { Slot } from '../skeleton/Model';
import { PERSON_ACTIONS, RIDER_ACTIONS } from './actions';
import { onJoints } from './joints';
import type { Look } from './Look';
import { bodySlots, headSizeOf } from './layers';
import { STANCES } from './stances';
import { mannersOf, STRIKES } from './strikes';

/** Somebody with a bearing and a weapon of their own. */
export interface Character {
  look: Look;
  weapon?: Weapon;
  stance?: keyof typeof STANCES;
  size?: number;
  /** Holds whatever weapon the game lays over the figure. */
  isPlayer?: boolean;
}

const WEAPON_ARM = ['handN', 'foreN', 'scarfN', 'weapon', 'trail'];

/** Seen from behind, the body hides a bow or a flute that is held before it. */
const weaponArmFirst = (slots: Slot[]) => [
  ...slots.filter(({ name }) => WEAPON_ARM.includes(name)),
  ...slots.filter(({ name }) => !WEAPON_ARM.includes(name)),
];

export function personFigure({ look, weapon, stance = 'plain', size, isPlayer }: Character): Figure {
  const strike = weapon ? strikeOf(weapon) : 'cut';
  const actions = { ...PERSON_ACTIONS, stand: STANCES[stance], catt: STRIKES[strike] };
  const plan = (rear: boolean) => {
    const slots = [
      ...bodySlots(look, { rear, seated: false }),
      ...(weapon ? weaponSlots(weapon, strike) : []),
    ];
    const heldAhead = rear && (strike === 'shoot' || strike === 'play');
    return onJoints(heldAhead ? weaponArmFirst(slots) : slots, rear, headSizeOf(look));
  };
  const manners = isPlayer ? mannersOf(actions.catt) : {};
  return new Figure(plan, { ...(weapon ? holding(weapon, actions) : actions), ...manners }, size);
}

/** `aside` moves the rider along the seat. */
export function riderFigure(look: Look, aside = 0): Figure {
  const plan = (rear: boolean) => onJoints(bodySlots(look, { rear, seated: true }), rear, headSizeOf(look));
  const actions = eachAction(RIDER_ACTIONS, action =>
    varied(action, { root: { ...action.bones.root, x: aside } }),
  );
  return new Figure(plan, { ...actions, ...mannersOf(actions.catt) });
}

/** Sits with crossed legs under the robe, hands in the lap and eyes closed. */
export function meditatingFigure(look: Look): Figure {
  const slots = bodySlots(look, { rear: false, seated: true }).filter(({ name }) => !name.startsWith('shin'));
  const stand = varied(
    { ...RIDER_ACTIONS.stand, face: '0 blink' },
    { root: {}, head: {}, chest: {}, armN: { r: -6 }, foreN: { r: -58 }, armF: { r: 8 }, foreF: { r: 60 } },
  );
  return new Figure(() => onJoints(slots, false, headSizeOf(look)), { stand });
}
