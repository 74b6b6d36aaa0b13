/*
 * Checks how chat lines become text, pictures and links, how an absence is worded, and which lines
 * the chat service keeps. The markup tests go through piecesOf, which parses the finished markup
 * back into pieces, so they compare what a reader sees and not the raw string. Tests that need
 * names, templates or services start a session first.
 */
import { startSession } from '@test/support/services';
import { expect, test, vi } from 'vitest';
import { ChatLineId } from '@/core/const/social/chat';
import { ChatChannel } from '@/core/const/social/social';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { parseMarkup, plainLook } from '@/engine/text/markup';
import { shownText } from '@/engine/text/translations';
import { ChatInfo } from '@/services/chat/ChatInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChatUtil } from './ChatUtil';
import { analysisReceiveChatInfo } from './chatText';

/** Texts as they read, pictures as their number, links as "href:text". */
function piecesOf(fields: Partial<ChatInfo>, nick?: string) {
  const markup = analysisReceiveChatInfo(Object.assign(new ChatInfo(), fields), true, nick);
  return parseMarkup(shownText(markup), plainLook()).map(piece => {
    if (piece.kind === 'picture') return Number(piece.src.match(/\d+/));
    return piece.kind === 'text' ? (piece.look.href ? `${piece.look.href}:` : '') + piece.text : piece.kind;
  });
}

// The second row shows where numbers end: "#19" yields picture 1 followed by a plain 9, "#38" is a
// picture, while "#0" and "#40" stay as typed. The other rows make sure that typed entities,
// placeholders and tags come out as the same characters.
test.for([
  ['abc#1#12abc', ['abc', 1, 12, 'abc']],
  ['#19#0#38#40', [1, '9#0', 38, '#40']],
  ["it's&#1;\\n{p0}", ["it's&", 1, ';\\n{p0}']],
  ['<a href="jump">点我</a><br/>', ['<a href="jump">点我</a><br/>']],
] as const)('typed %s', ([txt, pieces]) => {
  expect(piecesOf({ txt })).toEqual(pieces);
});

test('names and the values of templates are only ever text', async () => {
  await startSession();
  expect(piecesOf({ txt: '好' }, '<b>#1')).toEqual(['1:<b>#1', '：', '好']);
  expect(piecesOf({ id: ChatLineId.HeroShow, params: ['<i>{p1}', '</span>', '" href="jump'] })).toEqual([
    'player:<i>{p1}',
    '得意地展示了',
    'hero:【</span>】',
  ]);
});

test('how long ago a player left', async () => {
  await startSession();
  // The hour is given in UTC+8, hence the 8 taken off before building the UTC time.
  const at = (day: number, hour: number, minute = 0) => Date.UTC(2030, 0, day, hour - 8, minute);
  // The pairs sit around midnight on purpose. From 23:55 to 00:03 the date changes but only 8
  // minutes pass; from the 1st at 23:00 to the 3rd at 05:00 only 30 hours pass, yet two dates lie
  // between, so the text says 2 days.
  const cases = [
    [at(1, 23, 55), at(2, 0, 3), '刚刚离线'],
    [at(2, 10), at(2, 10, 30), '30分钟前'],
    [at(1, 23, 50), at(2, 1, 30), '1小时前'],
    [at(1, 12), at(2, 8), '20小时前'],
    [at(1, 23), at(3, 5), '2天前'],
  ] as const;
  for (const [left, now, text] of cases) {
    vi.spyOn(ServerTimeUtil, 'now').mockReturnValue(now);
    expect(ChatUtil.getOfflineTimeStr(left)).toBe(text);
  }
});

test('a template goes to the channels of its row alone, and lines outlast a restart only for the same player', async () => {
  const session = await startSession();
  const { chatService } = ServiceCenter;
  const { World, System, Sect, Lamp } = ChatChannel;
  const counts = () => [World, System, Sect, Lamp].map(channel => chatService.getChatInfos(channel).length);
  await session.push('SCChatNotify', { type: Sect, id: ChatLineId.Bare, params: ['甲'], extParam: '{' });
  await session.push('SCChatNotify', { id: 424_242 });
  await session.push('SCChatEscortNotify', { txt: '乙' });
  for (let line = 1; line <= 12; line++)
    await session.push('SCChatNotify', { type: ChatChannel.Player, uid: '7', txt: `${line}` });
  expect(counts(), 'no marquee without a scene').toEqual([1, 1, 1, 0]);
  // Of the twelve private lines pushed, eleven remain and the list starts at "2", so the oldest
  // was dropped.
  expect([chatService.getPlayerChatInfo('7')!.length, chatService.getPlayerChatInfo('7')![0].txt]).toEqual([
    11,
    '2',
  ]);

  for (const [account, expected] of [
    ['new', [1, 1, 1, 0]],
    ['rich', [0, 0, 0, 0]],
  ] as const) {
    // The services are emptied and the lines of the test world dropped before logging in, so what
    // "new" still finds must have been kept on the player's side. "rich" then has to find nothing,
    // not even the unread mark.
    ServiceCenter.instance.clear();
    session.world.loseLines();
    await session.settle();
    await session.logIn(account);
    await session.start();
    expect([counts(), chatService.hasUnreadFrom('7')]).toEqual([expected, account === 'new']);
  }
});
