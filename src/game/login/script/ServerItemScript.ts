/*
 * Fills one row of the server list from a server id, looking up the server and the player's role
 * there at each update.
 */
import { ServerStatus } from '@/core/const/login';
import { Label, Node, node, nodes } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import type { ServerId } from '@/services/login/gate';
import { LoginLogic } from '@/services/login/LoginLogic';

/** What each of the status marks stands for. */
const MARKED = [ServerStatus.Close, ServerStatus.New, ServerStatus.Hot];

/** One server of the server list. */
export class ServerItemScript extends ListItemBase<ServerId> {
  labName = node(Label);
  labLevel = node(Label);
  imgRole = node(Node);
  imgRecommend = node(Node);
  statusMarks = nodes(Node, MARKED.length);

  override updateItem(): void {
    const login = LoginLogic.getInstance();
    const server = login.userInfo.getServer(this.data);
    const role = login.userInfo.getRoleInfo(this.data);
    // An id without a server entry shows as a bare number or text, with no mark.
    this.labName.text = server?.name ?? String(this.data);
    this.imgRecommend.visible = server?.status === ServerStatus.New;
    // Without a role, or at level 0, the label is empty; level 35 gives "35" followed by the
    // language pack's text.
    this.labLevel.text = role?.level ? `${role.level}${login.getLang('login.level')}` : '';
    this.imgRole.visible = role !== undefined;
    this.statusMarks.forEach((mark, index) => {
      mark.visible = server?.status === MARKED[index];
    });
  }
}
