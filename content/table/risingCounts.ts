import { range } from './amounts';

/**
 * A count for each level from 0 that never falls, passes through the `given` ones, and adds up to a total over each
 * band of levels; a band ends before its entry of `ends`.
 */
export function risingCounts(given: Record<number, number>, ends: number[], totals: number[]): number[] {
  const known = Object.keys(given).map(Number);
  const counts = range(0, known.at(-1)!).map(level => {
    const [from, to] = [known.findLast(each => each <= level)!, known.find(each => each >= level)!];
    return Math.round(given[from] + ((given[to] - given[from]) * (level - from)) / (to - from || 1));
  });
  ends.forEach((end, band) => {
    const levels = range(ends[band - 1] ?? 0, end - 1);
    let missing = totals[band] - levels.reduce((sum, level) => sum + counts[level], 0);
    while (missing !== 0) {
      const [before, way] = [missing, Math.sign(missing)];
      for (const level of levels) {
        if (missing === 0 || level in given || counts[level] === counts[level + way]) continue;
        counts[level] += way;
        missing -= way;
      }
      if (missing === before) throw new Error(`The levels before ${end} can't add up to ${totals[band]}`);
    }
  });
  return counts;
}
