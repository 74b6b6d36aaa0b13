/*
 * Shows what a rebirth changes and costs, and asks the player service for it once level and
 * materials suffice. Everything is drawn from two rows, the one for the present count of rebirths
 * and the one after it; the price and the level needed come from the present row. Changes in the
 * bag redraw the window, and the rebirth event closes it.
 */
import { BASE_AND_SPEED_KEYS } from '@/config/rows/properties';
import type { UserrebornDefine } from '@/config/rows/user';
import { LocationIds } from '@/core/const/LocationIds';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { Tips } from '@/core/Tips';
import { Button, Image, Label, Node, node, nodes } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { listenToBag } from '@/services/bag/listenToBag';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { GeneralUtil } from '@/services/hero/GeneralUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { LEAD_UID } from '@/services/seat/seats';
import { CommonPlayerShowPrefabScript } from '../../common/CommonPlayerShowPrefabScript';
import { PropertyRowsScript } from '../../kit/PropertyRowsScript';
import { MaterialCostScript } from '../../material/MaterialCostScript';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';

type Stage = UserrebornDefine['cfgData'];

/** The rebirth by which the player's own character passes a level cap. */
export class GeneralZhuanShengScript extends ViewScriptBase {
  playerShow = node(CommonPlayerShowPrefabScript);
  imageRebirth = node(Image);
  labelCap = node(Label);
  imageArrow = node(Node);
  labelNextCap = node(Label);
  rows = node(PropertyRowsScript);
  boxCost = node(Node);
  costSlots = nodes(Node);
  costIcons = nodes(MaterialIconSimpleScript);
  costLines = nodes(MaterialCostScript);
  imageMax = node(Node);
  btnRebirth = node(Button);
  btnRefine = node(Node);

  override onAwake(): void {
    const { playerService } = ServiceCenter;
    this.onClick(this.btnRebirth, this.#beReborn);
    this.onClick(this.btnRefine, () =>
      LocationUtil.shared.showLocationView(LocationIds.General.GeneralExpRefiningView),
    );
    this.listen(playerService, PlayerServiceEvent.PlayerReBorn, this.close);
    listenToBag(this, this.#draw);
  }

  override onEnable(): void {
    this.playerShow.updatePlayerByUid(ServiceCenter.playerService.userInfo.uid);
    this.#draw();
  }

  protected override guideNodes() {
    return [this.boxCost, this.btnRebirth, this.btnRefine];
  }

  #draw(): void {
    // The present row must exist. The next one is undefined after the last rebirth, which then
    // hides the arrow and the cost and disables the button.
    const [now, next] = [stage(0)!, stage(1)];
    this.labelCap.text = now.maxlv;
    this.labelNextCap.text = next?.maxlv ?? '';
    this.imageRebirth.skin = next ? `atlas/general/wz_yizhuan_${next.id}.png` : '';
    this.imageArrow.visible = this.boxCost.visible = next !== undefined;
    this.imageMax.visible = this.btnRebirth.disabled = this.btnRebirth.grey = next === undefined;
    this.#drawProperties(now, next);
    // The loop runs over the slots rather than the price, so slots that a shorter price leaves
    // over are hidden.
    for (const [index, slot] of this.costSlots.entries()) {
      const item = now.cost?.[index];
      slot.visible = item !== undefined;
      if (!item) continue;
      this.costIcons[index].updataView(item);
      this.costLines[index].updateMaterial(item, false);
    }
  }

  #drawProperties(now: Stage, next: Stage | undefined): void {
    const lead = ServiceCenter.heroService.getUserHeroByUid(LEAD_UID);
    // The heroes may have been refused at the start.
    if (!lead) return;
    const { define, level, heroProp } = lead;
    // The speed held by the hero replaces the one worked out from the definition.
    const values = { ...define.propertiesAt(level), speed: heroProp.speed };
    this.rows.showLines(
      BASE_AND_SPEED_KEYS.map(key => {
        const value = values[key] ?? 0;
        // Only the rise between the two rows is added to the lead's whole value: 500 with rows of
        // 100 and 180 becomes 580. A drop counts as 0, so the second value is never lower.
        return { key, now: value, next: next && value + Math.max(next[key] - now[key], 0) };
      }),
    );
  }

  #beReborn(): void {
    const { playerService } = ServiceCenter;
    const { maxlv, cost = [] } = stage(0)!;
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerZhuanshenBtnClicked);
    // The cap itself is enough: with maxlv 80, level 79 is refused and 80 goes on. If level and
    // materials both fall short, only the level is named.
    if (playerService.userInfo.level < maxlv) Tips.shared.showTips('等级不足');
    else if (!MaterialUtil.hasMaterialCount(cost)) Tips.shared.showTips('材料不足');
    else playerService.playerReincarnated();
  }
}

/** The row of the player's count of rebirths, or of so many more. */
function stage(ahead: number): Stage | undefined {
  // Gives undefined where there is no such row, which a caller asking for the next stage must
  // handle.
  return ServiceCenter.cfgService.userContainer.getUserRebornInfo(GeneralUtil.getCurrentReBornNum() + ahead)
    ?.cfgData;
}
