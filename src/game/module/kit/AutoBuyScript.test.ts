/*
 * Plays the automatic purchase through the views of mount, wings, spirit, pet and jewel. The tests
 * set the purse and the bag, tick the box, press the button, and then compare the price shown
 * beforehand with what has left the purse. Later ones disturb a run with luck, a second tap, a
 * late tick or a question about diamonds. Chance is pinned before each test, so the sums come out
 * exact.
 */
import { beforeAnswers } from '@test/support/localLine';
import { type Play, play } from '@test/support/play';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { JewelComposeFrom } from '@/core/const/equipment/jewel';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer } from '@/core/const/palette';
import { type Label, pointer } from '@/engine';
import { goldEnoughTips } from '@/game/view/shortage';
import { ViewUtil } from '@/game/view/ViewUtil';

const { Forge, General, Pet, Spirit } = LocationIds;
const CAPTION = '元宝自动购买';
/**
 * Each adds 1 exp to a spirit and costs 2 ingots when missing: with 7 of the 40 for the first
 * grade in the bag, 33 are bought for 66.
 */
const SWEETS = 120000009;

/**
 * Gold comes first and diamonds second. The helper below and the expected pairs rely on this
 * order.
 */
const purse = (game: Play) =>
  [ResourceId.Gold, ResourceId.Diamond].map(id => game.owned({ t: MaterialType.Resource, id }));

/**
 * Brings the purse to exact amounts by giving the difference, which is negative where the player
 * has more: from 999 to 105 it gives -894.
 */
async function hold(game: Play, ...amounts: number[]): Promise<void> {
  const owned = purse(game);
  for (const [index, id] of [ResourceId.Gold, ResourceId.Diamond].entries())
    await game.gm('give', id, amounts[index] - owned[index]);
}

/** The figures that tell that the player can't pay all of them. */
const inRed = (game: Play) =>
  ['labelIngots', 'labelDiamonds']
    .map(name => game.find(name) as Label | undefined)
    .flatMap(label => (label?.color === onLacquer.bad ? label.text : []));

// At 0.5 no step is a lucky one, so a run takes its full number of steps.
beforeEach(() => void vi.spyOn(Math, 'random').mockReturnValue(0.5));
afterEach(() => vi.restoreAllMocks());

test.for([
  {
    what: 'a grade of the mount',
    view: General.GeneralView,
    tab: '坐骑',
    goods: 120000002,
    has: 7,
    price: 106,
  },
  {
    what: 'a grade of the wings',
    view: General.GeneralView,
    tab: '翅膀',
    goods: 120000003,
    has: 7,
    price: 106,
  },
  { what: 'a grade of a spirit', view: Spirit.SpiritMainView, goods: SWEETS, has: 7, price: 66 },
  {
    what: 'a level of a pet',
    as: 'lv30' as const,
    view: Pet.PetMainView,
    goods: ResourceId.PetExp,
    has: 1,
    price: 2,
  },
  {
    what: 'a jewel',
    view: Forge.ForgeJewelUpgradeView,
    args: { jewelId: 150002002, composeType: JewelComposeFrom.PackCompose },
    goods: 150002001,
    has: 4,
    price: 180,
  },
])('beside the tick stands what $what costs, and the next press takes it', async place => {
  const { as = 'new', view, tab, args, goods, has, price } = place;
  const game = await play(as);
  await hold(game, 999, 0);
  await game.open(view, args);
  if (tab) await game.tap(`tabs/${tab}`);
  expect(game.read('autoBuy')).toEqual([CAPTION]);
  await game.tap('checkAutoBuy');
  // Given after the tick, so the price must also follow a change in the bag. For the mount these 7
  // spare 14 of 120 ingots and leave 106.
  await game.gm('give', goods, has);
  expect(game.read('autoBuy')).toEqual(['最多', String(price), CAPTION]);
  const short = [];
  // One ingot short must show red, the exact price must not. The last round leaves 999 in the
  // purse, from which the press below is counted.
  for (const owned of [price - 1, price, 999]) {
    await hold(game, owned, 0);
    short.push(inRed(game));
  }
  expect(short).toEqual([[String(price)], [], []]);
  await game.tap(game.find('btnAuto') ? 'btnAuto' : 'btnUpgrade');
  expect(999 - purse(game)[0]).toBe(price);
});

test('a press takes no more where luck fills the grade early', async () => {
  const game = await play('new');
  await hold(game, 999, 0);
  await game.gm('spiritgrade', 1, 1, 37);
  await game.open(Spirit.SpiritMainView);
  await game.tap('checkAutoBuy');
  // A low roll makes the step lucky. A single portion for 2 ingots then fills the grade, and the
  // run must not go on into the next one, which stands at 0 of 120.
  vi.mocked(Math.random).mockReturnValue(0.01);
  await game.tap('btnUpgrade');
  expect([999 - purse(game)[0], game.read('btnUpgrade'), game.read('labelExp')]).toEqual([
    2,
    ['一键升阶'],
    ['0/120'],
  ]);
});

