/*
 * Holds the refusals of the mailbox and the wording of two mails, the greeting and the one that
 * returns unclaimed attachments. The greeting opens with param(0), which yields the literal text
 * ${0} to be filled in later.
 */
import { MailId, MailRefusal } from '@/core/const/social/mail';
import { defineTables } from '../defineTables';

/** The placeholder for a mail's parameter of this index. */
export const param = (index: number) => `\${${index}}`;

export default defineTables({
  cfgErrorCode: [
    { key: 'MAIL_GONE', code: MailRefusal.Gone, desc: '邮件已过期' },
    { key: 'MAIL_NOT_CLAIMED', code: MailRefusal.NotClaimed, desc: '请先领取附件' },
  ],
  cfgMail: [
    {
      id: MailId.Welcome,
      title: '初入仙途',
      body: `${param(0)}道友：<br/>山门已开，云路正长。掌门听闻你今日启程，特命我备下一份薄礼，权作盘缠。<br/>日后各处的赏赐与消息，也都会由青鸟送到这里，记得常来看看。`,
    },
    {
      id: MailId.Salvaged,
      title: '代为保管的附件',
      body: '有些邮件已经过期，或因信箱已满而被清理。其中尚未领取的附件，驿站都替道友收在了这一封里，请查收。',
    },
  ],
});
