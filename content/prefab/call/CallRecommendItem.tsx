/*
 * Lays out a recommended lineup: its title, core, members and a details button, with a tactic
 * drawer that starts hidden.
 */
import {
  Box,
  HBox,
  ink,
  MedalButton,
  PAGE_WIDTH,
  Paper,
  PaperNote,
  PaperText,
  RewardGrid,
  Row,
} from '@content/kit';

/**
 * The height of the closed row; the drawer hangs below it.
 */
export const LINEUP_ROW = [PAGE_WIDTH, 200] as const;

/**
 * The drawer begins at y 190 and comes before the row's background, so the background covers its
 * top edge and the two look joined.
 */
export default (
  <Box id="CallRecommendItem" size={LINEUP_ROW} script="game/module/call/CallRecommendItemScript">
    <Box id="boxDrawer" at={[10, 190, PAGE_WIDTH - 20, 165]} visible={false}>
      <Paper inset={0} />
      <PaperText text="战术：" bold color={ink.accentOnPaper} at={[24, 30]} />
      <PaperText id="labelTactic" at={[24, 30]} width={588} leading={8} wrap />
    </Box>
    <Row inset={[0, 0, -4, 0]} />
    <PaperText id="labelTitle" fontSize={28} bold at={[24, 14]} />
    <HBox at={[256, 14, 378, 36]} gap={6} align="center" justify="end">
      <PaperNote text="核心" fontSize={22} />
      <PaperText id="labelCore" bold color={ink.accentOnPaper} />
    </HBox>
    <RewardGrid
      id="members"
      line="horizontal"
      showCount={false}
      showGlow={false}
      gap={[24, 0]}
      x={28}
      y={60}
      width={480}
    />
    <MedalButton id="handle" skin="atlas/mall/medal-search.png" caption="详情" at={[580, 120]} />
  </Box>
);
