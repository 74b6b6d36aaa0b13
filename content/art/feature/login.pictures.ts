/*
 * Builds the login pictures as vector strings, each entry pairing a path and a size with a
 * function that returns the drawing.
 */
import { cinnabar, gold1, gold2 } from '../pen/colours';
import { lettering } from '../pen/letters';
import { circle, line, path } from '../pen/svg';
import { type Picture, picture } from '../picture';
import { medal } from '../ui/medal';

export const about = 'The login screens: words for the state of a server, the heads of role creation';

const stateWord = (name: string, word: string, fill: string) =>
  picture(`atlas/login/word-${name}.png`, [50, 30], () => lettering(25, 23, word, { size: 22, fill }));

const recommended = () =>
  path('M0 0H52V24L26 32L0 24Z', cinnabar) + lettering(26, 20, '推荐', { size: 18, fill: '#FFF6E4' });

/**
 * Both rings are filled with 'none', so the middle stays open and fits over the head plate, whose
 * medal shares the centre 66,66 and the radius 57. The outer ring reaches 62 + 3.5 = 65.5, just
 * inside the half width of 66.
 */
const chosenRing = () =>
  circle(66, 66, 62, 'none', { stroke: gold2, strokeOpacity: 0.45, width: 7 }) +
  circle(66, 66, 57, 'none', { stroke: gold1, width: 6 }) +
  circle(110, 24, 17, cinnabar, { stroke: gold1, width: 3 }) +
  line('M101 24l7 7l11-13', gold1, 4);

export const pictures: Picture[] = [
  stateWord('closed', '维护', '#A9C4BC'),
  stateWord('hot', '火爆', '#FF8A70'),
  stateWord('smooth', '流畅', '#7FE08F'),
  picture('atlas/login/seal-recommended.png', [52, 32], recommended),
  picture('atlas/login/head-plate.png', [132, 132], () => medal(66, 66, 57, 'grey')),
  picture('atlas/login/head-chosen.png', [132, 132], chosenRing),
];
