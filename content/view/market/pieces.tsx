import {
  Box,
  Countdown,
  HBox,
  Image,
  ItemIcon,
  ink,
  PAGE_WIDTH,
  PaperText,
  type PropsOf,
  piece,
  Row,
} from '@content/kit';

export const LISTING_ROW = [PAGE_WIDTH, 132] as const;

/** An ingot and a number; `id` names the number. */
export const Ingots = ({
  id,
  color = ink.accentOnPaper,
  fontSize = 24,
  ...box
}: { color?: string; fontSize?: number } & PropsOf<typeof HBox>) => (
  <HBox height={36} gap={4} align="center" {...box}>
    <Image skin={piece('coin-gold')} />
    <PaperText id={id} fontSize={fontSize} bold color={color} />
  </HBox>
);

/** What the rows of both pages have; their scripts extend `MarketRowBase`. */
export const ListingRow = ({ children, ...box }: PropsOf<typeof Box>) => (
  <Box size={LISTING_ROW} {...box}>
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <ItemIcon id="goods" at={[18, 18]} showName={false} />
    <PaperText id="labelName" fontSize={26} bold at={[126, 14, 172, 36]} valign="middle" shrink />
    <Countdown
      id="time"
      pattern="{p0}后结束"
      color={ink.quietOnPaper}
      stroke={0}
      bold={false}
      fontSize={20}
      at={[126, 54]}
    />
    {children}
  </Box>
);
