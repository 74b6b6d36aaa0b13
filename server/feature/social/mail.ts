/*
 * Serves a player's mailbox: reading, claiming attachments, deleting, and a console command that
 * sends a mail. Requests pick mails by uid through askedMails, and claims end in claim, which
 * marks the mails, counts the progress and grants the items. The feature also sends the welcome
 * mail when a role is created, and removes expired mails at login and on ticks for those online.
 */
import { type ItemRef, ResourceId } from '@/core/const/items';
import { MAIL_CLAIM, MailId, MailRefusal } from '@/core/const/social/mail';
import { msgMail } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { gmNumbers } from '../../ledger/gmNumbers';
import { grant, hindranceOf, resource } from '../../ledger/grant';
import { kindOfItem } from '../../ledger/itemKinds';
import { askedCount } from '../../ledger/pay';
import { did, totalOf } from '../../ledger/progress';
import { expireMails, isWaiting, type Mail, mailsOf, removeMails, sendMail } from '../../ledger/social/mail';

const WELCOME_GIFT = [resource(ResourceId.Gold, 50), resource(ResourceId.Coin, 2000)];
const MOST_ATTACHED = 12;

export default feature({
  requests: [
    answer(msgMail.CSMailQuery, role => ({ mails: [...mailsOf(role)] })),

    answer(msgMail.CSMailRead, (role, { uids }) => {
      // Sets the flag on the mail objects of the mailbox itself, so nothing has to be written
      // back.
      for (const mail of askedMails(role, uids)) mail.isRead = true;
    }),

    answer(msgMail.CSMailClaims, (role, { uids }) => {
      // An empty list means all mails here, while the other requests refuse it through askedMails.
      if (uids.length === 0) return claimAll(role);
      const mails = askedMails(role, uids);
      const attached = mails.filter(isWaiting).flatMap(mail => mail.awards);
      // Mails with nothing left to claim may be among those asked for; only if none has anything
      // is the request refused.
      if (attached.length === 0) refuse(ResultCode.AlreadyClaimed);
      return { awards: claim(role, mails, attached) };
    }),

    answer(msgMail.CSMailDelete, (role, { uids }) => {
      const mails = askedMails(role, uids);
      // One unclaimed mail holds back the whole deletion, so no attachment is lost with it.
      if (mails.some(isWaiting)) refuse(MailRefusal.NotClaimed);
      removeMails(role, mails);
    }),
  ],

  gm: {
    mail: {
      param: `${ResourceId.Gold} 100`,
      desc: '给自己发一封邮件：物品ID 数量，可写多组；留空则不带附件',
      run(role, param) {
        const numbers = gmNumbers(param, 0);
        // Each attachment takes two numbers, an id and a count, so twelve attachments allow 24
        // numbers.
        if (numbers.length > 2 * MOST_ATTACHED) refuse(ResultCode.AtTheLimit);
        // Even positions hold ids and odd ones counts, which become empty lists and vanish in
        // flatMap. The numbers 5 100 7 give 100 of item 5 and one of item 7, as a missing last
        // count is taken as 1.
        const awards = numbers.flatMap((id, index) =>
          index % 2 === 0 ? { t: kindOfItem(role, id), id, n: askedCount(numbers[index + 1] ?? 1) } : [],
        );
        sendMail(role, {
          title: '天庭来函',
          content: '道友修行不辍，天庭看在眼里，特遣青鸟传书问候。',
          awards,
        });
        return '邮件已送达';
      },
    },
  },

  onCreate: role => sendMail(role, { id: MailId.Welcome, params: [role.nick], awards: WELCOME_GIFT }),
  onLogin(role) {
    // Must come before the check below, which is to judge by the mails that are left.
    expireMails(role);
    // Who let the welcome expire may have nothing by which to pass the chain's task.
    if (!mailsOf(role).some(isWaiting) && totalOf(role, MAIL_CLAIM) === 0) did(role, MAIL_CLAIM);
  },

  onTick(turn) {
    for (const role of turn.onlinePlayers()) expireMails(role);
  },
});

/**
 * However many mails are claimed together, the progress counts one claim.
 */
function claim(role: Role, mails: readonly Mail[], attached: readonly ItemRef[]): ItemRef[] {
  for (const mail of mails) Object.assign(mail, { isRead: true, isClaims: true });
  did(role, MAIL_CLAIM);
  return grant(role, attached);
}

/** A mail for whose attachments there is no room keeps them, and holds up no other. */
function claimAll(role: Role) {
  const attached: ItemRef[] = [];
  const kept: Mail[] = [];
  let keptCode: number | undefined;
  for (const mail of mailsOf(role).filter(isWaiting)) {
    // Tried together with what is already accepted, because the mails share the same room. If
    // three places are free and mails need two, two and one, the first and third are taken and the
    // second is kept.
    const code = hindranceOf(role, [...attached, ...mail.awards]);
    if (!code) {
      attached.push(...mail.awards);
      continue;
    }
    kept.push(mail);
    // Keeps the first hindrance, which is the one the player is told.
    keptCode ??= code;
  }
  // Partial success is no refusal: the kept mails and the code travel in the answer. If no mail
  // was waiting there is no code, and the claim runs with no attachments.
  if (keptCode && attached.length === 0) refuse(keptCode);
  // Takes in mails that had nothing to claim, so they are marked as read as well.
  const claimed = mailsOf(role).filter(mail => !kept.includes(mail));
  return { awards: claim(role, claimed, attached), keptUids: kept.map(({ uid }) => uid), keptCode };
}

function askedMails(role: Role, uids: readonly number[]): Mail[] {
  // Uids that are gone are passed over in silence; only when none is left does the request fail.
  const mails = mailsOf(role).filter(mail => uids.includes(mail.uid));
  return mails.length > 0 ? mails : refuse(MailRefusal.Gone);
}
