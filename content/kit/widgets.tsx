import { prefab, Script } from './element';
import { Box, Button, Image, Panel, type PropsOf } from './elements';
import { ink, piece } from './look';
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
  horizontal?: boolean;
  select?: 'single' | 'multiple' | 'none';
  /** Pool sign of the items; by default their prefab's path. */
  sign?: string;
}

/** A scrolling column, grid or row of pooled items; a script binds it with `node(CustomListScript<Row>)`. */
export function VirtualList(props: ListProps) {
  const {
    item,
    cell,
    columns,
    gap = [10, 10],
    margin = [0, 0],
    horizontal,
    select,
    sign,
    children,
    ...panel
  } = props;
  const [start, end] = margin;
  return (
    <Panel {...panel}>
      <Script
        of="framework/ui/list/CustomListScript"
        itemPrefab={prefab(item)}
        sign={sign}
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
      <Box id="containerBox" size={[0, 0]} />
      {children}
    </Panel>
  );
}

/** A dot on its parent's upper right corner, lit by that node of the red-dot tree. */
export const RedDot = ({
  redId,
  leadsTo,
  ...image
}: { redId?: number; leadsTo?: number } & PropsOf<typeof Image>) => (
  <Image skin="atlas/common/tb_reddot.png" size={[28, 28]} right={-8} top={-8} visible={false} {...image}>
    <Script of="game/module/core/redball/RedBallScript" redId={redId} leadsTo={leadsTo} />
  </Image>
);

/** Greys the node it stands in while that function is locked. */
export const FunctionGate = ({ funcId }: { funcId: number }) => (
  <Script of="game/module/core/func/FuncOpenScript" funcId={funcId} />
);

const TAB_HEIGHT = 66;
const TAB_GAP = 4;

interface TabBarProps extends BoxProps {
  tabs: readonly (string | { caption: string; id?: string; redId?: number })[];
  tabWidth?: number;
}

/** A row of tabs; a script binds it with `node(CustomRadioGroup)` and picks the first. */
export function TabBar({ tabs, tabWidth = 128, ...box }: TabBarProps) {
  const step = tabWidth + TAB_GAP;
  return (
    <Box size={[tabs.length * step - TAB_GAP, TAB_HEIGHT]} script="framework/ui/CustomRadioGroup" {...box}>
      {tabs
        .map(tab => (typeof tab === 'string' ? { caption: tab } : tab))
        .map(({ caption, id, redId }, index) => (
          <Button
            id={id}
            at={[index * step, 0, tabWidth, TAB_HEIGHT]}
            skin={piece('tab-off')}
            caption={caption}
            captionSize={26}
            captionBold
          >
            <Script
              of="framework/ui/CustomButtonRadio"
              skinSelect={piece('tab-on')}
              labelNomalColor={ink.heading}
              labelSelectColor={ink.onPaper}
            />
            {redId !== undefined && <RedDot redId={redId} right={0} top={-4} />}
          </Button>
        ))}
    </Box>
  );
}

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
