/*
 * Binds the mail and chat tables to their row classes, each with a lookup by key.
 */
import { CfgContainer } from '../CfgContainer';
import { byKey } from '../CfgTable';
import { ChatDefine, MailDefine } from '../rows/core';

/** Templates of mails and chat notices. */
export class MailContainer extends CfgContainer {
  readonly mailMap = this.table('cfgMail', MailDefine);
  readonly getMailInfoById = byKey(this.mailMap);

  readonly chatMap = this.table('cfgChat', ChatDefine);
  readonly getNoticeChatInfoById = byKey(this.chatMap);
}
