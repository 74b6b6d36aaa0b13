import type { Node } from '../Node';
import { defineNodeKind } from '../nodeKinds';
import { createView } from '../Template';
import { Box } from '../widgets/Box';
import { stage } from './stage';

/** The root of a whole screen. */
export class Scene extends Box {
  /** The address it was opened by. */
  url = '';

  /** The window's own edges clip a scene that fills the stage. */
  protected override get clipCuts(): boolean {
    const fills = this.parent === stage && this.width >= stage.width && this.height >= stage.height;
    return super.clipCuts && !(fills && this.clip === true);
  }

  override placeInParent(): void {
    super.placeInParent();
    this.updateClip();
  }
}

defineNodeKind('Scene', Scene);

/** Opens and closes scenes; they lie on the stage in the order in which they were opened. */
class Scenes {
  readonly #open = new Set<Node>();

  /** Opens a scene; with `closeOthers` all others are destroyed the moment it stands. */
  async open(
    url: string,
    options: { closeOthers?: boolean; onProgress?: (value: number) => void } = {},
  ): Promise<Node | undefined> {
    const scene = await createView(url, options.onProgress);
    if (!scene) return undefined;
    if (scene instanceof Scene) scene.url = url;
    if (options.closeOthers) this.closeAll();
    this.#open.add(scene);
    scene.once('destroyed', () => this.#open.delete(scene));
    // One that is narrower than the stage stands in its middle.
    if (!scene.hasOwnWidth) scene.setSize(stage.width, stage.height);
    scene.centerX = 0;
    stage.addChild(scene);
    return scene;
  }

  closeAll(): void {
    for (const scene of [...this.#open]) scene.destroy();
  }

  /** The scenes that are not destroyed. */
  get all(): Node[] {
    return [...this.#open];
  }
}

export const scenes = new Scenes();
