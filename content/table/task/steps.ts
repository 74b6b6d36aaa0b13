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

function cued(starts: Cue[], finishes: Cue[]) {
  const names = (cues: Cue[]) => cues.map(cue => (typeof cue === 'string' ? cue : cue[0]));
  const params = (cues: Cue[]) => {
    const given = cues.flatMap(cue => (typeof cue === 'string' ? [] : { trigger: cue[0], param: [cue[1]] }));
    return given.length > 0 ? given : undefined;
  };
  return {
    trigger: names(starts),
    triggerParam: params(starts),
    finish: names(finishes),
    finishParam: params(finishes),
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

/** The finger on the task box: when a task is complete, and on these cues besides. */
export function toTaskBox(starts: Cue[] = [], finishes: Cue[] = []): Step {
  return {
    ...pointing({ at: onMainUI(0), isFree: true }),
    ...cued(
      [GuideTrigger.TriggerCompleteTask, ...starts],
      [GuideTrigger.TriggerTargetTaskClick, ...finishes],
    ),
    skip: 1,
  };
}

/** A stop that outlives its task, for the way back from where that was fulfilled. */
export const afterwards = (from: Cue, stop: Stop & { until: Cue }): Step => ({
  ...pointing({ ...stop, isFree: true }),
  ...cued([from], [stop.until]),
  skip: 1,
});

/** Opens a window that explains. */
export const showing = (loc: number, from: Cue, until: Cue = closed(loc)): Step => ({
  type: GuideType.Free,
  param: { arraw: GuidePointer.OpenLocation, loc },
  ...cued([from], [until]),
});

/**
 * Leads from stop to stop, then out by the close buttons of `exits`, innermost first, and to the task box. Who leaves a
 * window early is taken up again by the stop that led into it, by the task box, or when the window opens again.
 */
export function tour(task: number, stops: Stop[], exits: Target[] = []): Step[] {
  const windows = [...new Set(stops.map(({ at }) => at[0]).filter(locId => !isMainView(locId)))];
  const unawaited = windows.filter(id => !stops.some(({ until }) => until === closed(id)));
  const inward = stops.map((stop, index): Step => {
    const [locId] = stop.at;
    const entered = isMainView(locId) ? [] : unawaited.filter(id => stop.until === opened(id));
    const from = stop.from ?? stops[index - 1]?.until ?? activated(task);
    const reopened = index === 0 && !isMainView(locId) ? [opened(locId)] : [];
    const finishes = [...(stop.until ? [stop.until] : []), ...(isMainView(locId) ? [] : [closed(locId)])];
    return { ...pointing(stop), ...cued([from, ...reopened, ...entered.map(closed)], finishes) };
  });
  const outward = exits.map(
    (at, index): Step => ({
      ...pointing({ at, isFree: true }),
      ...cued([index === 0 ? completed(task) : closed(exits[index - 1][0])], [closed(at[0])]),
      skip: 1,
    }),
  );
  const outermost = exits.slice(-1).map(([locId]) => locId);
  return [...inward, ...outward, toTaskBox(outermost.map(closed), outermost.map(opened))];
}

/**
 * For a window that closes for its fight and comes back. The task box opens it, and at the end the guide leads out of it
 * by `exit` for the claim; `after` are stops in between that outlive the task.
 */
export function outAndBack(task: number, exit: Target, stops: Stop[], after: Step[] = []): Step[] {
  const [window] = exit;
  const city = opened(LocationIds.MainCity.MainCityMapView);
  return [
    toTaskBox([activated(task), closed(window), city], [opened(window), city]),
    ...tour(task, stops).slice(0, stops.length),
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
