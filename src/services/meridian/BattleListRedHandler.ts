/*
 * Remembers which tab and which art the meridian window shows, and works out from prices and the
 * bag which red dots are lit. The setters store the choice first and then dispatch on the lineup's
 * dispatcher, so a listener reads the new value. The checks take their prices from veinState and
 * artState; the ones by seat also ask for a hero there, and the ones over the whole lineup are
 * built from those.
 */
import { JingmaiTab } from '@/core/const/equipment/meridian';
import type { ItemRef } from '@/core/const/items';
import type { EventDispatcher } from '@/core/EventDispatcher';
import { BattleListServiceEvents as Events } from '@/core/events/equipment/BattleListServiceEvents';
import { MaterialUtil } from '../bag/MaterialUtil';
import { ServiceCenter } from '../ServiceCenter';
import { SEATS } from '../seat/seats';
import { artState, veinState } from './meridianState';

/**
 * An undefined price means there is no step to buy, so it counts as not payable rather than as
 * free.
 */
const canPay = (price: ItemRef | undefined) =>
  price !== undefined && MaterialUtil.getMeterialCount(price) >= price.n;
const arts = () => ServiceCenter.cfgService.materialContainer.getXinfaDefines();
const hasHero = (seat: number) => ServiceCenter.battleListService.isHaveHeroBySeatId(seat);

/** What the meridian window shows, and the dots that follow it. */
export class BattleListRedHandler {
  #tab = JingmaiTab.JingMai;
  #xinfaIdx = 0;

  constructor(private readonly lineup: EventDispatcher) {}

  getGenerJingMaiType(): JingmaiTab {
    return this.#tab;
  }

  setGenerJingMaiType(tab: JingmaiTab): void {
    this.#tab = tab;
    this.lineup.dispatchEvent(Events.GenerJingmaiTypeChangedEvent);
  }

  getXinfaIdx(): number {
    return this.#xinfaIdx;
  }

  setXinfaIdx(index: number): void {
    this.#xinfaIdx = index;
    this.lineup.dispatchEvent(Events.GenerXinfaIdxChangedEvent);
  }

  /**
   * Doesn't ask whether the seat has a hero; checkGenerJingMaiRedInfoBySeatId adds that.
   */
  checkVeinUpgradeRed(seat: number): boolean {
    return canPay(veinState(seat).price);
  }

  /**
   * The index must lie within the list of arts, because artState reads the art's row at once.
   */
  checkXinFaUpgradeRedByXinfaIdx(seat: number, index: number): boolean {
    return canPay(artState(seat, arts()[index]).price);
  }

  checkXinFaSkillUpgradeRedByXinfaIdx(seat: number, index: number): boolean {
    return canPay(artState(seat, arts()[index]).skillPrice);
  }

  checkGenerJingMaiRedInfoBySeatId(seat: number): boolean {
    return hasHero(seat) && this.checkVeinUpgradeRed(seat);
  }

  checkGenerXinFaRedInfoBySeatId(seat: number): boolean {
    return hasHero(seat) && this.#anyArtCanGrow(seat, 0);
  }

  checkGenerJingMaiRedInfo(): boolean {
    return SEATS.some(seat => this.checkGenerJingMaiRedInfoBySeatId(seat));
  }

  checkGenerXinFaRedInfo(): boolean {
    return SEATS.some(seat => this.checkGenerXinFaRedInfoBySeatId(seat));
  }

  /**
   * Follows the open tab, so a seat can be lit on one tab and dark on the other. A tab that is
   * neither of the two gives false.
   */
  checkJingMaiHeroHeadListRedInfo(seat: number): boolean {
    if (this.#tab === JingmaiTab.JingMai) return this.checkGenerJingMaiRedInfoBySeatId(seat);
    return this.#tab === JingmaiTab.XinFa && this.checkGenerXinFaRedInfoBySeatId(seat);
  }

  /**
   * With index 2 shown this looks at the arts from 3 on; at the last art the slice is empty and
   * the answer is false.
   */
  checkXinFaArrowRightRedInfo(): boolean {
    return this.#anyArtCanGrow(ServiceCenter.battleListService.currentListIndex, this.#xinfaIdx + 1);
  }

  /**
   * The end is exclusive: index 2 looks at arts 0 and 1, and index 0 at none.
   */
  checkXinFaArrowLeftRedInfo(): boolean {
    return this.#anyArtCanGrow(ServiceCenter.battleListService.currentListIndex, 0, this.#xinfaIdx);
  }

  #anyArtCanGrow(seat: number, start: number, end?: number): boolean {
    const states = arts()
      .slice(start, end)
      .map(art => artState(seat, art));
    return states.some(({ price, skillPrice }) => canPay(price) || canPay(skillPrice));
  }
}
