/*
 * Shows a suit's icon, name and star total, with a line of text for each tier, coloured by whether
 * that tier is the one reached.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { onLacquer } from '@/core/const/palette';
import { Image, Label, node, nodes } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { SUIT_TIERS, type SuitEntry, tierOf } from '@/services/pattern/patternRules';
import { suitSkills } from './patternLooks';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.PatternSkillInfoView]: SuitEntry;
  }
}

/** The two skills of a suit; the one that holds is lit. */
export class PatternSkillInfoScript extends ViewScriptBase<SuitEntry> {
  imageSkill = node(Image);
  labelName = node(Label);
  labelStars = node(Label);
  labelTier = nodes(Label, SUIT_TIERS.length);

  override onEnable(): void {
    const { suitId, star } = this.args;
    const skills = suitSkills(suitId);
    this.imageSkill.skin = skills[0].iconPath;
    this.labelName.text = skills[0].cfgData.name;
    this.labelStars.text = star;
    this.labelTier.forEach((label, index) => {
      const { name, des } = skills[index].cfgData;
      label.text = `${name}(${SUIT_TIERS[index]})：${des}`;
      // Only the reached tier is lit, not the ones below it: 9 stars light neither line, 11 give
      // tier 10 and light the first, 24 give tier 20 and light the second alone.
      label.color = tierOf(star) === SUIT_TIERS[index] ? onLacquer.good : onLacquer.quiet;
    });
  }
}
