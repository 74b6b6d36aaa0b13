/** `npm start`: builds what has changed in the game, and plays it as it is published. */
import { tryAddress } from '@server/http/listen';
import { Store } from '@server/kit/Store';
import { isPrivate, readSettings } from '@server/settings';
import { giveUpOver, runTask } from '../processes';
import { DATA_FILE, DIST, LAST_DIST } from '../project';
import { isDistCurrent } from '../publish/dist';

await play().catch(giveUpOver);

async function play(): Promise<void> {
  const port = Number(process.env.PORT || 8080);
  const { host } = readSettings();

  await tryAddress(port, host);
  // Held meanwhile, so that whoever starts the game again is told at once that its accounts are in use.
  const accounts = new Store(DATA_FILE);
  // The log of an open file would outlive a build that is broken off, and empty a copy that is put in its place.
  accounts.rest();
  while (!isDistCurrent()) {
    console.log('Building the game; the first time takes a minute or two…');
    await runTask('build');
  }
  accounts.close();
  // Its code needs the messages that the build generates.
  const { runWorld } = await import('@server/runWorld');
  const { url } = await runWorld({
    port,
    dataFile: DATA_FILE,
    staticFolders: [DIST, LAST_DIST],
    settings: { creditsOrders: isPrivate(host) },
  });
  console.log(`\nVantreth is at ${url.replace(/0\.0\.0\.0|\[::]/, 'localhost')}/`);
}
