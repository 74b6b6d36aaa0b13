import { Containers } from '@/config/Containers';
import { setLangTable } from '@/core/text/LANG';
import { ServiceBase, ServiceState } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';

type ContainerName = Extract<keyof Containers, `${string}Container`>;

/** A service that also has each container under the container's own name. */
const ServiceWithContainers = ServiceBase as new () => ServiceBase & Pick<Containers, ContainerName>;

/** The static data of the game. The containers exist from the start and are filled once a page. */
export class CfgService extends ServiceWithContainers {
  readonly cfg = new Containers();

  inited = false;

  constructor() {
    super();
    const { live: _, ...containers } = this.cfg;
    Object.assign(this, containers);
  }

  override init(): void {
    super.init();
    if (this.inited) this.invokeInited();
    else void this.#load();
  }

  /** Fills the containers from tables that are already parsed. */
  fill(rowsOf: (name: string) => readonly object[]): void {
    this.cfg.fill(rowsOf);
    setLangTable(key => this.coreContainer.getLang(key)?.cfgData.content);
    this.inited = true;
  }

  async #load(): Promise<void> {
    const files = this.cfg.tables.map(table => `${table.name}.json`);
    const tables = await ServiceCenter.zipFileService.read(files);
    // A restart has come between, or the load that it began was the faster one.
    if (this.status !== ServiceState.Initing) return;
    if (!tables.every(Array.isArray)) {
      ServiceCenter.zipFileService.giveUp(files[tables.findIndex(rows => !Array.isArray(rows))]);
      return;
    }
    this.fill(name => tables[files.indexOf(`${name}.json`)]);
    this.invokeInited();
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    cfgService: CfgService;
  }
}
registerService('cfgService', CfgService, { place: 2, priority: 9 });
