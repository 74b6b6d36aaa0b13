/*
 * Makes still pictures of the god weapons and of one magic treasure by painting their sprites
 * through a filter that takes away colour.
 */
import { type Picture, picture } from '../picture';
import { drawn } from './drawing/Pen';
import { GOD_WEAPONS, MAGIC_TREASURES, type Treasure } from './treasure/treasures';

export const about = 'Treasures that are not yet awake';

const SIDE = 360;

function asleep(path: string, { sprite, colour }: Treasure, saturation: number): Picture {
  return picture(path, [SIDE, SIDE], () => {
    const drawing = drawn(pen => sprite(pen, colour)).inner('treasure');
    const faded = `<filter id="faded"><feColorMatrix type="saturate" values="${saturation}"/></filter>`;
    // The sprite's middle moves to 180 180; at 1.3 the sword's 252 units become about 328 and fit
    // the side of 360.
    return `${faded}<g filter="url(#faded)" transform="translate(${SIDE / 2} ${SIDE / 2}) scale(1.3)">${drawing}</g>`;
  });
}

export const pictures: Picture[] = [
  ...Object.entries(GOD_WEAPONS).map(([name, weapon]) =>
    asleep(`texture/bigImage/${name}.png`, weapon, 0.35),
  ),
  asleep('texture/bigImage/fabao.png', MAGIC_TREASURES.fabao2, 0),
];
