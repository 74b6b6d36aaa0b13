/*
 * Runs a stay on a pet island as a loop of timed encounters. prepare enters the island and sets
 * the offer and the nets that the counters and purchases rely on. #roam redraws the counters and
 * arms the timer for #ask, which requests an encounter and hands it to #meet, and from there to a
 * fight or a catch. #isBusy admits one encounter at a time and #isLeaving stops the asking after a
 * defeat. sleep clears the timer, and wakeUp starts the loop again.
 */
import type { ShopDefine } from '@/config/rows/shop';
import { BattleResult, CatchType, GetHeroViewType } from '@/core/const/battle/battle';
import { type ItemRef, MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, taps, timers } from '@/engine';
import { answerOf } from '@/game/view/answerOf';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { goldEnoughTips, ingots, nameOf } from '@/game/view/shortage';
import { tellOnReturn } from '@/game/view/tellOnReturn';
import type { msgBattle, msgXuanwudao } from '@/generated/messages';
import { listenToBag } from '@/services/bag/listenToBag';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { showFight, showVictory } from '../battle/showFight';
import { GameLayerScript } from '../GameLayerScript';
import { AutoBuyScript } from '../kit/AutoBuyScript';
import { followSize, isWide } from '../main/screenWidth';
import { MapUIBase } from '../map/MapUIBase';

export interface IslandArgs {
  /** A row of the islands' table. */
  id: number;
  mapId: number;
}

/**
 * Ties the view's id to its argument type, so the compiler checks what callers pass when they open
 * it.
 */
declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.XuanWuDao.XuanWuDaoMapUIView]: IslandArgs;
  }
}

const { Battle, Common, MainCity } = LocationIds;
const ENCOUNTER_MS = 5000;
const BOX_BOTTOM = { wide: 280, narrow: 380 };

const usesOf = (counter: TimesId) => ServiceCenter.timesService.getSubNumById(counter);
/** An encounter would push another battle aside. */
const isOccupied = () => LocationUtil.shared.isComing(Battle.CoreBattleUI);
const isElsewhere = () => isOccupied() || GameLayerScript.isInWindow;
const goHome = () => LocationUtil.shared.switchMapUI(MainCity.MainCityMapView);

/** A pet island: the role roams, and every five seconds meets monsters or a pet. */
export class XuanWuDaoMapUIScript extends MapUIBase<IslandArgs> {
  boxBottom = node(Node);
  labelCostName = node(Label);
  labelCost = node(Label);
  btnAdd = node(Node);
  labelFights = node(Label);
  autoBuy = node(AutoBuyScript);

  #offer!: ShopDefine;
  /** What a catch takes once the free ones are gone. */
  #nets!: ItemRef;
  /** From the request for an encounter to its last popup. */
  #isBusy = false;
  #isLeaving = false;

