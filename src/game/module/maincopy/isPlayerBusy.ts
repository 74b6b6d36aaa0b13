import { pointer } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { GameLayerScript } from '../GameLayerScript';

/** So long after a touch the player may still be about to tap something. */
export const TOUCH_MS = 2000;

/**
 * Whether a fight that comes now may lie under his finger: one that is on the map or has just been, or a window that he
 * has asked for is on its way. Nothing that he does in a window reaches the fight behind it.
 */
export const isPlayerBusy = () =>
  LocationUtil.shared.busy || (!GameLayerScript.isInWindow && pointer.restedFor < TOUCH_MS);
