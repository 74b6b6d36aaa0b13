/*
 * Fills one cell of the talent tree from a config row and the player's current standing. show can
 * be called again for every redraw, as it sets each visible part anew from talentState. A click on
 * the cell opens the talent's card by id.
 */
import type { UserTalentDefine } from '@/config/rows/user';
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer } from '@/core/const/palette';
import { Image, Label, Node, node, Script } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { talentState } from './talentState';

/** One talent of the tree, with the line up to the one that it needs. */
export class GeneralTalentItemScript extends Script {
  boxLink = node(Node);
  imageLinkLit = node(Node);
  imageSkill = node(Image);
  boxMask = node(Node);
  labelLevel = node(Label);
  labelName = node(Label);
  labelTip = node(Label);
  imageMark = node(Image);

  show(talent: UserTalentDefine): void {
    const { id, pos } = talent.cfgData;
    const { level, skill, prerequisite, hasPrerequisite, next } = talentState(talent);
    this.node.visible = true;
    this.imageSkill.skin = skill.iconPath;
    this.labelName.text = skill.cfgData.name;
    // Level 0 becomes an empty string, so an unlearned talent shows no number under its mask.
    this.labelLevel.text = level || '';
    this.boxMask.visible = level === 0;

    const isReached = next && ServiceCenter.playerService.userInfo.level >= next.playerLevel;
    this.labelTip.text = next ? next.playerLevel + (level ? '级升级' : '级学习') : '已满级';
    this.labelTip.color = next ? onLacquer[isReached ? 'good' : 'quiet'] : onLacquer.accent;
    this.imageMark.skin = level ? 'atlas/general/tb_shengji.png' : 'atlas/general/tb_xuexi.png';
    this.imageMark.visible = ServiceCenter.heroService.isCheckGradeById(id);

    this.boxLink.visible = prerequisite !== undefined;
    if (prerequisite) this.boxLink.height = linkLength(pos - prerequisite.cfgData.pos);
    // Lit only when the prerequisite is learned and this talent is too; meeting the prerequisite
    // alone leaves the line dark.
    this.imageLinkLit.visible = hasPrerequisite && level > 0;
    this.onClick(this.node, showTalent, id);
  }
}

/**
 * Positions run row by row in three columns, so a gap of 3 is one row up and gives 64, a gap of 6
 * gives 200 and a gap of 9 gives 400.
 */
function linkLength(cellsBack: number): number {
  if (cellsBack > 6) return 400;
  return cellsBack > 3 ? 200 : 64;
}

function showTalent(talentId: number): void {
  LocationUtil.shared.showLocationView(LocationIds.General.GeneralTalentInfo, { talentId });
}
