/*
 * Plays a line that fails and recovers, to see when `keepAsking` tries again and for whom.
 * Requests stay open until `answer` settles them by path, while `clock` moves the engine's timers
 * by hand, so a test decides the order of both. Which paths have an open request tells what has
 * been asked for.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { MissingFile } from '../host/refusal';
import { clock, host, keepAsking, loader } from '../index';

/**
 * Any error but `MissingFile` counts in `loader.failures`, by which `keepAsking` knows that the
 * line was at fault.
 */
const offline = new Error('offline');
const EMPTY = new TextEncoder().encode('{}').buffer;

/** Answers the requests under way; none is answered before. */
const answers = new Map<string, (outcome: ArrayBuffer | Error) => void>();

beforeEach(() => {
  // The first failure is then final, with no delay and no second request in between.
  loader.retries = 0;
  host.read = path =>
    new Promise((come, fail) => {
      answers.set(path, outcome => (outcome instanceof Error ? fail(outcome) : come(outcome)));
    });
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

/** Who asks for a file, and shows it unless he has another wish by then. */
class Viewer {
  path = '';
  shown: unknown;

  want(path: string): this {
    this.path = path;
    void keepAsking(this, {
      load: () => loader.load(path),
      isWanted: () => this.path === path,
      show: resource => {
        this.shown = resource;
      },
    });
    return this;
  }
}

async function answer(path: string, outcome: ArrayBuffer | Error): Promise<void> {
  await vi.waitFor(() => expect(answers.has(path)).toBe(true));
  answers.get(path)!(outcome);
  answers.delete(path);
  // Lets the loader and `keepAsking` deal with the outcome before the test goes on.
  await new Promise(resolve => setTimeout(resolve));
}

test('a file that is no longer wanted takes the place of none that is, however late it fails', async () => {
  const viewer = new Viewer().want('old.json').want('new.json');
  await answer('new.json', offline);
  // What is lacking is noted by owner, so noting this failure would overwrite the wish for
  // `new.json`.
  await answer('old.json', offline);
  clock.pass(loader.comeback);
  await answer('new.json', EMPTY);
  expect(viewer.shown).toEqual({});
});

test('once the server answers, if only that it has no such file, all ask at once', async () => {
  const [, viewer] = ['gone.json', 'there.json'].map(path => new Viewer().want(path));
  await answer('gone.json', offline);
  await answer('there.json', offline);
  clock.pass(loader.comeback);
  // One wish is tried at a time. This answer leaves `loader.failures` as it was, which counts as
  // the server answering, so `there.json` is asked for without the clock moving.
  await answer('gone.json', new MissingFile());
  await answer('there.json', EMPTY);
  expect(viewer.shown).toEqual({});
  clock.pass(loader.comeback * 2);
  expect([...answers]).toEqual([]);
});

test('what never comes is asked for ever more rarely, which holds up nothing that has only just got lost', async () => {
  const blocked = new Viewer().want('blocked.json');
  await answer('blocked.json', offline);
  // The pause doubles from 3 seconds, and 96 is capped at `longestComeback`, 60.
  for (const seconds of [3, 6, 12, 24, 48, 60, 60]) {
    clock.pass(seconds * 1000 - 100);
    expect([...answers]).toEqual([]);
    clock.pass(100);
    await answer('blocked.json', offline);
  }
  const viewer = new Viewer().want('lost.json');
  await answer('lost.json', offline);
  clock.pass(loader.comeback / 2);
  // Somebody else wants it, too.
  new Viewer().want('blocked.json');
  await answer('blocked.json', offline);
  // Both `lost.json` and the newcomer's wish are due at this tick, and the one noted first is
  // tried. Its success also brings forward the first viewer's wish, which had 57 seconds left.
  clock.pass(loader.comeback / 2);
  await answer('lost.json', EMPTY);
  await answer('blocked.json', EMPTY);
  expect([viewer.shown, blocked.shown]).toEqual([{}, {}]);
});
