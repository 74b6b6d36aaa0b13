import { ResultCode } from '@/net/ResultCode';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { grantReward } from '../ledger/grant';
import { type Awarded, type Id, rowAmong } from './shapes';

/** Rewards that a player earns one by one. */
export interface Prizes {
  /** Pays one, once. */
  claim(role: Role, id: Id): Awarded;
  /** Counts all that wait for him as claimed, and returns their packages. */
  takeDue(): number[];
}

export function prizes<Data extends { id: Id; reward?: number }>(
  rows: readonly { cfgData: Data }[],
  gotIds: Data['id'][],
  isReached: (row: Data) => boolean,
  rewardOf = ({ reward }: Data) => reward,
): Prizes {
  const paying = rows.filter(({ cfgData }) => rewardOf(cfgData));
  const take = (row: Data) => {
    gotIds.push(row.id);
    return rewardOf(row)!;
  };
  return {
    claim(role, id) {
      const row = rowAmong(paying, id);
      if (gotIds.includes(row.id)) refuse(ResultCode.AlreadyClaimed);
      if (!isReached(row)) refuse(ResultCode.ConditionNotMet);
      return { awards: grantReward(role, take(row)) };
    },
    takeDue: () =>
      paying.flatMap(({ cfgData }) =>
        isReached(cfgData) && !gotIds.includes(cfgData.id) ? take(cfgData) : [],
      ),
  };
}
