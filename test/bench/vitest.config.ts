import { defineConfig } from 'vitest/config';
import { featureCode } from '../../tools/vite/featureCode.ts';

// The runner lends the benchmark the engine's Node environment; nothing here passes or fails by a time.
export default defineConfig({
  plugins: [featureCode()],
  resolve: { tsconfigPaths: true },
  test: {
    include: ['test/bench/run.ts'],
    environment: 'happy-dom',
    setupFiles: ['./test/setup.ts'],
    testTimeout: 600_000,
    disableConsoleIntercept: true,
    reporters: ['dot'],
  },
});
