import type { MaterialType } from '@/core/const/items';
import { ResultCode } from '@/net/ResultCode';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';

/** Where the items of one kind are kept. */
export interface ItemKind {
  count(role: Role, id: number): number;
  add(role: Role, id: number, n: number): void;
  /** The code that refuses so many more; none where they have room. */
  hindrance?(role: Role, n: number): number | undefined;
  /** Only for what is counted: which of two pieces goes is for their feature to say. */
  take?(role: Role, id: number, n: number): void;
}

const kinds = new Map<number, ItemKind>();

/** Makes a kind known to `grant` and `pay`. The feature that keeps it calls this once. */
export function defineItemKind(kind: MaterialType, keeper: ItemKind): void {
  if (kinds.has(kind)) throw new Error(`item kind ${kind} has two keepers`);
  kinds.set(kind, keeper);
}

export function keeperOf(kind: number): ItemKind {
  const keeper = kinds.get(kind);
  if (!keeper) throw new Error(`nobody keeps item kind ${kind}`);
  return keeper;
}

export function itemKinds(): MaterialType[] {
  return [...kinds.keys()];
}

/** The kind of the item whose id was typed after a GM command. */
export function kindOfItem(role: Role, id: number): MaterialType {
  const { materialContainer } = role.tables;
  return (
    itemKinds().find(kind => materialContainer.getItemOfAnyKind(kind, id)) ?? refuse(ResultCode.NotFound)
  );
}
