import { DarkButton, IconButton } from './buttons';
import { prefab, ref, refs, Script } from './element';
import { Box, Image, Panel, type PropsOf } from './elements';
import { bigPicture, ink, piece } from './look';
import { RimText, Text } from './texts';

type BoxProps = PropsOf<typeof Box>;
type Pair = readonly [x: number, y: number];

/** A thrown list then rolls about as far as a phone's own do. */
const PHONE_ROLL = 0.78;

interface ListProps extends PropsOf<typeof Panel> {
  /** The item's prefab: "prefab/mail/MailItem". */
  item: string;
  /** The size that every item is given. */
  cell: Pair;
  columns?: number;
  gap?: Pair;
  /** Room before the first and after the last item. */
  margin?: readonly [start: number, end: number];
  /** Room left of a grid, for what stands out of its cells. */
  side?: number;
  /** The same above a horizontal row. */
  shift?: number;
  horizontal?: boolean;
  select?: 'single' | 'multiple' | 'none';
  /** Pool sign of the items; by default their prefab's path. */
  sign?: string;
  /** So many containers under the items, into which they may move their parts. */
  layers?: number;
  /** What an `EmptyNote` says while the list has no entries. */
  empty?: string;
  /** The list lies on a sheet, and so does that note. */
  onPaper?: boolean;
}

/** A scrolling column, grid or row of pooled items; a script binds it with `node(CustomListScript<Row>)`. */
export function VirtualList(props: ListProps) {
  const {
    item,
    cell,
    columns,
    gap = [10, 10],
    margin = [0, 0],
    side,
    shift,
    horizontal,
    select,
    sign,
    layers = 0,
    empty,
    onPaper,
    children,
    ...panel
  } = props;
  const [start, end] = margin;
  const layerIds = Array.from({ length: layers }, (_, index) => `layer${index + 1}`);
  return (
    <Panel {...panel}>
      <Script
        of="framework/ui/list/CustomListScript"
        itemPrefab={prefab(item)}
        sign={sign}
        renderContainers={layers > 0 ? refs(...layerIds) : undefined}
        rollRatio={PHONE_ROLL}
        direction={horizontal ? 'horizontal' : 'vertical'}
        selectType={select}
        rowNum={columns}
        itemWidth={cell[0]}
        itemHeight={cell[1]}
        spacingX={gap[0]}
        spacingY={gap[1]}
        {...(horizontal ? { left: start, right: end } : { top: start, buttom: end })}
      />
      {layerIds.map(id => (
        <Box id={id} x={side} y={shift} size={[0, 0]} touch="none" />
      ))}
      <Box id="containerBox" x={side} y={shift} size={[0, 0]} />
      {empty !== undefined && (
        <EmptyNote text={empty} onPaper={onPaper} script="game/module/kit/EmptyNoteScript" />
      )}
      {children}
    </Panel>
  );
}

/** A column of pooled items that each have their own height; bound with `node(ChatSystemListScript<Entry>)`. */
export function MessageList({
  item,
  sign,
  gap = 10,
  margin = [0, 0],
  ...panel
}: Pick<ListProps, 'item' | 'sign' | 'margin'> & { gap?: number } & PropsOf<typeof Panel>) {
  return (
    <Panel rollRatio={PHONE_ROLL} {...panel}>
      <Script
        of="framework/ui/list/ChatSystemListScript"
        itemPrefab={prefab(item)}
        sign={sign}
        spacingY={gap}
        top={margin[0]}
        buttom={margin[1]}
      />
      <Box id="containerBox" size={[0, 0]} />
    </Panel>
  );
}

/** A pine in the clouds and a line of words, in the middle of a place where there is nothing to show. */
export const EmptyNote = ({
  text,
  textId,
  onPaper,
  ...box
}: { text: string; textId?: string; onPaper?: boolean } & BoxProps) => (
  <Box size={[280, 260]} centered touch="none" {...box}>
    <Image skin={piece('fx-glow')} at={[-20, -50, 320, 320]} alpha={0.4} />
    <Image skin={bigPicture('bg_none.png')} size={[280, 220]} alpha={0.85} />
    <Text
      id={textId}
      text={text}
      color={onPaper ? ink.quietOnPaper : ink.quietOnLacquer}
      centerX={0}
      bottom={0}
    />
  </Box>
);

/** A dot on its parent's upper right corner, lit by that node of the red-dot tree. */
export const RedDot = ({
  redId,
  asks,
  ...image
}: {
  redId?: number;
  /** Name of the node whose script the dot's check consults. */
  asks?: string;
} & PropsOf<typeof Image>) => (
  <Image skin="atlas/common/tb_reddot.png" size={[28, 28]} right={-8} top={-8} visible={false} {...image}>
    <Script
      of="game/module/core/redball/RedBallScript"
      redId={redId}
      paramNode={asks ? ref(asks) : undefined}
    />
  </Image>
);

