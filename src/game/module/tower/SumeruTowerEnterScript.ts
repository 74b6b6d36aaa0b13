/*
 * Lets the player choose a floor of the sumeru tower and fight or sweep with one button. termsOf
 * decides which it is, and both the drawing and the tap ask it, so they follow the same rules.
 * showFloor keeps the chosen floor in #floor, which the rewards and the button are drawn from. The
 * rewards are drawn again at midnight, the button when the counters change.
 */
import type { SumeruTowerDefine } from '@/config/rows/tower';
import { TowerTab } from '@/core/const/adventure/tower';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { SumeruServiceEvents } from '@/core/events/adventure/SumeruServiceEvents';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { LANG } from '@/core/text/LANG';
import { alarm } from '@/core/util/alarm';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Button, Node, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { DayTurn } from '@/services/ServiceBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { climb } from './climb';
import { barred, FloorListTabBase, isBarred, type SweepTerms, sweepTerms } from './FloorListTabBase';

const MOST_REWARDS = 6;

/** The tab of the sumeru tower, whose one button fights the next floor and sweeps the cleared ones. */
export class SumeruTowerEnterScript extends FloorListTabBase<SumeruTowerDefine> {
  btnAct = node(Button);
  btnShop = node(Node);

  #floor: SumeruTowerDefine | undefined;
  /** Each weekday has rewards of its own. */
  readonly #dayTurnsAt = alarm(this, () => this.#showRewards());

  override onEnable(): void {
    const { sumeruTowerService: tower, timesService } = ServiceCenter;
    this.onClick(this.btnAct, this.#act);
    this.onClick(this.btnShop, () => LocationUtil.shared.showLocationView(LocationIds.Shop.ShopZhanwen));
    this.followPower(tower, SumeruServiceEvents.SumeruPower);
    this.listen(timesService, TimesServiceEvents.RefreshTimes, this.#showButton);
  }

  protected get allFloors(): readonly SumeruTowerDefine[] {
    return ServiceCenter.cfgService.copyContainer.getSumeruTowerDefines();
  }

  protected get currentFloor(): SumeruTowerDefine {
    // Ids count from 1, so id 3 is found at index 2. An id past the end finds nothing, and the
    // last floor is taken instead.
    return this.allFloors[ServiceCenter.sumeruTowerService.id - 1] ?? this.allFloors.at(-1);
  }

  protected showFloor(floor: SumeruTowerDefine): void {
    // The base class shows the current floor again after the layout; without this check the keeper
    // would be drawn and the power asked for twice.
    if (floor === this.#floor) return;
    const { id, role } = floor.cfgData;
    // Must come before #showRewards and #showButton, which read it.
    this.#floor = floor;
    this.showKeeper(id, role);
    ServiceCenter.sumeruTowerService.getSumeruPower(id);
    this.#showRewards();
    this.#showButton();
  }

  #showRewards(): void {
    const rewards = ServiceCenter.cfgService.recoveryContainer.getShownItems(this.#floor!.rewardId);
    this.rewards.updataMaterials(rewards.slice(0, MOST_REWARDS));
    // Each drawing sets the alarm for the next midnight, so the alarm's own call arranges the one
    // after it.
    this.#dayTurnsAt(ServerTimeUtil.getNextServerTime(DayTurn.Midnight));
  }

  #showButton(): void {
    // The counters can change before a floor has been shown.
    if (!this.#floor) return;
    const terms = termsOf(this.#floor);
    const isCleared = ServiceCenter.sumeruTowerService.isCleared(this.#floor.cfgData.id);
    this.showTerms(terms);
    this.btnAct.caption = isCleared ? LANG('common.saodang') : LANG('common.wztz');
    this.btnAct.grey = isBarred(terms);
  }

  #act(): Promise<unknown> | undefined {
    const terms = termsOf(this.#floor!);
    // No terms means the floor is to be fought. A barred sweep does nothing, and a free or priced
    // one is sent.
    if (!terms) return climb(TowerTab.Sumeru);
    return isBarred(terms) ? undefined : ServiceCenter.sumeruTowerService.saodangSumeru();
  }
}

/** None for the floor that is to be fought. */
function termsOf({ cfgData: { id, cost } }: SumeruTowerDefine): SweepTerms | undefined {
  const { sumeruTowerService: tower, timesService } = ServiceCenter;
  // If floor 5 is next, it has no terms, while floor 6, not cleared either, is barred with the
  // condition as its tip.
  if (!tower.isCleared(id)) return id === tower.id ? undefined : barred(LANG('sumeru.condition'));
  return sweepTerms(
    timesService.getSubNumById(TimesId.SumerutowerSaodangFree),
    timesService.getBuySubNumById(TimesId.SumerutowerSaodangBuy),
    cost.n,
  );
}
