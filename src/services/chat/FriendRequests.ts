/*
 * Sends the friend requests and keeps their replies in the login's FriendInfo, next to a set of
 * the uids the player has applied to. Most replies bring fresh lists, which #keep stores before an
 * event tells the windows; server notices change single entries through #onChange instead. The
 * recommendations are a separate list, replaced by friendRecommend and friendFind and shortened by
 * friendApply.
 */
import { ChatServiceEvent } from '@/core/events/social/ChatServiceEvent';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { timers } from '@/engine/timers';
import { msgFriend } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { ServiceCenter } from '../ServiceCenter';
import { FriendInfo } from './FriendInfo';

/** The friends' half of the chat service. A `removeIndex` is the place of the row that asks; it comes back with the event. */
export abstract class FriendRequests extends ServiceBase {
  readonly #own = this.perLogin(() => ({ info: new FriendInfo(), applyUids: new Set<string>() }));

  override init(): void {
    super.init();
    this.onNotice('SCFriendChangeNotice', notice => this.#onChange(notice));
    this.startQuery(msgFriend.CSFriendQuery, undefined, lists => this.#keep(lists));
  }

  getFriendInfo(): FriendInfo {
    return this.#own.info;
  }

  /** Those whom the player has asked to be friends since the login. */
  getUserApplyUids(): string[] {
    return [...this.#own.applyUids];
  }

  friendApply(uids: string[], removeIndex?: number) {
    return this.ask(msgFriend.CSFriendApply, { uids }, () => {
      const { info, applyUids } = this.#own;
      // Applying to several at once empties the recommendations; applying to one takes out just
      // that one: from a, b, c, asking b leaves a, c.
      info.recommendUids = uids.length > 1 ? [] : info.recommendUids.filter(uid => uid !== uids[0]);
      this.dispatchEvent(ChatServiceEvent.AddFriendEvent, { removeIndex });
      for (const uid of uids) applyUids.add(uid);
      // It follows what the window that asked has to say.
      timers.afterFrames(this, 1, () => Tips.shared.showTips(LANG('chat.applytips')));
    });
  }

  friendReply(agreeUids: string[], refuseUids: string[], removeIndex?: number) {
    return this.ask(msgFriend.CSFriendReply, { agreeUids, refuseUids }, lists => {
      this.#keep(lists);
      this.dispatchEvent(ChatServiceEvent.AgreeOrRefuseEvent, { removeIndex });
    });
  }

  firendBlock(uid: string, removeIndex?: number) {
    return this.ask(msgFriend.CSFirendBlock, { uid }, lists => {
      this.#keep(lists);
      // A blocked player no longer counts as one the player has applied to, and the same holds
      // below for a friend who is removed.
      this.#own.applyUids.delete(uid);
      this.dispatchEvent(ChatServiceEvent.BlockEvent, { removeIndex });
    });
  }

  /** Ends a friendship, unblocks one player, or unblocks all. */
  friendRemove(friendUid?: string, blockUid?: string, blockAll?: boolean, removeIndex?: number) {
    return this.ask(msgFriend.CSFriendRemove, { friendUid, blockUid, blockAll }, lists => {
      this.#keep(lists);
      if (friendUid) this.#own.applyUids.delete(friendUid);
      this.dispatchEvent(ChatServiceEvent.DeleteEvent, { removeIndex });
    });
  }

  /** Without any uid it gives to and claims from every friend. */
  friendHeart(giveUid?: string, claimUid?: string) {
    return this.ask(msgFriend.CSFriendHeart, { giveUid, claimUid }, ({ friends, awards }) => {
      // This reply is kept for its friends alone, so the blocked and the applicants stay as they
      // were.
      this.#keep({ friends });
      this.dispatchEvent(ChatServiceEvent.GiveFriendEvent);
      // These tips belong to a named friend; giving to and claiming from all shows just the
      // awards.
      if (giveUid) Tips.shared.showTips(LANG('chat.givetips'));
      if (claimUid) Tips.shared.showTips(LANG('chat.claimtips'));
      Tips.shared.showMaterials(awards);
    });
  }

  friendRecommend() {
    // No event follows, so a caller has to wait for the returned request before reading
    // recommendUids. The same goes for friendFind.
    return this.ask(msgFriend.CSFriendRecommend, {}, ({ uids }) => {
      this.#own.info.recommendUids = uids;
    });
  }

  friendFind(nick: string) {
    return this.ask(msgFriend.CSFriendFind, { nick }, ({ uids }) => {
      const { info } = this.#own;
      const ownUid = ServiceCenter.playerService.userInfo.uid;
      // The result takes the place of the recommendations, without the player and without those
      // who are friends already.
      info.recommendUids = uids.filter(uid => uid !== ownUid && !info.isFriend(uid));
    });
  }

  /** Spars with any player. */
  friendBattle(uid: string) {
    return this.ask(msgFriend.CSFriendBattle, { uid });
  }

  checkFriendApplyRed(): boolean {
    return this.#own.info.applys.length > 0;
  }

  #keep(
    lists: Pick<msgFriend.SCFriendQuery, 'friends'> & Partial<Pick<FriendInfo, 'blockUids' | 'applys'>>,
  ): void {
    const { info } = this.#own;
    // The friends are always replaced whole. The other two lists change only if the reply has
    // them: an empty array clears a list, while undefined leaves it alone.
    info.setFriends(lists.friends);
    info.blockUids = lists.blockUids ?? info.blockUids;
    info.applys = lists.applys ?? info.applys;
  }

  #onChange({ friend, apply, delApplyUid, delFriendUid }: msgFriend.SCFriendChangeNotice): void {
    const { info, applyUids } = this.#own;
    // One notice can carry several changes. Additions come before removals, so a uid that is both
    // added and deleted ends up removed. An accepted applicant can thus enter the friends and
    // leave the applicants in one step, before the event goes out.
    if (friend) info.putFriend(friend);
    if (apply) info.applys = [...info.applys, apply];
    info.applys = info.applys.filter(({ uid }) => uid !== delApplyUid);
    info.removeFriend(delFriendUid);
    applyUids.delete(delFriendUid);
    this.dispatchEvent(ChatServiceEvent.RefreshFirendList);
  }
}
