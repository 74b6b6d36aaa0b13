import { PaperNote, PaperText } from '@content/kit';
import { Ingots, ListingRow } from '@content/view/market/pieces';

export default (
  <ListingRow script="game/module/market/MarketMyItem">
    <PaperNote text="全服拍卖" at={[126, 86]} />
    <PaperText id="labelState" at={[310, 30]} width={150} align="center" />
    <Ingots id="labelOffer" at={[310, 66]} width={150} justify="center" />
    <Ingots id="labelIncome" fontSize={28} at={[486, 48]} width={150} justify="center" />
  </ListingRow>
);
