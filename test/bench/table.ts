/** Prints one line of the benchmark. */
export function line(name: string, ...figures: string[]): void {
  process.stdout.write(`${name.padEnd(52)}${figures.map(figure => figure.padStart(12)).join('')}\n`);
}

export const verdict = (value: number, goal: number, shown: string) =>
  `${value <= goal ? '≤' : 'MISSED'} ${shown}`;
