/*
 * Fights field battles from the window to the result and back, and checks that the player ends on
 * the screen he came from. Some tests tap the buttons as a player would, others call fightAwayFrom
 * directly to control how closely two fights follow each other. The rest cover a city that can't
 * load, a bought try and a refusal.
 */
import { standIn } from '@test/support/mainScreen';
import { type Play, play } from '@test/support/play';
import { opening } from '@test/support/waiting';
import { describe, expect, test } from 'vitest';
import { FIELD_WINDOW } from '@/core/const/contest/yezhan';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { pointer } from '@/engine';
import { msgYezhan } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';
import { fightAwayFrom } from '../battle/fightAwayFrom';

const { Battle, Common, Copy, MainCity } = LocationIds;
const COUPONS = { t: MaterialType.Resource, id: ResourceId.Jinquan };
const Fight = msgYezhan.CSYezhenBattle;

/** The fight is on; its result comes after it, and then the window again. */
async function seeThrough(game: Play): Promise<void> {
  // The result must not be up yet, or the waits below could be met by the end of an earlier fight.
  expect([game.isOpen(Battle.BattleMain), game.isOpen(Common.CommonBattleResultView)]).toEqual([true, false]);
  await opening(game, Common.CommonBattleResultView);
  await opening(game, FIELD_WINDOW);
}

describe('a field battle', { timeout: 120_000 }, () => {
  test.for([
    ['the city', MainCity.MainCityMapView],
    ['the story', Copy.MainCopyMapUI],
  ] as const)('from %s is fought once for two quick taps, and leads back', async ([, screen]) => {
    // The story screen is opened only for the second row; the other one starts from the city.
    const game = await play('rich', { mainScreen: true, inStory: screen === Copy.MainCopyMapUI });
    await game.open(FIELD_WINDOW);
    const coupons = game.owned(COUPONS);
    expect([game.read('labelTimes'), game.find('recovery')]).toEqual([['20/20'], undefined]);
    // Both taps are sent without a pause, so the second arrives before the first fight has taken
    // over the screen.
    for (const row of [0, 1]) pointer.tap(game.find(`YeZhanItem#${row}/btnBattle`)!);
    await opening(game, Common.CommonBattleResultView);
    await opening(game, FIELD_WINDOW);
    // One try and one reward of 55 coupons: a second fight would leave 18/20.
    expect([game.isOpen(screen), game.read('labelTimes'), game.owned(COUPONS) - coupons]).toEqual([
      true,
      ['19/20'],
      55,
    ]);
    // Hours, minutes and seconds until the next try; the recovery starts as soon as the count is
    // below its maximum.
    expect(game.read('recovery')[0]).toMatch(/^0[12]:\d\d:\d\d后恢复一次$/);
  });

  test('takes the place of one that is still shown, and leads back once', async () => {
    const game = await play('rich', { mainScreen: true, inStory: true });
    // The second round opens the window again half a second after the first tap, while the first
    // fight is still on.
    for (const row of [0, 1]) {
      await game.open(FIELD_WINDOW);
      await game.tap(`YeZhanItem#${row}/btnBattle`);
      await game.pass(500, 100);
    }
    await seeThrough(game);
    expect(game.errors).toEqual([]);
  });

  // The second fight comes at once or a second later, and the first has either the map without a
  // scene or none named, so it is interrupted at different points of its start.
  test.for([
    { ms: 0, map: GameConst.common_no_scene_map },
    { ms: 1000, map: GameConst.common_no_scene_map },
    { ms: 1000, map: undefined },
  ])('that another follows leaves it the screen: $ms ms later, from map $map', async ({ ms, map }) => {
    const game = await play('rich', { mainScreen: true });
    const { yeZhanService } = ServiceCenter;
    await game.open(FIELD_WINDOW);
    // Both replies are collected before any fight is shown, so the gap between the two fights is
    // set by the test and not by the server.
    const replies: Awaited<ReturnType<typeof yeZhanService.yezhenBattle>>[] = [];
    // The first fight may change who stands there.
    for (const place of [0, 1])
      replies.push(await yeZhanService.yezhenBattle(yeZhanService.getTargets()[place].uid));
    // Not awaited, since the first fight must still be running when the second begins.
    void fightAwayFrom(FIELD_WINDOW, { ...replies[0]!, map });
    await game.pass(ms, 100);
    void fightAwayFrom(FIELD_WINDOW, replies[1]!);
    await game.pass(1000, 100);
    await seeThrough(game);
    expect([game.isOpen(MainCity.MainCityMapView), game.errors]).toEqual([true, []]);
  });

  test('that ends while the city cannot be loaded leads back there as soon as it can', async () => {
    const game = await play('rich', { mainScreen: true });
    await game.open(FIELD_WINDOW);
    await game.tap('btnBattle');
    // The city goes missing only after the fight was tapped, so it is the way back that fails.
    const missing: Record<number, undefined> = { [MainCity.MainCityMapView]: undefined };
    standIn(missing);
    await opening(game, FIELD_WINDOW);
    // Five seconds of failing must not end the attempts; once the entry is deleted the city has to
    // open unasked.
    await game.pass(5000, 100);
    delete missing[MainCity.MainCityMapView];
    await opening(game, MainCity.MainCityMapView);
    expect(game.isOpen(Battle.CoreBattleMapUIView)).toBe(false);
  });

  test('without a try begins as soon as one is bought', async () => {
    const game = await play('rich', { mainScreen: true });
    // Uses up all 20 tries, so the tap has to lead to the purchase question.
    await game.gm('times', TimesId.Yezhan, 20);
    await game.open(FIELD_WINDOW);
    await game.tap('btnBattle');
    // Nothing may be sent while the question is open; the confirmation alone both buys and starts
    // the fight.
    expect(game.sent(Fight)).toEqual([]);
    await game.tap('确定');
    expect([game.sent(Fight).length, game.isOpen(FIELD_WINDOW)]).toEqual([1, false]);
  });

  test('that is refused leaves the window usable', async () => {
    const game = await play('rich', { mainScreen: true });
    await game.open(FIELD_WINDOW);
    game.world.switches.refuse[Fight.command] = ResultCode.Maintenance;
    await game.tap('btnBattle');
    game.world.resetSwitches();
    await game.tap('btnBattle');
    // The refused request counts too, so two were sent, and the second one closed the window.
    expect([game.sent(Fight).length, game.isOpen(FIELD_WINDOW)]).toEqual([2, false]);
  });
});
