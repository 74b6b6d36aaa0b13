import { Color, Texture } from 'pixi.js';
import { host } from '../host';
import { defineNodeKind } from '../nodeKinds';
import { Picture } from './Picture';

/** A plain container; it may be filled with a colour, such as "#000000" or "#00000099". */
export class Box extends Picture {
  #fill: string | undefined;

  get fill(): string | undefined {
    return this.#fill;
  }
  set fill(colour: string | undefined) {
    this.#fill = colour;
    this.setTexture(colour ? plainTexture(colour) : undefined);
  }
}

const plain = new Map<string, Texture>();

/** One pixel of a colour; there are few colours, so they are kept. */
function plainTexture(colour: string): Texture {
  const known = plain.get(colour);
  if (known) return known;
  const canvas = host.createCanvas(1, 1);
  const context = canvas.getContext('2d');
  if (context) {
    context.fillStyle = new Color(colour).toRgbaString();
    context.fillRect(0, 0, 1, 1);
  }
  const texture = Texture.from(canvas, true);
  plain.set(colour, texture);
  return texture;
}

defineNodeKind('Box', Box);
