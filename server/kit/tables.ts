import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Containers } from '@/config/Containers';

const BUILT_TABLES = join(import.meta.dirname, '../../build/assets/cfg');

let tables: Containers | undefined;

/** The tables that the content build wrote, so that client and world play by the same rows. All worlds of a process share them. */
export function readTables(): Containers {
  if (!existsSync(BUILT_TABLES)) throw new Error('the tables are not built: run "npm run content"');
  tables ??= new Containers().fill(name => {
    const file = join(BUILT_TABLES, `${name}.json`);
    return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : [];
  });
  return tables;
}
