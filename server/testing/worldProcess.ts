/** A world in a process of its own, for tests that kill it. Its argument is the data file; it reports its address. */
import { startWorld } from '../startWorld';
import { TEST_TIME } from './testTime';
import { ticketFor } from './ticketFor';

const { world, url } = await startWorld({
  port: 0,
  dataFile: process.argv[2],
  realTime: () => TEST_TIME,
});
const tickets = { new: ticketFor(world, 'new'), lv30: ticketFor(world, 'lv30') };
process.send?.({ url, connectKey: world.settings.connectKey, tickets });
process.on('disconnect', () => process.exit());
