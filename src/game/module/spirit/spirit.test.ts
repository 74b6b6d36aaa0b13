/*
 * Plays the spirit window in a simulated game, and compares the requests sent, the goods left and
 * the texts shown. openWith hands out goods and opens the window; run presses a button and waits
 * until the requests cease. Chance is pinned for each test, so the steps come out the same every
 * time.
 */
import { type Play, play, power } from '@test/support/play';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { type Digits, pointer } from '@/engine';
import { msgSpirit } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { guideSourceOf } from '@/services/guide/guideNodes';
import { ServiceCenter } from '@/services/ServiceCenter';

const SWEETS = { t: MaterialType.Props, id: 120000009 };
const INGOTS = { t: MaterialType.Resource, id: ResourceId.Gold };
const DIAMONDS = { t: MaterialType.Resource, id: ResourceId.Diamond };

const koi = () => ServiceCenter.spiritService.getSpiritInfoById(1)!;
const upgrades = (game: Play) => game.sent(msgSpirit.CSSpiritUpgrade).length;

const luck = (roll: number) => vi.spyOn(Math, 'random').mockReturnValue(roll);
// This roll gives plain steps; the test that wants a critical one lowers it.
beforeEach(() => void luck(0.5));
afterEach(() => void vi.mocked(Math.random).mockRestore());

async function openWith(...items: [id: number, n: number][]): Promise<Play> {
  const game = await play('new');
  // A negative number takes goods away, as -90 does with the ingots below.
  for (const item of items) await game.gm('give', ...item);
  await game.open(LocationIds.Spirit.SpiritMainView);
  return game;
}

async function run(game: Play, button = 'btnUpgrade'): Promise<void> {
  await game.tap(button);
  // Goes on until a round of settling has brought no new request. Starting from -1 makes sure of
  // the first round.
  for (let seen = -1; seen !== upgrades(game); await game.settle()) seen = upgrades(game);
}

test('the run eats the sweets, buys only when told to, and ends with the grade; power is what was shown', async () => {
  const game = await openWith([SWEETS.id, 20]);
  const bare = power();
  await run(game);
  expect([game.read('values').slice(0, 3), game.read('btnUpgrade')]).toEqual([
    ['生命', '+349', '+697'],
    ['一键升阶'],
  ]);
  await run(game);
  // Both presses together have sent 20 requests, one for each sweet. Without the tick nothing is
  // bought, and the lack is shown.
  expect([upgrades(game), game.isOpen(LocationIds.Common.PropLackView)]).toEqual([20, true]);
  await game.tap('closeImage');
  await game.tap('checkAutoBuy');
  await run(game);
  // The grade takes 40 exp: 20 came from the sweets and the rest was bought. Ingots are left over,
  // so it is the new grade that has ended the run.
  expect([koi().grade, koi().exp, game.owned(INGOTS), game.read('values')[1]]).toEqual([2, 0, 60, '+697']);
  expect(power() - bare).toBe(Number((game.find('fontPower') as Digits).value));
  expect([game.read('skills#0'), game.read('skills#1')]).toEqual([[], ['4阶开启']]);
});

test('diamonds are spent only after a yes, which lasts while the window is open', async () => {
  const game = await openWith([INGOTS.id, -90], [DIAMONDS.id, 41]);
  await game.tap('checkAutoBuy');
  await run(game);
  // The ingots last for 5 exp, and then the run stops short of the diamonds.
  expect([koi().exp, game.owned(INGOTS), game.owned(DIAMONDS)]).toEqual([5, 0, 41]);
  await game.tap('btnUpgrade');
  // The tap before has raised the question, and this answers no: nothing is spent and the button
  // is back at rest.
  await run(game, '取消');
  expect([koi().exp, game.read('btnUpgrade')]).toEqual([5, ['一键升阶']]);
  await game.tap('btnUpgrade');
  await run(game, '确定');
  // The missing 35 exp cost 35 diamonds, which takes 41 down to 6.
  expect([koi().grade, game.owned(DIAMONDS)]).toEqual([2, 6]);
  await run(game);
  // The yes still holds: the last 6 diamonds go for 6 exp with no new question.
  expect([koi().exp, game.owned(DIAMONDS), game.read('btnUpgrade')]).toEqual([6, 0, ['一键升阶']]);
});

