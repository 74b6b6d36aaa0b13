/** A world in a process of its own, for tests that kill it. Its argument is the data file; it reports its address. */
import { runWorld } from '../runWorld';
import { TEST_TIME } from './testTime';
import { ticketFor } from './ticketFor';

const { world, url } = await runWorld({
  port: 0,
  dataFile: process.argv[2],
  realTime: () => TEST_TIME,
});
const tickets = { new: ticketFor(world, 'new'), lv30: ticketFor(world, 'lv30') };
process.send?.({ url, connectKey: world.settings.connectKey, tickets });
