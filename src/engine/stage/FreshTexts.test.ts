/*
 * Runs the text drawing against a stub renderer that records which texts are drawn and which are
 * released.
 */
import { Container, type Renderer, Text } from 'pixi.js';
import { expect, it } from 'vitest';
import { FreshTexts } from './FreshTexts';

it('draws the texts in view slice by slice, and holds them until the renderer has taken over', () => {
  const drawn: string[] = [];
  const released: string[] = [];
  const canvasText = {
    getManagedTexture: ({ text }: Text) => drawn.push(text),
    decreaseReferenceCount: (key: string) => released.push(key.split(':')[0]),
  };
  const texts = new FreshTexts({ canvasText } as unknown as Renderer);
  // Without a render group whose structure has changed, `draw` would return true at once and draw
  // nothing.
  const root = new Container({ isRenderGroup: true });
  const hidden = new Container({ visible: false, children: [new Text({ text: 'hidden' })] });
  root.addChild(new Text({ text: 'title' }), hidden, new Text({ text: 'price' }));
  const sliceForOne = () => {
    const before = drawn.length;
    return {
      // Turns true after one text, so each call draws just one.
      get isOver() {
        return drawn.length > before;
      },
    };
  };

  // Draws "title" and stops at "price"; the second call skips the held "title" and finishes.
  expect(texts.draw(root, sliceForOne())).toBe(false);
  expect(texts.draw(root, sliceForOne())).toBe(true);
  expect(drawn).toEqual(['title', 'price']);
  expect(released).toEqual([]);
  texts.release();
  expect(released).toEqual(drawn);
});
