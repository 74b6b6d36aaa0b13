/*
 * Shows a partner's current values beside those of the next level, the experience price, and
 * buttons that ask the hero service for a raise. The request itself redraws nothing; the service's
 * event does, after an effect and a full run of the bar. The hero is looked up once in prepare and
 * then read live, while the drawn level is kept apart to recognise that something has changed.
 */
import { commonSkeleton } from '@/config/rows/paths';
import { BASE_AND_SPEED_KEYS, roundedUp } from '@/config/rows/properties';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { HeroServiceEvents } from '@/core/events/lineup/HeroServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { nameOf, verifyMaterialEnough } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { listenToBag } from '@/services/bag/listenToBag';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import type { UserHero } from '@/services/hero/UserHero';
import { listenToLevel } from '@/services/player/listenToLevel';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PropertyRowsScript } from '../../kit/PropertyRowsScript';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';
import { PartnerTopInfoScript } from '../../partner/PartnerTopInfoScript';

export interface PartnerUpgradeArgs {
  uid: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.GeneralPartnerUpgrade]: PartnerUpgradeArgs;
  }
}

/** Raises a partner's level with hero experience. */
export class GeneralPartnerUpgrade extends ViewScriptBase<PartnerUpgradeArgs> {
  topInfo = node(PartnerTopInfoScript);
  rows = node(PropertyRowsScript);
  iconExp = node(MaterialIconSimpleScript);
  labelExpName = node(Label);
  bar = node(CustomProgressBar);
  boxButtons = node(Node);
  btnOne = node(Node);
  btnAuto = node(Node);
  boxTop = node(Node);
  labelWhyTop = node(Label);

  #hero!: UserHero;
  /** As it is shown. */
  #level = 0;

  /**
   * Fills the hero that the rest of the class reads without a check; the result is false if the
   * uid is unknown.
   */
  protected override prepare({ uid }: PartnerUpgradeArgs): boolean {
    const hero = ServiceCenter.heroService.getUserHeroByUid(uid);
    if (hero) this.#hero = hero;
    return hero !== null;
  }

  override onAwake(): void {
    this.onClick(this.btnOne, this.#raise, false);
    this.onClick(this.btnAuto, () => {
      GuideManager.getInstance().onTrigger(GuideTrigger.TriggerHeroUpgradeClick);
      return this.#raise(true);
    });
    // A new player level can move the cap, so everything is drawn again; a change in the bag
    // touches only the price row.
    listenToLevel(this, this.#draw);
    listenToBag(this, this.#drawCost);
    this.listen(ServiceCenter.heroService, HeroServiceEvents.HeroUpGradeEvent, () => {
      // A late answer may be about another partner.
      if (this.#hero.level === this.#level) return;
      this.topInfo.playEffect(commonSkeleton('tisheng'));
      // The redraw waits for the bar, so the old level and values stay in view until it has run
      // full.
      this.bar.runFull(() => this.#draw());
    });
  }

  override onEnable(): void {
    this.#draw();
  }

  protected override guideNodes() {
    return [this.btnAuto, this.btnClose];
  }

  get #isAtTop(): boolean {
    return this.#hero.level >= this.#hero.define.levelCap(ServiceCenter.playerService.userInfo.level);
  }

  get #price(): ItemRef {
    // The price belongs to the level being left: going from 10 to 11 reads the row of 10. A level
    // without a row costs 0.
    const n = ServiceCenter.cfgService.materialContainer.getHeroExp(this.#hero.level)?.cfgData.exp ?? 0;
    return { t: MaterialType.Resource, id: ResourceId.HeroExp, n };
  }

  async #raise(isAuto: boolean): Promise<void> {
    // The buttons stay while the bar fills, also after the last level.
    if (this.#isAtTop || !verifyMaterialEnough(this.#price)) return;
    await ServiceCenter.heroService.heroUpGrade(this.#hero.uid, isAuto);
  }

  #draw(): void {
    const { define: form, level } = this.#hero;
    this.#level = level;
    const valuesAt = (at: number) =>
      Object.fromEntries(
        Object.entries(form.propertiesAt(at)).map(([key, value]) => [key, roundedUp(value)]),
      );
    this.topInfo.show(form, level);
    // At the cap there is no next level to compare with, so the second set of values is left out.
    this.rows.show(valuesAt(level), this.#isAtTop ? undefined : valuesAt(level + 1), BASE_AND_SPEED_KEYS);
    this.boxButtons.visible = !this.#isAtTop;
    this.boxTop.visible = this.#isAtTop;
    this.labelWhyTop.text = this.#whyTop();
    this.#drawCost();
  }

  /** What would lift the cap. */
  #whyTop(): string {
    const { define: form, level } = this.#hero;
    const { level: playerLevel } = ServiceCenter.playerService.userInfo;
    // The player's own level is named first. With the player at 50, a partner at 50 is held by the
    // player; one capped at 40 whose next form allows 45 is held by its form; without a next form
    // the text is empty.
    if (level >= playerLevel) return LANG('hero.cappedByPlayer');
    return (form.nextForm?.levelCap(playerLevel) ?? 0) > level ? LANG('hero.cappedByForm') : '';
  }

  #drawCost(): void {
    const price = this.#price;
    this.iconExp.updataView(price);
    this.labelExpName.text = nameOf(price);
    this.bar.show(MaterialUtil.getMeterialCount(price), price.n);
  }
}
