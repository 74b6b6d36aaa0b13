/*
 * Starts a second process that takes the lock and never finishes, then kills it to see the waiting
 * work begin.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { setTimeout as sleep } from 'node:timers/promises';
import { passingDataFile } from '@server/testing/forkWorld';
import { expect, test } from 'vitest';
import { inProject, ROOT } from '../project';
import { alone } from './lock';

test('work waits for that of another process, and not for one that was killed at it', async () => {
  const lock = passingDataFile();
  const script = `import { alone } from ${JSON.stringify(inProject('tools/content/lock.ts'))};
    alone(${JSON.stringify(lock)}, () => new Promise(() => setInterval(() => console.log('at work'), 100)));`;
  const other = spawn(process.execPath, ['--import', 'tsx', '--input-type=module', '-e', script], {
    cwd: ROOT,
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // Its first output proves that it holds the lock; without this wait, the work below could take
  // it first.
  await once(other.stdout, 'data');

  const story: string[] = [];
  const done = alone(lock, async () => story.push('done'));
  // Time for about three tries, 100 ms apart; a lock that did not hold would put 'done' before
  // 'killed'.
  await sleep(300);
  story.push('killed');
  other.kill('SIGKILL');
  await done;
  expect(story).toEqual(['killed', 'done']);
});
