/*
 * Lists the score rewards of the sect guard, with GUARD_ROW giving both the cell size and the
 * width of the list.
 */
import { Popup, VirtualList } from '@content/kit';
import { GUARD_ROW, sectScript } from './pieces';

export default (
  <Popup title="积分奖励" height={520} script={sectScript('SectGuardRewardScript')}>
    <VirtualList
      id="rows"
      item="prefab/sect/SectGuardRewardItem"
      cell={GUARD_ROW}
      select="none"
      at={[20, 68, GUARD_ROW[0], 428]}
    />
  </Popup>
);
