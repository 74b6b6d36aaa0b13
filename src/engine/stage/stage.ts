import 'pixi.js/unsafe-eval';
import 'pixi.js/filters';
import {
  AccessibilitySystem,
  autoDetectRenderer,
  type Container,
  DOMPipe,
  EventSystem,
  extensions,
  Matrix,
  type Renderer,
  Text,
  TexturePool,
} from 'pixi.js';
import { clock } from '../clock';
import { host } from '../host';
import { graphicsMemory } from '../pictures';
import { pointer } from '../pointer';
import { Slice } from '../Slice';
import { sight } from '../taps/sight';
import { timers } from '../timers';
import { Box } from '../widgets/Box';
import { DebugPanel } from './DebugPanel';
import { FreshTexts } from './FreshTexts';
import { StatisticsPanel } from './StatisticsPanel';

/**
 * How the design size meets the window. "fixedwidth" and "fixedheight" keep that side and let the other grow;
 * "fixedauto" keeps whichever side leaves nothing cut off.
 */
export type ScaleMode = 'fixedauto' | 'fixedwidth' | 'fixedheight';

/** "vertical": the stage stays upright however the device is held. */
export type ScreenMode = 'none' | 'vertical';

interface Size {
  width: number;
  height: number;
}

/** Enough for the sharpest phone; more cost heat, and nobody sees them. */
const MOST_PIXELS = 4_000_000;
/** No reply is read while a hidden page catches up, so a long sleep must not use up the time that a reply may take. */
const LONGEST_ABSENCE = 2000;
/** An error that comes every frame must not lock the page with alerts. */
const MOST_ALERTS = 3;
/** A browser brings lost graphics back within a moment, or not at all. */
const GRAPHICS_PATIENCE = 5000;
/** Milliseconds that a phone's keyboard takes to slide away. */
const KEYBOARD_CLOSING = 500;

/**
 * The root of all that is shown: it fits the design size to the window and draws every frame.
 * It sends "resize", "blur" and "focus" when the player leaves the page and comes back, and "graphicslost" when nothing
 * can be drawn any more.
 */
class Stage extends Box {
  /** Shows uncaught errors in an alert. */
  errorAlert = false;
  /** Leads from the stage's coordinates to the window's. */
  readonly toWindow = new Matrix();

  #renderer: Renderer | undefined;
  #freshTexts: FreshTexts | undefined;
  #canvas: HTMLCanvasElement | undefined;
  #scaleMode: ScaleMode = 'fixedauto';
  #screenMode: ScreenMode = 'none';
  #design: Size = { width: 720, height: 1278 };
  #zoom = 1;
  #fittedWindow: Size | undefined;
  #typing = false;
  #fitPutOff = false;
  #focused = true;
  #alerts = 0;
  #debugPanel: DebugPanel | undefined;
  #statistics: StatisticsPanel | undefined;

