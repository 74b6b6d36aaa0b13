/** Lets the engine measure, draw and load in Node: a Skia canvas for the page's, the built files for the server's. */
import { readFile } from 'node:fs/promises';
import { Canvas, createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { AccessibilitySystem, DOMAdapter, DOMPipe, EventSystem, extensions } from 'pixi.js';
import { clock } from '@/engine/clock';
import { host } from '@/engine/host';
import { refusal } from '@/engine/host/refusal';
import { pointer } from '@/engine/pointer';
import { inTurn } from './support/arrivals';
import { blankPicture } from './support/blankPicture';

const built = `${process.cwd()}/build/assets/`;
Object.assign(globalThis, {
  OffscreenCanvas: Canvas,
  CanvasRenderingContext2D: createCanvas(1, 1).getContext('2d').constructor,
});
extensions.remove(AccessibilitySystem, DOMPipe, EventSystem);

/** Filters ask for a WebGL context when they are made; a page's canvas answers with nothing where Skia's throws. */
function newCanvas(width = 1, height = 1): Canvas {
  const canvas = createCanvas(width, height);
  const context = canvas.getContext('2d');
  return Object.assign(canvas, { getContext: (kind: string) => (kind === '2d' ? context : null) });
}
DOMAdapter.set(Object.assign({ ...DOMAdapter.get() }, { createCanvas: newCanvas }));

for (const family of ['Game', 'Rare', 'Serif', 'Brush']) {
  GlobalFonts.registerFromPath(`${built}font/${family}.woff2`, family);
}

Object.assign(host, {
  createCanvas: newCanvas,
  // No outcome depends on how busy the machine is.
  now: () => 0,
  pause: async () => {},
  async read(url: string): Promise<ArrayBuffer> {
    const bytes = await inTurn(() => readFile(built + url.replace(/\?.*$/, '')).catch(() => undefined));
    if (!bytes) throw refusal(404);
    return new Uint8Array(bytes).buffer;
  },
  decodePicture: async (bytes: ArrayBuffer) => blankPicture(bytes),
  addFont: async () => {},
});

/** A page stamps its events by a clock of its own, which runs while the game still loads. */
const PAGE_AHEAD_MS = 2000;
for (const step of ['press', 'move', 'release'] as const) {
  const hear = pointer[step];
  pointer[step] = (x, y, id, time = clock.real + PAGE_AHEAD_MS) => hear.call(pointer, x, y, id, time);
}
