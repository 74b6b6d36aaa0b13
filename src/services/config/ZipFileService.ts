import { CfgArchive } from '@/config/CfgArchive';
import { LoadGroup } from '@/core/const/LoadGroup';
import { ZipFileEvents } from '@/core/events/ZipFileEvents';
import { loader } from '@/engine';
import { page } from '@/framework/adapter/platform/page';
import { ServiceBase, ServiceState } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

declare module '@/framework/adapter/platform/page' {
  interface PageGlobals {
    /** Set by a page that serves the tables as single files. */
    runtime: unknown;
  }
}

const FOLDER = 'cfg/';
const ARCHIVE_NAME = 'config.bin';
const ARCHIVE = FOLDER + ARCHIVE_NAME;

/** Hands out the JSON files of the configuration, from the archive or one by one. */
export class ZipFileService extends ServiceBase {
  static isSupportZip = true;

  /** Opened once a page: a restart keeps it. */
  zipFile?: CfgArchive;

  override init(): void {
    super.init();
    if (page.global('runtime')) ZipFileService.isSupportZip = false;
    if (this.zipFile || !ZipFileService.isSupportZip) this.invokeInited();
    else void this.#open();
  }

  /** The parsed files of these bare names, position for position; null for one that can't be read. */
  async read(names: readonly string[]): Promise<unknown[]> {
    if (this.zipFile) return this.zipFile.read(names);
    return Promise.all(names.map(async name => (await loader.load(FOLDER + name)) ?? null));
  }

  getZipFileByName(name: string, callback: (value: unknown) => void): void {
    void this.read([name]).then(([value]) => callback(value));
  }

  /** Reports a file that the game can't do without, and forgets what was fetched: a restart fetches it anew. */
  giveUp(name: string): void {
    const path = FOLDER + name;
    this.zipFile = undefined;
    loader.release(ARCHIVE);
    loader.release(path);
    this.dispatchEvent(ZipFileEvents.Unreadable, path);
  }

  async #open(): Promise<void> {
    const bytes = await loader.load<ArrayBuffer>(ARCHIVE, {
      priority: 5,
      group: LoadGroup.Login,
    });
    this.zipFile ??= openArchive(bytes);
    if (this.status !== ServiceState.Initing) return;
    if (this.zipFile) this.invokeInited();
    else this.giveUp(ARCHIVE_NAME);
  }
}

function openArchive(bytes: ArrayBuffer | undefined): CfgArchive | undefined {
  try {
    return bytes && new CfgArchive(new Uint8Array(bytes));
  } catch (error) {
    console.error(`${ARCHIVE} is no archive`, error);
    return undefined;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    zipFileService: ZipFileService;
  }
}
registerService('zipFileService', ZipFileService, { place: 1, priority: 10 });
