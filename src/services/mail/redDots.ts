import { MailServiceEvents } from '@/core/events/MailServiceEvents';
import { declareRedDots } from '../redball/declareRedDots';
import { RedBallChangeType as Kind } from '../redball/RedBallChangeType';

declareRedDots({
  changes: [{ source: 'mailService', event: MailServiceEvents.ChangeMailState, kind: Kind.MailChanged }],
});
