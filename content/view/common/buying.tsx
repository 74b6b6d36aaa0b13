import {
  Box,
  Counter,
  DarkButton,
  GoldButton,
  GrowingPopup,
  HBox,
  Image,
  ItemIcon,
  ink,
  Paper,
  PaperNote,
  type PropsOf,
  Text,
} from '@content/kit';

export const BUY_WIDTH = 560;

/** The item with its name, and how many of it the player has. */
export const Goods = () => (
  <Box id="boxGoods" size={[BUY_WIDTH, 240]}>
    <Paper inset={0} />
    <ItemIcon id="materialNode" size={[112, 112]} centerX={0} y={18} nameSize={26} nameRoom={190} />
    <PaperNote id="userNumLabel" fontSize={22} centerX={0} bottom={14} />
  </Box>
);

export const Total = () => (
  <HBox size={[BUY_WIDTH, 44]} gap={6} align="center" justify="center">
    <Text id="costDesLabel" text="总价:" color={ink.quietOnLacquer} />
    <Image id="costMaterialIcon" size={[44, 44]} />
    <Text id="costNumLabel" fontSize={28} color={ink.heading} bold />
  </HBox>
);

/** A second tap before the reply would buy twice. */
export const BuyButton = (props: PropsOf<typeof GoldButton>) => (
  <GoldButton id="buyButton" caption="购 买" width={220} clickCooldown={500} {...props} />
);

/** A whole popup for buying so many of one offer; its script extends `BuyPopupBase`. */
export const BuyPopup = ({ script }: { script: string }) => (
  <GrowingPopup title="购买道具" width={600} close="closeImage" script={script}>
    <Goods />
    <Counter />
    <Total />
    <HBox width={BUY_WIDTH} gap={40} justify="center">
      <DarkButton id="cancelButton" caption="取消" width={220} />
      <BuyButton />
    </HBox>
  </GrowingPopup>
);
