/*
 * Mirrors the state of LoadingLogic on two bars and a label with each update, while a timer
 * changes the tips. It does no loading itself: enabling it asks the start script to load, and the
 * callback given to LoadingLogic lets that script enter the game scene.
 */
import { LoadGroup } from '@/core/const/LoadGroup';
import { ResPath } from '@/core/const/ResPath';
import { EnvManager } from '@/core/EnvManager';
import { MathUtil } from '@/core/util/MathUtil';
import { Image, Label, loader, node, Script, timers } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { GameManager } from '@/game/GameManager';
import { LoginLogic } from '@/services/login/LoginLogic';
import { LoadingLogic } from '../LoadingLogic';

const TIP_COUNT = 7;
const TIP_MS = 4000;

/** Shows the progress of the start-up loading, and opens the game scene at its end. */
export class LoadingGameScript extends Script {
  imgBg = node(Image);
  mainBar = node(CustomProgressBar);
  subBar = node(CustomProgressBar);
  labDes = node(Label);
  labTips = node(Label);

  readonly #login = LoginLogic.getInstance();
  readonly #loading = LoadingLogic.getInstance();

  override onAwake(): void {
    const { loadingBgRes } = EnvManager.getInstance();
    // Without a configured picture the view keeps its own background.
    if (!loadingBgRes) return;
    this.imgBg.skin = ResPath.BigImageBase + loadingBgRes;
    loader.setGroup(this.imgBg.skin, LoadGroup.Login);
  }

  override onEnable(): void {
    const start = GameManager.getInstance().startScrit;
    this.mainBar.value = 0;
    this.subBar.value = 0;
    // Registered before startLoading below, so that a loading that completes at once still finds
    // its callback.
    this.#loading.setCompleteCallBack(() => void start?.enterGameScene());
    timers.every(this, TIP_MS, this.#changeTip);
    start?.startLoading();
  }

  override onUpdate(): void {
    const { progress, subProgress, loadingDes } = this.#loading;
    this.mainBar.value = progress;
    this.subBar.value = subProgress;
    // Truncated, not rounded: a subProgress of 0.999 shows 99%, and 100% appears only at 1.
    this.labDes.text = `${this.#login.getLang('login.isloging')}${loadingDes}${Math.trunc(100 * subProgress)}%`;
  }

  override onDisable(): void {
    // Ends the change of tips, which would otherwise go on for a screen that is no longer shown.
    timers.clearAll(this);
  }

  #changeTip(): void {
    this.labTips.text = this.#login.getLang(`login.loadingTips${MathUtil.randRange_Int(1, TIP_COUNT)}`);
  }
}
