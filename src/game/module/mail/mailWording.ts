import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { escapeMarkup } from '@/engine';
import type { msgMail } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

/** A mail's title, rich text and date, and the names of the places that its template points to. */
export function mailWording(mail: msgMail.Mail) {
  const { mailContainer, coreContainer } = ServiceCenter.cfgService;
  const template = mailContainer.getMailInfoById(mail.id);
  return {
    // A server newer than the page may write by a template that this one doesn't have.
    title: (template?.cfgData.title ?? mail.title) || LANG('mail.untitled'),
    // The parameters are names that players chose.
    text: (template?.getBody(mail.params.map(escapeMarkup)) ?? mail.content) || LANG('mail.unreadable'),
    places: (template?.cfgData.localIds ?? []).flatMap(
      id => coreContainer.getJumpInfoById(id)?.cfgData.name ?? [],
    ),
    date: ServerTimeUtil.formatDate(mail.time, DateUtil.DATE_PATTERN_YYYYMMDDHHNNSS),
  };
}
