import { GameConst } from '@/core/const/GameConst';
import { FriendRefusal } from '@/core/const/social/chat';
import { TaskType } from '@/core/const/TaskType';
import { msgFriend } from '@/generated/messages';
import { dayOf } from '../../kit/calendar';
import { pushCapped } from '../../kit/capped';
import type { Role } from '../../kit/Role';
import { roleState } from '../../kit/state';
import { did, has } from '../progress';

export const MOST_APPLICATIONS = 50;

/** A role's ties to others. Robots keep theirs in the same way. */
export const contacts = roleState('friend', () => ({
  friendUids: [] as string[],
  blockUids: [] as string[],
  /** Who has asked to be a friend. */
  applyUids: [] as string[],
  /** Whose hearts wait to be claimed. */
  heartUids: [] as string[],
  /** Apart from the friendships, so that ending and renewing one yields no second heart. */
  given: { day: 0, uids: [] as string[] },
}));

export const isFriend = (role: Role, uid: string) => contacts(role).friendUids.includes(uid);

export const hasBlocked = (role: Role, uid: string) => contacts(role).blockUids.includes(uid);

export const canGive = (role: Role, uid: string) => !givenToday(role).includes(uid);

export const without = (uids: string[], gone: string) => uids.filter(uid => uid !== gone);

/** A friend as the client keeps it. */
export function friendRecord(role: Role, uid: string) {
  return { uid, canGive: canGive(role, uid), canClaim: contacts(role).heartUids.includes(uid) };
}

export function tellOfFriend(role: Role, uid: string): void {
  role.push(msgFriend.SCFriendChangeNotice, { friend: friendRecord(role, uid), delApplyUid: uid });
}

/** The asker never learns that he is blocked. */
export function askForFriendship(asker: Role, asked: Role): void {
  const { applyUids } = contacts(asked);
  if (applyUids.includes(asker.uid) || isFriend(asked, asker.uid) || hasBlocked(asked, asker.uid)) return;
  const delApplyUid = applyUids.length >= MOST_APPLICATIONS ? applyUids[0] : undefined;
  pushCapped(applyUids, asker.uid, MOST_APPLICATIONS);
  asked.push(msgFriend.SCFriendChangeNotice, { apply: { uid: asker.uid }, delApplyUid });
}

export function isFull(role: Role): boolean {
  return !role.robot && contacts(role).friendUids.length >= GameConst.friends_max;
}

/** Makes friends of the two and tells the asker; or answers why they can't be. */
export function accept(role: Role, asker: Role): FriendRefusal | undefined {
  if (isFull(role)) return FriendRefusal.FriendsFull;
  if (isFull(asker)) return FriendRefusal.OthersFull;
  for (const [one, other] of bothWays(role, asker)) {
    const own = contacts(one);
    own.applyUids = without(own.applyUids, other.uid);
    has(one, TaskType.Friends, own.friendUids.push(other.uid));
  }
  tellOfFriend(asker, role.uid);
  return undefined;
}

/** Ends a friendship and any application between the two, and tells the other. */
export function part(role: Role, former: Role): void {
  const wasTied = isFriend(former, role.uid) || contacts(former).applyUids.includes(role.uid);
  if (wasTied) former.push(msgFriend.SCFriendChangeNotice, { delFriendUid: role.uid, delApplyUid: role.uid });
  for (const [one, other] of bothWays(role, former)) {
    const own = contacts(one);
    for (const list of ['friendUids', 'applyUids', 'heartUids'] as const)
      own[list] = without(own[list], other.uid);
    has(one, TaskType.Friends, own.friendUids.length);
  }
}

export function giveHeart(giver: Role, friend: Role): void {
  givenToday(giver).push(friend.uid);
  const own = contacts(friend);
  own.heartUids = [...without(own.heartUids, giver.uid), giver.uid];
  tellOfFriend(friend, giver.uid);
  did(giver, TaskType.FriendGift);
}

function givenToday(role: Role): string[] {
  const own = contacts(role);
  if (own.given.day < dayOf(role.now)) own.given = { day: dayOf(role.now), uids: [] };
  return own.given.uids;
}

const bothWays = (a: Role, b: Role) => [
  [a, b],
  [b, a],
];
