import type { ExpDungeonDefine } from '@/config/rows/copy';
import { TimesId } from '@/core/const/TimesId';
import { Tips } from '@/core/Tips';
import { msgExpdungeon } from '@/generated/messages';
import { ImmediateService } from '../ImmediateService';
import { registerService, ServiceCenter } from '../ServiceCenter';

type Handler = () => void;

/** The experience copy; its state is asked for when its window opens. */
export class ExpCopyService extends ImmediateService {
  readonly #copy = this.perLogin(() => ({
    run: undefined as msgExpdungeon.Expdungeon | undefined,
    topDict: {} as Readonly<Record<number, number | undefined>>,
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

  checkExpcopyTimes(layer: ExpDungeonDefine): boolean {
    return layer === this.getBattleCfgData() && ServiceCenter.timesService.isHasNumAndProp(TimesId.Exdungeon);
  }

  expdungeonQuery(onDone: Handler, onFailed?: Handler): void {
    const keep = ({ topDict }: msgExpdungeon.SCExpdungeonQuery) => {
      this.#copy.topDict = topDict;
      onDone();
    };
    this.request(msgExpdungeon.CSExpdungeonQuery, {}, keep, onFailed, onFailed);
  }

  expdungeonEnter(expdungeonId: number, onDone: Handler, onFailed?: Handler): void {
    const keep = ({ expdungeon, isFirst }: msgExpdungeon.SCExpdungeonEnter) => {
      Object.assign(this.#copy, { run: expdungeon, isFirst, isPass: false });
      onDone();
    };
    this.request(msgExpdungeon.CSExpdungeonEnter, { expdungeonId }, keep, onFailed, onFailed);
  }

  expdungeonBattle(
    npcUid: number,
    show: (reply: msgExpdungeon.SCExpdungeonBattle) => void,
    onFailed?: Handler,
  ): void {
    const keep = (reply: msgExpdungeon.SCExpdungeonBattle) => {
      Object.assign(this.#copy, { run: reply.expdungeon, isPass: reply.isPass });
      show(reply);
    };
    this.requestOnce(msgExpdungeon.CSExpdungeonBattle, { npcUid }, keep, onFailed);
  }

  expdungeonClaim(onDone: Handler): void {
    this.requestOnce(msgExpdungeon.CSExpdungeonClaim, {}, ({ awards }) => {
      onDone();
      Tips.shared.showMaterials(awards);
    });
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    expCopyService: ExpCopyService;
  }
}
registerService('expCopyService', ExpCopyService, { place: 36 });
