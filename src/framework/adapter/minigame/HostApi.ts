import { type Outcome, runtime } from '../platform/runtime';

type Hear<Event = void> = (listener: (event: Event) => void) => void;

export interface Touches {
  changedTouches: { identifier: number; clientX: number; clientY: number }[];
}

export interface SystemInfo {
  /** "ios", "android", or something else on a desktop. */
  platform: string;
  windowWidth: number;
  windowHeight: number;
  screenWidth: number;
  screenHeight: number;
  pixelRatio: number;
}

export interface Transfer {
  abort(): void;
  onProgressUpdate?: Hear<unknown>;
}

export interface RuntimeSocket {
  send(options: { data: ArrayBuffer }): void;
  close(options: object): void;
  onOpen: Hear;
  onMessage: Hear<{ data: ArrayBuffer | string }>;
  onError: Hear;
  onClose: Hear<{ code?: number } | undefined>;
}

export interface RuntimeFiles {
  readFile(options: { filePath: string } & Outcome<{ data: ArrayBuffer }>): void;
  copyFile(options: { srcPath: string; destPath: string } & Outcome): void;
  unlink(options: { filePath: string } & Outcome): void;
  readdirSync(folder: string): string[];
}

/** What a mini-game runtime offers in place of a page. Only what the files of this folder call is listed. */
export interface HostApi {
  /** The one folder that a game may write to. */
  env: { USER_DATA_PATH: string };
  getSystemInfoSync(): SystemInfo;
  /** The first canvas made is the one on the screen. */
  createCanvas(): HTMLCanvasElement;
  createImage(): HTMLImageElement;
  /** Answers with the font's family name, or with nothing when the file is no font. */
  loadFont(path: string): string | null;
  getUpdateManager?(): { onUpdateReady: Hear; applyUpdate(): void };
  showModal(options: { content: string; showCancel: boolean }): void;

  onTouchStart: Hear<Touches>;
  onTouchMove: Hear<Touches>;
  onTouchEnd: Hear<Touches>;
  onTouchCancel: Hear;
  onShow: Hear;
  onHide: Hear;
  onWindowResize?: Hear;
  onError: Hear<{ message: string; stack?: string }>;
  onUnhandledRejection?: Hear<{ reason: unknown }>;

  showKeyboard(options: {
    defaultValue: string;
    maxLength: number;
    multiple: boolean;
    confirmHold: boolean;
    confirmType: 'done';
  }): void;
  updateKeyboard(options: { value: string }): void;
  hideKeyboard(options: object): void;
  onKeyboardInput: Hear<{ value: string }>;
  onKeyboardConfirm: Hear<{ value: string }>;
  onKeyboardComplete: Hear;

  getStorageSync(key: string): unknown;
  setStorageSync(key: string, value: string): void;
  getFileSystemManager(): RuntimeFiles;
  downloadFile(options: { url: string } & Outcome<{ statusCode: number; tempFilePath: string }>): Transfer;
  request(
    options: { url: string; method: string; header?: object; data?: string; dataType: 'text' } & Outcome<{
      statusCode: number;
      data: string;
    }>,
  ): void;
  connectSocket(options: { url: string } & Outcome): RuntimeSocket;
}

/** For the code that runs in a mini-game build only. */
export function hostApi(): HostApi {
  const api: object | undefined = runtime.miniGame();
  if (!api) throw new Error('This build runs in a mini-game runtime only');
  return api as HostApi;
}
