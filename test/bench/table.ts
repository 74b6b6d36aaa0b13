/** Prints one line of the benchmark. */
export function line(name: string, ...figures: string[]): void {
  process.stdout.write(`${name.padEnd(52)}${figures.map(figure => figure.padStart(12)).join('')}\n`);
}

export const verdict = (value: number, goal: number, shown: string) =>
  `${value <= goal ? '≤' : 'MISSED'} ${shown}`;

/** What ours takes beside the reference, both in milliseconds. */
export interface Comparison {
  ours: number;
  reference: number;
  /** That of turns taken side by side, where there are such: the figures above may come from other ones. */
  ratio: number;
}

/** Prints also whether the ratio is within its goal. */
export function ratioLine(name: string, { ours, reference, ratio }: Comparison, goal: number): void {
  line(
    name,
    `${ours.toFixed(3)} ms`,
    `${reference.toFixed(3)} ms`,
    ratio.toFixed(2),
    verdict(ratio, goal, goal.toFixed(2)),
  );
}
