import { Label, node } from '@/engine';
import type { LoginNotice } from '@/services/login/gate';
import { TextPopup } from '../TextPopup';

/** Shows the user agreement or the privacy policy. */
export class DocViewScript extends TextPopup {
  labTitle = node(Label);

  override setNotice(notice: LoginNotice): void {
    super.setNotice(notice);
    this.labTitle.text = notice.mainName;
  }
}
