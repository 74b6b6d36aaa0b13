/*
 * Builds the cells for equipment parts, works out where they stand on a stage, and lays out the
 * sheet for improving them. partPlaces pairs each part with a corner, which a caller can hand to
 * PartCell as its "part" and "at". Both rely on the same cell size, while StepSheet stands by
 * itself and grows with its number of value rows.
 */
import {
  Box,
  CostPill,
  GoldButton,
  Image,
  ItemIcon,
  ink,
  PAGE_WIDTH,
  PropertyRows,
  type PropsOf,
  piece,
  RedDot,
  RimText,
  Script,
} from '@content/kit';
import { EQUIP_PARTS, type EquipPart } from '@/core/const/items';
import { Effect } from '../equip/pieces';

type BoxProps = PropsOf<typeof Box>;

/**
 * Edge of a cell unless "side" says otherwise; partPlaces counts on it for the right column and
 * the centring.
 */
const CELL = 92;
/**
 * Kept free at both sides of the stage, and taken off its height once before that is split into
 * four.
 */
const MARGIN = 20;

interface PartCellProps extends BoxProps {
  /** `PartCellScript` or one that extends it. */
  of: string;
  /**
   * Goes to the script unchanged, and is undefined when left out.
   */
  part?: EquipPart;
  /**
   * Edge of the square for box and icon alike. Use this and not "size", which would change the box
   * and leave the icon as it was.
   */
  side?: number;
}

/**
 * The children come after icon and symbol but before level, dot and effect, so those stay on top
 * of them. The level tag hangs 14 below the square, which whoever stacks cells has to leave room
 * for.
 */
export const PartCell = ({ of, part, side = CELL, children, ...box }: PartCellProps) => (
  <Box size={[side, side]} {...box}>
    <Script of={of} part={part} />
    <Image id="imageMarker" skin={piece('frame-select')} inset={-12} touch="none" visible={false} />
    <ItemIcon id="item" size={[side, side]} showName={false} showCount={false} touch="none" />
    <Image id="imageSymbol" inset={0} />
    {children}
    <Image id="boxLevel" skin={piece('tag-ink')} size={[84, 28]} centerX={0} bottom={-14}>
      <RimText id="labelCellLevel" fontSize={18} stroke={0} centered />
    </Image>
    <RedDot id="imageRed" />
    <Effect id="effectCell" file="zbshuaxin" />
  </Box>
);

/** Where the parts stand on a stage: four down the left, four down the right. */
export function partPlaces(stageHeight: number): { part: EquipPart; at: [x: number, y: number] }[] {
  // Rounded down, so four steps never exceed the height left. At 550 this is floor(530 / 4) = 132.
  // Under a height of 444 the step falls below 106, and a level tag touches the next cell.
  const step = Math.floor((stageHeight - MARGIN) / 4);
  // The order of EQUIP_PARTS decides the places: the first four go left, the rest right, and the
  // remainder by four gives the line. With a step of 132 the first y is 20 + 8 = 28, then 160, 292
  // and 424. A ninth part would land on the fifth.
  return EQUIP_PARTS.map((part, index) => ({
    part,
    at: [
      index < 4 ? MARGIN : PAGE_WIDTH - MARGIN - CELL,
      Math.round((step - CELL) / 2) + 8 + (index % 4) * step,
    ],
  }));
}

/** Values, price and the great button, "btnStep", which takes the children; bound with `node(StepSheetScript)`. */
export function StepSheet({ rows = 3, children, ...box }: { rows?: number } & BoxProps) {
  // Where the button area begins: 48 for each row of values and 38 more. Three rows give 182, and
  // a sheet 320 high.
  const top = 48 * rows + 38;
  // "boxDone" lies over the place of the button, at top + 52 against top + 48, so it is meant to
  // stand in for "boxStep" and not beside it.
  return (
    <Box
      id="sheet"
      size={[PAGE_WIDTH, top + 138]}
      script="game/module/general/equip/StepSheetScript"
      {...box}
    >
      <PropertyRows id="valuesNow" rows={rows} next={false} />
      <PropertyRows id="valuesNext" rows={rows} />
      <Box id="boxStep" size={[320, 138]} centerX={0} y={top}>
        <CostPill id="stepCost" />
        <GoldButton id="btnStep" plate="l" centerX={0} y={48}>
          {children}
        </GoldButton>
      </Box>
      <Image id="boxDone" skin={piece('pill')} size={[380, 56]} centerX={0} y={top + 52}>
        <RimText
          id="labelDone"
          fontSize={26}
          stroke={0}
          color={ink.heading}
          inset={[0, 16, 0, 16]}
          align="center"
          valign="middle"
          shrink
        />
      </Image>
    </Box>
  );
}
