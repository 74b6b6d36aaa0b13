import { Containers } from '@/config/Containers';
import { setLangTable } from '@/core/text/LANG';
import { ServiceBase, ServiceState } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';

/** The static data of the game. The containers exist from the start and are filled once a page. */
export class CfgService extends ServiceBase {
  readonly cfg = new Containers();

  readonly funcContainer = this.cfg.funcContainer;
  readonly battleContainer = this.cfg.battleContainer;
  readonly coreContainer = this.cfg.coreContainer;
  readonly materialContainer = this.cfg.materialContainer;
  readonly mailContainer = this.cfg.mailContainer;
  readonly userContainer = this.cfg.userContainer;
  readonly forgetContainer = this.cfg.forgetContainer;
  readonly shopContainer = this.cfg.shopContainer;
  readonly copyContainer = this.cfg.copyContainer;
  readonly recoveryContainer = this.cfg.recoveryContainer;
  readonly arenaContainer = this.cfg.arenaContainer;
  readonly bossContainer = this.cfg.bossContainer;
  readonly spiritContainer = this.cfg.spiritContainer;
  readonly growUpContainer = this.cfg.growUpContainer;
  readonly teamdungeonContainer = this.cfg.teamdungeonContainer;
  readonly activityContainer = this.cfg.activityContainer;
  readonly sectContainer = this.cfg.sectContainer;
  readonly lingXiaoContainer = this.cfg.lingXiaoContainer;
  readonly leiMingContainer = this.cfg.leiMingContainer;
  readonly vipTaskContainer = this.cfg.vipTaskContainer;
  readonly dailyTaskContainer = this.cfg.dailyTaskContainer;
  readonly masterContainer = this.cfg.masterContainer;
  readonly jzlxContainer = this.cfg.jzlxContainer;
  readonly competitionContainer = this.cfg.competitionContainer;
  readonly wudaohuiContainer = this.cfg.wudaohuiContainer;

  inited = false;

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
