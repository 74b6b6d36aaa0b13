/**
 * A process that pays coin after coin in the world of the given file, and prints a dot for each reply.
 * Then it is killed at the worst moment: between storing the purse and storing the till.
 */
import { writeSync } from 'node:fs';
import { msgBag } from '@/generated/messages';
import { World } from '../World';
import { purseFeature } from './purse';
import { TestClient } from './TestClient';

const WHOLE_PAYMENTS = 100;

const world = await World.open({ dataFile: process.argv[2], features: [purseFeature] });
const client = await TestClient.enter(world);
for (let paid = 0; paid < WHOLE_PAYMENTS; paid++) {
  await client.ask(msgBag.CSBagGift, { num: 1 });
  writeSync(1, '.');
}

const setState = world.store.setState.bind(world.store);
world.store.setState = (...state) => {
  setState(...state);
  process.kill(process.pid, 'SIGKILL');
};
await client.ask(msgBag.CSBagGift, { num: 1 });
