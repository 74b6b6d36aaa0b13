/*
 * Draws one row of the mail list and opens its mail on a tap. The look follows from two questions:
 * whether the mail has been seen, and whether it still carries something to claim. A tap reports
 * the mail as read without waiting for an answer and hands the window the same object that the row
 * draws from.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { onPaper } from '@/core/const/palette';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgMail } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { claimState, ROW_SKINS } from '../kit/claims';
import { mailWording } from './mailWording';

/** One mail of the list; a tap opens it. */
export class MailItemScript extends ListItemBase<msgMail.Mail> {
  imageRow = node(Image);
  imageEnvelope = node(Image);
  imageAttached = node(Node);
  labelTitle = node(Label);
  labelState = node(Label);
  labelDate = node(Label);
  labelDelete = node(Label);

  override onAwake(): void {
    this.onClick(this.imageRow, this.#open);
  }

  override updateItem(): void {
    const { isRead, isClaims, awards, time } = this.data;
    const { title, date } = mailWording(this.data);
    // A claimed mail counts as seen even without its read flag; the envelope below goes by
    // `isRead` alone.
    const isSeen = isRead || isClaims;
    const isWaiting = awards.length > 0 && !isClaims;
    // An unseen mail gets the "ready" skin, a seen one with awards still waiting "open", and a
    // seen one with nothing left "done".
    this.imageRow.skin = ROW_SKINS[claimState(!isSeen, isSeen && !isWaiting)];
    this.imageEnvelope.skin = isRead ? 'atlas/chat/tb_mail1.png' : 'atlas/chat/tb_mail0.png';
    this.imageAttached.visible = isWaiting;
    this.labelTitle.text = title;
    this.labelTitle.color = isSeen ? onPaper.quiet : onPaper.text;
    this.labelState.text = isSeen ? LANG('mail.read') : LANG('mail.unread');
    this.labelState.color = isSeen ? onPaper.quiet : onPaper.bad;
    this.labelDate.text = date;
    this.labelDelete.text = `(${LANG('mail.deleteDay', ServiceCenter.mailService.getDeleteDay(time))})`;
  }

  #open(): void {
    const mail = this.data;
    ServiceCenter.mailService.readMail([mail.uid]);
    LocationUtil.shared.showLocationView(LocationIds.Mail.MailInfoView, mail);
  }
}
