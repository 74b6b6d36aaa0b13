import type { ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { forkScript } from '../processes';

/** The local world behind the development server, in a process of its own so that it can start again on save. */
export class WorldProcess {
  url = '';
  #child: ChildProcess | undefined;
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
      const [url] = await Promise.race([once(this.#child, 'message'), once(this.#child, 'exit')]);
      if (typeof url === 'string') this.url = url;
    });
    return this.#restarting;
  }

  async stop(): Promise<void> {
    if (!this.#child?.connected) return;
    // A signal would end it on Windows before it has closed its store.
    this.#child.disconnect();
    await once(this.#child, 'exit');
  }
}
