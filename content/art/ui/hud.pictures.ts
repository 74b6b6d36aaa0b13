/*
 * Draws the bars at the head and foot of the main screen, a ring for portraits, and a medal, a
 * seal and two words for use elsewhere. Fills come first and the gold lines are laid over them.
 */
import { gold2, gold3, gold4, ink9 } from '../pen/colours';
import { linear } from '../pen/paint';
import { circle, line, path, rect } from '../pen/svg';
import { type Picture, piece } from '../picture';
import { medal } from './medal';
import { goldRim } from './ornament';
import { seal } from './sign';
import { inks, word } from './word';

export const about = 'Bars and medals of the main screen, and ornaments for any window';

/**
 * The bar is 96 deep on the left and slopes up to 62 between 322 and 340. The last of its four
 * margins, 350, takes in the whole slope.
 */
const headBar = () =>
  path(
    'M0 0H720V62H340L322 96H0Z',
    linear([
      ['#1D4249', 0.96],
      ['#0F242B', 0.96],
    ]),
  ) +
  line('M0 96H322L340 62H720', gold3, 2) +
  line('M0 91H319L337 57H720', gold3, 1, { strokeOpacity: 0.35 });

const footBar = () =>
  rect(0, 0, 720, 140, linear(['#1F474E', ['#132F37', 1, 0.3], ink9])) +
  rect(0, 0, 720, 3, ink9) +
  rect(0, 3, 720, 2.4, linear([gold4, gold2, gold4], 'right')) +
  rect(0, 9, 720, 1, gold3, { opacity: 0.3 });

/**
 * The strokes cover 47.5 to 52.5, 46 to 48 and 44.8 to 46 from the centre; inside that nothing is
 * painted.
 */
const portraitRing = () =>
  circle(56, 55, 50, 'none', { stroke: goldRim(), width: 5 }) +
  circle(56, 55, 47, 'none', { stroke: ink9, width: 2 }) +
  circle(56, 55, 45.4, 'none', { stroke: gold2, strokeOpacity: 0.5, width: 1.2 });

export const pictures: Picture[] = [
  piece('hud-head', [720, 98], headBar, [0, 20, 0, 350]),
  piece('hud-foot', [720, 140], footBar, [14, 20, 4, 20]),
  piece('medal', [72, 74], () => medal(36, 34, 33)),
  piece('portrait-ring', [112, 114], portraitRing),
  piece('seal', [40, 76], () => seal(2, 2, 34, '修真')),
  word('atlas/common/word-power.png', '战力'),
  word('atlas/common/word-crit.png', '暴击', { size: 54, face: 'brush', ink: inks.crit }),
];
