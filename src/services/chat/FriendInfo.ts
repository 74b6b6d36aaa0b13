/*
 * Keeps the friends by uid and the other groups as arrays that are replaced whole. A friend joins
 * the server's bond with the presence that playerService knows, filled in at once and again when
 * the player query answers. The friends are sorted at each read, so a presence that arrives late
 * shows in the order of the next read.
 */
import { FriendListType } from '@/core/const/social/social';
import type { msgFriend } from '@/generated/messages';
import type { PlayerInfo } from '../player/PlayerInfo';
import { ServiceCenter } from '../ServiceCenter';

type Bond = Pick<msgFriend.Friend, 'uid' | 'canGive' | 'canClaim'>;

export type Friend = Bond & Pick<PlayerInfo, 'isOnline' | 'level' | 'logoutTime'>;

/** Friends, applicants, the blocked, and those whom the server offers. */
export class FriendInfo {
  blockUids: readonly string[] = [];
  /** In the order of their arrival. */
  applys: readonly { uid: string }[] = [];
  recommendUids: readonly string[] = [];
  /** The tab of the friends window, by which its rows draw themselves. */
  friendType = FriendListType.Friend;

  readonly #friends = new Map<string, Friend>();

  /** Those who are online first, then by level. */
  get friends(): Friend[] {
    // Level decides only between two of equal online state: an online friend of level 10 stands
    // before an offline one of level 90.
    return [...this.#friends.values()].sort(
      (a, b) => Number(b.isOnline) - Number(a.isOnline) || b.level - a.level,
    );
  }

  setFriends(bonds: readonly Bond[]): void {
    this.#friends.clear();
    for (const bond of bonds) this.putFriend(bond);
  }

  putFriend({ uid, canGive, canClaim }: Bond): void {
    const { playerService } = ServiceCenter;
    const friend = { uid, canGive, canClaim, ...presenceOf(playerService.getPlayer(uid)) };
    // Replaces an earlier entry of the same uid. The query below then updates this very object, so
    // an answer for an entry since replaced or removed does not touch the list.
    this.#friends.set(uid, friend);
    playerService.queryPlayer(uid, { level: true, logoutTime: true, isOnline: true }, player => {
      Object.assign(friend, presenceOf(player));
    });
  }

  removeFriend(uid: string): void {
    this.#friends.delete(uid);
  }

  refreshFriendDefines(): void {
    // The getter returns a new array, so the clearing inside setFriends does not empty the list
    // being read.
    this.setFriends(this.friends);
  }

  isFriend(uid: string): boolean {
    return this.#friends.has(uid);
  }

  getFreiendInfoById(uid: string): Friend | undefined {
    return this.#friends.get(uid);
  }

  getApplyUids(): string[] {
    return this.applys.map(apply => apply.uid);
  }
}

function presenceOf(player: PlayerInfo | undefined) {
  return {
    isOnline: player?.isOnline ?? false,
    level: player?.level ?? 0,
    logoutTime: player?.logoutTime ?? 0,
  };
}
