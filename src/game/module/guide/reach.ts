/** Whether the player can get at a node that the guide points at. */
import { LayerType } from '@/core/const/views';
import { type Node, Panel, pointer, stage } from '@/engine';
import { rectIn } from '@/services/guide/guideNodes';
import { GameLayerScript } from '../GameLayerScript';

export enum Reach {
  /** Hidden, scrolled away or under another window. */
  OutOfSight,
  /** It is seen, but a tap on it would go elsewhere. */
  Seen,
  Tappable,
}

/** `overlay` is looked through. */
export function reachOf(target: Node, overlay: Node): Reach {
  const path = pathTo(target);
  if (!target.isShown || !path.every(above => !above.clip || holdsMiddle(above, target)))
    return Reach.OutOfSight;
  if (!holdsMiddle(stage, target)) return Reach.OutOfSight;

  const { x, y } = target.toGlobal({ x: target.width / 2, y: target.height / 2 });
  const { touch } = overlay;
  overlay.touch = 'none';
  const touched = pointer.nodeAt(x, y) as Node | undefined;
  overlay.touch = touch;
  if (!touched) return Reach.Seen;

  const [own, other] = [placeOf(path), placeOf(pathTo(touched))];
  if (other.view === own.view)
    return target.contains(touched) || touched.contains(target) ? Reach.Tappable : Reach.Seen;
  // Below the windows, views lie over each other as a matter of course: a battle takes its taps on a sheet above it.
  return other.layer >= Math.max(own.layer, LayerType.View) ? Reach.OutOfSight : Reach.Seen;
}

/** Scrolls the panels that hold a node as far as it takes to show it. */
export function scrollIntoSight(target: Node): void {
  for (const panel of pathTo(target).filter(above => above instanceof Panel && above !== target) as Panel[]) {
    if (holdsMiddle(panel, target)) continue;
    const { x, y, width, height } = rectIn(panel, target);
    if (panel.axis !== 'vertical') panel.scrollX += x + (width - panel.width) / 2;
    if (panel.axis !== 'horizontal') panel.scrollY += y + (height - panel.height) / 2;
  }
}

/** The node and all above it, innermost first. */
function pathTo(node: Node): Node[] {
  return node.parent ? [node, ...pathTo(node.parent as Node)] : [node];
}

function holdsMiddle(frame: Node, node: Node): boolean {
  const { x, y } = frame.toLocal({ x: node.width / 2, y: node.height / 2 }, node);
  return x >= 0 && y >= 0 && x <= frame.width && y <= frame.height;
}

function placeOf(path: Node[]): { layer: number; view: Node | undefined } {
  const layers = GameLayerScript.shared!.layer;
  const depth = path.indexOf(layers);
  return { layer: layers.children.indexOf(path[depth - 1]), view: path[depth - 2] };
}
