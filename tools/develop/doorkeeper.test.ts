import { mkdtempSync, realpathSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createServer } from 'vite';
import { afterAll, expect, test } from 'vitest';
import { doorkeeper } from './doorkeeper';

const root = mkdtempSync(join(realpathSync(tmpdir()), 'page-'));
for (const name of ['index.html', 'open.txt', 'shut.key']) writeFileSync(join(root, name), name);
symlinkSync('open.txt', join(root, 'near.txt'));
symlinkSync('shut.key', join(root, 'near key.txt'));
symlinkSync(import.meta.filename, join(root, 'far.txt'));
const server = await createServer({
  root,
  configFile: false,
  logLevel: 'silent',
  plugins: [doorkeeper()],
  server: { port: 0, host: '127.0.0.1', fs: { allow: [root], deny: ['*.key'] } },
});
await server.listen();
afterAll(async () => {
  await server.close();
  rmSync(root, { recursive: true });
});

test.each([
  ['/near.txt', 'none', 200],
  ['/near%20key.txt', 'none', 403],
  ['/far.txt', 'none', 403],
  [`/@fs${root}/far.txt`, 'none', 403],
  ['/__open-in-editor?file=open.txt', 'same-origin', 403],
  ['/?as=rich', 'none', 200],
  ['/?as=rich&open=1', 'cross-site', 403],
  ['/?open=1?&as=rich', 'cross-site', 403],
  ['/?open=1', 'cross-site', 200],
])('%s that comes from a site "%s" answers %i', async (path, site, status) => {
  const { port } = server.httpServer!.address() as { port: number };
  const headers = { 'Sec-Fetch-Site': site };
  expect((await fetch(`http://127.0.0.1:${port}${path}`, { headers })).status).toBe(status);
});
