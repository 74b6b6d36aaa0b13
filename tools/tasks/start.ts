/** `npm start`: builds what has changed in the game, and plays it as it is published. */
import { tryAddress } from '@server/http/listen';
import { isPrivate, readSettings } from '@server/settings';
import { giveUpOver, runTask } from '../processes';
import { DATA_FILE, DIST } from '../project';
import { isDistCurrent } from '../publish/dist';

const port = Number(process.env.PORT || 8080);
const { host } = readSettings();

await tryAddress(port, host).catch(giveUpOver);
if (!isDistCurrent()) {
  console.log('Building the game; the first time takes a minute or two…');
  await runTask('build');
}
// Its code needs the messages that the build generates.
const { runWorld } = await import('@server/runWorld');
const { url } = await runWorld({
  port,
  dataFile: DATA_FILE,
  staticFolders: [DIST],
  settings: { creditsOrders: isPrivate(host) },
}).catch(giveUpOver);
console.log(`\nVantreth is at ${url.replace(/0\.0\.0\.0|\[::]/, 'localhost')}/`);
