/*
 * Draws a skill id as an icon and remembers it for a later tap. Rows of slots are filled in one go
 * through showAll, where slots beyond the end of the skill list get undefined and go blank.
 */
import { Image, Node, node, Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

/** One skill slot of a pet; a tap tells of its skill. */
export class PetSkilShowPrefabScript extends Script {
  imageSkill = node(Image);
  imageInnate = node(Node);

  #skillId = 0;

  static showAll(slots: readonly PetSkilShowPrefabScript[], skills: readonly number[]): void {
    for (const [index, slot] of slots.entries()) slot.setParam(skills[index], index);
  }

  override onAwake(): void {
    this.onClick(
      this.node,
      () => this.#skillId > 0 && CommonViewUtil.showCommonSkillSimpleView(this.#skillId),
    );
  }

  /**
   * An id without a definition is stored as 0, which makes a tap do nothing. Only a filled slot 0
   * wears the innate mark.
   */
  setParam(skillId: number | undefined, index: number): void {
    const skill = ServiceCenter.cfgService.battleContainer.getSkillDefine(skillId);
    this.#skillId = skill?.cfgData.id ?? 0;
    this.imageSkill.skin = skill?.iconPath;
    this.imageSkill.visible = Boolean(skill);
    this.imageInnate.visible = Boolean(skill) && index === 0;
  }
}
