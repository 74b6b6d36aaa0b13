import { loader } from '@/engine';
import { refusal } from '@/engine/host/refusal';
import { outcomeOf } from '../platform/runtime';
import { hostApi, type Transfer } from './HostApi';

/** Marks our files in the folder that we share with the platform's SDK. */
const KEPT_PREFIX = 'cache-';

const keptName = (file: string) => KEPT_PREFIX + file.replaceAll('/', '_');
const inUserFolder = (name: string) => `${hostApi().env.USER_DATA_PATH}/${name}`;

/** Reads a mini-game's files: from its package, from those kept of earlier runs, or from the web. */
export class MiniGameFiles {
  static readonly shared = new MiniGameFiles();

  #keepsDownloads = false;
  #kept?: Set<string>;
  /** The runtime makes pictures and fonts of files, not of bytes. */
  readonly #paths = new WeakMap<ArrayBuffer, string>();

  /** From now on downloads are kept, and the `packaged` paths are never downloaded. */
  enable(packaged: readonly string[]): void {
    this.#keepsDownloads = true;
    loader.packaged = [...new Set([...loader.packaged, ...packaged])];
  }

  async read(address: string, cancelled?: AbortSignal, onPiece = () => {}): Promise<ArrayBuffer> {
    if (!/^https?:/.test(address)) return this.#readFile(address);
    const name = this.#nameToKeep(address);
    if (name && this.#keptNames().has(name)) {
      // The runtime may have cleared the folder behind our back.
      const bytes = await this.#readFile(inUserFolder(name)).catch(() => undefined);
      if (bytes) return bytes;
    }
    const path = await download(address, cancelled, onPiece);
    if (name) this.#keep(path, name);
    return this.#readFile(path);
  }

  /** The file that `read` took these bytes from. */
  pathOf(bytes: ArrayBuffer): string {
    const path = this.#paths.get(bytes);
    if (!path) throw new Error('these bytes come from no file');
    return path;
  }

  async #readFile(filePath: string): Promise<ArrayBuffer> {
    const files = hostApi().getFileSystemManager();
    const { data } = await outcomeOf<{ data: ArrayBuffer }>(outcome =>
      files.readFile({ filePath, ...outcome }),
    );
    this.#paths.set(data, filePath);
    return data;
  }

  /** Only a file of the version map is kept: its name changes with its content, so it never goes stale. */
  #nameToKeep(address: string): string | undefined {
    if (!this.#keepsDownloads || !address.startsWith(loader.baseUrl)) return undefined;
    const file = address.slice(loader.baseUrl.length);
    return Object.values(loader.versions).includes(file) ? keptName(file) : undefined;
  }

  /** On first use it removes what earlier versions of the game have kept. */
  #keptNames(): Set<string> {
    if (this.#kept) return this.#kept;
    const files = hostApi().getFileSystemManager();
    const current = new Set(Object.values(loader.versions).map(keptName));
    this.#kept = new Set();
    for (const name of files.readdirSync(hostApi().env.USER_DATA_PATH)) {
      if (current.has(name)) this.#kept.add(name);
      else if (name.startsWith(KEPT_PREFIX)) files.unlink({ filePath: inUserFolder(name) });
    }
    return this.#kept;
  }

  #keep(srcPath: string, name: string): void {
    const files = hostApi().getFileSystemManager();
    const destPath = inUserFolder(name);
    files.copyFile({
      srcPath,
      destPath,
      success: () => this.#keptNames().add(name),
      // The folder is full: half a file must not pass for a whole one at the next start.
      fail: () => files.unlink({ filePath: destPath }),
    });
  }
}

/** Answers with the path of a file that lasts for this run. */
async function download(
  url: string,
  cancelled: AbortSignal | undefined,
  onPiece: () => void,
): Promise<string> {
  let transfer: Transfer | undefined;
  cancelled?.addEventListener('abort', () => transfer?.abort());
  const { statusCode, tempFilePath } = await outcomeOf<{ statusCode: number; tempFilePath: string }>(
    outcome => {
      transfer = hostApi().downloadFile({ url, ...outcome });
      transfer.onProgressUpdate?.(onPiece);
    },
  );
  if (statusCode !== 200) throw refusal(statusCode);
  return tempFilePath;
}
