import type { Texture } from 'pixi.js';
import type { SkeletonAsset } from '../formats';
import { defineFileKind, parseJson } from '../loader/kinds';
import { loader } from '../loader/Loader';
import type { Atlas } from '../pictures';
import { Rig } from './Rig';

/** A loaded ".sk" file, shared by all skeletons that show it. The loader keeps it as long as one does. */
export class SkeletonTemplate {
  readonly rig: Rig;
  /** The names of its actions, in the order of the file. */
  readonly actions: readonly string[];
  /** Milliseconds of one frame. */
  readonly frameTime: number;
  readonly atlas: string;
  /** The loader has dropped it with its pictures. */
  destroyed = false;

  constructor(
    readonly path: string,
    { skeleton, atlas }: SkeletonAsset,
    textures: ReadonlyMap<string, Texture>,
  ) {
    const [armature] = skeleton.armature;
    this.rig = new Rig(armature, textures);
    this.actions = armature.animation.map(({ name }) => name);
    this.frameTime = 1000 / (armature.frameRate ?? skeleton.frameRate);
    this.atlas = atlas;
  }

  has(action: string): boolean {
    return this.actions.includes(action);
  }

  /** Milliseconds; 0 for an action it does not have. */
  duration(action: string): number {
    return (this.rig.action(action)?.frames ?? 0) * this.frameTime;
  }
}

defineFileKind<SkeletonTemplate>({
  name: 'skeleton',
  endings: ['.sk'],
  perishes: () => true,
  weight: ({ atlas }) => loader.weightOf(atlas),
  async open(bytes, path, { priority }) {
    const asset = parseJson<SkeletonAsset>(bytes);
    const atlas = await loader.load<Atlas>(asset.atlas, { priority });
    if (!atlas) throw new Error(`its atlas ${asset.atlas} is missing`);
    const template = new SkeletonTemplate(path, asset, atlas.textures);
    loader.hold(asset.atlas);
    return template;
  },
  close(template) {
    template.destroyed = true;
    loader.release(template.atlas);
    loader.letGo(template.atlas);
  },
});
