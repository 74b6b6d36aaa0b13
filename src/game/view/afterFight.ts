import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GameLayerScript } from '../module/GameLayerScript';
import { LocationUtil } from './LocationUtil';
import { rememberPlace } from './rememberPlace';

const { CoreBattleUI, CoreBattleMapUIView, CoreCatchUI } = LocationIds.Battle;
const FIGHTS = [CoreBattleUI, CoreCatchUI, CoreBattleMapUIView];

/** A fight that is on the screen or on its way there. */
const currentFight = () => FIGHTS.find(id => LocationUtil.shared.isComing(id));

/** Takes back what the player has asked for during a fight. */
export let dropWish = (): void => {};

/**
 * For whatever the player asks for and needs the map for. During a fight it is kept, and he is told so. The answer comes
 * once the fight has gone from the screen and he is done with the windows that he has opened meanwhile. It is no where he
 * has asked for something else or gone elsewhere by then, and at once where the view that it leads to is still closed. A
 * restart forgets it.
 */
export async function afterFight(viewId?: number): Promise<boolean> {
  dropWish();
  if (!currentFight()) return true;
  const { funcContainer } = ServiceCenter.cfgService;
  const gate = viewId === undefined ? undefined : funcContainer.getLocationDefine(viewId)?.cfgData.funId;
  if (gate && !LocationUtil.shared.isFunOpened(gate)) return false;
  Tips.shared.showTips(LANG('common.afterFight'));
  return new Promise(answer => {
    dropWish = () => answer(false);
    void GameLayerScript.shared!.whileEnabled(untilMapIsFree()).then(answer);
  });
}

async function untilMapIsFree(): Promise<boolean> {
  const isBack = rememberPlace();
  for (let id = currentFight(); id; id = currentFight()) {
    await LocationUtil.shared.untilClosed(id);
    if (!(await isBack())) return false;
  }
  return true;
}
