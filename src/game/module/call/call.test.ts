/*
 * Plays the summon windows from the player's side: a game is started with a named player, buttons
 * are tapped, and the windows, the sent messages and the holdings are compared with what should
 * have come of it. Game time moves when a test passes it on, so reveals and drawers are stepped
 * through instead of waited for. Double taps stand where a second hit must not count. The last two
 * tests follow the offers of newly unlocked packs.
 */
import { type Play, play } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { ActivityState } from '@/core/const/activity/activity';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgZhaohuan } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';

const { CallMainView, CallSuccessView, CallHandbookView, CallRecommendView } = LocationIds.Call;
const { CommonGetHeroView, PropLackView } = LocationIds.Common;
const { CSZhaohuanSuperbCall, CSZhaohuanScoreExchange } = msgZhaohuan;
const CHARM = { t: MaterialType.Props, id: 120000028 };

/**
 * The window is checked first, since there is no boxItems to count in while it is closed.
 */
const cards = () =>
  LocationUtil.shared.getLocationView(CallSuccessView) && vantreth.find('boxItems')!.nodes.length;

/** Watches a reveal to its end; tells how many cards lay open as each hero was presented. */
async function watch(game: Play): Promise<unknown[]> {
  const presented: unknown[] = [];
  // The OK button is found once the reveal is over. The limit of 200 looks, 50,000 ms of game
  // time, ends the loop if that never happens.
  for (let looks = 0; !game.find('btnOk') && looks < 200; looks++) {
    // Comparing before and after each look counts a presentation once, however many looks it stays
    // open.
    const wasOpen = game.isOpen(CommonGetHeroView);
    await game.pass(250, 50);
    if (!wasOpen && game.isOpen(CommonGetHeroView)) presented.push(cards());
  }
  return presented;
}

test('the free summon, then ten bought on the spot, each revealed card by card and paid once', async () => {
  const game = await play('new');
  await game.gm('give', ResourceId.Gold, 5000);
  await game.open(CallMainView);
  expect(game.read('seniorPanel')).toContain('免费1次');
  await game.doubleTap('seniorPanel/btnOne');
  // One hero was presented, before any card lay open.
  expect(await watch(game)).toEqual([0]);
  // The seconds are left open because watching the reveal has used up some of them.
  expect(game.read('seniorPanel')).toEqual(
    expect.arrayContaining(['9', expect.stringMatching(/^23:59:\d\d后免费$/)]),
  );

  await game.tap('CallSuccessView/btnTen');
  expect(game.isOpen(PropLackView)).toBe(true);
  // Chance is pinned during the purchase alone, so that the summon which follows from it has the
  // same outcome in each run.
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0);
  await game.tap('buyButton');
  luck.mockRestore();
  // The great hero was the tenth award, hence nine open cards; all ten lie open at the end, and
  // the charms bought have been spent.
  expect([await watch(game), cards(), game.owned(CHARM)]).toEqual([[9], 10, 0]);

  // Ten more charms are bought so that a summon sent once too often could be paid for, and would
  // show below as charms missing.
  ServiceCenter.shopService.systemShopBuy(9, 10);
  await game.settle();
  await game.tap('btnOk');
  // Exactly two messages: the double tap sent one summon, and the purchase sent the ten without
  // another tap.
  expect(game.sent(CSZhaohuanSuperbCall)).toMatchObject([{ isTan: false }, { isTan: true }]);
  // Eleven pulls at 10 points each make 110.
  expect([game.owned(CHARM), game.read('labelScore'), game.errors]).toEqual([10, ['110/1000'], []]);
});

test('a refusal and a full bag leave the buttons usable and open nothing', async () => {
  const game = await play('new');
  // With these 199 there is room for one more partner but not for ten. The charms are given so
  // that the price cannot be what stops the summon.
  await game.gm('give', 1220010, 199);
  await game.gm('give', CHARM.id, 10);
  await game.open(CallMainView);
  await game.tap('seniorPanel/btnTen');
  expect([game.tips().at(-1), game.sent(CSZhaohuanSuperbCall)]).toEqual([
    '伙伴背包已满，请先分解多余的伙伴',
    [],
  ]);
  // The server refuses once. The same button must work after that, so a failed summon may not
  // leave the result window marked as on its way.
  game.world.switches.refuse[CSZhaohuanSuperbCall.command] = ResultCode.ServerError;
  await game.tap('seniorPanel/btnOne');
  expect(game.isOpen(CallSuccessView)).toBe(false);
  game.world.resetSwitches();
  await game.tap('seniorPanel/btnOne');
  expect(game.isOpen(CallSuccessView)).toBe(true);
});

