/*
 * Plays a new game up to the capture of a hero or a pet and checks what is left afterwards: open
 * screens, labels, partners won and heroes still on the map. `meet` sets the free tries and the
 * outcome through gm commands before `approach` walks to the capture screen, so that both are in
 * place when it opens. Game time is moved on with `game.pass`. Related facts are compared in one
 * array, so that a failure shows them together.
 */
import { type Play, play } from '@test/support/play';
import { until } from '@test/support/waiting';
import { expect, test, vi } from 'vitest';
import { BattleCamp, CatchType } from '@/core/const/battle/battle';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { mainScreen } from '@/game/view/mainScreen';
import { msgBattle, msgStory } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CatchMainScript } from './CatchMainScript';

const { CatchMain, CoreBattleUI, CoreCatchUI, CoreCatchFailView } = LocationIds.Battle;
const { CommonGetHeroView, ShopBuyView } = LocationIds.Common;

const partners = () => ServiceCenter.heroService.getNotMainHeroList().length;
/**
 * An npc counts only while its `grabIdx` is set and not zero.
 */
const standing = () =>
  mainScreen()!
    .mapScene!.getAllNpcs()
    .filter(npc => npc.getElementVo().customData?.grabIdx).length;
const quickButton = () => mainScreen()!.mainUI!.getGuideNode(1)!;
/**
 * A closed capture screen is not enough: the map scene must also be awake again.
 */
const isBackOnMap = (game: Play) => !game.isOpen(CoreCatchUI) && mainScreen()!.mapScene!.isWakeUp();

async function approach(game: Play): Promise<void> {
  await game.tap(quickButton());
  // Looks every 500 ms of game time, at most 60 times, so for about 30 seconds. If the screen
  // never opens, the loop ends without an error and the expectations after it fail instead.
  for (let looks = 0; !game.isOpen(CatchMain) && looks < 60; looks++) await game.pass(500, 100);
}

async function meet(isCaught: boolean, freeTries: number): Promise<Play> {
  const game = await play('new', { inStory: true });
  // The counter holds used tries: for two free ones it is set to 3, and the screen then reads 2/5.
  await game.gm('times', TimesId.GrabFree, 5 - freeTries);
  await game.gm('prey', Number(isCaught));
  await game.pass(500, 100);
  await approach(game);
  return game;
}

test('the quick button leads to a hero, who stays after a retreat and is caught when the time runs out', async () => {
  const game = await meet(true, 2);
  expect(game.read('boxFree')).toContain('2/5');
  await game.tap('btnBack');
  // A retreat sends no end of the scene, so the hero still stands there and can be approached
  // again.
  expect([isBackOnMap(game), standing(), game.sent(msgStory.CSSceneGrabEnd)]).toEqual([true, 1, []]);

  await approach(game);
  await game.pass(19_500, 100);
  expect(game.read('btnStart')[0]).toMatch(/^捕捉\([12]s\)$/);
  // With the 19.5 seconds before, this makes 23, enough for the countdown to run out without a tap
  // on the start button.
  await game.pass(3500, 100);
  expect([game.isOpen(CommonGetHeroView), partners()]).toEqual([true, 1]);
  await game.pass(3500, 100);
  expect([isBackOnMap(game), standing(), quickButton().active, game.errors]).toEqual([true, 0, false, []]);
  // Two tries were free and one is left: the capture used one, the retreat none.
  expect(ServiceCenter.timesService.getSubNumById(TimesId.GrabFree)).toBe(1);
});

test("an idle fight that is answered while a capture begins doesn't push it away", async () => {
  const game = await play('new', { inStory: true });
  await game.gm('prey', 1);
  const story = ServiceCenter.mainCopyService;
  const hold = (name: 'startBattle' | 'catchHero') => {
    // Bound before the spy takes the method's place; fetched later, it would be the spy, which
    // would call itself without end.
    const ask = story[name].bind(story) as (about: never) => Promise<unknown>;
    let release = () => {};
    const released = new Promise<void>(resolve => (release = resolve));
    const asked = vi.spyOn(story, name).mockImplementation((async (about: never) => {
      // The request goes out at once; only its reply is kept back until `release`.
      const reply = await ask(about);
      await released;
      return reply;
    }) as never);
    return { release: () => release(), isAsked: () => asked.mock.calls.length > 0 };
  };
  const [fight, capture] = [hold('startBattle'), hold('catchHero')];
  await until(game, fight.isAsked);
  await game.tap(quickButton());
  await until(game, capture.isAsked);
  // Both requests are under way by now, and the fight's reply arrives while the capture still
  // waits for its own.
  fight.release();
  await game.pass(500, 100);
  capture.release();
  await game.pass(2000, 100);
  expect([game.isOpen(CatchMain), game.isOpen(CoreBattleUI)]).toEqual([true, false]);
});

test('without a free try a net is bought first, and it may not hold', async () => {
  const game = await meet(false, 0);
  await game.gm('give', ResourceId.Gold, 20);
  await game.tap('btnStart');
  expect([game.isOpen(ShopBuyView), game.triggers.includes('trigger_start_catch')]).toEqual([true, false]);
  await game.tap('buyButton');
  await game.pass(2000, 50);
  // A failed throw also takes the hero off the map, unlike a retreat.
  expect([game.isOpen(CoreCatchFailView), partners(), standing()]).toEqual([true, 0, 0]);
});

test.for([
  ['the time runs out with nothing to throw', 0],
  ['the end is refused', 1],
] as const)('the map comes back when %s', async ([, freeTries]) => {
  const game = await meet(true, freeTries);
  // Set for both rows, though only the second is named after the refusal.
  game.world.switches.refuse[msgStory.CSSceneGrabEnd.command] = ResultCode.ServerError;
  await game.pass(23_000, 100);
  expect([isBackOnMap(game), standing(), partners()]).toEqual([true, 1, 0]);
});

test("a pet takes the island's nets, of which only the missing ones are offered, and has no bars", async () => {
  const game = await play('new');
  await game.gm('times', TimesId.XuanwudaoGrab, 3);
  await game.gm('give', ResourceId.XuanwudaoGrab, 1);
  const { copyContainer, shopContainer } = ServiceCenter.cfgService;
  const island = {
    buy: shopContainer.getSystemShopInfoByMaterialId(ResourceId.XuanwudaoGrab)!.shopId,
    web: 3,
  };
  // Whatever id is asked for now yields this row, so `xuanwudaoId: 1` needs no entry in the
  // tables.
  vi.spyOn(copyContainer, 'getXuanWuDaoDefine').mockReturnValue({ cfgData: island } as never);
  const pet = { uid: 13, place: 13, camp: BattleCamp.Definder, cid: 160100101, itemType: MaterialType.Pet };
  const battle = msgBattle.Battle.create({ units: [pet] });
  const view = await game.open(CatchMain, { battle, catchType: CatchType.Pet, xuanwudaoId: 1 });
  await game.pass(100);
  expect(view!.getComponent(CatchMainScript)!.field.elements[13].avatarHpBar.visible).toBe(false);
  expect(game.read('boxCost')).toEqual(['1', '/3']);
  await game.tap('btnStart');
  // Three nets are needed and one is owned, which leaves two to buy.
  expect(game.read('buyNumLabel')).toEqual(['2']);
});
