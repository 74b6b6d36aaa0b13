import { type ItemRef, MaterialType } from '@/core/const/items';
import { msgBag } from '@/generated/messages';
import type { Role } from '../kit/Role';
import { roleState } from '../kit/state';
import { gathered } from './gathered';
import { defineItemKind } from './itemKinds';

const { Resource, Props, Gift, Jewel, Fashion } = MaterialType;

/** The bag by item id, which is the key that the client keeps it by. */
const bag = roleState('bag', (): Record<number, ItemRef> => ({}));

const changed = gathered(
  () => new Map<number, ItemRef>(),
  (role, stacks) => role.push(msgBag.SCBagChange, { items: [...stacks.values()] }),
);

export function stacksOf(role: Role): ItemRef[] {
  return Object.values(bag(role));
}

export function stackCount(role: Role, id: number): number {
  return bag(role)[id]?.n ?? 0;
}

/** Sets a total. Only resources stay in the bag when none is left. */
export function setStack(role: Role, stack: ItemRef): void {
  if (stack.n > 0 || stack.t === Resource) bag(role)[stack.id] = stack;
  else delete bag(role)[stack.id];
  changed(role).set(stack.id, stack);
}

for (const t of [Resource, Props, Gift, Jewel, Fashion]) {
  defineItemKind(t, {
    count: stackCount,
    add: (role, id, n) => setStack(role, { t, id, n: stackCount(role, id) + n }),
    take: (role, id, n) => setStack(role, { t, id, n: stackCount(role, id) - n }),
  });
}
