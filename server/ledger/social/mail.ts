import { GameConst } from '@/core/const/GameConst';
import type { ItemRef } from '@/core/const/items';
import { MailId } from '@/core/const/social/mail';
import { msgMail } from '@/generated/messages';
import { DAY } from '../../kit/calendar';
import type { Role } from '../../kit/Role';
import { roleState } from '../../kit/state';
import { gathered } from '../gathered';
import { awardsOf, grant, hindranceOf } from '../grant';

/** A row of cfgMail with what fills its placeholders, as plain texts; or a title and rich text of its own. */
type Wording = { id: number; params?: readonly (string | number)[] } | { title: string; content: string };

export type Letter = Wording & {
  awards?: readonly ItemRef[];
  /** When it was due, where that is made up for; else it is sent now. */
  time?: number;
};

export interface Mail {
  uid: number;
  id?: number;
  params?: string[];
  title?: string;
  content?: string;
  awards: ItemRef[];
  time: number;
  isRead: boolean;
  isClaims: boolean;
}

const KEPT_FOR = 6 * DAY;
/** With these a full box fits a frame. */
const LONGEST_WORD = 40;
const LONGEST_CONTENT = 500;

/** The oldest mail first. */
const mailbox = roleState('mail', () => ({ lastUid: 0, mails: [] as Mail[] }));

const changes = gathered(
  () => ({ addMails: [] as Mail[], delMailUids: [] as number[] }),
  (role, notice) => role.push(msgMail.SCMailAddNotice, notice),
);

export function mailsOf(role: Role): readonly Mail[] {
  return mailbox(role).mails;
}

/** Sends mail to a player, online or not; a robot's is dropped. It never refuses, and no attachment is ever lost. */
export function sendMail(role: Role, letter: Letter): void {
  if (role.robot) return;
  deliver(role, letter);
  if (mailsOf(role).length > GameConst.mail_max) expireMails(role);
  const mails = mailsOf(role);
  if (mails.length <= GameConst.mail_max) return;
  const spent = mails.slice(0, -1).find(mail => !isWaiting(mail));
  withdraw(role, spent ? [spent] : mails.slice(0, 2));
}

/**
 * Pays on the spot who is there to see it and has room for it, and the others by mail: of several who are paid at once,
 * a single full bag would refuse it to all. Returns what was paid on the spot.
 */
export function payOrMail(
  role: Role,
  letter: Letter & { awards: readonly ItemRef[] },
  isPresent: boolean,
  give = (items: readonly ItemRef[]) => grant(role, items),
): ItemRef[] {
  if (isPresent && hindranceOf(role, letter.awards) === undefined) return give(letter.awards);
  if (letter.awards.length > 0) sendMail(role, letter);
  return [];
}

export function expireMails(role: Role): void {
  const expired = mailsOf(role).filter(mail => mail.time + KEPT_FOR <= role.now);
  if (expired.length > 0) withdraw(role, expired);
}

/** Without a notice: for mail that the client itself has asked to delete. */
export function removeMails(role: Role, gone: readonly Mail[]): void {
  mailbox(role).mails = mailsOf(role).filter(mail => !gone.includes(mail));
}

/** Whether its attachments are still to be claimed. */
export function isWaiting(mail: Mail): boolean {
  return mail.awards.length > 0 && !mail.isClaims;
}

function deliver(role: Role, letter: Letter): void {
  const box = mailbox(role);
  const awards = awardsOf(role, letter.awards ?? []);
  const flags = { isRead: false, isClaims: false };
  const { time = role.now } = letter;
  const mail = { uid: ++box.lastUid, ...wordingOf(role, letter), awards, time, ...flags };
  box.mails.push(mail);
  changes(role).addMails.push(mail);
}

function wordingOf(role: Role, wording: Wording) {
  if ('title' in wording)
    return {
      title: wording.title.slice(0, LONGEST_WORD),
      content: wording.content.slice(0, LONGEST_CONTENT),
    };
  if (!role.tables.mailContainer.getMailInfoById(wording.id))
    throw new Error(`mail ${wording.id} has no row`);
  return { id: wording.id, params: wording.params?.map(param => String(param).slice(0, LONGEST_WORD)) };
}

/** Takes mail out of the box; what was still attached comes back in one fresh mail, with all that came back before. */
function withdraw(role: Role, mails: readonly Mail[]): void {
  const isSalvaged = (mail: Mail) => mail.id === MailId.Salvaged && isWaiting(mail) && mails.some(isWaiting);
  const gone = mailsOf(role).filter(mail => mails.includes(mail) || isSalvaged(mail));
  removeMails(role, gone);
  const notice = changes(role);
  notice.delMailUids.push(...gone.filter(mail => !notice.addMails.includes(mail)).map(mail => mail.uid));
  notice.addMails = notice.addMails.filter(mail => !gone.includes(mail));
  const awards = gone.filter(isWaiting).flatMap(mail => mail.awards);
  if (awards.length > 0) deliver(role, { id: MailId.Salvaged, awards });
}
