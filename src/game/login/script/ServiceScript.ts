/*
 * Shows the service account from the environment settings, or an empty label when none is set, and
 * copies the label's text on a tap; a tip then tells whether that worked.
 */
import { EnvManager } from '@/core/EnvManager';
import { Tips } from '@/core/Tips';
import { Label, Node, node } from '@/engine';
import { clipboard } from '@/framework/adapter/platform/clipboard';
import { LoginPopup } from '../LoginPopup';

/** Tells how to follow the WeChat account of the customer service. */
export class ServiceScript extends LoginPopup {
  labAccount = node(Label);
  btnCopy = node(Node);

  override onAwake(): void {
    super.onAwake();
    this.labAccount.text = EnvManager.getInstance().get('serviceAccount') ?? '';
    this.onClick(this.btnCopy, this.#copy);
  }

  async #copy(): Promise<void> {
    const copied = await clipboard.write(this.labAccount.text);
    Tips.shared.showTips(copied ? '复制成功' : '复制失败，请检查相关权限否开启开启');
  }
}
