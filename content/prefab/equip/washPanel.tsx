/*
 * Builds the wash half of an equipment page: the current lines with their locks on the left, the
 * rolled lines on the right, and the cost and buttons below. It opens on boxUnwashable, with
 * boxWashable hidden, until a script swaps them. The single wash button sits between the pair for
 * washing again and keeping, on the same line, so it is an alternative to that pair.
 */
import {
  Box,
  CostPill,
  DarkButton,
  GoldButton,
  Image,
  ink,
  PAGE_WIDTH,
  Paper,
  PaperNote,
  PaperText,
  type PropsOf,
  piece,
} from '@content/kit';

/**
 * The sheet's 298 and a gap of 10 leave 140 for the cost and buttons.
 */
const WASH_PANEL_HEIGHT = 448;

/**
 * Holds the head and five lines, 56 + 5 * 46 = 286, with 12 to spare below.
 */
const SHEET_HEIGHT = 298;
const HEAD = 56;
const LINE = 46;
const HALF = PAGE_WIDTH / 2;
/**
 * Gives 56, 102, 148, 194 and 240; the number of entries also sets how many locks and line pairs
 * are drawn and how tall the right stripe is.
 */
const TOPS = [0, 1, 2, 3, 4].map(index => HEAD + index * LINE);

/**
 * The star and text fill the 260 width, so the arrow a rolled line adds at x 266 stands just past
 * it.
 */
const Line = ({ children, ...box }: PropsOf<typeof Box>) => (
  <Box size={[260, LINE]} script="game/module/equip/WashLineScript" {...box}>
    <Image id="imageStar" skin="atlas/common/tb_star1.png" size={[22, 22]} centerY={0} />
    <PaperText id="labelLine" bold at={[28, 0, 232, LINE]} valign="middle" shrink />
    {children}
  </Box>
);

/**
 * Each title centres over its half; the right one moves there by passing x as HALF.
 */
const Title = (label: PropsOf<typeof PaperText>) => (
  <PaperText bold color={ink.accentOnPaper} y={16} width={HALF} align="center" {...label} />
);

/**
 * The lower half of a wash page, for a piece of any kind; the page binds it with `washPanel = node(WashPanelScript)`.
 * Its children show, on a sheet, in place of the lines of a piece that has none.
 */
export const WashPanel = ({ verb = '洗炼', children, ...box }: { verb?: string } & PropsOf<typeof Box>) => (
  <Box
    id="washPanel"
    size={[PAGE_WIDTH, WASH_PANEL_HEIGHT]}
    script="game/module/equip/WashPanelScript"
    {...box}
  >
    <Paper id="boxUnwashable" inset={[0, 0, 10, 0]}>
      {children}
    </Paper>
    <Box id="boxWashable" inset={0} visible={false}>
      <Paper size={[PAGE_WIDTH, SHEET_HEIGHT]} />
      {[0, 2, 4].map(index => (
        <Image skin={piece('stripe')} at={[12, TOPS[index], HALF - 18, LINE]} />
      ))}
      <Image skin={piece('stripe')} at={[HALF + 6, HEAD, HALF - 18, TOPS.length * LINE]} />
      <Title text="当前属性" />
      <Title id="labelRollTitle" x={HALF} />
      {TOPS.map(y => [
        <Box id="btnLock" at={[12, y, HALF - 18, LINE]}>
          <Image id="imageLock" at={[6, 5, 36, 36]} />
        </Box>,
        <Line id="ownLines" at={[58, y]} touch="none" />,
        <Line id="rolledLines" at={[HALF + 16, y]}>
          <Image id="imageArrow" at={[266, 11, 20, 24]} />
        </Line>,
      ])}
      <PaperNote id="labelHelp" at={[HALF + 22, HEAD + 14]} width={HALF - 48} leading={8} wrap />
      <Image id="imagePerfect" skin="atlas/general/tb_wanmei.png" centerX={HALF / 2} y={HEAD + 50} />
      <Box id="boxActions" inset={[SHEET_HEIGHT + 10, 0, 0, 0]}>
        <CostPill id="washCost" centerX={0} />
        <GoldButton id="btnWash" plate="l" caption={verb} centerX={0} y={46} />
        <DarkButton id="btnWashAgain" plate="l" caption={verb} centerX={-150} y={46} />
        <GoldButton id="btnKeep" plate="l" caption="保存" centerX={150} y={46} />
      </Box>
    </Box>
  </Box>
);
