/*
 * Lays out details of one activity: three captioned facts on a sheet, then its rewards. No height
 * is given, since the facts wrap to as many lines as their texts need.
 */
import { GrowingPopup, HBox, Heading, ink, PaperText, RewardGrid, Sheet, VBox } from '@content/kit';

/**
 * 124 and 388 make 512, which leaves 48 of the sheet's 560 for its margins.
 */
const Fact = ({ id, caption }: { id: string; caption: string }) => (
  <HBox>
    <PaperText text={caption} width={124} bold color={ink.accentOnPaper} />
    <PaperText id={id} width={388} leading={6} wrap />
  </HBox>
);

export default (
  <GrowingPopup
    width={600}
    title="日常"
    titleId="labelTitle"
    anyWords
    script="game/module/dailytask/DailyTaskTips"
  >
    <Sheet width={560}>
      <Fact id="labelTime" caption="活动时间：" />
      <Fact id="labelOpen" caption="开启限制：" />
      <Fact id="labelDes" caption="活动描述：" />
    </Sheet>
    <VBox id="boxRewards" gap={12}>
      <Heading text="活动奖励" width={560} />
      <RewardGrid id="rewards" width={560} line="horizontal" showCount={false} onLacquer />
    </VBox>
  </GrowingPopup>
);
