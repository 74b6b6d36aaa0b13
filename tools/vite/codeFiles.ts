import type { Rolldown } from 'vite';

type Chunks = Record<string, Rolldown.RenderedChunk>;

const MARK = /(["'`])files-of:(.+?)\1/g;

/** Stands in the code for the list of files that a module needs, until the bundler has cut them. */
export const markFiles = (module: string) => `"files-of:${module}"`;

/** Puts the lists in, without what has come with the code itself. */
export function listFiles(code: string, ownFile: string, chunks: Chunks): string {
  return code.replace(MARK, (_mark, _quote, module) => {
    const chunk = Object.values(chunks).find(({ moduleIds }) => moduleIds.some(id => id.endsWith(module)));
    if (!chunk) throw new Error(`No file has ${module}`);
    return JSON.stringify(filesBeyond(ownFile, chunk.fileName, chunks));
  });
}

/** What a file of code needs to run, itself included, where another one runs already. */
export function filesBeyond(
  present: string,
  wanted: string,
  chunks: Chunks | Rolldown.OutputBundle,
): string[] {
  const here = withImports(present, chunks);
  return [...withImports(wanted, chunks)].filter(file => !here.has(file));
}

function withImports(first: string, chunks: Chunks | Rolldown.OutputBundle): Set<string> {
  const files = new Set([first]);
  for (const name of files) {
    const file = chunks[name];
    if (file.type === 'chunk') for (const imported of file.imports) files.add(imported);
  }
  return files;
}
