/*
 * Lays out a discounted good: icon, discount mark, current and former price, a state line and a
 * sold-out stamp.
 */
import { Box, HBox, Image, ItemIcon, ink, PaperNote, PaperText, Row } from '@content/kit';
import { GOOD_CELL } from '@content/view/activity/tehuilibao/cells';

/**
 * Stretches the price line across the cell and centres its contents, whatever the length of the
 * prices.
 */
const line = { left: 0, right: 0, gap: 2, align: 'center', justify: 'center' } as const;

/**
 * The strike-through is a 2-high box inside the wrapper of labelFormer, so it follows the text's
 * width and sticks out 2 at both ends.
 */
export default (
  <Box size={GOOD_CELL} script="game/module/activity/tehuilibao/ZksdItemScript">
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <ItemIcon id="goods" tooltip={false} touch="none" centerX={0} y={20} nameRoom={46} nameSize={22} />
    <Image id="imageDiscount" at={[6, 4, 56, 56]} />
    <HBox {...line} y={152} height={40}>
      <Image id="imageCost" size={[36, 36]} />
      <PaperText id="labelPrice" fontSize={28} bold color={ink.accentOnPaper} />
      <Image id="imageFormer" size={[26, 26]} alpha={0.6} />
      <Box>
        <PaperNote id="labelFormer" />
        <Box fill={ink.badOnPaper} left={-2} right={-2} height={2} centerY={0} />
      </Box>
    </HBox>
    <PaperNote id="labelState" bold at={[10, 196, 192, 30]} align="center" valign="middle" shrink />
    <Image id="imageSoldOut" skin="atlas/mall/pic_yishouwan.png" centerX={0} y={40} />
  </Box>
);
