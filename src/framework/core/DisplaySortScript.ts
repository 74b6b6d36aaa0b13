import { Script } from '@/engine';

/** Orders its node's children from time to time, so that what stands further down is drawn in front. */
export class DisplaySortScript extends Script {
  /** Frames to let pass between two sorts. */
  sortFrameRate = 30;
  /** Anything but "ySort" sorts from left to right. */
  sortType = 'ySort';

  #frames = 0;

  override onUpdate(): void {
    this.#frames += 1;
    if (this.#frames <= this.sortFrameRate) return;
    this.#frames = 0;
    const axis = this.sortType === 'ySort' ? 'y' : 'x';
    this.node.sortChildrenBy((a, b) => a[axis] - b[axis]);
  }
}
