import type { HeroDefine, MixCost } from '@/config/rows/hero';
import { commonSkeleton } from '@/config/rows/paths';
import { GetHeroViewType } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { HeroServiceEvents } from '@/core/events/lineup/HeroServiceEvents';
import { Tips } from '@/core/Tips';
import { ease, Node, node, nodes, timers, tweens } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SlotChoices } from '../kit/SlotChoices';
import { PartnerCostItemScript } from './PartnerCostItemScript';
import { PartnerTopInfoScript } from './PartnerTopInfoScript';

const FLIGHT_MS = 450;
const FLIGHT_GAP_MS = 110;

const isPresent = (uid: number) => !ServiceCenter.heroService.isAway(uid);

/** What awakening and merging share: cost slots that are filled with partners, and the rite that uses them up. */
export abstract class RecipeViewBase<Args extends object = object> extends ViewScriptBase<Args> {
  topInfo = node(PartnerTopInfoScript);
  costSlots = nodes(PartnerCostItemScript, 4);
  boxRite = node(Node);

  /** The form whose recipe is shown. */
  protected form!: HeroDefine;
  protected choices = new SlotChoices();

  /** The uids in each slot. */
  #filled: number[][] = [];
  /** Takes the answer of the picker. */
  #take: ((uids: readonly number[]) => void) | undefined;

  /** The candidates of each slot, whatever has been chosen. */
  protected abstract candidates(): number[][];

  /** How many partners the window puts into a slot by itself. */
  protected putsIn(_entry: MixCost): number {
    return 0;
  }

  override onAwake(): void {
    for (const [index, slot] of this.costSlots.entries()) this.onClick(slot.node, this.#pick, index);
    this.listen(ServiceCenter.heroService, HeroServiceEvents.HeroSelectEvent, ({ data: { uids } }) => {
      this.#take?.(uids);
      this.drawSlots();
    });
  }

  protected drawSlots(): void {
    const { recipe } = this.form;
    const slots = this.candidates().map((uids, index) => ({
      candidates: uids.filter(isPresent),
      most: this.putsIn(recipe[index]),
    }));
    this.#filled = this.choices.fill(slots);
    const free = this.#freeCandidates();
    for (const [index, slot] of this.costSlots.entries()) {
      slot.node.visible = index < recipe.length;
      if (slot.node.visible) slot.show(recipe[index], this.#filled[index], free[index].length);
    }
  }

  /** All that has been chosen, in slot order; nothing, and a tip, while a slot is short. */
  protected offering(): number[] | undefined {
    if (this.form.recipe.every(({ num }, index) => this.#filled[index].length >= num))
      return this.#filled.flat();
    Tips.shared.showTips('材料不足！');
    return undefined;
  }

  /** The offerings fly into the figure, light breaks out of it, and the new form is presented. */
  protected holdRite(newId: number, done: () => void): void {
    // Above the button that closes the window: who closed it was not told of the new form.
    this.node.addChild(this.boxRite);
    this.boxRite.visible = true;
    const faces = this.costSlots.filter(slot => slot.node.visible).map(slot => slot.face.node);
    for (const [index, face] of faces.entries()) {
      const { x, y } = face.parent!.toLocal({ x: 0, y: 0 }, this.topInfo.boxEffect.node);
      const flight = { ease: ease.circIn, delay: index * FLIGHT_GAP_MS };
      tweens.to(face, { x, y, scaleX: 0, scaleY: 0 }, FLIGHT_MS, flight);
    }
    timers.once(this, FLIGHT_MS + (faces.length - 1) * FLIGHT_GAP_MS, () =>
      this.topInfo.playEffect(commonSkeleton('jihuo'), () => {
        for (const face of faces) {
          face.position.set(0);
          face.scale.set(1);
        }
        this.boxRite.visible = false;
        CommonViewUtil.showCommonGetHeroView(GetHeroViewType.HuoBanHuode, newId);
        done();
      }),
    );
  }

  /** One that is chosen in a slot is no candidate of another. */
  #freeCandidates(): number[][] {
    return this.candidates().map((uids, index) => {
      const elsewhere = this.#filled.filter((_, other) => other !== index).flat();
      return uids.filter(uid => !elsewhere.includes(uid));
    });
  }

  #pick(index: number): void {
    const uids = this.#freeCandidates()[index];
    this.#take = this.choices.offer(index, uids.filter(isPresent), this.#filled[index]);
    LocationUtil.shared.showLocationView(LocationIds.Partner.PartnerHetiSelectView, {
      uids,
      selects: this.#filled[index],
      selectNum: this.form.recipe[index].num,
      index,
    });
  }
}
