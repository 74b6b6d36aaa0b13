import { type RunningWorld, type StartOptions, startWorld } from './startWorld';

/** Each may come twice: Ctrl+C reaches every process of the terminal, and parents pass it on. */
const ENDINGS = ['SIGINT', 'SIGTERM', 'SIGHUP', 'disconnect'];

/** Starts the one world of this process, which closes it on every way out but a kill. */
export async function runWorld(options: StartOptions): Promise<RunningWorld> {
  const running = await startWorld(options);
  process.on('exit', () => running.world.close());
  for (const ending of ENDINGS) process.on(ending, () => process.exit());
  return running;
}
