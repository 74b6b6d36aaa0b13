/*
 * Shows the skill of one art on one seat: what it does now, and either the next level with its
 * price or the reason why there is none. The seat and the art come from the arguments and stay
 * fixed while the window is open, but the state behind them is worked out anew for each drawing
 * and each press. An upgrade is not drawn by the press itself; the skill level event and changes
 * in the bag do that.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { BattleListServiceEvents } from '@/core/events/equipment/BattleListServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, RichText } from '@/engine';
import { checkAndPay } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { listenToBag } from '@/services/bag/listenToBag';
import { artState } from '@/services/meridian/meridianState';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialCostScript } from '../../../material/MaterialCostScript';

interface XinfaSkillArgs {
  xinfaId: number;
  seatId: number;
}

/**
 * Ties the arguments to the window's id, so that `ViewArgs` knows what this window has to be
 * opened with.
 */
declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.General.GeneralXinfaSkillView]: XinfaSkillArgs;
  }
}

/** The skill of a mental art, and its next level. */
export class GeneralXinFaSkillScript extends ViewScriptBase<XinfaSkillArgs> {
  imageSkill = node(Image);
  labelName = node(Label);
  labelLevel = node(Label);
  textNow = node(RichText);
  labelTitle = node(Label);
  labelLocked = node(Node);
  boxNext = node(Node);
  textNext = node(RichText);
  cost = node(MaterialCostScript);
  btnUpgrade = node(Node);

  override onEnable(): void {
    const { battleListService } = ServiceCenter;
    const { seatId, xinfaId } = this.args;
    // The price is read at the press and not at opening, so a second upgrade in the same window is
    // checked against the price of its own level.
    this.onClick(this.btnUpgrade, () =>
      checkAndPay(this.#state.skillPrice!, () => battleListService.xinfaSkillUpgrade(seatId, xinfaId)),
    );
    this.listen(battleListService, BattleListServiceEvents.XinfaSkillLevelEvent, this.#draw);
    listenToBag(this, this.#draw);
    this.#draw();
  }

  get #state() {
    return artState(
      this.args.seatId,
      ServiceCenter.cfgService.materialContainer.getXinfaDefine(this.args.xinfaId)!,
    );
  }

  #draw(): void {
    const { battleContainer } = ServiceCenter.cfgService;
    const { entry, skill, skillPrice } = this.#state;
    const { iconPath, cfgData: row } = battleContainer.getSkillDefine(skill.id)!;
    this.imageSkill.skin = iconPath;
    this.labelName.text = row.name;
    this.labelLevel.text = entry
      ? LANG('general.wingequip.ji', row.level)
      : LANG('general.lingxiao.noactive');
    this.textNow.text = row.des;
    this.labelLocked.visible = !entry;
    // No price means one of two things: the art is not active yet, or the skill is at its highest
    // level. The title below tells them apart by the entry.
    this.boxNext.visible = skillPrice !== undefined;
    if (!skillPrice) {
      this.labelTitle.text = LANG(entry ? 'common.maxlevel' : 'general.wingequipskill.condition');
      return;
    }
    this.labelTitle.text = LANG('general.lingxiao.nextlevel');
    // Reached only with a price, and so relies on `skill.next` naming a skill that exists.
    this.textNext.text = battleContainer.getSkillDefine(skill.next)!.cfgData.des;
    this.cost.updateMaterial(skillPrice);
  }
}
