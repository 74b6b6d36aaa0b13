/*
 * Fills a skill card and adds a box that tells whether the skill is active or which grade it still
 * needs. The base class looks up the skill and calls describe, which writes the head and the
 * description and then asks conditionOf for the owner, the grade and whether that grade is
 * reached. Without a condition the box is hidden and its labels stay untouched.
 */
import type { SkillDefine } from '@/config/rows/battle';
import { ColorConfig } from '@/core/const/ColorConfig';
import { LocationIds } from '@/core/const/LocationIds';
import { SkillShowSource } from '@/core/const/views';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, RichText } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SkillCardBase } from './SkillCardBase';

/** The grade that activates a mount's or wing's skill; for a spirit's also whether it is reached. */
export type SkillCondition = number | readonly [grade: number, activated: boolean];

export interface SkillLookUp2Args {
  id: number;
  type?: SkillShowSource;
  ext?: SkillCondition;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonSkillLookUp2View]: SkillLookUp2Args;
  }
}

/** The card of a skill of the mount, the wings or a spirit, with what it takes to activate it. */
export class CommonSkillLookUp2Script extends SkillCardBase<SkillLookUp2Args> {
  imgIcon = node(Image);
  labSkillName = node(Label);
  labSkillType = node(Label);
  htmlDivDes = node(RichText);
  boxLimit = node(Node);
  labLimit = node(Label);
  labLimitDes = node(Label);

  protected get skillId(): number {
    return this.args.id;
  }

  protected describe(skill: SkillDefine): void {
    this.showHead(skill, {
      icon: this.imgIcon,
      name: this.labSkillName,
      kind: this.labSkillType,
      colon: ':',
    });
    this.htmlDivDes.text = skill.cfgData.des;
    const condition = conditionOf(this.args);
    this.boxLimit.visible = condition !== undefined;
    // A condition is an object, so a grade of 0 still gets past this line.
    if (!condition) return;
    const { owner, grade, met } = condition;
    this.labLimit.text = met ? LANG('forge.activate') : LANG('general.wingequipskill.condition');
    this.labLimit.color = ColorConfig.getColor(met ? 42 : 23)!;
    this.labLimitDes.text = met ? '' : owner + LANG('common.jiejihuo', grade);
  }
}

/**
 * For a mount or wings the player's own level decides: grade 100 at level 99 isn't met, at level
 * 100 it is. For a spirit the caller decides by the flag in ext, so a bare number there counts as
 * not activated. Any other type, or none, gives no condition.
 */
function conditionOf({ type, ext = 0 }: SkillLookUp2Args) {
  const [grade, activated] = typeof ext === 'number' ? [ext, false] : ext;
  switch (type) {
    case SkillShowSource.Mount:
      return { owner: LANG('common.mount'), grade, met: ServiceCenter.mountService.level >= grade };
    case SkillShowSource.Wing:
      return { owner: LANG('common.wing'), grade, met: ServiceCenter.wingService.level >= grade };
    case SkillShowSource.Sprite:
      return { owner: LANG('common.sprite'), grade, met: activated };
    default:
      return undefined;
  }
}
