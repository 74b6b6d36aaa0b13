/*
 * Keeps the player's seat equipment and answers what is spare, what may be smelted and which god
 * pieces can be made or lifted. The query fills the store, and change notices and replies update
 * it by record. Whether a piece is worn isn't stored here: each question asks the battle list anew
 * and treats whatever it doesn't name as spare. Requests to the server change the store only once
 * the reply or a notice arrives, and then announce it by event.
 */
import { powerOf } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import { EQUIP_PARTS, type EquipPart, MaterialType, Quality } from '@/core/const/items';
import { EquipServiceEvents } from '@/core/events/equipment/EquipServiceEvents';
import { msgEquip } from '@/generated/messages';
import { MaterialUtil } from '../bag/MaterialUtil';
import { OwnedItemService } from '../bag/OwnedItemService';
import { GeneralUtil } from '../hero/GeneralUtil';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { EquipQuickPutOnChecker } from './EquipQuickPutOnChecker';
import { godEquipCost, godPrice, isGodPiece } from './godEquipCost';
import { UserEquip } from './UserEquip';
import { onePiece, PIECES, type WashedRecord } from './WashedPiece';

/** Smelting spares so many pieces of each part: one for every seat. */
const RETAINED_OF_A_PART = 4;

/** Every piece of seat equipment, worn or in the bag. Which seat wears what is the seats' to tell. */
export class EquipService extends OwnedItemService<UserEquip> {
  readonly materialType = MaterialType.Equip;
  protected readonly changeEvent = EquipServiceEvents.NotifyEquipUpdate;

