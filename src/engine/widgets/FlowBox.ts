import { ALONG, type Axis, extentOf, leadOf } from '../node/edges';
import { reflow } from '../node/reflow';
import { defineNodeKind } from '../nodeKinds';
import { SHARE } from '../text/align';
import { Box } from './Box';

export type FlowAlign = 'start' | 'center' | 'end';

/** Lines its children up in their order; hidden ones leave no gap. Without a size it is as large as the line. */
abstract class FlowBox extends Box {
  protected abstract readonly axis: Axis;
  #gap = 0;
  #align: FlowAlign | 'none' = 'none';
  #justify: FlowAlign = 'start';

  get gap(): number {
    return this.#gap;
  }
  set gap(value: number) {
    this.#gap = value;
    reflow(this);
  }

  /** Where the children stand across the line; "none" leaves that to them. */
  get align(): FlowAlign | 'none' {
    return this.#align;
  }
  set align(value: FlowAlign | 'none') {
    this.#align = value;
    reflow(this);
  }

  /** Where the line stands in a box that is longer than it. */
  get justify(): FlowAlign {
    return this.#justify;
  }
  set justify(value: FlowAlign) {
    this.#justify = value;
    reflow(this);
  }

  override childChanged(): void {
    reflow(this);
  }

  override reach(axis: Axis): number {
    if (axis !== this.axis && this.#align === 'none') return super.reach(axis);
    const extents = this.nodes.filter(node => node.takesRoom).map(node => extentOf(node, axis));
    if (axis !== this.axis) return Math.max(0, ...extents);
    return extents.reduce((sum, extent) => sum + extent, this.#gap * Math.max(0, extents.length - 1));
  }

  /** Not the size of the one pixel that fills it. */
  protected override get contentWidth(): number {
    return this.reach('x');
  }
  protected override get contentHeight(): number {
    return this.reach('y');
  }

  protected override resized(): void {
    if (this.destroyed) return;
    super.resized();
    const along = this.axis;
    const across = along === 'x' ? 'y' : 'x';
    const breadth = this[ALONG[across].size];
    let place = SHARE[this.#justify] * (this[ALONG[along].size] - this.reach(along));
    for (const node of this.nodes) {
      if (!node.takesRoom) continue;
      node[along] = place + leadOf(node, along);
      place += extentOf(node, along) + this.#gap;
      if (this.#align === 'none') continue;
      node[across] = SHARE[this.#align] * (breadth - extentOf(node, across)) + leadOf(node, across);
    }
  }
}

/** A row. */
export class HBox extends FlowBox {
  protected readonly axis = 'x';
}

/** A column. */
export class VBox extends FlowBox {
  protected readonly axis = 'y';
}

defineNodeKind('HBox', HBox);
defineNodeKind('VBox', VBox);
