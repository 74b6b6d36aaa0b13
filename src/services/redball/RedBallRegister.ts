import { host } from '@/engine/host';
import type { RedBallNode } from './RedBallNode';

/** Whether a dot is on. It only reads what the services hold. */
export type RedCheck = (node: RedBallNode) => boolean;

/** The check that lights one red dot. */
export class RedBallRegister {
  constructor(
    readonly rid: number,
    private readonly func: RedCheck,
  ) {}

  /** A check that fails counts as off, so that the other dots are still shown. */
  check(node: RedBallNode): boolean {
    try {
      return this.func(node);
    } catch (error) {
      host.reportError(error);
      return false;
    }
  }
}
