/*
 * Links two lists: selecting a group fills the second with its servers, and picking a server
 * stores it in the user data and closes the popup. The handlers are set before the first group is
 * selected, so that its servers appear at once.
 */
import { Node, node, Script } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import type { ServerGroup, ServerId } from '@/services/login/gate';
import { LoginLogic } from '@/services/login/LoginLogic';

/** The servers by group, newest first; before the groups, those on which the player has a role. */
export class ServerSelectViewScript extends Script {
  btnClose = node(Node);
  groupList = node(CustomListScript<ServerGroup>);
  serverList = node(CustomListScript<ServerId>);

  readonly #login = LoginLogic.getInstance();
  readonly #user = this.#login.userInfo;
  #onClose?: () => void;

  setCloseHandler(onClose: () => void): void {
    this.#onClose = onClose;
  }

  override onEnable(): void {
    this.onClick(this.btnClose, this.#close);
    // Reverses a copy, so the group keeps its order: ids 1, 2, 3 show as 3, 2, 1.
    this.groupList.setSelectHandler((_, group) => this.serverList.setParam(group.sids.toReversed()));
    this.serverList.setSelectHandler((_, sid) => this.#pick(sid));
    this.groupList.setParam(this.#groups());
    this.groupList.selectItem(0);
  }

  #groups(): ServerGroup[] {
    const groups = this.#user.getServerGroups();
    if (!this.#user.hasRole()) return groups;
    const sids = this.#user.getRoles().map(role => role.sid);
    // Reversing in place is harmless here, as `map` has just made this array.
    return [{ gid: 0, name: this.#login.getLang('login.lastlogin'), sids: sids.reverse() }, ...groups];
  }

  #pick(sid: ServerId): void {
    this.#user.setSelectServer(this.#user.getServer(sid));
    this.#close();
  }

  #close(): void {
    this.node.destroy();
    // Runs after a pick and after a plain close alike; the handler must find out itself whether
    // the choice changed.
    this.#onClose?.();
  }
}
