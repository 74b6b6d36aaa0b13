import { Script } from '@/engine';

/** The entrance of one tower in the tower window. */
export class TowerEnterBaseScript extends Script {
  /** Called when the window changes to this tower. */
  refreshView(): void {}
}
