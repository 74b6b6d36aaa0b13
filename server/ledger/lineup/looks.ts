import type { Role } from '../../kit/Role';
import { roleState } from '../../kit/state';

/** What can be owned and shown, one of each at a time. */
export const LOOK_KINDS = ['clothes', 'weapon', 'wing', 'mount', 'spirit', 'title', 'label'] as const;
export type LookKind = (typeof LOOK_KINDS)[number];

export interface Wardrobe {
  owned: number[];
  shown?: number;
}

const wardrobes = roleState('looks', (): Partial<Record<LookKind, Wardrobe>> => ({}));
const watchers: ((role: Role) => void)[] = [];

export function wardrobe(role: Role, kind: LookKind): Readonly<Wardrobe> {
  return wardrobes(role)[kind] ?? { owned: [] };
}

export function ownLook(role: Role, kind: LookKind, id: number): void {
  const { owned, shown } = wardrobe(role, kind);
  if (!owned.includes(id)) wardrobes(role)[kind] = { owned: [...owned, id], shown };
}

export function dropLook(role: Role, kind: LookKind, id: number): void {
  const { owned, shown } = wardrobe(role, kind);
  wardrobes(role)[kind] = { owned: owned.filter(other => other !== id), shown };
  if (shown === id) showLook(role, kind, undefined);
}

/** Shows a look, which the role owns from then on. No id takes the shown one off. */
export function showLook(role: Role, kind: LookKind, id: number | undefined): void {
  if (id !== undefined) ownLook(role, kind, id);
  wardrobes(role)[kind] = { ...wardrobe(role, kind), shown: id };
  looksChanged(role);
}

/** For the feature that shows a role to others: `watcher` runs at the end of a turn in which its looks changed. */
export function onLooksChange(watcher: (role: Role) => void): void {
  watchers.push(watcher);
}

export function looksChanged(role: Role): void {
  for (const watcher of watchers) role.atEnd(watcher);
}
