/*
 * Draws a head from icon, frame, stars and level. Both ways in end in showFace, which sets every
 * one of these on each call, so a reused head keeps nothing of the hero it showed before.
 */
import type { HeroDefine } from '@/config/rows/hero';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, Script } from '@/engine';
import { showStars } from '../material/showStars';

export interface Face {
  icon?: string;
  frame?: string;
  star?: number;
  level?: number;
}

/** A hero's head in the frame of its quality. */
export class HeroFaceScript extends Script {
  imageGround = node(Image);
  imageIcon = node(Image);
  imageFrame = node(Image);
  imageLevel = node(Node);
  labelLevel = node(Label);
  hboxStars = node(Node);

  /** Without a form only the ground is left. */
  show(form: HeroDefine | undefined, level?: number): void {
    this.showFace({ icon: form?.iconPath, frame: form?.qualityIconPath, star: form?.cfgData.star, level });
  }

  showFace({ icon = '', frame = '', star = 0, level }: Face): void {
    this.imageIcon.skin = icon;
    this.imageFrame.skin = frame;
    // Level 0 counts as given and is shown; only a missing level hides the plate.
    this.imageLevel.visible = level !== undefined;
    this.labelLevel.text = level === undefined ? '' : level + LANG('common.level');
    showStars(this.hboxStars, star);
  }
}
