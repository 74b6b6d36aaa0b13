import { type Image, loader, Script } from '@/engine';

/** A stage or banner is large and belongs to one window, so it leaves the memory with it. */
export class BigPictureScript extends Script {
  declare node: Image;

  override onDestroy(): void {
    loader.release(this.node.skin);
  }
}
