/*
 * Plays the draw windows end to end through a simulated game: gm commands set up the account, taps
 * drive the window, and game.pass moves time on. Chance is fixed by mocking Math.random, so every
 * expected prize can be told beforehand. The common thread is timing: a result must stay hidden
 * while the light or the reels run, must appear when they stop, and must not be lost if the window
 * closes first. Requests are counted with game.sent, and prizes told outside a panel through a spy
 * on Tips.showMaterials.
 */
import { type Play, play } from '@test/support/play';
import { expect, test, vi } from 'vitest';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { Tips } from '@/core/Tips';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgActivity } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';
import { Act36NumItemScript } from '../act36/Act36NumItemScript';
import { TurntableScript } from './TurntableScript';

const { Activity, Common } = LocationIds;
const GOLD = { t: MaterialType.Resource, id: ResourceId.Gold };
/**
 * The step passed to game.pass for checks that fall close to the moment an animation stops; longer
 * waits that need no such precision use steps of 100.
 */
const FRAME_MS = 50;

/**
 * Tests below pick entries by position (0, 1 and 2), so a new wheel belongs at the end. The slot
 * count feeds the timing sum and the index of the last prize.
 */
const WHEELS = [
  {
    actId: 20601,
    view: Activity.ActTanBaoMainView,
    token: 120000036,
    loot: msgActivity.CSActivityAct15Loot,
    slots: 8,
  },
  {
    actId: 23001,
    view: Activity.Activity31MainView,
    token: 120000037,
    loot: msgActivity.CSActivityAct31Loot,
    slots: 14,
  },
  {
    actId: 22101,
    view: Activity.Act35MainView,
    token: 120000039,
    loot: msgActivity.CSActivityAct35Loot,
    slots: 14,
  },
];
/**
 * Kept out of WHEELS because it rolls digits and has no slots for a light to stop on.
 */
const FORTUNE = { actId: 22201, view: Activity.Act36MainView, token: ResourceId.Act36Loot };

async function enter(
  { actId, view, token }: { actId: number; view: number; token: number },
  tokens = 100,
  account: 'new' | 'rich' = 'rich',
) {
  const game = await play(account);
  await game.gm('activity', actId);
  // With 0 tokens the command is left out, so the account keeps just what it started with. Tokens
  // are given before the window opens, so its first drawing already counts them.
  if (tokens > 0) await game.gm('give', token, tokens);
  await game.open(view);
  await game.pass(500, FRAME_MS);
  return game;
}

/** The world's chance is the test's too. */
const rollAlways = (lot: number) => vi.spyOn(Math, 'random').mockReturnValue(lot);

/**
 * Undefined when the panel's box of items isn't there, which lets a comparison fail rather than
 * throw.
 */
const firstPrize = (game: Play): ItemRef | undefined =>
  game.find('boxItems')?.nodes[0].getComponent(MaterialIconSimpleScript)?.material;

// Three wheels by two lots make six cases. A lot of 0 wins the first slot and 0.999 the last, the
// two ends where a step count is easiest to get wrong by one.
test.for(WHEELS.flatMap(wheel => [0, 0.999].map(lot => ({ ...wheel, lot }))))(
  'the light of $actId stops on what was won (lot $lot), and the panel draws again without it',
  async wheel => {
    const game = await enter(wheel);
    const { slots, boxLight } = game.find('turntable')!.getComponent(TurntableScript)!;
    // The first slot needs a full lap of slow steps, the last one step fewer. With 8 slots that is
    // 8 slow steps for index 0 and 7 for index 7.
    const [won, slowSteps] = wheel.lot === 0 ? [0, wheel.slots] : [wheel.slots - 1, wheel.slots - 1];
    rollAlways(wheel.lot);
    await game.tap('btnOne');
    // Ends one frame before the light stops. For 8 slots and lot 0 it is 17 * 50 + 8 * 200 - 50 =
    // 2400 ms; for lot 0.999 it is 2200 ms. The tap that follows must therefore send no second
    // request and find no panel open.
    await game.pass((2 * wheel.slots + 1) * 50 + slowSteps * 200 - FRAME_MS, FRAME_MS);
    await game.tap('btnOne');
    expect([game.isOpen(Common.RewardPanel2), game.sent(wheel.loot).length]).toEqual([false, 1]);

    await game.pass(2000, FRAME_MS);
    // The light's picture sits 5 left of and 4 above its slot, so equal positions are not
    // expected.
    expect([boxLight.x, boxLight.y]).toEqual([slots[won].node.x - 5, slots[won].node.y - 4]);
    expect(firstPrize(game)).toEqual(slots[won].material);

    // A middle lot wins neither the first nor the last slot, so the new prize must differ from the
    // old one in each case.
    rollAlways(0.5);
    await game.tap('imageAgain');
    expect(game.sent(wheel.loot)).toHaveLength(2);
    expect(firstPrize(game)).not.toEqual(slots[won].material);
  },
);

