import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';
import { ROOT } from '../../tools/project';

const PAGES = ['index.html', 'gallery.html'];

/**
 * Bundles the client with its development helpers into a folder that `TEST_PAGE` names.
 * Answers with what removes it again, which makes it a global set-up of the test runner.
 */
export default async function buildTestPage(): Promise<() => void> {
  const folder = mkdtempSync(join(tmpdir(), 'vantreth-'));
  await build({
    root: ROOT,
    mode: 'test',
    logLevel: 'error',
    build: { outDir: folder, emptyOutDir: true, minify: false, rolldownOptions: { input: PAGES } },
  });
  process.env.TEST_PAGE = folder;
  return () => rmSync(folder, { recursive: true, force: true });
}
