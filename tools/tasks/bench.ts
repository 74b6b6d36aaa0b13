/** `npm run bench [word]`: our way beside the plainest one, a line a case. */
import { run, runTask } from '../processes';

await runTask('content');
process.env.BENCH_ONLY = process.argv[2] ?? '';
await run('vitest', 'run', '--config', 'test/bench/vitest.config.ts');
