/** `npm run serve`: the production build, played against the local world. */
import { existsSync } from 'node:fs';
import { startWorld } from '@server/startWorld';
import { giveUpOver, runTask } from '../processes';
import { DATA_FILE, DIST } from '../project';

if (!existsSync(DIST)) await runTask('build');
const { url } = await startWorld({
  port: Number(process.env.PORT || 8080),
  dataFile: DATA_FILE,
  staticFolders: [DIST],
}).catch(giveUpOver);
console.log(`Vantreth is at ${url}/`);
