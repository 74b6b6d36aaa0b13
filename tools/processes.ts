import { type ChildProcess, fork, spawn } from 'node:child_process';
import { once } from 'node:events';
import { constants, setPriority } from 'node:os';
import { text } from 'node:stream/consumers';
import { Hindrance } from '@server/kit/Hindrance';
import { inProject, ROOT } from './project';

/** Starts one of the project's TypeScript files like the task itself, as a process that can send messages back. */
export function forkScript(file: string, env: Record<string, string> = {}): ChildProcess {
  return fork(inProject(file), { cwd: ROOT, env: { ...process.env, ...env } });
}

/** Runs another task to its end; when it fails, so does this one. */
export function runTask(name: string): Promise<void> {
  return succeeded(forkScript(`tools/tasks/${name}.ts`));
}

/** Runs an installed tool to its end; when it fails, so does this task. */
export function run(tool: string, ...args: string[]): Promise<void> {
  return succeeded(start('inherit', tool, args));
}

/**
 * Runs an installed tool once for each list of arguments, all at once and each to its end; when one fails, so does this
 * task. The first goes before the others wherever a core is wanted, and is heard when all have ended.
 */
export async function runTogether(tool: string, first: string[], ...others: string[][]): Promise<void> {
  const ahead = start('pipe', tool, first);
  const heard = text(ahead.stdout!);
  const rest = others.map(args => start('inherit', tool, args));
  for (const { pid } of rest) if (pid) setPriority(pid, constants.priority.PRIORITY_BELOW_NORMAL);
  const codes = await Promise.all([ahead, ...rest].map(ended));
  process.stdout.write(await heard);
  process.exitCode = Math.max(...codes);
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

function start(output: 'inherit' | 'pipe', tool: string, args: string[]): ChildProcess {
  const command = inProject(`node_modules/.bin/${tool}`);
  return spawn(command, args, {
    cwd: ROOT,
    stdio: ['inherit', output, 'inherit'],
    shell: process.platform === 'win32',
  });
}

async function succeeded(child: ChildProcess): Promise<void> {
  const code = await ended(child);
  if (code !== 0) process.exit(code);
}

/** Answers with the exit code; whoever was killed has failed. */
async function ended(child: ChildProcess): Promise<number> {
  const [code] = await once(child, 'exit');
  return code ?? 1;
}
