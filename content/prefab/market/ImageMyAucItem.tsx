/*
 * One of the player's own auctions, with its state above the offer and the income in a larger size
 * beside them.
 */
import { PaperText } from '@content/kit';
import { Ingots, ListingRow } from '@content/view/market/pieces';

/**
 * State and offer share x and width, so they stay centred on one line.
 */
export default (
  <ListingRow note="全服拍卖" script="game/module/market/MarketMyItem">
    <PaperText id="labelState" at={[310, 36]} width={150} align="center" />
    <Ingots id="labelOffer" at={[310, 74]} width={150} justify="center" />
    <Ingots id="labelIncome" fontSize={34} at={[486, 54]} width={150} justify="center" />
  </ListingRow>
);
