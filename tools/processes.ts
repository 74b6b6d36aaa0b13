import { type ChildProcess, fork, spawn } from 'node:child_process';
import { once } from 'node:events';
import { Hindrance } from '@server/kit/Hindrance';
import { inProject, ROOT } from './project';

/** Starts one of the project's TypeScript files as a process of its own, which can send messages back. */
export function forkScript(file: string, env: Record<string, string> = {}): ChildProcess {
  return fork(inProject(file), { cwd: ROOT, execArgv: ['--import', 'tsx'], env: { ...process.env, ...env } });
}

/** Runs another task to its end; when it fails, so does this one. */
export function runTask(name: string): Promise<void> {
  return succeeded(forkScript(`tools/tasks/${name}.ts`));
}

/** Runs an installed tool to its end; when it fails, so does this task. */
export function run(tool: string, ...args: string[]): Promise<void> {
  const command = inProject(`node_modules/.bin/${tool}`);
  return succeeded(
    spawn(command, args, { cwd: ROOT, stdio: 'inherit', shell: process.platform === 'win32' }),
  );
}

/** Ends the task with one sentence. */
export function giveUp(reason: string): never {
  console.error(reason);
  process.exit(1);
}

/** Ends the task over an error: with one sentence where its user can mend the cause, else with all there is to know. */
export function giveUpOver(error: unknown): never {
  if (error instanceof Hindrance) giveUp(error.message);
  throw error;
}

async function succeeded(child: ChildProcess): Promise<void> {
  const [code] = await once(child, 'exit');
  if (code !== 0) process.exit(code ?? 1);
}
