/*
 * Keeps the treasure record of each seat and answers what is worn where and which red dots are
 * due. Replies that cover all seats replace the records, while a reply for one seat is merged into
 * its record and announced through the battle list service. The pieces themselves live in the
 * equipment service, which asks here for the worn uids and reports each change of a slot by an
 * event.
 */
import { BattleListServiceEvents } from '@/core/events/equipment/BattleListServiceEvents';
import { FabaoEquipServiceEvents } from '@/core/events/equipment/FabaoEquipServiceEvents';
import { FabaoServiceEvents } from '@/core/events/equipment/FabaoServiceEvents';
import { msgFabao } from '@/generated/messages';
import { MaterialUtil } from '../bag/MaterialUtil';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { SEATS } from '../seat/seats';
import { FabaoSeatInfo } from './FabaoSeatInfo';
import { FABAO_SLOTS, treasureOf } from './fabaoRules';
import type { UserFabaoEquip } from './UserFabaoEquip';

/** The magic treasure of each seat, and the slot that its window has chosen. */
export class FabaoService extends ServiceBase {
  /**
   * Seats are looked up by id as the array index, so SEATS has to list the ids from 0 without
   * gaps.
   */
  readonly #state = this.perLogin(() => ({
    seats: SEATS.map(seat => new FabaoSeatInfo(seat)),
    slotIndex: 0,
  }));

  override init(): void {
    super.init();
    // The equipment service sends this after it has queried all seats anew, so the merge here
    // mainly serves to announce the change.
    this.listen(ServiceCenter.fabaoEquipService, FabaoEquipServiceEvents.FabaoEquipPutonEvent, ({ data }) =>
      this.updataSeatInfo(data.seatId, data.fabaoInfo as msgFabao.Fabao),
    );
    this.startQuery(msgFabao.CSFabaoQuery, {}, reply => this.#takeSeats(reply));
  }

  getFabaoSeatInfoBySeatId(seat: number): FabaoSeatInfo {
    return this.#state.seats[seat];
  }

  /** The uids of the pieces on all seats. */
  getOnlineEquips(): number[] {
    return this.#state.seats.flatMap(seat => Object.values(seat.putonDict));
  }

  isFabaoEquipOnline(uid: number): boolean {
    return this.getOnlineEquips().includes(uid);
  }

  isFabaoEquipOnlineOtherSeatId(uid: number, seat: number): boolean {
    // A piece worn on `seat` itself doesn't count, so it stays eligible when a whole set is sought
    // for that seat.
    return this.#state.seats.some(
      other => other.seatId !== seat && Object.values(other.putonDict).includes(uid),
    );
  }

  checkFabaoIsActivate(seat: number): boolean {
    return this.getFabaoSeatInfoBySeatId(seat).fabaoId !== undefined;
  }

  getSeatId(): number {
    return ServiceCenter.battleListService.currentListIndex;
  }

  getSelectFabaoEquipIdx(): number {
    return this.#state.slotIndex;
  }

  /** Listeners hear of it also when the slot stays the same. */
  setSelectFabaoEquipIdx(index: number): void {
    this.#state.slotIndex = index;
    this.dispatchEvent(FabaoServiceEvents.FabaogEquipIdxChangedEvent);
  }

  getNowSelectFabaoEquipInfo(): UserFabaoEquip | null {
    // The chosen index counts from 0 and slots from 1: index 0 reads slot 1.
    return this.getFabaoSeatInfoBySeatId(this.getSeatId()).pieceIn(this.#state.slotIndex + 1);
  }

  /**
   * Merges, so an empty `putonDict` in the record leaves the old pieces in place; only a full
   * query can clear a seat.
   */
  updataSeatInfo(seat: number, record: msgFabao.Fabao): void {
    this.getFabaoSeatInfoBySeatId(seat).parse(record);
    ServiceCenter.battleListService.dispatchEvent(BattleListServiceEvents.BattleListInfoChangedEvent);
  }

  fabaoQuery() {
    return this.ask(msgFabao.CSFabaoQuery, {}, reply => this.#takeSeats(reply));
  }

  fabaoActivate(seatId: number) {
    return this.ask(msgFabao.CSFabaoActivate, { seatId }, ({ fabao }) => this.updataSeatInfo(seatId, fabao));
  }

  fabaoUpgrade(seatId: number) {
    return this.ask(msgFabao.CSFabaoUpgrade, { seatId }, ({ fabao }) => {
      this.updataSeatInfo(seatId, fabao);
      this.dispatchEvent(FabaoServiceEvents.FabaoUpgradeEvent);
    });
  }

  checkFabaoRedInfo(): boolean {
    return SEATS.some(seat => this.checkFabaoRedInfoBySeatId(seat));
  }

  checkFabaoRedInfoBySeatId(seat: number): boolean {
    // A seat without a hero shows no dot, whatever its treasure could gain.
    if (!ServiceCenter.battleListService.isHaveHeroBySeatId(seat)) return false;
    const record = this.getFabaoSeatInfoBySeatId(seat);
    return (
      this.checkFaboUpgradeRedInfo(record) ||
      FABAO_SLOTS.some(slot => this.checkFabaoRedInfoByStype(seat, slot, record.pieceIn(slot) !== null))
    );
  }

  /** `isWorn` tells the dot of a filled slot from that of an empty one. */
  checkFabaoRedInfoByStype(seat: number, slot: number, isWorn: boolean): boolean {
    const piece = this.getFabaoSeatInfoBySeatId(seat).pieceIn(slot);
    // A caller that asks about the wrong state gets false, so the dots of a filled and of an empty
    // slot never light together.
    if (!ServiceCenter.battleListService.isHaveHeroBySeatId(seat) || isWorn !== (piece !== null))
      return false;
    // A better piece counts even before activation; composing counts only after it.
    return (
      ServiceCenter.fabaoEquipService.isCanChangeFabaoEquip(slot, piece?.define) ||
      (this.checkFabaoIsActivate(seat) && this.checkFabaoEquipComposeRedInfo(piece))
    );
  }

  checkFabaoEquipIsCanChange(): boolean {
    const worn = this.getNowSelectFabaoEquipInfo();
    return ServiceCenter.fabaoEquipService.isCanChangeFabaoEquip(this.#state.slotIndex + 1, worn?.define);
  }

  checkFabaoIsActivateRedInfo(seat: number): boolean {
    // Goes out with activation, since `fabaoId` is then set.
    return (
      !this.checkFabaoIsActivate(seat) && treasureOf(this.getFabaoSeatInfoBySeatId(seat).pieces) !== undefined
    );
  }

  checkFaboUpgradeRedInfo({ openLevel }: FabaoSeatInfo): boolean {
    // Owning exactly the price is enough: 10 of 10 lights the dot, 9 doesn't. Without an open
    // level there is no price to compare.
    return openLevel !== undefined && MaterialUtil.getMeterialCount(openLevel.cost) >= openLevel.cost.n;
  }

  /** Each entry claims all its candidates, so the dot never asks for a copy to be used as mere fodder. */
  checkFabaoEquipComposeRedInfo(piece: UserFabaoEquip | null): boolean {
    const claimed = new Set<UserFabaoEquip>();
    // Counts only the candidates that earlier entries haven't claimed. If two entries each need 1
    // and both match the same 3 spares, the first takes the set from 0 to 3 and passes; the second
    // adds 0, which is below 1, so the dot stays dark.
    const isMet = piece?.define.mixCost?.every(entry => {
      const before = claimed.size;
      for (const candidate of ServiceCenter.fabaoEquipService.searchFabaoEquip(entry)) claimed.add(candidate);
      return claimed.size - before >= entry.num;
    });
    // An empty slot, or a piece without a compose price, ends up here as undefined.
    return isMet ?? false;
  }

  #takeSeats({ fabaos }: msgFabao.SCFabaoQuery): void {
    // Starts each seat from a blank record, because parsing into the old one would keep pieces
    // that have since been taken off. Seats that the reply leaves out keep what they had.
    for (const record of fabaos)
      this.#state.seats[record.seatId] = new FabaoSeatInfo(record.seatId).parse(record);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    fabaoService: FabaoService;
  }
}
registerService('fabaoService', FabaoService, { place: 39 });
