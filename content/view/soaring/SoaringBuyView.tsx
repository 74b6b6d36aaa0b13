/*
 * Lays out the popup that sells the pass: its rewards, the benefits it brings and the button to
 * buy.
 */
import { GoldButton, ink, Markup, Paper, PaperText, Popup, RewardGrid, TopBanner } from '@content/kit';
import { texts } from '@content/text/activity/soaring.text';

/**
 * The sheet is 656 wide, the popup's 692 less 18 on either side. The button has no caption here,
 * while the benefits come from the shared texts.
 */
export default (
  <Popup title="激活飞升令" size={[692, 790]} script="game/module/soaring/SoaringBuyView">
    <TopBanner
      picture="bg_feishengling.jpg"
      title="一令在手 白日飞升"
      note="升至满级，下列奖励尽入囊中。"
      at={[18, 58]}
    />
    <Paper at={[18, 290, 656, 370]}>
      <RewardGrid id="listMaterial" line="horizontal" gap={[26, 0]} at={[36, 24, 600, 130]} />
      <PaperText text="激活后活动结束前享受以下福利：" bold color={ink.accentOnPaper} at={[36, 184]} />
      <Markup text={texts['fszl.fsl']} color={ink.onPaper} leading={10} at={[36, 230]} width={584} />
    </Paper>
    <GoldButton id="imgBtn" plate="l" centerX={0} bottom={24} />
  </Popup>
);
