/**
 * `npm test`: everything that CI checks. `npm test -- <words>` runs only the test files whose paths hold them;
 * the word "windows:shop" runs the test of every window for those with "shop" in their path.
 */
import { ensureChromium } from '../chromium';
import { run, runTask } from '../processes';

const SOME_WINDOWS = /^windows:/;

const words = process.argv.slice(2);
const features = words.filter(word => SOME_WINDOWS.test(word)).map(word => word.replace(SOME_WINDOWS, ''));
if (features.length > 0) process.env.WINDOWS = features.join();

ensureChromium();
await runTask('content');
if (words.length === 0) await Promise.all([run('tsc'), run('biome', 'check', '--error-on-warnings', '.')]);
await run('vitest', 'run', ...words.map(word => (SOME_WINDOWS.test(word) ? 'test/windows' : word)));
