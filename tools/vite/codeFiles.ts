import type { Rolldown } from 'vite';

type Chunks = Record<string, Rolldown.RenderedChunk>;

const MARK = /(["'`])files-of:(.+?)\1/g;

/** Stands in the code for the list of files that a module needs, until the bundler has cut them. */
export const markFiles = (module: string) => `"files-of:${module}"`;

/** Puts the lists in, without what has come with the code itself. */
export function listFiles(code: string, ownFile: string, chunks: Chunks): string {
  const present = withImports(ownFile, chunks);
  return code.replace(MARK, (_mark, _quote, module) => {
    const chunk = Object.values(chunks).find(({ moduleIds }) => moduleIds.some(id => id.endsWith(module)));
    if (!chunk) throw new Error(`No file has ${module}`);
    return JSON.stringify([...withImports(chunk.fileName, chunks)].filter(file => !present.has(file)));
  });
}

/** A file of code, and all those without which it can't run. */
export function withImports(first: string, chunks: Chunks | Rolldown.OutputBundle): Set<string> {
  const files = new Set([first]);
  for (const name of files) {
    const file = chunks[name];
    if (file.type === 'chunk') for (const imported of file.imports) files.add(imported);
  }
  return files;
}
