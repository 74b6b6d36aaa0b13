/*
 * Runs a real Store on passing files and in memory, mostly along the roads that fail. Errors from
 * the constructor are matched by their message, while those that come up later go through
 * `hindranceIn` first. Where a file is used again, the store before it has to let go of the lock.
 */
import { copyFileSync, symlinkSync, writeFileSync } from 'node:fs';
import Database from 'libsql';
import { expect, test, vi } from 'vitest';
import { passingDataFile } from '../testing/forkWorld';
import { Store } from './Store';

test('a name that would be read back as that of another account is not stored', () => {
  const store = new Store();
  expect(() => store.addSession('token', 'rich\0too', 1)).toThrow();
  // Asked at time 0, a session that expires at 1 would still be found, so undefined means that no
  // row was written.
  expect(store.sessionAccount('token', 0)).toBeUndefined();
});

test('a turn that comes after the close fails by itself', () => {
  const store = new Store();
  store.close();
  expect(store.inTransaction).toBe(false);
  expect(() => store.transaction(() => 1)).toThrow('not open');
});

test('a file serves one world at a time, whatever link leads to it', () => {
  const file = passingDataFile();
  const link = passingDataFile();
  symlinkSync(file, link);
  const first = new Store(file);
  // The lock is named after the real path, so both ways meet at one lock, while the message keeps
  // the path that was given.
  for (const way of [file, link]) expect(() => new Store(way)).toThrow(`${way} is in use`);
  first.setState('world', 'day', '1');
  first.close();
  expect(new Store(file).state('world', 'day')).toBe('1');
});

test('a file that only waits for its world is free for a copy, whatever ends the process, and for no other world', () => {
  const [file, copy] = [passingDataFile(), passingDataFile()];
  const saved = new Store(copy);
  saved.setState('world', 'day', '1');
  saved.close();

  const waiting = new Store(file);
  waiting.rest();
  expect(() => new Store(file)).toThrow(`${file} is in use`);
  copyFileSync(copy, file);
  // After `rest` the database is closed already, so this only frees the lock and leaves the copied
  // file alone.
  waiting.close();
  expect(new Store(file).state('world', 'day')).toBe('1');
});

test.each([
  ['is damaged', (file: string) => writeFileSync(file, 'no database '.repeat(1000))],
  ["can't be written", (file: string) => symlinkSync('/none/world.sqlite', file)],
  ['was written by a newer version', (file: string) => new Database(file).exec('PRAGMA user_version = 99')],
])('a file that %s is left as it is, and that is said', (trouble, write) => {
  const file = passingDataFile();
  write(file);
  expect(() => new Store(file)).toThrow(`${file} ${trouble}`);
});

test('a copy that is put beside the log of a crash is called damaged', () => {
  const [file, copy] = [passingDataFile(), passingDataFile()];
  const play = (owner: string, days: number) => {
    const store = new Store(file);
    for (let day = 0; day < days; day++) store.setState(owner, String(day), 'x'.repeat(2000));
    // Taken before the close, whose checkpoint empties the log.
    copyFileSync(`${file}-wal`, `${copy}-wal`);
    store.close();
  };
  play('early', 300);
  // This copy holds only the early days, but the log beside it is replaced by later ones.
  copyFileSync(file, copy);
  play('late', 300);
  play('last', 20);

  const restored = new Store(copy);
  let trouble: unknown;
  try {
    for (let day = 0; day < 300; day++) restored.state('early', String(day));
  } catch (error) {
    trouble = restored.hindranceIn(error) ?? error;
  }
  expect(trouble).toEqual(expect.stringContaining('is damaged'));
});

test('a full disk undoes the turn, and that is said', () => {
  // The spy still calls through; its contexts lead to the store's private database.
  const opening = vi.spyOn(Database.prototype, 'pragma');
  const store = new Store();
  const [database] = opening.mock.contexts as Database.Database[];
  // At SQLite's default page size of 4096 bytes, 20 pages make 81,920 bytes, too few for the
  // 200,000 characters below.
  database.pragma('max_page_count = 20');
  let trouble: string | undefined;
  try {
    store.transaction(() => store.setState('world', 'all', 'x'.repeat(200_000)));
  } catch (error) {
    trouble = store.hindranceIn(error);
  }
  expect([trouble, store.inTransaction]).toEqual([expect.stringContaining('the disk is full'), false]);
});
