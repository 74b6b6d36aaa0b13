/*
 * Plays the target task box on the main screen against a simulated server. The tests put the
 * player at a chosen task, set its progress and then look at the box, the requests sent and the
 * guide. They cover claiming, a late answer from the server, the guide's finger after a restart,
 * and a dot that depends on the task reached.
 */
import { restart } from '@test/support/game';
import { play } from '@test/support/play';
import { expect, test } from 'vitest';
import { LocationIds } from '@/core/const/LocationIds';
import { TaskServiceEventNames } from '@/core/events/adventure/TaskServiceEventNames';
import { mainScreen } from '@/game/view/mainScreen';
import { msgGoaltask } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { ServiceCenter } from '@/services/ServiceCenter';

const UNLOCKING = LocationIds.Function.FunctionOpenView;
const MOUNTS = 24;
const BOX = 'TargetTaskView/imageTouch';
const rowOf = (task: number) => ServiceCenter.cfgService.coreContainer.getTargetTaskDefine(task)!.cfgData;

test('a finished task is claimed once, also after a refusal, and the next one announces its function', async () => {
  const game = await play('new', { mainScreen: true });
  // A new player has no box yet, so the box found later comes from the task set here.
  expect(game.find(BOX)).toBeUndefined();
  await game.gm('task', MOUNTS - 1);
  const { taskType, taskMax } = rowOf(MOUNTS - 1);
  await game.gm('progress', taskType, taskMax);
  expect(game.read(BOX)).toEqual(expect.arrayContaining(['(已完成)', expect.stringMatching(/^\d+万$/)]));

  // The first claim is refused, which must leave the box finished and open no window.
  game.world.switches.refuse[msgGoaltask.CSGoaltaskClaim.command] = ResultCode.Maintenance;
  await game.tap(BOX);
  expect([game.read(BOX)[1], game.isOpen(UNLOCKING)]).toEqual(['(已完成)', false]);
  game.world.resetSwitches();
  await game.doubleTap(BOX);
  // Two requests in all: the refused one and a single one for the double tap, whose second tap
  // must send nothing.
  expect([game.sent(msgGoaltask.CSGoaltaskClaim).length, game.isOpen(UNLOCKING)]).toEqual([2, true]);
  expect(game.triggers.filter(trigger => trigger.includes('activte'))).toEqual(
    [MOUNTS - 1, MOUNTS].map(id => `trigger_activte_task_${id}`),
  );
});

test('the first task that is shown announces nothing', async () => {
  const game = await play('new', { mainScreen: true });
  // The box had no task before this one, so there is no change from one task to the next to
  // announce.
  await game.gm('task', MOUNTS);
  expect([game.find(BOX) !== undefined, game.isOpen(UNLOCKING)]).toEqual([true, false]);
});

test('the tasks that the server refused at the start are on the screen once it tells them', async () => {
  const game = await play('new', { mainScreen: true });
  await game.gm('task', MOUNTS);
  game.world.switches.refuse[msgGoaltask.CSGoaltaskQuery.command] = ResultCode.ServerError;
  // The refusal is in force during the restart and lifted after it, so the box can only appear
  // through a later answer.
  await restart(game);
  game.world.resetSwitches();
  const isShown = () => game.find(BOX) !== undefined;
  const atFirst = isShown();
  // The box must turn up within 2.1 seconds, without a tap or a new screen.
  await game.pass(2100, 100);
  expect([atFirst, isShown()]).toEqual([false, true]);
});

test('who comes back to a finished task finds the finger at its box', async () => {
  const game = await play('new', { mainScreen: true });
  await game.gm('task', MOUNTS - 1);
  const { taskType, taskMax } = rowOf(MOUNTS - 1);
  await game.gm('progress', taskType, taskMax);
  await restart(game);
  // The screen is fetched after the restart, since the nodes of the earlier one would not be those
  // pointed at now.
  const { mainGuide, mainUI } = mainScreen()!;
  const isAtBox = () => mainGuide!.pointedAt === mainUI!.getGuideNode(0);
  await game.pass(500, 100);
  const atFirst = isAtBox();
  // Any news of the tasks has the box drawn anew.
  ServiceCenter.taskService.dispatchEvent(TaskServiceEventNames.TargetTaskChange);
  await game.pass(500, 100);
  // The finger must be there at first and still be there after the box was drawn again with
  // nothing changed.
  expect([atFirst, isAtBox()]).toEqual([true, true]);
});

test("the city's dot waits for the task that opens the city", async () => {
  const CITY_OPENS = 41;
  const game = await play('new', { mainScreen: true, inStory: true });
  const isLitAt = async (task: number) => {
    await game.gm('task', task);
    await game.pass(400, 100);
    return game.find('ImageMainCity')!.nodes.at(-1)!.visible;
  };
  // The two tasks are set one after the other in the same game: at 40 the dot is dark, at 41 it is
  // lit.
  expect([await isLitAt(CITY_OPENS - 1), await isLitAt(CITY_OPENS)]).toEqual([false, true]);
});
