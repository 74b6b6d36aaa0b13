/*
 * Describes the popup that lists the odds of the prizes in two columns.
 */
import { PAGE_WIDTH, Popup, VirtualList } from '@content/kit';
import { ODDS_CELL } from './odds';

/**
 * The extra 36 in width makes up for the side insets of 18, leaving the list PAGE_WIDTH wide.
 */
export default (
  <Popup title="概率说明" width={PAGE_WIDTH + 36} script="game/module/activity/tanbao/ActTanBaoExplainScript">
    <VirtualList
      id="lines"
      item="prefab/activity/tanbao/ActTanBaoExplainItem"
      cell={ODDS_CELL}
      columns={2}
      select="none"
      inset={[64, 18, 40, 18]}
    />
  </Popup>
);
