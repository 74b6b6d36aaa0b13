import { Label, node } from '@/engine';
import type { LoginNotice } from '@/services/login/gate';
import { LoginPopup } from './LoginPopup';

/** A popup with a heading and a text to scroll. */
export abstract class TextPopup extends LoginPopup {
  labHeading = node(Label);
  labContent = node(Label);

  setNotice({ mainName, content }: LoginNotice): void {
    this.labHeading.text = mainName;
    this.labContent.text = content;
  }
}
