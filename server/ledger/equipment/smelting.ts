import type { ItemRef } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { ResultCode } from '@/net/ResultCode';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { grant, rewardItems } from '../grant';
import { did } from '../progress';
import type { Piece } from './Pieces';

interface Smeltable {
  store: { get(role: Role, uid: number): Piece | undefined; remove(role: Role, piece: Piece): void };
  isWorn(role: Role, uid: number): boolean;
}

const kinds: Smeltable[] = [];

/** Lets the bag smelt the spare pieces of a store. Each needs its row in cfgRecovery. */
export function addSmeltable(store: Smeltable['store'], isWorn: Smeltable['isWorn']): void {
  kinds.push({ store, isWorn });
}

/** Smelts spare pieces of any kind, all or none, and returns the awards. */
export function smelt(role: Role, uids: readonly number[]): ItemRef[] {
  const yields = uids.flatMap(uid => {
    const { store, isWorn } = kinds.find(kind => kind.store.get(role, uid)) ?? refuse(ResultCode.NotFound);
    if (isWorn(role, uid)) refuse(ResultCode.ConditionNotMet);
    const piece = store.get(role, uid)!;
    store.remove(role, piece);
    return smeltYield(role, piece.id);
  });
  did(role, TaskType.EquipSmelt, uids.length);
  return grant(role, yields);
}

/** What one piece of an id gives. */
export function smeltYield(role: Role, id: number): ItemRef[] {
  const row = role.tables.recoveryContainer.getRecoveryDefine(id) ?? refuse(ResultCode.NotFound);
  return rewardItems(role, row.cfgData.reward);
}
