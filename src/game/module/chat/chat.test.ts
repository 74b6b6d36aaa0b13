/*
 * Plays the chat windows in a simulated game and checks what the player sees, what others hear and
 * what the chat service keeps. Each test enters with play, opens a view by its location id, acts
 * through taps or pushed lines, and then reads nodes or service state. Where a second player is
 * needed, a TestClient enters the same game.world, so a line travels through that world to the
 * other side. Many checks must first let game time pass.
 */
import { TestClient } from '@server/testing/TestClient';
import { restart } from '@test/support/game';
import { linksOf } from '@test/support/links';
import { type Play, play } from '@test/support/play';
import { beforeEach, expect, test, vi } from 'vitest';
import { Quality } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { ChatLineId, ChatRefusal } from '@/core/const/social/chat';
import { ChatChannel } from '@/core/const/social/social';
import { EnvManager } from '@/core/EnvManager';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { createView, pointer, type RichText, stage, type TextInput } from '@/engine';
import { ChatSystemListScript } from '@/framework/ui/list/ChatSystemListScript';
import { GameManager } from '@/game/GameManager';
import { SdkBase } from '@/game/sdk/SdkBase';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgChat } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { LoginLogic } from '@/services/login/LoginLogic';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ChatItemScript } from './ChatItemScript';

const { ChatMainView, PlayerChat, NoticeView } = LocationIds.Chat;
const PLAYER_CARD = LocationIds.Common.CommonPlayerInfoView;
const ROBOT = '9010000';

const inputOf = (game: Play) => game.find('inputChat') as TextInput;
const listOf = (game: Play) => game.find('chatList')!.getComponent(ChatSystemListScript)!;

/**
 * The button is tapped twice in a row, so a caller that then finds one message delivered has also
 * shown that the second tap sends nothing. The 50 ms give the answer time to arrive before the
 * input is read.
 */
async function send(game: Play, text: string): Promise<void> {
  inputOf(game).text = text;
  await game.doubleTap('btnSend');
  await game.pass(50);
}

beforeEach(() => ServiceCenter.chatService.log.belongTo(''));

test('a line is sent once and comes back as a bubble; what is refused stays in the input', async () => {
  const game = await play('rich');
  const other = await TestClient.enter(game.world, 'other');
  // This check refuses '魔头' and passes any other text, so a refusal of another text has to come
  // from elsewhere.
  const sdk = Object.assign(new SdkBase(), { checkString: async (text: string) => text !== '魔头' });
  vi.spyOn(GameManager, 'getInstance').mockReturnValue({ currentSDK: sdk } as GameManager);
  await game.open(ChatMainView);
  // Both spaces are expected to go, the leading one and the one between the words: ' 道友 好' is
  // shown as '道友好'.
  await send(game, ' 道友 好');
  expect(game.read('userChatBox')).toEqual(
    expect.arrayContaining([ServiceCenter.playerService.userInfo.nick, '道友好']),
  );
  expect([inputOf(game).text, other.heard('SCChatNotify').length]).toEqual(['', 1]);

  // From here the world refuses this command as muted, so '禁言中' passes the text check above and is
  // still turned down. Each refused text must stay in the input.
  game.world.switches.refuse[msgChat.CSChatToWorld.command] = ChatRefusal.Muted;
  for (const text of ['  ', '魔头', '禁言中', '@@@ TRELQX']) {
    await send(game, text);
    expect(inputOf(game).text).toBe(text);
  }
  expect(new Set(game.tips())).toEqual(
    new Set([LoginLogic.getInstance().getLang('login.minggangci'), '已被禁言,请联系管理员']),
  );
  expect(game.isOpen(LocationIds.Gm.GMView)).toBe(true);
});

test('a closed channel says why and takes no text, not even the one it was opened with', async () => {
  const game = await play('new');
  await game.open(ChatMainView, { chatType: ChatChannel.Sect, labDef: '大家好' });
  const state = () => [inputOf(game).prompt, inputOf(game).text, inputOf(game).editable];
  expect(state()).toEqual(['加入宗门后开启', '', false]);
  await game.tap('系统');
  expect(state()).toEqual(['该频道不可发言', '', false]);
  await game.tap('跨服');
  expect(state()).toEqual(['40级后开启', '', false]);
  await game.tap('btnClose');

  await game.gm('level', 40);
  await game.open(ChatMainView, { labDef: '大家好' });
  const picker = stage.addChild((await createView('view/chat/ChatEmoticonView.scene'))!);
  await game.settle();
  await game.tap('icons#11');
  // The tap on cell 11 leaves the pointer there. Adding the difference in y between cells 18 and
  // 11 at the same x reaches cell 18, since the two share a column. Cells count from 0 and codes
  // from 1, hence #12 and #19.
  const { x, y } = pointer.position;
  const below = y + game.find('icons#18')!.y - game.find('icons#11')!.y;
  pointer.press(x, below);
  pointer.release(x, below);
  picker.destroy();
  expect(state()).toEqual(['点击输入聊天内容', '大家好#12#19', true]);
  await game.tap('跨服');
  expect(inputOf(game).text).toBe('');
});