test.for(WHEELS)(
  '$actId can be drawn after a refusal, and its end under the light loses no prize',
  async wheel => {
    const game = await enter(wheel);
    const toasts = vi.spyOn(Tips.shared, 'showMaterials');
    // The refusal covers the first tap only. The second must get through, which shows that a
    // failed request doesn't leave the button locked.
    game.world.switches.refuse[wheel.loot.command] = ResultCode.ServerError;
    await game.tap('btnOne');
    game.world.switches.refuse = {};
    await game.pass(500, FRAME_MS);
    await game.tap('btnOne');
    // Ends the activity while the light is running. Both the window and the reward panel must then
    // be absent, and the prize is told once as a toast instead.
    await game.gm('activity', wheel.actId, 0);
    await game.pass(7000, 100);
    expect([game.isOpen(wheel.view), game.isOpen(Common.RewardPanel2)]).toEqual([false, false]);
    expect(toasts).toHaveBeenCalledOnce();
  },
);

test('a hunt keeps its tab under the light, greys what is used up, and refreshes for free and then for ingots', async () => {
  const game = await enter(WHEELS[0]);
  const [jackpot] = game.find('turntable')!.getComponent(TurntableScript)!.slots;
  rollAlways(0);
  await game.tap('btnTen');
  await game.tap('凌霄探宝');
  // The draw is already made here, yet the slot is not grey and the luck still reads 0: the window
  // holds back the new state until the light stops. The tapped tab must not take effect either.
  expect([game.read('btnTen'), jackpot.icon.grey, game.read('labelLucky')]).toEqual([
    ['探宝12次'],
    false,
    ['幸运值：0'],
  ]);
  await game.pass(12_000, 100);
  await game.tap('imageOk');
  expect([jackpot.icon.grey, game.read('labelLucky')]).toEqual([true, ['幸运值：120']]);

  await game.tap('milestones#0');
  // The second tap must send nothing, as toMatchObject also compares the length of the array.
  await game.tap('milestones#0');
  expect(game.sent(msgActivity.CSActivityAct15Claims)).toMatchObject([{ luckyId: '1-1' }]);

  const ingots = game.owned(GOLD);
  // The first refresh is free and the second costs 50. Both are measured from the same starting
  // amount, which works because the first price is 0.
  for (const price of [0, 50]) {
    await game.tap('btnRefresh');
    await game.pass(2000, 100);
    expect([game.owned(GOLD), jackpot.icon.grey, game.find('labelFree')]).toEqual([
      ingots - price,
      false,
      undefined,
    ]);
  }
});

test('too few tokens lead to where they are earned', async () => {
  const game = await enter(WHEELS[1], 0, 'new');
  await game.tap('btnOne');
  await game.pass(500, FRAME_MS);
  await game.tap('确定');
  await game.tap('前往抽奖');
  expect(game.find('btnTen')).toBeDefined();

  await game.gm('activity', 22101);
  for (const [{ actId, view }, button, tip] of [
    [WHEELS[2], 'btnOne', '盛典卡不足'],
    [FORTUNE, 'btnDraw', '招财猫不足'],
  ] as const) {
    await game.gm('activity', actId);
    await game.open(view);
    await game.tap(button);
    expect([game.isOpen(Activity.Act35TaskMainView), game.tips().at(-1)]).toEqual([true, tip]);
    // Closes the task window, so that the next round's isOpen check can't pass on a window left
    // from this one.
    await game.tap('btnClose');
  }
});

