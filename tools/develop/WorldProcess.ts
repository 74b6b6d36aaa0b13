import type { ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { forkScript } from '../processes';

/** The local world behind the development server, in a process of its own so that it can start again on save. */
export class WorldProcess {
  url = '';
  #child: ChildProcess | undefined;
  #end: Promise<unknown[]> | undefined;
  #restarting = Promise.resolve();

  static async start(): Promise<WorldProcess> {
    const world = new WorldProcess();
    await world.restart();
    // It has told why.
    if (!world.url) process.exit(1);
    return world;
  }

  /** Comes back at the same address, with all that was saved. */
  restart(): Promise<void> {
    this.#restarting = this.#restarting.then(async () => {
      await this.stop();
      const port = this.url ? new URL(this.url).port : '0';
      this.#child = forkScript('tools/develop/world.ts', { PORT: port, HOST: '' });
      this.#end = once(this.#child, 'exit');
      const [url] = await Promise.race([once(this.#child, 'message'), this.#end]);
      if (typeof url === 'string') this.url = url;
    });
    return this.#restarting;
  }

  async stop(): Promise<void> {
    // A signal would end it on Windows before it has closed its store.
    if (this.#child?.connected) this.#child.disconnect();
    await this.#end;
  }
}