  override init(): void {
    super.init();
    this.onNotice('SCEquipChange', ({ equips }) => this.#onChange(equips));
    // The event can carry a piece of another kind, which #takeGodEquip drops.
    this.listen(this, EquipServiceEvents.GodEquipNotify, ({ data }) => this.#takeGodEquip(data));
    this.startQuery(msgEquip.CSEquipQuery, {}, ({ equips }) => this.fill(equips));
  }

  override clear(): void {
    super.clear();
    // The checker is a single shared instance that outlives the stored pieces. Without this, its
    // queued uids and its pending check would carry over.
    EquipQuickPutOnChecker.getInstance().clear();
  }

  getUserEquipByUid(uid: number | undefined): UserEquip | null {
    return this.getUserMaterialByUnique(uid);
  }

  getEquipPartByEUid(uid: number | undefined): EquipPart | null {
    return this.getUserEquipByUid(uid)?.define.part() ?? null;
  }

  getEquipAllUids(): number[] {
    return this.uidsExcept([]);
  }

  isEquipOnLine(uid: number): boolean {
    return wornUids().includes(uid);
  }

  /**
   * Despite the name, true gives every piece, worn or not, and false gives only the spare ones.
   */
  getEquipOnlineAllUids(withWorn: boolean): number[] {
    return this.uidsExcept(withWorn ? [] : wornUids());
  }

  getAllEquipsByPart(part: EquipPart): UserEquip[] {
    return this.getUserMaterials().filter(piece => piece.define.part() === part);
  }

  getEquipsOffLineByPart(part: EquipPart): number[] {
    return spareUids(this.getAllEquipsByPart(part));
  }

  /** Whether the player may wear a spare piece of the part that has more power than the given one, or than none. */
  hasSpareAbove(part: EquipPart, uid: number): boolean {
    const { level } = ServiceCenter.playerService.userInfo;
    const toBeat = GeneralUtil.getMaterialEquipPower(uid);
    // The comparison is strict: against a worn piece of power 100, a spare of 100 doesn't count
    // and one of 120 does, provided that the player has reached its level.
    const better = this.getAllEquipsByPart(part).filter(
      ({ define: { cfgData: row } }) => row.wearLv <= level && powerOf(row) > toBeat,
    );
    return spareUids(better).length > 0;
  }

  getGodEquipOffLine(): number[] {
    return spareUids(
      this.getUserMaterials().filter(({ define: { cfgData: row } }) => {
        // Two kinds pass: pieces marked as god pieces, where a missing mark counts as 0, and those
        // of red quality or above that have no wearing level.
        return (row.isGod ?? 0) > 0 || (row.qual >= Quality.Red && row.wearLv === 0);
      }),
    );
  }

  /**
   * With five equal weapons, one of them worn, the worn one and three spares are retained and the
   * fifth may be smelted.
   */
  getRetainEquips(): number[] {
    return this.retained(RETAINED_OF_A_PART, this.getEquipOnlineAllUids(false));
  }

  getEquipGodComposeCostNumber(fromWearLv: number, toWearLv: number): number {
    return godEquipCost(ServiceCenter.cfgService.forgetContainer, fromWearLv, toWearLv);
  }

  /** None where the part is bare or wears an ordinary piece. */
  getWornGodEquip(seat: number, part: EquipPart): UserEquip | undefined {
    const piece = this.getUserEquipByUid(
      ServiceCenter.battleListService.getFighterInfoByIndex(seat)?.getEquip(part),
    );
    return piece && isGodPiece(piece.define) ? piece : undefined;
  }

  isCheckActGodEquip(part: EquipPart, seat: number): boolean {
    // Where no piece is left to make, the id falls back to 0, and a missing target means no.
    const target = this.getMaterialById(GeneralUtil.getShenZhuangIdByNotAct(seat, part) ?? 0);
    // Making a piece depends on one fixed starting level, while lifting one depends on the wearing
    // level of the target.
    if (!target || ServiceCenter.playerService.userInfo.level < GameConst.equip_initial_level) return false;
    return MaterialUtil.hasMaterialCount([godPrice(ServiceCenter.cfgService.forgetContainer, target)]);
  }

  isCheckComposeGodEquip(uid: number): boolean {
    const current = this.getUserEquipByUid(uid)?.define;
    // An unknown uid gives no current piece, hence no target, and the answer is no. The current
    // piece is also passed on to the price, unlike when a piece is first made.
    const target =
      current &&
      this.getMaterialById(GeneralUtil.getNextLevelEquipId(current.cfgData.id, current.part()) ?? 0);
    if (!target || ServiceCenter.playerService.userInfo.level < target.cfgData.wearLv) return false;
    return MaterialUtil.hasMaterialCount([
      godPrice(ServiceCenter.cfgService.forgetContainer, target, current),
    ]);
  }

  /**
   * The first argument is a uid when upgrading and a part otherwise, so it must match the flag.
   * The seat matters only when making a piece.
   */
  isCheckItemShenZhuang(uidOrPart: number, seat: number, upgrade: boolean): boolean {
    return upgrade ? this.isCheckComposeGodEquip(uidOrPart) : this.isCheckActGodEquip(uidOrPart, seat);
  }

  /** Whether a god piece can be made or lifted on the seat, or a spare one broken up. */
  checkShenZhuang(seat: number): boolean {
    if (!ServiceCenter.battleListService.isHaveHeroBySeatId(seat)) return false;
    const hasStep = (part: EquipPart) => {
      const worn = this.getWornGodEquip(seat, part);
      // A bare part and one with an ordinary piece both take the way of making a god piece; only a
      // worn god piece is checked for lifting.
      return this.isCheckItemShenZhuang(worn?.uid ?? part, seat, worn !== undefined);
    };
    // Spare god pieces belong to the whole bag, so a single one makes the answer yes for every
    // seat that has a hero.
    return EQUIP_PARTS.some(hasStep) || this.getGodEquipOffLine().length > 0;
  }

  /** Rolls new lines, which the server holds until they are kept or rolled again. */
  equipWash(equipUid: number, lockIdxs: readonly number[]) {
    const keep = ({ wash }: msgEquip.SCEquipWash) => {
      // Looked up when the reply arrives, since the piece may have gone meanwhile. The roll is
      // kept beside the piece's own lines, which change only on saving; the event goes out either
      // way.
      const piece = this.getUserEquipByUid(equipUid);
      if (piece) piece.unseenRoll = wash;
      this.dispatchEvent(EquipServiceEvents.EquipWashBack, wash);
    };
    return this.ask(msgEquip.CSEquipWash, { equipUid, lockIdxs: [...lockIdxs] }, keep, onePiece(equipUid));
  }

  equipWashSave(equipUid: number) {
    const keep = ({ equip }: msgEquip.SCEquipWashSave) => {
      this.update([equip]);
      this.dispatchEvent(EquipServiceEvents.EquipWashSaveBack, equip.wash);
    };
    return this.ask(msgEquip.CSEquipWashSave, { equipUid }, keep, onePiece(equipUid));
  }

  /** Smelts spare pieces of any kind of equipment; they leave their services by the change notices. */
  equipDecompose(equipUids: readonly number[]) {
    // Only announces the awards. The pieces are still stored at this point, until the change
    // notice takes them out.
    const keep = ({ awards }: msgEquip.SCEquipDecompose) =>
      this.dispatchEvent(EquipServiceEvents.EquipDecompose, awards);
    const about = equipUids.length === 1 ? onePiece(equipUids[0]) : PIECES;
    return this.ask(msgEquip.CSEquipDecompose, { equipUids: [...equipUids] }, keep, about);
  }

  /** Lifts a worn god piece. */
  equipUpGrade(equipUid: number) {
    // Takes the same path as a god piece that arrives by event, so listeners get
    // GodEquipComposeEvent in both cases.
    const keep = ({ equip }: msgEquip.SCEquipUpgrade) => this.#takeGodEquip(equip);
    return this.ask(msgEquip.CSEquipUpgrade, { equipUid }, keep, onePiece(equipUid));
  }

  protected createItem(): UserEquip {
    return new UserEquip();
  }

  #onChange(records: readonly WashedRecord[]): void {
    // One record of this kind is enough to pass on the whole notice, other kinds included. The
    // checker keeps only uids and later looks them up here, skipping those it can't find.
    if (!records.some(record => record.t === this.materialType)) return;
    this.update(records);
    EquipQuickPutOnChecker.getInstance().putCheckEquip(records);
  }

  #takeGodEquip(record: WashedRecord): void {
    if (record.t !== this.materialType) return;
    this.update([record]);
    this.dispatchEvent(EquipServiceEvents.GodEquipComposeEvent);
  }
}

function wornUids(): number[] {
  return ServiceCenter.battleListService.getOnlineEquips();
}

/**
 * Keeps the order of the pieces. The worn uids are fetched once for the whole list, not once for
 * each piece.
 */
function spareUids(pieces: readonly UserEquip[]): number[] {
  const worn = wornUids();
  return pieces.map(piece => piece.uid).filter(uid => !worn.includes(uid));
}

declare module '@/services/ServiceCenter' {
  interface Services {
    equipService: EquipService;
  }
}
registerService('equipService', EquipService, { place: 10, priority: 8 });
