/*
 * Keeps the player's mails in one box that a query fills at start. Notices add and remove mails,
 * and the replies to read, claim and delete requests change the flags or drop mails. Each of these
 * changes ends in `#tell`, whose one event says that something changed but not what, so listeners
 * read the box anew.
 */
import { MailServiceEvents } from '@/core/events/social/MailServiceEvents';
import { Tips } from '@/core/Tips';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { msgMail } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

const DAYS_KEPT = 6;

/** The mailbox. */
export class MailService extends ServiceBase {
  readonly #box = this.perLogin(() => ({ mails: [] as msgMail.Mail[] }));

  override init(): void {
    super.init();
    this.onNotice('SCMailAddNotice', notice => this.noticyMail(notice));
    this.queryMail();
  }

  queryMail(): void {
    this.startQuery(msgMail.CSMailQuery, {}, ({ mails }) => {
      // Copied, because `getMails` sorts this array in place.
      this.#box.mails = [...mails];
      this.#tell();
    });
  }

  /** The unread first, and the newest first among equals. */
  getMails(): readonly msgMail.Mail[] {
    return this.#box.mails.sort(
      (a, b) => Number(a.isRead) - Number(b.isRead) || b.time - a.time || b.uid - a.uid,
    );
  }

  /** The days until a mail of that time is deleted. */
  getDeleteDay(time: number): number {
    // Whole days only: a mail 2.5 days old gives 6 - 2 = 4. One older than a week gives a negative
    // number.
    return DAYS_KEPT - Math.trunc((ServerTimeUtil.now() - time) / DateUtil.TimeDay);
  }

  checkMailRed(): boolean {
    return this.#box.mails.some(mail => Object.hasOwn(mail, 'isRead') && !mail.isRead && !mail.isClaims);
  }

  readMail(uids: readonly number[]) {
    return this.ask(msgMail.CSMailRead, { uids }, () => this.#mark(uids, { isRead: true }));
  }

  /** Without `uids` it claims every mail that there is room for, and shows what that brought. */
  claimMail(uids?: readonly number[]) {
    return this.ask(msgMail.CSMailClaims, { uids }, ({ awards, keptUids, keptCode }) => {
      // With mails 1, 2 and 3 and `keptUids` [2], 1 and 3 are marked. Where `uids` are given,
      // `keptUids` plays no part.
      const claimed = uids ?? this.#box.mails.map(({ uid }) => uid).filter(uid => !keptUids.includes(uid));
      this.#mark(claimed, { isRead: true, isClaims: true });
      if (uids) return;
      if (keptCode) Tips.shared.error(keptCode);
      Tips.shared.showMaterials(awards);
    });
  }

  deleteMails(uids: readonly number[]) {
    return this.ask(msgMail.CSMailDelete, { uids }, () => this.#remove(uids));
  }

  noticyMail({ addMails, delMailUids }: msgMail.SCMailAddNotice): void {
    // Adding comes first, so that a mail named in both lists ends up gone, and the one event from
    // `#remove` covers both steps.
    this.#box.mails = [...this.#box.mails, ...addMails];
    this.#remove(delMailUids);
  }

  #mark(uids: readonly number[], flags: Partial<msgMail.Mail>): void {
    for (const mail of this.#box.mails) if (uids.includes(mail.uid)) Object.assign(mail, flags);
    this.#tell();
  }

  #remove(uids: readonly number[]): void {
    this.#box.mails = this.#box.mails.filter(mail => !uids.includes(mail.uid));
    this.#tell();
  }

  #tell(): void {
    this.dispatchEvent(MailServiceEvents.ChangeMailState);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    mailService: MailService;
  }
}
registerService('mailService', MailService, { place: 20 });
