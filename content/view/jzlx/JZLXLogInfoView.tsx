import { EmptyNote, MessageList, Paper } from '@content/kit';
import { LIST_X, ListPopup, warScript } from './pieces';

export default (
  <ListPopup title="日志" height={800} script={warScript('JZLXLogInfoScript')}>
    <Paper inset={[60, LIST_X, 20, LIST_X]}>
      <MessageList
        id="panelList"
        item="prefab/jzlx/JZLXLogInfoItem"
        sign="jzlxloginfoitem"
        gap={20}
        margin={[4, 10]}
        inset={[14, 18, 14, 18]}
      />
      <EmptyNote id="boxEmpty" text="烽烟未起，暂无战报" onPaper />
    </Paper>
  </ListPopup>
);
