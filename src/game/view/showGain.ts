import type { ItemRef } from '@/core/const/items';
import { Tips } from '@/core/Tips';
import { LocationUtil } from './LocationUtil';
import type { ArgsOf } from './ViewArgs';

/**
 * Shows what was gained in a window of its own, and answers once the player is back from it. Where that isn't coming, as
 * while it still shows another gain, tips tell the items, and the answer is no.
 */
export async function showGain<Id extends number>(
  id: Id,
  args: ArgsOf<Id>,
  items: readonly ItemRef[],
): Promise<boolean> {
  const hasCome = await LocationUtil.shared.visit<number>(id, args as object);
  if (!hasCome) Tips.shared.showMaterials(items);
  return hasCome;
}
