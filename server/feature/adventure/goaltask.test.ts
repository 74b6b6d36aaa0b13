/*
 * Plays the chain of target tasks through a test client: claiming in order, what counts from
 * before a task began, and what the chain opens and pays. GM commands stand in for the playing,
 * with progress reporting deeds and task jumping ahead, and the results are read from replies and
 * pushed notices.
 */
import { expect, test } from 'vitest';
import { TaskType } from '@/core/const/TaskType';
import { msgGoaltask, msgPlayer } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { levelOf } from '../../ledger/level';
import { openTestWorld } from '../../testing/openTestWorld';
import { TestClient } from '../../testing/TestClient';

const { CSGoaltaskClaim, CSGoaltaskQuery, CSGoaltaskStoryAutoBattle } = msgGoaltask;
const AUTO_FIGHT_TASK = 11;

async function enter(account = 'new') {
  // With skipsTasks on, preparing the account would not begin the chain.
  const world = await openTestWorld({ skipsTasks: false });
  const client = await TestClient.enter(world, account);
  return {
    world,
    client,
    gm: client.gm,
    // Turns taskDict into pairs of id and progress. The keys of an object are strings, hence
    // Number.
    standing: async () =>
      Object.entries((await client.ask(CSGoaltaskQuery)).taskDict).map(([id, { num }]) => [Number(id), num]),
  };
}

test('only the current task is claimed, once it is complete and only once; the next comes ahead of the reply', async () => {
  const { client, gm, standing } = await enter();
  const claim = (taskId: number) => client.codeOf(CSGoaltaskClaim, { taskId });
  expect([await standing(), await claim(1)]).toEqual([[[1, 0]], ResultCode.ConditionNotMet]);
  await gm('progress', `${TaskType.StoryFight} 5`);
  // Five fights are reported, but the progress is cut to the task's taskMax of 1.
  expect(client.heard('SCGoaltaskChange').map(({ taskDict }) => taskDict[1].num)).toEqual([1]);
  expect([await claim(2), await claim(1)]).toEqual([ResultCode.ConditionNotMet, 0]);
  expect(Object.keys(client.heard('SCGoaltaskChange')[0].taskDict)).toEqual(['2']);
  // The second claim fails because the first has already moved the chain on to task 2.
  expect([await claim(1), await standing()]).toEqual([ResultCode.ConditionNotMet, [[2, 0]]]);
});

test('what was done before a task counts for it, but for fights; the last task ends the chain', async () => {
  const { client, gm, standing } = await enter();
  // Done while another task is current; task 11 still begins with it counted.
  await client.ask(CSGoaltaskStoryAutoBattle);
  await gm('progress', `${TaskType.StoryFight} 500`);
  await gm('task', AUTO_FIGHT_TASK);
  expect(await standing()).toEqual([[AUTO_FIGHT_TASK, 1]]);
  await gm('task', 200);
  // The 500 fights from before are left out, so this task begins at 0 and needs the 500 reported
  // next.
  expect(await standing()).toEqual([[200, 0]]);
  await gm('progress', `${TaskType.StoryFight} 500`);
  await client.ask(CSGoaltaskClaim, { taskId: 200 });
  expect(await standing()).toEqual([]);
});

test('the gates follow the chain, and its rewards alone bring the levels that auto fight and the second chapter ask for', async () => {
  const { world, client, gm } = await enter();
  const previewOfCatching = () => client.codeOf(msgPlayer.CSPlayerSystemOpenReward, { funDesId: 20021 });
  await gm('task', 5);
  expect(await previewOfCatching()).toBe(ResultCode.NotOpen);
  await gm('task', 6);
  expect(await previewOfCatching()).toBe(0);

  const levels = [];
  // Each jump pays for the tasks it passes, so the levels read here come from task rewards.
  for (const task of [AUTO_FIGHT_TASK, 20]) {
    await gm('task', task);
    levels.push(world.turn(turn => levelOf(turn.onlinePlayers()[0])));
  }
  expect(levels).toEqual([10, world.tables.copyContainer.getStoryChapterDefine(2)!.cfgData.level]);
});