test('the reels stop on the sum, which nothing tells before; closed early, they still show it', async () => {
  const game = await enter(FORTUNE);
  const toasts = vi.spyOn(Tips.shared, 'showMaterials');
  const { nick } = ServiceCenter.playerService.userInfo;
  const digitOf = (column: number) =>
    game.find(`boxDigits#${column}`)!.nodes[0].getComponent(Act36NumItemScript)!.font.value;
  rollAlways(0.999_999);
  await game.tap('btnDraw');
  // The reels stop between 2900 and 3100 ms after the tap. The first check falls before that and
  // the second after it, and a sum of 600 fills the five columns as 00600.
  await game.pass(2900, FRAME_MS);
  expect([game.texts().includes(nick), toasts.mock.calls]).toEqual([false, []]);
  await game.pass(200, FRAME_MS);
  expect([0, 1, 2, 3, 4].map(digitOf).join('')).toBe('00600');
  expect(game.read('logs').slice(0, 3)).toEqual([nick, '招来', '600元宝']);

  await game.tap('btnDraw');
  // Closing at once must not swallow the second sum: its toast still comes within 3100 ms, which
  // makes two with the first draw's.
  await game.tap('btnClose');
  await game.pass(3100, 100);
  expect(toasts).toHaveBeenCalledTimes(2);
});

test('a draw while the reels still roll tells its sum only as they stop, also where the next one is refused', async () => {
  const game = await enter(FORTUNE);
  const toasts = vi.spyOn(Tips.shared, 'showMaterials');
  const { nick } = ServiceCenter.playerService.userInfo;
  // Pairs the number of toasts with the number of log lines that carry the player's own name.
  const told = () => [toasts.mock.calls.length, game.texts().filter(text => text === nick).length];
  rollAlways(0.999_999);
  await game.tap('btnDraw');
  await game.pass(1000, FRAME_MS);
  await game.tap('btnDraw');
  await game.pass(2900, FRAME_MS);
  // 2900 ms after the second tap its reels still roll, so one toast is out and the log names the
  // player nowhere.
  expect(told()).toEqual([1, 0]);
  game.world.switches.refuse[msgActivity.CSActivityAct36Loot.command] = ResultCode.ServerError;
  // The third draw is to be refused, but 200 ms later the second is 3100 ms old. Its sum must be
  // told on time, and both log lines with it.
  await game.beforeAnswers(async () => {
    await game.tap('btnDraw');
    await game.pass(200, FRAME_MS);
  });
  expect(told()).toEqual([2, 2]);
});

test('the wishes ask for the next recharge, and end with the last', async () => {
  const game = await enter({ actId: 25001, view: Activity.Activity33MainView, token: ResourceId.Gold });
  const wish = async (times: number) => {
    for (let made = 0; made < times; made++) {
      await game.tap('btnWish');
      await game.pass(500, FRAME_MS);
      // The reward panel is taken away after each wish, so the next tap starts from the bare
      // window.
      LocationUtil.shared.removeLocationView(Common.RewardPanel);
      await game.pass(500, FRAME_MS);
    }
  };
  await game.gm('progress', TaskType.Recharge, 12);
  await wish(3);
  expect([game.read('labelMore'), game.read('labelLeft')]).toEqual([['18元'], ['剩余次数:0']]);
  await game.gm('progress', TaskType.Recharge, 186);
  await wish(5);
  expect([game.read('labelAtLimit'), game.find('labelLeft'), game.find('boxHint')]).toEqual([
    ['今日许愿次数已达上限'],
    undefined,
    undefined,
  ]);
});

test('the charms that a hunt lacks are bought, and drawn with at once', async () => {
  const game = await enter(WHEELS[0], 3, 'new');
  await game.gm('give', ResourceId.Gold, 1000);
  await game.tap('btnTen');
  await game.pass(500, FRAME_MS);
  // The tap needs 10 charms and 3 are held, so the buying window proposes 10 - 3 = 7.
  expect(game.read('buyNumLabel')).toEqual(['7']);
  await game.tap('buyButton');
  await game.pass(5000, FRAME_MS);
  // One request and an open panel show that the purchase went on to the draw without a second tap
  // on the button.
  expect([game.sent(WHEELS[0].loot).length, game.isOpen(Common.RewardPanel2)]).toEqual([1, true]);
});

test("the feast's spending is told without losing its thousands", async () => {
  const game = await enter(WHEELS[2]);
  await game.gm('progress', TaskType.IngotsSpent, 12_345);
  await game.open(Activity.Act35TaskMainView, { tab: 2 });
  // 12,345 must read 1.2万; cut to whole units of ten thousand it would be 1万 and hide the 2,345.
  expect(game.read('tasks')).toContain('1.2万/1.5万');
});
