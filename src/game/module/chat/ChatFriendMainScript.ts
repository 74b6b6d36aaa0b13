/*
 * Runs the four tabs of the friends window over one list. Opening a tab stores it in the shared
 * friend info, which the rows read, and draws the list from the uids of that tab. Requests go to
 * the chat service, and the events that come back decide whether a row slides out or the list is
 * brought up to date. What is on show is kept in #uids and compared with the friend info, so that
 * small changes do not rebuild the list.
 */
import { GameConst } from '@/core/const/GameConst';
import type { LocationIds } from '@/core/const/LocationIds';
import { FriendListType } from '@/core/const/social/social';
import { ChatServiceEvent } from '@/core/events/social/ChatServiceEvent';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, TextInput } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { FriendInfo } from '@/services/chat/FriendInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { FriendMenuScript } from './FriendMenuScript';

export interface FriendArgs {
  tab?: FriendListType;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Chat.ChatFriendMain]: FriendArgs;
  }
}

/**
 * Mapping and spreading make new arrays. The shown array is spliced when a row goes, and that must
 * not reach the friend info.
 */
const UIDS: Record<FriendListType, (info: FriendInfo) => string[]> = {
  [FriendListType.Friend]: info => info.friends.map(friend => friend.uid),
  [FriendListType.Recommend]: info => [...info.recommendUids],
  [FriendListType.Apply]: info => info.getApplyUids(),
  [FriendListType.Block]: info => [...info.blockUids],
};

const { AddFriendEvent, AgreeOrRefuseEvent, DeleteEvent, BlockEvent } = ChatServiceEvent;
const { RefreshFirendList, NoticyPlayerChatRefresh, GiveFriendEvent, ClickFriendHead } = ChatServiceEvent;

/** Friends, recommendations, applications and the block list. */
export class ChatFriendMainScript extends ViewScriptBase<FriendArgs> {
  tabs = node(TabsScript);
  friendList = node(CustomListScript<string>);
  menu = node(FriendMenuScript);
  boxEmpty = node(Node);
  labelEmpty = node(Label);
  labelFriends = node(Label);
  labelBlocked = node(Label);
  inputName = node(TextInput);
  btnFind = node(Node);
  btnHearts = node(Node);
  btnOthers = node(Node);
  btnApplyAll = node(Node);
  boxAnswers = node(Node);
  btnAgreeAll = node(Node);
  btnRefuseAll = node(Node);
  btnUnblockAll = node(Node);

  /** The list's own array. */
  #uids: string[] = [];

