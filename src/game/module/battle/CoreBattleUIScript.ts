import { BattleType } from '@/core/const/battle/battle';
import { LoadGroup } from '@/core/const/LoadGroup';
import { LocationIds } from '@/core/const/LocationIds';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { Tips } from '@/core/Tips';
import { node, timers } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { GiftQuickUseChecker } from '@/services/bag/GiftQuickUseChecker';
import { BattleState } from '@/services/battle/BattleState';
import { EquipQuickPutOnChecker } from '@/services/equip/EquipQuickPutOnChecker';
import type { BattleArgs } from './BattleArgs';
import { BattleEntryBase } from './BattleEntryBase';
import { BattleMainScript } from './BattleMainScript';
import { keepMainUI } from './idleFight';

const { Battle, Equip } = LocationIds;
const LONGEST_INTRO_MS = 5000;

/** The common way into a battle. A boss makes its entrance here before the fight starts. */
export class CoreBattleUIScript extends BattleEntryBase<BattleArgs> {
  boxIntro = node(MovieClipScript);

  override onEnable(): void {
    LocationUtil.shared.removeLocationView(Equip.EquipQuickPutOnView);
    // Else the main interface would be gone for as long as the scene takes to load, and taps on it would reach the map.
    if (this.args.battleFrom === BattleType.MainCopy) keepMainUI(true);
    else GiftQuickUseChecker.getInstance().postpone();
    this.openScene(Battle.BattleMain, this.args, view => {
      if (this.args.isBoss) this.#playIntro(view.getComponent(BattleMainScript)!);
    });
  }

  override onDisable(): void {
    // The scene does both as it closes, but it may never have opened.
    BattleState.getInstance().exit();
    super.onDisable();
    keepMainUI(false);
    EquipQuickPutOnChecker.getInstance().delayCheckEquips();
    GiftQuickUseChecker.getInstance().delayCheckGift();
  }

  #playIntro(scene: BattleMainScript): void {
    Tips.shared.hideLoot();
    this.boxIntro.node.active = true;
    this.boxIntro.setSkin(DragonBonesRes.bossTempletUrl, LoadGroup.CommonMoviceClip);
    this.boxIntro.setPlayCompleteHandler(() => this.#endIntro(scene));
    timers.once(this, LONGEST_INTRO_MS, this.#giveUpIntro, scene);
  }

  #giveUpIntro(scene: BattleMainScript): void {
    console.log('动画加载延迟5秒播放！');
    this.#endIntro(scene);
  }

  #endIntro(scene: BattleMainScript): void {
    timers.clear(this, this.#giveUpIntro);
    this.boxIntro.node.active = false;
    scene.startBattle();
  }
}
