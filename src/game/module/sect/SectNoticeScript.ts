/*
 * Lets the player rewrite the sect's notice, starting from the present text, or from an empty
 * field without a sect.
 */
import { Node, node, TextInput } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SectViewBase } from './SectViewBase';

/** Edits the sect's notice. */
export class SectNoticeScript extends SectViewBase {
  input = node(TextInput);
  btnCancel = node(Node);
  btnOk = node(Node);

  override onEnable(): void {
    this.input.text = ServiceCenter.sectService.getUserSectInfo().sect?.notice ?? '';
    this.onClick(this.btnCancel, this.close);
    this.onClick(this.btnOk, this.#save);
  }

  async #save(): Promise<void> {
    // Passes only the notice and leaves the second setting undefined. The window closes on success
    // alone, so after a failure the typed text is still there.
    if (await this.whileEnabled(ServiceCenter.sectService.sectSetting(this.input.text, undefined)))
      this.close();
  }
}
