/*
 * Carries the common course of a skill card: on opening it takes the id from the subclass, looks
 * up the skill and either hands it to the subclass's describe or closes the card. The subclass
 * calls showHead from there with its own labels, as their names differ from card to card.
 */
import type { SkillDefine } from '@/config/rows/battle';
import { LANG } from '@/core/text/LANG';
import { type Image, Label, optional } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

export interface SkillHead {
  icon: Image;
  name: Label;
  kind: Label;
  /** Between the word for "kind" and the kind. */
  colon?: string;
}

/** What the three skill cards share. An unknown skill has no card. */
export abstract class SkillCardBase<Args extends object> extends ViewScriptBase<Args> {
  labelLevel = optional(Label);

  protected abstract get skillId(): number;

  protected abstract describe(skill: SkillDefine): void;

  override onEnable(): void {
    const skill = ServiceCenter.cfgService.battleContainer.getSkillDefine(this.skillId);
    if (skill) this.describe(skill);
    else this.close();
  }

  protected showHead({ cfgData, iconPath }: SkillDefine, { icon, name, kind, colon = ' ' }: SkillHead): void {
    icon.skin = iconPath;
    name.text = cfgData.name;
    kind.text = LANG('common.type') + colon + CommonViewUtil.getCommonSkillTypeString(cfgData.type);
    // A level that is missing or 0 shows as 1. Cards without this label skip it.
    if (this.labelLevel) this.labelLevel.text = cfgData.level || 1;
  }
}
