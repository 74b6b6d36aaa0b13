import { Box, ink, PAGE_WIDTH, prefab, RimText, Script } from '@content/kit';
import { LOG_ZOOM, UNZOOMED } from '@content/view/jzlx/log';

const HEAD_HEIGHT = 62;
/** On both sides of the date. */
const LINE = 250;

export default (
  <Box width={PAGE_WIDTH / LOG_ZOOM}>
    <Script of="game/module/jzlx/sub/JZLXLogInfoItemScript" itemPrefab={prefab('prefab/jzlx/JZLXLogItem')} />
    <Box size={[PAGE_WIDTH, HEAD_HEIGHT]} scale={UNZOOMED}>
      <Box fill="#E8BA5A59" left={0} width={LINE} height={2} centerY={0} />
      <Box fill="#E8BA5A59" right={0} width={LINE} height={2} centerY={0} />
      <RimText id="labelTime" fontSize={24} stroke={0} color={ink.heading} centered />
    </Box>
    <Box id="vbox" y={HEAD_HEIGHT / LOG_ZOOM} size={[PAGE_WIDTH / LOG_ZOOM, 0]} />
  </Box>
);
