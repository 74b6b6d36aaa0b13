/*
 * Plays the rank window through a simulated game and checks the lists by tab, the daily worship
 * and the menu beside another player's row. Captions are used as tap targets, so the tests also
 * depend on the texts on screen. Requests are counted with game.sent, which shows what a tap
 * really asked of the server.
 */
import { DAY } from '@server/kit/calendar';
import { play } from '@test/support/play';
import { expect, test } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { type Panel, pointer } from '@/engine';
import { msgFriend, msgRank } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';

const { SystemRankView } = LocationIds.Rank;
const coins = { t: MaterialType.Resource, id: ResourceId.Coin };

test('each tab shows its own list and leader, and a refused one shows no other', async () => {
  const game = await play('rich');
  const { nick, level } = ServiceCenter.playerService.userInfo;
  await game.open(SystemRankView);
  // Leaves the first list scrolled down, so that reading row 0 after the change of tab also shows
  // the return to the top.
  (game.find('rankList') as Panel).value = 3000;
  await game.tap('等级榜');
  await game.pass(50);
  expect(game.read('SystemRankItem#0')).toEqual([nick, `${level}级`]);
  expect(game.read('boxMine')).toEqual(['我的排名：', '1', '等级：', `${level}`]);
  expect([game.read('labelFirst'), !!game.find('playerShow'), !!game.find('rankShow')]).toEqual([
    [nick],
    true,
    false,
  ]);

  await game.tap('伙伴榜');
  await game.pass(50);
  // A list of partners has a creature as its leader, so the body clip stands where the player
  // stood on the level list.
  expect([!!game.find('playerShow'), !!game.find('rankShow/BoxMountBody')]).toEqual([false, true]);

  // Refused only after another list has been filled, since rows left over from that list are what
  // the next check looks for.
  game.world.switches.refuse[msgRank.CSRankLeaderboard.command] = ResultCode.NotOpen;
  await game.tap('战力榜');
  expect([game.find('SystemRankItem#0'), game.find('rankShow')]).toEqual([undefined, undefined]);
  // The player does have power, but an empty list makes #draw show 0.
  expect(game.read('boxMine')).toEqual(['我的排名：', '未上榜', '战力：', '0']);
  await game.tap('btnClose');
  // The refusal still holds, so prepare answers false and the window does not open.
  expect(await game.open(SystemRankView)).toBeUndefined();
});

test('worship pays once a day, and its dot goes out until the next', async () => {
  const game = await play('lv30');
  const before = game.owned(coins);
  await game.open(SystemRankView);
  await game.pass(700, 100);
  expect(game.find('dotWorship')).toBeDefined();
  // Two quick taps and one on the finished caption must together send a single request, as counted
  // below.
  await game.doubleTap('btnWorship');
  await game.tap('已膜拜');
  await game.pass(700, 100);
  expect(game.owned(coins)).toBeGreaterThan(before);
  expect([game.sent(msgRank.CSRankWorship).length, game.find('dotWorship')]).toEqual([1, undefined]);

  // The world's clock and the server time move by the same day, so that both sides agree that a
  // new one has begun.
  game.world.shiftClock(DAY);
  game.skipServerTime(DAY);
  await game.pass(61_000, 250);
  expect(game.find('dotWorship')).toBeDefined();
  await game.tap('膜拜');
  expect(game.sent(msgRank.CSRankWorship)).toHaveLength(2);
});

test('an answer neither holds back nor hides the menu that stands beside another player by then', async () => {
  const game = await play('rich');
  await game.open(SystemRankView, { tab: 1 });
  // Taps without waiting for anything, unlike game.tap, so that the whole run of presses is over
  // before the answers are settled.
  const press = (target: string) => pointer.tap(game.find(target)!);
  press('SystemRankItem#1');
  press('加为好友');
  // The mask takes this tap.
  press('labelFirst');
  press('SystemRankItem#2');
  press('加为好友');
  press('labelFirst');
  press('SystemRankItem#3');
  await game.settle();
  // Both applications went out, and the menu opened last, for row 3, outlived their answers.
  expect([game.sent(msgFriend.CSFriendApply).length, Boolean(game.find('boxMenu'))]).toEqual([2, true]);
});

test("another player's row has a menu to apply, look, block and spar; the own row has none", async () => {
  const game = await play('rich');
  await game.open(SystemRankView, { tab: 1 });
  await game.tap('SystemRankItem#0');
  expect(game.find('boxMenu')).toBeUndefined();
  // Opens the menu afresh on the same row before each choice.
  const choose = async (button: string) => {
    await game.tap('SystemRankItem#1');
    await game.tap(button);
  };

  await choose('加为好友');
  expect(game.tips()).toEqual(['已发起好友申请', '申请成功']);
  await choose('已申请');
  // The count stays at 1, since the button that now reads as applied sends nothing more.
  expect(game.sent(msgFriend.CSFriendApply)).toHaveLength(1);
  await game.tap('查看');
  await game.tap('CommonPlayerInfoView/imageBack');
  for (let second = 0; second < 2; second++) game.world.tick();
  await game.settle();
  await choose('私聊');
  expect(game.isOpen(LocationIds.Chat.PlayerChat)).toBe(true);
  await game.tap('btnClose');
  await choose('拉黑');
  expect(ServiceCenter.chatService.getFriendInfo().blockUids).toHaveLength(1);
  await choose('切磋');
  await game.pass(100);
  // Sparring leads out of the rank window and into the battle.
  expect([game.isOpen(SystemRankView), game.isOpen(LocationIds.Battle.CoreBattleUI)]).toEqual([false, true]);
});
