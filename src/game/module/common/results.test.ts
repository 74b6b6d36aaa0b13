/*
 * Drives the result and reward windows through countdowns, taps and callbacks, and checks when
 * they close and what their opener is told. The tests open a window with a spy as `cb`, let game
 * time pass with `game.pass`, and then compare the calls with the windows still open in
 * `locations`. Games start without the main screen, so an empty list of open ids means that the
 * window under test has gone.
 */
import { type Game, openGame } from '@test/support/game';
import { expect, test, vi } from 'vitest';
import { BattleResult } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { PET_FUNCTION } from '@/core/const/lineup/pet';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { pointer, type RichText } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { manyRows, oneRow, sampleItems } from '../material/testing/sampleItems';

const { Common } = LocationIds;
const locations = LocationUtil.shared;
const start = () => openGame('rich', { mainScreen: false });
/**
 * Arguments for the arena window without a `showTime`, so that its default countdown applies.
 * Tests spread it and override what they need.
 */
const duel = { result: BattleResult.Lose, rank: 9, diffRank: 0, name: '' };
/**
 * Stands for the popup itself, which some windows hand to their callback; anything with defined
 * `args` will match.
 */
const POPUP = expect.objectContaining({ args: expect.anything() });

/**
 * Taps close to the corner of the stage, outside the popup, and waits until what this sets off has
 * settled.
 */
async function tapBeside(game: Game): Promise<void> {
  pointer.press(5, 5);
  pointer.release(5, 5);
  await game.settle();
}

// A row holds the window, its arguments, the number read at each second and the arguments of the
// one callback. With `second: 3` the readings are 3, 2, 1, 0 and then the window is gone. The
// arena window and the reward panel show their first number twice and close without showing 0.
// `CommonBattleResultView2` reports 1 when its time runs out, but 0 from its button.
test.for([
  [Common.CommonBattleResultView, { second: 3, label: '领取({p0}s)' }, [3, 2, 1, 0], [POPUP]],
  [Common.CommonBattleResultView2, { second: 2, label: '下一层({p0}s)' }, [2, 1, 0], [1]],
  [Common.CommonArenaResultView, duel, [5, 5, 4, 3, 2, 1], []],
  [Common.CommonBattleFailView, {}, [3, 2, 1, 0], [POPUP]],
  [Common.CommonActivityResultView, {}, [5, 4, 3, 2, 1, 0], [POPUP]],
  [Common.RewardPanel, {}, [3, 3, 2, 1], []],
  [Common.CommonGetHeroView, { heroId: sampleItems.partner.id }, [3, 2, 1, 0], [POPUP]],
] as const)('%i counts down, closes and tells its opener once', async ([id, args, seconds, told]) => {
  const game = await start();
  const cb = vi.fn();
  await game.open<number>(id, { ...args, cb });
  const shown: number[] = [];
  // The limit of ten readings ends the loop for a window that never closes; the comparison below
  // then fails instead of the test hanging.
  while (locations.isLoctionOpen(id) && shown.length < 10) {
    // Takes the first number directly before an `s` or a closing bracket, as in 领取(3s). Where
    // there is none the result is NaN, which matches no expected second.
    shown.push(
      Number(
        game
          .texts()
          .join('|')
          .match(/(\d+)(s|\))/)?.[1],
      ),
    );
    await game.pass(1000, 250);
  }
  // Two more seconds give a second callback the chance to show itself before the calls are
  // compared.
  await game.pass(2000, 250);
  expect(shown).toEqual(seconds);
  expect(cb.mock.calls).toEqual([told]);
});

test.for([
  [Common.CommonBattleResultView, { label: '领取' }, '领取', [POPUP]],
  [Common.CommonBattleResultView2, {}, '返回', [0]],
  [Common.CommonActivityResultView, { time: -1 }, 'btnClose', [POPUP]],
] as const)('%i without a countdown waits for its button', async ([id, args, button, told]) => {
  const game = await start();
  const cb = vi.fn();
  await game.open<number>(id, { ...args, cb });
  // Ten seconds are twice the longest default countdown in the table above, so a window that had
  // started one by mistake would have closed by now.
  await game.pass(10_000, 250);
  await tapBeside(game);
  expect(cb).not.toHaveBeenCalled();
  await game.tap(button);
  expect([locations.openIds, cb.mock.calls]).toEqual([[], [told]]);
});

test('a lost battle is cleared away before the window of a jump is asked for', async () => {
  const game = await start();
  const order: unknown[] = [];
  await game.open(Common.CommonBattleFailView, { cb: () => order.push('cb') });
  await game.pass(400);
  // Replaced only once the window is up, so `order` records nothing but the jump, and the forge
  // window isn't really opened. Sharing one array with `cb` is what makes the sequence of the two
  // visible.
  vi.spyOn(locations, 'showLocationView').mockImplementation(async (...asked) => {
    order.push(asked);
    return undefined;
  });
  await game.tap('button4');
  expect(order).toEqual(['cb', [LocationIds.Forge.ForgeMainView, { tab: 4 }]]);
});

