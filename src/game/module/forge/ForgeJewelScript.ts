/*
 * Shows the jewels of one part at a time and fills all of a seat's parts with a single button.
 * Choosing a part in the ring reports it to the jewel service and redraws the holes, as do the
 * service's events for jewels put on, taken out or merged. The button's answer is judged by
 * comparing the seat's parts before and after, which decides the effects to play.
 */
import { JewelServiceEvents } from '@/core/events/equipment/JewelServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Node, node, nodes } from '@/engine';
import { ForgeUtil } from '@/services/forge/ForgeUtil';
import { CYCLE } from '@/services/forge/forgeRules';
import { HOLES } from '@/services/jewel/jewelRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { tellNoneBetter } from '../jewel/tellNoneBetter';
import { playOnce } from '../kit/playOnce';
import { ForgeJewelItemScript } from './ForgeJewelItemScript';
import { ForgePageBase } from './ForgePageBase';
import { PieceRingScript } from './PieceRingScript';

const { JewelPutOnEvent, JewelTakeOffEvent, JewelComposeEvent } = JewelServiceEvents;

/** The jewel page of the forge: the seat's pieces in a ring, and the holes of the chosen part. */
export class ForgeJewelScript extends ForgePageBase {
  ring = node(PieceRingScript);
  effectPart = nodes(Node, CYCLE.length);
  holes = nodes(ForgeJewelItemScript, HOLES.length);
  btnOneKey = node(Node);

  #seat = 0;

  override onEnable(): void {
    this.onFirstClick(this.btnOneKey, this.#putOnBest);
    for (const event of [JewelPutOnEvent, JewelTakeOffEvent, JewelComposeEvent])
      this.listen(ServiceCenter.jewelService, event, this.#drawHoles);
  }

  override setParam(seat: number): void {
    if (seat !== this.#seat) this.attendAnew();
    this.#seat = seat;
    // Set before the ring is shown, so that a choice made while showing it already reaches the
    // service and the holes.
    this.ring.onChosen = part => {
      ServiceCenter.jewelService.setPartId(part);
      this.#drawHoles();
    };
    this.ring.show(seat);
  }

  override getGuideNode(): Node {
    return this.btnOneKey;
  }

  get #parts() {
    // Read afresh each time, so that drawing and comparing use what the service holds at that
    // moment.
    return ServiceCenter.battleListService.getFighterInfoByIndex(this.#seat)!.partDictInfo;
  }

  #drawHoles(): void {
    // Taken from the ring and not from the callback's argument, as service events redraw too; the
    // ring must have moved its position before it calls onChosen.
    const part = CYCLE[this.ring.position];
    for (const hole of HOLES) this.holes[hole].updataView(part, hole, this.#parts[part].jewelDict[hole]);
  }

  async #putOnBest(): Promise<void> {
    const { jewelService } = ServiceCenter;
    if (jewelService.getUserMaterials().length === 0) {
      Tips.shared.showTips(LANG('forge.jeweltipsdec'));
      return;
    }
    // Both are kept from before the request: the parts to compare with, and the seat to notice a
    // switch during the wait.
    const [seat, before] = [this.#seat, this.#parts];
    // After a failed request or a change of seat nothing is played, as the ring would show pieces
    // that the answer isn't about.
    if (!(await this.whileEnabled(jewelService.seatJewelPutOn(seat))) || seat !== this.#seat) return;
    // Read only after the wait, since the player may have chosen another part of the same seat
    // meanwhile.
    const { position } = this.ring;
    const { changePartIds, changeJewelIdxs } = ForgeUtil.getPutJewelChangePartIds(
      before,
      this.#parts,
      position,
    );
    if (changePartIds.length === 0) tellNoneBetter(jewelService.checkForgeJewelRedBySeatId(seat));
    // The chosen part shows its change in the holes instead. If the parts at positions 0 and 2
    // changed while 2 is chosen, only effectPart[0] plays here.
    for (const part of changePartIds)
      if (part !== CYCLE[position]) playOnce(this.effectPart[CYCLE.indexOf(part)]);
    for (const hole of changeJewelIdxs) this.holes[hole].playEffect();
  }
}
