/*
 * A small popup that previews rewards: one line of text for the server's reward, and a grid of
 * items for those who fought.
 */
import { Heading, ink, Paper, PaperText, Popup, RewardGrid } from '@content/kit';
import { MIDDLE, warScript } from './pieces';

/**
 * Passes its own height of 410 over ListPopup-like defaults being absent here, so every place is
 * counted from Popup's own corner.
 */
export default (
  <Popup title="奖励预览" height={410} close="imageClose" script={warScript('JZLXMassRewardScript')}>
    <Heading text="服务器奖励" at={[28, 62]} width={544} />
    <Paper at={[20, 102, 560, 84]}>
      <PaperText id="labelRewardDes" fontSize={30} bold color={ink.goodOnPaper} inset={0} {...MIDDLE} />
    </Paper>
    <Heading text="参战奖励" at={[28, 202]} width={544} />
    <RewardGrid id="rewards" width={540} centerX={0} y={250} gap={[40, 0]} height={96} middle onLacquer />
  </Popup>
);
