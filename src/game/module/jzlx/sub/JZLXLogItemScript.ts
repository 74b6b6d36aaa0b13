import { FormatUtil } from '@/core/text/FormatUtil';
import { DateUtil } from '@/core/util/DateUtil';
import { Label, node, Script } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';

export interface JZLXLog {
  /** The notice row that words it. */
  id: number;
  time: number;
  params: string[];
}

/** One line of the sect war's log. */
export class JZLXLogItemScript extends Script {
  labelTime = node(Label);
  labelDes = node(Label);

  updateView({ id, time, params }: JZLXLog): void {
    const body = ServiceCenter.cfgService.jzlxContainer.getJZLXNoticeDefine(id)?.cfgData.body ?? '';
    this.labelTime.text = DateUtil.formatDate(time, DateUtil.DATE_PATTERN_HHNN);
    this.labelDes.text = FormatUtil.replaces(body, params);
  }
}
