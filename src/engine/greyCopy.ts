import { CanvasSource, Texture } from 'pixi.js';
import { host } from './host';
import { BRIGHTNESS } from './node/filters';

/** For a larger picture, a second one in memory costs more than a filter does. */
const MOST_PIXELS = 256 * 256;

const copies = new WeakMap<Texture, Texture>();

/** A small picture without its colours, which lives as long as the picture does; none for a large one. */
export function greyCopyOf(picture: Texture): Texture | undefined {
  const { source, frame, orig, trim, defaultBorders } = picture;
  const { resolution } = source;
  const [x, y, width, height] = [frame.x, frame.y, frame.width, frame.height].map(value =>
    Math.round(value * resolution),
  );
  if (copies.has(picture) || width * height > MOST_PIXELS) return copies.get(picture);

  const canvas = host.createCanvas(width, height);
  const pen = canvas.getContext('2d')!;
  pen.drawImage(source.resource, -x, -y);
  const pixels = pen.getImageData(0, 0, width, height);
  drain(pixels.data);
  pen.putImageData(pixels, 0, 0);

  const copy = new Texture({
    source: new CanvasSource({ resource: canvas, resolution }),
    orig,
    trim,
    defaultBorders,
  });
  copies.set(picture, copy);
  picture.once('destroy', () => copy.destroy(true));
  return copy;
}

function drain(rgba: Uint8ClampedArray): void {
  const [red, green, blue] = BRIGHTNESS;
  for (let at = 0; at < rgba.length; at += 4) {
    rgba.fill(rgba[at] * red + rgba[at + 1] * green + rgba[at + 2] * blue, at, at + 3);
  }
}