test('a run that is begun anew on a slow line, now with the tick, spends no diamonds without a yes', async () => {
  const game = await openWith([SWEETS.id, 1], [INGOTS.id, -100], [DIAMONDS.id, 41]);
  // All four taps fall before the first answer arrives: start, stop, tick, and start again.
  await game.beforeAnswers(async () => {
    for (const button of ['btnUpgrade', 'btnUpgrade', 'checkAutoBuy', 'btnUpgrade']) {
      await game.tap(button);
      await game.pass(500);
    }
  });
  // The single exp is that of the one sweet.
  expect([koi().exp, game.owned(DIAMONDS), game.read('btnUpgrade')]).toEqual([1, 41, ['一键升阶']]);
});

test.each([
  ['a second press', 'btnUpgrade'],
  ['another spirit', 'SpiritHeadImg#1'],
  ['closing', 'btnClose'],
])('%s ends the run', async (_, button) => {
  const game = await openWith([SWEETS.id, 30]);
  const pointedAt = () => guideSourceOf(LocationIds.Spirit.SpiritMainView)!.getGuideNode(1);
  expect(pointedAt()).toBe(game.find('btnUpgrade'));
  // This tap is not awaited, so the next one falls into the running upgrade.
  pointer.tap(game.find('btnUpgrade')!);
  expect(pointedAt()).toBeUndefined();
  pointer.tap(game.find(button)!);
  await game.pass(500);
  // The request already sent stays the only one, and the caption for stopping is gone.
  expect([upgrades(game), game.find('停止'), game.errors]).toEqual([1, undefined, []]);
});

test('a refusal ends the run, and so does a critical step to the top', async () => {
  const game = await openWith([SWEETS.id, 999]);
  game.world.switches.refuse[msgSpirit.CSSpiritUpgrade.command] = ResultCode.Maintenance;
  await run(game);
  // The refused request is not repeated.
  expect([upgrades(game), game.read('btnUpgrade')]).toEqual([1, ['一键升阶']]);
  game.world.switches.refuse = {};
  // Close enough to grade 12 for a single critical step to reach it.
  await game.gm('spiritgrade', 1, 11, 13900);
  luck(0.01);
  await run(game);
  // The count of 2 includes the refused request, so one step was enough.
  expect([upgrades(game), koi().grade, Boolean(game.find('pageFull'))]).toEqual([2, 12, true]);
  expect(ServiceCenter.spiritService.checkUpOrActive(1)).toBe(false);
});

test('a spirit is activated, and stands first while it is worn', async () => {
  const game = await openWith([120803002, 1]);
  // Finds something only while the first head bears the worn mark, as hidden nodes are not found.
  const order = () => game.find('SpiritHeadImg#0/imageWorn');
  await game.tap('SpiritHeadImg#2');
  expect([game.find('btnPutOn'), game.read('values')[1]]).toEqual([undefined, '+0']);
  const lessons = guideSourceOf(LocationIds.Spirit.SpiritMainView)!;
  const head = game.find('SpiritHeadImg#0');
  // The chosen spirit is not owned, so both lessons point to the head of one that is.
  expect([0, 1].map(node => lessons.getGuideNode(node) === head)).toEqual([true, true]);
  await game.doubleTap('btnActivate');
  await game.tap('btnPutOn');
  expect([ServiceCenter.spiritService.getPutOnSpirit(), Boolean(order()), game.read('btnPutOn')]).toEqual([
    3,
    true,
    ['休息'],
  ]);
  await game.tap('btnPutOn');
  // Taken off, the spirit loses its first place but stays chosen. Its name is written downwards,
  // one character to a line.
  expect([order(), game.read('labelName')]).toEqual([undefined, ['丹\n顶']]);
});
