import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { GameLayerScript } from '../module/GameLayerScript';
import { LocationUtil } from './LocationUtil';

const { CoreBattleUI, CoreBattleMapUIView, CoreCatchUI } = LocationIds.Battle;
const FIGHTS = [CoreBattleUI, CoreCatchUI, CoreBattleMapUIView];

/** A fight that is on the screen or on its way there. */
const currentFight = () => FIGHTS.find(id => LocationUtil.shared.isComing(id));

/** Whether a fight holds the map. What the player wants to do there then waits for `afterFight`. */
export const isFighting = () => currentFight() !== undefined;

/** Takes back what the player has asked for during a fight. */
export let dropWish = (): void => {};

/**
 * Keeps what the player asks for during a fight, and tells him so. The answer comes once the fight has gone from the
 * screen, or is no as soon as he asks for something else. A restart forgets it.
 */
export function afterFight(): Promise<boolean> {
  dropWish();
  Tips.shared.showTips(LANG('common.afterFight'));
  return new Promise(answer => {
    dropWish = () => answer(false);
    void untilFightIsGone().then(() => answer(true));
  });
}

async function untilFightIsGone(): Promise<void> {
  const scene = GameLayerScript.shared!;
  for (let id = currentFight(); id; id = currentFight())
    await scene.whileEnabled(LocationUtil.shared.untilClosed(id));
}
