/*
 * Draws the button plates and the round buttons as strings of SVG shapes. A plate takes its
 * colours from a table of looks and is stacked from shadow, edge, face and inner line; the round
 * buttons pile up discs in the same way, from the lowest to the topmost. Order in each sum is
 * therefore order of painting. The functions share no changing state, and callers must leave room
 * below for the shadows, which lie lower than the button.
 */
import { gold1, gold2, gold3, gold4, gold5, gold6, ink8, ink9, shadow } from '../pen/colours';
import { linear } from '../pen/paint';
import { brushLine, circle, d, line, path } from '../pen/svg';
import { goldRim, plaque } from './ornament';

export type ButtonLook = 'gold' | 'gold-pressed' | 'dark' | 'dark-pressed' | 'grey' | 'disabled';

interface PlateLook {
  /** From top to foot. */
  face: [string, string, string, string];
  /**
   * Outline of both the face and the edge beneath it.
   */
  rim: string;
  /**
   * Fine line just inside the face.
   */
  inner: string;
  /**
   * Side of the plate, seen below the face.
   */
  edge: string;
}

const gold: PlateLook = {
  face: ['#FFF6D6', gold2, gold3, '#D29A41'],
  rim: gold5,
  inner: '#FFFBEA',
  edge: '#8A5A20',
};
const dark: PlateLook = {
  face: ['#3A6E72', '#275058', '#1E434B', '#17363D'],
  rim: ink9,
  inner: gold3,
  edge: '#0D1D22',
};
const grey: PlateLook = {
  face: ['#C9CFCB', '#A9B3AF', '#939E9B', '#7F8B89'],
  rim: '#3F4C4D',
  inner: '#E4E9E5',
  edge: '#566263',
};

/** A pressed plate turns its light round. */
const pressed = (look: PlateLook): PlateLook => {
  // The lightest colour is dropped and the rest run from dark to light. For gold the face becomes
  // '#D29A41', gold3, gold3, gold2. The spread makes a new look, so the unpressed one keeps its
  // colours.
  const [, upper, lower, foot] = look.face;
  return { ...look, face: [foot, lower, lower, upper] };
};

const plateLooks: Record<Exclude<ButtonLook, 'disabled'>, PlateLook> = {
  gold,
  'gold-pressed': pressed(gold),
  dark,
  'dark-pressed': pressed(dark),
  grey,
};

/** Button plate with a high edge below; pressed, it sinks into that edge. */
export function plate(x: number, y: number, w: number, h: number, look: ButtonLook): string {
  // Five units of the height are kept for the edge. The shadow still reaches y + h + 3, below the
  // height asked for.
  const height = h - 5;
  const end = height * 0.22;
  // This look is flat and has no entry in plateLooks, so it must return before the lookup.
  if (look === 'disabled') {
    const flat = linear(['#14292F', '#204046']);
    return path(plaque(x, y + 4, w, height, end), flat, { stroke: '#4E6A6B', width: 2, join: 'round' });
  }
  const { face, rim, inner, edge } = plateLooks[look];
  // The edge stays at y + 5 while a pressed face drops by 3, so 2 of the 5 units remain visible.
  const top = look.endsWith('pressed') ? y + 3 : y;
  const metal = linear([face[0], [face[1], 1, 0.28], [face[2], 1, 0.62], face[3]]);
  const outlined = { stroke: rim, width: 2, join: 'round' } as const;
  return (
    path(plaque(x - 1, y + 8, w + 2, height, end), shadow, { opacity: 0.35 }) +
    path(plaque(x, y + 5, w, height, end), edge, outlined) +
    path(plaque(x, top, w, height, end), metal, outlined) +
    line(plaque(x + 6, top + 4, w - 12, height - 8, end * 0.9), inner, 1.4, { strokeOpacity: 0.85 })
  );
}

const roundGold = () => linear([gold1, [gold3, 1, 0.5], gold4]);

/**
 * Two diagonals through x,y, each going `reach` out along both axes. The close button passes 0.34
 * of its radius, so r = 26 gives 8.84.
 */
const cross = (x: number, y: number, reach: number) =>
  d`M${x - reach} ${y - reach}L${x + reach} ${y + reach}M${x + reach} ${y - reach}L${x - reach} ${y + reach}`;

/** Round close button. */
export const closeButton = (x: number, y: number, r: number) =>
  circle(x, y + 3, r + 1, shadow, { opacity: 0.4 }) +
  circle(x, y, r, roundGold(), { stroke: gold5, width: 2 }) +
  circle(x, y, r - 4.5, 'none', { stroke: gold1, width: 1.3 }) +
  line(cross(x, y, r * 0.34), gold6, r * 0.2, { cap: 'round' });

/** Small round button with a plus or a minus. */
export function countButton(x: number, y: number, r: number, sign: 'plus' | 'minus'): string {
  // Minus is the horizontal stroke alone, and plus adds the vertical one. With r = 14 about 16,16
  // they run from 9 to 23.
  const strokes =
    d`M${x - r / 2} ${y}H${x + r / 2}` + (sign === 'plus' ? d`M${x} ${y - r / 2}V${y + r / 2}` : '');
  return circle(x, y, r, roundGold(), { stroke: gold5, width: 1.5 }) + line(strokes, gold6, r * 0.24);
}

/** The one great gold button of the main screen. */
export const greatButton = (x: number, y: number) =>
  circle(x, y + 4, 64, ink9, { opacity: 0.6 }) +
  circle(x, y, 60, goldRim()) +
  circle(x, y, 55.5, ink9) +
  circle(x, y, 54, linear([gold1, [gold2, 1, 0.3], '#D29A41'])) +
  circle(x, y, 48, 'none', { stroke: gold5, strokeOpacity: 0.55, width: 1.4 });

/** Back arrow in a lacquer disc, for maps and full-screen pages. */
export const backButton = (x: number, y: number, r: number) =>
  circle(x, y + 3, r, shadow, { opacity: 0.4 }) +
  circle(x, y, r, goldRim()) +
  circle(x, y, r - 3, ink9) +
  circle(x, y, r - 4, linear(['#3C7A7C', ink8])) +
  brushLine(
    d`M${x + r * 0.42} ${y + r * 0.34}C${x + r * 0.5} ${y - r * 0.2} ${x + r * 0.1} ${y - r * 0.24} ${x - r * 0.4} ${y - r * 0.16}M${x - r * 0.08} ${y - r * 0.5}L${x - r * 0.46} ${y - r * 0.16}L${x - r * 0.08} ${y + r * 0.2}`,
    gold2,
    r * 0.17,
  );
