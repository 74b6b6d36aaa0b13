/*
 * Plays through the VIP card, its tasks and the level pages in a test game. Each case starts from
 * a named state, adjusts it with gm commands, then taps through the windows or sends requests
 * directly. The checks cover what the windows show, what the services hold and how refused
 * requests are answered.
 */
import { timesLeft } from '@server/ledger/times';
import { restart } from '@test/support/game';
import { play } from '@test/support/play';
import { expect, test } from 'vitest';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskType } from '@/core/const/TaskType';
import { TimesId } from '@/core/const/TimesId';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { msgViptask } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';

const { VipMainView, VipTalkView } = LocationIds.Vip;
/** The task after the visit to the immortal. */
const VIP_LESSON = GameConst.XSYD_smxr + 1;

const vip = () => ServiceCenter.playerService.userInfo.vip;

test('the immortal gives his card once, and not before his task', async () => {
  const game = await play('new');
  await game.gm('task', 14);
  expect(await game.open(VipTalkView)).toBeUndefined();
  // The window's own check is bypassed here, so this shows that the request itself is refused
  // before the task.
  await expect(NetManager.asyncRequest(msgViptask.CSViptaskUseCard)).rejects.toMatchObject({
    rs: ResultCode.ConditionNotMet,
  });
  await game.gm('task', 0);
  await game.open(VipTalkView);
  await game.tap('领 取');
  await game.tap('免费激活');
  // Using the card gives level 1 and, with it, the five tasks that lead to level 2.
  expect([vip(), Object.keys(ServiceCenter.vipTaskService.userTaskMap).length]).toEqual([1, 5]);
  expect(await game.open(VipTalkView)).toBeUndefined();
  await expect(NetManager.asyncRequest(msgViptask.CSViptaskUseCard)).rejects.toMatchObject({
    rs: ResultCode.AlreadyClaimed,
  });
});

test('opened twice by a hasty tap, the immortal leaves once his card is used', async () => {
  const game = await play('new');
  await game.open(VipTalkView);
  expect(game.isOpen(VipTalkView)).toBe(true);
  await game.gm('vip', 1);
  expect(game.isOpen(VipTalkView)).toBe(false);
});

test('the lesson of the VIP tasks waits for a claim, except from who has none left', async () => {
  const game = await play('new');
  // Restarts before moving to the lesson, so that its count is worked out in a fresh session. It
  // is 0 while a claim is still awaited and 1 at the highest level, where no task is left to
  // claim.
  const doneAfterLogin = async () => {
    await restart(game);
    await game.gm('task', VIP_LESSON);
    return ServiceCenter.taskService.getTaskInfo(VIP_LESSON)?.num;
  };
  expect(await doneAfterLogin()).toBe(0);
  await game.gm('vip', GameConst.vip_max);
  expect(await doneAfterLogin()).toBe(1);
});

test('five claimed tasks activate the next level, whose rights raise the counters', async () => {
  const game = await play('lv30', { mainScreen: true });
  const { uid } = ServiceCenter.playerService.userInfo;
  // Reads the fights left from the world's own ledger instead of the client, so the rise by one
  // after activation proves that the level's right took effect there.
  const arenaFights = () => game.world.turn(turn => timesLeft(turn.role(uid)!, TimesId.AreanChallenge));
  const before = arenaFights();
  await game.open(VipMainView);
  // The window opens on the next level's page, which promises one fight more than the player has
  // now.
  expect(game.texts()).toContain(`竞技场每日免费挑战${before + 1}次`);
  const tooEarly = [
    NetManager.asyncRequest(msgViptask.CSViptaskClaim, { taskId: 202 }),
    NetManager.asyncRequest(msgViptask.CSViptaskClaim, { taskId: 301 }),
    NetManager.asyncRequest(msgViptask.CSViptaskActivate),
  ];
  // allSettled waits for all three refusals, where Promise.all would give up at the first. Their
  // number is used again in the last check.
  expect((await Promise.allSettled(tooEarly)).map(({ status }) => status)).toEqual(Array(3).fill('rejected'));
  await game.tap('VipTaskItem#1/前 往');
  expect([game.isOpen(VipMainView), game.isOpen(LocationIds.Shop.ShopMain)]).toEqual([false, true]);
  await game.tap('btnClose');

  // Brings the tasks far enough that the loop below can claim all five.
  for (const kind of [TaskType.ShopBuy, TaskType.StrengthenLevels]) await game.gm('progress', kind, 8);
  await game.open(VipMainView);
  // A claimed task keeps its row, so the row index equals the number claimed so far. The label
  // reads 0/5 before the first claim and 4/5 before the last, which also shows that a double tap
  // counts once.
  for (let claimed = 0; claimed < 5; claimed++) {
    expect([game.read('labelPercent'), ServiceCenter.vipTaskService.isTaskOver()]).toEqual([
      [`${claimed}/5`],
      true,
    ]);
    await game.doubleTap(`VipTaskItem#${claimed}/btnClaim`);
  }
  // True before each claim and false after the fifth, although activation is still to come.
  expect(ServiceCenter.vipTaskService.isTaskOver()).toBe(false);
  expect(game.find('ImgVipRed')).toBeDefined();
  await game.doubleTap('激活');
  // Level 2 brings its own five tasks, so the count starts again at 0/5.
  expect([vip(), arenaFights(), game.read('labelPercent')]).toEqual([2, before + 1, ['0/5']]);
  expect(game.triggers).toEqual(
    expect.arrayContaining([GuideTrigger.TriggerVipTaskClaim, GuideTrigger.TriggerVipActiviteClick]),
  );
  // Only the three deliberate refusals may be logged; a double tap that sent a second, refused
  // request would add to them.
  expect(game.errors).toHaveLength(tooEarly.length);
});

test('pages go from the first level to the next, each with its own rights, the new ones first', async () => {
  const game = await play('rich');
  await game.open(VipMainView);
  // The player is at the highest level, so there is no further page and the tap changes nothing.
  await game.tap('btnRight');
  expect([game.read('labelBest'), game.find('VipTaskItem'), game.find('激活')]).toEqual([
    ['已达最高VIP'],
    undefined,
    undefined,
  ]);
  expect(game.read('VipPowerItem#0')).toEqual(['新', '获得专属称号「九五之尊」']);
  // Ten taps reach page 1 from any page up to 11, and the window ignores those to spare.
  for (let page = 10; page > 0; page--) await game.tap('btnLeft');
  expect([game.read('labelBest'), game.read('VipPowerItem#0')]).toEqual([
    ['已达成'],
    ['新', '可挑战VIP1专属BOSS'],
  ]);
});

test('a task whose function is locked tells when that opens, and cannot be claimed', async () => {
  const game = await play('lv30');
  await game.gm('vip', 4);
  await game.gm('task', 77);
  await game.gm('progress', TaskType.EquipWash, 3);
  await game.open(VipMainView);
  // Progress counts on while the function is locked, so the row reads 3/3 and is still closed. The
  // request below checks that the claim is refused as well.
  expect(game.read('VipTaskItem#3')).toEqual(expect.arrayContaining(['3/3', '2个任务后开启', '未开启']));
  await expect(NetManager.asyncRequest(msgViptask.CSViptaskClaim, { taskId: 504 })).rejects.toMatchObject({
    rs: ResultCode.NotOpen,
  });
});