test('a calm tap ends the run while it eats what the player has', async () => {
  const game = await play('new');
  await hold(game, 999, 0);
  await game.gm('give', SWEETS, 30);
  await game.open(Spirit.SpiritMainView);
  await game.tap('checkAutoBuy');
  // This tap isn't awaited, so the loop below can move the run on bit by bit and the touch finds
  // it still under way.
  pointer.tap(game.find('btnUpgrade')!);
  // A slow line, on which each step takes several of these.
  for (let turn = 0; turn < 10; turn++) await beforeAnswers(() => game.pass(100));
  await game.touch('btnUpgrade');
  // Left alone, the run would eat all 30 before buying more. Over 20 left shows that the touch
  // stopped it early.
  expect(game.owned({ t: MaterialType.Props, id: SWEETS })).toBeGreaterThan(20);
});

test('a tick that is set while a run is on buys nothing before the next press', async () => {
  const game = await play('new');
  await hold(game, 999, 0);
  await game.gm('give', SWEETS, 5);
  await game.open(Spirit.SpiritMainView);
  await game.beforeAnswers(async () => {
    for (const target of ['btnUpgrade', 'checkAutoBuy']) await game.tap(target);
  });
  // The five portions from the bag are eaten and give 5 of 40, but no ingot is spent: a run keeps
  // to what was ticked when it started.
  expect([purse(game)[0], game.read('btnUpgrade'), game.read('labelExp')]).toEqual([
    999,
    ['一键升阶'],
    ['5/40'],
  ]);
});

test('who wants to hear no more of diamonds while a run is on pays none before the next press', async () => {
  const game = await play('new');
  await hold(game, 9, 99);
  await game.open(Spirit.SpiritMainView);
  await game.tap('checkAutoBuy');
  await game.beforeAnswers(async () => {
    await game.tap('btnUpgrade');
    // A question from elsewhere, answered during the run with the wish not to be asked again
    // today.
    void goldEnoughTips(100);
    await game.settle();
    for (const target of ['今日不再提示', '确定']) await game.tap(target);
  });
  // Four steps at 2 ingots take 9 down to 1, and the run ends there. The 36 steps left cost 72
  // ingots: 1 is there, and the missing 71 take 36 diamonds, at 2 ingots each and rounded up.
  expect([purse(game), game.read('autoBuy')]).toEqual([
    [1, 99],
    ['1', '36', CAPTION],
  ]);
  // By now the price in diamonds has been on show, so this press may take all 36.
  await game.tap('btnUpgrade');
  expect(purse(game)).toEqual([1, 63]);
});

test('who comes back to end a run that has just ended begins no other', async () => {
  const game = await play('new');
  await hold(game, 999, 0);
  await game.open(Spirit.SpiritMainView);
  await game.tap('checkAutoBuy');
  await game.beforeAnswers(async () => {
    for (const target of ['btnUpgrade', 'labelName']) await game.tap(target);
  });
  await game.touch('btnUpgrade');
  // One whole grade is 40 portions for 80 ingots. A second run would have spent more and moved the
  // new grade on from 0.
  expect([999 - purse(game)[0], game.read('labelExp')]).toEqual([80, ['0/120']]);
});

test('the question tells how many diamonds a yes can take, and the tick does where it is no longer asked', async () => {
  const game = await play('new');
  await hold(game, 0, 11);
  await game.open(General.GeneralView);
  await game.tap('tabs/坐骑');
  await game.tap('checkAutoBuy');
  expect(game.read('autoBuy')).toEqual(['最多', '120', CAPTION]);
  await game.tap('btnAuto');
  // All 60 steps would take 60 diamonds, but the player has 11, so a yes can't take more than
  // that.
  expect(game.read('AlertNoTipsView/boxCost')).toEqual(['11']);
  await game.tap('今日不再提示');
  await game.tap('确定');
  // The 11 diamonds paid for 11 steps, and 49 of 60 are left at one diamond each.
  expect([purse(game), game.read('autoBuy')]).toEqual([
    [0, 0],
    ['最多', '49', CAPTION],
  ]);
  await hold(game, 9, 44);
  // The 49 steps cost 98 ingots. With 9 there, the missing 89 round up to 45 diamonds, red because
  // only 44 are owned.
  expect([game.read('autoBuy'), inRed(game)]).toEqual([['9', '45', CAPTION], ['45']]);
  // Closing and reopening the view shows that the consent doesn't end with the window.
  ViewUtil.shared.removeAllDialog();
  await hold(game, 9, 99);
  await game.open(General.GeneralView);
  await game.tap('tabs/坐骑');
  expect([game.read('autoBuy'), inRed(game)]).toEqual([['9', '45', CAPTION], []]);
  await game.tap('btnAuto');
  // Four steps take 8 ingots and the other 45 a diamond each, with no question in between. The odd
  // ingot can't pay for a step and stays.
  expect(purse(game)).toEqual([1, 54]);
});
