import { FormatUtil } from '@/core/text/FormatUtil';
import { DateUtil } from '@/core/util/DateUtil';
import { Label, node, Script } from '@/engine';
import type { msgJuezhanlingxiao } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

/** One line of the sect war's log. */
export class JZLXLogItemScript extends Script {
  labelTime = node(Label);
  labelDes = node(Label);

  updateView({ id, time, params }: msgJuezhanlingxiao.Log): void {
    const body = ServiceCenter.cfgService.jzlxContainer.getJZLXNoticeDefine(id)?.cfgData.body ?? '';
    this.labelTime.text = DateUtil.formatDate(time, DateUtil.DATE_PATTERN_HHNN);
    this.labelDes.text = FormatUtil.replaces(body, params);
  }
}
