/*
 * Builds one pale body on a single bone and gives it the actions of a person as the same soft bob,
 * keeping only each action's length and loop. The front model serves all facings: each action name
 * is listed three times, plain, with _1 and with _2, so nothing changes when the figure turns.
 */
import type { Paint } from './drawing/Pen';
import { loop } from './drawing/points';
import { ACTION_NAMES, eachAction } from './movement/Action';
import { rigOf } from './movement/Movement';
import { PERSON_ACTIONS } from './person/actions';
import { Figure } from './skeleton/Figure';
import type { Movie } from './skeleton/skeleton';
import { inPlace } from './skeleton/slots';
import { SCALE, template } from './skeleton/templates';
import type { SkeletonSource } from './source';

export const about = 'The pale shape that stands in for a figure while its own file loads';

/** Every avatar starts on it, so it is a single picture. */
const shape = inPlace('body', pen => {
  const mist: Paint = {
    from: [0, -290],
    to: [0, 0],
    stops: [
      [0, '#f4fbff', 0.5],
      [1, '#9cc8e8', 0.12],
    ],
  };
  const head = '-14 -172, -40 -196, -44 -244, -14 -276, *4 -300, 22 -276, 50 -244, 46 -196, 22 -172';
  pen.fill(
    loop(`${head}, 44 -150, *66 -84, *38 -84, *56 -14, 2 -4, *-54 -14, *-34 -84, *-62 -84, -38 -150`),
    mist,
  );
});

/**
 * The bob ends where it began, so a loop closes without a jump: a length of 24 gives 0 at frame 0,
 * -5 at 12 and 0 at 24.
 */
const actions = eachAction(PERSON_ACTIONS, ({ length, loop }) => ({
  length,
  loop,
  bones: { body: { y: `0 0, ${length / 2} -5, ${length} 0` } },
}));

const figure = new Figure(() => ({ slots: [shape], rig: rigOf({ body: '0 0 root' }) }), actions);

/** It answers to every name that a map or a battle can ask for. */
const movies = (): Movie[] =>
  ['', '_1', '_2'].flatMap(facing =>
    ACTION_NAMES.map(action => ({ name: action + facing, model: figure.front, action })),
  );

export const skeletons: SkeletonSource[] = [
  template('avatar/avatar_0', figure, { movies, scale: SCALE.map }),
];
