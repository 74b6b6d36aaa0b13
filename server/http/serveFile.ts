import { createReadStream } from 'node:fs';
import { readFile, realpath, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, sep } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { pathOf } from './requests';

const pack = promisify(gzip);

const TEXT_TYPES: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.txt': 'text/plain',
  '.svg': 'image/svg+xml',
  '.json': 'application/json',
  '.prefab': 'application/json',
  '.atlas': 'application/json',
  '.sk': 'application/json',
};
const PACKED_TYPES: Record<string, string> = {
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.mp3': 'audio/mpeg',
  '.wav': 'audio/wav',
  '.woff2': 'font/woff2',
  '.zip': 'application/zip',
};

/** A name that changes with its content, like "main-3fa81c02.js" or "bag.3fa81c02.png". */
const HASHED_NAME = /[.-][0-9a-f]{8,}\.\w+$/;

/** Answers a request with a file below the first of the folders that has it, or with 404. */
export async function serveFile(
  folders: string[],
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  if (request.method !== 'GET' && request.method !== 'HEAD') {
    response.writeHead(405, { Allow: 'GET, HEAD' }).end();
    return;
  }
  const path = pathOf(request);
  const file = (await Promise.all(folders.map(folder => fileIn(folder, path)))).find(Boolean);
  const found = file ? await stat(file).catch(() => undefined) : undefined;
  if (!file || !found?.isFile()) {
    response.writeHead(404).end();
    return;
  }

  const tag = `W/"${found.size}-${found.mtimeMs}"`;
  const textType = TEXT_TYPES[extname(file)];
  const headers = {
    'Content-Type': textType
      ? `${textType}; charset=utf-8`
      : (PACKED_TYPES[extname(file)] ?? 'application/octet-stream'),
    'Cache-Control': cacheRule(file),
    'X-Content-Type-Options': 'nosniff',
    ETag: tag,
    Vary: 'Accept-Encoding',
  };
  if (request.headers['if-none-match'] === tag) {
    response.writeHead(304, headers).end();
    return;
  }

  // Packed as a whole, since only by its length does every browser notice an answer that breaks off.
  const packs = textType && request.headers['accept-encoding']?.includes('gzip');
  const packed = packs ? await pack(await readFile(file)) : undefined;
  response.writeHead(200, {
    ...headers,
    ...(packed && { 'Content-Encoding': 'gzip' }),
    'Content-Length': packed?.length ?? found.size,
  });
  if (packed || request.method === 'HEAD') response.end(packed);
  else await pipeline(createReadStream(file), response);
}

/** None for a path that leaves the folder, be it by a symbolic link, or that names something hidden. */
async function fileIn(folder: string, path: string): Promise<string | undefined> {
  try {
    const names = decodeURIComponent(path.endsWith('/') ? `${path}index.html` : path).split(/[/\\]/);
    if (names.some(name => name.startsWith('.'))) return undefined;
    const file = await realpath(join(folder, ...names));
    return file.startsWith((await realpath(folder)) + sep) ? file : undefined;
  } catch {
    return undefined;
  }
}

function cacheRule(file: string): string {
  // These two name all other files, so a stale one would load a stale game.
  if (/(\.html|version\.json)$/.test(file)) return 'no-store';
  return HASHED_NAME.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache';
}