test('a kick ends what is being written to the sect, and no other news of it does', async () => {
  const game = await play('rich');
  await game.open(ChatMainView, { chatType: ChatChannel.Sect, labDef: '写到一半' });
  ServiceCenter.sectService.dispatchEvent(SectServiceEvents.SectInfoChangeEvent);
  expect(inputOf(game).text).toBe('写到一半');
  await game.session.push('SCScetQuitPush', { quitTime: 1 });
  expect([inputOf(game).text, inputOf(game).editable]).toEqual(['', false]);
});

test('a flood leaves few nodes, a bounded list and the input alone, and every text is as large as it was measured', async () => {
  const game = await play('rich');
  await game.open(ChatMainView);
  inputOf(game).text = '写到一半';
  const texts = ['好', '很长的一句话，'.repeat(8), 'W'.repeat(60), '👨‍👩‍👧#3🇨🇳'.repeat(6)];
  // The remainder by 3 picks the speaker and the remainder by 4 the text. As 3 and 4 share no
  // factor, twelve lines in a row pair both kinds of speaker with all four texts.
  for (let line = 0; line < 300; line++)
    await game.session.push('SCChatNotify', { uid: line % 3 ? ROBOT : '', txt: texts[line % texts.length] });
  await game.pass(50);
  const list = listOf(game);
  const items = list.containerBox.nodes.map(node => node.getComponent(ChatItemScript)!);
  expect([ServiceCenter.chatService.getChatInfos(ChatChannel.World).length, inputOf(game).text]).toEqual([
    200,
    '写到一半',
  ]);
  // Fewer than 14 nodes serve the 200 lines that are kept, and the scroll value stands at its
  // maximum, so the list has followed the newest line.
  expect([items.length < 14, list.getList().value]).toEqual([true, list.getList().maximum]);
  for (const { data, otherChatBox, palyerChatBox } of items) {
    // A line with a uid is measured in palyerChatBox, with 60 added to the height of its text, and
    // one without in otherChatBox, with 20 added. The result must equal the size stored in the
    // row's data exactly.
    const [{ htmlTxt }, around] = data.data.uid ? [palyerChatBox, 60] : [otherChatBox, 20];
    expect({ width: htmlTxt.textWidth, height: htmlTxt.textHeight + around }).toEqual(data.size);
  }

  list.getList().value = 0;
  await game.session.push('SCChatNotify', { type: ChatChannel.Global, txt: '别处' });
  await game.pass(50);
  expect(list.getList().value, 'a line of another channel').toBe(0);
});

test('two talk in private, and the line of a third takes nothing from the input', async () => {
  const game = await play('new');
  const [other, third] = [
    await TestClient.enter(game.world, 'other'),
    await TestClient.enter(game.world, 'third'),
  ];
  const targetUid = ServiceCenter.playerService.userInfo.uid;
  await game.open(PlayerChat, { uid: other.role.uid });
  await send(game, '在吗');
  expect(other.heard('SCChatNotify')).toMatchObject([{ uid: targetUid, txt: '在吗' }]);
  inputOf(game).text = '写到一半';
  await other.ask(msgChat.CSChatToPlayer, { txt: '在', targetUid });
  await third.ask(msgChat.CSChatToPlayer, { txt: '插话', targetUid });
  await game.pass(50);
  // The filter would let the third player's '插话' through, so its absence from the result shows
  // that the line did not enter this list.
  expect(game.read('chatList').filter(text => text.includes('在') || text === '插话')).toEqual([
    '在吗',
    '在',
  ]);
  expect([game.read('bannerTitle'), inputOf(game).text]).toEqual([[other.role.nick], '写到一半']);
  expect([other, third].map(({ role }) => ServiceCenter.chatService.hasUnreadFrom(role.uid))).toEqual([
    false,
    true,
  ]);
});

