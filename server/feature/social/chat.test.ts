/*
 * Checks typed chat from the receiving end: who hears a line, who is refused, and what waits for a
 * player who is away. Most tests begin with `meet`, which brings two players to the point where
 * they can hear lines. Robots' talk is driven by ticking the world by hand.
 */
import { expect, test } from 'vitest';
import { SectRefusal } from '@/core/const/sect/sect';
import { ChatLineId, ChatRefusal, LONGEST_CHAT_LINE } from '@/core/const/social/chat';
import { ChatChannel } from '@/core/const/social/social';
import { msgChat, msgFriend, msgSect } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { HOME_SID } from '../../gate/servers';
import { sectOf } from '../../ledger/sect/sects';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

const { CSChatToWorld, CSChatGlobal, CSChatToSect, CSChatToPlayer, CSChatQuery } = msgChat;

/**
 * Both clients ask for their waiting lines first; until then, or for a minute after login, private
 * lines would be put aside for them.
 */
async function meet() {
  const world = await openTestWorld();
  const rich = await TestClient.enter(world, 'rich');
  const other = await TestClient.enter(world, 'other');
  for (const client of [rich, other]) await client.ask(CSChatQuery);
  return { world, rich, other };
}

/**
 * Lines are handed out once: a second call shows only what has come since the first.
 */
const texts = (client: TestClient) => client.heard('SCChatNotify').map(line => line.txt);

test('a line reaches its speaker and everybody else, but not who has blocked him', async () => {
  const { rich, other } = await meet();
  // Blanks and line breaks are stripped, so '你 好\n' arrives as '你好'.
  await rich.ask(CSChatToWorld, { txt: '你 好\n' });
  await rich.ask(CSChatGlobal, { txt: '各服好' });
  const said = [
    { type: ChatChannel.World, uid: rich.role.uid, txt: '你好' },
    { type: ChatChannel.Global, txt: '各服好' },
  ];
  expect([rich.heard('SCChatNotify'), other.heard('SCChatNotify')]).toMatchObject([said, said]);

  await other.ask(msgFriend.CSFirendBlock, { uid: rich.role.uid });
  // The blocked speaker may still talk to the world and hears himself, while a private line is
  // refused outright.
  await rich.ask(CSChatToWorld, { txt: '还在吗' });
  expect(await rich.codeOf(CSChatToPlayer, { txt: '喂', targetUid: other.role.uid })).toBe(
    ChatRefusal.NotHeard,
  );
  expect([texts(rich), texts(other)]).toEqual([['还在吗'], []]);
});

test('a sect hears only its own members', async () => {
  const { world, rich, other } = await meet();
  const elder = await TestClient.enter(world, 'lv30');
  // 'other' joins the sect of 'rich'; 'lv30' belongs to a different one and hears only himself.
  const sectUid = rich.act(role => sectOf(role)!.uid);
  await other.ask(msgSect.CSSectApply, { sectUid });
  await other.ask(CSChatToSect, { txt: '同门好' });
  await elder.ask(CSChatToSect, { txt: '别家' });
  expect([other, rich, elder].map(texts)).toEqual([['同门好'], ['同门好'], ['别家']]);
});

test('the world checks level, sect, length, receiver and mute', async () => {
  const { rich, other } = await meet();
  const txt = '好';
  // The emoji takes two UTF-16 units but counts as one character, so LONGEST_CHAT_LINE of them
  // pass and one more is refused.
  expect([
    await other.codeOf(CSChatToWorld, { txt }),
    await other.codeOf(CSChatGlobal, { txt }),
    await other.codeOf(CSChatToSect, { txt }),
    await rich.codeOf(CSChatToWorld, { txt: ' ' }),
    await rich.codeOf(CSChatToWorld, { txt: '🎉'.repeat(LONGEST_CHAT_LINE + 1) }),
    await rich.codeOf(CSChatToWorld, { txt: '🎉'.repeat(LONGEST_CHAT_LINE) }),
    await rich.codeOf(CSChatToPlayer, { txt, targetUid: 'nobody' }),
  ]).toEqual([
    ResultCode.LevelTooLow,
    ResultCode.LevelTooLow,
    SectRefusal.NoSect,
    ResultCode.BadRequest,
    ResultCode.BadRequest,
    0,
    ResultCode.NotFound,
  ]);
  await rich.gm('mute', 5);
  expect(await rich.codeOf(CSChatToPlayer, { txt, targetUid: other.role.uid })).toBe(ChatRefusal.Muted);
});

test('private lines wait for one who is away, are handed over once, and a flood of them fits the reply', async () => {
  const { world, rich, other } = await meet();
  const whisper = (txt: string) => rich.ask(CSChatToPlayer, { txt, targetUid: other.role.uid });
  await whisper('在线');
  expect([texts(other), texts(rich)]).toEqual([['在线'], []]);
  other.close();
  // 400 lines are far more than the 150 that may wait; the newest ones must survive, as the check
  // of the last two shows.
  for (let line = 0; line < 400; line++) await whisper('🎉'.repeat(LONGEST_CHAT_LINE));
  await whisper('留言');
  const back = await TestClient.enter(world, 'other');
  // He has logged in but not yet asked, so this line still joins those that wait.
  await whisper('还在加载');
  expect((await back.ask(CSChatQuery)).chats.slice(-2)).toMatchObject([
    { uid: rich.role.uid, txt: '留言' },
    { txt: '还在加载' },
  ]);
  expect((await back.ask(CSChatQuery)).chats).toEqual([]);
});

test('robots talk now and then, without repeating themselves, and answer a private line', async () => {
  const { world, rich } = await meet();
  const robot = world.turn(turn => turn.robots(HOME_SID).find(({ card }) => card.isOnline)!.uid);
  await rich.ask(CSChatToPlayer, { txt: '在吗', targetUid: robot });
  // 300 ticks hold six turns for the world (47 to 282), two for the sect and one for all servers.
  // Asking for more than three leaves room for turns that this player does not hear.
  for (let second = 0; second < 300; second++) world.tick();
  // The reply is due within three ticks, long before the first remark at 47, so it comes first.
  const [answer, ...remarks] = rich.heard('SCChatNotify');
  expect(answer).toMatchObject({ type: ChatChannel.Player, uid: robot });
  expect(remarks.length).toBeGreaterThan(3);
  expect(new Set(remarks.map(line => line.txt)).size).toBe(remarks.length);
});

test('the first of a rank list is announced as he comes online, but not at every lost line', async () => {
  const world = await openTestWorld();
  const other = await TestClient.enter(world, 'other');
  // The first visit triggers the announcement, the quick return must not: the expected list has
  // exactly one entry.
  (await TestClient.enter(world, 'rich')).close();
  const { role } = await TestClient.enter(world, 'rich');
  expect(other.heard('SCChatNotify').filter(line => line.id === ChatLineId.FirstInLevel)).toMatchObject([
    { params: [role.nick], extParam: JSON.stringify({ uid: role.uid }) },
  ]);
});
