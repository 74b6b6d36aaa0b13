import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: { tsconfigPaths: true },
  test: {
    // The game logs as it goes; that is worth reading only where a test has failed.
    silent: 'passed-only',
    projects: [
      {
        extends: true,
        test: {
          name: 'client',
          include: ['{src,test}/**/*.test.ts'],
          environment: 'happy-dom',
          setupFiles: ['./test/setup.ts'],
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
      {
        extends: true,
        test: { name: 'node', include: ['{server,content,tools}/**/*.test.ts'], testTimeout: 60_000 },
      },
      {
        extends: true,
        test: {
          name: 'roads',
          include: ['test/roads/**/*.road.ts'],
          globalSetup: ['./test/support/testPage.ts'],
          testTimeout: 300_000,
          hookTimeout: 120_000,
          // Browsers without a GPU want several cores each, so they come after the rest and few at a time.
          maxWorkers: 3,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
