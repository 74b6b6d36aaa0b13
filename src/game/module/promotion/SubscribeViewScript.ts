/*
 * Replaces the captions and the platform request of its base class, and leaves the reward, the
 * claim and the redrawing to it.
 */
import { LANG } from '@/core/text/LANG';
import { GameManager } from '@/game/GameManager';
import { AddToDesktopViewScript } from './AddToDesktopViewScript';

/** The same for subscribing to the platform's messages. */
export class SubscribeViewScript extends AddToDesktopViewScript {
  protected override caption(isDone: boolean): string {
    return isDone ? LANG('share.subscribed') : LANG('share.subscribe');
  }

  protected override askPlatform(): void {
    GameManager.getInstance().currentSDK?.subscribe();
  }
}
