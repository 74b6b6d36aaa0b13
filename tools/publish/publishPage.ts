import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { build, type HtmlTagDescriptor } from 'vite';
import { ROOT } from '../project';
import { type Deployment, isAddress } from './deployment';
import { publishDate, publishFile, publishResources, writeIndexes } from './resources';

/** The game as a page, for browsers and app shells. Without a deployment its server must supply "env.json". */
export async function publishPage(folder: string, deployment?: Deployment): Promise<void> {
  // Asked for when the folder has been emptied. These run before the game, which is a module.
  const tags = (): HtmlTagDescriptor[] => [
    { tag: 'script', children: `gDate = '${publishDate()}';` },
    ...(deployment?.sdkScripts ?? []).map(script => ({
      tag: 'script',
      // An SDK may draw on the page as soon as it is read.
      injectTo: 'body' as const,
      attrs: { src: place(script, folder) },
    })),
  ];
  await build({
    root: ROOT,
    logLevel: 'warn',
    build: { outDir: folder, emptyOutDir: true },
    plugins: [{ name: 'host-scripts', transformIndexHtml: tags }],
  });
  writeIndexes(folder, publishResources(folder), deployment?.env);
}

function place(script: string, folder: string): string {
  return isAddress(script) ? script : publishFile(folder, `sdk/${basename(script)}`, readFileSync(script));
}
