/*
 * Fills a card with a skill's icon, name, kind and description, and picks one of two frames for
 * the icon. The base class finds the skill by the id given here and calls describe only when there
 * is one.
 */
import type { SkillDefine } from '@/config/rows/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { Image, Label, node } from '@/engine';
import { SkillCardBase } from './SkillCardBase';

export interface SkillLookUpArgs {
  id: number;
  /** The round frame. */
  isShowYBg?: boolean;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonSkillLookUpView]: SkillLookUpArgs;
  }
}

/** The plain card of a skill. */
export class CommonSkillLookUpScript extends SkillCardBase<SkillLookUpArgs> {
  icon = node(Image);
  nameNode = node(Label);
  typeLabel = node(Label);
  skillIconBg = node(Image);
  labelDes = node(Label);

  protected get skillId(): number {
    return this.args.id;
  }

  protected describe(skill: SkillDefine): void {
    // No colon is passed, so showHead puts a space between the word and the kind.
    this.showHead(skill, { icon: this.icon, name: this.nameNode, kind: this.typeLabel });
    this.skillIconBg.skin = this.args.isShowYBg
      ? 'atlas/common/p9g_head5.png'
      : 'atlas/common/pic_jineng.png';
    this.labelDes.text = skill.cfgData.des;
  }
}
