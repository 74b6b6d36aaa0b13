import type { HeroDefine } from '@/config/rows/hero';
import { LoadGroup } from '@/core/const/LoadGroup';
import { onLacquer } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Digits, Image, Label, Node, node, Script } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { GeneralUtil } from '@/services/hero/GeneralUtil';
import { showFigure } from '../kit/showFigure';
import { showStars } from '../material/showStars';

/** A partner on its pedestal, with name, stars and the power that it has by itself. */
export class PartnerTopInfoScript extends Script {
  boxModel = node(MovieClipScript);
  boxEffect = node(MovieClipScript);
  boxPower = node(Node);
  fontPower = node(Digits);
  imageGrade = node(Image);
  labelHeroName = node(Label);
  labelHeroLevel = node(Label);
  hboxStars = node(Node);

  group: string = LoadGroup.AvataModelShow;

  /** Without a level it shows a form that nobody has yet, and no power. */
  show(form: HeroDefine, level?: number): void {
    const { id, name, qual, star } = form.cfgData;
    this.imageGrade.skin = form.heroQuaTitle;
    this.labelHeroName.text = name;
    this.labelHeroName.color = onLacquer.quality[qual];
    showStars(this.hboxStars, star);
    this.labelHeroLevel.visible = this.boxPower.visible = level !== undefined;
    if (level !== undefined) {
      this.labelHeroLevel.text = level + LANG('common.level');
      this.fontPower.value = GeneralUtil.calculateHeroPowerByMidAndLevel(id, level);
    }
    showFigure(this.boxModel, form, { group: this.group });
  }

  /** Plays a skeleton once around the figure. */
  playEffect(skeleton: string, done?: () => void): void {
    const effect = this.boxEffect;
    effect.node.active = true;
    effect.setSkin(skeleton, LoadGroup.CommonEffect);
    effect.setPlayCompleteHandler(() => {
      effect.node.active = false;
      done?.();
    });
  }
}
