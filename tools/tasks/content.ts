/** `npm run content`: builds what changed in the sample world. */
import { buildContent } from '../content/buildContent';

const started = performance.now();
const { changed, failures } = await buildContent();
const seconds = ((performance.now() - started) / 1000).toFixed(1);

console.log(`Content: ${changed.length} files changed in ${seconds} s.`);
for (const failure of failures) console.error(`  ${failure}`);
// The development server, which runs this task on every save, reloads by what changed.
process.send?.(changed);
process.exitCode = failures.length > 0 ? 1 : 0;
