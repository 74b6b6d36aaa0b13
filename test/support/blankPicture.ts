import { createCanvas } from '@napi-rs/canvas';
import type { ImageResource } from 'pixi.js';

const PNG = 0x89504e47;
/** Segments of a JPEG that begin with its size: baseline, extended and progressive. */
const FRAMES = [0xc0, 0xc1, 0xc2];

/** Decoding took a third of all tests' time, and hardly one of them looks at a pixel: a blank of the same size will do. */
export function blankPicture(bytes: ArrayBuffer): ImageResource {
  const { width, height } = sizeOf(new DataView(bytes));
  const canvas = createCanvas(1, 1);
  Object.defineProperties(canvas, { width: { value: width }, height: { value: height } });
  return canvas as unknown as ImageResource;
}

function sizeOf(file: DataView): { width: number; height: number } {
  if (file.getUint32(0) === PNG) return { width: file.getUint32(16), height: file.getUint32(20) };
  let segment = 2;
  while (!FRAMES.includes(file.getUint8(segment + 1))) segment += 2 + file.getUint16(segment + 2);
  return { width: file.getUint16(segment + 7), height: file.getUint16(segment + 5) };
}
