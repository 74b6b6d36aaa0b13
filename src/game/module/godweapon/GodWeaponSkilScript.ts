/*
 * Draws one skill of one weapon from the window's arguments and asks the service to raise it. A
 * click only sends the request; the window is drawn again when the service reports the upgrade, so
 * it shows the service's state and not what the click hoped for. The level, the row for it and the
 * row after it decide which boxes are visible and which words they hold.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { onLacquer } from '@/core/const/palette';
import { GodWeaponEventNames } from '@/core/events/lineup/GodWeaponEventNames';
import { LANG } from '@/core/text/LANG';
import { Button, Image, Label, Node, node, RichText } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { godWeaponRows } from '@/services/godweapon/rules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialCostScript } from '../material/MaterialCostScript';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';

export interface GodWeaponSkillArgs {
  weaponId: number;
  /** The place, from 1. */
  skillIndex: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.GodWeaponSkillView]: GodWeaponSkillArgs;
  }
}

/** A skill of a god weapon, and what it takes to unlock or raise it. */
export class GodWeaponSkilScript extends ViewScriptBase<GodWeaponSkillArgs> {
  imageSkill = node(Image);
  labelName = node(Label);
  labelLevel = node(Label);
  htmlDes = node(RichText);
  boxNext = node(Node);
  htmlNext = node(RichText);
  boxCondition = node(Node);
  labelCondition = node(Label);
  imageWeapon = node(Image);
  labelWeapon = node(Label);
  labelNeed = node(Label);
  iconBook = node(MaterialIconSimpleScript);
  labelBook = node(Label);
  bookCost = node(MaterialCostScript);
  btnUpgrade = node(Button);

  /**
   * Only a place with a row for level 1 passes. #draw relies on that row, without a check, while
   * the skill is still at level 0.
   */
  protected override prepare({ weaponId, skillIndex }: GodWeaponSkillArgs): boolean {
    return godWeaponRows(ServiceCenter.cfgService, weaponId).skill(skillIndex, 1) !== undefined;
  }

  override onEnable(): void {
    const { godWeaponService } = ServiceCenter;
    this.onClick(this.btnUpgrade, () =>
      godWeaponService.skillUpgrade(this.args.weaponId, this.args.skillIndex),
    );
    this.listen(godWeaponService, GodWeaponEventNames.SkillUpgrade, this.#draw);
    this.#draw();
  }

  #draw(): void {
    const { cfgService, godWeaponService } = ServiceCenter;
    const { weaponId, skillIndex: place } = this.args;
    const rows = godWeaponRows(cfgService, weaponId);
    const level = godWeaponService.getSkillLevel(weaponId, place);
    // No row after the present level means that the top is reached: the level gets its suffix, and
    // the condition box is hidden and left unfilled.
    const next = rows.skill(place, level + 1);
    const skill = cfgService.battleContainer.getSkillDefine(rows.skill(place, Math.max(level, 1))!.skill)!;
    const levelText = level + LANG('common.level') + (next ? '' : `(${LANG('common.maxlevel')})`);
    this.imageSkill.skin = skill.iconPath;
    this.labelName.text = skill.cfgData.name;
    this.labelLevel.text = level > 0 ? levelText : LANG('godweapon.unlearnt');
    this.htmlDes.text = skill.cfgData.des;
    // At level 0 the description above is already that of level 1, and a preview of the next level
    // would only repeat it.
    this.boxNext.visible = level > 0 && !!next;
    this.boxCondition.visible = !!next;
    if (!next) return;

    // Chooses between two sets of words, 0 for unlocking and 1 for raising; levels 1 and 7 both
    // give 1.
    const stage = Math.min(level, 1);
    // A weapon that the service has no data for counts as level 0. If 10 is needed, level 9 falls
    // short and 10 is enough.
    const isReached = (godWeaponService.getWeapon(weaponId)?.level ?? 0) >= next.unlock;
    this.htmlNext.text = cfgService.battleContainer.getSkillDefine(next.skill)!.cfgData.des;
    this.labelCondition.text = LANG(`godweapon.upgradeTips${stage}`);
    this.imageWeapon.skin = rows.weapon!.iconPath;
    this.labelWeapon.text = rows.weapon!.cfgData.name;
    this.labelNeed.text = next.unlock + LANG('common.level');
    this.labelNeed.color = isReached ? onLacquer.good : onLacquer.bad;
    this.btnUpgrade.caption = LANG(`godweapon.upgrade${stage}`);
    this.btnUpgrade.disabled = this.btnUpgrade.grey = !godWeaponService.checkSkillItem(weaponId, place);
    const [book] = next.cost;
    const { name, qual } = MaterialUtil.getMaterialCfg(book)!.cfgData;
    this.iconBook.updataView(book);
    this.labelBook.text = name;
    this.labelBook.color = onLacquer.quality[qual];
    this.bookCost.updateMaterial(book, false);
  }
}
