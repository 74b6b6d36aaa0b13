/*
 * Fills a skill card with one line of text for each level row of the skill. The rows that share
 * the skill's `same` value are fetched; the first goes into the fixed description, and the others
 * become new lines in the box below, coloured by whether the skill has reached them.
 */
import type { SkillDefine } from '@/config/rows/battle';
import { ColorConfig } from '@/core/const/ColorConfig';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, prefab, RichText } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SkillCardBase } from './SkillCardBase';

export interface HeroSkillLookUpArgs {
  skillId: number;
  heroCid?: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonHeroSkillLookUpView]: HeroSkillLookUpArgs;
  }
}

const REACHED = ColorConfig.getColor(43)!;
const AHEAD = ColorConfig.getColor(25)!;

/** The card of a partner's skill, with every level that it has reached or may reach. */
export class CommonHeroSkillLookUpScript extends SkillCardBase<HeroSkillLookUpArgs> {
  imgIcon = node(Image);
  labelName = node(Label);
  labelType = node(Label);
  desHtml = node(RichText);
  boxNest = node(Node);
  stepPrefab = prefab();

  protected get skillId(): number {
    return this.args.skillId;
  }

  protected describe(skill: SkillDefine): void {
    this.showHead(skill, { icon: this.imgIcon, name: this.labelName, kind: this.labelType });
    const { same, level } = skill.cfgData;
    // A skill without a `same` value becomes a list of one, so `further` is empty and the box
    // below is hidden.
    const [first, ...further] = same
      ? ServiceCenter.cfgService.battleContainer.getSameSkillDefines(same)
      : [skill];
    this.desHtml.text = lineOf(first);
    this.boxNest.visible = further.length > 0;
    for (const step of further) {
      const { awakeDes } = step.cfgData;
      // With the shown skill at level 3, the rows of level 2 and 3 take the reached colour; a row
      // of level 4 takes the other one and gets its awakeDes in brackets, if it has any.
      const reached = step.cfgData.level <= level;
      const line = this.boxNest.addChild(this.stepPrefab.create() as RichText);
      line.color = reached ? REACHED : AHEAD;
      line.text = reached || !awakeDes ? lineOf(step) : `${lineOf(step)}(${awakeDes})`;
    }
  }
}

function lineOf({ cfgData }: SkillDefine): string {
  return `${cfgData.level}${LANG('common.level')}:${cfgData.des}`;
}
