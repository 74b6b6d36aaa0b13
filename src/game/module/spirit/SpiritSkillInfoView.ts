/*
 * Shows one skill with the state in which the opener found it. The base class learns from skillId
 * which skill it is about, and describe fills the labels from the skill's row and from the
 * arguments.
 */
import type { SkillDefine } from '@/config/rows/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Image, Label, node, RichText } from '@/engine';
import { SkillCardBase } from '../common/SkillCardBase';

export interface SpiritSkillArgs {
  id: number;
  /** The grade that opens it. */
  lv: number;
  /** It is still locked. */
  see?: boolean;
}

/**
 * Ties the arguments to the id of the window, so that the compiler can check them where it is
 * opened.
 */
declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Spirit.SpiritSkillInfoView]: SpiritSkillArgs;
  }
}

/** The card of a spirit's skill. */
export class SpiritSkillInfoView extends SkillCardBase<SpiritSkillArgs> {
  imageSkill = node(Image);
  labelName = node(Label);
  htmlDes = node(RichText);
  labelState = node(Label);
  labelCondition = node(Label);

  protected get skillId(): number {
    return this.args.id;
  }

  protected describe({ iconPath, cfgData }: SkillDefine): void {
    const { lv, see } = this.args;
    this.imageSkill.skin = iconPath;
    this.labelName.text = cfgData.name;
    this.htmlDes.text = cfgData.des;
    // A missing see counts as open, so only a locked skill has to be marked.
    this.labelState.text = LANG(see ? 'spirit.skillcondition' : 'spirit.skillactived');
    this.labelState.color = see ? onLacquer.quiet : onLacquer.good;
    // An open skill has no condition left, and the label is emptied.
    this.labelCondition.text = see ? LANG('spirit.skill', lv) : '';
  }
}
