import { CanvasRenderer, Ticker } from 'pixi.js';
import { host } from '@/engine';

/** Does all of a frame's work but the painting itself, which would drown any difference. */
export async function paintlessRenderer(): Promise<CanvasRenderer> {
  const canvas = host.createCanvas(720, 1278);
  const nothing = () => {};
  Object.assign(canvas.getContext('2d')!, { drawImage: nothing, setTransform: nothing, clearRect: nothing });
  const renderer = new CanvasRenderer();
  await renderer.init({ canvas, width: 720, height: 1278, skipExtensionImports: true });
  // Without a page, its frames follow each other at once and keep a core busy.
  Ticker.system.stop();
  return renderer;
}
