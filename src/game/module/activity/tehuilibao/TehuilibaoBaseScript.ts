import { Script } from '@/engine';

/** A page of the special-offer window. */
export class TehuilibaoBaseScript extends Script {
  /** Shows the offers of that activity type. */
  refreshView(_type: number): void {}
}
