import { host } from '@/engine/host';
import type { RedBallNode } from './RedBallNode';

/** Whether a dot is on. It only reads what the services hold. */
export type RedCheck<Param = undefined> = (node: RedBallNode, param: Param) => boolean;

/** The check that lights one red dot, and the seat, part or type to which it applies. */
export class RedBallRegister {
  #rid: number;
  #func: RedCheck<unknown> | undefined;
  #caller: object | undefined;

  constructor(
    rid: number,
    func: RedCheck<unknown>,
    caller?: object,
    readonly param?: unknown,
  ) {
    this.#rid = rid;
    this.#func = func;
    this.#caller = caller;
  }

  get rid(): number {
    return this.#rid;
  }

  get func(): RedCheck<unknown> | undefined {
    return this.#func;
  }

  get caller(): object | undefined {
    return this.#caller;
  }

  /** A check that fails counts as off, so that the other dots are still shown. */
  check(node: RedBallNode): boolean {
    try {
      return Boolean(this.#func?.call(this.#caller, node, this.param));
    } catch (error) {
      host.reportError(error);
      return false;
    }
  }

  clear(): void {
    this.#rid = 0;
    this.#func = undefined;
    this.#caller = undefined;
  }
}
