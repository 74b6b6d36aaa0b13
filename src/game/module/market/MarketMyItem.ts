/*
 * Completes the shared row with a state text, which has its own wording while offerNum is 0, and
 * with the current offer as the income.
 */
import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { MarketRowBase } from './MarketRowBase';

/** One of the player's own listings. */
export class MarketMyItem extends MarketRowBase {
  labelState = node(Label);
  labelIncome = node(Label);

  override updateItem(): void {
    super.updateItem();
    const { offer, offerNum } = this.data;
    this.labelState.text = offerNum ? LANG('market.complete', offerNum) : LANG('market.noprice');
    this.labelIncome.text = offer;
  }
}