test('a lost battle shows which ways are closed, and says what opens them', async () => {
  const game = await start();
  // Closes just the one function, so exactly one of the three ways must turn grey. Tapping it
  // gives a tip and leaves the window open.
  vi.spyOn(ServiceCenter.functionOpenService, 'isOpen').mockImplementation(id => id !== PET_FUNCTION);
  await game.open(Common.CommonBattleFailView);
  await game.pass(400);
  await game.tap('button2');
  expect([1, 2, 3].map(way => game.find(`button${way}`)!.grey)).toEqual([false, true, false]);
  expect([game.tips(), locations.isLoctionOpen(Common.CommonBattleFailView)]).toEqual([
    [expect.stringContaining('个任务后开启')],
    true,
  ]);
});

test("an opponent's name is text, not markup", async () => {
  const game = await start();
  // Both halves would change if parsed as markup: the tag would vanish and `&amp;` would shrink to
  // `&`. The plain text must hold them character by character.
  const name = "<a href='x'>甲</a>&amp;";
  await game.open(Common.CommonArenaResultView, { ...duel, name });
  expect((game.find('titleDecLabel') as RichText).plainText).toBe(`你被${name}击败了`);
});

test('the reward panel floats its items and calls back after its button, but not after a tap beside it', async () => {
  const game = await start();
  const cb = vi.fn();
  // Doesn't wait for the promise of the window, only for the game to settle, so the test can tap
  // while the panel is open.
  const show = () => {
    locations.showLocationView(Common.RewardPanel, { materials: sampleItems.stones, cb });
    return game.settle();
  };
  await show();
  await game.pass(600);
  await tapBeside(game);
  await game.pass(500);
  // The tap beside has closed the panel, yet no item floated and nobody was called. The same spy
  // serves the second half, which thus starts from zero calls.
  expect([locations.openIds, game.tips(), cb.mock.calls]).toEqual([[], [], []]);

  await show();
  await game.pass(400);
  await game.tap('rewardButton');
  await game.pass(100);
  expect([game.tips(), cb.mock.calls]).toEqual([[expect.stringContaining('洗炼石')], [[]]]);
});

test('who taps a popup away means the next of its kind too, but no other', async () => {
  const game = await start();
  const showAll = async () => {
    for (const id of [Common.RewardPanel, Common.RewardPanel, Common.CommonGetHeroFailView])
      await locations.visit<number>(id, { materials: sampleItems.stones });
  };
  // Not awaited, so that the test can go on to tap while the visits are under way.
  void showAll();
  await game.pass(1000);
  // Four taps are more than the three popups, so they would clear them all if each closed whatever
  // lay on top. The popup of the other kind has to survive them.
  for (let taps = 0; taps < 4; taps++) await tapBeside(game);
  expect(locations.openIds).toEqual([Common.CommonGetHeroFailView]);
});

test('the draw panel turns its cards one by one, deaf to new loot until the last has turned', async () => {
  const game = await start();
  const cb = vi.fn();
  const cards = () => game.find('boxItems')!.nodes.length;
  const loot = () =>
    ServiceCenter.activityService.dispatchEvent(ActivityServiceEvents.Act15Loot, { rewards: oneRow });
  // `imageAgain` turns up when the last card has turned, so its presence ends the wait. The limit
  // is 200 steps of 100, after which the checks that follow fail.
  const reveal = async () => {
    for (let step = 0; step < 200 && !game.find('imageAgain'); step++) await game.pass(100, 50);
  };
  await game.open(Common.RewardPanel2, { materials: manyRows.slice(0, 12), isShowEffect: true, cb });
  // Comes while the first card is turning and must be ignored. Had it been taken, the panel would
  // end with the 5 cards of `oneRow` instead of its own 12.
  loot();
  expect([cards(), game.find('imageOk')]).toEqual([1, undefined]);
  await reveal();
  expect(cards()).toBe(12);
  // Twelve cards don't fit at once, so the panel must have scrolled along with them.
  expect(game.find('panel')).toMatchObject({ value: expect.toSatisfy(value => value > 100) });

  await game.tap('imageAgain');
  expect(cb).toHaveBeenCalledOnce();
  // Now that all cards have turned, the same event is accepted: the panel starts over with one
  // card and ends with five.
  loot();
  expect(cards()).toBe(1);
  await reveal();
  expect(cards()).toBe(5);
  expect(game.texts()).toContain('洗炼石');
});

test.for([Common.CommonBattleResultView, Common.CommonArenaResultView, Common.CommonBattleResultView2])(
  '%i shows its other rewards and closes, though one is unknown',
  async id => {
    const game = await start();
    // The unknown id comes first, so the partner's name can only appear if the bad entry doesn't
    // stop the rest of the list.
    const materials = [{ ...sampleItems.net, id: 404 }, sampleItems.partner];
    await game.open<number>(id, { ...duel, result: BattleResult.Win, second: 3, label: '{p0}', materials });
    expect(game.texts()).toContain(MaterialUtil.getMaterialCfg(sampleItems.partner)!.cfgData.name);
    // Long enough for each of the three to run out, whether it heeds `second: 3` or, like the
    // arena window, uses its own default.
    await game.pass(35_000, 500);
    expect([locations.isLoctionOpen(id), game.errors]).toEqual([false, []]);
  },
);
