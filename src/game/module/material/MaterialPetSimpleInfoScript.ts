/*
 * Fills a pet's tooltip from its config row: two computed numbers, one line per base property, the
 * figure, and the icon of the first skill, which opens that skill's own view when tapped. The row
 * handed to describe supplies all of it, so nothing is kept here between two pets. Closing the
 * tooltip clears the skeleton group for shown figures.
 */
import type { PetDefine } from '@/config/rows/pet';
import { LoadGroup } from '@/core/const/LoadGroup';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { Digits, Image, Label, node, nodes } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { GeneralUtil } from '@/services/hero/GeneralUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PropertyItemScript } from '../common/PropertyItemScript';
import { showFigure } from '../kit/showFigure';
import { TooltipScriptBase } from './TooltipScriptBase';

/**
 * The terms of a linear score, perAptitude * zizhi * grow[1] + base, rounded up. With zizhi 1501
 * and grow[1] 1 that is 3452.3 + 2000, shown as 5453.
 */
const SCORE = { base: 2000, perAptitude: 2.3 };

/** The tooltip of a kind of pet: its figure, its best score, its properties and its own skill. */
export class MaterialPetSimpleInfoScript extends TooltipScriptBase {
  labelScore = node(Label);
  boxModel = node(MovieClipScript);
  fontPower = node(Digits);
  properties = nodes(PropertyItemScript, 4);
  imageSkill = node(Image);

  override onDisable(): void {
    DragonBonesRes.shared.clearGroup(LoadGroup.AvataModelShow);
  }

  protected describe(pet: PetDefine): void {
    const { zizhi, grow, hpmax, att, def, skills } = pet.cfgData;
    this.labelScore.text = Math.ceil(SCORE.perAptitude * zizhi * grow[1] + SCORE.base);
    this.fontPower.value = Math.ceil(GeneralUtil.calculatePower(hpmax, att, def));
    // Names and values share one index, and a pet may have four of them at most, since properties
    // binds four nodes.
    pet.baseProNames.forEach((key, index) => {
      this.properties[index].updateView(key, `+${pet.baseProValue(index)}`, ':');
    });

    showFigure(this.boxModel, pet);
    // A skill without a row gives no icon instead of throwing.
    this.imageSkill.skin = ServiceCenter.cfgService.battleContainer.getSkillDefine(skills[0])?.iconPath;
    this.onClick(this.imageSkill, () => CommonViewUtil.showCommonSkillSimpleView(skills[0]));
  }
}
