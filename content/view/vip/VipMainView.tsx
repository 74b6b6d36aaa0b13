/*
 * Builds the VIP window: a banner with arrows to step between levels, a sheet with the powers of
 * the level shown, and below it either the tasks or a stage with an activation button. Several
 * parts share a place and none starts hidden, so the script decides which of them is seen.
 */
import {
  Box,
  CLAIM_ROW,
  GoldButton,
  HBox,
  Heading,
  IconButton,
  Image,
  ink,
  PAGE_WIDTH,
  Paper,
  ProgressBar,
  piece,
  RimText,
  Stage,
  Text,
  TopBanner,
  VirtualList,
  Window,
} from '@content/kit';

/**
 * Used by listTasks and, for its top and height, by boxStage, so that the stage covers the list
 * completely when it is shown.
 */
const TASKS_AT = [0, 456, PAGE_WIDTH, 648] as const;

/**
 * The picture is a centred child and not the skin of the button, so the touch area stays 72 by 80
 * whatever the size of the arrow.
 */
const Arrow = ({ id, side, x }: { id: string; side: 'left' | 'right'; x: number }) => (
  <IconButton id={id} size={[72, 80]} at={[x, 60]}>
    <Image skin={piece(`arrow-${side}`)} centered />
  </IconButton>
);

/**
 * On a banner 656 wide, centerX -138 puts imgVip at 190, halfway between the arrows at 52 and 328;
 * the row beneath has the same middle, 16 + 174. boxHeading and nodeUnVisible both start at (4,
 * 418), so one has to give way to the other. The power list holds six rows without scrolling: 6 *
 * 36 = 216.
 */
export default (
  <Window title="VIP" script="game/module/vip/VipMainView">
    <Box at={[18, 58, PAGE_WIDTH, 1100]}>
      <TopBanner picture="bg_vip.jpg" height={160}>
        <Arrow id="btnLeft" side="left" x={52} />
        <Image id="imgVip" centerX={-138} centerY={-20} />
        <Arrow id="btnRight" side="right" x={328} />
        <HBox at={[16, 102, 348, 44]} gap={6} align="center" justify="center">
          <Image id="imgNext" skin={piece('tag-red')} size={[84, 30]}>
            <RimText text="下一级" fontSize={18} stroke={0} centered />
          </Image>
          <Image id="imgVipTip" />
        </HBox>
      </TopBanner>
      <Paper at={[0, 168, PAGE_WIDTH, 244]}>
        <VirtualList
          id="listVipPower"
          item="prefab/vip/VipPowerItem"
          cell={[620, 36]}
          gap={[0, 0]}
          select="none"
          at={[20, 12, 620, 216]}
        />
      </Paper>
      <Heading text="晋级任务" at={[4, 418]} width={648} id="boxHeading" />
      <Box id="nodeUnVisible" at={[4, 418, 648, 32]}>
        <Text text="完成进度" fontSize={22} bold color={ink.heading} centerY={0} />
        <ProgressBar id="barTasks" colour="gold" width={480} x={102} centerY={0} />
        <Text id="labelPercent" bold right={4} centerY={0} />
      </Box>
      <VirtualList
        id="listTasks"
        item="prefab/vip/VipTaskItem"
        cell={CLAIM_ROW}
        gap={[0, 5]}
        margin={[0, 4]}
        select="none"
        at={TASKS_AT}
      />
      <Stage id="boxStage" picture="bg_vipjinji.jpg" y={TASKS_AT[1]} height={TASKS_AT[3]}>
        <RimText id="labelBest" fontSize={34} stroke={3} color={ink.title} centerX={0} bottom={56} />
        <GoldButton id="btnActivate" plate="l" caption="激活" centerX={0} bottom={32} />
      </Stage>
    </Box>
  </Window>
);
