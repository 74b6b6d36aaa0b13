/*
 * One lot in the auction of the whole server, with the current offer, marks for the state of the
 * bidding, and buttons for bidding and for buying at once. Price puts caption and amount side by
 * side in a button, and passes its id and remaining settings on to the amount, so a font size
 * given to it leaves the caption at 22.
 */
import { DarkButton, GoldButton, HBox, Image, ink, Label, PaperNote, type PropsOf } from '@content/kit';
import { Ingots, ListingRow } from '@content/view/market/pieces';

/** What a button asks for, and its price; `id` names the price. */
const Price = ({ caption, color, ...price }: { caption: string } & PropsOf<typeof Ingots>) => (
  <HBox inset={[0, 0, 6, 0]} gap={8} align="center" justify="center">
    <Label text={caption} fontSize={22} bold color={color} />
    <Ingots color={color} {...price} />
  </HBox>
);

/**
 * Keeps both buttons at one width and one right edge; only their y differs.
 */
const action = { width: 206, right: 14 } as const;

/**
 * Two pictures share the id "imageOwnBids" and so belong together. The lower one stands at y 98,
 * in the same place as "labelBidding", and would cover it if both were shown.
 */
export default (
  <ListingRow script="game/module/market/MarketQfpmItem">
    <Ingots id="labelOffer" fontSize={34} at={[296, 52]} width={136} justify="center" />
    <PaperNote
      id="labelBidding"
      text="竞价中..."
      color={ink.badOnPaper}
      bold
      at={[296, 98, 136, 26]}
      align="center"
    />
    <Image id="imageOwnBids" skin="atlas/mall/wz_wojia.png" at={[324, 18]} />
    <Image id="imageOwnBids" skin="atlas/mall/wz_cyjj.png" at={[315, 98]} />
    <GoldButton id="btnBid" y={8} {...action}>
      <Price id="labelNextBid" caption="竞 价" fontSize={28} color={ink.onGold} />
    </GoldButton>
    <DarkButton id="btnBuyOut" plate="s" y={82} {...action}>
      <Price id="labelPrice" caption="一口价" color={ink.title} />
    </DarkButton>
  </ListingRow>
);
