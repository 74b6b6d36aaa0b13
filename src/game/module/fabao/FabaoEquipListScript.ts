/*
 * Draws the pieces of one seat and turns a tap on a slot into a choice, a list of replacements or
 * the card of the piece. The index into FABAO_SLOTS ties slots, cells and marks together. The seat
 * comes from show, which should run before a tap or nextToFill is relied on; until then seat 0 is
 * used.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { Node, nodes, Script } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { FABAO_SLOTS } from '@/services/fabao/fabaoRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { FabaoEquipItemScript } from './FabaoEquipItemScript';

const { FabaoChangeView, FabaoEquipInfoView } = LocationIds.General;

/** The four slots around a treasure; the service keeps which is chosen. */
export class FabaoEquipListScript extends Script {
  slots = nodes(Node, FABAO_SLOTS.length);
  cells = nodes(FabaoEquipItemScript, FABAO_SLOTS.length);
  imageChosen = nodes(Node, FABAO_SLOTS.length);

  #seat = 0;

  override onAwake(): void {
    for (const [index, slot] of this.slots.entries()) this.onFirstClick(slot, this.#tap, index);
  }

  show(seat: number): void {
    this.#seat = seat;
    for (const [index, cell] of this.cells.entries()) {
      cell.show(this.#pieceAt(index)?.define);
      // The marks are set only here, so a new choice becomes visible when show runs again.
      this.imageChosen[index].visible = index === ServiceCenter.fabaoService.getSelectFabaoEquipIdx();
    }
  }

  /** The first slot that lacks its piece of a whole treasure. */
  get nextToFill(): Node | undefined {
    const whole = ServiceCenter.fabaoEquipService.getWholeSet(this.#seat);
    return this.slots.find((_, index) => {
      const piece = this.#pieceAt(index);
      // Without a whole set just empty slots count. With one, a slot holding a different piece
      // than the set has at that index counts too; undefined means nothing is left to do.
      return !piece || (whole && piece !== whole[index]);
    });
  }

  #pieceAt(index: number) {
    return ServiceCenter.fabaoService.getFabaoSeatInfoBySeatId(this.#seat).pieceIn(FABAO_SLOTS[index]);
  }

  /** The first tap on a piece only chooses it. */
  #tap(index: number): void {
    const { fabaoService } = ServiceCenter;
    const piece = this.#pieceAt(index);
    // Must be read before the choice is changed, or the first tap would open the card as well.
    const wasChosen = index === fabaoService.getSelectFabaoEquipIdx();
    if (!wasChosen) fabaoService.setSelectFabaoEquipIdx(index);
    // An empty slot opens the list at the first tap. With slot 2 chosen, a tap on a filled slot 1
    // only chooses it, and the next tap there opens its card.
    if (!piece) LocationUtil.shared.showLocationView(FabaoChangeView, { fabaoStype: FABAO_SLOTS[index] });
    else if (wasChosen) LocationUtil.shared.showLocationView(FabaoEquipInfoView, { eUid: piece.uid });
  }
}
