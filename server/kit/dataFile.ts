import { mkdirSync, realpathSync } from 'node:fs';
import { dirname } from 'node:path';
import Database from 'libsql';

const IN_USE = 'is in use: stop the other world, or set DATA_FILE to another file.';
const DAMAGED =
  'is damaged: move it away with the -wal and -shm beside it, then put a copy in its place or begin anew.';
const UNWRITABLE = "can't be written: look at the rights on it and on its folder.";
const FULL = "can't grow: the disk is full.";

const TROUBLES: Record<string, string> = {
  SQLITE_BUSY: IN_USE,
  SQLITE_NOTADB: DAMAGED,
  SQLITE_CORRUPT: DAMAGED,
  // A copy that was put beside the log of a crash lacks pages that the log counts on.
  SQLITE_IOERR_SHORT_READ: DAMAGED,
  SQLITE_READONLY: UNWRITABLE,
  SQLITE_CANTOPEN: UNWRITABLE,
  EACCES: UNWRITABLE,
  EROFS: UNWRITABLE,
  EISDIR: UNWRITABLE,
  SQLITE_FULL: FULL,
  ENOSPC: FULL,
};

/** What keeps a data file from serving, when that is why a call to the driver or the disk has failed. */
export function troubleWith(file: string, error: unknown): string | undefined {
  const { code = '', message = '' } = error as Partial<NodeJS.ErrnoException>;
  // The driver gives no code where it can't even open the file.
  const trouble = message.startsWith('ConnectionFailed') ? UNWRITABLE : TROUBLES[code];
  return trouble && `${file} ${trouble}`;
}

/** Keeps a data file for this world, as two on one file would soon refuse everything; answers with what frees it. */
export function lockFile(file: string): () => void {
  mkdirSync(dirname(file), { recursive: true });
  // Only a file that is there tells where a link leads, and by each way to it the lock must be the same.
  new Database(file).close();
  return takeLock(`${realpathSync(file)}-lock`);
}

/** Fails while another holds that lock; answers with what frees it. The system drops it when the process dies. */
export function takeLock(file: string): () => void {
  const lock = new Database(file);
  try {
    lock.exec('BEGIN EXCLUSIVE');
  } catch (error) {
    lock.close();
    throw error;
  }
  return () => {
    lock.exec('ROLLBACK');
    lock.close();
  };
}
