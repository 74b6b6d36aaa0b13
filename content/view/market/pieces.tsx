import {
  Box,
  Countdown,
  HBox,
  Image,
  ItemIcon,
  ink,
  PAGE_WIDTH,
  PaperNote,
  PaperText,
  type PropsOf,
  piece,
  Row,
} from '@content/kit';

export const LISTING_ROW = [PAGE_WIDTH, 148] as const;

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

/** What the rows of both pages have; their scripts extend `MarketRowBase`. A `note` is a third line under the name. */
export const ListingRow = ({ note, children, ...box }: { note?: string } & PropsOf<typeof Box>) => (
  <Box size={LISTING_ROW} {...box}>
    <Row id="imageRow" inset={[0, 0, -4, 0]} />
    <ItemIcon id="goods" at={[20, 24]} showName={false} />
    <PaperText id="labelName" fontSize={26} bold at={[132, note ? 20 : 36, 166, 36]} valign="middle" shrink />
    <Countdown
      id="time"
      pattern="{p0}后结束"
      color={ink.quietOnPaper}
      stroke={0}
      bold={false}
      fontSize={20}
      at={[132, note ? 62 : 78]}
    />
    {note !== undefined && <PaperNote text={note} at={[132, 94]} />}
    {children}
  </Box>
);
