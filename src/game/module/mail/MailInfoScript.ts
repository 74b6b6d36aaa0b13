/*
 * Shows one mail with its text, date and attachments, and one button whose meaning follows the
 * mail's claimed flag. A claim goes through the mail service, then shows what was gained and draws
 * the attached part again; a deletion closes the window. Both read the mail handed in as the
 * argument, so the redraw relies on `isClaims` having changed on that very object.
 */
import type { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Button, Label, Node, node, RichText } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { msgMail } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { Attachment } from './MailRewardItemScript';
import { mailWording } from './mailWording';

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Mail.MailInfoView]: msgMail.Mail;
  }
}

const CELLS_A_ROW = 5;
const ROW_HEIGHT = 132;
/** The half row tells that there are more. */
const MOST_ROWS_SHOWN = 2.5;

/** One mail, opened with the service's own record of it. */
export class MailInfoScript extends ViewScriptBase<msgMail.Mail> {
  labelTitle = node(Label);
  labelDate = node(Label);
  textBody = node(RichText);
  boxAttached = node(Node);
  rewardList = node(CustomListScript<Attachment>);
  btnClaim = node(Button);

  override onAwake(): void {
    // One button claims, and then deletes.
    this.onFirstClick(this.btnClaim, () => (this.args.isClaims ? this.#delete() : this.#claim()));
  }

  override onEnable(): void {
    const { title, text, places, date } = mailWording(this.args);
    this.labelTitle.text = title;
    this.labelDate.text = date;
    this.textBody.text = [
      text,
      ...places.map(name => `<span style="font-size:20"><b><u>${name}</u></b></span>`),
    ].join('<br/>');
    // Eleven awards make ceil(11 / 5) = 3 rows, shown in a height of 2.5 * 132 = 330. No awards
    // make 0 rows, which hides the box.
    const rows = Math.ceil(this.args.awards.length / CELLS_A_ROW);
    this.boxAttached.visible = rows > 0;
    this.rewardList.node.height = Math.min(rows, MOST_ROWS_SHOWN) * ROW_HEIGHT;
    this.#drawAttached();
  }

  #drawAttached(): void {
    const { awards, isClaims } = this.args;
    this.rewardList.updateView(awards.map(item => ({ item, claimed: isClaims })));
    this.btnClaim.caption = isClaims ? LANG('common.delectdes') : LANG('zhizun.get');
  }

  async #claim(): Promise<void> {
    if (!(await ServiceCenter.mailService.claimMail([this.args.uid]))) return;
    // The gains are shown even if the window has gone during the wait; the redraw below needs its
    // nodes and is skipped then.
    Tips.shared.showMaterials(this.args.awards);
    if (!this.destroyed) this.#drawAttached();
  }

  async #delete(): Promise<void> {
    if (await this.whileEnabled(ServiceCenter.mailService.deleteMails([this.args.uid]))) this.close();
  }
}
