/** `npm run dev`: the sample world, the local world and the client, all reloading on save, for this machine only. */
import { watch } from 'node:fs';
import { createServer as createHouse } from 'node:http';
import { listen, tryAddress } from '@server/http/listen';
import { DEVELOPMENT_SETTINGS } from '@server/settings';
import { createServer } from 'vite';
import { doorkeeper } from '../develop/doorkeeper';
import { rebuildContent } from '../develop/rebuildContent';
import { WorldProcess } from '../develop/WorldProcess';
import { giveUpOver } from '../processes';
import { inProject, ROOT } from '../project';

/** An editor saves in several steps, and a branch switch in hundreds. */
const SETTLE_MS = 150;

/**
 * With || an empty PORT counts as unset too.
 */
const port = Number(process.env.PORT || 8080);
const { host } = DEVELOPMENT_SETTINGS;

// Tried before the content is built, so that a taken port is reported at once and not after the
// wait.
await tryAddress(port, host).catch(giveUpOver);
await rebuildContent();

const world = await WorldProcess.start();
const toWorld = { target: world.url, ws: true };
/**
 * One HTTP server carries the pages and the web sockets. In middleware mode Vite opens no port
 * itself, so its handler is attached below, and listening begins only when world and client are
 * ready.
 */
const house = createHouse();
const client = await createServer({
  root: ROOT,
  clearScreen: false,
  server: {
    middlewareMode: { server: house },
    ws: { server: house },
    port,
    proxy: { '^/(gate/|client/launch|socket|env\\.json)': toWorld },
    watch: { ignored: ['**/{build/{cache,last*},content,data,dist}/**'] },
  },
});
house.on('request', client.middlewares);
await listen(doorkeeper(house), port, host).catch(giveUpOver);
const address = `http://${host}:${port}/`;
console.log(`\nVantreth is at ${address}\nIts art is at  ${address}gallery.html\n`);

onSave(['content', 'src/net/schema', 'src/config', 'src/core/const'], async () => {
  const changed = await rebuildContent();
  // The world restarts before the page reloads, so the page finds the new one.
  if (changed.some(path => path.startsWith('cfg/'))) await world.restart();
  if (changed.length > 0) client.ws.send({ type: 'full-reload' });
});
onSave(['server', 'src/generated', 'src/config', 'src/core/const'], () => world.restart());

for (const signal of ['SIGINT', 'SIGTERM']) {
  // Caught once only: a second Ctrl+C no longer lands here while the world is still stopping.
  process.once(signal, () => world.stop().then(() => process.exit()));
}

/** Runs `work` after files in the folders were saved; never twice at once. */
function onSave(folders: string[], work: () => Promise<void>): void {
  let timer: NodeJS.Timeout | undefined;
  // Each run is chained to the one before. Errors are caught within the chain, since a rejected
  // promise would skip all later runs.
  let running = Promise.resolve();
  const queue = () => {
    running = running.then(work).catch(console.error);
  };
  for (const folder of folders) {
    watch(inProject(folder), { recursive: true }, () => {
      // One timer serves all folders of a call, and each event starts the wait anew, so work
      // begins 150 ms after the last one.
      clearTimeout(timer);
      timer = setTimeout(queue, SETTLE_MS);
    });
  }
}
