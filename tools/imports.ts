/*
 * Finds by a pattern, without a parser, what a source file imports at run time, and tries each
 * name against the disk. A name that leads to no file is dropped without an error.
 */
import { existsSync, readFileSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { inProject } from './project';

const ALIASES: Record<string, string> = {
  '@': 'src',
  '@content': 'content',
  '@server': 'server',
  '@test': 'test',
  '@tools': 'tools',
};

/**
 * Shutting out `=` and `;` keeps an `export const` from running on to the name in a later import.
 */
const IMPORT = /^(?:import|export)\s+(?!type\s)(?:[^'";=]*?\sfrom\s+)?'([^']+)'/gm;

/** The project's own files that a file imports at run time; packages and bare types are left out. */
export function importsOf(file: string): string[] {
  if (!/\.tsx?$/.test(file)) return [];
  const named = [...readFileSync(file, 'utf8').matchAll(IMPORT)].map(match => match[1]);
  if (file.endsWith('.tsx')) named.push('@content/kit/jsx-runtime');
  return named.flatMap(name => locate(name, file) ?? []);
}

function locate(name: string, importer: string): string | undefined {
  const [head, ...rest] = name.split('/');
  if (!name.startsWith('.') && !ALIASES[head]) return undefined;
  const path = name.startsWith('.') ? join(dirname(importer), name) : inProject(join(ALIASES[head], ...rest));
  // For `./kit`, `kit.ts` wins over `kit.tsx` and `kit/index.ts`.
  return ['.ts', '.tsx', '/index.ts', ''].map(ending => path + ending).find(isFile);
}

const isFile = (path: string) => existsSync(path) && statSync(path).isFile();
