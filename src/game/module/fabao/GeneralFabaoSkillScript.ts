/*
 * Fills the skill window once, on opening, from the skill id and the active flag in its arguments.
 * The skill's own row gives icon, name and text, while the treasure skill row leads to the next
 * step.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, RichText } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

interface FabaoSkillArgs {
  skillId: number;
  isActive: boolean;
}

/**
 * Ties the window's id to its arguments, so that the type of both is known wherever the window is
 * opened.
 */
declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.GeneralFabaoSkillView]: FabaoSkillArgs;
  }
}

/** A treasure's skill, its next step, and what the pieces must be for it. */
export class GeneralFabaoSkillScript extends ViewScriptBase<FabaoSkillArgs> {
  imageSkill = node(Image);
  labelName = node(Label);
  labelLevel = node(Label);
  textNow = node(RichText);
  boxNext = node(Node);
  textNext = node(RichText);
  labelConditionTitle = node(Label);
  labelCondition = node(Label);
  labelFull = node(Node);

  override onEnable(): void {
    const { battleContainer, materialContainer } = ServiceCenter.cfgService;
    const { skillId, isActive } = this.args;
    const skill = battleContainer.getSkillDefine(skillId)!;
    const step = materialContainer.getFabaoSkillDefine(skillId)!;
    const next = materialContainer.getFabaoSkillDefine(step.cfgData.next);
    this.imageSkill.skin = skill.iconPath;
    this.labelName.text = skill.cfgData.name;
    this.labelLevel.text = LANG('general.wingequip.ji', skill.cfgData.level);
    this.textNow.text = skill.cfgData.des;
    this.boxNext.visible = next !== undefined;
    this.labelFull.visible = !next;
    // At the last step the texts below keep what they had, as there is nothing to come.
    if (!next) return;
    this.textNext.text = battleContainer.getSkillDefine(next.cfgData.id)!.cfgData.des;
    this.labelConditionTitle.text = LANG(isActive ? 'fabao.nextlevelcondition' : 'spirit.skillcondition');
    // A step's nextDec is used as the condition for reaching that very step: a locked skill shows
    // its own, an active one that of the step after.
    this.labelCondition.text = (isActive ? next : step).nextDec;
  }
}
