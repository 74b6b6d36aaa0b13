/*
 * Runs a packaged mini-game inside Node, in a context of its own, and records what it does.
 * Starting it requires the package's game.js, and from there the game reaches the outside through
 * the API object and the timers put into its globals. Most callbacks pass through one guard, which
 * collects their errors and keeps them from running once the runtime is stopped. Files are found
 * either in the package or in the device's folder, by the form of their path.
 */
import { copyFile, existsSync, mkdirSync, readdirSync, readFileSync, rm, writeFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';
import { type Context, compileFunction, createContext, runInContext } from 'node:vm';
import { type Canvas, createCanvas, GlobalFonts, Image } from '@napi-rs/canvas';
import { growOld } from '@test/support/growOld';
import { WebSocket } from 'ws';
import type { Outcome } from '@/framework/adapter/platform/runtime';

export const SCREEN = { width: 360, height: 640 };
/** Drawing without a GPU is slow. */
const FRAME_MS = 50;
/**
 * The game registers with "on" before the name, as in onTouchStart; emit takes the bare name,
 * "TouchStart".
 */
const EVENTS = [
  ...['TouchStart', 'TouchMove', 'TouchEnd', 'TouchCancel', 'Show', 'Hide', 'Error'],
  ...['KeyboardInput', 'KeyboardConfirm', 'KeyboardComplete'],
];

export interface BareOptions {
  /** The global of the runtime's API: "wx" or "qq". */
  name: string;
  /** The package. */
  game: string;
  /** The device's folder for this game, which outlasts a run. */
  device: string;
  /** What the API offers beyond what the engine stands on. */
  api: object;
}

/**
 * A mini-game runtime as bare as the game must expect: the language of 2022 without `eval` and `Intl`, timers, a console,
 * `require` within the loaded packages, and the API object. Its canvases are Skia's and have no WebGL.
 */
export class BareRuntime {
  /**
   * Has its own built-in classes, so an object made by Node isn't an instance of the game's class
   * of the same name.
   */
  readonly context: Context;
  /** Error lines, uncaught errors and alerts. */
  readonly errors: string[] = [];
  /**
   * Takes warnings too.
   */
  readonly log: string[] = [];
  /**
   * The addresses in the order of asking, failed ones included. Their count also names the
   * temporary files.
   */
  readonly downloads: string[] = [];
  /**
   * Decides which subpackages #require lets through.
   */
  readonly loadedPackages: string[] = [];
  /**
   * The first canvas that the game creates; later ones don't replace it.
   */
  screen?: Canvas;
  keyboardIsOpen = false;

  readonly #listeners = new Map<string, ((event: object) => void)[]>();
  /**
   * By file path, so that a module runs once however often it is required.
   */
  readonly #modules = new Map<string, { exports: unknown }>();
  readonly #cleanUps: (() => void)[] = [];
  #stopped = false;

  constructor(private readonly options: BareOptions) {
    for (const folder of ['user', 'temp']) mkdirSync(join(options.device, folder), { recursive: true });
    const write =
      (lines: string[]) =>
      (...words: unknown[]) =>
        lines.push(words.map(wordOf).join(' '));
    // The runtime's own functions come after those of the options and win where names clash. They
    // are made before the context exists, which works because they use it only when called.
    const globals = {
      [options.name]: { ...options.api, ...this.#screenApi(), ...this.#fileApi(), ...this.#webApi() },
      console: { log: write(this.log), warn: write(this.log), error: write(this.errors) },
      setTimeout: (run: () => void, ms?: number) => this.#timer(setTimeout(this.#guarded(run), ms)),
      setInterval: (run: () => void, ms?: number) => this.#timer(setInterval(this.#guarded(run), ms)),
      // The next frame comes 50 ms after it is asked for, so there are at most 20 in a second.
      requestAnimationFrame: (run: (now: number) => void) =>
        this.#timer(
          setTimeout(
            this.#guarded(() => run(performance.now())),
            FRAME_MS,
          ),
        ),
      clearTimeout,
      clearInterval,
      cancelAnimationFrame: clearTimeout,
    };
    // With strings off, eval and new Function throw inside the context; with wasm off, WebAssembly
    // can't compile.
    this.context = createContext(globals, { codeGeneration: { strings: false, wasm: false } });
    // growOld is put in as source text, so it changes the context's built-ins, not Node's, and
    // can't use anything from the module it was written in.
    runInContext(`delete globalThis.Intl; (${growOld})()`, this.context);
  }

  start(): void {
    // Not guarded: an error while the entry package loads reaches the caller of start.
    this.#require(join(this.options.game, 'game.js'));
  }

  stop(): void {
    // Set first, so that callbacks set off by the clean-ups, such as a socket's close, no longer
    // reach the game.
    this.#stopped = true;
    for (const cleanUp of this.#cleanUps) cleanUp();
  }

  emit(type: string, event: object = {}): void {
    // Errors of listeners reach the caller. A listener added meanwhile waits for the next event,
    // as listen replaces the array.
    for (const listener of this.#listeners.get(type) ?? []) listener(event);
  }

  tap(clientX: number, clientY: number): void {
    const event = { changedTouches: [{ identifier: 0, clientX, clientY }] };
    this.emit('TouchStart', event);
    this.emit('TouchEnd', event);
  }

  #require(file: string): unknown {
    // The first part of the path tells the package: "plugins/plugins.js" gives "plugins", which
    // matches the root "plugins/", while "game.js" matches none.
    const [folder] = relative(this.options.game, file).split(/[\\/]/);
    const { subpackages } = JSON.parse(readFileSync(join(this.options.game, 'game.json'), 'utf8'));
    const isSubpackage = subpackages.some(({ root }: { root: string }) => root === `${folder}/`);
    if (isSubpackage && !this.loadedPackages.includes(folder)) throw new Error(`${file} isn't loaded yet`);

    if (!this.#modules.has(file)) {
      const module = { exports: {} };
      // Entered before it runs, so modules that require each other get the exports made so far
      // instead of running without end.
      this.#modules.set(file, module);
      const options = { filename: file, parsingContext: this.context };
      const run = compileFunction(readFileSync(file, 'utf8'), ['module', 'exports', 'require'], options);
      // Paths count from the requiring file and need their extension, since none is tried.
      run(module, module.exports, (path: string) => this.#require(resolve(dirname(file), path)));
    }
    return this.#modules.get(file)?.exports;
  }

  #screenApi(): object {
    const listen = (type: string) => (listener: (event: object) => void) =>
      this.#listeners.set(type, [...(this.#listeners.get(type) ?? []), listener]);
    const { width, height } = SCREEN;
    const sizes = { windowWidth: width, windowHeight: height, screenWidth: width, screenHeight: height };
    return {
      ...Object.fromEntries(EVENTS.map(type => [`on${type}`, listen(type)])),
      getSystemInfoSync: () => ({ platform: 'android', pixelRatio: 1, ...sizes }),
      createCanvas: () => {
        const canvas = createCanvas(width, height);
        // Fetched before getContext is replaced, as the replacement must hand out the real 2D
        // context.
        const context = canvas.getContext('2d');
        this.screen ??= canvas;
        return Object.assign(canvas, { getContext: (kind: string) => (kind === '2d' ? context : null) });
      },
      createImage: () => {
        // The own property hides the prototype's src: the setter reads the file at the given path
        // and passes its bytes on to the original one.
        const image = new Image();
        const set = (path: string) =>
          Reflect.set(Image.prototype, 'src', readFileSync(this.#locate(path)), image);
        return Object.defineProperty(image, 'src', { set });
      },
      loadFont: (path: string) => {
        const name = `font of ${path.replace(/\W/g, ' ')}`;
        const font = readFileSync(this.#locate(path));
        // WOFF and WOFF2 files both begin with these letters. They give null, like a font that
        // can't be registered.
        const isForTheWeb = font.toString('latin1', 0, 3) === 'wOF';
        return !isForTheWeb && GlobalFonts.register(font, name) ? name : null;
      },
      // Whatever is read from it is a function that does nothing, so sounds can be "played" in
      // silence.
      createInnerAudioContext: () => new Proxy({}, { get: () => () => {} }),
      showModal: ({ content }: { content: string }) => this.errors.push(content),
      showKeyboard: () => Object.assign(this, { keyboardIsOpen: true }),
      hideKeyboard: () => Object.assign(this, { keyboardIsOpen: false }),
      updateKeyboard() {},
    };
  }

  #fileApi(): object {
    // Lives as long as this runtime, unlike the files in the device's folder.
    const stored = new Map<string, string>();
    const files = {
      readFile: ({ filePath, ...outcome }: { filePath: string } & Outcome) =>
        this.#answer(outcome, () => ({ data: this.#inContext(readFileSync(this.#locate(filePath))) })),
      copyFile: ({ srcPath, destPath, success, fail }: { srcPath: string; destPath: string } & Outcome) =>
        copyFile(this.#locate(srcPath), this.#locate(destPath), error => (error ? fail : success)?.(error)),
      // The empty callback ignores errors, such as a file that is already gone.
      unlink: ({ filePath }: { filePath: string }) => rm(this.#locate(filePath), () => {}),
      readdirSync: (folder: string) => readdirSync(this.#locate(folder)),
    };
    return {
      env: { USER_DATA_PATH: 'device://user' },
      getFileSystemManager: () => files,
      getStorageSync: (key: string) => stored.get(key) ?? '',
      setStorageSync: (key: string, value: string) => stored.set(key, value),
      loadSubpackage: ({ name, ...outcome }: { name: string } & Outcome) =>
        this.#answer(outcome, () => {
          // Must come before the next line, or #require would refuse the package's own game.js.
          this.loadedPackages.push(name);
          // Guarded on its own, so an error in the package is recorded and success is still
          // called.
          this.#guarded(() => this.#require(join(this.options.game, name, 'game.js')))();
        }),
    };
  }

  #webApi(): object {
    return {
      request: (given: { url: string; method: string; header?: HeadersInit; data?: string } & Outcome) =>
        this.#answer(given, async () => {
          // Only a failed connection leads to fail; a reply of 404 counts as success with that
          // statusCode.
          const reply = await fetch(given.url, {
            method: given.method,
            headers: given.header,
            body: given.data,
          });
          return { statusCode: reply.status, data: await reply.text() };
        }),
      downloadFile: ({ url, ...outcome }: { url: string } & Outcome) => {
        const tempFilePath = `device://temp/${this.downloads.push(url)}`;
        this.#answer(outcome, async () => {
          const reply = await fetch(url);
          writeFileSync(this.#locate(tempFilePath), new Uint8Array(await reply.arrayBuffer()));
          return { statusCode: reply.status, tempFilePath };
        });
        return { abort() {} };
      },
      connectSocket: ({ url }: { url: string }) => {
        const socket = new WebSocket(url);
        const on = (type: string) => (listener: () => void) => socket.on(type, this.#guarded(listener));
        this.#cleanUps.push(() => socket.terminate());
        return {
          onOpen: on('open'),
          onError: on('error'),
          onClose: (listener: (event: object) => void) =>
            socket.on('close', code => this.#guarded(() => listener({ code }))()),
          onMessage: (listener: (event: object) => void) =>
            socket.on('message', (bytes: Buffer) =>
              this.#guarded(() => listener({ data: this.#inContext(bytes) }))(),
            ),
          send: ({ data }: { data: ArrayBuffer }) => socket.send(new Uint8Array(data)),
          close: () => socket.close(),
        };
      },
    };
  }

  #locate(path: string): string {
    const [, onDevice] = path.split('device://');
    const file = onDevice ? join(this.options.device, onDevice) : join(this.options.game, path);
    if (!onDevice && !existsSync(file)) throw new Error(`${path} isn't in the package`);
    return file;
  }

  #inContext(bytes: Uint8Array): ArrayBuffer {
    // Makes a buffer of the context's own class, with exactly these bytes; a Node Buffer may be a
    // window on a larger one.
    return runInContext('Uint8Array', this.context).from(bytes).buffer;
  }

  #answer({ success, fail }: Outcome, work: () => unknown): void {
    // Work starts only after the API call has returned, and an error thrown in it becomes a call
    // of fail.
    void Promise.resolve()
      .then(work)
      .then(
        result => this.#guarded(() => success?.(result))(),
        error => this.#guarded(() => fail?.(error))(),
      );
  }

  #timer(timer: NodeJS.Timeout): NodeJS.Timeout {
    // Clearing a timer that has already fired does no harm, so entries needn't be removed.
    this.#cleanUps.push(() => clearTimeout(timer));
    return timer;
  }

  #guarded(run: () => void): () => void {
    return () => {
      try {
        // Asked when the callback runs, not when it is wrapped, so it also holds for those handed
        // out before the stop.
        if (!this.#stopped) run();
      } catch (error) {
        this.errors.push(wordOf(error));
      }
    };
  }
}

function wordOf(value: unknown): string {
  // Goes by the stack, since errors from the context aren't instances of Node's Error. Object()
  // lets null and undefined through without a throw; { a: 1 } becomes {"a":1}.
  return Object(value).stack ?? (typeof value === 'object' ? JSON.stringify(value) : String(value));
}
