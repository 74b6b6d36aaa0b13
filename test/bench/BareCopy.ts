import { Container, Sprite, Text } from 'pixi.js';
import { Image, type Node, Skeleton } from '@/engine';
import { BoneChannel } from '@/engine/skeleton/Rig';

/** The same pictures and texts in the renderer's own containers, with the bones that move turned by hand. */
export class BareCopy {
  readonly root = new Container();
  readonly #bones: Container[] = [];
  #time = 0;

  /** Each figure is given by its layers. */
  constructor(figures: Node[][]) {
    for (const layers of figures) {
      const figure = this.root.addChild(new Container({ x: layers[0].x, y: layers[0].y }));
      for (const layer of layers) this.#copy(layer, figure);
    }
  }

  step(ms: number): void {
    this.#time = (this.#time + ms) % 1000;
    for (const bone of this.#bones) bone.angle = (20 * this.#time) / 1000;
  }

  #copy(from: Container, figure: Container): void {
    if (!from.visible) return;
    if (from instanceof Skeleton) this.#copySkeleton(from, figure);
    else if (from instanceof Image || from instanceof Sprite)
      figure.addChild(new Sprite({ texture: from.texture, roundPixels: true }));
    else if (from instanceof Text) figure.addChild(new Text({ text: from.text, style: from.style.clone() }));
    if (!(from instanceof Skeleton)) for (const child of from.children) this.#copy(child, figure);
  }

  #copySkeleton({ template, action }: Skeleton, figure: Container): void {
    if (!template) return;
    const { rig } = template;
    const bones: Container[] = [];
    for (const { parent } of rig.bones)
      bones.push((bones[parent] ?? figure).addChild(new Container({ x: 3 })));
    for (const { bone, displays, additive } of rig.slots) {
      const texture = displays[0]?.texture;
      if (texture)
        bones[bone].addChild(new Sprite({ texture, anchor: 0.5, blendMode: additive ? 'add' : 'inherit' }));
    }
    const moved = new Set(
      rig.action(action)?.tracks.channels.map(channel => Math.floor(channel / BoneChannel.Count)),
    );
    this.#bones.push(...bones.filter((_, index) => moved.has(index)));
  }
}
