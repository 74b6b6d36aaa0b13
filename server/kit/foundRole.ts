import { checkNick } from './nicks';
import { presence } from './presence';
import type { Role } from './Role';
import type { RoleRow } from './Store';
import type { Turn } from './Turn';

/** Makes a new role, with all that the features give a beginner. */
export function foundRole(turn: Turn, fields: Omit<RoleRow, 'uid' | 'createTime'>): Role {
  checkNick(turn, fields.sid, fields.nick);
  const { uid } = turn.world.store.addRole({ ...fields, createTime: turn.now });
  const role = turn.role(uid)!;
  presence(role).logoutTime = turn.now;
  for (const feature of turn.world.features.all) feature.onCreate?.(role);
  turn.settle();
  return role;
}
