/*
 * Draws one shop offer: goods, discount badge, price, purchase limit and a buy button.
 */
import { Box, DarkButton, HBox, Image, ItemIcon, ink, PaperNote, PaperText, Row, VBox } from '@content/kit';
import { OFFER_CELL } from '@content/view/shop/shelves';

/**
 * Shared by the price and limit lines. The const assertion keeps "center" a literal type; as a
 * plain string it would not fit a prop that takes fixed words.
 */
const line = { gap: 4, align: 'center' } as const;

/**
 * The buy button and the sold-out picture both sit at the foot, so showing both would overlap
 * them.
 */
export default (
  <Box size={OFFER_CELL} script="game/module/shop/sub/ShopItemScript">
    <Row inset={[0, 0, -4, 0]} />
    <ItemIcon id="goods" centerX={0} y={20} nameRoom={46} nameSize={22}>
      <Image id="imageSlot" at={[-8, -8, 36, 36]} />
    </ItemIcon>
    <Image id="imageDiscount" at={[8, 4, 56, 56]} />
    <VBox left={0} right={0} y={146} height={64} align="center" justify="center">
      <HBox {...line}>
        <Image id="imageCost" size={[36, 36]} />
        <PaperText id="labelPrice" bold color={ink.accentOnPaper} />
      </HBox>
      <HBox id="boxLimit" {...line}>
        <PaperNote id="labelLimit" />
        <PaperNote id="labelCount" bold />
      </HBox>
    </VBox>
    <DarkButton id="buyButton" plate="s" caption="购买" width={148} centerX={0} bottom={12} />
    <Image id="imageSoldOut" skin="atlas/mall/pic_yishouwan.png" centerX={0} bottom={2} />
  </Box>
);
