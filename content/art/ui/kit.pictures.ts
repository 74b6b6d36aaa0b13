/*
 * Draws overlays for pictures and the chests of a reward track. The frame and the shades leave
 * part of their square clear, so that what lies beneath shows through.
 */
import { gold3, gold4, ink7, ink9 } from '../pen/colours';
import { linear } from '../pen/paint';
import { line, path, rect } from '../pen/svg';
import { type Picture, piece } from '../picture';
import { badge, mark, markFills, medal } from './medal';
import { cutCorners } from './ornament';

export const about = 'Frames and shades for pictures, reward chests, and the medal of rules';

/** Its lacquer corners cover those of a square picture. */
function pictureFrame(): string {
  // One outline, stroked twice: 2.4 wide, then 1 wide in another gold for a bright core.
  const opening = cutCorners(1, 1, 58, 58, 12);
  const corners =
    'M0 0H13A12 12 0 0 1 0 13ZM60 0V13A12 12 0 0 1 47 0ZM60 60H47A12 12 0 0 1 60 47ZM0 60V47A12 12 0 0 1 13 60Z';
  return path(corners, ink7) + line(opening, gold4, 2.4) + line(opening, gold3, 1);
}

/**
 * Returns the drawing function itself, as piece() expects. For example, shade(0, 0.88) is clear at
 * the top and nearly solid at the foot.
 */
const shade = (from: number, to: number, way?: 'right') => () =>
  rect(
    0,
    0,
    64,
    64,
    linear(
      [
        [ink9, from],
        [ink9, to],
      ],
      way,
    ),
  );

/**
 * 'open' and 'ready' share a glyph and differ in the medal alone; 'done' also greys the glyph.
 */
const chest = (name: string, glyph: string, look: 'lacquer' | 'feast' | 'grey') =>
  piece(
    `chest-${name}`,
    [64, 66],
    () =>
      medal(32, 31, 29, look) + mark(glyph, 32, 30, 36, look === 'grey' ? { fill: markFills.grey() } : {}),
  );

export const pictures: Picture[] = [
  piece('picture-frame', [60, 60], pictureFrame, [18, 18, 18, 18]),
  piece('shade-left', [64, 64], shade(0.62, 0, 'right')),
  piece('shade-foot', [64, 64], shade(0, 0.88)),
  chest('open', 'locked-chest', 'lacquer'),
  chest('ready', 'locked-chest', 'feast'),
  chest('done', 'open-treasure-chest', 'grey'),
  badge('atlas/common/medal-rules.png', 'open-book'),
];
