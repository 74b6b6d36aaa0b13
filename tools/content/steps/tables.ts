import { zipSync } from 'fflate';
import { tableNames } from '@/config/tables';
import { filesBelow, inNameOrder } from '../../gather';
import { inProject } from '../../project';
import { type Build, type SourceKind, sourcesIn } from '../Build';
import type { Text } from './texts';

/** Every table's rows, each with the name of the source it stands in. */
export type Tables = Record<string, { file: string; row: object }[]>;

type Rows = Record<string, readonly object[]>;

/** Equal tables give an equal archive, so its entries carry a fixed date. */
const ARCHIVE_DATE = new Date(2020, 0, 1);

const tableFiles: SourceKind<{ default: Rows }, Rows> = {
  definedIn: import.meta.url,
  files: () => inNameOrder(filesBelow(inProject('content/table'), '.table.ts')),
  compile: module => module.default,
};

/** Files of the archive that are no tables, by their names. */
type Records = Record<string, object>;

const recordFiles: SourceKind<{ default: Records }, Records> = {
  definedIn: import.meta.url,
  files: sourcesIn('content/table', '.records.ts'),
  compile: module => module.default,
};

/** Joins the features' rows to tables, and writes them as single files and as the archive. */
export async function buildTables(build: Build, texts: Text[]): Promise<Tables> {
  const tables: Tables = Object.fromEntries(tableNames.map(name => [name, []]));
  for (const { file, note } of await build.compile(tableFiles)) {
    for (const [name, rows] of Object.entries(note)) {
      if (tables[name]) tables[name] = tables[name].concat(rows.map(row => ({ file, row })));
      else build.failures.push(`${file}: there is no table ${name}`);
    }
  }
  for (const name of tableNames) tables[name] = withoutNeedlessStandIns(tables[name]);
  tables.cfgLang.push(...texts.map(({ file, key, text }) => ({ file, row: { id: key, content: text } })));

  const files = Object.entries(tables).map(([name, rows]) => [
    `${name}.json`,
    JSON.stringify(rows.map(({ row }) => row)),
  ]);
  for (const { note } of await build.compile(recordFiles)) {
    files.push(...Object.entries(note).map(([name, record]) => [name, JSON.stringify(record)]));
  }
  for (const [name, json] of files) build.write(`cfg/${name}`, json);
  await build.writeOnce('cfg/config.bin', files, async () =>
    zipSync(Object.fromEntries(files.map(([name, json]) => [name, Buffer.from(json)])), {
      mtime: ARCHIVE_DATE,
    }),
  );
  return tables;
}

function withoutNeedlessStandIns(rows: Tables[string]): Tables[string] {
  const read = (row: object) => row as { id?: unknown; isStandIn?: boolean };
  const taken = new Set(rows.flatMap(({ row }) => (read(row).isStandIn ? [] : [read(row).id])));
  return rows.flatMap(entry => {
    if (!read(entry.row).isStandIn) return entry;
    const { isStandIn, ...row } = read(entry.row);
    return taken.has(row.id) ? [] : { file: entry.file, row };
  });
}
