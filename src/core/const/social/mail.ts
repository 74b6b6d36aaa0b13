/** The mailbox's own rows of cfgMail. Other features bring theirs along, in their own tables. */
export enum MailId {
  Welcome = 1,
  /** The attachments of mail that has expired or had to make room. */
  Salvaged = 2,
}

export enum MailRefusal {
  Gone = 1451,
  NotClaimed = 1452,
}

/** The deed of taking what mail has brought. */
export const MAIL_CLAIM = 20_300;
