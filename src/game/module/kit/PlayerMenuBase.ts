import { Node, node, Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { showFight } from '../battle/showFight';
import { GameLayerScript } from '../GameLayerScript';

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
    // What they wait for was about the player before.
    for (const button of this.boxMenu.nodes) button.wakeClicks(this);
    const { x, y } = this.node.toLocal({ x: row.width / 2, y: row.height / 2 + BELOW_MIDDLE }, row);
    const { height } = this.boxMenu;
    this.boxMenu.position.set(x, y + height > this.node.height ? y - height : y);
    this.node.visible = true;
  }

  hide(): void {
    this.node.visible = false;
  }

  /** For an answer about a player: the menu may stand beside another by then. */
  protected hideFrom(uid: string): void {
    if (!this.destroyed && uid === this.uid) this.hide();
  }

  /** Opens a window about that player. */
  protected open(viewId: number): void {
    LocationUtil.shared.showLocationView(viewId, { uid: this.uid });
  }

  /** The menu's window makes way for the fight. */
  protected async spar(ownViewId: number): Promise<void> {
    if (!CommonViewUtil.isCanEnterBattle()) return;
    const reply = await this.whileEnabled(ServiceCenter.chatService.friendBattle(this.uid));
    if (!reply) return;
    LocationUtil.shared.removeLocationView(ownViewId);
    void showFight(GameLayerScript.shared!, { battle: reply.battle, showsDefeat: true });
  }
}
