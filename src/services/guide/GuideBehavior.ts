import type { GuideDefine } from '@/config/rows/task';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { timers } from '@/engine/timers';

/** Where steps are drawn. */
export interface GuideOverlay {
  excultGuide(define: GuideDefine): void;
  clearGuide(): void;
}

interface Guide {
  overlay(): GuideOverlay | undefined;
  /** Fires a trigger at the end of the frame. */
  fireLater(trigger: string): void;
}

/** A window that has just opened has built its lists by then. */
const FRAMES_TO_DRAW = 2;

/** A step that lists one of these without an id means every task, or every window. */
const PREFIXES = [
  GuideTrigger.TriggerActivteTask,
  GuideTrigger.TriggerCompleteTask,
  GuideTrigger.TriggerLocOpen,
  GuideTrigger.TriggerLocClose,
];

/** One step of the guide: it starts on one trigger and finishes on another, any number of times. */
export class GuideBehavior {
  #define!: GuideDefine;
  #active = false;

  constructor(private readonly guide: Guide) {}

  get active(): boolean {
    return this.#active;
  }

  initConfig(define: GuideDefine): this {
    this.#define = define;
    return this;
  }

  getCfg(): GuideDefine {
    return this.#define;
  }

  checkStartEvent(name: string, param?: unknown): boolean {
    return matches(this.#define.startTrigger, this.#define.triggerParam, name, param);
  }

  checkFinishEvent(name: string, param?: unknown): boolean {
    return matches(this.#define.finishTrigger, this.#define.finishParam, name, param);
  }

  excuet(): void {
    this.#active = true;
    if (this.guide.overlay()) timers.afterFrames(this, FRAMES_TO_DRAW, this.#draw);
  }

  exit(): void {
    timers.clearAll(this);
    this.#active = false;
    this.guide.overlay()?.clearGuide();
    if (this.#define.commoleteTrigger) this.guide.fireLater(this.#define.commoleteTrigger);
  }

  #draw(): void {
    this.guide.overlay()?.excultGuide(this.#define);
  }
}

/** A list that is stored as one text holds every name that occurs in it. */
function matches(
  names: readonly string[] | string,
  params: GuideDefine['triggerParam'],
  name: string,
  param: unknown,
): boolean {
  if (names.length === 0) return false;
  if (PREFIXES.some(prefix => names.includes(prefix) && name.includes(prefix))) return true;
  const accepted = params?.find(({ trigger }) => trigger === name)?.param;
  return accepted ? accepted.some(value => value === param) : names.includes(name);
}
