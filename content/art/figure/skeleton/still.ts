import { round } from '../drawing/points';
import type { Frame, Rig } from '../movement/Movement';
import type { Model } from './Model';

/** The transform that puts what is drawn around a bone into its place in the frame. */
function placeOf(bone: string, rig: Rig, frame: Frame): string {
  const { x, y, parent } = rig[bone];
  const pose = frame[bone];
  const from = parent ? rig[parent] : { x: 0, y: 0 };
  const own = `translate(${round(x - from.x + pose.x)} ${round(y - from.y + pose.y)}) rotate(${round(pose.r)}) scale(${round(pose.sx)} ${round(pose.sy)})`;
  return parent ? `${placeOf(parent, rig, frame)} ${own}` : own;
}

/** A model as it stands, as one drawing with its feet at 0 0. */
export function still(model: Model): string {
  const { slots, rig } = model.plan;
  const [frame] = model.frames('stand');
  const shown = slots.filter(slot => !slot.hidden);
  return shown
    .map(({ name, bone, pictures: [picture] }) => {
      const { pen, local, mirrored, scale = 1, about: [x, y] = [0, 0] } = picture;
      const joint = local ? { x: 0, y: 0 } : rig[bone];
      const own = `translate(${x - joint.x} ${y - joint.y}) scale(${mirrored ? -scale : scale} ${scale}) translate(${-x} ${-y})`;
      return `<g transform="${placeOf(bone, rig, frame)} ${own}">${pen.inner(name)}</g>`;
    })
    .join('');
}
