/*
 * Runs a world in a child process, so that it can be killed outright, and keeps its data in a
 * temporary folder. A test makes the data path first and passes it to the fork; accounts then log
 * in over a real socket.
 */
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';
import { msgEntry } from '@/generated/messages';
import { TestClient } from './TestClient';

/** A place for a world's data that goes when the running test ends. */
export function passingDataFile(): string {
  const folder = mkdtempSync(join(tmpdir(), 'world-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  return join(folder, 'world.sqlite');
}

/** Starts a world that the running test can kill. */
export async function forkWorld(dataFile: string) {
  const child = fork(join(import.meta.dirname, 'worldProcess.ts'), [dataFile], {
    execArgv: ['--import', 'tsx'],
  });
  onTestFinished(() => void child.kill('SIGKILL'));
  // The first message brings the address, the connect key and the tickets, so nobody can enter
  // before it.
  const [{ url, connectKey, tickets }] = await once(child, 'message');

  async function enter(account: 'new' | 'lv30'): Promise<TestClient> {
    // Only the first match is replaced, so `https` turns into `wss` as well.
    const client = await TestClient.dial(`${url.replace('http', 'ws')}/socket`);
    await client.shakeHands(connectKey);
    client.role = await client.ask(msgEntry.CSLogin, tickets[account]);
    return client;
  }
  return { child, enter };
}
