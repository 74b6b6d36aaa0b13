import { NumberUtil } from '@/core/util/NumberUtil';
import type { Standing } from './sub/JZLXSignupSimpleItemScript';

/** The rows of a sign-up list, ranked by their place in it; `key` is the field that names them. */
export function byPower<Key extends string>(
  entries: readonly (Record<Key, string> & { power: number })[],
  key: Key,
  own: string | undefined,
): Standing[] {
  return entries.map((entry, index) => ({
    rank: index + 1,
    name: entry[key],
    value: NumberUtil.num2Str(entry.power),
    isOwn: entry[key] === own,
  }));
}