test('a private line that comes while the game starts is listed once, after those that waited', async () => {
  const game = await play('lv30');
  const targetUid = ServiceCenter.playerService.userInfo.uid;
  game.world.loseLines();
  const friend = await TestClient.enter(game.world, 'other');
  await friend.ask(msgChat.CSChatToPlayer, { txt: '留言', targetUid });
  // With the query refused during the restart, '回来啦' arrives before '留言' can be fetched. Once the
  // switches are reset and ten seconds have passed, the older line must still come first and
  // neither may appear twice.
  game.world.switches.refuse[msgChat.CSChatQuery.command] = ResultCode.Maintenance;
  await restart(game);
  await friend.ask(msgChat.CSChatToPlayer, { txt: '回来啦', targetUid });
  game.world.resetSwitches();
  await game.pass(10_000, 100);
  const lines = ServiceCenter.chatService.getPlayerChatInfo(friend.role.uid)!;
  expect(lines.map(({ txt }) => txt)).toEqual(['留言', '回来啦']);
});

test('links lead to the player, the partner, the pet and the place, unless the function of their row is closed', async () => {
  const game = await play('rich');
  const { heroService, petService, cfgService, functionOpenService } = ServiceCenter;
  // Taps the link with this index and reports whether viewId is open afterwards. The view is
  // removed again, since one left open would make a later call report true whatever its link did.
  const follow = async (link: number, viewId: number) => {
    await game.pass(50);
    await game.tap(linksOf(game.find('htmlTxt')!)[link]);
    const hasOpened = game.isOpen(viewId);
    LocationUtil.shared.removeLocationView(viewId);
    return hasOpened;
  };
  await game.open(ChatMainView);
  heroService.heroShow(heroService.getUserHerosByQua(Quality.Orange)[0]);
  expect([await follow(0, PLAYER_CARD), await follow(1, LocationIds.Partner.PartnerInfoView)]).toEqual([
    true,
    true,
  ]);
  game.world.shiftClock(60_000);
  petService.petShow(petService.getUserPetList()[0]);
  expect(await follow(1, LocationIds.Pet.PetShowView)).toBe(true);

  const { MailMainView } = LocationIds.Mail;
  const row = {
    id: 7,
    channel: [0],
    chat: '<a href="player">他</a><a href="jump">去</a>',
    guide: [{ loc: MailMainView, funcid: 16 }],
  };
  vi.spyOn(cfgService.mailContainer, 'getNoticeChatInfoById').mockReturnValue({
    channel: row.channel,
    cfgData: row,
  } as never);
  await game.session.push('SCChatNotify', { id: 7 });
  // The first line names no player, so its player link leads nowhere while the jump works. The
  // next push carries a uid in extParam, which makes the player link work too.
  expect([await follow(0, PLAYER_CARD), await follow(1, MailMainView)]).toEqual([false, true]);
  await game.session.push('SCChatNotify', { id: 7, extParam: JSON.stringify({ uid: ROBOT }) });
  expect(await follow(0, PLAYER_CARD)).toBe(true);
  vi.spyOn(functionOpenService, 'isOpen').mockReturnValue(false);
  expect([await follow(0, PLAYER_CARD), await follow(1, MailMainView)]).toEqual([false, false]);
});

test('on the bar a link is only a link, and any other tap opens the chat unless that is switched off', async () => {
  const game = await play('lv30', { mainScreen: true });
  const line = { id: ChatLineId.HeroShow, uid: ROBOT, params: ['甲', '乙', ''] };
  await game.session.push('SCChatNotify', line);
  await game.session.push('SCChatNotify', line);
  await game.pass(50);
  await game.tap(linksOf(game.find('MainChatView/htmlTxt')!)[0]);
  expect([game.isOpen(PLAYER_CARD), game.isOpen(ChatMainView)]).toEqual([true, false]);
  LocationUtil.shared.removeLocationView(PLAYER_CARD);
  const blockChat = vi.spyOn(EnvManager.getInstance(), 'blockChat', 'get');
  // Blocked goes first: the chat stays open after the unblocked tap, which would spoil a blocked
  // check made after it.
  for (const isBlocked of [true, false]) {
    blockChat.mockReturnValue(isBlocked);
    await game.tap('MainChatView/imageChannel');
    expect(game.isOpen(ChatMainView)).toBe(!isBlocked);
  }
});

test('the marquee runs the newest waiting line next, and closes after the last', async () => {
  const game = await play('rich');
  for (const text of ['甲', '乙', '丙']) await game.gm('announce', text);
  const shown: string[] = [];
  // The limit of 5 ends the loop even if the marquee never closes.
  while (game.isOpen(NoticeView) && shown.length < 5) {
    shown.push((game.find('htmlTxt') as RichText).plainText);
    // The wait grows with the width of the strip, 10 ms for each unit and 100 ms more: a width of
    // 600 gives 6,100 ms.
    await game.pass(game.find('bg')!.width * 10 + 100, 100);
  }
  // '甲' was already running when the other two came, so newest first applies to '丙' and '乙' only.
  expect([shown, game.errors]).toEqual([['甲', '丙', '乙'], []]);
});
