import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { timers } from '@/engine/timers';
import { ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';

const QUICK_USE_VIEW = LocationIds.Equip.GiftQuickUseView;

/** Offers gifts for use as they arrive, one at a time and never during a battle. */
export class GiftQuickUseChecker {
  static readonly #instance = new GiftQuickUseChecker();

  #queue: ItemRef[] = [];
  #offered: ItemRef | undefined;

  static getInstance(): GiftQuickUseChecker {
    return GiftQuickUseChecker.#instance;
  }

  /** Queues a gain. It replaces a waiting one of the same gift, and a count of 0 withdraws that. */
  putCheckGift({ t, id, n }: ItemRef): void {
    const waiting = this.#queue.find(gift => gift.id === id);
    if (n === 0) this.#queue = this.#queue.filter(gift => gift !== waiting);
    else if (waiting) waiting.n = n;
    else this.#queue.push({ t, id, n });
    this.delayCheckGift();
  }

  /** Looks at the queue at the end of the frame. The windows that hold it back call this when they close. */
  delayCheckGift(): void {
    timers.later(this, this.checkGift);
  }

  checkGift(): void {
    if (windows()?.isComing(QUICK_USE_VIEW) || windows()?.isBattleShown) return;
    const material = this.#queue.shift();
    if (!material || material.n <= 0) return;
    if (ServiceCenter.giftService.getUserMaterialById(material.id)) {
      this.#offered = material;
      windows()?.showLocationView(QUICK_USE_VIEW, { material });
    } else this.delayCheckGift();
  }

  /** Keeps an offer for after the battle that is about to open: its spoils arrive before it does. */
  postpone(): void {
    if (!this.#offered || !windows()?.isComing(QUICK_USE_VIEW)) return;
    this.#queue.unshift(this.#offered);
    windows()?.removeLocationView(QUICK_USE_VIEW);
  }

  clear(): void {
    this.#queue = [];
    timers.clearAll(this);
  }
}
