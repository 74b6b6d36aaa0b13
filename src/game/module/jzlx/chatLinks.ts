/*
 * Leads two kinds of chat link to an island's window: one to the server named by the chat line,
 * the other to the own server.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { ChatLinkType } from '@/core/const/social/social';
import { LocationUtil } from '@/game/view/LocationUtil';
import { JzlxUtil } from '@/services/jzlx/JzlxUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { onChatLink } from '../chat/chatLinks';

/** The island's window itself refuses while the war is closed. */
function showIsland(sid = ServiceCenter.jzlxService.getJzlxInfo().mainSid): void {
  // A line without a `sid` falls back on the own server by the default.
  if (JzlxUtil.needSect()) LocationUtil.shared.showLocationView(LocationIds.JZLX.JZLXCityMainView, { sid });
}

onChatLink(ChatLinkType.jzlxgonglve, line => showIsland(line.sid));
onChatLink(ChatLinkType.jzlxboss, () => showIsland());
