import type { ShopDefine } from '@/config/rows/shop';
import { BattleResult, CatchType, GetHeroViewType } from '@/core/const/battle/battle';
import type { ItemRef } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, timers } from '@/engine';
import { CustomRadio } from '@/framework/ui/CustomRadio';
import { AlertAnswer } from '@/game/view/AlertUtil';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { followUp } from '@/game/view/followUp';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { nameOf } from '@/game/view/shortage';
import type { msgBattle, msgXuanwudao } from '@/generated/messages';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { windows } from '@/services/windows';
import { showFight, showVictory } from '../battle/showFight';
import { followSize, isWide } from '../main/screenWidth';
import { MapUIBase } from '../map/MapUIBase';

export interface IslandArgs {
  /** A row of the islands' table. */
  id: number;
  mapId: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.XuanWuDao.XuanWuDaoMapUIView]: IslandArgs;
  }
}

const { Battle, Common, Core, MainCity } = LocationIds;
const ENCOUNTER_MS = 5000;
const BOX_BOTTOM = { wide: 280, narrow: 380 };
/** While one of these is there, an encounter would push it aside or lose the pet that it is about. */
const ENCOUNTER_VIEWS = [Battle.CoreBattleUI, Battle.CatchMain, Core.AlertNoTipsView];

const usesOf = (counter: TimesId) => ServiceCenter.timesService.getSubNumById(counter);
const isOccupied = () => ENCOUNTER_VIEWS.some(id => windows.isOpenOrLoading(id));
const goHome = () => LocationUtil.shared.switchMapUI(MainCity.MainCityMapView);

/** A pet island: the role roams, and every five seconds meets monsters or a pet. */
export class XuanWuDaoMapUIScript extends MapUIBase<IslandArgs> {
  boxBottom = node(Node);
  labelCostName = node(Label);
  labelCost = node(Label);
  btnAdd = node(Node);
  labelFights = node(Label);
  checkAutoBuy = node(CustomRadio);

  #offer!: ShopDefine;
  /** What a catch takes once the free ones are gone. */
  #nets!: ItemRef;
  #isLeaving = false;

  protected override async prepare({ id, mapId }: IslandArgs): Promise<boolean> {
    const { xuanWuDaoService, cfgService } = ServiceCenter;
    const hasEntered = await new Promise<boolean>(answer =>
      xuanWuDaoService.xuanwudaoEnter(
        id,
        () => answer(true),
        () => answer(false),
      ),
    );
    if (!hasEntered || this.destroyed) return false;
    const { buy, web } = cfgService.copyContainer.getXuanWuDaoDefine(id)!.cfgData;
    this.#offer = cfgService.shopContainer.getSystemShopDefine(buy)!;
    this.#nets = { ...this.#offer.goodsDefine.goods, n: web };
    this.openMap(mapId);
    return true;
  }

