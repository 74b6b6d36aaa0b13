import { ForgeDataKey, ForgeType } from '@/core/const/equipment/forge';
import type { EquipPart } from '@/core/const/items';
import { ForgeServiceEvents } from '@/core/events/equipment/ForgeServiceEvents';
import { msgSeat } from '@/generated/messages';
import type { RequestType } from '@/net/codec/MessageType';
import { MaterialUtil } from '../bag/MaterialUtil';
import { ImmediateService } from '../ImmediateService';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { SEATS } from '../seat/seats';
import { ForgeUtil } from './ForgeUtil';

/** The kinds of the first three tabs, by `ForgeType`. */
export const KIND_OF_TAB: readonly ForgeDataKey[] = Object.values(ForgeDataKey);

/** When a seat has something to do on a tab whose page is another feature's; that feature enters it here. */
export const forgeTabChecks: Partial<Record<ForgeType, (seat: number) => boolean>> = {};

/** Strengthening, refining and forging, and what the forge window has chosen. The levels are the seats'. */
export class ForgeService extends ImmediateService {
  readonly #chosen = this.perLogin(() => ({ tab: ForgeType.EquipStre, washPart: 0 }));

  getForgeType(): ForgeType {
    return this.#chosen.tab;
  }

  setForgeType(tab: ForgeType): void {
    this.#chosen.tab = tab;
    this.dispatchEvent(ForgeServiceEvents.ForgeTypeChangedEvent);
  }

  getForgeWashPartId(): number {
    return this.#chosen.washPart;
  }

  setForgeWashPartId(part: EquipPart): void {
    this.#chosen.washPart = part;
    this.dispatchEvent(ForgeServiceEvents.ForgeWashPartChangeEvent);
  }

  /** This and the next two are named as their kinds. How many parts rise is for the server to say. */
  equipStre(seat: number) {
    return this.#raise(msgSeat.CSSeatEquipStre, seat, ForgeDataKey.EquipStreng);
  }

  equipRefine(seat: number) {
    return this.#raise(msgSeat.CSSeatEquipRefine, seat, ForgeDataKey.EquipRefine);
  }

  equipForge(seat: number) {
    return this.#raise(msgSeat.CSSeatEquipForge, seat, ForgeDataKey.EquipForge);
  }

  /** Whether the seat can take a step of that kind now. */
  checkForgetEquipRedInfo(seat: number, kind: ForgeDataKey): boolean {
    if (!ServiceCenter.battleListService.isHaveHeroBySeatId(seat)) return false;
    const cost = ForgeUtil.getEquipCost(seat, kind);
    return (
      cost !== undefined &&
      !ForgeUtil.equipStrengIsMaxLevel(seat, kind) &&
      MaterialUtil.hasMaterialCount([cost])
    );
  }

  /** Who can take a step of that kind where this seat has all that the player's level allows. */
  otherSeatToRaise(seat: number, kind: ForgeDataKey): number | undefined {
    if (!ForgeUtil.equipStrengIsMaxLevel(seat, kind)) return undefined;
    return SEATS.find(other => this.checkForgetEquipRedInfo(other, kind));
  }

  /** Whether the seat can do something on the chosen tab; washing never asks for attention. */
  checkForgeTypeRedInfoBySeatId(seat: number): boolean {
    const { tab } = this.#chosen;
    if (KIND_OF_TAB[tab]) return this.checkForgetEquipRedInfo(seat, KIND_OF_TAB[tab]);
    return forgeTabChecks[tab]?.(seat) ?? false;
  }

  checkHeroHeadListRedInfo(seat: number): boolean {
    return (
      ServiceCenter.battleListService.isHaveHeroBySeatId(seat) && this.checkForgeTypeRedInfoBySeatId(seat)
    );
  }

  checkOneKeyForgeRedInfo(): boolean {
    return this.checkForgeTypeRedInfoBySeatId(ServiceCenter.battleListService.currentListIndex);
  }

  #raise(type: RequestType<{ seatId: number }, { seat: msgSeat.Seat }>, seatId: number, kind: ForgeDataKey) {
    const lineup = ServiceCenter.battleListService;
    const before = lineup.getFighterInfoByIndex(seatId);
    return this.ask(type, { seatId }, ({ seat }) => {
      lineup.applySeat(seat);
      const walk = ForgeUtil.getStreEffectData(before, lineup.getFighterInfoByIndex(seatId), kind);
      if (walk.effectNum > 0 || walk.stopIndex > 0)
        this.dispatchEvent(ForgeServiceEvents.SeatEquipStre, walk);
    });
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    forgeService: ForgeService;
  }
}
registerService('forgeService', ForgeService, { place: 21 });
