/*
 * Shows a row of rewards on a sheet, with a centred label over the same place for a message to
 * stand there instead.
 */
import { ink, Note, Paper, PaperText, Popup, RewardGrid } from '@content/kit';

export default (
  <Popup title="奖励" height={340} script="game/module/tower/TongTianTowerReward">
    <Paper at={[24, 66, 552, 196]}>
      <RewardGrid id="rewards" line="horizontal" gap={[30, 0]} middle at={[0, 34, 552, 96]} />
      <PaperText id="labelTip" fontSize={28} bold color={ink.badOnPaper} centered />
    </Paper>
    <Note text="通关数越高，扫荡获得的奖励越丰富" fontSize={22} centerX={0} bottom={30} />
  </Popup>
);
