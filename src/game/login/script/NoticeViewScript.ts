import { LoginLogic } from '@/services/login/LoginLogic';
import { TextPopup } from '../TextPopup';

/** Shows the first of the gate's notices. */
export class NoticeViewScript extends TextPopup {
  override onEnable(): void {
    const [first] = LoginLogic.getInstance().userInfo.notice;
    if (first) this.setNotice(first);
  }
}
