import { Gender } from '@/core/const/login';
import type { PreparedAccount } from '../kit/feature';

/** The roles of the prepared accounts. Each is made at its account's first sign-in. */
export const PREPARED_ROLES: Record<PreparedAccount, { nick: string; leadid: Gender }> = {
  new: { nick: '初入仙途', leadid: Gender.Male },
  lv30: { nick: '青云小师妹', leadid: Gender.Female },
  rich: { nick: '万宝真君', leadid: Gender.Male },
};

export function isPrepared(account: string): account is PreparedAccount {
  return Object.hasOwn(PREPARED_ROLES, account);
}
