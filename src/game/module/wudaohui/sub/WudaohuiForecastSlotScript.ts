import { Button, Label, Node, node, Script } from '@/engine';
import { askPlayer } from '../../kit/askPlayer';

/** A place of a forecast, filled or empty. */
export class WudaohuiForecastSlotScript extends Script {
  labelEmpty = node(Node);
  labelName = node(Label);
  labelServer = node(Label);
  btnOperate = node(Button);

  show(uid: string | undefined, canChange: boolean): void {
    this.labelEmpty.visible = !uid;
    this.labelName.text = this.labelServer.text = '';
    this.btnOperate.skin = uid ? 'atlas/common/wz_jian.png' : 'atlas/common/wz_jia.png';
    this.btnOperate.visible = canChange;
    askPlayer(this.node, uid, { nick: true, serverName: true }, ({ nick, serviceName = '' }) => {
      this.labelName.text = nick;
      this.labelServer.text = serviceName;
    });
  }
}