  /** Starts drawing on a canvas of the page. */
  async start(canvas: HTMLCanvasElement, width: number, height: number): Promise<void> {
    this.#design = { width, height };
    this.#canvas = canvas;
    // These would reach for the page past the host.
    extensions.remove(EventSystem, AccessibilitySystem, DOMPipe);
    this.#renderer = await autoDetectRenderer({
      canvas,
      preference: ['webgl', 'canvas'],
      skipExtensionImports: true,
      backgroundAlpha: 0,
      antialias: false,
      powerPreference: 'low-power',
    });
    this.#freshTexts = new FreshTexts(this.#renderer);
    const { texture } = this.#renderer;
    graphicsMemory.take = source => void texture.initSource(source);
    this.#renderer.runners.contextChange.add({
      contextChange: () => {
        timers.clear(this, this.#onGraphicsLost);
        redrawTexts(this);
        TexturePool.clear(true);
      },
    });
    canvas.addEventListener('webglcontextlost', () => this.#awaitGraphics());
    this.becomeStage();
    this.fit();
    this.#listen(canvas);
    host.everyFrame((elapsed, drawn) => this.#frame(elapsed, drawn));
  }

  #listen(canvas: HTMLCanvasElement): void {
    const at = (x: number, y: number): [number, number] => {
      const point = this.toWindow.applyInverse({ x, y });
      return [point.x, point.y];
    };
    host.onPointer(canvas, {
      press: (x, y, id, time) => {
        this.#setFocused(true);
        pointer.press(...at(x, y), id, time);
      },
      move: (x, y, id, time) => pointer.move(...at(x, y), id, time),
      release: (x, y, id, time) => pointer.release(...at(x, y), id, time),
      cancel: () => pointer.cancel(),
      wheel: (x, y, distance) => pointer.wheel(...at(x, y), distance / this.#zoom),
    });
    host.onResize(() => this.fit());
    host.onFocus(focused => this.#setFocused(focused));
    host.onUncaughtError(message => {
      if (this.errorAlert && this.#alerts++ < MOST_ALERTS) host.alert(message);
    });
  }

  #frame(elapsed: number, drawn: boolean): void {
    if (!drawn) {
      // In whole frames, since the races of a fight are run by the frame.
      clock.pass(Math.min(elapsed, LONGEST_ABSENCE));
      return;
    }
    const began = performance.now();
    clock.step(elapsed);
    this.draw(new Slice());
    this.#statistics?.count(elapsed, performance.now() - began);
  }

  #setFocused(focused: boolean): void {
    if (focused === this.#focused) return;
    this.#focused = focused;
    if (!focused) pointer.cancel();
    this.send(focused ? 'focus' : 'blur');
  }

  #awaitGraphics(): void {
    timers.once(this, GRAPHICS_PATIENCE, this.#onGraphicsLost);
  }

  #onGraphicsLost(): void {
    // A page that nobody looks at may get them back when it is shown.
    if (this.#focused) this.send('graphicslost');
    else this.#awaitGraphics();
  }

  get renderer(): Renderer | undefined {
    return this.#renderer;
  }

  get canvas(): HTMLCanvasElement | undefined {
    return this.#canvas;
  }

  /** Window pixels for one design pixel. */
  get zoom(): number {
    return this.#zoom;
  }

  get pixelRatio(): number {
    return host.pixelRatio;
  }

  /** The window as the stage sees it: its sides are swapped while the stage lies turned. */
  get windowSize(): Size {
    const { width, height } = host.windowSize;
    return this.#turned ? { width: height, height: width } : { width, height };
  }

  get #turned(): boolean {
    return this.#screenMode === 'vertical' && host.windowSize.width > host.windowSize.height;
  }

  get scaleMode(): ScaleMode {
    return this.#scaleMode;
  }
  set scaleMode(mode: ScaleMode) {
    if (mode === this.#scaleMode) return;
    this.#scaleMode = mode;
    this.fit();
  }

  get screenMode(): ScreenMode {
    return this.#screenMode;
  }
  set screenMode(mode: ScreenMode) {
    this.#screenMode = mode;
    this.fit();
  }

  /** While the player types, a keyboard may take half the window; the stage does not shrink for it. */
  set typing(value: boolean) {
    this.#typing = value;
    if (!value && this.#fitPutOff) timers.once(this, KEYBOARD_CLOSING, this.fit);
  }

  /** Measures the window and sets the stage's size. */
  fit(): void {
    this.#fitPutOff = this.#typing && host.windowSize.width === this.#fittedWindow?.width;
    if (this.#fitPutOff) return;
    this.#fittedWindow = host.windowSize;
    const { width, height } = this.windowSize;
    if (!width || !height) return;
    const fixedwidth = width / this.#design.width;
    const fixedheight = height / this.#design.height;
    const zoom = { fixedauto: Math.min(fixedwidth, fixedheight), fixedwidth, fixedheight }[this.#scaleMode];
    this.#zoom = zoom;
    if (this.#turned) this.toWindow.set(0, zoom, -zoom, 0, height, 0);
    else this.toWindow.set(zoom, 0, 0, zoom, 0, 0);

    // The drawing surface has as many pixels as the device shows, so that texts are sharp in design units.
    const pixelRatio = Math.min(host.pixelRatio, Math.sqrt(MOST_PIXELS / (width * height)));
    this.#renderer?.resize(width / zoom, height / zoom, zoom * pixelRatio);
    if (this.#canvas) host.placeCanvas(this.#canvas, { width, height }, this.#turned);
    this.setSize(Math.round(width / zoom), Math.round(height / zoom));
  }

  /** Names and outlines the node under the pointer. */
  get debugPanel(): boolean {
    return this.#debugPanel !== undefined;
  }
  set debugPanel(shown: boolean) {
    this.#debugPanel?.destroy();
    this.#debugPanel = shown ? this.addChild(new DebugPanel()) : undefined;
  }

  /** Frame rate and counts, in a corner; a click on them hides them. */
  get statistics(): boolean {
    return this.#statistics !== undefined;
  }
  set statistics(shown: boolean) {
    this.#statistics?.destroy();
    this.#statistics = shown ? this.addChild(new StatisticsPanel()) : undefined;
    this.#statistics?.onClick(this, () => {
      this.statistics = false;
    });
  }

  /** Within a slice, what is new may have to wait for the next frames. */
  draw(slice: Pick<Slice, 'isOver'> = { isOver: false }): void {
    sight.isBehind = !this.#freshTexts?.draw(this, slice);
    if (sight.isBehind) return;
    this.#renderer?.render(this);
    this.#freshTexts?.release();
  }
}

/** Pictures outlive a lost graphics context; texts were drawn on borrowed canvases and must be drawn again. */
function redrawTexts(node: Container): void {
  if (node instanceof Text) node.unload();
  if (node.renderGroup) node.renderGroup.structureDidChange = true;
  for (const child of node.children) redrawTexts(child);
}

export const stage = new Stage();
