/*
 * Fills one cell with a skill's icon, name and level, read afresh from the services at each call.
 * It listens to no events, so whoever owns the cell has to call show again after a change.
 */
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, Script } from '@/engine';
import { godWeaponRows } from '@/services/godweapon/rules';
import { ServiceCenter } from '@/services/ServiceCenter';

/** A skill place of a god weapon; until it is learnt it shows its first level, darkened. */
export class GodWeaponPlaceScript extends Script {
  imageSkill = node(Image);
  boxUnlearnt = node(Node);
  labelSkillLevel = node(Label);
  labelSkillName = node(Label);

  show(weaponId: number, place: number): void {
    const { cfgService, godWeaponService } = ServiceCenter;
    const level = godWeaponService.getSkillLevel(weaponId, place);
    // Level 0 borrows the row of level 1, so an unlearnt skill still has an icon and a name.
    const row = godWeaponRows(cfgService, weaponId).skill(place, Math.max(level, 1));
    const skill = cfgService.battleContainer.getSkillDefine(row?.skill);
    this.imageSkill.skin = skill?.iconPath;
    this.labelSkillName.text = skill?.cfgData.name ?? '';
    this.boxUnlearnt.visible = level === 0;
    this.labelSkillLevel.text = level > 0 ? level + LANG('common.level') : '';
  }
}
