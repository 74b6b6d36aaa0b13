import { DateUtil } from '@/core/util/DateUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

/** The sample of a window that opens days after the server. The client's clock would follow only at a login. */
export const daysLater = <Args>(days: number, args: Args) => ({
  gm: [`time +${days}d`],
  args() {
    ServiceCenter.playerService.userInfo.serverOpenTime -= days * DateUtil.TimeDay;
    return args;
  },
});
