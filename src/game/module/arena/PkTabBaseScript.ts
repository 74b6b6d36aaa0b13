import { Script } from '@/engine';

/** A page of the arena window. */
export class PkTabBaseScript extends Script {
  /** Called on the page that is shown. */
  updateView(): void {}
}
