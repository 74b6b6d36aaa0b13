/*
 * A popup that explains the prosperity rewards on a sheet and lists them below.
 */
import { Heading, PAGE_WIDTH, Paper, PaperText, VirtualList } from '@content/kit';
import { LIST_X, ListPopup, warScript } from './pieces';

/**
 * The sheet ends at 98 + 130 = 228, the second heading follows at 240 and the list at 278. The
 * sheet doesn't grow, so a longer text has to fit its 130.
 */
export default (
  <ListPopup title="奖励预览" script={warScript('JZLXServiceRewardScript')}>
    <Heading text="奖励说明" at={[28, 60]} width={636} />
    <Paper at={[LIST_X, 98, PAGE_WIDTH, 130]}>
      <PaperText id="labRewardDes" fontSize={22} inset={[12, 24, 12, 24]} leading={6} valign="middle" wrap />
    </Paper>
    <Heading text="奖励展示" at={[28, 240]} width={636} />
    <VirtualList
      id="panelList"
      item="prefab/jzlx/JZLXServiceRewardItem"
      cell={[PAGE_WIDTH, 104]}
      select="none"
      margin={[0, 6]}
      inset={[278, LIST_X, 20, LIST_X]}
    />
  </ListPopup>
);
