import { node, Script } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import type { msgMarket } from '@/generated/messages';

/** A page of the market window. */
export abstract class MarketTabBase extends Script {
  list = node(CustomListScript<msgMarket.GoodsItem>);

  /** Shows market page 1, 2 or 3. */
  abstract refresh(marketType: number): void;
}
