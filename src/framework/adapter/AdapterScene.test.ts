/*
 * Checks the size that `AdapterScene` gives its scene for various windows. `resizeWindow` fakes
 * the window's size and refits the shared stage; `openScene` then adds a scene whose script fits
 * it on waking. Later resizes are fitted through a timer, so the clock has to run before their
 * result shows.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { clock, host, Scene, stage } from '@/engine';
import { AdapterScene } from './AdapterScene';

stage.becomeStage();
vi.spyOn(console, 'log').mockImplementation(() => {});
afterEach(() => stage.removeChildren());

function resizeWindow(width: number, height: number): void {
  vi.spyOn(host, 'windowSize', 'get').mockReturnValue({ width, height });
  stage.fit();
}

function openScene(props = {}): Scene {
  const scene = new Scene();
  scene.addScript(new AdapterScene(), props);
  return stage.addChild(scene);
}

// A wide window of 1920 by 1080 has the ratio 0.5625, and 1278 / 0.5625 = 2272. At 4000 by 1000
// the width would be 5112, so the limit applies; a `widest` of 0 means the default limit.
test.each([
  { window: [0, 0], widest: 0, scene: [720, 1278], mode: 'fixedwidth' },
  { window: [1920, 1080], widest: 0, scene: [2272, 1278], mode: 'fixedheight' },
  { window: [1080, 2340], widest: 0, scene: [720, 1560], mode: 'fixedwidth' },
  { window: [360, 639], widest: 0, scene: [720, 1278], mode: 'fixedwidth' },
  { window: [4000, 1000], widest: 0, scene: [3000, 1278], mode: 'fixedheight' },
  { window: [4000, 1000], widest: 2400, scene: [2400, 1278], mode: 'fixedheight' },
])('a window of $window gives a scene of $scene', ({ window: [width, height], widest, scene, mode }) => {
  resizeWindow(width, height);
  const fitted = openScene({ adapterMaxWidth: widest });
  expect([fitted.width, fitted.height]).toEqual(scene);
  expect(stage.scaleMode).toBe(mode);
});

test('several resizes in one frame give one fit, to the last size', () => {
  resizeWindow(720, 1278);
  const scene = openScene();
  const resized = vi.fn();
  // Listens after the scene has opened, so the first fit is not counted.
  scene.on('resize', resized);

  for (const width of [900, 1400, 1920]) resizeWindow(width, 1080);
  clock.pass(100);
  expect(resized).toHaveBeenCalledOnce();
  expect([scene.width, scene.height]).toEqual([2272, 1278]);
});
