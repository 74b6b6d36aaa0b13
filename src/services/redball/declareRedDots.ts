import type { Services } from '../ServiceCenter';
import type { RedBallChangeType } from './RedBallChangeType';
import type { RedCheck } from './RedBallRegister';

export interface RedDots {
  /** By red-dot id. */
  checks?: Record<number, RedCheck>;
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
