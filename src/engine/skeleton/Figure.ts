import { Container, Sprite, Texture } from 'pixi.js';
import { type Action, BoneChannel, type Rig, SlotChannel } from './Rig';

/** The picture of one slot. Its matrix is written from outside, without the way round through position and angle. */
class SlotSprite extends Sprite {
  override updateLocalTransform(): void {}
}

const { X, Y, Turn, ScaleX, ScaleY, Count: BONE_SIZE } = BoneChannel;
const { Display, Alpha, Count: SLOT_SIZE } = SlotChannel;
const IDENTITY = [1, 0, 0, 1, 0, 0];
const MATRIX_SIZE = IDENTITY.length;

/** The matrices of the figure that is being posed: that of its origin, then one for each bone. */
let matrices = Float64Array.from(IDENTITY);

/** The pictures of one skeleton, and the means to put them into a pose. */
export class Figure extends Container {
  readonly #rig: Rig;
  readonly #pose: Float64Array;
  readonly #sprites: SlotSprite[];
  #action: Action | undefined;

  constructor(rig: Rig) {
    super();
    this.#rig = rig;
    this.#pose = rig.restPose.slice();
    const needed = (rig.bones.length + 1) * MATRIX_SIZE;
    if (matrices.length < needed) {
      matrices = new Float64Array(needed);
      matrices.set(IDENTITY);
    }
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
    if (action !== this.#action) this.#pose.set(this.#rig.restPose);
    this.#action = action;
    action?.tracks.write(this.#pose, frame);
    this.#placeBones(matrices);
    this.#placeSprites(matrices);
    // One notice for the whole figure makes the renderer look at all its pictures; bounds are counted anew too.
    this._onUpdate();
    this._didViewChangeTick++;
  }

  #placeBones(all: Float64Array): void {
    const pose = this.#pose;
    const { bones } = this.#rig;
    for (let index = 0, at = 0; index < bones.length; index++, at += BONE_SIZE) {
      const { parent, shear } = bones[index];
      const turn = pose[at + Turn];
      const cos = turn ? Math.cos(turn) : 1;
      const sin = turn ? Math.sin(turn) : 0;
      const a = cos * pose[at + ScaleX];
      const b = sin * pose[at + ScaleX];
      const c = -(shear ? Math.sin(turn + shear) : sin) * pose[at + ScaleY];
      const d = (shear ? Math.cos(turn + shear) : cos) * pose[at + ScaleY];
      const from = (parent + 1) * MATRIX_SIZE;
      const to = (index + 1) * MATRIX_SIZE;
      for (let axis = 0; axis < 2; axis++) {
        const across = all[from + axis];
        const down = all[from + 2 + axis];
        all[to + axis] = a * across + b * down;
        all[to + 2 + axis] = c * across + d * down;
        all[to + 4 + axis] = pose[at + X] * across + pose[at + Y] * down + all[from + 4 + axis];
      }
    }
  }

  #placeSprites(all: Float64Array): void {
    const pose = this.#pose;
    const { bones, slots } = this.#rig;
    for (let index = 0, at = bones.length * BONE_SIZE; index < slots.length; index++, at += SLOT_SIZE) {
      const { bone, displays } = slots[index];
      const sprite = this.#sprites[index];
      const alpha = pose[at + Alpha];
      const shown = pose[at + Display];
      const display = alpha > 0 && shown >= 0 ? displays[shown] : undefined;
      if (!display) {
        // Hiding it would make the renderer build the list of the whole stage anew.
        sprite.localTransform.set(0, 0, 0, 0, 0, 0);
        continue;
      }
      const { a, b, c, d, tx, ty } = display.matrix;
      const from = (bone + 1) * MATRIX_SIZE;
      const placed = sprite.localTransform;
      placed.a = a * all[from] + b * all[from + 2];
      placed.b = a * all[from + 1] + b * all[from + 3];
      placed.c = c * all[from] + d * all[from + 2];
      placed.d = c * all[from + 1] + d * all[from + 3];
      placed.tx = tx * all[from] + ty * all[from + 2] + all[from + 4];
      placed.ty = tx * all[from + 1] + ty * all[from + 3] + all[from + 5];
      if (sprite.texture !== display.texture) sprite.texture = display.texture;
      if (sprite.alpha !== alpha) sprite.alpha = alpha;
    }
  }
}
