/*
 * Plays small skeletons on a stage and checks their bounds and the "cue" and "end" events they
 * send. Files are served by the test support and time moves only by `clock.pass`, so each test
 * decides whether a file or the time comes first.
 */
import { chainSkeleton, kitAtlas, serveFiles } from '@test/support/engineFiles';
import { beforeEach, expect, it, vi } from 'vitest';
import { Box, clock, loader, Skeleton } from '../index';

let skeleton: Skeleton;
let heard: string[];

async function show(url: string): Promise<void> {
  skeleton.url = url;
  await loader.load(url);
  // A real timer lets promise callbacks that are still waiting run first.
  await new Promise(resolve => setTimeout(resolve));
}

beforeEach(() => {
  serveFiles({ ...kitAtlas(), 'chain.sk': chainSkeleton(2), 'late.sk': chainSkeleton(2) });
  loader.retries = 0;
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const root = new Box();
  root.becomeStage();
  skeleton = root.addChild(new Skeleton());
  heard = [];
  for (const type of ['cue', 'end']) skeleton.on(type, event => heard.push(`${type} ${event.data}`));
  // Vitest runs the returned function after each test.
  return () => root.destroy();
});

it('moves its pictures with their bones and stays in the last pose', async () => {
  await show('chain.sk');
  expect(skeleton.contentBounds).toMatchObject({ x: 20, y: -5, width: 50, height: 10 });
  skeleton.play('swing', false);
  clock.pass(1500);
  const { x, y, width, height } = skeleton.contentBounds;
  expect([x, y, width, height].map(Math.round)).toEqual([20, -10, 20, 45]);
  expect(heard).toEqual(['cue hit', 'end swing']);
});

it('loops without an end, at its rate, and is not set back by asking again', async () => {
  await show('chain.sk');
  skeleton.rate = 2;
  // Fourteen steps of 100 ms at double rate play 2800 ms of the action. Asking again each time
  // must neither restart it nor bring an "end".
  for (let step = 0; step < 14; step++) {
    skeleton.play('swing');
    clock.pass(100);
  }
  expect(heard).toEqual(['cue hit', 'cue hit', 'cue hit']);
});

it('waits with a play for a file on its way', async () => {
  const loaded = show('late.sk');
  skeleton.play('swing', false);
  // This time passes before the file is there and must not count, or the 900 ms after loading
  // would also bring the "end".
  clock.pass(2000);
  await loaded;
  clock.pass(900);
  expect(heard).toEqual(['cue hit']);
});

it.each([
  ['its action', 'chain.sk'],
  ['its file', 'nowhere.sk'],
])('reports the end of a play although %s is missing', async (_, url) => {
  // The play is asked for before there is a file, so its end can be reported only once loading has
  // settled.
  skeleton.play('dance', false);
  await show(url);
  clock.pass(100);
  expect(heard).toEqual(['end dance']);
});

it('ends while hidden, but neither paused nor stopped', async () => {
  await show('chain.sk');
  skeleton.visible = false;
  skeleton.play('swing', false);
  skeleton.pause();
  clock.pass(1100);
  expect(heard).toEqual([]);
  skeleton.resume();
  clock.pass(1100);
  skeleton.play('swing', false);
  skeleton.stop();
  // Resuming brings back a paused play but not a stopped one, so the list below holds the events
  // of the first play alone.
  skeleton.resume();
  clock.pass(1100);
  expect(heard).toEqual(['cue hit', 'end swing']);
});
