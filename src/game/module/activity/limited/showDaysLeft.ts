import { WudaohuiUtil } from '@/services/wudaohui/WudaohuiUtil';
import type { ActivityBaseScript } from '../ActivityBaseScript';

/** The limited pages tell their time in words, "2天3小时". */
export function showDaysLeft({ countdown, record: { endTime } }: ActivityBaseScript): void {
  countdown?.until(endTime, { format: () => WudaohuiUtil.getTimeDec(endTime, false) });
}
