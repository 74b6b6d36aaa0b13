/*
 * Previews a merge from the uids of two pets. The main pet gives the name, level, figure and
 * speed, while the aptitudes and growth appear as ranges worked out from both. The possible skills
 * come from the base skills of the two together.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { PET_SKILL_SLOTS } from '@/core/const/lineup/pet';
import { onLacquer } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Image, Label, node, nodes } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { type Aptitudes, type Gift, mergedSkills } from '@/services/pet/formulas';
import { PetUtil } from '@/services/pet/PetUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { showFigure } from '../../kit/showFigure';
import { PetSkilShowPrefabScript } from '../PetSkilShowPrefabScript';
import { levelText, showPetBadge } from '../petLooks';

interface PetMergePreArgs {
  mainPetUid: number;
  /** The second pet. */
  uid: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Pet.PetMergePreView]: PetMergePreArgs;
  }
}

/** The ranges in which the result of a merge falls. */
export class PetMergePreViewScript extends ViewScriptBase<PetMergePreArgs> {
  boxModel = node(MovieClipScript);
  labelName = node(Label);
  labelLevel = node(Label);
  imageBadge = node(Image);
  ranges = nodes(Label, 7);
  skills = nodes(PetSkilShowPrefabScript, PET_SKILL_SLOTS);

  /**
   * Both pets have to be found still, since onEnable reads them without a check.
   */
  protected override prepare({ mainPetUid, uid }: PetMergePreArgs): boolean {
    return [mainPetUid, uid].every(each => ServiceCenter.petService.getUserPetByUid(each));
  }

  override onEnable(): void {
    const { petService, cfgService } = ServiceCenter;
    const [main, second] = [this.args.mainPetUid, this.args.uid].map(uid => petService.getUserPetByUid(uid)!);
    this.labelName.text = main.name;
    this.labelName.color = onLacquer.quality[second.define.cfgData.qual];
    this.labelLevel.text = levelText(main.level);
    showPetBadge(this.imageBadge, main);
    showFigure(this.boxModel, main.define);

    // The lower value goes first whichever pet has it, so 1200 and 900 give "900~1200".
    const span = (key: keyof Aptitudes | Gift) =>
      `${Math.min(main[key], second[key])}~${Math.max(main[key], second[key])}`;
    // The growth range starts at the grade of the average, not of the weaker pet: 1.0 and 1.2 are
    // graded as 1.1. Its upper end is fixed at grade 6.
    const lowestGrade = PetUtil.getGrowKey((main.grow + second.grow) / 2);
    const texts = [
      ...(['zizhiAtt', 'gengu', 'zizhiHpmax', 'wuxing', 'zizhiDef'] as const).map(span),
      main.define.cfgData.speed,
      `${LANG(`pet.grow${lowestGrade}`)}~${LANG('pet.grow6')}`,
    ];
    // Texts and labels are matched by position, so the five aptitudes, the speed and the growth
    // have to stay in the order of the seven labels.
    for (const [index, label] of this.ranges.entries()) label.text = texts[index];
    PetSkilShowPrefabScript.showAll(
      this.skills,
      mergedSkills(cfgService, main.baseSkills, second.baseSkills),
    );
  }
}
