/*
 * One group of the war log: a date between two rules, and below it an empty box for the lines. The
 * script receives the prefab of a line along with it.
 */
import { Box, ink, PAGE_WIDTH, prefab, RimText, Script } from '@content/kit';
import { LOG_LAYOUT } from '@/core/const/sect/jzlx';

/** On both sides of the date. */
const rule = { fill: '#E8BA5A59', width: 250, height: 2, centerY: 0 };

/**
 * "vbox" starts with no height and the outer box names none, so the height of a group depends on
 * the lines put in.
 */
export default (
  <Box width={PAGE_WIDTH}>
    <Script of="game/module/jzlx/sub/JZLXLogInfoItemScript" itemPrefab={prefab('prefab/jzlx/JZLXLogItem')} />
    <Box size={[PAGE_WIDTH, LOG_LAYOUT.head]}>
      <Box left={0} {...rule} />
      <Box right={0} {...rule} />
      <RimText id="labelTime" fontSize={24} stroke={0} color={ink.heading} centered />
    </Box>
    <Box id="vbox" y={LOG_LAYOUT.head} size={[PAGE_WIDTH, 0]} />
  </Box>
);
