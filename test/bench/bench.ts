/** One line of the benchmark: our way beside the plainest thing that does the same work. */
export interface BenchCase {
  name: string;
  /** The highest ratio of ours to the reference that we want to see. */
  goal: number;
  /** Builds what both sides need; each side is then called many times, in turns. */
  prepare(): Promise<Contest> | Contest;
}

export interface Contest {
  ours(): unknown;
  reference(): unknown;
  /** Takes down what `prepare` built. */
  finish?(): unknown;
}
