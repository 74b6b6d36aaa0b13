/*
 * Lists the cars on the road that can be robbed.
 */
import { VirtualList, Window } from '@content/kit';
import { CAR_ROW, escortScript } from './parts';

/**
 * CAR_ROW makes each cell 176 high, with 8 between the rows.
 */
export default (
  <Window title="查看镖车" height={900} script={escortScript('EscortCarList')}>
    <VirtualList
      id="cars"
      item="prefab/escort/EscortCarItem"
      cell={CAR_ROW}
      gap={[0, 8]}
      select="none"
      empty="路上暂无可劫的镖车"
      inset={[62, 18, 22, 18]}
    />
  </Window>
);
