/*
 * Lists the robberies that the player's cars have suffered.
 */
import { Popup, VirtualList } from '@content/kit';
import { escortScript, LOG_ROW } from './parts';

/**
 * The 600 of LOG_ROW and 20 at either side fill the width of 640.
 */
export default (
  <Popup title="行镖记录" size={[640, 640]} script={escortScript('EscortLog')}>
    <VirtualList
      id="logs"
      item="prefab/escort/EscortLogItem"
      cell={LOG_ROW}
      gap={[0, 8]}
      select="none"
      empty="大仙威武，你的镖车还没被劫夺过"
      inset={[62, 20, 22, 20]}
    />
  </Popup>
);
