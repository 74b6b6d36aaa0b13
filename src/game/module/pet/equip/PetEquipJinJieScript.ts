/*
 * Shows the worn piece beside its next form and gathers the spare pieces that the step costs.
 * updateView sets the piece and its target, #drawSlots fills and draws the cost entries, and #pick
 * opens the picker for one of them. The picker answers with an event that goes to the function
 * #pick left in #take. #advance sends what lies in #filled, and the response event starts the
 * round again with updateView.
 */
import type { PetEquipDefine } from '@/config/rows/pet';
import { MaterialType, PetEquipPart } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { PetsEquipServiceEvents as Events } from '@/core/events/lineup/PetsEquipServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, nodes } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { PetUtil } from '@/services/pet/PetUtil';
import type { UserPetEquip } from '@/services/pet/UserPetEquip';
import { ServiceCenter } from '@/services/ServiceCenter';
import { playOnce } from '../../kit/playOnce';
import { SlotChoices } from '../../kit/SlotChoices';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';
import { PetBaseScript } from '../PetBaseScript';
import { AdvanceSlotScript } from './AdvanceSlotScript';

const MOST_ENTRIES = 3;

const itemOf = ({ cfgData: { id } }: PetEquipDefine) => ({ t: MaterialType.PetEquip, id, n: 1 });
const uidOf = ({ uid }: { uid: number }) => uid;
const defineOf = (id?: number) => ServiceCenter.cfgService.materialContainer.getPetEquipDefine(id);

/** Raises the worn piece by a star, for spare pieces. */
export class PetEquipJinJieScript extends PetBaseScript {
  boxAdvance = node(Node);
  boxNoAdvance = node(Node);
  boxMostStars = node(Node);
  formNow = node(MaterialIconSimpleScript);
  formNext = node(MaterialIconSimpleScript);
  formLast = node(MaterialIconSimpleScript);
  labelFormScores = nodes(Label, 2);
  costSlots = nodes(AdvanceSlotScript, MOST_ENTRIES);
  btnAdvance = node(Node);
  effectAdvance = node(Node);

  #part = PetEquipPart.Helmet;
  #piece: UserPetEquip | null = null;
  /**
   * The target that #choices was made for; updateView compares against it.
   */
  #next: PetEquipDefine | undefined;
  #choices = new SlotChoices();
  /** The uids for each entry of the cost. */
  #filled: number[][] = [];
  /** Takes the answer of the picker. */
  #take: ((pieces: readonly { uid: number }[]) => void) | undefined;

  override onEnable(): void {
    const { petEquipService } = ServiceCenter;
    for (const [index, slot] of this.costSlots.entries()) this.onClick(slot.node, this.#pick, index);
    this.onClick(this.btnAdvance, this.#advance);
    // The choice has to be handed over before the slots are drawn, because #drawSlots fills them
    // from #choices.
    this.listen(petEquipService, Events.PetEquipJinJieSelectEvent, ({ data: { datas } }) => {
      this.#take?.(datas);
      this.#drawSlots();
    });
    this.listen(petEquipService, Events.PetEquipPackUpdate, this.#drawSlots);
    this.listen(petEquipService, Events.PetEquipJinJieRespEvent, () => this.updateView(this.#part));
  }

  override updateView(part: PetEquipPart): void {
    const piece = ServiceCenter.petEquipService.getWornPiece(part);
    const next = defineOf(piece?.define.cfgData.mixId);
    this.#part = part;
    this.#piece = piece;
    // One of the three boxes is meant for each state: a next form, the most stars, or neither.
    // With nothing worn, boxNoAdvance shows.
    this.boxMostStars.visible = piece?.isMaxStar() ?? false;
    this.boxAdvance.visible = next !== undefined;
    this.boxNoAdvance.visible = !next && !this.boxMostStars.visible;
    if (piece?.isMaxStar()) this.formLast.updataView(itemOf(piece.define));
    // From here on there is both a piece and a next form, so a cost can be drawn.
    if (!piece || !next) return;
    this.formNow.updataView(itemOf(piece.define));
    this.formNext.updataView(itemOf(next));
    for (const [index, { cfgData }] of [piece.define, next].entries())
      this.labelFormScores[index].text = LANG('pet.equipScore', Math.ceil(cfgData.wear));
    // A new target gets a new SlotChoices built from the old one. For the same target the object
    // stays, so a mere redraw keeps what the player has chosen.
    if (next !== this.#next) this.#choices = new SlotChoices(this.#choices);
    this.#next = next;
    this.#drawSlots();
  }

  get #price() {
    // Empty when nothing is worn, so the loops over it do nothing.
    return this.#piece?.define.cfgData.mixCost ?? [];
  }

  /** Without those that lie in other slots. */
  #candidates(index: number): UserPetEquip[] {
    // With #filled holding [5], [8, 9] and an empty entry, index 0 leaves out 8 and 9 but may
    // still offer its own 5.
    const taken = this.#filled.filter((_, other) => other !== index).flat();
    return PetUtil.getJinjieConditionEquips(this.#price[index], taken);
  }

  /** The page puts in the kinds that are asked for by name; what else may go is the player's to say. */
  #drawSlots(): void {
    // An entry with an id and a num of 2 may be filled with up to 2 pieces unasked. One without an
    // id gets a most of 0 and waits for the player.
    this.#filled = this.#choices.fill(
      this.#price.map(entry => ({
        candidates: PetUtil.getJinjieConditionEquips(entry).map(uidOf),
        most: entry.id ? entry.num : 0,
      })),
    );
    for (const [index, slot] of this.costSlots.entries()) slot.node.visible = index < this.#price.length;
    for (const [index, { id, qual, num }] of this.#price.entries()) {
      const uids = this.#filled[index];
      // The named kind comes first, then the kind of the first chosen piece. If there is neither,
      // the slot shows its general picture.
      const piece = defineOf(id) ?? ServiceCenter.petEquipService.getUserPetEquip(uids[0])?.define;
      this.costSlots[index].show({
        piece,
        qual: qual ?? piece!.cfgData.qual,
        chosen: uids.length,
        needed: num,
        candidates: this.#candidates(index).length,
      });
    }
  }

  #pick(index: number): void {
    const [equips, { num }] = [this.#candidates(index), this.#price[index]];
    const take = this.#choices.offer(index, equips.map(uidOf), this.#filled[index]);
    // Cuts the answer to what the entry needs: with a num of 2, three returned pieces become the
    // first two uids. The index is bound in take, so the event needs no lookup.
    this.#take = pieces => take(pieces.slice(0, num).map(uidOf));
    LocationUtil.shared.showLocationView(LocationIds.Pet.PetEquipJinJieSelectView, {
      equips,
      num,
      selectUids: this.#filled[index],
      index,
    });
  }

  async #advance(): Promise<void> {
    const piece = this.#piece!;
    // Each entry must be full by itself, since the request below sends one flat list: [5] and [8,
    // 9] go out as 5, 8, 9.
    if (this.#price.some(({ num }, index) => this.#filled[index].length < num)) {
      Tips.shared.showTips(LANG('pet.equipAdvanceShort'));
      return;
    }
    const answer = ServiceCenter.petEquipService.petEquipMix(piece.uid, this.#filled.flat());
    // The piece is compared so that the effect does not play over another part that the player has
    // turned to meanwhile.
    if ((await this.whileEnabled(answer)) && piece === this.#piece) playOnce(this.effectAdvance);
  }
}
