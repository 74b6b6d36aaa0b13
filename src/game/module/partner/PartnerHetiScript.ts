import type { HeroDefine, MixCost } from '@/config/rows/hero';
import { Quality } from '@/core/const/items';
import { HeroServiceEvents } from '@/core/events/lineup/HeroServiceEvents';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { Tips } from '@/core/Tips';
import { Button, Node, node, nodes, timers } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { heroAmong } from '@/services/hero/recipes';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SlotChoices } from '../kit/SlotChoices';
import { HeroSkillSlotScript } from './HeroSkillSlotScript';
import { RecipeViewBase } from './RecipeViewBase';

const GROUP = 'HetiHero';
/** The qualities to merge into, as the drop-down lists them; 0 is any. */
const TARGETS = [Quality.Orange, Quality.Purple, Quality.Blue, 0];
const LEADS_ON = 1000;

/** Turns a partner into its form of the next quality, at the price of other partners. */
export class PartnerHetiScript extends RecipeViewBase {
  recipes = node(CustomListScript<HeroDefine>);
  skillSlots = nodes(HeroSkillSlotScript, 5);
  btnFilter = node(Button);
  boxFilters = node(Node);
  btnFilters = nodes(Button, TARGETS.length);
  btnMerge = node(Node);

  #target = 0;

  override onAwake(): void {
    super.onAwake();
    this.topInfo.group = GROUP;
    this.onClick(this.btnMerge, this.#merge);
    this.onFirstClick(this.btnFilter, () => {
      this.boxFilters.visible = !this.boxFilters.visible;
    });
    for (const [index, button] of this.btnFilters.entries()) this.onClick(button, this.#filter, index);
    this.listen(ServiceCenter.heroService, HeroServiceEvents.HeroMaterialUpdate, () =>
      timers.later(this, this.#catchUp),
    );
  }

  override onEnable(): void {
    this.recipes.setSelectHandler((_, form) => this.#select(form));
    this.#listRecipes();
  }

  override onDestroy(): void {
    DragonBonesRes.shared.clearGroup(GROUP);
  }

  protected override guideNodes() {
    const places = [this.btnMerge, ...this.costSlots.flatMap(slot => [slot.node, slot.node]), this.btnClose];
    return { ...places, [LEADS_ON]: this.#nextPress };
  }

  protected candidates(): number[][] {
    return ServiceCenter.heroService.getMixCostUids(this.form.cfgData.id);
  }

  /** Heroes that the recipe names are put in at once; those of any family are the player's choice. */
  protected override putsIn({ id, num }: MixCost): number {
    return id ? num : 0;
  }

  /** The next slot that can be filled, and then the button; from a recipe that can't be completed, the way to the first. */
  get #nextPress(): Node | undefined {
    const slots = this.costSlots.filter(slot => slot.node.visible);
    const next = slots.find(slot => slot.canBeFilled);
    if (next) return next.node;
    return slots.every(slot => slot.isFilled) ? this.btnMerge : this.recipes.getItemByIndex(0);
  }

  #filter(index: number): void {
    this.#target = TARGETS[index];
    this.btnFilter.caption = this.btnFilters[index].caption;
    this.boxFilters.visible = false;
    this.#listRecipes();
  }

  #listRecipes(): void {
    const { heroService } = ServiceCenter;
    const forms = heroService.getAllMergeHeros(this.#target).map(id => heroService.getMaterialById(id)!);
    this.recipes.setParam(forms);
    this.recipes.scrollToItem(0);
    this.recipes.selectItem(0, false);
    if (forms.length > 0) this.#select(forms[0]);
  }

  #select(form: HeroDefine): void {
    this.form = form;
    this.choices = new SlotChoices(this.choices);
    this.topInfo.show(form.nextForm!);
    HeroSkillSlotScript.showAll(this.skillSlots, form.nextForm!);
    this.drawSlots();
  }

  /** A rite shows what it uses up, and lists the recipes anew at its end. */
  #catchUp(): void {
    if (this.boxRite.visible) return;
    this.recipes.updateItems();
    this.drawSlots();
  }

  /** Whoever has turned to something else meanwhile is told what he has got, without the rite. */
  async #merge(): Promise<void> {
    const [uids, { form }] = [this.offering(), this];
    const made = uids && (await ServiceCenter.heroService.heroMix(form.cfgData.id, uids));
    if (!made) return;
    const newId = heroAmong(made.awards);
    if (this.destroyed || form !== this.form) Tips.shared.showMaterials(made.awards);
    else if (newId) this.holdRite(newId, () => this.#listRecipes());
    else this.#listRecipes();
  }
}
