import { Gender } from '@/core/const/login';
import { isPrepared } from '../gate/prepared';
import { HOME_SID } from '../gate/servers';
import type { World } from '../World';

/** The fields of a login or a role creation on the home server, without the walk through the gate. */
export function ticketFor(world: World, account: string) {
  if (isPrepared(account)) world.gate.prepare(account);
  const pordaToken = world.gate.accounts.openSession(account);
  return {
    sid: HOME_SID,
    pf: 'release',
    pfData: JSON.stringify({ openid: account, pordaToken }),
    nick: account,
    leadid: Gender.Male,
    hasRole: world.store.rolesOfAccount(account).some(role => role.sid === HOME_SID),
  };
}
