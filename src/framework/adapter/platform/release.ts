import { host, loader } from '@/engine';
import { runtime } from './runtime';
import { timeLimit } from './timeLimit';

const ANSWER_MS = 5000;

/** The map names every other file, so a browser must never take it from a cache. */
export const versionFile = () =>
  `version.json${runtime.isNativeShell() || runtime.isMiniGame() ? '' : `?v=${Math.random()}`}`;

/** The release that runs here. A mini-game is replaced by its runtime. */
export const release = {
  /** Whether a newer one has been published. Fails where nobody can tell. */
  async isOutdated(): Promise<boolean> {
    const bytes = await host.read(loader.address(versionFile()), timeLimit(ANSWER_MS));
    const newest = JSON.parse(new TextDecoder().decode(bytes));
    return JSON.stringify(newest) !== JSON.stringify(loader.versions);
  },

  /** Goes over to the newest. */
  renew(): void {
    location.reload();
  },
};
