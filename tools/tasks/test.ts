/**
 * `npm test`: everything that CI checks. Where all has passed and no file has changed since, it only says so,
 * unless `--again` is given. `npm test -- <words>` runs only the test files whose paths hold them.
 */
import { ensureChromium } from '../chromium';
import { passedAt, projectFingerprint, rememberPass } from '../develop/lastPass';
import { run, runTask } from '../processes';

const given = process.argv.slice(2);
const only = given.filter(word => word !== '--again');

ensureChromium();
await runTask('content');
await (only.length > 0 ? run('vitest', 'run', ...only) : checkAll());

async function checkAll(): Promise<void> {
  const print = projectFingerprint();
  const time = given.length === 0 && !process.env.CI && passedAt(print);
  if (time) {
    console.log(
      `Nothing was run: no file has changed since all passed at ${time}. \`npm test -- --again\` runs it anyway.`,
    );
    return;
  }
  await Promise.all([run('tsc'), run('biome', 'check', '--error-on-warnings', '.')]);
  await run('vitest', 'run');
  rememberPass(print);
}
