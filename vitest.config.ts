import { availableParallelism } from 'node:os';
import { defineConfig, type Plugin } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';
import { featureCode } from './tools/vite/featureCode.ts';

/** It only ends a test that hangs, so it leaves room for a machine that is several times too busy. */
const PATIENCE_MS = 240_000;

const REPEATABLE = './test/repeatable.ts';

const CLIENT = {
  environment: 'happy-dom',
  setupFiles: ['./test/setup.ts', REPEATABLE],
  testTimeout: PATIENCE_MS,
  hookTimeout: PATIENCE_MS,
};

const EVERY_WINDOW = 'test/windows.test.ts';
/** The tests of one file run one after another, so this one is started once for each core, or as often as a selection is worth. */
const wanted = process.env.WINDOWS ? Number(process.env.WINDOW_SHARES ?? 1) : Number.POSITIVE_INFINITY;
const shares = Math.min(wanted, availableParallelism());

/** What a glob finds can change while its file doesn't. The cache knows that, but overlooks a glob with a type. */
const freshGlobs: Plugin = {
  name: 'fresh-globs',
  configureVitest({ experimental_defineCacheKeyGenerator }) {
    experimental_defineCacheKeyGenerator(({ sourceCode }) =>
      sourceCode.includes('import.meta.glob') ? false : '',
    );
  },
};

const plays = ({ moduleId }: TestSpecification) => /\/test\/|everyRequest/.test(moduleId);

/** Tests that play for minutes begin first, or the last of them would run on while the other cores have nothing to do. */
class PlaysFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const sorted = await super.sort(files);
    return [...sorted.filter(plays), ...sorted.filter(file => !plays(file))];
  }
}

export default defineConfig({
  plugins: [featureCode(), freshGlobs],
  resolve: {
    tsconfigPaths: true,
    // Its 750 modules take most of a second to load, for every test file anew.
    alias: [
      { find: /^pixi\.js(\/.*)?$/, replacement: `${import.meta.dirname}/node_modules/pixi.js/dist/pixi.mjs` },
    ],
  },
  test: {
    // The game logs as it goes; that is worth reading only where a test has failed.
    silent: 'passed-only',
    experimental: { fsModuleCache: true },
    env: { TZ: 'UTC' },
    maxWorkers: availableParallelism(),
    sequence: { sequencer: PlaysFirst },
    projects: [
      {
        extends: true,
        test: { ...CLIENT, name: 'client', include: ['{src,test}/**/*.test.ts'], exclude: [EVERY_WINDOW] },
      },
      ...Array.from({ length: shares }, (_, share) => ({
        extends: true as const,
        test: {
          ...CLIENT,
          name: `windows ${share + 1}`,
          include: [EVERY_WINDOW],
          env: { WINDOW_SHARE: `${share}/${shares}` },
        },
      })),
      {
        extends: true,
        test: {
          name: 'node',
          setupFiles: [REPEATABLE],
          include: ['{server,content,tools}/**/*.test.ts'],
          testTimeout: PATIENCE_MS,
        },
      },
      {
        extends: true,
        test: {
          name: 'roads',
          include: ['test/roads/**/*.road.ts'],
          globalSetup: ['./test/support/testPage.ts'],
          testTimeout: 2 * PATIENCE_MS,
          hookTimeout: 120_000,
          // Browsers without a GPU want several cores each, so they are few. `npm test` runs them beside all the others.
          maxWorkers: 4,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
