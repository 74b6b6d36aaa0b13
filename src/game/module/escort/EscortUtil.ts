/*
 * Turns the escort service's records and the config into what the windows show: the mark of a
 * robbed run, the report lines and the goods a robber gets. Nothing is kept between calls.
 */
import type { ItemRef } from '@/core/const/items';
import { EscortLogType, REPORT_TEXT } from '@/core/const/sect/escort';
import { FormatUtil } from '@/core/text/FormatUtil';
import { escapeMarkup, measureMarkup } from '@/engine';
import type { msgEscort } from '@/generated/messages';
import { shareOf } from '@/services/escort/formulas';
import { ServiceCenter } from '@/services/ServiceCenter';

/** A report as its list takes it. */
export interface ReportEntry {
  data: msgEscort.Report;
  txt: string;
  size: { width: number; height: number };
}

export class EscortUtil {
  /** Whether the own car was robbed on its run. */
  static carIsSnatch(): boolean {
    const info = ServiceCenter.escortService.getEscortInfo();
    // The run's id is compared too, so that a robbery of another run leaves this one unmarked.
    return info.getLogs().some(log => log.type === EscortLogType.Snatched && log.carUid === info.car?.carUid);
  }

  static getCarLogDatas(): ReportEntry[] {
    const { cfgService, escortService } = ServiceCenter;
    return escortService.getEscortInfo().reports.map(data => {
      const template = cfgService.sectContainer.getEscortReportDefine(data.id)?.cfgData.chat ?? '';
      // Only the params are escaped, and before they go in, so that the template's own markup
      // still works while a tag in a name shows as typed.
      const txt = FormatUtil.replaces(template, data.params.map(escapeMarkup));
      return { data, txt, size: measureMarkup(txt, REPORT_TEXT) };
    });
  }

  static getRobRewards(quality: number): ItemRef[] {
    const { sectContainer, recoveryContainer } = ServiceCenter.cfgService;
    const define = sectContainer.getEscortDefine(quality);
    // An unknown quality gives an empty list.
    return define ? shareOf(recoveryContainer.getShownItems(define.cfgData.reward), define) : [];
  }
}
