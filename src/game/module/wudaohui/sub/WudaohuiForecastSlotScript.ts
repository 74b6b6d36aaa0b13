/*
 * Draws one place of a forecast: the empty mark and the button follow at once from whether a uid
 * was given and may be changed, while head, name and server are filled in by the callback of
 * askPlayer.
 */
import { Button, Image, Label, Node, node, Script } from '@/engine';
import { askPlayer } from '../../kit/askPlayer';
import { headPictureOf } from '../../main/heads';

/** A place of a forecast, filled or empty. */
export class WudaohuiForecastSlotScript extends Script {
  imageHead = node(Image);
  labelEmpty = node(Node);
  labelName = node(Label);
  labelServer = node(Label);
  btnOperate = node(Button);

  show(uid: string | undefined, canChange: boolean): void {
    this.labelEmpty.visible = !uid;
    // Cleared first, so a reused slot doesn't keep the former player's details while the new ones
    // are on their way.
    this.labelName.text = this.labelServer.text = this.imageHead.skin = '';
    this.btnOperate.skin = uid ? 'atlas/common/wz_jian.png' : 'atlas/common/wz_jia.png';
    this.btnOperate.visible = canChange;
    askPlayer(this.node, uid, { nick: true, serverName: true, leadid: true, head: true }, player => {
      this.imageHead.skin = headPictureOf(player);
      this.labelName.text = player.nick;
      this.labelServer.text = player.serviceName ?? '';
    });
  }
}