  override onAwake(): void {
    const { chatService } = ServiceCenter;
    // Wraps a button for the whole list: on an empty tab it does nothing. The action gets a copy,
    // as the shown array may be spliced while the request is out.
    const ifAny = (act: (uids: string[]) => unknown) => () => this.#uids.length > 0 && act([...this.#uids]);
    this.onClick(
      this.btnHearts,
      ifAny(() => chatService.friendHeart()),
    );
    this.onClick(
      this.btnApplyAll,
      ifAny(uids => this.#applyToAll(uids)),
    );
    this.onClick(
      this.btnAgreeAll,
      ifAny(uids => chatService.friendReply(uids, [])),
    );
    this.onClick(
      this.btnRefuseAll,
      ifAny(uids => chatService.friendReply([], uids)),
    );
    this.onClick(
      this.btnUnblockAll,
      ifAny(() => chatService.friendRemove(undefined, undefined, true)),
    );
    this.onClick(this.btnOthers, this.#recommend);
    this.onClick(this.btnFind, this.#find);
    this.listen(this.inputName, 'enter', this.#find);
  }

  override onEnable(): void {
    const { chatService } = ServiceCenter;
    for (const event of [AddFriendEvent, AgreeOrRefuseEvent, DeleteEvent, BlockEvent])
      this.listen(chatService, event, ({ data }) => this.#remove(data.removeIndex));
    for (const event of [RefreshFirendList, NoticyPlayerChatRefresh, GiveFriendEvent])
      this.listen(chatService, event, this.#refresh);
    this.listen(chatService, ClickFriendHead, ({ data: index }) => {
      // Without a row at that index there is nothing to put the menu beside.
      const row = this.friendList.getItemListScriptByIndex(index);
      if (row) this.menu.showFriend(row.data, row.node, index);
    });
    this.tabs.open(this.args.tab, tab => {
      // Has to come before #draw, since the rows choose their buttons by friendType.
      this.#info.friendType = tab;
      this.#draw();
      // The recommendations already known are on show while new ones are fetched.
      if (tab === FriendListType.Recommend) void this.#recommend();
    });
  }

  override onDisable(): void {
    this.#info.refreshFriendDefines();
  }

  get #info(): FriendInfo {
    return ServiceCenter.chatService.getFriendInfo();
  }

  get #listed(): string[] {
    // The tabs must stand in the order of the FriendListType values, because the tab index is used
    // as one.
    return UIDS[this.tabs.index as FriendListType](this.#info);
  }

  /** One of the block list would have the server refuse them all; alone, he is sent for its reason. */
  #applyToAll(uids: string[]): Promise<unknown> {
    // With a and b listed and b blocked, a alone is sent; with b alone listed, b is sent.
    const welcome = uids.filter(uid => !this.#info.blockUids.includes(uid));
    return ServiceCenter.chatService.friendApply(welcome.length > 0 ? welcome : uids);
  }

  #recommend(): Promise<void> {
    return this.#offer(ServiceCenter.chatService.friendRecommend());
  }

  async #find(): Promise<void> {
    // A name of nothing but spaces sends no search.
    const nick = this.inputName.text.trim();
    if (nick) await this.#offer(ServiceCenter.chatService.friendFind(nick));
  }

  async #offer(answer: Promise<object | undefined>): Promise<void> {
    // Found and recommended players share one tab. If the player has moved on to another, or the
    // request brought nothing, the list on show is left alone.
    if ((await this.whileEnabled(answer)) && this.tabs.index === FriendListType.Recommend) this.#draw();
  }

  #draw(): void {
    // The list gets this very array, so that the splice in #remove changes both together.
    this.#uids = this.#listed;
    this.menu.hide();
    this.friendList.getList().value = 0;
    this.friendList.setParam(this.#uids);
    this.#drawFrame();
  }

  /** The row slides out only if it is the one that has gone: the list may have changed while the request was out. */
  #remove(index = -1): void {
    const listed = this.#listed;
    // An event without an index arrives here as -1, finds no uid and ends in a refresh.
    const uid = this.friendList.getItemListScriptByIndex(index)?.data;
    const isThatRow = uid === this.#uids[index] && uid !== undefined && !listed.includes(uid);
    this.menu.hide();
    // With a, b, c on show and index 1, a new list of a, c slides b out. If c has gone too, or d
    // has come, the lengths do not fit and the list is refreshed.
    if (isThatRow && listed.length === this.#uids.length - 1) {
      // The uid leaves the array before the row leaves the list, so the rows that move up match
      // their new indexes.
      this.#uids.splice(index, 1);
      this.friendList.removeItemByIndex(index);
      this.#drawFrame();
    } else this.#refresh();
  }

  /** Rows keep their places unless somebody has come or gone. */
  #refresh(): void {
    const listed = this.#listed;
    // Equal length and the same uids mean the same people. With a, b, c on show and c, a, b
    // reported, the rows are redrawn where they stand.
    if (listed.length === this.#uids.length && listed.every(uid => this.#uids.includes(uid))) {
      this.friendList.updateItems();
    } else {
      this.#uids = listed;
      // The menu belongs to a row that may now be another player's.
      this.menu.hide();
      this.friendList.updateView(listed);
    }
    this.#drawFrame();
  }

  #drawFrame(): void {
    const { friends, blockUids } = this.#info;
    const isEmpty = this.#uids.length === 0;
    this.boxEmpty.visible = isEmpty;
    // The texts are numbered from 1 and the tabs from 0, so the first tab uses tips.friends.1.
    this.labelEmpty.text = LANG(`tips.friends.${this.tabs.index + 1}`);
    this.boxAnswers.visible = !isEmpty;
    // Grey when no friend has a heart to give or to claim, even if the list is full of friends.
    this.btnHearts.grey = !friends.some(friend => friend.canGive || friend.canClaim);
    this.btnApplyAll.grey = isEmpty;
    this.btnUnblockAll.grey = isEmpty;
    this.labelFriends.text = `${LANG('chat.friendNum')}:  ${friends.length}/${GameConst.friends_max}`;
    this.labelBlocked.text = `${LANG('chat.blockTitle')}:  ${blockUids.length}/${GameConst.friends_blacklist_max}`;
  }
}
