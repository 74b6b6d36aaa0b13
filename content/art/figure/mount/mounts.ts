import type { Beast } from '../beast/Beast';
import { BIRD_ACTIONS, type Bird, birdPlan } from '../beast/bird';
import { QUADRUPED_ACTIONS, quadruped } from '../beast/quadruped';
import type { Pen } from '../drawing/Pen';
import { rows } from '../drawing/points';
import { beating } from '../gear/wings';
import { type ActionName, type Actions, type BoneTracks, eachAction, varied } from '../movement/Action';
import { rigOf } from '../movement/Movement';
import { revalue } from '../movement/track';
import { PERSON_ACTIONS, SEAT } from '../person/actions';
import { Figure } from '../skeleton/Figure';
import type { Plan, Slot } from '../skeleton/Model';
import { inPlace, limb, resized } from '../skeleton/slots';

/** Mounts bear a rider at the height `SEAT`. The body lies behind the rider; a head lies in front, or behind in the view from behind. */
export interface Mount {
  body: Figure;
  head: Figure;
}

/** Where a mount's body goes in each action: with the hip of its rider. `size` is the scale of the mount. */
function underRider(name: ActionName, size: number): BoneTracks {
  if (name === 'down') return { y: `0 0, 16 ${(SEAT - 60) / size}, 28 ${(SEAT - 60) / size}` };
  const { f = 0, y = 0 } = PERSON_ACTIONS[name].bones.hip;
  return { f: revalue(f, way => way / size), y: revalue(y, way => way / size) };
}

/** A beast's own actions with its back held steady; its bounce stays in the legs. */
const bearing = (actions: Actions, size: number) =>
  eachAction(actions, (action, name) => {
    if (name === 'down') return action;
    if (name === 'catt' || name === 'satt' || name === 'hit')
      return varied(action, { body: underRider(name, size) });
    return varied(action, { body: { y: revalue(action.bones.body.y ?? 0, y => y * 0.3) } });
  });

function inTwoPieces(plan: (rear: boolean) => Plan, actions: Actions, size: number): Mount {
  const isHead = ({ bone }: Slot) => bone === 'head' || bone === 'neck';
  const piece = (head: boolean) => (rear: boolean) => {
    const whole = plan(rear);
    return { ...whole, slots: whole.slots.filter(slot => isHead(slot) === head) };
  };
  const steady = bearing(actions, size);
  return { body: new Figure(piece(false), steady, size), head: new Figure(piece(true), steady, size) };
}

/** The head is small and carried low, clear of the rider's knees. */
export function beastMount(beast: Beast, cloth: string): Mount {
  const plan = (rear: boolean) => {
    const whole = quadruped({ ...beast, saddle: cloth }, rear, '66 -76');
    return { ...whole, slots: whole.slots.map(slot => (slot.bone === 'head' ? resized(slot, 0.76) : slot)) };
  };
  return inTwoPieces(plan, QUADRUPED_ACTIONS, 1.42);
}

/** Under a rider the wings beat low and wide, and the tail is carried high. */
export function birdMount(bird: Bird, cloth: string): Mount {
  const gliding = eachAction(BIRD_ACTIONS, action => {
    const { wingF, tail } = action.bones;
    return varied(action, {
      ...beating({ ...wingF, r: revalue(wingF.r ?? 0, angle => angle * 0.7 + 12) }),
      tail: { r: revalue(tail?.r ?? 0, angle => angle + 24), sx: 0.8, sy: 0.8 },
    });
  });
  return inTwoPieces(rear => birdPlan({ ...bird, saddle: cloth }, rear), gliding, 1.32);
}

const DRIFTING = eachAction(PERSON_ACTIONS, ({ length, loop }, name) => ({
  length,
  loop,
  bones: { body: name === 'move' ? { r: '0 1.5, 8 2.5, 16 1.5', x: '0 0, 8 2, 16 0' } : underRider(name, 1) },
}));

/** Windows show a head for every mount, so one of a single piece gets a few glints for it. */
function glints(pen: Pen): void {
  for (const [x, y, radius] of rows('-96 -70 9, 104 -96 7, 70 -44 6'))
    pen.glow(x, y, radius, radius, '#e6f6ff', 0.9);
}

/** Something that floats, its own 0 0 so far below the seat. */
export function floatingMount(draw: (pen: Pen, rear: boolean) => void, depth: number): Mount {
  const rig = rigOf({ body: `0 ${depth - SEAT} root` });
  return {
    body: new Figure(
      rear => ({
        slots: [
          resized(
            limb('body', pen => draw(pen, rear)),
            1.3,
          ),
        ],
        rig,
      }),
      DRIFTING,
    ),
    head: new Figure(() => ({ slots: [inPlace('body', glints)], rig }), DRIFTING),
  };
}
