import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { clock } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GameLayerScript } from '../module/GameLayerScript';
import { LocationUtil } from './LocationUtil';
import { rememberPlace } from './rememberPlace';

const { CoreBattleUI, CoreBattleMapUIView, CoreCatchUI } = LocationIds.Battle;
const FIGHTS = [CoreBattleUI, CoreCatchUI, CoreBattleMapUIView];

/** Who stays in windows for longer after the fight has forgotten what he asked for. */
const MEMORY_MS = 30_000;

/** A fight that is on the screen or on its way there. */
const currentFight = () => FIGHTS.find(id => LocationUtil.shared.isComing(id));

/** What the player has asked for during a fight. Of several things the last counts. */
class Wish {
  #answer: ((isGranted: boolean) => void) | undefined;

  /** Answers as the fight's end does, or no where the wish is dropped before. */
  keep(untilEnd: Promise<boolean>): Promise<boolean> {
    return new Promise(answer => {
      this.#answer = answer;
      void untilEnd.then(answer);
    });
  }

  drop(): void {
    this.#answer?.(false);
  }
}

export const wish = new Wish();

/**
 * For whatever the player asks for and needs the map for. During a fight it is kept, and he is told so. The answer comes
 * once the fight has gone from the screen and he is done with the windows that he has opened meanwhile. It is no where he
 * has asked for something else, gone elsewhere or read on for too long by then, and at once where the view that it leads
 * to is still closed. A restart forgets it.
 */
export async function afterFight(viewId?: number): Promise<boolean> {
  wish.drop();
  if (!currentFight()) return true;
  const gate = ServiceCenter.cfgService.funcContainer.gateOf(viewId);
  if (gate && !LocationUtil.shared.isFunOpened(gate)) return false;
  Tips.shared.showTips(LANG('common.afterFight'));
  return wish.keep(GameLayerScript.shared!.whileEnabled(untilMapIsFree()));
}

async function untilMapIsFree(): Promise<boolean> {
  const isBack = rememberPlace();
  let inWindows = 0;
  for (let id = currentFight(); id; id = currentFight()) {
    await LocationUtil.shared.untilClosed(id);
    const endedAt = clock.now;
    if (!(await isBack())) return false;
    inWindows += clock.now - endedAt;
    if (inWindows > MEMORY_MS) return false;
  }
  return true;
}
