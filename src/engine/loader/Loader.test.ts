import { chainSkeleton, kitAtlas, serveFiles } from '@test/support/engineFiles';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { createView, host, Image, loadDescriptionPack, loader, Skeleton } from '../index';

const view = { requires: ['dot.png'], root: { type: 'Image', props: { skin: 'dot.png' } } };
let asked: string[];

beforeEach(() => {
  for (const path of loader.paths) loader.release(path);
  Object.assign(loader, { retryDelay: 0, maxLoads: 10, timeout: 30_000, baseUrl: '', versions: {} });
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
    expect(asked.filter(url => url === 'view.json')).toHaveLength(1);
  });

  it('reads packed descriptions from their pack', async () => {
    await loadDescriptionPack('pack.json');
    expect(await loader.load('packed.scene')).toBeDefined();
    expect(asked).not.toContain('packed.json');
  });

  it('fetches a file once for all, under its base address and version', async () => {
    Object.assign(loader, { baseUrl: 'cdn/', versions: { 'notes.json': 'notes-1a.json' } });
    expect(await Promise.all([loader.load('notes.json'), loader.load('notes.json')])).toEqual([[1], [1]]);
    expect(asked).toEqual(['cdn/notes-1a.json']);
  });

  it('takes urgent files first and leaves out cancelled ones', async () => {
    loader.maxLoads = 1;
    const wishes = Object.entries({ 'view.json': 4, 'pack.json': 4, 'a.sk': 1, 'kit.png': 0 });
    const loads = wishes.map(([path, priority]) => loader.load(path, { priority }));
    loader.cancel('a.sk');
    expect((await Promise.all(loads))[2]).toBeUndefined();
    expect(asked).toEqual(['view.json', 'kit.png', 'pack.json']);
  });

  it('gives up a silent server after three repeats, with full progress and nothing', async () => {
    loader.timeout = 1;
    const read = vi
      .spyOn(host, 'read')
      .mockImplementation((_, signal) => new Promise((_, fail) => signal?.addEventListener('abort', fail)));
    const onProgress = vi.fn();
    expect(await loader.load('view.scene', { onProgress })).toBeUndefined();
    expect(read).toHaveBeenCalledTimes(4);
    expect(onProgress).toHaveBeenLastCalledWith(1);
  });
});

describe('releasing', () => {
  it('waits for the last image that shows a picture', async () => {
    await loader.load('dot.png', { group: 'login' });
    const [first, second] = [new Image(), new Image()];
    first.skin = second.skin = 'dot.png';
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
    await new Promise(resolve => setTimeout(resolve));
    expect(image.texture).toBeUndefined();
  });
});
