/*
 * Admits players to the game and lets them out again. Finding and creating a role both pass
 * through `admit`, which turns the ticket into an account and checks that the server is open; the
 * role is then sought among that account's roles by `sid`. `enter` and `leave` stamp the role's
 * presence first and then run the features' hooks, so a hook that reads the presence meets the new
 * time.
 */
import { Gender } from '@/core/const/login';
import type { msgEntry } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import { ResultCode } from '@/net/ResultCode';
import { readLoginParams } from '../gate/loginParams';
import { checkServerOpen } from '../gate/servers';
import { ZONE_OFFSET } from '../kit/calendar';
import { foundRole } from '../kit/foundRole';
import { catchUpWithDay, presence } from '../kit/presence';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import type { Turn } from '../kit/Turn';

type Ticket = Pick<msgEntry.CSLogin, 'sid' | 'pfData'>;

export function findRole(turn: Turn, ticket: Ticket): Role {
  return roleOn(turn, admit(turn, ticket), ticket.sid) ?? refuse(ResultCode.NoRole);
}

export function createRole(turn: Turn, request: msgEntry.CSCreateRole): Role {
  const { sid, nick, leadid } = request;
  const account = admit(turn, request);
  // An account holds one role per `sid`. As this comes before the check for a full server, an
  // owner hears RoleExists even there.
  if (roleOn(turn, account, sid)) refuse(ResultCode.RoleExists);
  if (turn.world.switches.serverFull) refuse(ResultCode.ServerFull);
  if (leadid !== Gender.Male && leadid !== Gender.Female) refuse(ResultCode.BadRequest);
  return foundRole(turn, { account, sid, nick, leadid });
}

/** Lets a role into the game; returns the login reply. */
export function enter(role: Role): Fields<msgEntry.SCLogin> {
  const features = role.turn.world.features.all;
  catchUpWithDay(role);
  presence(role).loginTime = role.now;
  for (const feature of features) feature.onLogin?.(role);
  role.turn.settle();

  const { uid, nick, leadid, createTime, serverOpenTime } = role;
  // Read only after the hooks and `settle`, so that the reply carries what they changed on the
  // card.
  const { level = 1, power, vip, label } = role.card;
  const reply = { uid, nick, leadid, level, power, vip, label, createTime, serverOpenTime };
  const shares = features.map(feature => feature.loginFields?.(role));
  // `Object.assign` skips features that return undefined; where two give the same key, the later
  // feature wins.
  return Object.assign(reply, { ts: role.now, offset: ZONE_OFFSET }, ...shares);
}

export function leave(role: Role): void {
  presence(role).logoutTime = role.now;
  for (const feature of role.turn.world.features.all) feature.onLogout?.(role);
}

/** The account whose session the ticket carries, when its server takes players. */
function admit(turn: Turn, { sid, pfData }: Ticket): string {
  const account = turn.world.gate.accounts.ofSession(readLoginParams(pfData));
  checkServerOpen(turn, sid);
  return account;
}

function roleOn(turn: Turn, account: string, sid: string): Role | undefined {
  return turn.rolesOfAccount(account).find(role => role.sid === sid);
}
