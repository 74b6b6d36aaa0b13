import {
  Box,
  DarkButton,
  GoldButton,
  HBox,
  Image,
  ItemIcon,
  ink,
  Paper,
  PaperNote,
  type PropsOf,
  piece,
  Text,
} from '@content/kit';

export const BUY_WIDTH = 560;

/** The item with its name, and how many of it the player has. */
export const Goods = () => (
  <Box size={[BUY_WIDTH, 240]}>
    <Paper inset={0} />
    <ItemIcon id="materialNode" size={[112, 112]} centerX={0} y={18} nameSize={26} nameRoom={190} />
    <PaperNote id="userNumLabel" fontSize={22} centerX={0} bottom={14} />
  </Box>
);

const Step = ({ id, caption, x }: { id: string; caption: string; x: number }) => (
  <DarkButton id={id} caption={caption} width={96} at={[x, 0]} />
);

/** The count between its four steps. */
export const Counter = () => (
  <Box size={[BUY_WIDTH, 70]}>
    <Step id="subTenImage" caption="-10" x={0} />
    <Step id="subOneImage" caption="-1" x={100} />
    <Image id="buyNumLabelBg" skin={piece('panel-input')} size={[152, 62]} centerX={0} y={2}>
      <Text id="buyNumLabel" fontSize={30} bold inset={8} align="center" valign="middle" shrink />
    </Image>
    <Step id="addOneImage" caption="+1" x={364} />
    <Step id="addTenImage" caption="+10" x={464} />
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
