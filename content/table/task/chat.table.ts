import { LocationIds } from '@/core/const/LocationIds';
import { SECT_LINE } from '@/core/const/social/chat';
import { ChatChannel } from '@/core/const/social/social';
import { lessons } from './lessons';
import { onMainUI, opened, tour } from './steps';

const CHAT = LocationIds.Chat.ChatMainView;
const [TASK_BOX, SEND, CLOSE] = [0, 0, 100];

export default lessons({
  id: 62,
  des: '在宗门频道打个招呼',
  kind: SECT_LINE,
  count: 1,
  go: [{ loc: CHAT, param: { chatType: ChatChannel.Sect, labDef: '大家好，萌新请多关照^-^' } }],
  steps: tour(
    62,
    [
      { at: onMainUI(TASK_BOX), until: opened(CHAT), tip: '同门都在等你问好', isFree: true },
      { at: [CHAT, SEND], tip: '问候已经备好，发出去吧', isFree: true },
    ],
    [[CHAT, CLOSE]],
  ),
});
