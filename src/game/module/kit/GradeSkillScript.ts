/*
 * Each call of `show` redraws icon, lock and caption for one skill and rebinds the tap, so one
 * node can serve different skills in turn.
 */
import type { SkillShowSource } from '@/core/const/views';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The skill that a grade of the mount, the wings or a spirit unlocks; a tap explains it. */
export class GradeSkillScript extends Script {
  imageSkill = node(Image);
  boxLocked = node(Node);
  labelOpen = node(Label);

  show({ grade, skill }: { grade: number; skill: number }, reached: number, source: SkillShowSource): void {
    // Reaching the grade itself is enough: with grade 5, a reached 4 is locked and 5 is open.
    const isLocked = reached < grade;
    this.imageSkill.skin = ServiceCenter.cfgService.battleContainer.getSkillDefine(skill)?.iconPath;
    this.boxLocked.visible = isLocked;
    this.labelOpen.text = isLocked ? LANG('spirit.skillopen', grade) : '';
    // `show` may run again on the same node; without this the handlers of earlier calls would pile
    // up, still holding their old skill and lock state.
    this.node.offClick(this);
    this.onClick(this.node, () =>
      CommonViewUtil.showCommonSkillSimple2View(skill, [grade, !isLocked], source),
    );
  }
}
