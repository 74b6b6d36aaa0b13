import type { Services } from '../ServiceCenter';
import type { RedBallChangeType } from './RedBallChangeType';
import type { RedCheck } from './RedBallRegister';

interface CheckOfOne {
  func: RedCheck<unknown>;
  param: unknown;
}

export interface RedDots {
  /** By red-dot id. */
  checks?: Record<number, RedCheck | CheckOfOne>;
  /** The events that raise a kind of change; with `when`, only those whose data it accepts. */
  changes?: {
    source: keyof Services;
    event: string;
    kind: RedBallChangeType;
    when?(data: unknown): boolean;
  }[];
}

export const declaredRedDots: RedDots[] = [];

/** A feature tells its red dots in a `redDots.ts` beside its service; they are taken up at every login. */
export function declareRedDots(dots: RedDots): void {
  declaredRedDots.push(dots);
}

/** One check for ids in a row, each with its seat, part or slot: `...family(100107, [0, 1, 2, 3], (_, seat) => …)`. */
export function family<Param>(
  firstId: number,
  params: readonly Param[],
  check: RedCheck<Param>,
): Record<number, CheckOfOne> {
  const func = check as RedCheck<unknown>;
  return Object.fromEntries(params.map((param, index) => [firstId + index, { func, param }]));
}
