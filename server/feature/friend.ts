/*
 * Keeps each player's blocked uids and friend applications, and lets a player fight another one's
 * line-up. Applying writes into the other player's lists, while blocking writes into one's own.
 * Other roles are looked up through one helper that refuses the player's own uid and unknown ones.
 */
import { GameConst } from '@/core/const/GameConst';
import { msgFriend } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { fight } from '../battle/fight';
import { fightersOf } from '../battle/fighters';
import { pushCapped } from '../kit/capped';
import { answer, feature } from '../kit/feature';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { roleState } from '../kit/state';

/**
 * Serves twice: as the most uids one request may name, and as the cap of the list that an
 * application lands in.
 */
const MOST_APPLICATIONS = 50;

/** Whom a player has blocked, and who has asked to be their friend. */
const contacts = roleState('friend', () => ({ blockUids: [] as string[], applyUids: [] as string[] }));

export default feature({
  requests: [
    answer(msgFriend.CSFriendQuery, listsOf),

    answer(msgFriend.CSFriendApply, (role, { uids }) => {
      if (uids.length > MOST_APPLICATIONS) refuse(ResultCode.AtTheLimit);
      for (const uid of uids) {
        const { applyUids, blockUids } = contacts(otherPlayer(role, uid));
        // A repeated application, or one to a player who has blocked the sender, is skipped
        // without an error, so the sender can't tell and the other uids still go through.
        if (![...applyUids, ...blockUids].includes(role.uid))
          pushCapped(applyUids, role.uid, MOST_APPLICATIONS);
      }
    }),

    answer(msgFriend.CSFriendBattle, (role, { uid }) => ({
      battle: fight(role.tables, fightersOf(role), fightersOf(otherPlayer(role, uid))).battle,
    })),

    answer(msgFriend.CSFirendBlock, (role, { uid }) => {
      const own = contacts(role);
      if (!own.blockUids.includes(uid)) own.blockUids.push(otherPlayer(role, uid).uid);
      if (own.blockUids.length > GameConst.friends_blacklist_max) refuse(ResultCode.AtTheLimit);
      // Blocking someone also drops their pending application.
      own.applyUids = own.applyUids.filter(other => other !== uid);
      return listsOf(role);
    }),
  ],
});

function listsOf(role: Role) {
  const { blockUids, applyUids } = contacts(role);
  return { blockUids, applys: applyUids.map(uid => ({ uid })) };
}

function otherPlayer(role: Role, uid: string): Role {
  if (uid === role.uid) refuse(ResultCode.BadRequest);
  return role.turn.role(uid) ?? refuse(ResultCode.NotFound);
}
