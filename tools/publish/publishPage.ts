import { readFileSync, rmSync } from 'node:fs';
import { basename } from 'node:path';
import { build, type HtmlTagDescriptor } from 'vite';
import { ROOT } from '../project';
import { type Deployment, isAddress } from './deployment';
import { preloadTags } from './preloads';
import { publishDate, publishFile, publishResources, writeIndexes } from './resources';
import { toWebp } from './webp';

/**
 * The game as a page, for browsers and app shells. Without a deployment its server must supply "env.json".
 * In the mode "test" it has the development helpers.
 */
export async function publishPage(
  folder: string,
  deployment?: Deployment,
  mode = 'production',
): Promise<void> {
  rmSync(folder, { recursive: true, force: true });
  const versions = await publishResources(folder, toWebp);
  // These run before the game, which is a module.
  const scripts: HtmlTagDescriptor[] = [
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
    mode,
    logLevel: 'warn',
    build: { outDir: folder, emptyOutDir: false },
    plugins: [
      {
        name: 'host-tags',
        transformIndexHtml(_, { bundle, chunk }) {
          // All other code is named in it, so the map changes with any of it, and an open page sees that it is old.
          versions['js/index.js'] = chunk!.fileName;
          return [...scripts, ...preloadTags(versions, bundle!)];
        },
      },
    ],
  });
  writeIndexes(folder, versions, deployment?.env);
}

function place(script: string, folder: string): string {
  return isAddress(script) ? script : publishFile(folder, `sdk/${basename(script)}`, readFileSync(script));
}
