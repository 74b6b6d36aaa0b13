/*
 * Serves a red picture from memory and follows one icon from grey to coloured and back to grey
 * with a child, comparing its texture, filters and width.
 */
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { serveFiles } from '@test/support/engineFiles';
import type { ImageResource } from 'pixi.js';
import { expect, test } from 'vitest';
import { host } from '../host';
import { Image, loader, Node } from '../index';

test('a grey icon needs no filter until it has children, and gets its colours back', async () => {
  const red = createCanvas(8, 4);
  Object.assign(red.getContext('2d'), { fillStyle: '#ff0000' }).fillRect(0, 0, 8, 4);
  serveFiles({ 'red.png': red.toBuffer('image/png') });
  host.decodePicture = async bytes => (await loadImage(Buffer.from(bytes))) as unknown as ImageResource;
  await loader.load('red.png');
  // The picture is loaded already, so setting `skin` shows it at once and `look` needs no waiting.
  const icon = Object.assign(new Image(), { grey: true, skin: 'red.png' });
  const look = () => {
    const pen = createCanvas(1, 1).getContext('2d');
    pen.drawImage(icon.texture!.source.resource, 0, 0);
    return {
      colour: [...pen.getImageData(0, 0, 1, 1).data],
      filters: icon.filters.length,
      width: icon.width,
    };
  };

  expect(look()).toEqual({ colour: [76, 76, 76, 255], filters: 0, width: 8 });
  icon.grey = false;
  expect(look()).toEqual({ colour: [255, 0, 0, 255], filters: 0, width: 8 });
  icon.grey = true;
  icon.addChild(new Node());
  // The child must turn grey too, which a grey copy of the picture cannot do; the coloured texture
  // returns and one filter takes over.
  expect(look()).toEqual({ colour: [255, 0, 0, 255], filters: 1, width: 8 });
});
