/**
 * What is used up for one entry of a price: the player's own choice while it is still there, else the first that fit. So
 * an answer about something else, which draws the page anew, puts in nothing that he has spared.
 */
export function refill(
  chosen: readonly number[] | undefined,
  candidates: readonly number[],
  most: number,
): number[] {
  const kept = chosen?.filter(uid => candidates.includes(uid)) ?? [];
  return kept.length > 0 ? kept : candidates.slice(0, most);
}
