/*
 * Draws one skill of a ride, locked or open by comparing the ride's level with the grade that
 * unlocks it. The mount and the wings share it, as everything that differs arrives with the
 * `RideFace`.
 */
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { RideFace } from './rideFaces';

/** The skill that a grade of the mount or the wings unlocks; a tap explains it. */
export class GeneralMountIcon extends Script {
  imageSkill = node(Image);
  boxLocked = node(Node);
  labelOpen = node(Label);

  show({ ride, skillSource }: RideFace, { grade, skill }: { grade: number; skill: number }): void {
    this.imageSkill.skin = ServiceCenter.cfgService.battleContainer.getSkillDefine(skill)?.iconPath;
    // Reaching the grade is enough: at level 5 a skill of grade 5 has no lock and an empty label.
    this.boxLocked.visible = ride.level < grade;
    this.labelOpen.text = ride.level < grade ? LANG('spirit.skillopen', grade) : '';
    // Bound here and not on awake, because the handler carries the skill and the grade of this
    // call.
    this.onClick(this.node, CommonViewUtil.showCommonSkillSimple2View, skill, grade, skillSource);
  }
}
