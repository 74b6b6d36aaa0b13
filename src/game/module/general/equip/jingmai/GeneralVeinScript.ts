/*
 * Draws the vein of one seat from its current state and takes its next paid step. A step only
 * sends a request; the service's event then reads the state again, redraws, and picks the points
 * that flash by comparing with what was drawn before. The seat and the last drawn row are
 * remembered for this, and refreshVein is what sets them.
 */
import { showSkeleton } from '@/config/rows/paths';
import { powerOf } from '@/config/rows/properties';
import { BattleListServiceEvents } from '@/core/events/equipment/BattleListServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Node, node, nodes } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { showPart } from '@/game/avatar/showPart';
import { checkAndPay } from '@/game/view/shortage';
import { STEPS_A_GRADE } from '@/services/meridian/meridianRules';
import { veinState } from '@/services/meridian/meridianState';
import { ServiceCenter } from '@/services/ServiceCenter';
import { playOnce } from '../../../kit/playOnce';
import { GeneralVeinBase } from './GeneralVeinBase';

/** The player as dressed, or the partner on the seat. */
function figureOf(seat: number): string | undefined {
  const { attireService, battleListService, cfgService, heroService, playerService } = ServiceCenter;
  // Seat 0 is the player, whose figure comes from the attire and leadid; it is undefined if no
  // clothes are found.
  if (seat > 0)
    return heroService.getUserHeroByUid(battleListService.getHeroUid(seat))?.define.getShowAvatarRes();
  const { armourSkin } = attireService.getAttireInfo();
  const { leadid } = playerService.userInfo;
  const clothes = cfgService.userContainer.getWornClothes({ armourSkin, leadid });
  return clothes && showSkeleton(clothes.cfgData.res);
}

/** The ten points of a seat's vein, on the body of whoever sits there. */
export class GeneralVeinScript extends GeneralVeinBase {
  boxModel = node(MovieClipScript);
  points = nodes(Node, STEPS_A_GRADE);
  litPoints = nodes(Node, STEPS_A_GRADE);
  litLinks = nodes(Node, STEPS_A_GRADE - 1);
  flashes = nodes(Node, STEPS_A_GRADE);
  marker = node(Node);
  boxCost = node(Node);
  labelAdvance = node(Node);

  #seat = 0;
  #shown = { id: 0, grade: 0 };

  override onEnable(): void {
    super.onEnable();
    this.listen(ServiceCenter.battleListService, BattleListServiceEvents.EventBattleSeatVein, this.#onStep);
  }

  refreshVein(seat: number): void {
    const { isActive, row, next, points, price } = veinState(seat);
    const isFull = points === STEPS_A_GRADE;
    this.#seat = seat;
    // An inactive vein is kept as id 0, so activating it counts as a change.
    this.#shown = { id: isActive ? row.id : 0, grade: row.grade };
    // An inactive vein has no present values, and its own row takes the place of the next one.
    this.showSheet({
      name: row.name,
      grade: row.grade,
      power: powerOf(row),
      price,
      ...(isActive
        ? {
            heading: LANG('tips.jingmai.2'),
            now: row,
            next,
            caption: LANG(isFull ? 'general.lingxiao.jinjie' : 'general.jinmai.congmai'),
          }
        : { heading: LANG('tips.jingmai.1'), now: {}, next: row, caption: LANG('common.active') }),
    });
    for (const [index, point] of this.litPoints.entries()) point.visible = points > index;
    // A link needs the points at both its ends: with 3 points lit, links 0 and 1 are on.
    for (const [index, link] of this.litLinks.entries()) link.visible = points > index + 1;
    this.marker.visible = this.boxCost.visible = !isFull;
    this.labelAdvance.visible = isFull;
    // The count of lit points is also the index of the next one. With all lit it would lie past
    // the end, hence the check.
    if (!isFull) this.marker.position.copyFrom(this.points[points].position);
    showPart(this.boxModel, figureOf(seat));
  }

  protected takeStep(): Promise<void> {
    const seat = this.#seat;
    // The step button is hidden without a price, so one is expected here.
    return checkAndPay(veinState(seat).price!, () => ServiceCenter.battleListService.getSeatVein(seat));
  }

  #onStep(): void {
    // Taken before the redraw, which puts a new object in its place.
    const before = this.#shown;
    const { row, points } = veinState(this.#seat);
    this.refreshVein(this.#seat);
    // The answer may be for a seat that is no longer shown.
    if (this.#shown.id === before.id) return;
    // A higher grade flashes all the points; otherwise only the one just lit does, so 4 points
    // flash index 3.
    for (const flash of row.grade > before.grade ? this.flashes : [this.flashes[points - 1]]) playOnce(flash);
  }
}
