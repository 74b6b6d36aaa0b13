import { type Node, Script } from '@/engine';

/** A tab of the attire window. */
export abstract class AttireTabBaseScript extends Script {
  /** Runs whenever the tab is shown. */
  abstract updateView(): void;

  /** The button that the guide points at. */
  get guideNode(): Node | undefined {
    return undefined;
  }
}
