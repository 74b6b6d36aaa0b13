import { CloseButton, GoldButton } from './buttons';
import { Box, HBox, Image, type PropsOf, VBox } from './elements';
import { Lacquer, Paper, Popup } from './frames';
import type { Children } from './jsx-runtime';
import { ink, piece } from './look';
import { Note, RimText, Text } from './texts';
import { VirtualList } from './widgets';

type BoxProps = PropsOf<typeof Box>;

interface ColumnProps extends BoxProps {
  width: number;
  /** Room above, beside and below the children. */
  room: readonly [top: number, side: number, bottom: number];
  gap?: number;
}

/** Children one under the other, with room around them; as high as that makes it. */
export const Column = ({ width, room: [top, side, bottom], gap = 12, children, ...box }: ColumnProps) => (
  <VBox width={width} {...box}>
    <Box size={[0, top]} />
    <VBox x={side} width={width - 2 * side} gap={gap}>
      {children}
    </VBox>
    <Box size={[0, bottom]} />
  </VBox>
);

/** Parchment that is as high as what is written on it. */
export const Sheet = ({
  id,
  room = [20, 24, 20],
  ...column
}: Omit<ColumnProps, 'room'> & Partial<ColumnProps>) => (
  <Box id={id} width={column.width}>
    <Paper inset={0} />
    <Column room={room} {...column} />
  </Box>
);

/** A popup that is as high as its children; they have 40 less than its width. */
export const GrowingPopup = ({ width, children, ...popup }: { width: number } & PropsOf<typeof Popup>) => (
  <Popup width={width} height={undefined} {...popup}>
    <Column width={width} room={[60, 20, 26]} gap={16}>
      {children}
    </Column>
    {popup.close === false && <TapToClose />}
  </Popup>
);

/** Under a popup that has no close button. */
export const TapToClose = () => (
  <Image skin={piece('band-tip')} size={[300, 38]} centerX={0} bottom={-54}>
    <Note text="点击空白处关闭" centered />
  </Image>
);

const CARD_WIDTH = 560;
const CARD_SIDE = 28;
const HEAD_HEIGHT = 148;
export const CARD_TEXT_WIDTH = CARD_WIDTH - 2 * CARD_SIDE;

interface CardProps extends BoxProps {
  /** Stands in the head's left square, 112 wide. */
  picture: Children;
  /** Lines under the name. */
  facts: Children;
  nameId?: string;
  closable?: boolean;
}

/** The card of an item or a skill: a head with picture, name and facts, and below it as much as there is to say. */
export const Card = ({ picture, facts, nameId = 'labelName', closable, children, ...root }: CardProps) => (
  <Box width={CARD_WIDTH} centered touch="catch" {...root}>
    <Lacquer id="imgBg" inset={[0, 0, -4, 0]} />
    <Image id="imageHead" skin={piece('card-head-0')} at={[6, 6, CARD_WIDTH - 12, HEAD_HEIGHT]} />
    <Box at={[CARD_SIDE - 4, 24, 112, 112]}>{picture}</Box>
    <VBox at={[154, 12, 360, HEAD_HEIGHT - 12]} gap={6} justify="center">
      <RimText id={nameId} fontSize={32} color={ink.heading} size={[360, 42]} valign="middle" shrink />
      {facts}
    </VBox>
    <Column width={CARD_WIDTH} room={[HEAD_HEIGHT + 26, CARD_SIDE, 30]}>
      {children}
    </Column>
    {closable ? <CloseButton right={-12} top={-14} /> : <TapToClose />}
  </Box>
);

/** A caption and its value, for the head of a card; `id` names the value. */
export const Fact = ({
  caption,
  boxId,
  ...value
}: { caption: string; boxId?: string } & PropsOf<typeof Text>) => (
  <HBox id={boxId} gap={6} align="center">
    <Text text={caption} color="#E4D2AA" />
    <Text bold {...value} />
  </HBox>
);

/** Cells of 104 by 136 to tick, and the button that confirms them; its `script` extends `ChoiceViewBase`. */
export const ChoicePopup = ({
  item,
  empty,
  ...popup
}: { item: string; empty: string } & PropsOf<typeof Popup>) => (
  <Popup title="选择材料" size={[620, 560]} {...popup}>
    <VirtualList
      id="candidates"
      item={item}
      cell={[104, 136]}
      columns={5}
      select="multiple"
      empty={empty}
      inset={[70, 30, 116, 30]}
    />
    <GoldButton id="btnOk" caption="选择" centerX={0} bottom={28} />
  </Popup>
);
