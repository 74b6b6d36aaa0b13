/**
 * `npm test`: everything that CI checks. `npm test -- <words>` runs only the test files whose paths hold them;
 * the word "windows:shop" runs the test of every window for those with "shop" in their path.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { windowIsMeant } from '@/dev/windowIsMeant';
import { ensureChromium } from '../chromium';
import { run, runTask, runTogether } from '../processes';
import { ASSETS } from '../project';

const SOME_WINDOWS = /^windows:/;
/** For fewer, another process takes longer to start than it saves. */
const WINDOWS_A_SHARE = 6;

const words = process.argv.slice(2);
const features = words.filter(word => SOME_WINDOWS.test(word)).map(word => word.replace(SOME_WINDOWS, ''));
if (features.length > 0) process.env.WINDOWS = features.join();

ensureChromium();
await runTask('content');
if (features.length > 0) process.env.WINDOW_SHARES = String(Math.ceil(windowsMeant() / WINDOWS_A_SHARE) || 1);
if (words.length > 0) {
  await run('vitest', 'run', ...words.map(word => (SOME_WINDOWS.test(word) ? 'test/windows' : word)));
} else {
  await Promise.all([run('tsc'), run('biome', 'check', '--error-on-warnings', '.')]);
  // Browsers play in real time and leave cores idle, which the other tests then fill.
  await runTogether('vitest', ['run', '--project', 'roads'], ['run', '--project', '!roads']);
}

function windowsMeant(): number {
  const rows: { id: number; path?: string }[] = JSON.parse(
    readFileSync(join(ASSETS, 'cfg/cfgLocation.json'), 'utf8'),
  );
  return rows.filter(row => row.path && features.some(word => windowIsMeant(word, row))).length;
}