/** Greys the node it stands in while that function is locked. */
export const FunctionGate = ({ funcId }: { funcId: number }) => (
  <Script of="game/module/core/func/FuncOpenScript" funcId={funcId} />
);

const BAR_RIM = 3;

interface ProgressBarProps extends BoxProps {
  width: number;
  colour?: 'jade' | 'red' | 'gold' | 'blue';
  /** Name of a label in the middle of the bar, where it is to have one. */
  labelId?: string;
}

/** A bar in its track; `id` names the filling, which a script binds with `node(CustomProgressBar)`. */
export const ProgressBar = ({ id, colour = 'jade', labelId, ...box }: ProgressBarProps) => (
  <Box height={22} {...box}>
    <Image skin={piece('bar-track')} inset={0} />
    <Image id={id} skin={piece(`bar-${colour}`)} x={BAR_RIM} top={BAR_RIM} bottom={BAR_RIM}>
      <Script of="framework/ui/CustomProgressBar" width={box.width - 2 * BAR_RIM} value={0} />
    </Image>
    {labelId !== undefined && <RimText id={labelId} fontSize={18} centered />}
  </Box>
);

const CHECK_SIZE = 38;
const CAPTION_SIZE = 22;

/** A tick box whose words can be tapped too; a script binds it with `node(CustomRadio)`. */
export const CheckBox = ({
  id,
  caption,
  color = ink.onLacquer,
  ...box
}: { caption: string; color?: string } & BoxProps) => {
  const width = CHECK_SIZE + 8 + caption.length * CAPTION_SIZE;
  return (
    <Box size={[width, 48]} {...box}>
      <Image id={id} skin={piece('check-off')} at={[0, 5, CHECK_SIZE, CHECK_SIZE]}>
        <Script of="framework/ui/CustomRadio" skinSelect={piece('check-on')} />
        <Box at={[-4, -5, width + 8, 48]} touch="catch" />
        <Text text={caption} fontSize={CAPTION_SIZE} color={color} x={CHECK_SIZE + 8} centerY={0} />
      </Image>
    </Box>
  );
};

/** A side door of a window: a medal (`badge` draws one) with its name across the foot. `at` is its middle. */
export const MedalButton = ({ caption, skin, children, ...button }: PropsOf<typeof IconButton>) => (
  <IconButton size={[80, 90]} {...button}>
    <Image skin={skin} at={[4, 0, 72, 74]} />
    <RimText text={caption} fontSize={20} centerX={0} bottom={0} />
    {children}
  </IconButton>
);

/** Opens a row of the rule table; no script need know of it. */
export const RuleButton = ({ ruleId, ...button }: { ruleId: number } & PropsOf<typeof IconButton>) => (
  <MedalButton id="btnRule" skin={piece('medal-rules')} caption="说明" {...button}>
    <Script of="game/module/kit/RuleButtonScript" ruleId={ruleId} />
  </MedalButton>
);

/** The time left, in `pattern` for "{p0}"; a script binds it with `node(CountdownScript)`. Any label can be one. */
export const Countdown = ({ pattern, ...label }: { pattern?: string } & PropsOf<typeof RimText>) => (
  <RimText color={ink.goodOnLacquer} {...label}>
    <Script of="game/module/kit/CountdownScript" pattern={pattern} />
  </RimText>
);

const STEP_WIDTH = 96;

/** A count, "buyNumLabel", between its steps of one and of ten. */
export function Counter({ tens = true, width = 560, ...box }: { tens?: boolean } & BoxProps) {
  const outer = tens ? STEP_WIDTH + 4 : 0;
  const inner = outer + STEP_WIDTH + 8;
  return (
    <Box width={width} height={70} {...box}>
      {tens && <DarkButton id="subTenImage" caption="-10" width={STEP_WIDTH} left={0} />}
      <DarkButton id="subOneImage" caption="-1" width={STEP_WIDTH} left={outer} />
      <Image id="buyNumLabelBg" skin={piece('panel-input')} at={[inner, 2, width - 2 * inner, 62]}>
        <Text id="buyNumLabel" fontSize={30} bold inset={8} align="center" valign="middle" shrink />
      </Image>
      <DarkButton id="addOneImage" caption="+1" width={STEP_WIDTH} right={outer} />
      {tens && <DarkButton id="addTenImage" caption="+10" width={STEP_WIDTH} right={0} />}
    </Box>
  );
}
