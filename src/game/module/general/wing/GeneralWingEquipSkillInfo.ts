/*
 * Shows one tier of an equipment skill, for either the mount or the wings, together with the
 * condition that applies next. It draws once on enabling, from the arguments alone, and listens to
 * no changes, so isactive has to be right when the card is opened.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Image, Label, node, RichText } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { MOUNT, WING } from '../mount/rideFaces';

export interface RideSkillArgs {
  /** The tier. */
  id: number;
  isactive: boolean;
  /** 1 for the wings, 2 for the mount. */
  type: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.GeneralWingEquipSkillInfo]: RideSkillArgs;
  }
}

/** The card of the equipment skill of the mount or the wings, with what it takes to wake or to raise it. */
export class GeneralWingEquipSkillInfo extends ViewScriptBase<RideSkillArgs> {
  imageIcon = node(Image);
  labelName = node(Label);
  labelKind = node(Label);
  textDes = node(RichText);
  labelLimit = node(Label);
  labelCondition = node(Label);

  override onEnable(): void {
    const { id, isactive, type } = this.args;
    // Any type other than the mount's falls back to the wings.
    const face = type === MOUNT.skillType ? MOUNT : WING;
    const { facts } = face.ride.rules;
    const tier = facts.tier(id)!;
    // A sleeping tier aims at itself, an active one at its successor. With tier 3 active, the
    // condition comes from the tier its nextid names; if there is none, aim is undefined and the
    // card shows the top-level text without a condition.
    const aim = isactive ? facts.tier(tier.nextid) : tier;
    const limit = isactive ? 'fabao.nextlevelcondition' : 'general.wingequipskill.condition';
    this.imageIcon.skin = tier.iconPath;
    this.labelName.text = tier.name;
    this.labelKind.text = LANG(face.equipSkill);
    this.textDes.text = tier.des;
    this.labelLimit.text = LANG(aim ? limit : 'common.maxlevel');
    this.labelLimit.color = aim ? onLacquer.accent : onLacquer.good;
    this.labelCondition.visible = aim !== undefined;
    this.labelCondition.text = aim?.des2 ?? '';
    this.labelCondition.color = isactive ? onLacquer.text : onLacquer.bad;
  }
}
