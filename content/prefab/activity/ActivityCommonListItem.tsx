/*
 * Lays out one tab of the activity list. The lit skin covers the plain one exactly and starts
 * hidden, so showing it is enough to mark the tab.
 */
import { ACTIVITY_TAB, Box, Image, piece, RedDot, Text } from '@content/kit';

export default (
  <Box size={ACTIVITY_TAB} script="game/module/activity/ActivityCommonListItemScript">
    <Image skin={piece('tab-off')} inset={0} />
    <Image id="imageSelect" skin={piece('tab-on')} inset={0} visible={false} />
    <Image id="imageIcon" size={[68, 70]} centerX={0} y={8} />
    <Text id="labelName" fontSize={21} bold at={[6, 76, 116, 28]} align="center" valign="middle" shrink />
    <RedDot id="imageRed" right={0} top={-4} />
  </Box>
);
