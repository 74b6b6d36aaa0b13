import { Script } from '@/engine';

/** A tab of the attire window. */
export class AttireTabBaseScript extends Script {
  /** Called when the window changes to this tab. */
  updateView(): void {}
}
