import { msgMail } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The mailbox. */
export class MailService extends ServiceBase {
  readonly mail = this.startRecord(msgMail.CSMailQuery);
}

declare module '@/services/ServiceCenter' {
  interface Services {
    mailService: MailService;
  }
}
registerService('mailService', MailService, { place: 20 });
