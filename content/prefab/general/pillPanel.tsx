/*
 * Lays out the panel for pills: a stage with the small cells in two columns and the chosen one
 * enlarged between them, then the values, the limit and the button. Small and large cells are the
 * same component and script, told apart by id and side. The place and the red dot of a small cell
 * both come from its index, so the order of PILL_CELLS matters.
 */
import {
  Box,
  FaceLight,
  GoldButton,
  HBox,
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
  Stage,
  Text,
} from '@content/kit';
import { PILL_CELLS } from '@/services/pill/pills';

type BoxProps = PropsOf<typeof Box>;

/**
 * Also used to set the right column, which keeps 32 to the edge just as the left one does.
 */
const CELL = 96;

/**
 * The name tag hangs 34 below the square, so a cell of 96 needs 130. The lines of the panel are
 * 164 apart: index 4 stands right at 36 + 1 * 164 = 200, its tag ends at 330, and the next line
 * starts at 364.
 */
const Cell = ({ side = CELL, children, ...box }: { side?: number } & BoxProps) => (
  <Box size={[side, side]} script="game/module/general/danyao/DanYaoIconScript" {...box}>
    <ItemIcon id="item" size={[side, side]} showName={false} showCount={false} touch="none" />
    <RimText id="labelOwned" fontSize={20} right={9} bottom={6} />
    <Image skin={piece('tag-ink')} size={[104, 30]} centerX={0} bottom={-34}>
      <Text id="labelPillName" fontSize={20} bold centered />
    </Image>
    <FaceLight />
    {children}
  </Box>
);

/** The pills of a seat or of the pets, 970 high; a script binds it with `pills = node(DanYaoMainPrefabScript)`. */
export const PillPanel = (box: BoxProps) => (
  <Box id="pills" size={[PAGE_WIDTH, 970]} {...box}>
    <Script of="game/module/general/danyao/DanYaoMainPrefabScript" />
    <Stage picture="bg_danyao.jpg" height={550} power>
      {PILL_CELLS.map(index => (
        <Cell id="cells" x={index < 3 ? 32 : PAGE_WIDTH - 32 - CELL} y={36 + (index % 3) * 164}>
          <RedDot id="imageRed" redId={100260 + index} asks="pills" />
        </Cell>
      ))}
      <Image skin={piece('fx-glow')} size={[300, 300]} centerX={0} y={-44} touch="none" />
      <Cell id="chosen" side={120} centerX={0} y={46} />
    </Stage>
    <PropertyRows id="values" rows={5} y={558} />
    <Image skin={piece('pill')} size={[320, 40]} centerX={0} y={830}>
      <HBox inset={0} gap={12} align="center" justify="center">
        <Text text="已服用" color={ink.quietOnLacquer} />
        <Text id="labelLimit" bold />
      </HBox>
    </Image>
    <GoldButton id="btnUser" plate="l" centerX={0} y={878} />
  </Box>
);
