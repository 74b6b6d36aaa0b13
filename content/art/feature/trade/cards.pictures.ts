/*
 * Draws one card head for each number from 0 to 6, in that quality's colour.
 */
import { gold3, qualities } from '../../pen/colours';
import { linear } from '../../pen/paint';
import { line, path } from '../../pen/svg';
import { type Picture, piece } from '../../picture';

export const about = 'The heads of item and skill cards: jade for skills, and one for each quality';

const JADE = '#2F8C7D';

/**
 * A number without an entry in qualities gets the jade wash and a gold line instead of failing.
 */
function cardHead(quality: number): Picture {
  const colour = qualities[quality]?.body ?? JADE;
  const wash = linear([
    [colour, 0.38],
    [colour, 0.08],
  ]);
  // The arcs bend inwards, so the upper corners are scooped out.
  const draw = () =>
    path('M13 0H47A13 13 0 0 0 60 13V148H0V13A13 13 0 0 0 13 0Z', wash) +
    line('M0 147H60', qualities[quality]?.onDark ?? gold3, 2);
  return piece(`card-head-${quality}`, [60, 148], draw, [0, 20, 0, 20]);
}

export const pictures: Picture[] = [0, 1, 2, 3, 4, 5, 6].map(cardHead);
