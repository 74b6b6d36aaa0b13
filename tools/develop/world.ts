/** What a `WorldProcess` runs. Only the development server talks to it, so it always listens on loopback. */
import { isPrivate, readSettings } from '@server/settings';
import { startWorld } from '@server/startWorld';
import { giveUpOver } from '../processes';
import { DATA_FILE } from '../project';

const isAlone = isPrivate(readSettings().host);
const { url } = await startWorld({
  port: Number(process.env.PORT),
  dataFile: DATA_FILE,
  settings: { host: '127.0.0.1', trustsPlatforms: isAlone, creditsOrders: isAlone },
}).catch(giveUpOver);
process.send?.(url);
process.on('disconnect', () => process.exit());
