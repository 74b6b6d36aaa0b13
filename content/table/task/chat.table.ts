/*
 * Defines the lesson of greeting the sect in its chat channel. The go entry carries the channel
 * and a ready greeting, so the guide needs only to open the chat, send and close.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { SECT_LINE } from '@/core/const/social/chat';
import { ChatChannel } from '@/core/const/social/social';
import { lessons } from './lessons';
import { closed, onMainUI, opened, tour } from './steps';

const CHAT = LocationIds.Chat.ChatMainView;
const SECT = LocationIds.Sect.SectMainView;
const [TASK_BOX, SEND, CLOSE, JOIN_SECT] = [0, 0, 100, 6];

/**
 * The steps with a from are a detour: once the sect window opens the finger goes to joining, and
 * once it closes, back to the task box to reopen the chat.
 */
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
      { at: [CHAT, SEND], isFree: true },
      // Whoever has left his sect needs another first.
      { from: opened(SECT), at: [SECT, JOIN_SECT], isFree: true },
      { from: closed(SECT), at: onMainUI(TASK_BOX), until: opened(CHAT), isFree: true },
    ],
    [[CHAT, CLOSE]],
  ),
});
