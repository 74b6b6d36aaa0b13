/** Rows of the guide's table, made from a list of stops. */

import { GuidePointer, GuideType } from '@/core/const/adventure/task';
import { LocationIds, MainLocId } from '@/core/const/LocationIds';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import type { RawRows } from '../defineTables';

export type Step = Omit<RawRows['cfgGuide'], 'id'>;

/** A trigger's name, alone or with the one parameter that counts. */
type Cue = string | readonly [trigger: string, param: number];

/** A view and the index of one of its guide nodes. */
type Target = readonly [locId: number, node: number];

export interface Stop {
  at: Target;
  /** Ends this stop and starts the next. The last stop needs none: it ends with the task. */
  until?: Cue;
  /** Starts it, in place of the end of the stop before. */
  from?: Cue;
  /** A few words on an arrow, in place of the finger. */
  tip?: string;
  /** The arrow's side of the target; above it unless given. */
  side?: GuidePointer;
  /** Leaves the rest of the screen free. */
  isFree?: boolean;
}

export const opened = (viewId: number) => GuideTrigger.TriggerLocOpen + viewId;
export const closed = (viewId: number) => GuideTrigger.TriggerLocClose + viewId;
export const activated = (task: number) => GuideTrigger.TriggerActivteTask + task;
export const completed = (task: number) => GuideTrigger.TriggerCompleteTask + task;

export const onBar = (button: 'city' | 'role' | 'forge' | 'partner' | 'pet' | 'bag' | 'story'): Target => [
  MainLocId.ControlBarLocId,
  ['city', 'role', 'forge', 'partner', 'pet', 'bag', 'story'].indexOf(button),
];
/** An entrance by its id, a quick button, or a line of the finder. */
export const onMainUI = (node: number): Target => [MainLocId.MainUILocId, node];

const isMainView = (locId: number) => locId in MainLocId;

/** The table keeps the names of triggers in one column and their parameters in another. */
function cued(starts: Cue[], finishes: Cue[]) {
  const nameOf = (cue: Cue) => (typeof cue === 'string' ? cue : cue[0]);
  const paramsOf = (cues: Cue[]) => {
    const given = cues.flatMap(cue => (typeof cue === 'string' ? [] : { trigger: cue[0], param: [cue[1]] }));
    return given.length > 0 ? given : undefined;
  };
  return {
    trigger: starts.map(nameOf),
    triggerParam: paramsOf(starts),
    finish: finishes.map(nameOf),
    finishParam: paramsOf(finishes),
  };
}

function pointing({ at: [locId, nIdx], tip, side = GuidePointer.Up, isFree }: Stop) {
  return {
    type: isFree ? GuideType.Free : GuideType.Blocking,
    locId,
    // The main screen stays in sight during a battle.
    show: isMainView(locId) ? 1 : 0,
    param: { nIdx, arraw: tip ? side : GuidePointer.Finger, des: tip },
  };
}

/**
 * The finger on the task box: when a task is complete, and on these cues besides. They also end it, which has it drawn
 * anew where another step has taken its place meanwhile.
 */
export function toTaskBox(starts: Cue[] = [], finishes: Cue[] = []): Step {
  return {
    ...pointing({ at: onMainUI(0), isFree: true }),
    ...cued(
      [GuideTrigger.TriggerCompleteTask, ...starts],
      [GuideTrigger.TriggerTargetTaskClick, ...starts, ...finishes],
    ),
    skip: 1,
  };
}

/** A stop that outlives its task, for the way back from where that was fulfilled. It is drawn anew when its cue returns. */
export const afterwards = (from: Cue, stop: Stop & { until: Cue }): Step => ({
  ...pointing({ ...stop, isFree: true }),
  ...cued([from], [from, stop.until]),
  skip: 1,
});

/** Opens a window that explains. */
export const showing = (loc: number, from: Cue, until: Cue = closed(loc)): Step => ({
  type: GuideType.Free,
  param: { arraw: GuidePointer.OpenLocation, loc },
  ...cued([from], [until]),
});

/**
 * Leads from stop to stop, then out by the close buttons of `exits`, innermost first, and to the task box. The way out
 * begins when the task is complete, or on the cues in `over` where the player is still shown something then.
 *
 * Players stray, so a stop names no place in a list: its guide node is whatever press leads on from the present state.
 * A window reports its state after it has opened, so that a stop ends whose wish is fulfilled already, and what a lesson
 * costs is there when it begins.
 */
export function tour(
  task: number,
  stops: Stop[],
  exits: Target[] = [],
  over: Cue[] = [completed(task)],
): Step[] {
  const out = exits.flatMap((at, index) => {
    const cues = index === 0 ? over : [closed(exits[index - 1][0])];
    return cues.map(cue => afterwards(cue, { at, until: closed(at[0]) }));
  });
  // Who leaves early begins again at the box.
  const [home] = exits.at(-1) ?? stops[stops.length - 1].at;
  return [...inward(task, stops), ...out, toTaskBox([closed(home)], exits.length > 0 ? [opened(home)] : [])];
}

/** Each stop begins where the one before it ends; the others of its cues are for players who leave a window early. */
function inward(task: number, stops: Stop[]): Step[] {
  return stops.map((stop, index) => {
    const starts = [stop.from ?? stops[index - 1]?.until ?? activated(task)];
    const finishes = stop.until ? [stop.until] : [];
    const [window] = stop.at;
    if (!isMainView(window)) {
      finishes.push(closed(window));
      if (index === 0) starts.push(opened(window));
      const next = stops[index + 1]?.at[0];
      const isNextToBeLeft = stops.some(({ until }) => until === closed(next));
      if (stop.until === opened(next) && !isNextToBeLeft) starts.push(closed(next));
    }
    return { ...pointing(stop), ...cued(starts, finishes) };
  });
}

/**
 * For a window that closes for its fight and comes back. The task box opens it, and at the end the guide leads out of it
 * by `exit` for the claim; `after` are stops in between that outlive the task.
 */
export function outAndBack(task: number, exit: Target, stops: Stop[], after: Step[] = []): Step[] {
  const [window] = exit;
  const city = opened(LocationIds.MainCity.MainCityMapView);
  return [
    toTaskBox([activated(task), closed(window), city], [opened(window)]),
    ...inward(task, stops),
    ...after,
    afterwards(opened(window), { at: exit, until: closed(window) }),
  ];
}

const ROLE = LocationIds.General.GeneralView;
const RIGHT_ARROW = 11;
export const LEAVE_ROLE: Target = [ROLE, 4];

/** The way to a window whose button lies at the far end of the character window's row. */
export const throughGrowthRow = (button: number, viewId: number, tip: string): Stop[] => [
  { at: onBar('role'), until: opened(ROLE), tip },
  { at: [ROLE, RIGHT_ARROW], until: GuideTrigger.TriggerHeroArrawRightClick },
  { at: [ROLE, button], until: opened(viewId) },
];
