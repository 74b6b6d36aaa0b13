import { realpathSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { join, resolve } from 'node:path';
import { isFileLoadingAllowed, normalizePath, type Plugin, type ViteDevServer } from 'vite';

const OUTSIDE = '/@fs/';

/** Refuses what the development server would do for anybody who reaches its port, or for any page that leads there. */
export function doorkeeper(): Plugin {
  return {
    name: 'doorkeeper',
    configureServer(server) {
      server.middlewares.use((request, response, next) => {
        const refusal = refusalOf(request, server);
        if (!refusal) next();
        else response.writeHead(403, { 'Content-Type': 'text/plain; charset=utf-8' }).end(refusal);
      });
    },
  };
}

function refusalOf({ url = '/', headers }: IncomingMessage, server: ViteDevServer): string | undefined {
  const [path] = url.split('?');
  if (path.startsWith('/__open-in-editor')) return 'Files are opened in the editor itself.';
  // It signs in with the GM right, and may bring commands.
  if (headers['sec-fetch-site'] === 'cross-site' && new URLSearchParams(url.slice(path.length)).has('as'))
    return 'Another site led here. If you meant to come, open the address yourself.';
  return isHidden(decoded(path), server) ? 'This file is not served.' : undefined;
}

/** Whether the path is that of a hidden file, or of a symbolic link to one or out of the project. */
function isHidden(path: string, { config, environments }: ViteDevServer): boolean {
  const files = path.startsWith(OUTSIDE)
    ? [resolve('/', path.slice(OUTSIDE.length))]
    : [join(config.root, path), join(config.publicDir, path)];
  return files.some(file => {
    const real = realPathOf(file);
    return real !== undefined && !isFileLoadingAllowed(environments.client.config, normalizePath(real));
  });
}

function realPathOf(file: string): string | undefined {
  try {
    return realpathSync(file);
  } catch {
    return undefined;
  }
}

function decoded(path: string): string {
  try {
    return decodeURI(path);
  } catch {
    return path;
  }
}
