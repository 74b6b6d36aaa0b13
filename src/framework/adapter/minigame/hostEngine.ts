/*
 * Replaces the entries of the engine's `host` with ones that call a mini-game runtime. Reading
 * comes first: `read` notes the path behind its bytes, and pictures and fonts are made from that
 * path, so they need the very buffer that `read` returned, not a copy. Window size and pixel ratio
 * come from one shared snapshot of the system info, which a resize renews.
 */
import { host } from '@/engine';
import { useForeignCanvases } from '@/engine/host/foreignCanvases';
import { everyFrame } from '@/engine/host/frames';
import type { PointerListener } from '@/engine/host/pointerEvents';
import type { HostApi, Touches } from './HostApi';
import { keyboardFields } from './keyboard';
import { MiniGameFiles } from './MiniGameFiles';
import { onUncaught } from './onUncaught';

/** Stands the engine on a mini-game runtime. It has every entry of `host`, so that none is left to reach for a page. */
export function hostEngine(api: HostApi): void {
  const files = MiniGameFiles.shared;
  let system = api.getSystemInfoSync();

  const entries: typeof host = {
    // A hidden mini-game is halted by its runtime.
    everyFrame: run => everyFrame(run, () => {}),
    onPointer: (_canvas, listener) => onTouches(api, listener),
    openField: keyboardFields(api),
    now: host.now,
    pause: host.pause,
    read: (url, signal, onPiece) => files.read(url, signal, onPiece),
    decodePicture: bytes => loadImage(api, files.pathOf(bytes)),
    pictureAlpha: 'premultiply-alpha-on-upload',
    async addFont(_family, bytes) {
      const name = api.loadFont(files.pathOf(bytes));
      if (!name) throw new Error('the runtime takes it for no font');
      return name;
    },
    // `GameSound` plays through the runtime's own audio objects.
    createAudio: () => undefined,
    createCanvas: useForeignCanvases(() => api.createCanvas()),
    // The runtime stretches the screen's canvas over the window itself.
    placeCanvas() {},
    get windowSize() {
      return { width: system.windowWidth, height: system.windowHeight };
    },
    get pixelRatio() {
      return system.pixelRatio;
    },
    onResize(run) {
      api.onWindowResize?.(() => {
        // Renewed before `run`, so that a listener that reads `windowSize` gets the new size.
        system = api.getSystemInfoSync();
        run();
      });
    },
    onFocus(run) {
      api.onShow(() => run(true));
      api.onHide(() => run(false));
    },
    reportError: host.reportError,
    onUncaughtError: run => onUncaught(api, error => run(error.stack ?? error.message)),
    alert: content => api.showModal({ content, showCancel: false }),
  };
  // Copies the getters as getters; `Object.assign` would read `windowSize` and `pixelRatio` once
  // and store values that no resize could change. `host` itself is changed, so modules that have
  // already imported it see the new entries.
  Object.defineProperties(host, Object.getOwnPropertyDescriptors(entries));
}

function onTouches(api: HostApi, listener: PointerListener): void {
  const tell = (step: 'press' | 'move' | 'release') => (event: Touches) => {
    // `changedTouches` leaves out fingers that rest while another one moves.
    for (const touch of event.changedTouches) listener[step](touch.clientX, touch.clientY, touch.identifier);
  };
  api.onTouchStart(tell('press'));
  api.onTouchMove(tell('move'));
  api.onTouchEnd(tell('release'));
  api.onTouchCancel(() => listener.cancel());
}

function loadImage(api: HostApi, path: string): Promise<HTMLImageElement> {
  return new Promise((resolve, reject) => {
    const image = api.createImage();
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error('the runtime takes it for no picture'));
    // Set last, so that both handlers are in place before loading starts.
    image.src = path;
  });
}
