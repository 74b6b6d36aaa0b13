import { BattleCamp } from '@/core/const/battle/battle';
import type { Point } from '@/core/util/MathUtil';
import { ScreenUtil } from '@/core/util/ScreenUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

/** Places up to this one lie in the lower half of the field. */
const LAST_LOWER_PLACE = 10;
const USUAL_SHIFT = { x: 70, y: 50 };

/** Where fighters stand and strike, around the middle of the screen. */
export class BattlePosUtil {
  static #pinnedCentre: Point | undefined;

  static get centre(): Point {
    return BattlePosUtil.#pinnedCentre ?? ScreenUtil.getCenterPos();
  }

  /** An open field keeps its middle and is moved as a whole, so that no run under way misses its goal. */
  static pinCentre(isPinned: boolean): void {
    BattlePosUtil.#pinnedCentre = isPinned ? ScreenUtil.getCenterPos() : undefined;
  }

  /** A place without a row is the middle itself. */
  static getRealBattlePos(place: number): Point {
    const { centre } = BattlePosUtil;
    const pos = ServiceCenter.cfgService.coreContainer.getBattlePos(place)?.pos;
    if (pos) return { x: centre.x + pos.x, y: centre.y + pos.y };
    console.warn('未找到战场坑位', place);
    return centre;
  }

  /** Where one stands to strike whoever holds a place. */
  static getAttackBattlePos(place: number, shift: Point = USUAL_SHIFT): Point {
    const { x, y } = BattlePosUtil.getRealBattlePos(place);
    const way = place > LAST_LOWER_PLACE ? 1 : -1;
    return { x: x + way * shift.x, y: y + way * shift.y };
  }

  /** Where an effect lands that strikes a whole camp. */
  static getGroupSkillEffectPos(camp: BattleCamp): Point {
    return BattlePosUtil.getRealBattlePos(camp === BattleCamp.Attacker ? 101 : 102);
  }

  /** Where a fighter of this camp stands to strike the whole of the other. */
  static getGroupSkillAttackPos(camp: BattleCamp): Point {
    return BattlePosUtil.getRealBattlePos(camp === BattleCamp.Attacker ? 103 : 104);
  }
}
