import { Bounds, Rectangle, ViewContainer } from 'pixi.js';
import { type Axis, type Edges, placeByEdges, reachOf } from './edges';
import { reflow } from './reflow';

/** The geometry of a node: the renderer's own container with a size and a place in its parent. */
export class Shape extends ViewContainer {
  // The renderer asks for these of whatever may draw itself; a plain node does not.
  override readonly renderPipeId: string = '';
  readonly batched: boolean = true;

  #width: number | undefined;
  #height: number | undefined;
  /** The size that others were last told of. */
  #toldWidth = 0;
  #toldHeight = 0;
  #anchorX = 0;
  #anchorY = 0;
  #edges: Edges | undefined;

  constructor() {
    super({});
    this.allowChildren = true;
  }

  // ---- size

  /** Given width, or else the width of what it holds. Independent of its scale. */
  override get width(): number {
    return this.#width ?? this.contentWidth;
  }
  override set width(value: number) {
    if (value === this.#width) return;
    this.#width = value;
    this.resized();
  }

  override get height(): number {
    return this.#height ?? this.contentHeight;
  }
  override set height(value: number) {
    if (value === this.#height) return;
    this.#height = value;
    this.resized();
  }

  override setSize(width: number | { width: number; height?: number }, height?: number): void {
    const size = typeof width === 'number' ? { width, height: height ?? width } : width;
    this.#width = size.width;
    this.#height = size.height ?? size.width;
    this.resized();
  }

  /** Gives the size back to the content. */
  clearSize(): void {
    this.#width = undefined;
    this.#height = undefined;
    this.resized();
  }

  get hasOwnWidth(): boolean {
    return this.#width !== undefined;
  }
  get hasOwnHeight(): boolean {
    return this.#height !== undefined;
  }

  /** How far the children reach; widgets with a content of their own answer for it. */
  protected get contentWidth(): number {
    return this.reach('x');
  }
  protected get contentHeight(): number {
    return this.reach('y');
  }

  /** Where the farthest shown child ends. */
  reach(axis: Axis): number {
    let reach = 0;
    for (const child of this.children) {
      if (child instanceof Shape && child.takesRoom) reach = Math.max(reach, reachOf(child, axis));
    }
    return reach;
  }

  /** Hidden and inactive nodes leave no gap. */
  get takesRoom(): boolean {
    return this.visible && this.renderable;
  }

  override get visible(): boolean {
    return super.visible;
  }
  override set visible(value: boolean) {
    if (Boolean(value) === super.visible) return;
    super.visible = value;
    this.#tellParent();
  }

  /** To be called whenever the size may have changed, whatever the reason. */
  protected resized(): void {
    if (this.destroyed) return;
    this.onViewUpdate();
    const { width, height } = this;
    if (width === this.#toldWidth && height === this.#toldHeight) return;
    this.#toldWidth = width;
    this.#toldHeight = height;
    if (this.#anchorX) this.pivot.x = this.#anchorX * width;
    if (this.#anchorY) this.pivot.y = this.#anchorY * height;
    this.placeInParent();
    for (const child of this.children) {
      if (child instanceof Shape) child.placeInParent();
    }
    this.#tellParent();
    this.send('resize');
  }

  /** A child came, went, or takes another room than before. */
  childChanged(): void {
    if (this.#width === undefined || this.#height === undefined) reflow(this);
  }

  /** Does now what would else be done before the frame is drawn: follows the changes of its content. */
  layOut(): void {
    this.resized();
  }

  #tellParent(): void {
    if (this.parent instanceof Shape) this.parent.childChanged();
  }

  /** Sends an event of the game's own to those who listen to this node. */
  send(type: string, data?: unknown): void {
    this.emit(type, { type, data });
  }

  // ---- place

  /** The point of the node, as a share of its size, that stands at x and y and about which it turns and scales. */
  get anchorX(): number {
    return this.#anchorX;
  }
  set anchorX(value: number) {
    this.#anchorX = value;
    this.pivot.x = value * this.width;
    this.placeInParent();
  }
  get anchorY(): number {
    return this.#anchorY;
  }
  set anchorY(value: number) {
    this.#anchorY = value;
    this.pivot.y = value * this.height;
    this.placeInParent();
  }

  get scaleX(): number {
    return this.scale.x;
  }
  set scaleX(value: number) {
    this.scale.x = value;
    this.#tellParent();
  }
  get scaleY(): number {
    return this.scale.y;
  }
  set scaleY(value: number) {
    this.scale.y = value;
    this.#tellParent();
  }

  /** Distances to the parent's edges, kept when the parent changes its size; none leaves the node where it is. */
  get left(): number | undefined {
    return this.#edges?.left;
  }
  set left(value: number | undefined) {
    this.#setEdge('left', value);
  }
  get right(): number | undefined {
    return this.#edges?.right;
  }
  set right(value: number | undefined) {
    this.#setEdge('right', value);
  }
  get top(): number | undefined {
    return this.#edges?.top;
  }
  set top(value: number | undefined) {
    this.#setEdge('top', value);
  }
  get bottom(): number | undefined {
    return this.#edges?.bottom;
  }
  set bottom(value: number | undefined) {
    this.#setEdge('bottom', value);
  }
  /** Distance of the node's centre from the parent's. */
  get centerX(): number | undefined {
    return this.#edges?.centerX;
  }
  set centerX(value: number | undefined) {
    this.#setEdge('centerX', value);
  }
  get centerY(): number | undefined {
    return this.#edges?.centerY;
  }
  set centerY(value: number | undefined) {
    this.#setEdge('centerY', value);
  }

  #setEdge(edge: keyof Edges, value: number | undefined): void {
    this.#edges ??= {};
    this.#edges[edge] = value ?? undefined;
    this.placeInParent();
  }

  /** Frees the node from all its edges; it stays where it is. */
  clearEdges(): void {
    this.#edges = undefined;
  }

  /** Puts the node where its edges want it. */
  placeInParent(): void {
    if (!this.#edges || !(this.parent instanceof Shape) || this.parent.destroyed) return;
    placeByEdges(this, this.parent, 'x');
    placeByEdges(this, this.parent, 'y');
    // Placed while its content is changing, it must be placed again even if it ends up as large as it was.
    if (this.width !== this.#toldWidth || this.height !== this.#toldHeight) this.#toldWidth = Number.NaN;
  }

  /** What the node and everything in it cover, in its own coordinates; empty while a skeleton is on its way. */
  get contentBounds(): Rectangle {
    return this.getLocalBounds().rectangle.clone();
  }

  get boundsInParent(): Rectangle {
    const { x, y, right, bottom } = this.contentBounds;
    if (right === x && bottom === y) return new Rectangle(this.x, this.y, 0, 0);
    const bounds = new Bounds();
    this.updateLocalTransform();
    bounds.addFrame(x, y, right, bottom, this.localTransform);
    return bounds.rectangle;
  }

  // ---- what the renderer asks

  protected override updateBounds(): void {
    const covers = this.renderPipeId || (this.hasOwnWidth && this.hasOwnHeight);
    if (covers) this._bounds.set(0, 0, this.width, this.height);
    else this._bounds.clear();
  }

  override onViewUpdate(): void {
    if (this.renderPipeId) {
      super.onViewUpdate();
      return;
    }
    this._boundsDirty = true;
    this._didViewChangeTick++;
  }
}
