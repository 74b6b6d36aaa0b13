import { type Node, Script } from '@/engine';

/** A tab of the attire window. */
export abstract class AttireTabBaseScript extends Script {
  /** Runs whenever the tab is shown. */
  abstract updateView(): void;

  /** What the guide points at: the press that leads on. */
  get guideNode(): Node | undefined {
    return undefined;
  }
}
