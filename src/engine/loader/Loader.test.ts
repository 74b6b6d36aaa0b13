/*
 * Runs the engine's one shared `loader` against files served from memory, and against a
 * `host.read` that never answers. A test starts loads, lets urgency, silence, releases or sweeps
 * act on them, and compares what came back with the addresses asked for or the paths still loaded.
 * The loader outlives each test, so entries and settings are reset in between, and a test must let
 * go of what it holds.
 */
import { createCanvas } from '@napi-rs/canvas';
import { chainSkeleton, kitAtlas, serveFiles } from '@test/support/engineFiles';
import { beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import {
  createView,
  host,
  Image,
  loadDescriptionPack,
  loader,
  loadPicture,
  Skeleton,
  setAtlasMap,
} from '../index';

const view = { requires: ['dot.png'], root: { type: 'Image', props: { skin: 'dot.png' } } };
let asked: string[];

beforeEach(() => {
  // `release` only marks a file that still has a holder, so an image left undestroyed would carry
  // its entry into the next test.
  for (const path of loader.paths) loader.release(path);
  Object.assign(loader, { retryDelay: 0, maxLoads: 10, timeout: 10_000, baseUrl: '', versions: {} });
  asked = serveFiles({
    ...kitAtlas(),
    'a.sk': chainSkeleton(1),
    'b.sk': chainSkeleton(2),
    'view.json': view,
    'pack.json': { 'packed.json': view },
    'cdn/notes-1a.json': [1],
  });
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

describe('loading', () => {
  it('brings the pictures of a view with it, also after they were released', async () => {
    for (let round = 0; round < 2; round++) {
      const image = (await createView('view.scene'))!;
      expect([image.width, image.height]).toEqual([20, 10]);
      image.destroy();
      loader.releaseUnused();
      expect(loader.has('dot.png')).toBe(false);
    }
    // `releaseUnused` passes over kinds without a `close`, so the description stays loaded and
    // only the picture has to come again.
    expect(asked.filter(url => url === 'view.json')).toHaveLength(1);
  });

  it('reads packed descriptions from their pack', async () => {
    await loadDescriptionPack('pack.json');
    // The pack was supplied under `packed.json`, the file behind this path; `#bytesOf` turns it
    // back into JSON bytes, so it is opened like a fetched one.
    expect(await loader.load('packed.scene')).toBeDefined();
    expect(asked).not.toContain('packed.json');
  });

  it('fetches a file once for all, under its base address and version', async () => {
    Object.assign(loader, { baseUrl: 'cdn/', versions: { 'notes.json': 'notes-1a.json' } });
    expect(await Promise.all([loader.load('notes.json'), loader.load('notes.json')])).toEqual([[1], [1]]);
    expect(asked).toEqual(['cdn/notes-1a.json']);
  });

  it('asks again for a text that broke off unnoticed', async () => {
    // Cut off here, the text makes `JSON.parse` throw a `SyntaxError`, upon which `#open` reads
    // again. The mock answers just once, so the second reading gets the served file.
    vi.spyOn(host, 'read').mockResolvedValueOnce(new TextEncoder().encode('{"requires":').buffer);
    expect(await loader.load('view.json')).toEqual(view);
  });

  it('takes urgent files first and leaves out cancelled ones', async () => {
    loader.maxLoads = 1;
    const wishes = Object.entries({ 'view.json': 4, 'pack.json': 4, 'a.sk': 1, 'kit.png': 0 });
    const loads = wishes.map(([path, priority]) => loader.load(path, { priority }));
    loader.cancel('a.sk');
    // The third wish is `a.sk`. `cancel` settles its job with nothing; otherwise this would wait
    // for ever.
    expect((await Promise.all(loads))[2]).toBeUndefined();
    expect(asked).toEqual(['kit.png', 'view.json', 'pack.json']);
  });

  describe('from a server that does not answer', () => {
    let pieces: (() => void)[];
    let caches: (RequestCache | undefined)[];
    const requests = () => pieces.length;
    const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

    beforeEach(() => {
      vi.useFakeTimers();
      onTestFinished(() => void vi.useRealTimers());
      [pieces, caches] = [[], []];
      vi.spyOn(host, 'read').mockImplementation((_, signal, onPiece, cache) => {
        pieces.push(onPiece!);
        caches.push(cache);
        return new Promise((_, fail) => signal?.addEventListener('abort', fail));
      });
    });

    it('asks again after ever longer, past the cache, and gives up after two minutes, with full progress and nothing', async () => {
      const onProgress = vi.fn();
      const load = loader.load('view.scene', { onProgress });
      // Ten looks to a timeout of 10,000 ms make one look a second, and patience grows with each
      // loss: 10, 15, 20, 25, 30 and 30. Requests start at 0, 10, 25, 45, 70 and 100 seconds, and
      // the sixth is lost at 130.
      await pass(50_000);
      expect(requests()).toBe(4);
      await pass(81_000);
      expect([await load, requests()]).toEqual([undefined, 6]);
      expect(caches).toEqual([undefined, ...Array(5).fill('reload')]);
      expect(onProgress).toHaveBeenLastCalledWith(1);
    });

    it('waits for slow files, however long they take, and for those behind them, but not for one that was asked for before', async () => {
      void loader.loadAll(['lost.json', 'slow.json', 'behind.json']);
      for (let times = 0; times < 5; times++) {
        await pass(9000);
        pieces[1]();
      }
      // `lost.json` is first in the queue, so pieces of the file behind it don't help it, and it
      // is lost after 10 seconds. Its second request joins the end, where each piece of
      // `slow.json` resets its silence, too.
      expect(requests()).toBe(3 + 1);
      await pass(11_000);
      // The last piece came at 45 seconds; `behind.json` still has its first patience of ten looks
      // and is lost at 55.
      expect(requests()).toBe(3 + 1 + 1);
      await pass(20_000);
      // The second request for `lost.json` lasts 15 looks, until 60, and the second for
      // `behind.json` from 55 to 70. `slow.json` has begun to come, which is worth 30 looks, until
      // 75.
      expect(requests()).toBe(3 + 1 + 1 + 3);
      // Requests left open would stay in the shared list of waits, and the watch is started only
      // when a first one enters an empty list.
      for (const path of ['lost.json', 'slow.json', 'behind.json']) loader.cancel(path);
    });
  });
});

describe('code', () => {
  it('is imported once all its files have come from beside the page; after a failure the cache may have lost those that had', async () => {
    const code = { files: ['js/shop.js', 'js/shared.js'], import: vi.fn(async () => 'the shop') };
    const load = () => loader.loadCode('shop', code);
    loader.baseUrl = 'cdn/';
    serveFiles({ 'js/shop.js': {} });
    expect([await load(), code.import.mock.calls.length]).toEqual([undefined, 0]);
    asked = serveFiles({ 'js/shop.js': {}, 'js/shared.js': {} });
    expect(await Promise.all([load(), load()])).toEqual(['the shop', 'the shop']);
    expect(asked).toEqual(code.files);
  });

  it('that the browser waits for in vain is fetched anew, and needs a new page within a minute', async () => {
    vi.useFakeTimers();
    onTestFinished(() => void vi.useRealTimers());
    const onDeadEnd = vi.fn();
    Object.assign(loader, { onDeadEnd });
    onTestFinished(() => void Object.assign(loader, { onDeadEnd: undefined }));
    asked = serveFiles({ 'js/mail.js': {} });
    void loader.loadCode('mail', { files: ['js/mail.js'], import: () => new Promise(() => {}) });
    await vi.advanceTimersByTimeAsync(60_000);
    expect([asked.length, onDeadEnd.mock.calls.length]).toEqual([2, 1]);
  });
});

describe('releasing', () => {
  it('waits for the last image that shows a picture', async () => {
    await loader.load('dot.png', { group: 'login' });
    const [first, second] = [new Image(), new Image()];
    first.skin = second.skin = 'dot.png';
    // Two images hold the picture, so this only marks it. The count falls to 1 with `destroy` and
    // to 0 with the empty skin, whereupon `letGo` drops it.
    loader.releaseGroup('login');
    first.destroy();
    expect(second.texture?.destroyed).toBe(false);
    second.skin = '';
    expect(loader.paths).toEqual([]);
  });

  it('keeps a shown skeleton, and an atlas that another skeleton shares', async () => {
    await loader.loadAll(['a.sk', 'b.sk'], { group: 'battle' });
    const shown = new Skeleton();
    shown.url = 'b.sk';
    loader.releaseGroup('battle');
    expect(loader.paths).toEqual(['kit.atlas', 'b.sk']);
    shown.destroy();
    expect(loader.paths).toEqual([]);
  });

  it('does not paint a late picture on an image that was given another', async () => {
    const image = new Image();
    image.skin = 'dot.png';
    image.skin = '';
    await loader.load('dot.png');
    // Gives whatever the image still does with the late picture a turn to run before the check.
    await new Promise(resolve => setTimeout(resolve));
    expect(image.texture).toBeUndefined();
  });
});

describe('memory', () => {
  const picture = (width: number, height: number) => createCanvas(width, height).toBuffer('image/png');
  const sweep = (times: number) => {
    for (let count = 0; count < times; count++) loader.sweep();
    return loader.paths.sort();
  };

  it('sweeps away what is neither shown nor kept: beyond its allowance the oldest at once, the rest in time', async () => {
    // At four bytes a pixel this is 6.25 million bytes: two fit into the allowance of 12 MiB, a
    // third does not.
    const sixMegabytes = picture(1250, 1250);
    const names = ['shown.png', 'kept.png', 'old.png', 'newer.png', 'newest.png'];
    serveFiles(Object.fromEntries(names.map(name => [name, sixMegabytes])));
    await loader.loadAll(names.slice(0, 3));
    const image = Object.assign(new Image(), { skin: 'shown.png' });
    loader.keep('kept.png');
    sweep(3);
    await loader.load('newer.png');
    await loader.load('newest.png');

    // `old.png` has already been idle for three sweeps, so it is weighed last, brings the sum to
    // 18.75 million bytes and goes. The shown and the kept picture are not weighed at all.
    expect(sweep(2)).toEqual(['kept.png', 'newer.png', 'newest.png', 'shown.png']);
    expect(sweep(20)).toEqual(['kept.png', 'shown.png']);
    image.destroy();
    expect(sweep(20)).toEqual(['kept.png']);
  });

  it('spares what has not been shown yet while a file is on its way, which may be the last of its window', async () => {
    await loader.load('dot.png');
    const slow = loader.load('a.sk');
    // These sweeps run without a pause, so `a.sk` can't arrive between them. Were the atlas not
    // spared, the sixteenth would drop it.
    expect(sweep(20)).toEqual(['kit.atlas']);
    await slow;
    expect(sweep(20)).toEqual([]);
  });

  it('gives an upright phone the middle of a backdrop, in the place that it has in the whole', async () => {
    serveFiles({ 'sky-upright.png': picture(90, 20) });
    setAtlasMap({ atlases: {}, densities: {}, backdrops: { 'sky.png': 240 } }, { staysUpright: true });
    await loadPicture('sky.png');
    const image = Object.assign(new Image(), { skin: 'sky.png' });
    // The middle 90 of 240 begin at (240 - 90) / 2 = 75.
    expect([image.width, image.visualBounds]).toEqual([240, { minX: 75, maxX: 165, minY: 0, maxY: 20 }]);
    image.destroy();
  });
});
