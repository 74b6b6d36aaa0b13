/*
 * Draws narrow strips of colour for the bars and adds two words and two badges. The strips run
 * their gradients from top to bottom and look the same along their whole width, so a strip can be
 * made wider without its pattern showing.
 */
import { gold4, ink9 } from '../pen/colours';
import { linear } from '../pen/paint';
import { rect } from '../pen/svg';
import { type Picture, picture } from '../picture';
import { badge } from '../ui/medal';
import { word } from '../ui/word';

export const about = 'Small parts of the two bars, the finder and the player card';

const main = (name: string) => `atlas/main/${name}.png`;

/** Keeps a bar readable over a bright map; the two values are its strength at the top and at the bottom. */
function shade(name: string, [top, bottom]: [number, number]): Picture {
  // Both stops use the same ink and differ only in strength: [0.8, 0] is dark above and clear
  // below, [0, 0.8] the reverse.
  const fade = () =>
    linear([
      [ink9, top],
      [ink9, bottom],
    ]);
  return picture(main(name), [12, 190], () => rect(0, 0, 12, 190, fade()), [0, 4, 0, 4]);
}

export const pictures: Picture[] = [
  shade('shade', [0.8, 0]),
  shade('shade-low', [0, 0.8]),
  picture(
    main('exp-track'),
    [12, 20],
    () =>
      rect(0, 0, 12, 20, linear(['#16363C', '#2F6468'])) +
      rect(0, 0, 12, 1.5, gold4) +
      rect(0, 18.5, 12, 1.5, gold4),
    [0, 4, 0, 4],
  ),
  picture(
    main('exp-bar'),
    [12, 15],
    () => rect(0, 0, 12, 15, linear(['#A6E6D0', ['#4FB49B', 1, 0.4], '#23806F'])),
    [0, 4, 0, 4],
  ),
  word(main('word-vip'), 'VIP', { size: 21 }),
  word(main('word-exp'), '经验', { size: 22 }),
  badge(main('btn-find'), 'compass'),
  badge(main('btn-rename'), 'quill-ink'),
];
