import type { FabaoEquipQuery } from '@/config/containers/MaterialContainer';
import type { FabaoEquipDefine } from '@/config/rows/fabao';
import { MaterialType } from '@/core/const/items';
import { FabaoEquipServiceEvents as Events } from '@/core/events/equipment/FabaoEquipServiceEvents';
import { msgFabao } from '@/generated/messages';
import { OwnedItemService } from '../bag/OwnedItemService';
import { onePiece } from '../equip/WashedPiece';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { FABAO_SLOTS } from './fabaoRules';
import { UserFabaoEquip } from './UserFabaoEquip';

/** Every piece of a magic treasure, set in or in the bag. */
export class FabaoEquipService extends OwnedItemService<UserFabaoEquip> {
  readonly materialType = MaterialType.FabaoEquip;
  protected readonly changeEvent = Events.FabaoEquipChange;

  override init(): void {
    super.init();
    this.onNotice('SCFabaoequipChange', ({ fabaoequips }) => this.update(fabaoequips));
    this.startQuery(msgFabao.CSFabaoequipQuery, {}, ({ fabaoequips }) => this.fill(fabaoequips));
  }

  getFabaoEquipInfoByUid(uid: number | undefined): UserFabaoEquip | null {
    return this.getUserMaterialByUnique(uid);
  }

  /** The worn ones first, and then the best. */
  getAllEquipsByStype(slot: number): UserFabaoEquip[] {
    const worn = ServiceCenter.fabaoService.getOnlineEquips();
    const isWorn = ({ uid }: UserFabaoEquip) => Number(worn.includes(uid));
    return this.getUserMaterials()
      .filter(({ define }) => define.cfgData.stype === slot)
      .sort((a, b) => isWorn(b) - isWorn(a) || b.define.cfgData.wear - a.define.cfgData.wear);
  }

  /** A whole treasure that the seat could wear by now, in slot order. */
  getWholeSet(seat: number): UserFabaoEquip[] | undefined {
    const { fabaoService, playerService } = ServiceCenter;
    const wearable = FABAO_SLOTS.map(slot =>
      this.getAllEquipsByStype(slot).filter(
        ({ uid, define }) =>
          define.cfgData.wearLv <= playerService.userInfo.level &&
          !fabaoService.isFabaoEquipOnlineOtherSeatId(uid, seat),
      ),
    );
    return wearable[0]
      .map(first => wearable.flatMap(pieces => pieces.find(piece => isOfOneTreasure(piece, first)) ?? []))
      .find(pieces => pieces.length === FABAO_SLOTS.length);
  }

  /** The spare pieces that meet an entry of a compose price. */
  searchFabaoEquip(entry: FabaoEquipQuery): UserFabaoEquip[] {
    return this.#spare.filter(({ define }) => define.meets(entry));
  }

  getAllUnOnlineFabaoEquips(): number[] {
    return this.#spare.map(({ uid }) => uid);
  }

  getRetainEquips(): number[] {
    return this.retained(4, this.getAllUnOnlineFabaoEquips());
  }

  /** Whether a spare piece could fill a slot, or better what it holds within the same treasure. */
  isCanChangeFabaoEquip(slot: number, worn?: FabaoEquipDefine): boolean {
    const { level } = ServiceCenter.playerService.userInfo;
    return this.#spare.some(({ define: { cfgData: row } }) => {
      if (row.stype !== slot || row.wearLv > level) return false;
      return !worn || (row.wear > worn.cfgData.wear && row.ascription === worn.cfgData.ascription);
    });
  }

  async fabaoPuton(seatId: number, fabaoequipUid: number) {
    return this.#reread(seatId, await this.ask(msgFabao.CSFabaoPuton, { seatId, fabaoequipUid }));
  }

  async fabaoTakeoff(seatId: number, fabaoequipStype: number) {
    return this.#reread(seatId, await this.ask(msgFabao.CSFabaoTakeoff, { seatId, fabaoequipStype }));
  }

  /** The piece rises a star and keeps its uid; the others are used up. */
  fabaoequipMix(fabaoequipUid: number, fabaoequipUids: number[]) {
    const keep = ({ fabaoequip }: msgFabao.SCFabaoequipMix) => {
      this.update([fabaoequip]);
      this.dispatchEvent(Events.FabaoEquipComposeEvent);
    };
    return this.ask(
      msgFabao.CSFabaoequipMix,
      { fabaoequipUid, fabaoequipUids },
      keep,
      onePiece(fabaoequipUid),
    );
  }

  /** The new lines are only a preview until they are saved. */
  fabaoequipWash(fabaoequipUid: number, lockIdxs: readonly number[]) {
    const fields = { fabaoequipUid, lockIdxs: [...lockIdxs] };
    const keep = ({ wash }: msgFabao.SCFabaoequipWash) => {
      const piece = this.getFabaoEquipInfoByUid(fabaoequipUid);
      if (piece) piece.unseenRoll = wash;
      this.dispatchEvent(Events.FabaoEquipWashEvent);
    };
    return this.ask(msgFabao.CSFabaoequipWash, fields, keep, onePiece(fabaoequipUid));
  }

  fabaoequipWashSave(fabaoequipUid: number) {
    const keep = ({ fabaoequip }: msgFabao.SCFabaoequipWashSave) => {
      this.update([fabaoequip]);
      this.dispatchEvent(Events.FabaoEquipWashSaveEvent);
    };
    return this.ask(msgFabao.CSFabaoequipWashSave, { fabaoequipUid }, keep, onePiece(fabaoequipUid));
  }

  protected createItem(): UserFabaoEquip {
    return new UserFabaoEquip();
  }

  get #spare(): UserFabaoEquip[] {
    const worn = ServiceCenter.fabaoService.getOnlineEquips();
    return this.getUserMaterials().filter(({ uid }) => !worn.includes(uid));
  }

  /** A single record can't tell that its last piece has gone, and may be older by then than what all of them tell. */
  async #reread<Reply>(seatId: number, reply: Reply | undefined): Promise<Reply | undefined> {
    const seats = reply && (await ServiceCenter.fabaoService.fabaoQuery());
    const fabaoInfo = seats?.fabaos.find(record => record.seatId === seatId);
    if (!fabaoInfo) return undefined;
    this.dispatchEvent(Events.FabaoEquipPutonEvent, { fabaoInfo, seatId });
    return reply;
  }
}

const isOfOneTreasure = ({ define: a }: UserFabaoEquip, { define: b }: UserFabaoEquip) =>
  a.cfgData.ascription === b.cfgData.ascription;

declare module '@/services/ServiceCenter' {
  interface Services {
    fabaoEquipService: FabaoEquipService;
  }
}
registerService('fabaoEquipService', FabaoEquipService, { place: 13 });
