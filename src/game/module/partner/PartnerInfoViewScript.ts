/*
 * Shows one partner and, unless it is opened with isChat, the actions for it. Drawing is kept
 * apart from the wiring in onAwake, so the same draw runs when the window is enabled and again
 * after a rebirth. Awakening happens in another window, which takes over the same userHero while
 * this one closes.
 */
import { TOP_STAR } from '@/config/rows/hero';
import { BASE_AND_SPEED_KEYS } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { HeroServiceEvents } from '@/core/events/lineup/HeroServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Node, node, nodes } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { confirmAndPay } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { UserHero } from '@/services/hero/UserHero';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PropertyRowsScript } from '../kit/PropertyRowsScript';
import { HeroSkillSlotScript } from './HeroSkillSlotScript';
import { PartnerTopInfoScript } from './PartnerTopInfoScript';

export interface PartnerInfoArgs {
  userHero: UserHero;
  /** The partner is somebody else's, or nobody's: the window only shows it. */
  isChat?: boolean;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Partner.PartnerInfoView]: PartnerInfoArgs;
  }
}

/** One partner with its base values and skills, to be awakened, shown to the world or reborn. */
export class PartnerInfoViewScript extends ViewScriptBase<PartnerInfoArgs> {
  topInfo = node(PartnerTopInfoScript);
  rows = node(PropertyRowsScript);
  skillSlots = nodes(HeroSkillSlotScript, 5);
  boxActions = node(Node);
  btnAwaken = node(Node);
  imageAwakeState = node(Image);
  btnShow = node(Node);
  btnRebirth = node(Node);

  override onAwake(): void {
    const { userHero, isChat } = this.args;
    const { heroService } = ServiceCenter;
    this.boxActions.visible = !isChat;
    // The height is subtracted from the current one, so this must run only once per window;
    // repeating it would shrink the window again.
    if (isChat) this.node.height -= this.boxActions.height;
    else heroService.setAwakeHeroId(userHero.uid);
    this.onClick(this.btnAwaken, this.#awaken);
    this.onClick(this.btnShow, () => heroService.heroShow(userHero.uid));
    // The rebirth call is handed over as a callback, together with the question and the cost, and
    // isn't made by the tap itself.
    this.onClick(this.btnRebirth, () =>
      confirmAndPay(LANG('hero.rebronDes'), GameConst.hero_reborn_cost, () =>
        heroService.heroRebron(userHero.uid),
      ),
    );
    this.listen(heroService, HeroServiceEvents.HeroRebronEvent, this.#draw);
  }

  override onEnable(): void {
    this.#draw();
  }

  #draw(): void {
    // Form and level are read from the userHero on each draw, so a redraw picks up what a rebirth
    // has changed on it.
    const { define: form, level } = this.args.userHero;
    this.topInfo.show(form, level);
    this.rows.show(form.cfgData, undefined, BASE_AND_SPEED_KEYS);
    // The slots take skills 1 to 5 of the zero-based list. A form with 4 skills fills three slots
    // and passes undefined to the other two.
    HeroSkillSlotScript.showAll(this.skillSlots, form);
    // The button and the state image exclude each other. Without an awakening, the image tells a
    // form at TOP_STAR or above from one that can't be awakened for another reason.
    this.btnAwaken.visible = form.canAwaken;
    this.imageAwakeState.visible = !form.canAwaken;
    this.imageAwakeState.skin =
      form.cfgData.star >= TOP_STAR ? 'atlas/general/tb_juexingman.png' : 'atlas/general/tb_bukejuex.png';
    // A partner still at level 1 is not offered a rebirth.
    this.btnRebirth.visible = level > 1;
  }

  #awaken(): void {
    LocationUtil.shared.showLocationView(LocationIds.Partner.PartnerAwakeView, {
      userHero: this.args.userHero,
    });
    this.close();
  }
}
