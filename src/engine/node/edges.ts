import type { Shape } from './Shape';

/** Distances between a node's edges or centre and its parent's; an absent one leaves that side free. */
export interface Edges {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  centerX?: number;
  centerY?: number;
}

export type Axis = 'x' | 'y';

/** The names of a node's measures along each axis. */
export const ALONG = {
  x: { size: 'width', scale: 'scaleX', near: 'left', far: 'right', center: 'centerX' },
  y: { size: 'height', scale: 'scaleY', near: 'top', far: 'bottom', center: 'centerY' },
} as const;

/** How long a node is in its parent. */
export function extentOf(node: Shape, axis: Axis): number {
  return node[ALONG[axis].size] * Math.abs(node.scale[axis]);
}

/** How far a node's near edge lies before its position, by its anchor or because it is mirrored. */
export function leadOf(node: Shape, axis: Axis): number {
  const scale = node.scale[axis];
  const pivot = node.pivot[axis];
  return scale < 0 ? (pivot - node[ALONG[axis].size]) * scale : pivot * scale;
}

/** How much room a node asks of a parent that is as large as its content. */
export function reachOf(node: Shape, axis: Axis): number {
  const { near, far, center } = ALONG[axis];
  // What follows the parent's size can't also decide it.
  if (node[far] !== undefined) return node[near] === undefined ? extentOf(node, axis) + node[far] : 0;
  if (node[center] !== undefined && node[near] === undefined) return extentOf(node, axis);
  return node[axis] - leadOf(node, axis) + extentOf(node, axis);
}

/** Two opposite edges stretch the node; one places it; the centre counts where no edge is given. */
export function placeByEdges(node: Shape, parent: Shape, axis: Axis): void {
  const names = ALONG[axis];
  const near = node[names.near];
  const far = node[names.far];
  const center = node[names.center];
  if (near === undefined && far === undefined && center === undefined) return;

  const space = parent[names.size];
  if (near !== undefined && far !== undefined) node[names.size] = Math.max(0, space - near - far);
  const free = space - restingExtent(node, axis);
  const start = near ?? (far === undefined ? free / 2 + (center ?? 0) : free - far);
  node[axis] = start + restingLead(node, axis);
}

/** An anchored node swells and shrinks about its anchor (pressed, popping up), which must not shift that anchor. */
function restingExtent(node: Shape, axis: Axis): number {
  return node.pivot[axis] ? node[ALONG[axis].size] : extentOf(node, axis);
}

function restingLead(node: Shape, axis: Axis): number {
  return node.pivot[axis] || leadOf(node, axis);
}
