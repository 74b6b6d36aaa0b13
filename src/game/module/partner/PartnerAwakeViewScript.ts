/*
 * Shows a partner's present form beside its next one and pays for the step with the partners
 * chosen in the cost slots. The form is fixed in prepare, and everything drawn later compares
 * against it. A successful awakening reaches the window through the hero service's event, which
 * starts the rite; the awaited reply is used only when the window is already gone.
 */
import type { HeroDefine } from '@/config/rows/hero';
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { HeroServiceEvents } from '@/core/events/lineup/HeroServiceEvents';
import { Tips } from '@/core/Tips';
import { Image, Label, Node, node, nodes } from '@/engine';
import type { UserHero } from '@/services/hero/UserHero';
import { ServiceCenter } from '@/services/ServiceCenter';
import { HeroSkillSlotScript } from './HeroSkillSlotScript';
import { RecipeViewBase } from './RecipeViewBase';

export interface PartnerAwakeArgs {
  userHero: UserHero;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Partner.PartnerAwakeView]: PartnerAwakeArgs;
  }
}

/** Raises a partner by one star, at the price of other partners. */
export class PartnerAwakeViewScript extends RecipeViewBase<PartnerAwakeArgs> {
  starsNow = nodes(Image, 3);
  starsNext = nodes(Image, 3);
  skillNow = node(HeroSkillSlotScript);
  skillNext = node(HeroSkillSlotScript);
  labelBaseGain = node(Label);
  labelSpeedGain = node(Label);
  btnAwaken = node(Node);

  protected override prepare({ userHero }: PartnerAwakeArgs): boolean {
    this.form = userHero.define;
    return this.form.canAwaken;
  }

  override onAwake(): void {
    super.onAwake();
    this.onClick(this.btnAwaken, this.#awaken);
    this.listen(ServiceCenter.heroService, HeroServiceEvents.HeroAwakeEvent, ({ data: newId }) => {
      // The form was taken in prepare, so if the partner's define still equals it, the event
      // changed nothing here and only the slots are redrawn. A different define means this partner
      // has moved on, and the window closes once the rite is over.
      if (this.args.userHero.define === this.form) this.drawSlots();
      else this.holdRite(newId, () => this.close());
    });
  }

  override onEnable(): void {
    const [now, next] = [this.form, this.form.nextForm!];
    this.topInfo.show(now, this.args.userHero.level);
    lightStars(this.starsNow, now);
    lightStars(this.starsNext, next);
    // Each side shows the last skill that the other form lacks. With skills 1, 2, 3 now and 1, 2,
    // 4 next, the slots show 3 and 4; if the lists hold the same ids, both slots get undefined.
    this.skillNow.show(now, skillOnlyOf(now, next));
    this.skillNext.show(next, skillOnlyOf(next, now));
    // The percentage is read ready-made from the present form's row, while the speed gain is a
    // difference: 100 now and 120 next gives +20.
    this.labelBaseGain.text = `+${now.cfgData.awakenTips}%`;
    this.labelSpeedGain.text = `+${next.cfgData.speed - now.cfgData.speed}`;
    this.drawSlots();
  }

  protected candidates(): number[][] {
    return ServiceCenter.heroService.getMixCostUids(this.form.cfgData.id, this.args.userHero.uid);
  }

  /** Whoever has closed the window meanwhile is told what has come of it, without the rite. */
  async #awaken(): Promise<void> {
    const uids = this.offering();
    // Without an offering the service isn't called, and the falsy value also skips the tip below.
    const made = uids && (await ServiceCenter.heroService.heroAwake(this.args.userHero.uid, uids));
    if (made && this.destroyed) Tips.shared.showMaterials([{ t: MaterialType.Hero, id: made.hero.id, n: 1 }]);
  }
}

/**
 * Star counts match zero-based indexes, so a form with 2 stars lights images 0 and 1 and leaves
 * the third off.
 */
function lightStars(stars: readonly Image[], form: HeroDefine): void {
  for (const [index, star] of stars.entries())
    star.skin = index < form.cfgData.star ? 'atlas/common/star.png' : 'atlas/common/star-off.png';
}

function skillOnlyOf(form: HeroDefine, other: HeroDefine): number | undefined {
  return form.cfgData.skills.findLast(id => !other.cfgData.skills.includes(id));
}
