import { byName } from '@/core/byName';
import { MainLocId } from '@/core/const/LocationIds';
import type { Area, Node } from '@/engine';
import { windows } from '../windows';

/** A view's script, as far as the guide asks it. */
interface GuideSource {
  getGuideNode(index: number): Node | undefined;
}

export const MISSING_RECT: Readonly<Area> = { x: -200, y: -200, width: 0, height: 0 };

/** The script of one of the three main views, or of the window that is open under this id. */
export function guideSourceOf(locId: number): GuideSource | undefined {
  const root = byName('GameMainScript')?.shared;
  if (locId === MainLocId.MainUILocId) return root?.mainUI;
  if (locId === MainLocId.ControlBarLocId) return root?.controlBar;
  if (locId === MainLocId.MainTitleLocId) return root?.mainTitle;
  const scripts: readonly object[] = windows()?.getLocationView(locId)?.scripts ?? [];
  return scripts.find((script): script is GuideSource => 'getGuideNode' in script);
}

/** The rectangle that a node takes up, in the coordinates of another. */
export function rectIn(space: Node, node: Node): Area {
  const a = space.toLocal({ x: 0, y: 0 }, node);
  const b = space.toLocal({ x: node.width, y: node.height }, node);
  return {
    x: Math.min(a.x, b.x),
    y: Math.min(a.y, b.y),
    width: Math.abs(b.x - a.x),
    height: Math.abs(b.y - a.y),
  };
}
