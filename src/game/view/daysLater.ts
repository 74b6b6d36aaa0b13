import { ServiceCenter } from '@/services/ServiceCenter';

const DAY_MS = 24 * 3600 * 1000;

/** The sample of a window that opens days after the server. The client's clock would follow only at a login. */
export const daysLater = <Args>(days: number, args: Args) => ({
  gm: [`time +${days}d`],
  args() {
    ServiceCenter.playerService.userInfo.serverOpenTime -= days * DAY_MS;
    return args;
  },
});
