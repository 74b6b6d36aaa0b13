/**
 * `npm run bench [word]`: our way beside the plainest one, a line a case; then what the production build weighs.
 * The word "weight" takes only that; `BENCH_FILES=1` lists the heaviest files of each figure.
 */
import { run, runTask } from '../processes';

const WEIGHT = 'weight';
const [only = ''] = process.argv.slice(2);

await runTask('content');
process.env.BENCH_ONLY = only;
if (only !== WEIGHT) await run('vitest', 'run', '--config', 'test/bench/vitest.config.ts');
if (only === WEIGHT || !only) await import('@test/bench/weight/weigh');
