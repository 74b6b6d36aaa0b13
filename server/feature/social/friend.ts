/*
 * Answers the friend requests of players and keeps their lists of friends, applications, blocks
 * and waiting hearts. These lists live in the contacts of a role, which the handlers change
 * directly or through the ledger; most then answer with the lists as listsOf reads them after the
 * change. otherPlayer and askedFriend turn a uid from the client into a role or refuse it. Robots
 * take part through the company functions, which run on preparation and on ticks.
 */
import { GameConst } from '@/core/const/GameConst';
import { FriendRefusal, HEART_GIFT } from '@/core/const/social/chat';
import { msgFriend } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fight } from '../../battle/fight';
import { fightersOf } from '../../battle/fighters';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { grant } from '../../ledger/grant';
import {
  accept,
  askForFriendship,
  canGive,
  contacts,
  friendRecord,
  giveHeart,
  hasBlocked,
  isFriend,
  isFull,
  MOST_APPLICATIONS,
  part,
  tellOfFriend,
  without,
} from '../../ledger/social/friends';
import { awaitAnswer, keepCompany, prepareFriends, strangersTo } from '../../robots/company';

/**
 * Bounds both recommendations and search results.
 */
const OFFERED = 6;

/** Friends, applications, blocks, hearts and sparring. */
export default feature({
  requests: [
    answer(msgFriend.CSFriendQuery, listsOf),

    answer(msgFriend.CSFriendApply, (role, { uids }) => {
      if (uids.length > MOST_APPLICATIONS) refuse(ResultCode.AtTheLimit);
      if (isFull(role)) refuse(FriendRefusal.FriendsFull);
      for (const uid of uids) {
        const other = otherPlayer(role, uid);
        if (hasBlocked(role, uid)) refuse(FriendRefusal.Blocked);
        askForFriendship(role, other);
        // A robot has no client to send a reply, so its answer is left to the company of robots
        // and comes in a later tick.
        if (other.robot) awaitAnswer(role, other);
      }
    }),

    answer(msgFriend.CSFriendReply, (role, { agreeUids, refuseUids }) => {
      // Starting from the applications that exist makes uids the client invents drop out. accept
      // returns a hindrance, or nothing when it succeeded.
      const own = contacts(role);
      // Of many applications, those that find no room stay.
      const hindrances = own.applyUids
        .filter(uid => agreeUids.includes(uid))
        .map(uid => accept(role, otherPlayer(role, uid)));
      // Refused only if every acceptance failed: with one of three hindered, the other two stand
      // and the lists are returned. The length check is needed because every is true for an empty
      // list, as when the player only turns applications down.
      if (hindrances.length > 0 && hindrances.every(Boolean)) refuse(hindrances[0]!);
      // Reads the list again after the acceptances, so it builds on what accept has left there.
      own.applyUids = own.applyUids.filter(uid => !refuseUids.includes(uid));
      return listsOf(role);
    }),

    answer(msgFriend.CSFirendBlock, (role, { uid }) => {
      const own = contacts(role);
      part(role, otherPlayer(role, uid));
      // Removed and then appended, so blocking someone twice leaves one entry: from a, b, blocking
      // a again gives b, a. The limit is compared after the addition, so exactly
      // friends_blacklist_max entries are allowed.
      own.blockUids = [...without(own.blockUids, uid), uid];
      if (own.blockUids.length > GameConst.friends_blacklist_max) refuse(FriendRefusal.BlocksFull);
      return listsOf(role);
    }),

    answer(msgFriend.CSFriendRemove, (role, { friendUid, blockUid, blockAll }) => {
      const own = contacts(role);
      if (friendUid) part(role, askedFriend(role, friendUid));
      own.blockUids = blockAll ? [] : without(own.blockUids, blockUid);
      return listsOf(role);
    }),

    answer(msgFriend.CSFriendHeart, (role, { giveUid, claimUid }) => {
      const own = contacts(role);
      const isForAll = !giveUid && !claimUid;
      // Both lists are worked out before anything changes, and the refusals below depend on them.
      const giving = own.friendUids.filter(uid => (isForAll || uid === giveUid) && canGive(role, uid));
      const claiming = own.heartUids.filter(uid => isForAll || uid === claimUid);
      // askedFriend refuses a stranger itself and otherwise returns a role, so Given is reached
      // only for a friend who cannot be given to now.
      if (giveUid && askedFriend(role, giveUid) && giving.length === 0) refuse(FriendRefusal.Given);
      // A claim that names someone needs a heart from him. A request for everyone is refused only
      // if there is neither a heart to claim nor one to give.
      if (claiming.length === 0 && (claimUid || giving.length === 0)) refuse(FriendRefusal.NothingToClaim);
      for (const uid of giving) giveHeart(role, otherPlayer(role, uid));
      own.heartUids = own.heartUids.filter(uid => !claiming.includes(uid));
      // The lists are read after giving and claiming, so they show the new state. The gift is
      // multiplied by the number of hearts: five claimed hearts pay five times HEART_GIFT.
      return {
        ...listsOf(role),
        awards: claiming.length > 0 ? grant(role, [HEART_GIFT], claiming.length) : [],
      };
    }),

    answer(msgFriend.CSFriendRecommend, role => ({ uids: uidsOf(strangersTo(role)) })),

    answer(msgFriend.CSFriendFind, (role, { nick }) => {
      // An empty nick finds nobody; without that check it would match every name, since each
      // string includes the empty one.
      const { turn, sid } = role;
      // The client shows no friend among them, and there is room for few.
      const found = [...turn.players(sid), ...turn.robots(sid)].filter(
        other => nick && other.nick.includes(nick) && other !== role && !isFriend(role, other.uid),
      );
      // Sorted before uidsOf cuts the list, so the shortest names, in which the searched text
      // makes up the largest part, are the ones kept.
      return { uids: uidsOf(found.sort((a, b) => a.nick.length - b.nick.length)) };
    }),

    answer(msgFriend.CSFriendBattle, (role, { uid }) => ({
      battle: fight(role.tables, fightersOf(role), fightersOf(otherPlayer(role, uid))).battle,
    })),
  ],

  onPrepare: prepareFriends,
  onTick: keepCompany,

  // The date alone can make a friend eligible for a heart again, and the client learns this only
  // from a fresh record.
  onNewDay(role) {
    for (const uid of contacts(role).friendUids) tellOfFriend(role, uid);
  },
});

const uidsOf = (roles: Role[]) => roles.slice(0, OFFERED).map(role => role.uid);

function listsOf(role: Role) {
  const { friendUids, blockUids, applyUids } = contacts(role);
  const friends = friendUids.map(uid => friendRecord(role, uid));
  return { friends, blockUids, applys: applyUids.map(uid => ({ uid })) };
}

/**
 * Nobody can befriend, block or fight himself. refuse does not return, so callers get a role in
 * every other case.
 */
function otherPlayer(role: Role, uid: string): Role {
  if (uid === role.uid) refuse(ResultCode.BadRequest);
  return role.turn.role(uid) ?? refuse(ResultCode.NotFound);
}

/**
 * Friendship is asked first, so a stranger's uid gives NotFriend whether or not such a player
 * exists.
 */
function askedFriend(role: Role, uid: string): Role {
  return isFriend(role, uid) ? otherPlayer(role, uid) : refuse(FriendRefusal.NotFriend);
}
