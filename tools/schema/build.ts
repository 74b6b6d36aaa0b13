/*
 * Turns the schema files into the generated sources that the client imports. All files are read
 * into one tree, the login's module is split from the rest, and each part gets a JSON description
 * and a TypeScript module; the shortcuts are made from the whole tree.
 */
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { describeModules } from './describe';
import { readSchema, splitOffEntry } from './readSchema';
import { writeShortcuts } from './writeShortcuts';
import { writeEntryTypes, writeTypes } from './writeTypes';

/** Writes `src/generated/messages` of the project at `root` from its schema files. */
export async function buildSchema(root: string): Promise<void> {
  // Reading and splitting throw on a faulty schema before the first file is written.
  const schema = readSchema(join(root, 'src/net/schema'));
  const target = join(root, 'src/generated');
  const { entry, others } = splitOffEntry(schema);
  writeIfChanged(join(target, 'entry.json'), JSON.stringify(describeModules([entry])));
  writeIfChanged(join(target, 'entry.ts'), writeEntryTypes(entry));
  writeIfChanged(join(target, 'messages.json'), JSON.stringify(describeModules(others)));
  writeIfChanged(join(target, 'shortcuts.ts'), writeShortcuts(schema));
  writeIfChanged(join(target, 'messages.ts'), writeTypes(entry, others));
}

/** An untouched file keeps the development server from reloading. */
function writeIfChanged(file: string, text: string): void {
  if (existsSync(file) && readFileSync(file, 'utf8') === text) return;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, text);
}

// True only when this module is the script that Node was started with; an import just gets the
// function.
if (process.argv[1] && resolve(process.argv[1]) === fileURLToPath(import.meta.url)) {
  await buildSchema(resolve(import.meta.dirname, '../..'));
}
