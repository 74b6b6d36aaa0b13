/*
 * Fills a skill card for a piece of a set from the skill's id and a flag for whether the piece is
 * active. The base class takes the id from `skillId` and hands the skill's definition to
 * `describe`. An active piece shows its level and the next one's text, an inactive one the
 * condition that wakes it.
 */
import type { SkillDefine } from '@/config/rows/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Image, Label, node } from '@/engine';
import { TOP_GRADE } from '@/services/partset/PartSet';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SkillCardBase } from '../../../common/SkillCardBase';
import { levelText } from './SetStripScript';

interface SetSkillArgs {
  id: number;
  /** Whether the piece that has it is active. */
  visib: boolean;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.GeneralLxSkillInfo]: SetSkillArgs;
  }
}

/** The skill of a set's piece, with its next level or with what wakes it. */
export class GeneralSkillInfoScript extends SkillCardBase<SetSkillArgs> {
  imageSkill = node(Image);
  labelName = node(Label);
  labelState = node(Label);
  labelDes = node(Label);
  labelOutlook = node(Label);
  labelNext = node(Label);

  protected get skillId(): number {
    return this.args.id;
  }

  protected describe({ cfgData: { id, name, level, des }, iconPath }: SkillDefine): void {
    this.imageSkill.skin = iconPath;
    this.labelName.text = name;
    this.labelDes.text = des;
    if (!this.args.visib) {
      this.labelState.text = LANG('general.lingxiao.noactive');
      this.labelOutlook.text = LANG('general.lingxiao.actcondition');
      this.labelNext.text = LANG('general.lingxiao.actdes', 1);
      return;
    }
    // The levels of a skill are taken to have ids in a row, so id 501 at level 1 looks up 502 for
    // level 2. At the top grade nothing is looked up, since the following id is no longer a level
    // of this skill.
    const next =
      level < TOP_GRADE ? ServiceCenter.cfgService.battleContainer.getSkillDefine(id + 1) : undefined;
    this.labelState.text = levelText(level);
    this.labelOutlook.text = LANG(next ? 'general.lingxiao.nextlevel' : 'common.maxlevel');
    this.labelNext.text = next?.cfgData.des ?? '';
    this.labelNext.visible = next !== undefined;
  }
}
