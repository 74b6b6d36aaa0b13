import { Node, node, Script } from '@/engine';

/** A popup of the login road: its close button and the dark ground around it close it. */
export abstract class LoginPopup extends Script {
  btnClose = node(Node);
  background = node(Node);

  override onAwake(): void {
    this.onClick(this.btnClose, this.close);
    this.onClick(this.background, this.close);
  }

  close(): void {
    this.node.destroy();
  }
}
