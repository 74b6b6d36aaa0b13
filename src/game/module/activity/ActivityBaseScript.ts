import { type Node, Script } from '@/engine';

export interface ActivityPageArgs {
  actId: number;
}

/** A page inside an activity window. It is no window itself, so it has nobody to tell that it is ready. */
export class ActivityBaseScript extends Script {
  /** Called when the page is added to the activity list. */
  setParam(_args: ActivityPageArgs): void {}

  getGuideNode(_index: number): Node | undefined {
    return undefined;
  }

  /** Called by an activity of several pages when it changes to this one. */
  updateView(_args: ActivityPageArgs): void {}
}