test('full energy buys a hero once, but not while the first charge is still on offer', async () => {
  const game = await play('rich');
  await game.open(CallMainView);
  const offer = vi.spyOn(ServiceCenter.activityService, 'getActivityDataByActId');
  // The exchange is tried with the activity reported as open, which must end in a tip and send
  // nothing.
  offer.mockReturnValue({ status: ActivityState.Open } as never);
  await game.tap('兑换');
  expect(game.tips().at(-1)).toBe('完成首充后方可兑换');
  offer.mockRestore();
  await game.doubleTap('兑换');
  expect([game.isOpen(CommonGetHeroView), game.read('labelScore')]).toEqual([true, ['200/1000']]);
  await game.pass(5000, 100);
  await game.tap('兑换');
  // 200 points are too few for a second exchange. The single message also shows that the double
  // tap before was sent once.
  expect([game.tips().at(-1), game.sent(CSZhaohuanScoreExchange).length]).toEqual(['召唤能量不足', 1]);
});

test('a new family lights the book until its reward is claimed; the filter toggles and the pages follow it', async () => {
  const game = await play('new');
  await game.open(CallMainView);
  // The light is the last child of the button; a second of game time lets it catch up with the
  // change.
  const isLit = async () => {
    await game.pass(1000, 100);
    return game.find('btnHandbook')!.nodes.at(-1)!.visible;
  };
  await game.gm('give', 1220010);
  expect(await isLit()).toBe(false);
  await game.gm('give', 1240080);
  expect(await isLit()).toBe(true);

  await game.tap('图鉴');
  await game.tap('btnQualities#2');
  await game.tap('CallHandbookItem#0');
  await game.tap('btnLeft');
  // The tap to the left starts from the first item, which has no page before it, and the hero
  // there has no reward to claim.
  expect([game.read('topInfo').includes('柳含烟'), game.find('rewardIcon')]).toEqual([true, undefined]);
  await game.tap('btnRight');
  const ingots = () => game.owned({ t: MaterialType.Resource, id: ResourceId.Gold });
  const before = ingots();
  await game.doubleTap('rewardIcon');
  // 50 and not 100: the second tap of the pair paid nothing. The icon and the light on the book go
  // out with the claim.
  expect([ingots() - before, game.find('rewardIcon'), await isLit()]).toEqual([50, undefined, false]);
  await game.tap('HandbookHeroInfoView/btnClose');
  // Tapping the chosen quality again lifts the filter, so a hero it had left out is listed once
  // more.
  await game.tap('btnQualities#2');
  expect([game.isOpen(CallHandbookView), game.read('heroList').includes('石敢当')]).toEqual([true, true]);
});

test('one line-up at a time tells its tactic', async () => {
  const game = await play('new');
  await game.open(CallRecommendView);
  const unfolded = async (row: number) => {
    await game.tap(`CallRecommendItem#${row}/handle`);
    await game.pass(600, 50);
    return [0, 1].filter(index => game.find(`CallRecommendItem#${index}/boxDrawer`));
  };
  // Opening row 1 folds row 0, and a second tap on row 1 folds it too.
  expect([await unfolded(0), await unfolded(1), await unfolded(1)]).toEqual([[0], [1], []]);
});

test('a pack that unlocks while the summons are open is offered once they close', async () => {
  const game = await play('rich', { mainScreen: true });
  const PACK = 21801;
  const notify = (status: ActivityState) =>
    game.session.push('SCActivityChange', { activityDict: { [PACK]: { status } } });
  // The pack is ended first so that the later notice is a change from ended to open, which is what
  // counts as unlocking.
  await notify(ActivityState.End);
  await game.open(CallMainView);
  await notify(ActivityState.Open);
  await game.settle();
  expect(game.isOpen(LocationIds.Core.AlertView)).toBe(false);
  await game.tap('btnClose');
  expect(game.isOpen(LocationIds.Core.AlertView)).toBe(true);
});

test('packs that unlock together are offered one after another, and each leads to its own page', async () => {
  const game = await play('rich', { mainScreen: true });
  const notify = (status: ActivityState, ...packs: number[]) =>
    game.session.push('SCActivityChange', {
      activityDict: Object.fromEntries(packs.map(pack => [pack, { status }])),
    });
  const PACKS = [21801, 21802, 21803];
  await notify(ActivityState.End, ...PACKS);
  await notify(ActivityState.Open, ...PACKS);
  // The third pack ends again before its turn, so two offers are expected from three packs.
  await notify(ActivityState.End, PACKS[2]);
  const pages: string[] = [];
  while (game.isOpen(LocationIds.Core.AlertView)) {
    await game.tap('确定');
    await game.pass(1000, 50);
    pages.push(game.read('ActivityCommonListView').find(text => text.endsWith('元购买'))!);
  }
  expect([pages, game.errors]).toEqual([['30元购买', '68元购买'], []]);
});
