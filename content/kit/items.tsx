import { prefab, Script } from './element';
import { Box, HBox, Image, type PropsOf } from './elements';
import { piece } from './look';
import { PaperText, RimText } from './texts';

type BoxProps = PropsOf<typeof Box>;
type Pair = readonly [x: number, y: number];

const MOST_STARS = 6;
/** Six characters under a small cell; a longer name is cut short, and a tap tells all of it. */
const LEAST_NAME_SIZE = 15;

/** Lies over an icon. The veil keeps the red stamp readable on the red and orange ones. */
export const ReceivedMark = (box: BoxProps) => (
  <Box fill="#FBF4E3B0" {...box}>
    <Image skin="atlas/battle/pic_yilingqu.png" size={[98, 56]} centered />
  </Box>
);

/** What an icon shows besides its picture; all but `onLacquer` are on unless they are turned off. */
interface Shows {
  showName?: boolean;
  showCount?: boolean;
  showGlow?: boolean;
  /** Names take the light colours that read on a dark ground. */
  onLacquer?: boolean;
}

const showFields = ({ showName, showCount, showGlow, onLacquer }: Shows) => ({
  isShowName: showName,
  isShowNum: showCount,
  isShowEffect: showGlow,
  isOnLacquer: onLacquer,
});

/** A row of stars, of which `showStars` leaves as many as are earned. */
export const Stars = ({ star = 18, ...row }: { star?: number } & PropsOf<typeof HBox>) => (
  <HBox height={star} gap={-3} justify="center" visible={false} {...row}>
    {Array.from({ length: MOST_STARS }, (_, index) => (
      <Image id={`star${index + 1}`} skin="atlas/common/tb_star1.png" size={[star, star]} />
    ))}
  </HBox>
);

/** Covers a cell that has been ticked: "imageSelect". */
export const Tick = () => (
  <Box id="imageSelect" fill="#0B171C80" inset={4} visible={false}>
    <Image skin={piece('check-on')} size={[44, 44]} centered />
  </Box>
);

interface ItemIconProps extends Shows, BoxProps {
  /** False where the window handles the tap itself. */
  tooltip?: boolean;
  /** How far the name may stand out on either side before it shrinks. */
  nameRoom?: number;
  nameSize?: number;
}

/** One item, 96 wide, with its name in the 28 below it; a script binds it with `node(MaterialIconSimpleScript)`. */
export function ItemIcon(props: ItemIconProps) {
  const {
    showName,
    showCount,
    showGlow,
    onLacquer,
    tooltip,
    nameRoom = 6,
    nameSize = 20,
    children,
    ...box
  } = props;
  const line = nameSize + 8;
  const caption = {
    left: -nameRoom,
    right: -nameRoom,
    bottom: -line,
    height: line,
    fontSize: nameSize,
    leastSize: LEAST_NAME_SIZE,
  };
  const lettering = { bold: true, align: 'center', valign: 'middle', shrink: true, visible: false } as const;
  return (
    <Box width={96} height={96} {...box}>
      <Script
        of="game/module/material/MaterialIconSimpleScript"
        {...showFields({ showName, showCount, showGlow, onLacquer })}
        isShowMaterialTips={tooltip}
      />
      <Image id="bgDi" skin={piece('frame-0')} inset={0} />
      <Image id="icon" inset={5} />
      <Image id="bg" inset={0} />
      <Box id="effect" size={[0, 0]} centered active={false} script="framework/avatar/MovieClipScript" />
      <Stars id="hboxStars" left={0} right={0} bottom={7} />
      <PaperText id="nameLabel" text="道具名字" {...caption} {...lettering} />
      <RimText
        id="numLabel"
        text="道具数量"
        {...lettering}
        fontSize={20}
        align="right"
        left={6}
        right={7}
        bottom={5}
      />
      <PaperText id="levelLabel" {...caption} {...lettering} />
      <ReceivedMark id="receivedMark" inset={4} visible={false} />
      {children}
    </Box>
  );
}

interface RewardGridProps extends Shows, BoxProps {
  /** By default the cells wrap into rows; a row needs a box that is wider than its cells, not just as wide. */
  line?: 'horizontal' | 'vertical';
  cell?: number;
  gap?: Pair;
  /** Keeps the cells, without their names, in the middle of the box. */
  middle?: boolean;
  /** Scrolls when the cells don't fit. */
  slide?: boolean;
}

/** Item icons from a list or a reward row; a script binds it with `node(MaterialListScript)`. */
export function RewardGrid(props: RewardGridProps) {
  const {
    showName,
    showCount,
    showGlow,
    onLacquer,
    line,
    cell = 96,
    gap = [20, 44],
    middle,
    slide,
    ...box
  } = props;
  return (
    <Box width={600} height={124} {...box}>
      <Script
        of="game/module/material/MaterialListScript"
        materialPrefab={prefab('prefab/material/MaterialIconSimple')}
        {...showFields({ showName, showCount, showGlow, onLacquer })}
        cellWidth={cell}
        cellHeight={cell}
        hSpacing={gap[0]}
        vSpacing={gap[1]}
        direction={line}
        isGrid={!line}
        isCenterY={middle}
        isSlide={slide}
      />
      <Box id="containerBox" size={[0, 0]}>
        {['bgDiBox', 'iconBox', 'bgBox', 'effectBox', 'labelBox'].map(id => (
          <Box id={id} size={[0, 0]} touch="none" />
        ))}
      </Box>
    </Box>
  );
}

/** Owned against needed, centred in its box; a script binds it with `node(MaterialCostScript)`. */
export const CostLine = ({
  onLacquer,
  withOwned,
  ...box
}: { onLacquer?: boolean; withOwned?: boolean } & BoxProps) => (
  <Box width={280} height={40} {...box}>
    <Script
      of="game/module/material/MaterialCostScript"
      withOwned={withOwned}
      needColor={onLacquer ? '#ffffff' : undefined}
    />
    <HBox id="HBoxM" inset={0} gap={2} align="center" justify="center">
      <Image id="imgIcon" size={[44, 44]} />
      <PaperText id="labHas" text="1" color="#4fad70" bold />
      <PaperText id="labNeed" text="/100" color="#764519" bold />
    </HBox>
  </Box>
);

/** The places where an item can be had, in a row; a script binds it with `node(ItemSourcesScript)`. */
export const ItemSources = (box: PropsOf<typeof HBox>) => (
  <HBox height={140} gap={6} justify="center" {...box}>
    <Script of="game/module/common/ItemSourcesScript" itemPrefab={prefab('prefab/common/MaterialAccess')} />
  </HBox>
);
