/*
 * Fills a suit's list cell with the icon of its first skill and its star total, and covers it with
 * the mask while the suit is not active.
 */
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { SuitEntry } from '@/services/pattern/patternRules';
import { suitSkills } from './patternLooks';

/** A suit that is worn, with its stars. */
export class PatternSkillItemScript extends ListItemBase<SuitEntry> {
  imageSkill = node(Image);
  boxMask = node(Node);
  labelStars = node(Label);

  override updateItem(): void {
    this.imageSkill.skin = suitSkills(this.data.suitId)[0].iconPath;
    this.boxMask.visible = !this.data.active;
    this.labelStars.text = this.data.star;
  }
}
