import { Script } from '@/engine';

/** A tab of the card window. */
export class ZhizunCardTabBaseScript extends Script {
  /** Called when the window changes to this card. */
  refreshView(): void {}
}
