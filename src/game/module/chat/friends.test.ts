/*
 * Checks the friends window against the chat service and a simulated world: applying, accepting,
 * giving hearts, talking, blocking, searching, sorting and sparring. Taps act on the window, while
 * a TestClient in the same world plays the other side, and the results are read from labels, red
 * dots, sent requests and service lists. Steps build on the ones before them, so a test can't be
 * reordered freely, and rows need SLIDE_MS to leave before they are counted.
 */
import { TestClient } from '@server/testing/TestClient';
import { play } from '@test/support/play';
import { expect, test } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { HEART_GIFT } from '@/core/const/social/chat';
import { FriendListType } from '@/core/const/social/social';
import type { TextInput } from '@/engine';
import { msgChat, msgFriend } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

const { ChatFriendMain, PlayerChat } = LocationIds.Chat;
const SLIDE_MS = 700;

test('two become friends, trade hearts, talk and block, and the window and its dots follow each step', async () => {
  const game = await play('new');
  const other = await TestClient.enter(game.world, 'other');
  const { uid } = ServiceCenter.playerService.userInfo;
  // Gives the indexes of the tabs with a visible red dot, once the rows have had time to slide
  // away. The checks compare them with FriendListType, so the order of the tabs must match the
  // values of that enum.
  const dots = async () => {
    await game.pass(SLIDE_MS, 50);
    return game
      .find('tabs')!
      .nodes.flatMap((tab, index) =>
        tab.nodes.some(node => node.visible && 'skin' in node && `${node.skin}`.includes('reddot'))
          ? index
          : [],
      );
  };
  await game.open(ChatFriendMain, { tab: FriendListType.Apply });
  expect(game.texts()).toContain('暂无好友申请');
  await other.ask(msgFriend.CSFriendApply, { uids: [uid] });
  expect(await dots()).toEqual([FriendListType.Apply]);
  await game.doubleTap('同意');
  expect([await dots(), game.find('ChatFriendItem'), game.find('全部同意')]).toEqual([
    [FriendListType.Friend],
    undefined,
    undefined,
  ]);

  await game.tap('tabs/好友');
  await other.ask(msgFriend.CSFriendHeart, { giveUid: uid });
  await game.pass(50);
  expect(game.texts()).toEqual(expect.arrayContaining([other.role.nick, '在线', '好友数:  1/50']));
  // The double tap gives one heart and the single tap after it collects the one received: a tip
  // for each action, but only one request to give.
  await game.doubleTap('giveIcon');
  await game.tap('giveIcon');
  expect([game.tips(), game.owned(HEART_GIFT), game.sent(msgFriend.CSFriendHeart).length]).toEqual([
    ['赠送成功', '领取成功', '友情点  x2'],
    HEART_GIFT.n,
    1,
  ]);
  expect(await dots()).toEqual([]);

  await other.ask(msgChat.CSChatToPlayer, { txt: '多谢', targetUid: uid });
  expect([await dots(), !!game.find('chatIcon')]).toEqual([[FriendListType.Friend], true]);
  await game.tap('imageHead');
  await game.tap('私聊');
  expect([game.isOpen(PlayerChat), await dots(), game.find('chatIcon')]).toEqual([true, [], undefined]);
  await game.tap('btnClose');
  await game.tap('拉黑');
  // Blocking also ends the friendship: the other side is told to drop this player as a friend.
  expect(other.heard('SCFriendChangeNotice').at(-1)).toMatchObject({ delFriendUid: uid });
  await game.tap('tabs/黑名单');
  await game.tap('删除');
  await game.pass(SLIDE_MS);
  expect(game.texts()).toEqual(expect.arrayContaining(['暂无黑名单成员', '黑名单:  0/50']));
});

test('recommendations go one by one or all at once, and a search leaves out oneself', async () => {
  const game = await play('new');
  const info = ServiceCenter.chatService.getFriendInfo();
  await game.open(ChatFriendMain, { tab: FriendListType.Recommend });
  const offered = info.recommendUids;
  // The second is tapped while the first still slides out.
  await game.tap('btnApply#0');
  // Row 0 still holds its place, so #2 is the third offer. Had the row already gone, #2 would be
  // the fourth.
  await game.tap('btnApply#2');
  await game.pass(SLIDE_MS);
  const left = offered.filter((_, index) => index !== 0 && index !== 2);
  const nicks = left.map(uid => ServiceCenter.playerService.getPlayer(uid)!.nick);
  expect(left.map((_, index) => game.read(`labelName#${index}`)[0]).sort()).toEqual(nicks.sort());
  await game.tap('一键添加');
  expect([
    game.texts().includes('无可添加好友'),
    ServiceCenter.chatService.getUserApplyUids().length,
  ]).toEqual([true, offered.length]);

  for (const [nick, isFound] of [
    [nicks[0], true],
    [ServiceCenter.playerService.userInfo.nick, false],
  ] as const) {
    (game.find('inputName') as TextInput).text = nick;
    await game.tap('btnFind');
    await game.pass(50);
    expect(game.read('friendList').includes(nick)).toBe(isFound);
  }
});

test('all who were found are asked at once, but for those on the block list', async () => {
  const game = await play('new');
  const { chatService } = ServiceCenter;
  const found = async () => {
    (game.find('inputName') as TextInput).text = '云';
    await game.tap('btnFind');
    await game.pass(50);
    return chatService.getFriendInfo().recommendUids;
  };
  await game.open(ChatFriendMain, { tab: FriendListType.Recommend });
  const [blocked, ...others] = await found();
  // With a single uid left, asking all at once would look the same as asking one.
  expect(others.length).toBeGreaterThan(1);
  await chatService.firendBlock(blocked);
  await game.tap('一键添加');
  expect([game.tips(), chatService.getUserApplyUids()]).toEqual([['申请成功'], others]);
});

test('friends are listed online first and by level; one can be removed, another sparred with', async () => {
  const game = await play('rich');
  await game.open(ChatFriendMain);
  const before = ServiceCenter.chatService.getFriendInfo().friends;
  // Being online weighs 1000, more than the level is expected to reach: a friend online at level
  // 30 gets 1030 and comes before one offline at level 200, who gets 200.
  const order = before.map(({ isOnline, level }) => Number(isOnline) * 1000 + level);
  // The two bounds make sure that the list holds friends both online and offline; with one kind
  // alone, the sorting would prove nothing about who comes first.
  expect([order, order[0] > 1000, order.at(-1)! < 1000]).toEqual([
    order.toSorted((a, b) => b - a),
    true,
    true,
  ]);
  await game.tap('imageHead#1');
  await game.tap('boxMenu/删除');
  await game.pass(SLIDE_MS);
  expect(game.sent(msgFriend.CSFriendRemove)).toMatchObject([{ friendUid: before[1].uid }]);
  expect(game.texts()).toContain('好友数:  10/50');
  await game.tap('imageHead#0');
  await game.tap('切磋');
  await game.pass(100);
  expect([game.isOpen(ChatFriendMain), game.isOpen(LocationIds.Battle.CoreBattleUI)]).toEqual([false, true]);
});
