/*
 * Reports a match between two sides: both portraits over the total of wins, then the list of
 * games.
 */
import { Box, ink, Portrait, RANK_ROW, RimText, Stage, VirtualList, Window } from '@content/kit';
import { scriptOf } from './parts';

/**
 * heads and names hold the left side at 0 and the right at 1. Their boxes span 26 to 246 and 410
 * to 630, evenly placed around 328.
 */
export default (
  <Window title="战报" height={850} script={scriptOf('WudaohuiReportScript')}>
    <Stage picture="bg_zhanbao.jpg" height={220} x={18} y={58}>
      {[136, 520].map(x => (
        <Box at={[x - 110, 30, 220, 170]}>
          <Portrait id="heads" centerX={0} />
          <RimText id="names" fontSize={26} centerX={0} y={122} />
        </Box>
      ))}
      <RimText id="labelWins" fontSize={52} stroke={4} color={ink.title} centerX={0} bottom={6} />
    </Stage>
    <VirtualList
      id="gameList"
      item="prefab/wudaohui/WudaohuiReportItem"
      cell={RANK_ROW}
      gap={[0, 8]}
      select="none"
      inset={[290, 18, 20, 18]}
    />
  </Window>
);
