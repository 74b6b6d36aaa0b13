/*
 * Shows the tongtian tower, where the player fights the current floor, looks at others and sweeps.
 * showFloor draws whichever floor is chosen and fits the fight buttons to it. The sweep doesn't
 * depend on that choice: nextSweep works out its terms from the counters and the price, and both
 * the drawing and the tap ask it. Fights go through climb, whether started by the button or
 * automatically.
 */
import { TowerTab } from '@/core/const/adventure/tower';
import { LocationIds } from '@/core/const/LocationIds';
import { RankType } from '@/core/const/social/social';
import { TimesId } from '@/core/const/TimesId';
import { TongTianServiceEvents } from '@/core/events/adventure/TongTianServiceEvents';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Button, Node, node, taps } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ignoresTap, ingots } from '@/game/view/shortage';
import { ServiceCenter } from '@/services/ServiceCenter';
import { climb } from './climb';
import { barred, FloorListTabBase, isBarred, type SweepTerms, sweepTerms } from './FloorListTabBase';
import { AutoChallengeScript } from './sub/AutoChallengeScript';

const { Tower } = LocationIds;
const fight = () => climb(TowerTab.TongTian);

/** The tab of the tongtian tower. Its floors are listed by their numbers, the highest first. */
export class TongTianTowerEnterScript extends FloorListTabBase<number> {
  btnStart = node(Node);
  btnPassed = node(Node);
  btnCurrent = node(Node);
  btnRank = node(Node);
  btnPreview = node(Node);
  btnSweep = node(Button);
  boxAuto = node(AutoChallengeScript);

  /**
   * The floor being looked at, which need not be the one to fight; the preview reads it when
   * tapped.
   */
  #floor = 1;

  override onEnable(): void {
    const { tongTianTowerService: tower, timesService } = ServiceCenter;
    const locations = LocationUtil.shared;
    this.onClick(this.btnStart, fight);
    // Besides scrolling, this selects and draws the current floor, so the tab comes back whole
    // from another one.
    this.onClick(this.btnCurrent, this.scrollToCurrent);
    // The free sweep leaves a paid one under the finger.
    this.onFirstClick(this.btnSweep, this.#sweep);
    this.onClick(this.btnRank, () =>
      locations.showLocationView(Tower.TongTianTowerRankView, { rankId: RankType.Immortal }),
    );
    this.onClick(this.btnPreview, () =>
      locations.showLocationView(Tower.TongTianTowerReward, { id: this.#floor }),
    );
    this.followPower(tower, TongTianServiceEvents.UpdatePower);
    // Its panel has covered what the next sweep costs.
    this.listen(tower, TongTianServiceEvents.UpdateSaoDang, () => taps.forget(this.btnSweep));
    // The counters decide between a free, a paid and a barred sweep, so the button and its terms
    // follow them.
    this.listen(timesService, TimesServiceEvents.RefreshTimes, this.#showSweep);
  }

  override refreshView(): void {
    const tower = ServiceCenter.tongTianTowerService;
    super.refreshView();
    this.#showSweep();
    tower.getTowerPower(tower.getId);
    this.boxAuto.show(tower.isAutoFight, isOn => Object.assign(tower, { isAutoFight: isOn }), fight);
  }

  protected get allFloors(): number[] {
    const floors = ServiceCenter.cfgService.copyContainer.getAllTongTianDefines();
    // map makes a new array, so reverse leaves the config's list in its order. Ids 1, 2, 3 become
    // 3, 2, 1.
    return floors.map(floor => floor.cfgData.id).reverse();
  }

  protected get currentFloor(): number {
    // getId is read as a number here, not called, despite its name.
    return ServiceCenter.tongTianTowerService.getId;
  }

  protected showFloor(floor: number): void {
    const { heroId, reward } = ServiceCenter.cfgService.copyContainer.getTongTianTowerDefine(floor)!.cfgData;
    const { isEnd } = ServiceCenter.tongTianTowerService;
    const isCurrent = floor === this.currentFloor;
    this.#floor = floor;
    this.showKeeper(floor, heroId);
    this.rewards.updateReward(reward);
    // One of the three buttons shows at a time: start on the current floor, passed on it once the
    // tower is finished, and the way back on any other floor.
    this.btnStart.visible = isCurrent && !isEnd;
    this.btnPassed.visible = isCurrent && isEnd;
    this.btnCurrent.visible = !isCurrent;
  }

  #showSweep(): void {
    const terms = nextSweep();
    this.showTerms(terms);
    this.btnSweep.grey = isBarred(terms);
  }

  async #sweep(): Promise<void> {
    // Worked out again at the tap, so it goes by the counters as they are now and not as last
    // drawn.
    const terms = nextSweep();
    // A barred sweep still answers the tap, with its tip. A free one is sent at once, and a priced
    // one only if ignoresTap, given the price in ingots, lets it through.
    if (isBarred(terms)) Tips.shared.showTips(terms.tip);
    else if (!('price' in terms && ignoresTap(ingots(terms.price))))
      await ServiceCenter.tongTianTowerService.saodang();
  }
}

function nextSweep(): SweepTerms {
  const { tongTianTowerService, timesService, cfgService } = ServiceCenter;
  // Comes first, so free sweeps already counted don't show while sweeping is closed.
  if (!tongTianTowerService.isSweepOpen) return barred(LANG('copy.tongtian.notopen'));
  // One counter serves for everything: the free sweeps, those that can be bought, and the price,
  // taken from the first entry of its firstCost.
  const counter = TimesId.ImmortalSaodangFree;
  const [price] = cfgService.coreContainer.getTimesInfoById(counter)!.firstCost!;
  return sweepTerms(timesService.getSubNumById(counter), timesService.getBuySubNumById(counter), price.n);
}
