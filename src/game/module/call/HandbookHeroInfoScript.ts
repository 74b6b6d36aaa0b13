/*
 * Shows one hero with its level 1 properties, skills and lore, and the reward that can be claimed
 * for it. The args become a list of pages and an index before the window opens; a single hero is a
 * list of one without arrows. Turning a page redraws the whole window, while a refresh of the call
 * info redraws the reward alone.
 */
import type { HeroDefine } from '@/config/rows/hero';
import { BASE_AND_SPEED_KEYS } from '@/config/rows/properties';
import type { LocationIds } from '@/core/const/LocationIds';
import { CallServiceEvents } from '@/core/events/lineup/CallServiceEvents';
import { Label, Node, node, nodes } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PropertyRowsScript } from '../kit/PropertyRowsScript';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';
import { HeroSkillSlotScript } from '../partner/HeroSkillSlotScript';
import { PartnerTopInfoScript } from '../partner/PartnerTopInfoScript';

/** One hero, or a page of the book as it is filtered. */
export type HandbookHeroArgs = { heroCid: number } | { index: number; quals?: readonly number[] };

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Call.HandbookHeroInfoView]: HandbookHeroArgs;
  }
}

/** A hero as it is at level 1, and the reward for having met it. */
export class HandbookHeroInfoScript extends ViewScriptBase<HandbookHeroArgs> {
  topInfo = node(PartnerTopInfoScript);
  rows = node(PropertyRowsScript);
  skillSlots = nodes(HeroSkillSlotScript);
  labelLore = node(Label);
  btnLeft = node(Node);
  btnRight = node(Node);
  boxReward = node(Node);
  rewardIcon = node(MaterialIconSimpleScript);

  #pages: HeroDefine[] = [];
  #index = 0;

  protected override prepare(args: HandbookHeroArgs): boolean {
    const { callService, cfgService } = ServiceCenter;
    if ('heroCid' in args) {
      // An unknown hero becomes an empty list: the inner empty array is flattened away.
      this.#pages = [cfgService.materialContainer.getHeroDefine(args.heroCid) ?? []].flat();
    } else {
      this.#pages = callService.getCallInfo().getHandbookInfosByQuals(args.quals);
      this.#index = args.index;
    }
    // False if there is no page at the index, as with an unknown hero or index 27 in a list of 20.
    // The code after this relies on #hero being there.
    return this.#index in this.#pages;
  }

  override onEnable(): void {
    const { callService } = ServiceCenter;
    this.btnLeft.visible = this.btnRight.visible = !('heroCid' in this.args);
    this.onClick(this.btnLeft, this.#turn, -1);
    this.onClick(this.btnRight, this.#turn, 1);
    // The hero is looked up at the click, so the claim goes to the page shown then.
    this.onClick(this.rewardIcon.node, () => callService.zhaohuanActivateClaims(this.#hero.cfgData.same!));
    this.listen(callService, CallServiceEvents.RefreshCallInfoEvent, this.#showReward);
    // A step of 0 draws the page the window was opened at.
    this.#turn(0);
  }

  get #hero(): HeroDefine {
    return this.#pages[this.#index];
  }

  #turn(step: number): void {
    // Holds the ends: from index 0 a step of -1 finds no page and changes nothing, so the arrows
    // need not wrap or be disabled.
    if (!this.#pages[this.#index + step]) return;
    this.#index += step;
    const hero = this.#hero;
    this.btnLeft.grey = this.#index === 0;
    this.btnRight.grey = this.#index === this.#pages.length - 1;
    this.topInfo.show(hero, 1);
    this.rows.show(hero.propertiesAt(1), undefined, BASE_AND_SPEED_KEYS);
    this.labelLore.text = hero.cfgData.des ?? '';
    HeroSkillSlotScript.showAll(this.skillSlots, hero);
    this.#showReward();
  }

  #showReward(): void {
    const { materialContainer, recoveryContainer } = ServiceCenter.cfgService;
    this.boxReward.visible = ServiceCenter.callService.getCallInfo().canClaim(this.#hero);
    // The reward is looked up after this check, because the lookup below takes for granted that
    // the hero has one.
    if (!this.boxReward.visible) return;
    // The icon has room for one item, so the first of the shown ones stands for the reward.
    const { reward } = materialContainer.getHeroActivate(this.#hero.cfgData.same)!.cfgData;
    this.rewardIcon.updataView(recoveryContainer.getShownItems(reward)[0]);
  }
}
