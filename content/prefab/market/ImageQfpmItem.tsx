import { DarkButton, Image, ink, PaperNote } from '@content/kit';
import { Ingots, ListingRow } from '@content/view/market/pieces';

export default (
  <ListingRow script="game/module/market/MarketQfpmItem">
    <PaperNote id="labelBidding" text="竞价中..." color={ink.badOnPaper} bold at={[126, 86]} />
    <Image id="imageOwnBids" skin="atlas/mall/wz_cyjj.png" at={[124, 84]} />
    <Image id="imageOwnBids" skin="atlas/mall/wz_wojia.png" centerX={20} y={20} />
    <Ingots id="labelOffer" fontSize={26} at={[296, 50]} width={104} justify="center" />
    <Ingots id="labelPrice" fontSize={22} color={ink.onPaper} at={[416, 18]} />
    <DarkButton id="btnBuyOut" plate="s" caption="一口价" right={16} y={11} />
    <Ingots id="labelNextBid" fontSize={22} color={ink.onPaper} at={[416, 76]} />
    <DarkButton id="btnBid" plate="s" caption="竞 价" right={16} y={69} />
  </ListingRow>
);