  override onEnable(): void {
    mainScreen()?.controlBar?.switch2MainCity();
    this.onClick(this.btnAdd, () =>
      CommonViewUtil.showShopBuyView(this.#offer, this.#nets.n, this.whileEnabled(this.#showCounters)),
    );
    this.listen(ServiceCenter.timesService, TimesServiceEvents.RefreshTimes, this.#showCounters);
    followSize(this, () => {
      this.boxBottom.bottom = isWide(this.node) ? BOX_BOTTOM.wide : BOX_BOTTOM.narrow;
    });
    this.#roam();
  }

  /** Its encounters don't outlive it. */
  override onDisable(): void {
    LocationUtil.shared.removeLocationView(Battle.CatchMain);
    if (this.isSleep()) LocationUtil.shared.removeLocationView(Battle.CoreBattleUI);
  }

  override sleep(): void {
    super.sleep();
    timers.clear(this, this.#ask);
  }

  override wakeUp(): void {
    super.wakeUp();
    this.#roam();
  }

  #showCounters(): void {
    const catches = usesOf(TimesId.XuanwudaoGrab);
    const isFree = catches > 0;
    this.labelCostName.text = `${isFree ? LANG('xuanwudao.costnamedes') : nameOf(this.#nets)}：`;
    this.labelCost.text = isFree
      ? `${catches}/${ServiceCenter.timesService.getTimesMax(TimesId.XuanwudaoGrab)}`
      : `${MaterialUtil.getMeterialCount(this.#nets)}/${this.#nets.n}`;
    this.btnAdd.visible = !isFree;
    this.labelFights.text = usesOf(TimesId.XunwudaoBattle) + LANG('commmon.wzci');
  }

  #roam(): void {
    this.#showCounters();
    timers.once(this, ENCOUNTER_MS, this.#ask);
  }

  /** The timer runs on until a battle puts the screen to sleep, so no refusal and no window that fails can stall it. */
  #ask(): void {
    if (this.#isLeaving) return;
    this.#roam();
    if (!isOccupied()) ServiceCenter.xuanWuDaoService.xuanwudaoBattle(this.whileEnabled(this.#meet));
  }

  #meet({ canGrab, battle, awards }: msgXuanwudao.SCXuanwudaoBattle): void {
    if (isOccupied()) return;
    if (canGrab) this.#meetPet(battle);
    // The fight that takes the last use is counted before its reply arrives.
    else if (usesOf(TimesId.XunwudaoBattle) > 0 || awards.length > 0) this.#fight(battle, awards);
  }

  async #fight(battle: msgBattle.Battle, awards: readonly ItemRef[]): Promise<void> {
    const showWin = async () =>
      usesOf(TimesId.XunwudaoBattle) > 0 ? showVictory(awards) : Tips.shared.showMaterials(awards);
    this.#isLeaving = !(await showFight(this, { battle, awards, showWin }));
    if (this.#isLeaving) goHome();
  }

  #meetPet(battle: msgBattle.Battle): void {
    const missing = this.#nets.n - MaterialUtil.getMeterialCount(this.#nets);
    const throwNet = this.whileEnabled(() => this.#openCatch(battle));
    const { cost } = this.#offer.goodsDefine;
    if (ServiceCenter.petService.isPackFull()) Tips.shared.showTips(LANG('common.petpackmaxdec'));
    else if (usesOf(TimesId.XuanwudaoGrab) > 0 || missing <= 0 || !this.checkAutoBuy.selected) throwNet();
    else if (missing * cost.n <= MaterialUtil.getMeterialCount(cost))
      void ServiceCenter.shopService
        .systemShopBuy(this.#offer.shopId, missing)
        .then(bought => bought && throwNet());
    else CommonViewUtil.goldEnoughTips(missing * cost.n, answer => answer === AlertAnswer.Ok && throwNet());
  }

  #openCatch(battle: msgBattle.Battle): void {
    LocationUtil.shared.showLocationView(Battle.CatchMain, {
      battle,
      catchType: CatchType.Pet,
      xuanwudaoId: this.args.id,
      endHandler: this.whileEnabled(this.#endCatch),
    });
  }

  #endCatch(result?: BattleResult): void {
    const close = this.whileEnabled(() => LocationUtil.shared.removeLocationView(Battle.CatchMain));
    const showPet = ({ petUid, petCid }: msgXuanwudao.SCXuanwudaoGrabEnd) =>
      CommonViewUtil.showCommonGetPetView(GetHeroViewType.ZhuBuChengGong, petUid, {
        petCid: petUid ? undefined : petCid,
        cb: followUp(this, Common.CommonGetHeroView, close),
      });
    if (result === BattleResult.Win)
      ServiceCenter.xuanWuDaoService.xuanwudaoGrabEnd(this.whileEnabled(showPet), close);
    else CommonViewUtil.showCommonGetHeroFailView(followUp(this, Common.CommonGetHeroFailView, close));
  }
}
