/*
 * Lets the player raise the quality of a car and then start the escort. The page leads down from
 * the remaining runs through the list of qualities to the luck, the cost and the option to go
 * straight to the top quality, and ends in the two buttons.
 */
import {
  Box,
  DarkButton,
  Glass,
  GoldButton,
  HBox,
  Image,
  ink,
  PAGE_WIDTH,
  ProgressBar,
  piece,
  RimText,
  RuleButton,
  Text,
  TopBanner,
  VirtualList,
  Window,
} from '@content/kit';
import { ESCORT } from '@/core/const/sect/escort';
import { escortScript, QUALITY_ROW } from './parts';

/**
 * A prop written after the spread wins: gap 0 does so for labelOwned and labelCost, which then
 * read as one figure.
 */
const line = { height: 48, gap: 6, align: 'center' } as const;

/**
 * Five rows of 132 with four gaps of 6 take 684, which fits the list's 690. imageTick lies exactly
 * on the unchecked box, so its visibility alone switches the look. boxCrit has no size: it marks a
 * point in the middle of the panel, 30 above its top.
 */
export default (
  <Window title="三界行镖" script={escortScript('EscortUpgrade')}>
    <Box at={[18, 58, PAGE_WIDTH, 1100]}>
      <TopBanner picture="bg_biaoju.jpg" title="宗门镖局" note="星级越高，镖银越厚" height={170}>
        <HBox x={28} bottom={8} {...line}>
          <RimText text="剩余次数：" />
          <RimText id="labelTimes" color={ink.goodOnLacquer} />
        </HBox>
        <RuleButton ruleId={ESCORT.rule} right={8} top={16} />
      </TopBanner>
      <VirtualList
        id="cars"
        item="prefab/escort/EscortUpgradeItem"
        cell={QUALITY_ROW}
        gap={[0, 6]}
        select="none"
        at={[0, 178, PAGE_WIDTH, 690]}
      />
      <Glass at={[0, 872, PAGE_WIDTH, 120]}>
        <Text text="幸运值" bold color={ink.heading} at={[24, 16]} />
        <ProgressBar id="barLucky" labelId="labelLucky" colour="gold" width={516} at={[114, 18]} />
        <HBox id="boxCost" x={24} y={60} {...line}>
          <Text text="消耗" />
          <Image id="imageCost" size={[40, 40]} />
          <HBox {...line} gap={0}>
            <Text id="labelOwned" bold color={ink.goodOnLacquer} />
            <Text id="labelCost" bold />
          </HBox>
        </HBox>
        <Box id="btnTop" at={[380, 60, 256, 48]}>
          <Image skin={piece('check-off')} at={[0, 5, 38, 38]} />
          <Image id="imageTick" skin={piece('check-on')} at={[0, 5, 38, 38]} />
          <Text text="提升至顶级" x={48} centerY={0} />
          <Text id="labelDiscount" color={ink.goodOnLacquer} x={174} centerY={0} />
        </Box>
        <Box id="boxCrit" at={[PAGE_WIDTH / 2, -30, 0, 0]} />
      </Glass>
      <DarkButton id="btnUpgrade" plate="l" caption="提升等级" left={40} bottom={4} />
      <GoldButton id="btnStart" plate="l" caption="开始护送" right={40} bottom={4} />
    </Box>
  </Window>
);
