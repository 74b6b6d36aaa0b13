/** `npm test`: everything that CI checks. `npm test -- <words>` runs only the test files whose paths hold them. */
import { ensureChromium } from '../chromium';
import { run, runTask } from '../processes';

const only = process.argv.slice(2);

ensureChromium();
await runTask('content');
if (only.length === 0) await Promise.all([run('tsc'), run('biome', 'check', '--error-on-warnings', '.')]);
await run('vitest', 'run', ...only);
