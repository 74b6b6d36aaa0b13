/**
 * `npm run bench [word]`: our way beside the plainest one, a line a case; then what the production build weighs.
 * The word "weight" takes only that, and "weight shop 201001" only how these windows open. `BENCH_DETAILS=1` lists the
 * heaviest files of each figure, and the functions in which a long task ran.
 */
import { run, runTask } from '../processes';

const WEIGHT = 'weight';
const [only = '', ...windows] = process.argv.slice(2);

await runTask('content');
Object.assign(process.env, { BENCH_ONLY: only, BENCH_WINDOWS: windows.join(' ') });
if (only !== WEIGHT) await run('vitest', 'run', '--config', 'test/bench/vitest.config.ts');
if (only === WEIGHT || !only) await import('@test/bench/weight/weigh');
