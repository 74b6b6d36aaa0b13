import { CanvasSource, DOMAdapter } from 'pixi.js';

/** The renderer tells the two versions of WebGL apart by their classes, which only a page has. */
class FirstWebGL {
  static [Symbol.hasInstance](context: object): boolean {
    return !('texStorage2D' in context);
  }
}

/**
 * Has the renderer draw on canvases that aren't a page's, as a mini-game runtime makes them.
 * Answers with what `host.createCanvas` is to be.
 */
export function useForeignCanvases(make: () => HTMLCanvasElement) {
  const canvases = new WeakSet<object>();
  const createCanvas = (width = 1, height = 1): HTMLCanvasElement => {
    const canvas = Object.assign(make(), { width, height });
    canvas.addEventListener ??= () => {};
    canvases.add(canvas);
    return canvas;
  };

  CanvasSource.test = (resource): resource is HTMLCanvasElement => canvases.has(resource);
  DOMAdapter.set(
    Object.assign(
      { ...DOMAdapter.get() },
      {
        createCanvas,
        getCanvasRenderingContext2D: () => ({ prototype: createCanvas().getContext('2d') }),
        getWebGLRenderingContext: () => FirstWebGL,
        getNavigator: () => ({ userAgent: '', gpu: null }),
      },
    ),
  );
  return createCanvas;
}
