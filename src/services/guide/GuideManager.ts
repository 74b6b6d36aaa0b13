import { byName } from '@/core/byName';
import { FirstTaskId } from '@/core/const/adventure/task';
import { LocationIds } from '@/core/const/LocationIds';
import { EventDispatcher } from '@/core/EventDispatcher';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { eventName } from '@/core/GameEvent';
import type { Area, Node } from '@/engine';
import { timers } from '@/engine/timers';
import { ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';
import { GuideBehavior } from './GuideBehavior';
import { guideSourceOf, MISSING_RECT, rectIn } from './guideNodes';

export const GuideEvents = {
  /** What the player has just done; guide steps begin and end on these. */
  Trigger: eventName<{ trigger: string; param?: unknown }>('GuideEvents.Trigger'),
  /** The battle that was held back may begin. */
  BattleStart: eventName<void>('GuideEvents.BattleStart'),
} as const;

const overlay = () => byName('GameMainScript')?.shared?.mainGuide;

/** Holds the steps of the active task and matches against them all that views report. */
export class GuideManager extends EventDispatcher {
  static readonly #instance = new GuideManager();

  #taskId: number | undefined;
  #steps: GuideBehavior[] = [];
  #fightLocked = false;
  #moveLocked = false;

  static getInstance(): GuideManager {
    return GuideManager.#instance;
  }

  // ---- steps

  /** All active steps that wait for it finish; then the first that waits to start on it does. */
  onTrigger(trigger: string, param?: unknown): void {
    this.dispatchEvent(GuideEvents.Trigger, { trigger, param });
    if (trigger === GuideTrigger.TriggerBattleStart) {
      this.#releaseBattle();
      return;
    }
    for (const step of this.#steps) {
      if (!step.active || !step.checkFinishEvent(trigger, param)) continue;
      console.log('完成引导事件', trigger, step.getCfg().key);
      step.exit();
    }
    const next = this.#steps.find(step => !step.active && step.checkStartEvent(trigger, param));
    if (!next) return;
    console.log('开始引导事件', trigger, next.getCfg().key);
    next.excuet();
  }

  onActiveTask(taskId: number): void {
    this.#leaveTask(() => false);
    this.#taskId = taskId;
    if (this.isFirstTask()) {
      this.lockAutoMove();
      this.lockAutoFight();
    }
    const { getTargetTaskDefine, getGuideDefine } = ServiceCenter.cfgService.coreContainer;
    const guide = {
      overlay,
      fireLater: (trigger: string) => timers.later(this, () => this.onTrigger(trigger)),
    };
    for (const id of getTargetTaskDefine(taskId)?.cfgData.gIds ?? []) {
      const define = getGuideDefine(id);
      if (define) this.#steps.push(new GuideBehavior(guide).initConfig(define));
      else console.error('没有引导配置！', id);
    }
  }

  onCompleteTask(_taskId: number): void {
    this.#leaveTask(step => (step.getCfg().cfgData.skip ?? 0) > 0);
  }

  getActiviteTaskId(): number | undefined {
    return this.#taskId;
  }

  /** Whether the present task is led by the guide, also between two of its steps. */
  get isTeaching(): boolean {
    return this.#steps.length > 0;
  }

  isFirstTask(): boolean {
    return this.#taskId === FirstTaskId;
  }

  /** For a restart. */
  clear(): void {
    for (const owner of [this, ...this.#steps]) timers.clearAll(owner);
    this.#steps = [];
    this.#taskId = undefined;
    this.#fightLocked = false;
    this.#moveLocked = false;
    this.removeEventListeners();
  }

  #leaveTask(stays: (step: GuideBehavior) => boolean): void {
    for (const step of this.#steps) {
      if (step.active && !stays(step)) step.exit();
    }
    this.#steps = this.#steps.filter(stays);
    // The steps that would open the locks are gone now.
    if (this.isFirstTask()) {
      this.clearMoveLock();
      this.#releaseBattle();
    }
    this.#taskId = undefined;
  }

  // ---- locks

  /** Holds battles back until the trigger that starts one. */
  lockAutoFight(): void {
    this.#fightLocked = true;
  }

  getLockAutoFight(): boolean {
    return this.#fightLocked;
  }

  clearFightLock(): void {
    this.#fightLocked = false;
  }

  lockAutoMove(): void {
    this.#moveLocked = true;
  }

  getLockAutoMove(): boolean {
    return this.#moveLocked;
  }

  clearMoveLock(): void {
    this.#moveLocked = false;
  }

  #releaseBattle(): void {
    if (!this.#fightLocked) return;
    this.clearFightLock();
    this.dispatchEvent(GuideEvents.BattleStart);
  }

  // ---- targets

  getTargetNode(locId: number, index: number): Node | undefined {
    const source = guideSourceOf(locId);
    if (!source) console.error('寻找目标节点 找不到引导定位:', locId, index);
    return source?.getGuideNode(index);
  }

  /** In the overlay's coordinates; for a target that isn't there, an empty rectangle off the screen. */
  getGuideNodeRect(locId: number, index: number, mustBeShown = false): Area {
    const missing = (why: string) => {
      console.error(why, locId, index);
      return MISSING_RECT;
    };
    const source = guideSourceOf(locId);
    const space = overlay()?.getMainNode();
    if (!source || !space) return missing('找不到引导定位:');
    const node = source.getGuideNode(index);
    if (!node) return missing('找不到定位节点:');
    return mustBeShown && !node.isShown ? missing('定位节点隐藏状态:') : rectIn(space, node);
  }

  /** Before a round of a cut-scene battle: whether a talk comes first. `play` runs after it, or at once. */
  checkCG(round: number, play: () => void): boolean {
    const hasTalk = ServiceCenter.cfgService.coreContainer.getCGDefine(round) !== undefined;
    if (hasTalk) windows()?.showLocationView(LocationIds.Guide.GuideTalkView, { round, handler: play });
    else play();
    return hasTalk;
  }
}
