import { Box, EmptyNote, MessageList, PAGE_WIDTH, TopBanner } from '@content/kit';
import { LOG_ZOOM } from './log';
import { LIST_X, ListPopup, warScript } from './pieces';

const BANNER_HEIGHT = 200;
const LIST = { y: 58 + BANNER_HEIGHT + 4, height: 622 };

export default (
  <ListPopup title="日志" height={910} script={warScript('JZLXLogInfoScript')}>
    <TopBanner
      picture="bg_jzlx_log.jpg"
      title="烽火战报"
      note="攻城掠地，胜负皆记于此"
      height={BANNER_HEIGHT}
      x={LIST_X}
      y={58}
    />
    <MessageList
      id="panelList"
      item="prefab/jzlx/JZLXLogInfoItem"
      sign="jzlxloginfoitem"
      gap={0}
      scale={LOG_ZOOM}
      at={[LIST_X, LIST.y, PAGE_WIDTH / LOG_ZOOM, LIST.height / LOG_ZOOM]}
    />
    <Box at={[LIST_X, LIST.y, PAGE_WIDTH, LIST.height]} touch="none">
      <EmptyNote id="boxEmpty" text="烽烟未起，暂无战报" />
    </Box>
  </ListPopup>
);
