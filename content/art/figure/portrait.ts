import { light } from './drawing/colour';
import { drawn } from './drawing/Pen';
import { ellipse } from './drawing/points';
import type { Figure } from './skeleton/Figure';
import type { Model } from './skeleton/Model';
import { still } from './skeleton/still';

/** Somebody who sits for a portrait. */
export interface Sitting {
  id: number;
  figure: Figure;
  /** Colour of the sky behind a round head. */
  sky: string;
}

/** A square of the figure's own coordinates. */
interface Crop {
  x: number;
  y: number;
  side: number;
}

const faceOf = ({ plan }: Model) => plan.slots.find(({ name }) => name === 'face')!;

/** Only the faces of people are drawn in their place on the body. */
const isPerson = (model: Model) => !faceOf(model).pictures[0].local;

/** People are all cut alike, so that their eyes stand on one line; a beast's crop follows its head. */
function headCrop(model: Model): Crop {
  if (isPerson(model)) return { x: 5, y: -226, side: 146 };
  const face = faceOf(model);
  const { pen, scale = 1 } = face.pictures[0];
  const joint = model.plan.rig[face.bone];
  const side = Math.max(pen.width, pen.height) * scale * 1.12;
  return {
    x: joint.x + (pen.left + pen.width / 2) * scale,
    y: joint.y + (pen.top + pen.height * 0.56) * scale,
    side,
  };
}

function framed(model: Model, { x, y, side }: Crop, size: number): string {
  return `<svg width="${size}" height="${size}" viewBox="${x - side / 2} ${y - side / 2} ${side} ${side}">${still(model)}</svg>`;
}

/** The head on nothing, for the frame of an item's cell. */
export const squareHead = ({ figure }: Sitting, size: number) =>
  `<clipPath id="cell"><rect width="${size}" height="${size}" rx="${size / 10}"/></clipPath>
  <g clip-path="url(#cell)">${framed(figure.front, headCrop(figure.front), size)}</g>`;

/** A drawing as a shadow: anybody, or nobody. */
export const shadowed = (body: string, colour: string) =>
  `<filter id="shadow"><feFlood flood-color="${colour}"/><feComposite in2="SourceAlpha" operator="in"/></filter>
  <g filter="url(#shadow)">${body}</g>`;

/** Head and shoulders of one. */
export const silhouette = (figure: Figure, size: number, colour: string) =>
  shadowed(framed(figure.front, { x: 2, y: -206, side: 196 }, size), colour);

export function roundHead({ figure, sky }: Sitting, size: number): string {
  const middle = size / 2;
  const disc = ellipse(middle, middle, middle);
  const backdrop = drawn(pen =>
    pen.fill(disc, { from: [middle, size * 0.4], radius: size * 0.6, stops: [light(sky, 0.75), sky] }),
  );
  const crop = headCrop(figure.front);
  return `${backdrop.inner('sky')}<clipPath id="disc"><path d="${disc}"/></clipPath>
  <g clip-path="url(#disc)">${framed(figure.front, { ...crop, side: crop.side * 1.06 }, size)}</g>`;
}

/** A person from the waist up, fading out below; a creature whole. */
export function halfFigure({ figure }: Sitting, size: number): string {
  const crop = isPerson(figure.front) ? { x: 5, y: -198, side: 264 } : { x: -8, y: -150, side: 340 };
  const fade = `<linearGradient id="fade" x2="0" y2="1"><stop offset="0.88" stop-color="#fff"/><stop offset="1"/></linearGradient>
  <mask id="waist"><rect width="${size}" height="${size}" fill="url(#fade)"/></mask>`;
  return `${fade}<g mask="url(#waist)">${framed(figure.front, crop, size)}</g>`;
}
