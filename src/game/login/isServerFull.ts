import { DateUtil } from '@/core/util/DateUtil';
import type { ServerId } from '@/services/login/gate';
import type { UserInfo } from '@/services/player/UserInfo';

const OPEN_TO_ALL_MS = 3 * DateUtil.TimeDay;

/** A player who has a role somewhere may start another on the newest server or on a young one only. */
export function isServerFull(user: UserInfo, sid: ServerId): boolean {
  const server = user.getServer(sid);
  if (!server || !user.hasRole() || user.hasServerRole(sid)) return false;
  // The last of the list may not be open yet, or all may be closed for a while.
  const isNewest = server === user.getNewestServer() || server === user.getServerLists().at(-1);
  // Before the login there is no clock but the device's.
  return !isNewest && Date.now() - server.openTime > OPEN_TO_ALL_MS;
}
