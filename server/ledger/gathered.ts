import type { Role } from '../kit/Role';

/** Collects a role's changes over a turn and hands them to `send` once, at its end: many changes, one push. */
export function gathered<Changes>(
  empty: () => Changes,
  send: (role: Role, changes: Changes) => void,
): (role: Role) => Changes {
  const open = new WeakMap<Role, Changes>();
  const close = (role: Role) => {
    const changes = open.get(role)!;
    open.delete(role);
    send(role, changes);
  };
  return role => {
    if (!open.has(role)) open.set(role, empty());
    role.atEnd(close);
    return open.get(role)!;
  };
}
