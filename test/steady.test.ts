/** A test that passes passes again, also beside others: nothing in a game hangs on how busy the machine is. */
import { seededRandom } from '@server/kit/random';
import { dealLuck } from '@server/testing/luck';
import { expect, onTestFinished, test } from 'vitest';
import { clock, loader } from '@/engine';
import { openGame } from './support/game';
import { Monkey } from './support/Monkey';

const TAPS = 30;
let played: string[] | undefined;

/** Takes half of the process's time. */
function keepBusy(): void {
  const work = setInterval(() => {
    for (const end = performance.now() + 4; performance.now() < end; );
  }, 8);
  onTestFinished(() => clearInterval(work));
}

test.each(['an idle', 'a busy'])(
  'the same taps lead to the same frames and the same luck on %s machine',
  async machine => {
    if (machine === 'a busy') keepBusy();
    for (const path of loader.paths) loader.release(path);
    dealLuck('steady');
    const game = await openGame('rich', { inStory: true });
    const monkey = new Monkey(game, seededRandom('steady'));
    const start = clock.frame;
    const steps: string[] = [];
    for (let tap = 0; tap < TAPS; tap++) {
      await monkey.tap();
      await game.pass(600, 200);
      steps.push(`${clock.frame - start} ${monkey.trail.at(-1)} ${Math.random()}`);
    }
    played ??= steps;
    expect(steps).toEqual(played);
  },
);
