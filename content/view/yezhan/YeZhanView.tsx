/*
 * Shows a window with the player's power on a banner, a scrolling list of opponents, and a bar
 * with the attempts left and a countdown to the next.
 */
import {
  Box,
  Countdown,
  Glass,
  HBox,
  IconButton,
  ink,
  PAGE_WIDTH,
  piece,
  RimText,
  Text,
  TopBanner,
  VirtualList,
  Window,
} from '@content/kit';
import { TARGET_ROW } from './rows';

const line = { gap: 8, align: 'center' } as const;

/**
 * The list's inset follows its neighbours: 280 of banner and 12 of air above, 74 of bar and 8
 * below. That leaves 726 of the 1100, enough for four rows of 172 and three gaps of 10, which take
 * 718.
 */
export default (
  <Window title="野战" script="game/module/yezhan/YeZhanScript">
    <Box at={[18, 58, PAGE_WIDTH, 1100]}>
      <TopBanner picture="bg_yezhan.jpg" title="狭路相逢" note="" height={280} foot>
        <HBox x={26} bottom={18} {...line}>
          <RimText text="我的战力:" fontSize={24} />
          <RimText id="labelPower" fontSize={30} color={ink.title} />
        </HBox>
      </TopBanner>
      <VirtualList
        id="targets"
        item="prefab/yezhan/YeZhanItem"
        cell={TARGET_ROW}
        gap={[0, 10]}
        select="none"
        inset={[292, 0, 82, 0]}
      />
      <Glass left={0} right={0} bottom={2} height={72}>
        <HBox x={22} centerY={0} {...line}>
          <Text text="剩余次数:" />
          <Text id="labelTimes" bold color={ink.heading} />
        </HBox>
        <IconButton id="btnAdd" skin={piece('btn-add')} at={[258, 36, 46, 46]} />
        <Countdown id="recovery" stroke={0} right={22} centerY={0} />
      </Glass>
    </Box>
  </Window>
);
