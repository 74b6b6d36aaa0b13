import { BattleResult } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { Node, node, Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgBattle } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

const BELOW_MIDDLE = 5;

/** The script of a `RowMenu` about another player. Its node covers the page, and a tap beside the menu hides it. */
export abstract class PlayerMenuBase extends Script {
  imageMask = node(Node);
  boxMenu = node(Node);

  protected uid = '';

  override onAwake(): void {
    this.onClick(this.imageMask, this.hide);
  }

  /** Hangs from the middle of the row, or stands on it where it would not fit. */
  show(uid: string, row: Node): void {
    this.uid = uid;
    const { x, y } = this.node.toLocal({ x: row.width / 2, y: row.height / 2 + BELOW_MIDDLE }, row);
    const { height } = this.boxMenu;
    this.boxMenu.position.set(x, y + height > this.node.height ? y - height : y);
    this.node.visible = true;
  }

  hide(): void {
    this.node.visible = false;
  }

  /** Opens a window about that player. */
  protected open(viewId: number): void {
    LocationUtil.shared.showLocationView(viewId, { uid: this.uid });
  }

  /** The menu's window makes way for the fight. */
  protected async spar(ownViewId: number): Promise<void> {
    if (!CommonViewUtil.isCanEnterBattle()) return;
    const reply = await this.whileEnabled(ServiceCenter.chatService.friendBattle(this.uid));
    if (reply) playSparring(reply.battle, ownViewId);
  }
}

function playSparring(battle: msgBattle.Battle, fromViewId: number): void {
  const locations = LocationUtil.shared;
  const closeBattle = () => locations.removeLocationView(LocationIds.Battle.CoreBattleUI);
  const endHandler = (result: BattleResult) =>
    result === BattleResult.Lose ? CommonViewUtil.showBattleFailView(closeBattle) : closeBattle();
  locations.removeLocationView(fromViewId);
  // A fight of the story may be playing behind the window.
  closeBattle();
  locations.showLocationView(LocationIds.Battle.CoreBattleUI, { battle, endHandler });
}
