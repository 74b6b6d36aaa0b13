/*
 * Lists the player's past fights, with a note on how many are kept and a button back.
 */
import { DarkButton, Note, PAGE_WIDTH, RANK_ROW, VirtualList, Window } from '@content/kit';
import { scriptOf } from './parts';

/**
 * The 50 in the note is plain text and limits nothing here; it must be kept in step by hand.
 */
export default (
  <Window title="战斗记录" height={860} script={scriptOf('WudaohuiBattleLogScript')}>
    <VirtualList
      id="logList"
      item="prefab/wudaohui/WudaohuiLogItem"
      cell={RANK_ROW}
      gap={[0, 8]}
      select="none"
      empty="还没有比武记录"
      at={[18, 62, PAGE_WIDTH, 650]}
    />
    <Note text="最多保留50条记录" centerX={0} bottom={108} />
    <DarkButton id="btnBack" caption="返回" centerX={0} bottom={24} />
  </Window>
);
