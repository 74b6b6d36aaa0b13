import { UNCLAIMED_MAIL } from '@/core/const/activity/activity';
import { ResourceId } from '@/core/const/items';
import { ResultCode } from '@/net/ResultCode';
import type { Role } from '../kit/Role';
import { refuse } from '../kit/refuse';
import { grant, rewardItems } from '../ledger/grant';
import { sendMail } from '../ledger/social/mail';
import { type Awarded, type Id, rowAmong } from './shapes';

/** Rewards that a player earns one by one. */
export interface Prizes {
  /** Pays one, once. */
  claim(role: Role, id: Id, give?: typeof grant): Awarded;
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
    claim(role, id, give = grant) {
      const row = rowAmong(paying, id);
      if (gotIds.includes(row.id)) refuse(ResultCode.AlreadyClaimed);
      if (!isReached(row)) refuse(ResultCode.ConditionNotMet);
      return { awards: give(role, rewardItems(role, take(row))) };
    },
    takeDue: () =>
      paying.flatMap(({ cfgData }) =>
        isReached(cfgData) && !gotIds.includes(cfgData.id) ? take(cfgData) : [],
      ),
  };
}

/** For what was earned and not claimed before the end. Fortune cats stay behind: none outlasts its day. */
export function mailPrizes(role: Role, source: string, rewards: readonly number[]): void {
  const awards = rewards
    .flatMap(reward => rewardItems(role, reward))
    .filter(({ id }) => id !== ResourceId.Act36Loot);
  if (awards.length > 0) sendMail(role, { id: UNCLAIMED_MAIL, params: [source], awards });
}
