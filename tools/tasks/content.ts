/** `npm run content`: builds what changed in the sample world. */
import { buildContent } from '../content/buildContent';

const PROGRESS_MS = 5000;

const started = performance.now();
const seconds = (digits: number) => ((performance.now() - started) / 1000).toFixed(digits);

let progress: NodeJS.Timeout | undefined;
const { changed, failures } = await buildContent(build => {
  const tell = () =>
    console.log(`  ${seconds(0)} s: ${build.changed.length} files, now ${build.changed.at(-1) ?? 'reading'}`);
  progress = setInterval(tell, PROGRESS_MS);
}).finally(() => clearInterval(progress));

console.log(`Content: ${changed.length} files changed in ${seconds(1)} s.`);
for (const failure of failures) console.error(`  ${failure}`);
// The development server, which runs this task on every save, reloads by what changed.
process.send?.(changed);
process.exitCode = failures.length > 0 ? 1 : 0;
