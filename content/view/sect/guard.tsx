/*
 * Lays out the page for defending the sect: the time in the banner, a sheet of help text, the
 * rewards and the button to join.
 */
import {
  GoldButton,
  Heading,
  ink,
  Markup,
  PAGE_WIDTH,
  Page,
  Panel,
  Paper,
  RedDot,
  RewardGrid,
  RimText,
  TopBanner,
} from '@content/kit';
import { sectScript } from './pieces';

/**
 * The markup's width is the sheet less 52, which is the panel's inset of 26 on both sides; change
 * the two together. The help text and the rewards have no content here.
 */
export const guardPage = (
  <Page id="guard" script={sectScript('SectGuardScript')}>
    <TopBanner picture="bg_swzm.jpg" height={280} title="守卫宗门" note="妖魔来犯，与同门并肩守住山门。">
      <RimText id="labelTime" fontSize={28} color={ink.goodOnLacquer} x={28} bottom={24} />
    </TopBanner>
    <Paper at={[0, 292, PAGE_WIDTH, 410]}>
      <Panel inset={26}>
        <Markup id="textHelp" width={PAGE_WIDTH - 52} leading={12} color={ink.onPaper} />
      </Panel>
    </Paper>
    <Heading text="活动奖励" at={[8, 718, PAGE_WIDTH - 16, 32]} />
    <RewardGrid
      id="rewards"
      line="horizontal"
      gap={[44, 0]}
      middle
      onLacquer
      showCount={false}
      at={[0, 764, PAGE_WIDTH, 96]}
    />
    <GoldButton id="btnJoin" plate="l" caption="加入战斗" centerX={0} bottom={14}>
      <RedDot redId={400300} right={4} top={-4} />
    </GoldButton>
  </Page>
);
