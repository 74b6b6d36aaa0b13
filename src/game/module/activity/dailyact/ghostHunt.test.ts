/*
 * Follows a ghost hunt on the story map from the approach to what comes after the fight. approach
 * calls up the ghost window once no battle is running, meet does so for a ghost of one star, and
 * hunt fights it and waits until the result has closed by itself. Around these the tests vary
 * stars, cards, recharge and remaining hunts, and check the screen as well as the messages sent.
 */
import { type Play, play } from '@test/support/play';
import { opening, until } from '@test/support/waiting';
import { afterEach, expect, test, vi } from 'vitest';
import { ClientDataKey } from '@/core/const/ClientDataKey';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { msgHunts } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

const { Activity, Battle, Common, Soaring } = LocationIds;
const GHOST = Activity.GrabGhostInfoView;
const SUPREME_CARD = 7;
const INGOTS = { t: MaterialType.Resource, id: ResourceId.Gold };

// Spies on shared services would otherwise reach into the next test.
afterEach(() => vi.restoreAllMocks());

async function approach(game: Play): Promise<void> {
  await game.pass(1500, 100);
  // A battle still on screen has to end first; the click on a ghost comes after it.
  await until(game, () => !game.isOpen(Battle.CoreBattleUI));
  ServiceCenter.mainCopyService.dispatchEvent('MainCopyEvents.GhostClick');
  await opening(game, GHOST);
  await game.pass(500, 100);
}

/** Stands before a ghost of one star. */
async function meet(): Promise<Play> {
  // With the lowest random value the ghosts start at one star; the mock is lifted once the game is
  // up, so the fights draw real numbers.
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0);
  const game = await play('lv30', { inStory: true });
  luck.mockRestore();
  await approach(game);
  return game;
}

async function hunt(game: Play): Promise<void> {
  // The double tap is deliberate: a second one must not start a second fight.
  await game.doubleTap('btnFight');
  await opening(game, Common.CommonBattleResultView);
  await until(game, () => !game.isOpen(Common.CommonBattleResultView));
  await game.pass(700, 100);
}

test('a ghost is raised to full star, stays so, and is fought once; the card is offered after the first hunt only', async () => {
  const game = await meet();
  const ingots = game.owned(INGOTS);
  expect(game.texts()).toEqual(expect.arrayContaining(['1星：', '剩余次数:10', '前往购买']));
  await game.tap('btnRefresh');
  await game.pass(500, 100);
  await game.tap('确定');
  // The refresh costs 20 ingots and leads straight to full star, where the button disappears.
  expect([game.read('labelDes'), game.owned(INGOTS), game.find('btnRefresh')]).toEqual([
    ['200%经验灵元奖励'],
    ingots - 20,
    undefined,
  ]);

  // Closing and coming back shows that the stars are kept beyond the open window.
  LocationUtil.shared.removeLocationView(GHOST);
  await approach(game);
  expect(game.read('labelStar')).toEqual(['6星：']);
  await hunt(game);
  expect(game.sent(msgHunts.CSHuntsBattle)).toHaveLength(1);
  expect(game.isOpen(Soaring.SoaringBuyView)).toBe(true);
  const stars = mainScreen()!
    .mapScene!.getAllNpcs()
    .flatMap(npc => npc.getElementVo().customData?.huntsId || []);
  // Both sides are sorted because their order may differ; equal lists mean that the map and the
  // service agree on which ghosts are left.
  expect(stars.sort()).toEqual(Object.values(ServiceCenter.grabGhostService.getGrabGhostDict()).sort());

  LocationUtil.shared.removeLocationView(Soaring.SoaringBuyView);
  await approach(game);
  await hunt(game);
  // The first hunt has been noted, so the second one ends without the offer.
  expect([game.isOpen(Soaring.SoaringBuyView), game.errors]).toEqual([false, []]);
});

test('where recharge is closed no card is mentioned, and the first hunt is not noted', async () => {
  const game = await play('lv30', { inStory: true });
  vi.spyOn(ServiceCenter.rechargeService, 'isCloseRecharge').mockReturnValue(true);
  await approach(game);
  expect(game.texts()).not.toContain('前往购买');
  await hunt(game);
  expect(game.isOpen(Soaring.SoaringBuyView)).toBe(false);
  // The recharge check comes before the note is written, so the first hunt still counts as not yet
  // made.
  expect(ServiceCenter.playerService.getClientData(ClientDataKey.GrabGhostFirstBattle)).toBeFalsy();
});

test('a card that is bought before a ghost raises it, and nothing is left to pay for', async () => {
  const game = await meet();
  await game.gm('pay', SUPREME_CARD);
  // Lets the world run on, so that the change of the ghosts reaches the open window.
  game.passInWorld(1000);
  await game.settle();
  expect([game.read('labelStar'), game.find('btnRefresh')]).toEqual([['6星：'], undefined]);
});

test('without a hunt left nothing is sent', async () => {
  const game = await meet();
  // All 10 hunts are marked as used, which leaves 0 and stops the fight before its request.
  await game.gm('times', TimesId.Hunts, 10);
  await game.tap('btnFight');
  expect(game.sent(msgHunts.CSHuntsBattle)).toEqual([]);
});
