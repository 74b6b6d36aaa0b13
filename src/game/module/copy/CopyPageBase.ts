import { type Node, Script } from '@/engine';

/** A tab of the copy window. */
export abstract class CopyPageBase extends Script {
  /** Runs each time the tab is shown. */
  abstract refreshView(): void;

  abstract getGuideNode(index: number): Node | undefined;
}
