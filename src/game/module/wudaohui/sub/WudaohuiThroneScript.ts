/*
 * Shows the champion, drawn on enabling and again whenever the king's uid changes. #draw first
 * sets the stage to vacant, and the callback of askPlayer then replaces that with the name and
 * figure.
 */
import { WudaohuiServiceEvents } from '@/core/events/contest/WudaohuiServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, Script } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CommonPlayerShowPrefabScript, LOOKS } from '../../common/CommonPlayerShowPrefabScript';
import { askPlayer } from '../../kit/askPlayer';

/** The reigning champion on his stage. */
export class WudaohuiThroneScript extends Script {
  playerShow = node(CommonPlayerShowPrefabScript);
  imageVacant = node(Node);
  labelKing = node(Label);

  override onEnable(): void {
    this.listen(ServiceCenter.wudaohuiService, WudaohuiServiceEvents.WudaohuiChangeKingUidEvent, this.#draw);
    this.#draw();
  }

  #draw(): void {
    // Vacant comes first, so the former champion doesn't stand there while the new one's data is
    // on its way, and it stays if no answer comes.
    this.labelKing.text = LANG('arena.vacant');
    this.playerShow.node.visible = false;
    this.imageVacant.visible = true;
    askPlayer(this.node, ServiceCenter.wudaohuiService.info.kingUid, { ...LOOKS, nick: true }, king => {
      this.labelKing.text = king.nick;
      this.playerShow.node.visible = true;
      this.imageVacant.visible = false;
      this.playerShow.updatePlayer(king);
    });
  }
}
