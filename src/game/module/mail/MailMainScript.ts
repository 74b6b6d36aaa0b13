/*
 * Lists the player's mails with their number against the limit, and claims them all with one
 * button. Nothing is drawn from the answer to a claim: the service's change event draws the page
 * anew.
 */
import { GameConst } from '@/core/const/GameConst';
import { MailServiceEvents } from '@/core/events/social/MailServiceEvents';
import { Label, Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { msgMail } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The list of the player's mail. */
export class MailMainScript extends ViewScriptBase {
  mailList = node(CustomListScript<msgMail.Mail>);
  labelCount = node(Label);
  btnClaimAll = node(Node);

  override onAwake(): void {
    this.onClick(this.btnClaimAll, () => ServiceCenter.mailService.claimMail());
  }

  override onEnable(): void {
    this.listen(ServiceCenter.mailService, MailServiceEvents.ChangeMailState, this.#draw);
    this.#draw();
  }

  #draw(): void {
    const mails = ServiceCenter.mailService.getMails();
    // The list gets an array of its own, with the same mail objects in it.
    this.mailList.updateView([...mails]);
    this.labelCount.text = `${mails.length}/${GameConst.mail_max}`;
  }
}
