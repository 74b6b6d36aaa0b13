/*
 * Runs the bar at the bottom of the main screen. Presses on its icons open windows or leave for
 * another map, and of the ways to city and story one is shown at a time once either switch method
 * has run. Changes of experience, level or size lead to `updateView`, which leaves the drawing to
 * a timer; `updateExpBar` then compares the figure with the last one and lets a gain float up.
 * Disabling the script drops whatever its timers still hold.
 */
import { ForgeType } from '@/core/const/equipment/forge';
import { ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { PoolSign } from '@/core/const/PoolSign';
import { MaterialServiceEvents } from '@/core/events/MaterialServiceEvents';
import { GamePool } from '@/core/GamePool';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { clock, Label, Node, node, prefab, Script, timers } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { afterFight } from '@/game/view/afterFight';
import { LocationUtil } from '@/game/view/LocationUtil';
import { listenToLevel } from '@/services/player/listenToLevel';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ExpNumEffectScript } from './ExpNumEffectScript';
import { fitBar, followSize } from './screenWidth';

const { Copy, Forge, General, MainCity, Package, Partner, Pet } = LocationIds;
/** So long one of the two ways rests once it has taken the other's place. */
const SWAP_MS = 1000;

/** The bottom bar: the way between city and story, the five windows of growth, and the experience. */
export class ControlBarScript extends Script {
  main = node(Node);
  imageBg = node(Node);
  floatingGround = node(Node);
  imageMainCity = node(Node);
  imageJueSe = node(Node);
  imageDunzao = node(Node);
  imageZhuZhan = node(Node);
  imagePet = node(Node);
  imageBag = node(Node);
  imageBattle = node(Node);
  imageBarBg = node(Node);
  imageBar = node(CustomProgressBar);
  labelProgress = node(Label);
  expPrefab = prefab();

  disabledMainCityBtn = false;

  /**
   * Undefined until the first draw, so that what the player already owns is not shown as a gain.
   */
  #lastExp: number | undefined;
  /** When the way to the city and that to the story have last taken each other's place. */
  #swappedAt = Number.NEGATIVE_INFINITY;

  override onAwake(): void {
    const open = (id: number, args?: object) => LocationUtil.shared.showLocationView(id, args);
    this.onClick(this.imageMainCity, this.#leaveFor, MainCity.MainCityMapView);
    this.onClick(this.imageJueSe, open, General.GeneralView);
    this.onClick(this.imageDunzao, open, Forge.ForgeMainView, { tab: ForgeType.EquipStre });
    this.onClick(this.imageZhuZhan, open, Partner.PartnerMainView);
    this.onClick(this.imagePet, open, Pet.PetMainView);
    this.onClick(this.imageBag, open, Package.PackageMainView);
    this.onClick(this.imageBattle, () => {
      // Read at the press, as the chapter may have changed since the bar awoke.
      const { chapterId } = ServiceCenter.mainCopyService.mainCopyInfo;
      return this.#leaveFor(Copy.MainCopyMapUI, { chapterId });
    });
  }

  override onEnable(): void {
    followSize(this, this.#fit);
    this.listen(
      ServiceCenter.materialService,
      MaterialServiceEvents.NotifyMaterialMultipleUpdate,
      ({ data }) => {
        if (data.some(item => item.id === ResourceId.Exp)) this.updateView();
      },
    );
    listenToLevel(this, this.updateView);
  }

  override onDisable(): void {
    timers.clearAll(this);
  }

  switch2Battle(): void {
    this.#swap(true);
  }

  switch2MainCity(): void {
    this.#swap(false);
  }

  setDisabledMainCityBtnState(disabled: boolean): void {
    this.disabledMainCityBtn = disabled;
  }

  /**
   * Counts from the left: 0 is the city, 1 to 5 are the windows, 6 is the story. Another index
   * gives undefined.
   */
  getGuideNode(index: number): Node | undefined {
    const { imageMainCity, imageJueSe, imageDunzao, imageZhuZhan, imagePet, imageBag, imageBattle } = this;
    return [imageMainCity, imageJueSe, imageDunzao, imageZhuZhan, imagePet, imageBag, imageBattle][index];
  }

  updateView(): void {
    timers.later(this, this.updateExpBar);
  }

  updateExpBar(): void {
    const { cfgService, playerService, resourceService } = ServiceCenter;
    const exp = resourceService.getUserCountById(ResourceId.Exp);
    const need = cfgService.userContainer.getUserLvInfo(playerService.userInfo.level)?.cfgData.exp ?? 0;
    this.imageBar.width = this.imageBarBg.width;
    this.imageBar.value = exp / need;
    this.labelProgress.text = `${exp}/${need}`;
    // From 120 to 150 the gain is 30 and floats up. From 150 to 20 it is -130, and nothing is
    // shown.
    const gain = exp - (this.#lastExp ?? exp);
    if (gain > 0) timers.later(this, this.#showGain, gain);
    this.#lastExp = exp;
  }

  #showGain(gain: number): void {
    // Takes a figure from the pool; the function given creates one from the prefab.
    const figure = GamePool.shared.getItemByCreateFun(PoolSign.ExpChangePrefab, () =>
      this.expPrefab.create(),
    );
    const effect = this.node.addChild(figure).getComponent(ExpNumEffectScript)!;
    effect.setGain(gain);
    // Starts at the end of the bar but stays inside the node: with a bar of 700, a node of 750 and
    // a figure of 100, x is min(700, 650) = 650.
    figure.x = Math.min(this.imageBar.node.width, this.node.width - figure.width);
    figure.y = this.main.y + this.main.height - 20;
    effect.float();
  }

  #fit(): void {
    // The width must be fitted first, since the redraw copies that of `imageBarBg` to the bar.
    fitBar(this.node, this, 'left');
    this.updateView();
  }

  #swap(isInCity: boolean): void {
    // Notes the time just for a real change; being told the same place again doesn't make the
    // button rest.
    if (this.imageBattle.visible !== isInCity) this.#swappedAt = clock.now;
    this.imageBattle.visible = isInCity;
    this.imageMainCity.visible = !isInCity;
  }

  /** For another map, after the fight that may be on. */
  async #leaveFor(id: number, args?: object): Promise<void> {
    // Who taps again and again still means the button that was here.
    if (clock.now - this.#swappedAt < SWAP_MS) {
      // A tap during the rest starts it anew. After a swap at 0, taps at 900 and 1800 ms are both
      // swallowed, and the next one counts from 2800 ms on.
      this.#swappedAt = clock.now;
      return;
    }
    // While the way is barred there is no waiting for the fight, and the tip comes at once. The
    // flag is read again below because it may have been set during the wait.
    if (!this.disabledMainCityBtn && !(await this.whileEnabled(afterFight(id)))) return;
    if (this.disabledMainCityBtn) Tips.shared.showTips(LANG('common.disabledMainCityBtntips'));
    else if (!LocationUtil.shared.isComing(id)) void LocationUtil.shared.switchMapUI<number>(id, args);
  }
}
