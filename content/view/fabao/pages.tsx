/*
 * Builds the three fabao pages for upgrading, composing and washing, each run by its own script.
 * In the first two, the parts of each state are grouped in one box and the boxes share the same
 * place, so a state is shown by the visibility of its box.
 */
import {
  Box,
  CostPill,
  EmptyNote,
  GoldButton,
  HBox,
  Image,
  ink,
  PAGE_WIDTH,
  Page,
  Paper,
  PaperNote,
  PaperText,
  ProgressBar,
  PropertyRows,
  type PropsOf,
  piece,
  RedDot,
  Text,
} from '@content/kit';
import { Effect } from '@content/prefab/equip/pieces';
import { WashPanel } from '@content/prefab/equip/washPanel';
import { FabaoCell } from '@content/prefab/fabao/cell';

/**
 * The caller's props come last and so win over the defaults; both uses here give only a text and
 * an x.
 */
const Caption = (label: PropsOf<typeof Text>) => (
  <Text fontSize={22} bold color={ink.heading} width={160} align="center" y={8} {...label} />
);

/**
 * The present values lie outside boxStep and boxTop, so they stay when either is hidden. boxTop
 * begins at 240 and the bar of boxStep at 244, so the two would overlap if both were visible.
 */
export const upgradePage = (
  <Page script="game/module/fabao/FabaoUpgradeScript">
    <Caption text="当前属性" x={188} />
    <PropertyRows id="values" y={44} />
    <Box id="boxStep" inset={0}>
      <Caption text="升级属性" x={388} />
      <ProgressBar id="bar" width={560} height={30} labelId="labelProgress" centerX={0} y={244} />
      <CostPill id="cost" centerX={0} y={308} />
      <GoldButton id="btnUpgrade" plate="l" caption="一键升级" centerX={0} y={354}>
        <RedDot redId={100318} right={4} top={-6} />
      </GoldButton>
    </Box>
    <Box id="boxTop" inset={[240, 0, 0, 0]}>
      <Image skin="atlas/general/tb_manjie.png" centerX={0} y={10} />
      <Text text="已达最高品阶" color={ink.heading} bold centerX={0} y={144} />
    </Box>
  </Page>
);

/**
 * The score row is wider than the cell but shares its middle: -40 + 184 / 2 = 52, half of 104.
 * Both forms contain a labelScores, so that id is not unique on the page.
 */
const Form = ({ id, x }: { id: string; x: number }) => (
  <Box at={[x, 20, 104, 136]}>
    <FabaoCell id={id} />
    <HBox at={[-40, 108, 184, 28]} gap={6} align="center" justify="center">
      <PaperNote text="评分" />
      <PaperText id="labelScores" bold color={ink.accentOnPaper} />
    </HBox>
  </Box>
);

/**
 * The page holds three of these with the same ids, so their order is what tells them apart.
 */
const Entry = () => (
  <Box id="entries" size={[104, 136]}>
    <FabaoCell id="entryCells" />
    <Image skin={piece('btn-add')} size={[36, 36]} right={-10} y={74} />
    <PaperText id="labelChosen" bold centerX={0} bottom={0} />
  </Box>
);

/**
 * boxStays comes after boxRise and lies over it when both are visible. The effect is last and
 * outside both, so it plays above either and does not vanish with them.
 */
export const composePage = (
  <Page script="game/module/fabao/FabaoComposeScript">
    <Box id="boxRise" inset={0}>
      <Paper size={[PAGE_WIDTH, 340]} />
      <Form id="cellNow" x={156} />
      <Image skin={piece('arrow-next')} centerX={0} y={60} />
      <Form id="cellNext" x={396} />
      <Image skin={piece('stripe')} at={[12, 168, PAGE_WIDTH - 24, 160]} />
      <PaperText text={'消耗\n材料'} bold color={ink.quietOnPaper} leading={6} at={[40, 204]} />
      <HBox at={[0, 184, PAGE_WIDTH, 136]} gap={36} justify="center">
        {[0, 1, 2].map(() => (
          <Entry />
        ))}
      </HBox>
      <GoldButton id="btnCompose" plate="l" caption="合 成" centerX={0} y={354}>
        <RedDot redId={100322} right={4} top={-6} />
      </GoldButton>
    </Box>
    <Paper id="boxStays" inset={[0, 0, 10, 0]}>
      <Image skin={piece('fx-glow')} size={[300, 300]} centerX={0} y={24} />
      <Image skin="atlas/general2/tb_fabao0.png" centerX={0} y={126} />
      <FabaoCell id="cellStays" centerX={0} y={122} />
      <PaperText id="labelStays" bold centerX={0} y={262} />
    </Paper>
    <Effect id="effectCompose" file="jihuo" centered={false} at={[PAGE_WIDTH / 2, 110]} />
  </Page>
);

/**
 * The shared wash panel takes these two notes as its children.
 */
export const washPage = (
  <Page script="game/module/fabao/FabaoEquipWashScript">
    <WashPanel>
      <EmptyNote text="" onPaper />
      <PaperText id="labelUnwashable" bold centerX={0} y={330} />
    </WashPanel>
  </Page>
);
