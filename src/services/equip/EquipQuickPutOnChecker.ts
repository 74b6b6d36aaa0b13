import { EQUIP_PARTS, type EquipPart, MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { clock } from '@/engine/clock';
import { timers } from '@/engine/timers';
import { countOf, type ItemRecord, uidOf } from '../bag/UserMaterial';
import { GeneralUtil } from '../hero/GeneralUtil';
import { ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';
import type { UserEquip } from './UserEquip';

const PROMPT = LocationIds.Equip.EquipQuickPutOnView;

export interface EquipOffer {
  type: MaterialType;
  seat: number;
  part: EquipPart;
  equipUid: number;
  /** Now, unless given. The countdown goes on during the battles that close the prompt. */
  offeredAt?: number;
}

/** Offers new pieces for a bare part or in place of a weaker one, one at a time and never during a battle. */
export class EquipQuickPutOnChecker {
  static readonly #instance = new EquipQuickPutOnChecker();

  /** The uids of the new pieces, as they came. */
  #queue: number[] = [];
  #offered: { uid: number; at: number } | undefined;

  static getInstance(): EquipQuickPutOnChecker {
    return EquipQuickPutOnChecker.#instance;
  }

  putCheckEquip(records: readonly ItemRecord[]): void {
    const gone = records.filter(record => countOf(record) === 0).map(uidOf);
    this.#queue = [...this.#queue, ...records.map(uidOf)].filter(uid => !gone.includes(uid));
    this.delayCheckEquips();
  }

  /** Looks at the queue at the end of the frame. The windows that hold it back call this when they close. */
  delayCheckEquips(): void {
    timers.later(this, this.checkEquip);
  }

  checkEquip(): void {
    if (this.#queue.length === 0 || windows()?.isComing(PROMPT) || windows()?.isBattleShown) return;
    const chances = this.#chances();
    const chance =
      chances.find(({ worn }) => !worn) ??
      chances.find(({ worn, best }) => best.define.cfgData.wear > worn!.define.cfgData.wear);
    if (!chance) {
      this.clear();
      return;
    }
    const { seat, part, best, worn } = chance;
    if (best.uid !== this.#offered?.uid) this.#offered = { uid: best.uid, at: clock.now };
    const { uid: equipUid, at: offeredAt } = this.#offered;
    const offer: EquipOffer = { type: MaterialType.Equip, seat, part, equipUid, offeredAt };
    console.log(worn ? '更换新装备' : '穿戴新装备', offer);
    windows()?.showLocationView(PROMPT, offer);
  }

  /** The most powerful of the queued pieces that the player could put on that part. */
  getMaxEquips(part: EquipPart): UserEquip | undefined {
    const { equipService, playerService } = ServiceCenter;
    const power = (piece?: UserEquip) => (piece ? GeneralUtil.getMaterialEquipPower(piece.uid) : 0);
    return this.#queue
      .flatMap(uid => equipService.getUserEquipByUid(uid) ?? [])
      .filter(({ define }) => define.part() === part && define.cfgData.wearLv <= playerService.userInfo.level)
      .filter(piece => !isWornByAnybody(piece.uid))
      .reduce<UserEquip | undefined>((best, piece) => (power(piece) > power(best) ? piece : best), undefined);
  }

  clear(): void {
    this.#queue = [];
    this.#offered = undefined;
    timers.clearAll(this);
  }

  /** Every part of a taken seat for which a piece is queued, seat by seat. */
  #chances() {
    const { battleListService: lineup, equipService } = ServiceCenter;
    const candidates = EQUIP_PARTS.flatMap(part => this.getMaxEquips(part) ?? []);
    const taken = lineup.getBattleInfoList().filter(record => lineup.isHaveHeroBySeatId(record.battleIndex));
    return taken.flatMap(record =>
      candidates.map(best => {
        const part = best.define.part();
        return {
          seat: record.battleIndex,
          part,
          best,
          worn: equipService.getUserEquipByUid(record.getEquip(part)),
        };
      }),
    );
  }
}

export function isWornByAnybody(uid: number): boolean {
  return ServiceCenter.equipService.isEquipOnLine(uid) || ServiceCenter.petEquipService.isPetEquipOnLine(uid);
}
