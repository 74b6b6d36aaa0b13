/*
 * Shows one prize as a figure or an icon, with the stage that gives it, and opens the fitting info
 * window on a tap. show keeps the prize it has drawn in #prize, which spares a redraw and tells
 * #explain what to open.
 */
import type { WestNotice } from '@/config/rows/copy';
import { HeroDefine } from '@/config/rows/hero';
import { PetDefine } from '@/config/rows/pet';
import { MaterialType } from '@/core/const/items';
import { LoadGroup } from '@/core/const/LoadGroup';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Image, Label, node, Script } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { UserHero } from '@/services/hero/UserHero';
import { showFigure } from '../kit/showFigure';

const { Material, Partner } = LocationIds;

/** The next great prize on the way west: a hero or a pet in person, anything else by its icon. */
export class WestPrizeScript extends Script {
  boxModel = node(MovieClipScript);
  imageItem = node(Image);
  labelStage = node(Label);

  #prize: WestNotice | undefined;

  override onAwake(): void {
    this.onClick(this.node, this.#explain);
  }

  show(prize: WestNotice | undefined): void {
    this.node.visible = prize !== undefined;
    // Compared by reference, so the same config row is drawn once and an equal copy would be drawn
    // anew. An undefined prize only hides the node; #prize and the drawing stay, ready for when
    // that prize comes back.
    if (!prize || prize === this.#prize) return;
    this.#prize = prize;
    const define = MaterialUtil.getMaterialCfg(prize);
    const hasFigure = define instanceof HeroDefine || define instanceof PetDefine;
    this.labelStage.text = LANG('commmon.dijiguan', prize.stage);
    this.imageItem.skin = hasFigure ? '' : define?.iconPath;
    this.boxModel.node.visible = hasFigure;
    if (!hasFigure) return;
    // A prize without a scale of its own is drawn at 1.
    showFigure(this.boxModel, define, { scale: prize.scale ?? 1, group: LoadGroup.WestMapUI });
  }

  #explain(): void {
    const locations = LocationUtil.shared;
    // Needs an earlier show with a prize; show hides the node when it is given none.
    const material = this.#prize!;
    if (material.t === MaterialType.Hero)
      locations.showLocationView(Partner.PartnerInfoView, {
        isChat: true,
        userHero: UserHero.sample(material.id),
      });
    else if (material.t === MaterialType.Pet)
      locations.showLocationView(Material.MaterialPetSimpleInfoView, { material });
    else locations.showLocationView(Material.MaterialSimpleInfoView, { material });
  }
}
