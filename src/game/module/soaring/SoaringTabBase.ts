import { Script } from '@/engine';

/** A page of a soaring window. */
export class SoaringTabBase extends Script {
  /** Called when the window changes to this page; not every window has an index. */
  refreshView(_actId: number, _index?: number): void {}
}
