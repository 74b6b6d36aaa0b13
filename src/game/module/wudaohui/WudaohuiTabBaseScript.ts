import { Script } from '@/engine';

/** A page of the tournament. */
export class WudaohuiTabBaseScript extends Script {
  /** Called on the page that is shown. */
  updateView(): void {}
}
