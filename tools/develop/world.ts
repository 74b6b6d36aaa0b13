/** What a `WorldProcess` runs. Only the development server talks to it, so it believes every platform. */
import { runWorld } from '@server/runWorld';
import { giveUpOver } from '../processes';
import { DATA_FILE } from '../project';

const { url } = await runWorld({
  port: Number(process.env.PORT),
  dataFile: DATA_FILE,
  settings: { trustsPlatforms: true, creditsOrders: true },
}).catch(giveUpOver);
// It may have been stopped before it could hear of that.
if (!process.connected) process.exit();
process.send!(url);
