/*
 * Declares check 300001, true while the mailbox holds a mail both unread and unclaimed, and ties
 * the mailbox's change event to `MailChanged`.
 */
import { MailServiceEvents } from '@/core/events/social/MailServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({
  checks: { 300001: () => ServiceCenter.mailService.checkMailRed() },
  changes: [{ source: 'mailService', event: MailServiceEvents.ChangeMailState, kind: Kind.MailChanged }],
});
