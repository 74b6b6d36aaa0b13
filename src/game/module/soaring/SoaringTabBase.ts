import { Script } from '@/engine';

/** A page of a soaring window. */
export class SoaringTabBase extends Script {
  /** Called when the page is shown and when the record has changed; with an index only as the window opens. */
  refreshView(_actId: number, _index?: number): void {}
}
