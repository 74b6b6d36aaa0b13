import type { ExpDungeonDefine } from '@/config/rows/copy';
import { TimesId } from '@/core/const/TimesId';
import { Tips } from '@/core/Tips';
import { msgExpdungeon } from '@/generated/messages';
import { ImmediateService } from '../ImmediateService';
import { registerService, ServiceCenter } from '../ServiceCenter';

/** The experience copy; its state is asked for when its window opens. */
export class ExpCopyService extends ImmediateService {
  readonly #copy = this.perLogin(() => ({
    run: undefined as msgExpdungeon.Expdungeon | undefined,
    topDict: {} as Readonly<Record<number, number | undefined>>,
    openId: 0,
    isFirst: false,
    isPass: false,
  }));

  /** The second claim of this run is free. */
  get isFirst(): boolean {
    return this.#copy.isFirst;
  }

  /** The last battle won the layer's last stage. */
  get isPass(): boolean {
    return this.#copy.isPass;
  }

  /** The present or last run. */
  getExpCopyInfo(): msgExpdungeon.Expdungeon | undefined {
    return this.#copy.run;
  }

  /** Layer id to its best stage, from 0. */
  getExpTopDict(): Readonly<Record<number, number | undefined>> {
    return this.#copy.topDict;
  }

  /** The layer in which the player fights. */
  getBattleCfgData(): ExpDungeonDefine | undefined {
    return ServiceCenter.cfgService.copyContainer.getExpDungeonAt(ServiceCenter.playerService.userInfo.level);
  }

  /** Whether a run was broken off that goes on from there, at no further use. Its layer may be outgrown by now. */
  canResume(layer: ExpDungeonDefine): boolean {
    return this.#copy.openId > 0 && layer === this.getBattleCfgData();
  }

  checkExpcopyTimes(layer: ExpDungeonDefine): boolean {
    return layer === this.getBattleCfgData() && ServiceCenter.timesService.isHasNumAndProp(TimesId.Exdungeon);
  }

  /** The reply also has the last run, `ended`, while its second claim is still offered. */
  expdungeonQuery() {
    return this.ask(msgExpdungeon.CSExpdungeonQuery, {}, ({ topDict, openId, ended, isFirst, isPass }) => {
      Object.assign(this.#copy, { topDict, openId });
      if (ended) Object.assign(this.#copy, { run: ended, isFirst, isPass });
    });
  }

  expdungeonEnter(expdungeonId: number) {
    return this.ask(msgExpdungeon.CSExpdungeonEnter, { expdungeonId }, ({ expdungeon, isFirst }) => {
      Object.assign(this.#copy, { run: expdungeon, isFirst, isPass: false });
    });
  }

  expdungeonBattle(npcUid: number) {
    return this.ask(msgExpdungeon.CSExpdungeonBattle, { npcUid }, ({ expdungeon, isPass }) => {
      Object.assign(this.#copy, { run: expdungeon, isPass });
    });
  }

  expdungeonClaim() {
    return this.ask(msgExpdungeon.CSExpdungeonClaim, {}, ({ awards }) => Tips.shared.showMaterials(awards));
  }

  /** Goes without the second claim. */
  expdungeonLeave(): void {
    this.tell(msgExpdungeon.CSExpdungeonLeave);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    expCopyService: ExpCopyService;
  }
}
registerService('expCopyService', ExpCopyService, { place: 36 });
