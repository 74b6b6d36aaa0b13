import type { ALPHA_MODES, ImageResource } from 'pixi.js';
import { openField } from './host/field';
import { everyFrame } from './host/frames';
import { pause } from './host/pause';
import { onPointer } from './host/pointerEvents';
import { refusal } from './host/refusal';

/**
 * What the engine needs of the runtime it stands in. Browsers serve it as written here; a mini-game runtime or a
 * test in Node replaces single entries.
 */
export const host = {
  everyFrame,
  onPointer,
  openField,

  /** The device's time in milliseconds, by which long work is cut into slices. */
  now: (): number => Date.now(),

  /** Lets the page draw and take input. */
  pause,

  /** Reads a file, and calls back for each piece that comes. One that isn't there throws a `MissingFile`. */
  async read(
    url: string,
    signal?: AbortSignal,
    onPiece = () => {},
    cache?: RequestCache,
  ): Promise<ArrayBuffer> {
    const response = await fetch(url, { signal, cache });
    if (!response.ok) throw refusal(response.status);
    const body = response.body!.getReader();
    // Some browsers that play the game have no `TransformStream` yet.
    const heard = new ReadableStream<Uint8Array>({
      async pull(out) {
        const { done, value } = await body.read();
        if (done) return out.close();
        onPiece();
        out.enqueue(value);
      },
    });
    return new Response(heard).arrayBuffer();
  },

  /** Makes a picture of a file's bytes. */
  async decodePicture(bytes: ArrayBuffer): Promise<ImageResource> {
    return createImageBitmap(new Blob([bytes]), { premultiplyAlpha: 'premultiply' });
  },

  /** Whether `decodePicture` has multiplied the colours by their opacity, or the renderer still must. */
  pictureAlpha: 'premultiplied-alpha' as ALPHA_MODES,

  /** Answers with the family name that the runtime gave the font, where that isn't the one asked for. */
  async addFont(family: string, bytes: ArrayBuffer): Promise<string | undefined> {
    document.fonts.add(await new FontFace(family, bytes).load());
    return undefined;
  },

  /** Nothing where the runtime has no sound, or the device refuses it. */
  createAudio(): AudioContext | undefined {
    try {
      return new AudioContext();
    } catch {
      return undefined;
    }
  },

  createCanvas(width: number, height: number): HTMLCanvasElement {
    const canvas = document.createElement('canvas');
    canvas.width = width;
    canvas.height = height;
    return canvas;
  },

  /** Lays the canvas over the window; a turned one lies on its side. */
  placeCanvas(canvas: HTMLCanvasElement, size: { width: number; height: number }, turned: boolean): void {
    Object.assign(canvas.style, {
      position: 'fixed',
      left: '0',
      top: '0',
      width: `${size.width}px`,
      height: `${size.height}px`,
      touchAction: 'none',
      transformOrigin: '0 0',
      transform: turned ? `translateX(${size.height}px) rotate(90deg)` : '',
    });
  },

  get windowSize(): { width: number; height: number } {
    // On phones the window's own measures grow with whatever overflows it, such as our canvas before a turn.
    const { clientWidth, clientHeight } = document.documentElement;
    return { width: clientWidth || window.innerWidth, height: clientHeight || window.innerHeight };
  },

  get pixelRatio(): number {
    return window.devicePixelRatio || 1;
  },

  onResize(run: () => void): void {
    window.addEventListener('resize', run);
  },

  /** Calls back when the page is left (false) and when it is shown again (true). */
  onFocus(run: (shown: boolean) => void): void {
    document.addEventListener('visibilitychange', () => run(document.visibilityState === 'visible'));
    window.addEventListener('blur', () => run(false));
    window.addEventListener('focus', () => run(true));
  },

  /** Hands an error to the page as if nobody had caught it. */
  reportError(error: unknown): void {
    setTimeout(() => {
      throw error;
    });
  },

  onUncaughtError(run: (message: string) => void): void {
    window.addEventListener('error', event => run(event.error?.stack ?? event.message));
    window.addEventListener('unhandledrejection', event => run(event.reason?.stack ?? String(event.reason)));
  },

  alert(message: string): void {
    window.alert(message);
  },
};
