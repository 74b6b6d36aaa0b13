/*
 * Works through a queue of gained lots: the first is drawn, either button drops it, and the window
 * closes when none is left. The draw in onAwake reads the first entry, so prepare must have filled
 * the queue by then.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { Node, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { msgMarket } from '@/generated/messages';
import { goodsOf } from '@/services/market/bids';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

type Records = readonly Pick<msgMarket.MarketItem, 'id' | 'uid'>[];

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Market.MarketItem]: Records;
  }
}

/** Presents the lots that were just gained, one after another. */
export class MarketItemScript extends ViewScriptBase<Records> {
  goods = node(MaterialIconSimpleScript);
  btnAccept = node(Node);
  btnDecline = node(Node);

  /** The shown one first. */
  #queue: Records = [];

  protected override prepare(records: Records): boolean {
    // An id that hasMaterial refuses never reaches the queue, which #draw relies on when it looks
    // up the row without a check.
    this.#queue = Array.from(records).filter(({ id }) => ServiceCenter.marketService.hasMaterial(id));
    return this.#queue.length > 0;
  }

  override onAwake(): void {
    this.onClick(this.btnDecline, this.#next);
    this.onClick(this.btnAccept, () => {
      const [{ id, uid }] = this.#queue;
      LocationUtil.shared.showLocationView(LocationIds.Market.MarketUseTips, { id, uid });
      // The queue moves on without waiting for what the player chooses in the other window.
      this.#next();
    });
    this.#draw();
  }

  #next(): void {
    this.#queue = this.#queue.slice(1);
    if (this.#queue.length > 0) this.#draw();
    else this.close();
  }

  #draw(): void {
    this.goods.updataView(goodsOf(ServiceCenter.marketService.getMaterialById(this.#queue[0].id)!));
  }
}
