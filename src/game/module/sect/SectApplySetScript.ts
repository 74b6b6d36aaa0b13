import { Node, node, TextInput } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SectViewBase } from './SectViewBase';

/** Sets the power that an applicant needs. */
export class SectApplySetScript extends SectViewBase {
  input = node(TextInput);
  btnOk = node(Node);

  override onEnable(): void {
    this.onClick(this.btnOk, this.#save);
  }

  async #save(): Promise<void> {
    const power = Number.parseInt(this.input.text, 10) || 0;
    if (await this.whileEnabled(ServiceCenter.sectService.sectSetting(undefined, power))) this.close();
  }
}
