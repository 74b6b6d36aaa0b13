/*
 * Sends the typed number to the sect service as the power an applicant needs, and closes when the
 * service reports the change.
 */
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { Node, node, TextInput } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SectViewBase } from './SectViewBase';

/** Sets the power that an applicant needs. */
export class SectApplySetScript extends SectViewBase {
  input = node(TextInput);
  btnOk = node(Node);

  override onEnable(): void {
    const { sectService } = ServiceCenter;
    // Input without a leading number becomes 0, and "12a" becomes 12. The first setting is passed
    // as undefined.
    this.onClick(this.btnOk, () =>
      sectService.sectSetting(undefined, Number.parseInt(this.input.text, 10) || 0),
    );
    this.listen(sectService, SectServiceEvents.SectApplySetChangeEvent, this.close);
  }
}
