/** Frames in a second. */
export const FRAME_RATE = 30;

/**
 * Values over the frames of an action, "frame value, frame value": smooth through all keys and at rest
 * at every turn. A single number holds all the time.
 */
export type Track = string | number;

export interface BoneTracks {
  /** Turn in degrees, clockwise. */
  r?: Track;
  /** The same measured on the screen, whatever the parents do. */
  w?: Track;
  x?: Track;
  y?: Track;
  /** Moves along the way the figure faces. */
  f?: Track;
  sx?: Track;
  sy?: Track;
  /** Where a hanging bone would rest. */
  a?: Track;
  /** Legs: the foot along the way the figure faces, along the screen, and above the ground. */
  step?: Track;
  gx?: Track;
  lift?: Track;
}

export type Bones = Record<string, BoneTracks>;

/** What a figure does, in a few key poses. Feet find the ground and cloth swings by itself. */
export interface Action {
  length: number;
  loop?: boolean;
  /** How far the wind carries what hangs. */
  wind?: Track;
  /** Expressions, "frame name, frame name". */
  face?: string;
  /** Opacity of slots in percent, by slot. */
  alpha?: Record<string, string>;
  events?: Record<number, string>;
  bones: Bones;
  /** What differs when the figure is seen from behind. */
  rear?: Bones;
}

export type ActionName = 'stand' | 'move' | 'catt' | 'satt' | 'hit' | 'down';
/** Stand, walk, strike, cast, be hit, fall. */
export const ACTION_NAMES: ActionName[] = ['stand', 'move', 'catt', 'satt', 'hit', 'down'];

export type Actions = Record<ActionName, Action>;

/** An action in which some bones do something else. */
export const varied = (action: Action, bones: Bones): Action => ({
  ...action,
  bones: { ...action.bones, ...bones },
});

/** All actions, each changed in the same way. */
export const eachAction = (actions: Actions, change: (action: Action, name: ActionName) => Action) =>
  Object.fromEntries(ACTION_NAMES.map(name => [name, change(actions[name], name)])) as Actions;
