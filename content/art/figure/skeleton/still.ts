import type { Pen } from '../drawing/Pen';
import { round } from '../drawing/points';
import type { Frame, Rig } from '../movement/Movement';
import type { Model } from './Model';
import { pictureName } from './skeleton';

/** A picture for use among any others: equal ids in it mean equal things. */
export const ownDrawing = (name: string, pen: Pen) => pen.inner(pictureName(name, pen));

/** The transform that puts what is drawn around a bone into its place in the frame. */
function placeOf(bone: string, rig: Rig, frame: Frame): string {
  const { x, y, parent } = rig[bone];
  const pose = frame[bone];
  const from = parent ? rig[parent] : { x: 0, y: 0 };
  const own = `translate(${round(x - from.x + pose.x)} ${round(y - from.y + pose.y)}) rotate(${round(pose.r)}) scale(${round(pose.sx)} ${round(pose.sy)})`;
  return parent ? `${placeOf(parent, rig, frame)} ${own}` : own;
}

/** A model in one frame of an action, as one drawing with its feet at 0 0. */
export function still(model: Model, action = 'stand', frame = 0): string {
  const { slots, rig } = model.plan;
  const pose = model.frames(action)[frame];
  const mood = model.moodAt(action, frame);
  return slots
    .map(slot => {
      const opacity = model.opacityAt(action, frame, slot);
      if (opacity === 0) return '';
      const { name, bone, pictures } = slot;
      const picture = pictures.find(shown => shown.mood === mood) ?? pictures[0];
      const { pen, local, mirrored, scale = 1, about: [x, y] = [0, 0] } = picture;
      const joint = local ? { x: 0, y: 0 } : rig[bone];
      const own = `translate(${x - joint.x} ${y - joint.y}) scale(${mirrored ? -scale : scale} ${scale}) translate(${-x} ${-y})`;
      const seen = opacity < 1 ? ` opacity="${round(opacity)}"` : '';
      return `<g transform="${placeOf(bone, rig, pose)} ${own}"${seen}>${ownDrawing(name, pen)}</g>`;
    })
    .join('');
}
