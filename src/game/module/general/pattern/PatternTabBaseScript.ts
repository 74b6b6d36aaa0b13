import { Script } from '@/engine';

/** A page of the pattern window. */
export class PatternTabBaseScript extends Script {
  /** Shows the patterns of a seat; `owner` tells the player from the pet. */
  refreshView(_owner: number, _seat: number): void {}
}
