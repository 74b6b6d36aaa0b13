import { pointer } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';

/** So long after a touch the player may still be about to tap something. */
export const TOUCH_MS = 2000;

/** Whether his finger is on the screen or has just been, or a window that he has asked for is on its way. */
export const isPlayerBusy = () => pointer.restedFor < TOUCH_MS || LocationUtil.shared.busy;
