/*
 * Shows a piece beside its next star, gathers spare pieces for each entry of the price and sends
 * them off to be composed. show sets the piece and its target, after which #drawEntries works out
 * which uids fill each entry and keeps them in #filled. The picker and the compose request both
 * read #filled, so it has to be redrawn whenever the stock, the piece or a choice changes.
 */
import type { FabaoEquipDefine } from '@/config/rows/fabao';
import { LocationIds } from '@/core/const/LocationIds';
import { FabaoEquipServiceEvents } from '@/core/events/equipment/FabaoEquipServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, nodes } from '@/engine';
import { answerOf } from '@/game/view/answerOf';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { UserFabaoEquip } from '@/services/fabao/UserFabaoEquip';
import { ServiceCenter } from '@/services/ServiceCenter';
import { playOnce } from '../kit/playOnce';
import { SlotChoices } from '../kit/SlotChoices';
import { FabaoEquipItemScript } from './FabaoEquipItemScript';
import { FabaoPageBase } from './FabaoPageBase';

/**
 * The number of entry boxes in the layout; a price must not have more entries than this.
 */
const MOST_ENTRIES = 3;

/** Raises the chosen piece by a star, for spare pieces. */
export class FabaoComposeScript extends FabaoPageBase {
  boxRise = node(Node);
  cellNow = node(FabaoEquipItemScript);
  cellNext = node(FabaoEquipItemScript);
  labelScores = nodes(Label, 2);
  entries = nodes(Node, MOST_ENTRIES);
  entryCells = nodes(FabaoEquipItemScript, MOST_ENTRIES);
  labelChosen = nodes(Label, MOST_ENTRIES);
  btnCompose = node(Node);
  boxStays = node(Node);
  cellStays = node(FabaoEquipItemScript);
  labelStays = node(Label);
  effectCompose = node(Node);

  #piece: UserFabaoEquip | null = null;
  #next: FabaoEquipDefine | undefined;
  /**
   * Remembers what the player picked, while #filled holds what was worked out from it at the last
   * draw.
   */
  #choices = new SlotChoices();
  /** The uids for each entry of the price. */
  #filled: number[][] = [];

  override onEnable(): void {
    for (const [index, entry] of this.entries.entries()) this.onClick(entry, this.#pick, index);
    this.onClick(this.btnCompose, this.#compose);
    this.listen(ServiceCenter.fabaoEquipService, FabaoEquipServiceEvents.FabaoEquipChange, this.#drawEntries);
  }

  show(_seat: number, piece: UserFabaoEquip | null): void {
    // The define that mixId points to is the next star; having none means that this piece cannot
    // be raised.
    const next = ServiceCenter.cfgService.materialContainer.getFabaoEqupDefine(piece?.define.cfgData.mixId);
    this.#piece = piece;
    this.boxRise.visible = next !== undefined;
    this.boxStays.visible = !next;
    if (!piece || !next) {
      this.cellStays.show(piece?.define);
      // A piece that has stars but no next define is at its highest star. A piece without stars,
      // or an empty slot, gets the general hint instead.
      this.labelStays.text = LANG(piece?.define.star ? 'jingmai.maxstardec' : 'fabao.composeDec');
      return;
    }
    this.cellNow.show(piece.define);
    this.cellNext.show(next);
    for (const [index, { cfgData }] of [piece.define, next].entries())
      this.labelScores[index].text = cfgData.wear;
    // A new target gets a fresh set of choices built from the old one; showing the same target
    // again keeps the set as it is.
    if (next !== this.#next) this.#choices = new SlotChoices(this.#choices);
    this.#next = next;
    this.#drawEntries();
  }

  /**
   * Empty without a piece, so a redraw caused by a stock change then hides all the entries.
   */
  get #price() {
    return this.#piece?.define.mixCost ?? [];
  }

  #candidates(index: number): number[] {
    return ServiceCenter.fabaoEquipService.searchFabaoEquip(this.#price[index]).map(({ uid }) => uid);
  }

  #drawEntries(): void {
    const { cfgService, fabaoEquipService } = ServiceCenter;
    const wanted = cfgService.materialContainer.searchFabaoEquip(this.#price);
    // Every entry passes its own candidates and the most it can take; the uids come back in the
    // order of the price.
    this.#filled = this.#choices.fill(
      this.#price.map(({ num }, index) => ({ candidates: this.#candidates(index), most: num })),
    );
    for (const [index, entry] of this.entries.entries()) entry.visible = index < wanted.length;
    for (const [index, uids] of this.#filled.entries()) {
      const first = fabaoEquipService.getFabaoEquipInfoByUid(uids[0]);
      // The first piece stands for the whole entry; where there is none, the pale shape shows what
      // is wanted.
      if (first) this.entryCells[index].show(first.define);
      else this.entryCells[index].showWanted(wanted[index]);
      // Reads as chosen out of needed, such as 1/2.
      this.labelChosen[index].text = `${uids.length}/${this.#price[index].num}`;
    }
  }

  async #pick(index: number): Promise<void> {
    // A piece can pay for one entry only. With [[11, 12], [13], []] filled and entry 0 tapped, 13
    // is left out of the candidates.
    const elsewhere = this.#filled.filter((_, other) => other !== index).flat();
    const args = {
      eUids: this.#candidates(index).filter(uid => !elsewhere.includes(uid)),
      selectNum: this.#price[index].num,
      selectUids: this.#filled[index],
    };
    // The offer is recorded before the window opens, with the same candidates and selection that
    // the window gets; the answer goes back through take.
    const take = this.#choices.offer(index, args.eUids, args.selectUids);
    const picked = answerOf<number[]>(cb =>
      LocationUtil.shared.showLocationView(LocationIds.General.FabaoEquipComposeSelectView, { ...args, cb }),
    );
    const uids = await this.whileEnabled(picked);
    // No answer or an empty one leaves the earlier choice as it was.
    if (!uids?.length) return;
    take(uids);
    this.#drawEntries();
  }

  async #compose(): Promise<void> {
    const piece = this.#piece!;
    // One short entry is enough to stop: with 2 pieces for a num of 3, the hint shows and nothing
    // is sent.
    if (this.#price.some(({ num }, index) => this.#filled[index].length < num)) {
      Tips.shared.showTips(LANG('spirit.matNotEnough'));
      return;
    }
    // The entries are joined in order, so [[11, 12], [13]] is sent as [11, 12, 13].
    const answer = ServiceCenter.fabaoEquipService.fabaoequipMix(piece.uid, this.#filled.flat());
    // Another piece may have been shown while the answer was under way; the effect plays just for
    // the piece that was raised.
    if ((await this.whileEnabled(answer)) && piece === this.#piece) playOnce(this.effectCompose);
  }
}
