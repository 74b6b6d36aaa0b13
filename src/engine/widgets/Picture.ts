import 'pixi.js/sprite-nine-slice';
import { Texture } from 'pixi.js';
import { Node } from '../Node';

const NO_OFFSET = { x: 0, y: 0 };

/** A node that draws one texture over its whole size, stretched or in nine slices. The base of images and boxes. */
export class Picture extends Node {
  override renderPipeId = '';

  // The renderer's quad and nine-slice pipes read these, and the getters at the end.
  _texture: Texture = Texture.EMPTY;
  readonly anchor = NO_OFFSET;
  readonly visualBounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };

  constructor() {
    super();
    this.roundPixels = true;
  }

  get texture(): Texture | undefined {
    return this.renderPipeId ? this._texture : undefined;
  }

  protected setTexture(texture: Texture | undefined): void {
    if (this.destroyed) return;
    const pipe = !texture ? '' : texture.defaultBorders ? 'nineSliceSprite' : 'sprite';
    if (pipe !== this.renderPipeId) this.#changePipe(pipe);
    this._texture = texture ?? Texture.EMPTY;
    this.resized();
  }

  /** A node changes the way it is drawn: what was prepared for the old way is dropped and the list built anew. */
  #changePipe(pipe: string): void {
    if (this.renderPipeId) this.unload();
    this.renderPipeId = pipe;
    this.didViewUpdate = false;
    const group = this.renderGroup ?? this.parentRenderGroup;
    if (group) group.structureDidChange = true;
  }

  protected override get contentWidth(): number {
    return this.renderPipeId ? this._texture.orig.width : super.contentWidth;
  }
  protected override get contentHeight(): number {
    return this.renderPipeId ? this._texture.orig.height : super.contentHeight;
  }

  protected override resized(): void {
    if (this.renderPipeId) this.#stretch();
    super.resized();
  }

  #stretch(): void {
    const { orig, trim } = this._texture;
    const scaleX = this.width / orig.width;
    const scaleY = this.height / orig.height;
    const drawn = trim ?? orig;
    const quad = this.visualBounds;
    quad.minX = (trim?.x ?? 0) * scaleX;
    quad.minY = (trim?.y ?? 0) * scaleY;
    quad.maxX = quad.minX + drawn.width * scaleX;
    quad.maxY = quad.minY + drawn.height * scaleY;
  }

  get originalWidth(): number {
    return this._texture.orig.width;
  }
  get originalHeight(): number {
    return this._texture.orig.height;
  }
  get trim(): Texture['trim'] {
    return this._texture.trim;
  }
  get leftWidth(): number {
    return this._texture.defaultBorders?.left ?? 0;
  }
  get rightWidth(): number {
    return this._texture.defaultBorders?.right ?? 0;
  }
  get topHeight(): number {
    return this._texture.defaultBorders?.top ?? 0;
  }
  get bottomHeight(): number {
    return this._texture.defaultBorders?.bottom ?? 0;
  }
}
