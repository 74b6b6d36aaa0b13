import { execSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** Chromium without its own windows, which takes a third less of the cores. */
const PACKAGE = 'chromium-headless-shell';
const NAMES = [PACKAGE, 'chromium', 'chromium-browser', 'google-chrome'];

/** The browser that tests and pictures use: the setting CHROMIUM, else one on the PATH. */
export function findChromium(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const candidates = NAMES.flatMap(name => folders.map(folder => join(folder, name)));
  return process.env.CHROMIUM || candidates.find(existsSync);
}

/** Installs Debian's Chromium where there is no browser yet. */
export function ensureChromium(): void {
  if (findChromium()) return;
  console.log('Installing Chromium…');
  const asRoot = process.getuid?.() === 0 ? '' : 'sudo ';
  try {
    execSync(
      `${asRoot}apt-get update -qq && ${asRoot}apt-get install -qq --no-install-recommends ${PACKAGE}`,
      {
        stdio: ['inherit', 'ignore', 'inherit'],
        env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      },
    );
  } catch {
    throw new Error(
      'Chromium could not be installed. Install it yourself, or set CHROMIUM to the path of one.',
    );
  }
}
