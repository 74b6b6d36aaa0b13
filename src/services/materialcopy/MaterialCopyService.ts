/*
 * Keeps the ids of the won material copies for one login, asks the server to fight or sweep a
 * copy, and tells whether one has a free try left. The start query and the battle reply both write
 * the list, but only the battle reply goes through the setter, so only it dispatches the change
 * event. Whether a copy is open and how many tries are left is looked up at each check, so the red
 * dot keeps no state here.
 */
import { MaterialCopyEvents } from '@/core/events/adventure/MaterialCopyEvents';
import { Tips } from '@/core/Tips';
import { msgDailydungeon } from '@/generated/messages';
import { ImmediateService } from '../ImmediateService';
import { registerService, ServiceCenter } from '../ServiceCenter';

/** The material copies. The start doesn't wait for their record. */
export class MaterialCopyService extends ImmediateService {
  readonly #copies = this.perLogin(() => ({ passIds: [] as readonly number[] }));

  override init(): void {
    super.init();
    this.startQuery(msgDailydungeon.CSDailydungeonQuery, {}, ({ passIds }) => {
      this.#copies.passIds = passIds;
    });
  }

  /** The copies that were won once, and so are swept. */
  getMaterialCopyPassIds(): readonly number[] {
    return this.#copies.passIds;
  }

  /**
   * Replaces the whole list, so a caller must pass every won id and not just the newest.
   */
  setMaterialCopyPassIds(passIds: readonly number[]): void {
    this.#copies.passIds = passIds;
    this.dispatchEvent(MaterialCopyEvents.MaterialCopyPassIdChange);
  }

  dailydungeonBattle(id: number) {
    const keep = ({ passIds }: msgDailydungeon.SCDailydungeonBattle) => this.setMaterialCopyPassIds(passIds);
    return this.ask(msgDailydungeon.CSDailydungeonBattle, { id }, keep, ['material copy']);
  }

  /**
   * A sweep only shows its awards; the list of won ids stays as it was.
   */
  dailydungeonSaodang(id: number) {
    return this.ask(msgDailydungeon.CSDailydungeonSaodang, { id }, ({ awards }) =>
      Tips.shared.showMaterials(awards),
    );
  }

  /** Whether a copy is open and has its free try. */
  materialCopyInfoById(id: number): boolean {
    const copy = ServiceCenter.cfgService.copyContainer.getDailyDungeonDefine(id);
    // An unknown id gives undefined, which fails the comparison with true, so `free` is read only
    // from a copy that exists.
    return copy?.isOpen() === true && ServiceCenter.timesService.getSubNumById(copy.cfgData.free) > 0;
  }

  materialCopyRedInfo(): boolean {
    const copies = ServiceCenter.cfgService.copyContainer.getAllDailyDungeonDefines();
    return copies.some(copy => this.materialCopyInfoById(copy.cfgData.id));
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    materialCopyService: MaterialCopyService;
  }
}
registerService('materialCopyService', MaterialCopyService, { place: 35 });
