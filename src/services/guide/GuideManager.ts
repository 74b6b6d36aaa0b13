import { EventDispatcher } from '@/core/EventDispatcher';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { eventName } from '@/core/GameEvent';

export const GuideEvents = {
  /** What the player has just done; guide steps begin and end on these. */
  Trigger: eventName<{ trigger: string; param?: unknown }>('GuideEvents.Trigger'),
} as const;

/** Where views report what the player does, and ask whether the guide holds moving or fighting back. */
export class GuideManager extends EventDispatcher {
  static readonly #instance = new GuideManager();

  #fightLocked = false;
  #moveLocked = false;

  static getInstance(): GuideManager {
    return GuideManager.#instance;
  }

  onTrigger(trigger: string, param?: unknown): void {
    if (trigger === GuideTrigger.TriggerBattleStart) this.#fightLocked = false;
    this.dispatchEvent(GuideEvents.Trigger, { trigger, param });
  }

  /** Holds battles back until the trigger that starts one. */
  lockAutoFight(): void {
    this.#fightLocked = true;
  }

  getLockAutoFight(): boolean {
    return this.#fightLocked;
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

  clear(): void {
    this.#fightLocked = false;
    this.#moveLocked = false;
    this.removeEventListeners();
  }
}
