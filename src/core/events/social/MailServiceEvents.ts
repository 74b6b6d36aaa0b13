/** Sent on `MailService`. */
export const MailServiceEvents = {
  ChangeMailState: 'MailServiceEvents.ChangeMailState',
} as const;