  protected override async prepare({ id, mapId }: IslandArgs): Promise<boolean> {
    const { xuanWuDaoService, cfgService } = ServiceCenter;
    // Entry may be refused, and the view may be destroyed while the reply is on its way; in both
    // cases no map is opened.
    if (!(await xuanWuDaoService.xuanwudaoEnter(id)) || this.destroyed) return false;
    const { buy, web } = cfgService.copyContainer.getXuanWuDaoDefine(id)!.cfgData;
    this.#offer = cfgService.shopContainer.getSystemShopDefine(buy)!;
    // The item that the offer sells, with its count replaced by web. The spread must come first,
    // or a count in the goods would win.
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
    listenToBag(this, this.#showCounters);
    followSize(this, () => {
      this.boxBottom.bottom = isWide(this.node) ? BOX_BOTTOM.wide : BOX_BOTTOM.narrow;
    });
    this.#roam();
  }

  /** Its encounters don't outlive it. */
  override onDisable(): void {
    LocationUtil.shared.removeLocationView(Battle.CatchMain);
    // The battle is removed only if this screen is asleep, the state in which a running battle
    // leaves it.
    if (this.isSleep()) LocationUtil.shared.removeLocationView(Battle.CoreBattleUI);
  }

  override sleep(): void {
    super.sleep();
    // Otherwise encounters would still be requested during the battle.
    timers.clear(this, this.#ask);
  }

  override wakeUp(): void {
    super.wakeUp();
    this.#roam();
  }

  /** For the next catch; none where that is free. */
  get #missingNets(): number {
    if (usesOf(TimesId.XuanwudaoGrab) > 0) return 0;
    // With 5 needed and 3 in the bag, 2 are missing; with 7 in the bag the result is 0, not -2.
    return Math.max(0, this.#nets.n - MaterialUtil.getMeterialCount(this.#nets));
  }

  get #netsPrice(): number {
    // The cost is for one net: 2 missing at 10 each make 20, and a free catch makes 0.
    return this.#missingNets * this.#offer.goodsDefine.cost.n;
  }

  #showCounters(): void {
    const catches = usesOf(TimesId.XuanwudaoGrab);
    const isFree = catches > 0;
    this.labelCostName.text = `${isFree ? LANG('xuanwudao.costnamedes') : nameOf(this.#nets)}：`;
    // Either the free catches left out of their maximum, or the nets owned out of those that one
    // catch takes.
    this.labelCost.text = isFree
      ? `${catches}/${ServiceCenter.timesService.getTimesMax(TimesId.XuanwudaoGrab)}`
      : `${MaterialUtil.getMeterialCount(this.#nets)}/${this.#nets.n}`;
    this.btnAdd.visible = !isFree;
    this.autoBuy.show(this.#netsPrice);
    this.labelFights.text = usesOf(TimesId.XunwudaoBattle) + LANG('commmon.wzci');
  }

  #roam(): void {
    this.#showCounters();
    // Fires once; #ask keeps the loop going by calling #roam again.
    timers.once(this, ENCOUNTER_MS, this.#ask);
  }

  /** The timer runs on until a battle puts the screen to sleep, so no refusal and no window that fails can stall it. */
  async #ask(): Promise<void> {
    if (this.#isLeaving) return;
    this.#roam();
    // A tick that falls into a running encounter passes without a request, and the next one tries
    // again five seconds later.
    if (this.#isBusy || isOccupied()) return;
    this.#isBusy = true;
    try {
      const encounter = await this.settled(ServiceCenter.xuanWuDaoService.xuanwudaoBattle());
      // A battle may have come up while the reply was on its way. The encounter is then not
      // played, and its awards are shown as loot.
      if (encounter && isOccupied()) Tips.shared.showLoot(encounter.awards);
      else if (encounter) await this.whileEnabled(this.#meet(encounter));
    } finally {
      // Released after errors and early ends too; if the flag stayed set, no further encounter
      // would be requested.
      this.#isBusy = false;
    }
  }

  async #meet({ canGrab, battle, awards }: msgXuanwudao.SCXuanwudaoBattle): Promise<void> {
    // A pet takes precedence over a fight. With neither a pet, a use left nor awards, nothing is
    // shown.
    if (canGrab) await this.#meetPet(battle);
    // The fight that takes the last use is counted before its reply arrives.
    else if (usesOf(TimesId.XunwudaoBattle) > 0 || awards.length > 0) await this.#fight(battle, awards);
  }

  async #fight(battle: msgBattle.Battle, awards: readonly ItemRef[]): Promise<void> {
    // Uses and windows are looked at when the fight has been won, not when it starts, as both may
    // change in between.
    const showWin = async () =>
      usesOf(TimesId.XunwudaoBattle) > 0 && !GameLayerScript.isInWindow
        ? showVictory(awards)
        : Tips.shared.showLoot(awards);
    const showLoss = async () => {
      // Set before the defeat window is awaited, so a tick of the timer meanwhile returns at once
      // instead of asking for another encounter.
      this.#isLeaving = true;
      if (!GameLayerScript.isInWindow) await LocationUtil.shared.visit(Common.CommonBattleFailView);
    };
    await showFight(this, { battle, awards, showWin, showLoss });
    // A fight that the player has asked for meanwhile makes up for the lost one.
    this.#isLeaving &&= !isOccupied();
    if (!this.#isLeaving) return;
    // Not awaited, so the way home doesn't depend on when the player leaves his window.
    if (GameLayerScript.isInWindow) void tellOnReturn(LANG('xuanwudao.lostTips'));
    void this.insist(goHome);
  }

  async #meetPet(battle: msgBattle.Battle): Promise<void> {
    // The pack is checked before the nets, so none are bought for a pet that has no room.
    if (ServiceCenter.petService.isPackFull()) Tips.shared.showTips(LANG('common.petpackmaxdec'));
    else if (await this.whileEnabled(taps.unasked(() => this.#hasNets()))) await this.#catch(battle);
  }

  /** The missing ones are bought where the player asks for it; without that he sees to it himself. */
  async #hasNets(): Promise<boolean> {
    const [missing, price] = [this.#missingNets, this.#netsPrice];
    // True lets the catch begin, so missing nets alone don't end the encounter here when automatic
    // buying is off.
    if (missing === 0 || !this.autoBuy.selected) return true;
    if (!MaterialUtil.hasMaterialCount([ingots(price)])) return goldEnoughTips(price);
    await ServiceCenter.shopService.systemShopBuy(this.#offer.shopId, missing);
    // He may just have bought them himself.
    return this.#missingNets === 0;
  }

  async #catch(battle: msgBattle.Battle): Promise<void> {
    // Waits until the catch window reports its result through endHandler.
    const result = await this.whileEnabled(
      answerOf<BattleResult>(endHandler =>
        LocationUtil.shared.showLocationView(Battle.CatchMain, {
          battle,
          catchType: CatchType.Pet,
          xuanwudaoId: this.args.id,
          endHandler,
        }),
      ),
    );
    // The catch window stays until the result has been dealt with, and is removed only then.
    await this.whileEnabled(this.#showCatch(result === BattleResult.Win));
    LocationUtil.shared.removeLocationView(Battle.CatchMain);
  }

  /** Over a fight that the player has asked for meanwhile, or over his windows, no popup follows. */
  async #showCatch(isCaught: boolean): Promise<void> {
    const locations = LocationUtil.shared;
    if (!isCaught) {
      if (!isElsewhere()) await locations.visit(Common.CommonGetHeroFailView);
      return;
    }
    // Asked for wherever the player is, because both the loot line and the popup need the pet from
    // this reply.
    const pet = await this.whileEnabled(ServiceCenter.xuanWuDaoService.xuanwudaoGrabEnd());
    if (!pet) return;
    // Checked after the reply, since he may have opened a window or begun a fight while it was on
    // its way.
    if (isElsewhere()) {
      Tips.shared.showLoot([{ t: MaterialType.Pet, id: pet.petCid, n: 1 }]);
      return;
    }
    // petCid is passed only if petUid is falsy, so the popup is given the pet's uid or else falls
    // back on its cid.
    await locations.visit(Common.CommonGetHeroView, {
      type: GetHeroViewType.ZhuBuChengGong,
      itemType: MaterialType.Pet,
      heroId: pet.petUid,
      petCid: pet.petUid ? undefined : pet.petCid,
    });
  }
}
