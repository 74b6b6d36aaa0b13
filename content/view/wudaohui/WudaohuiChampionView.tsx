/*
 * Shows the champion on the shared Throne with the reward for worship, and the button to worship.
 */
import { Box, GoldButton, PAGE_HEIGHT, PAGE_WIDTH, Window } from '@content/kit';
import { scriptOf, Throne } from './parts';

export default (
  <Window title="冠军" script={scriptOf('WudaohuiChampionScript')}>
    <Box at={[18, 58, PAGE_WIDTH, PAGE_HEIGHT]}>
      <Throne prize="膜拜奖励" />
    </Box>
    <GoldButton id="btnWorship" caption="膜拜" centerX={0} bottom={16} />
  </Window>
);
