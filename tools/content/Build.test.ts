/*
 * Runs the content build on two small notes in a temporary folder and checks which of them a run
 * compiles. Every call of `run` makes a new Build over the same target and cache, so what a Build
 * knows of earlier runs comes from disk. The tests change, empty or delete files between runs,
 * then compare the compiled names, the failures and the files left in the target.
 */
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { writeWhole } from '../files';
import { filesBelow } from '../gather';
import { Build } from './Build';

let folder: string;
const at = (path: string) => join(folder, path);

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'build-'));
  writeFileSync(at('colour.ts'), "export const colour = 'jade';");
  // Only this note imports colour.ts, so a change there must bring back a.note.ts and leave
  // b.note.ts alone.
  writeFileSync(at('a.note.ts'), "import './colour';\n// first");
  writeFileSync(at('b.note.ts'), '// second');
});
afterEach(() => rmSync(folder, { recursive: true }));

/** Copies every note into the target, but for one that says "broken"; answers with those it had to compile. */
async function run(): Promise<{ compiled: string[]; failures: string[] }> {
  const build = new Build(at('target'), at('cache'));
  const compiled: string[] = [];
  await build.compile({
    definedIn: import.meta.url,
    files: () => filesBelow(folder, '.note.ts'),
    compile(_, output, file) {
      const text = readFileSync(at(basename(file)), 'utf8');
      if (text.includes('broken')) throw new Error('it is broken');
      compiled.push(basename(file));
      output.write(`${basename(file)}.txt`, text);
    },
  });
  build.finish();
  // Sources are compiled side by side, so their names are sorted to make the order certain.
  return { compiled: compiled.sort(), failures: build.failures };
}

test('a source is compiled again only when it, something it imports, or its result has changed', async () => {
  expect((await run()).compiled).toEqual(['a.note.ts', 'b.note.ts']);
  expect((await run()).compiled).toEqual([]);

  writeFileSync(at('colour.ts'), "export const colour = 'gold';");
  expect((await run()).compiled).toEqual(['a.note.ts']);

  rmSync(at('target/b.note.ts.txt'));
  expect((await run()).compiled).toEqual(['b.note.ts']);
});

test.for(['cache', 'target'])('what a power cut has emptied in its %s is made anew', async place => {
  await run();
  for (const file of filesBelow(at(place), '')) writeFileSync(file, '');
  expect(await run()).toEqual({ compiled: ['a.note.ts', 'b.note.ts'], failures: [] });
  expect(readFileSync(at('target/b.note.ts.txt'), 'utf8')).toBe('// second');
  // A third run with nothing to do shows that the second also restored the notes in the cache.
  expect((await run()).compiled).toEqual([]);
});

test('what a deleted source made goes with it', async () => {
  await run();
  rmSync(at('b.note.ts'));
  // This run has no failures, which `finish` requires before it removes files that no source
  // claims.
  await run();
  expect([existsSync(at('target/a.note.ts.txt')), existsSync(at('target/b.note.ts.txt'))]).toEqual([
    true,
    false,
  ]);
});

test('a broken source fails alone, by name, in every run until it is mended, and its last result stays', async () => {
  await run();
  writeFileSync(at('a.note.ts'), '// broken');
  writeFileSync(at('b.note.ts'), '// changed');

  const failures = [expect.stringMatching(/a\.note\.ts: it is broken$/)];
  expect(await run()).toEqual({ compiled: ['b.note.ts'], failures });
  // The failure left the old fingerprint of a.note.ts in the cache, so it is tried again;
  // b.note.ts was remembered and rests.
  expect(await run()).toEqual({ compiled: [], failures });
  expect(readFileSync(at('target/a.note.ts.txt'), 'utf8')).toContain('first');
});

test('a file that cannot be written leaves no draft, which would fill a full disk further', () => {
  mkdirSync(at('target'));
  // A folder already stands under this name, so the write must fail.
  expect(() => writeWhole(at('target'), 'no file')).toThrow();
  expect(readdirSync(folder).filter(name => name.endsWith('.draft'))).toEqual([]);
});
