/*
 * Supplies cfgErrorCode with the chat refusals and cfgChat with the announcements and show-off
 * lines. The texts keep {p0}, {p1} and {p2} as placeholders, while chatLine settles the colours
 * and so makes two versions of each text.
 */
import { ChatLineId, ChatRefusal } from '@/core/const/social/chat';
import { defineTables } from '../defineTables';
import { chatLine, Heard, link, stressed } from './chatLines';

const player = link('player', '{p0}');

export default defineTables({
  cfgErrorCode: [
    { key: 'CHAT_MUTE', code: ChatRefusal.Muted, desc: '已被禁言,请联系管理员' },
    { key: 'CHAT_NOT_HEARD', code: ChatRefusal.NotHeard, desc: '对方拒收了你的消息' },
  ],
  cfgChat: [
    chatLine(ChatLineId.Bare, Heard.News, '{p0}'),
    chatLine(
      ChatLineId.FirstInLevel,
      Heard.SystemNews,
      `${stressed('等级榜第一')}的${player}上线了，修为深不可测！`,
    ),
    chatLine(
      ChatLineId.FirstInPower,
      Heard.SystemNews,
      `${stressed('战力榜第一')}的${player}上线了，三界为之侧目！`,
    ),
    chatLine(ChatLineId.HeroShow, Heard.World, `${player}得意地展示了${link('hero', '【{p1}】', '{p2}')}`),
    chatLine(ChatLineId.PetShow, Heard.World, `${player}得意地展示了${link('pet', '【{p1}】', '{p2}')}`),
  ],
});
