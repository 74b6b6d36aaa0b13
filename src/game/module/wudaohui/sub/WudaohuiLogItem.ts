/*
 * Shows one logged fight from the player's own side: the result comes from comparing the winner
 * with his uid, the opponent's name from askPlayer, and the replay button plays the report of the
 * row's current data.
 */
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { msgWudaohui } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { askPlayer } from '../../kit/askPlayer';
import { playReport } from '../playFight';

/** One of the player's fights in the qualifying. */
export class WudaohuiLogItem extends ListItemBase<msgWudaohui.Log> {
  imageResult = node(Image);
  labelResult = node(Label);
  labelName = node(Label);
  btnReplay = node(Node);

  override onAwake(): void {
    this.onClick(this.btnReplay, () => playReport(this, this.data.reportId));
  }

  override updateItem(): void {
    const { attUid, defUid, winUid } = this.data;
    const { uid } = ServiceCenter.playerService.userInfo;
    this.imageResult.skin = winUid === uid ? 'atlas/jjc/tb_win.png' : 'atlas/jjc/tb_fail.png';
    this.labelResult.text = winUid === uid ? LANG('wudaohui.won') : LANG('wudaohui.lost');
    // Blank until the name arrives, so a row given new data doesn't show the former opponent.
    this.labelName.text = '';
    // The opponent is the side that isn't the player: the defender if he attacked, otherwise the
    // attacker.
    askPlayer(this.node, attUid === uid ? defUid : attUid, { nick: true }, ({ nick }) => {
      this.labelName.text = nick;
    });
  }
}
