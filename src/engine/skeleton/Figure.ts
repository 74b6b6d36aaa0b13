import { Container, Matrix, Sprite, Texture } from 'pixi.js';
import { type Action, BoneChannel, type Rig, SlotChannel } from './Rig';

/** The picture of one slot. Its matrix is written from outside, without the way round through position and angle. */
class SlotSprite extends Sprite {
  override updateLocalTransform(): void {}
}

const local = new Matrix();

/** The pictures of one skeleton, and the means to put them into a pose. */
export class Figure extends Container {
  readonly #rig: Rig;
  readonly #pose: Float64Array;
  readonly #bones: Matrix[];
  readonly #sprites: SlotSprite[];

  constructor(rig: Rig) {
    super();
    this.#rig = rig;
    this.#pose = rig.restPose.slice();
    this.#bones = rig.bones.map(() => new Matrix());
    this.#sprites = rig.slots.map(({ additive, displays }) => {
      const sprite = new SlotSprite(displays.find(Boolean)?.texture ?? Texture.EMPTY);
      sprite.anchor.set(0.5);
      if (additive) sprite.blendMode = 'add';
      return this.addChild(sprite);
    });
    this.show(undefined, 0);
  }

  /** Takes the pose of an action at a frame, which may lie between two; without an action, the pose at rest. */
  show(action: Action | undefined, frame: number): void {
    const pose = this.#pose;
    pose.set(this.#rig.restPose);
    if (action) for (const track of action.tracks) pose[track.channel] = track.valueAt(frame);
    this.#placeBones();
    this.#placeSprites();
    // One notice for the whole figure makes the renderer look at all its pictures; bounds are counted anew too.
    this._onUpdate();
    this._didViewChangeTick++;
  }

  #placeBones(): void {
    const pose = this.#pose;
    const { bones } = this.#rig;
    for (let index = 0, at = 0; index < bones.length; index++, at += BoneChannel.Count) {
      const { parent, shear } = bones[index];
      const turn = pose[at + BoneChannel.Turn];
      const cos = turn ? Math.cos(turn) : 1;
      const sin = turn ? Math.sin(turn) : 0;
      const scaleX = pose[at + BoneChannel.ScaleX];
      const scaleY = pose[at + BoneChannel.ScaleY];
      local.a = cos * scaleX;
      local.b = sin * scaleX;
      local.c = -(shear ? Math.sin(turn + shear) : sin) * scaleY;
      local.d = (shear ? Math.cos(turn + shear) : cos) * scaleY;
      local.tx = pose[at + BoneChannel.X];
      local.ty = pose[at + BoneChannel.Y];
      if (parent < 0) this.#bones[index].copyFrom(local);
      else this.#bones[index].appendFrom(local, this.#bones[parent]);
    }
  }

  #placeSprites(): void {
    const pose = this.#pose;
    const { bones, slots } = this.#rig;
    let at = bones.length * BoneChannel.Count;
    for (let index = 0; index < slots.length; index++, at += SlotChannel.Count) {
      const { bone, displays } = slots[index];
      const sprite = this.#sprites[index];
      const alpha = pose[at + SlotChannel.Alpha];
      const shown = pose[at + SlotChannel.Display];
      const display = alpha > 0 && shown >= 0 ? displays[shown] : undefined;
      if (!display) {
        // Hiding it would make the renderer build the list of the whole stage anew.
        sprite.localTransform.set(0, 0, 0, 0, 0, 0);
        continue;
      }
      sprite.localTransform.appendFrom(display.matrix, this.#bones[bone]);
      if (sprite.texture !== display.texture) sprite.texture = display.texture;
      if (sprite.alpha !== alpha) sprite.alpha = alpha;
    }
  }
}
