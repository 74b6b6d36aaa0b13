/*
 * Shows the properties of an inner core at a given level, and its skill if that level has one. The
 * level is passed in, so the same code can draw a level not reached yet.
 */
import type { PetNeidanDefine } from '@/config/rows/pet';
import { Label, Node, node, RichText, Script } from '@/engine';
import { coreProperties, coreSkill } from '@/services/pet/formulas';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PropertyRowsScript } from '../../kit/PropertyRowsScript';
import { levelText } from '../petLooks';

/** What an inner core gives at one level. */
export class CoreLevelScript extends Script {
  rows = node(PropertyRowsScript);
  boxSkill = node(Node);
  labelSkill = node(Label);
  textSkill = node(RichText);

  show(core: PetNeidanDefine, level: number): void {
    this.rows.showGains(coreProperties(core, level));
    const skill = ServiceCenter.cfgService.battleContainer.getSkillDefine(coreSkill(core, level))?.cfgData;
    this.boxSkill.visible = Boolean(skill);
    // A core without a skill keeps the old texts, hidden with their box.
    if (!skill) return;
    this.labelSkill.text = `${skill.name} ${levelText(skill.level)}`;
    this.textSkill.text = skill.des;
  }
}
