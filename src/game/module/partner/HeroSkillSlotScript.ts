import type { HeroDefine } from '@/config/rows/hero';
import { LANG } from '@/core/text/LANG';
import { Image, Label, node, Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

/** One skill of a hero; a tap explains it. */
export class HeroSkillSlotScript extends Script {
  imageSkill = node(Image);
  labelLevel = node(Label);
  labelName = node(Label);

  /** Fills a row with all of a form's skills but the normal attack. */
  static showAll(slots: readonly HeroSkillSlotScript[], form: HeroDefine): void {
    for (const [index, slot] of slots.entries()) slot.show(form, form.cfgData.skills[index + 1]);
  }

  /** Without a skill it leaves its row. */
  show(form: HeroDefine, skillId: number | undefined): void {
    const skill = ServiceCenter.cfgService.battleContainer.getSkillDefine(skillId);
    this.node.visible = skill !== undefined;
    if (!skill) return;
    this.imageSkill.skin = skill.iconPath;
    this.labelLevel.text = skill.cfgData.level + LANG('common.level');
    this.labelName.text = skill.cfgData.name;
    this.onClick(this.node, CommonViewUtil.showHeroSkillView, form.cfgData.id, skill.cfgData.id);
  }
}
