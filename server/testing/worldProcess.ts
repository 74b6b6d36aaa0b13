/** A world in a process of its own, for tests that kill it. Its argument is the data file; it reports its address. */
import { startWorld } from '../startWorld';
import { ticketFor } from './ticketFor';

const { world, url } = await startWorld({ port: 0, dataFile: process.argv[2] });
process.send?.({ url, connectKey: world.settings.connectKey, ticket: ticketFor(world, 'new') });
process.on('disconnect', () => process.exit());
