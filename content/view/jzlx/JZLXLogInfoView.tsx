/*
 * A popup of war reports: a banner, then a message list that shares its box with the note for an
 * empty log.
 */
import { Box, EmptyNote, MessageList, PAGE_WIDTH, TopBanner } from '@content/kit';
import { LIST_X, ListPopup, warScript } from './pieces';

/**
 * The list's top follows from this: 58 + 200 + 4 = 262. Its height of 622 is fixed, so it ends at
 * 884 of the popup's 910, and a taller banner pushes it down.
 */
const BANNER_HEIGHT = 200;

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
    <Box at={[LIST_X, 58 + BANNER_HEIGHT + 4, PAGE_WIDTH, 622]}>
      <MessageList
        id="panelList"
        item="prefab/jzlx/JZLXLogInfoItem"
        sign="jzlxloginfoitem"
        gap={0}
        inset={0}
      />
      <EmptyNote id="boxEmpty" text="烽烟未起，暂无战报" />
    </Box>
  </ListPopup>
);
