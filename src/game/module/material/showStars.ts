import type { Node } from '@/engine';

/** Leaves the first so many stars of a row; a row without any is hidden. */
export function showStars(row: Node, count: number): void {
  row.visible = count > 0;
  row.nodes.forEach((star, index) => {
    star.visible = index < count;
  });
}
