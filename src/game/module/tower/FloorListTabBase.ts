/*
 * Holds what a tower tab with a floor list needs: the list, the keeper of the shown floor and the
 * terms of a sweep. refreshView fills the list and draws the current floor, then scrolls to it
 * once the list has its layout. Subclasses supply the floors and draw one in showFloor, which must
 * bear being called again for the same floor. sweepTerms makes the terms, and showTerms draws
 * them.
 */
import { LoadGroup } from '@/core/const/LoadGroup';
import { onLacquer } from '@/core/const/palette';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, timers } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ServiceCenter } from '@/services/ServiceCenter';
import { showFigure } from '../kit/showFigure';
import { TowerEnterBaseScript } from './TowerEnterBaseScript';

/** Words about the next sweep, or its price. */
export type SweepTerms = { tip: string; isBarred: boolean } | { price: number };

/** By then the list has its size, and so its cells. */
const LAYOUT_FRAMES = 2;
const FLOORS_ABOVE_CHOSEN = 3;

/** A tower whose floors are chosen from a list, and which can be swept. */
export abstract class FloorListTabBase<Floor> extends TowerEnterBaseScript {
  floors = node(CustomListScript<Floor>);
  labelFloor = node(Label);
  labelBoss = node(Label);
  boxModel = node(MovieClipScript);
  labelSweepTip = node(Label);
  boxCost = node(Node);
  labelCost = node(Label);

  protected abstract get allFloors(): readonly Floor[];
  protected abstract get currentFloor(): Floor;
  protected abstract showFloor(floor: Floor): void;

  override onDestroy(): void {
    DragonBonesRes.shared.clearGroup(LoadGroup.AvataModelShow);
  }

  override refreshView(): void {
    this.floors.setSelectHandler((_, floor) => this.showFloor(floor));
    this.floors.setParam(this.allFloors);
    // Drawn at once, so the tab isn't empty during the frames before scrollToCurrent.
    this.showFloor(this.currentFloor);
    timers.afterFrames(this, LAYOUT_FRAMES, this.scrollToCurrent);
  }

  protected scrollToCurrent(): void {
    // indexOf compares objects by identity, so currentFloor must be an element of allFloors and
    // not an equal copy, or the index is -1.
    const index = this.floors.getDataSource().indexOf(this.currentFloor);
    this.floors.scrollToItemMiddle(index, FLOORS_ABOVE_CHOSEN);
    this.floors.clearAllSelectItem();
    this.floors.selectItem(index, false);
    // Called directly, so the current floor is drawn whether or not selecting it runs the handler.
    this.showFloor(this.currentFloor);
  }

  protected showKeeper(floor: number, heroId: number): void {
    const keeper = ServiceCenter.cfgService.materialContainer.getHeroDefine(heroId)!;
    this.labelFloor.text = LANG('common.dijiceng', floor);
    this.labelBoss.text = keeper.cfgData.name;
    showFigure(this.boxModel, keeper);
  }

  protected showTerms(terms: SweepTerms | undefined): void {
    // Both are hidden first, so that a price and a tip don't show together and undefined leaves
    // neither.
    this.boxCost.visible = this.labelSweepTip.visible = false;
    if (!terms) return;
    if ('price' in terms) {
      this.boxCost.visible = true;
      this.labelCost.text = terms.price;
      return;
    }
    this.labelSweepTip.visible = true;
    this.labelSweepTip.text = terms.tip;
    this.labelSweepTip.color = terms.isBarred ? onLacquer.bad : onLacquer.good;
  }
}

export const barred = (tip: string): SweepTerms => ({ tip, isBarred: true });

/**
 * False for a price and for undefined; where it is true, the caller may read terms.tip.
 */
export const isBarred = (terms: SweepTerms | undefined): terms is SweepTerms & { tip: string } =>
  terms !== undefined && 'tip' in terms && terms.isBarred;

/** Free sweeps first, then those that can be bought. */
export function sweepTerms(free: number, paid: number, price: number): SweepTerms {
  // One free and three paid give the free tip, none and three give the price, and none of either
  // gives the barred tip.
  if (free > 0) return { tip: LANG('copy.tongtian.free'), isBarred: false };
  return paid > 0 ? { price } : barred(LANG('copy.tongtian.full'));
}
