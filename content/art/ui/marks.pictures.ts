/*
 * Collects the small parts of the controls: bars, slider knob, dots, ticks, arrows, coins and
 * effects of light. Parts that older-style paths also need are kept in constants and aliased at
 * the end of the list. The others are drawn in place, mostly by helpers from the neighbouring
 * modules. Where a sign needs a dark outline, the same stroke is laid twice, the wider one first.
 */
import { gold1, gold2, gold3, gold4, gold5, paper4 } from '../pen/colours';
import { linear, radialAt } from '../pen/paint';
import { brushLine, circle, path, place, rect } from '../pen/svg';
import { alias, type Picture, picture, piece } from '../picture';
import { bar, barTrack } from './bar';
import { checkBox, coins, nextArrow, padlock, redDot, stamp, tick, trendArrow } from './sign';

export const about = 'Bars, sliders, dots, ticks, arrows, coins and light';

const track = piece('bar-track', [48, 22], () => barTrack(1, 1, 46, 20), [0, 14, 0, 14]);
/**
 * Each bar is 44 by 16 against a track picture of 48 by 22, which leaves 2 at the ends and 3 above
 * and below. The order counts, because the alias below takes bars[0] as the jade one.
 */
const bars = (['jade', 'red', 'gold', 'blue'] as const).map(colour =>
  piece(`bar-${colour}`, [44, 16], () => bar(0, 0, 44, 16, colour), [0, 12, 0, 12]),
);

const knob = piece(
  'slider-knob',
  [40, 42],
  () =>
    circle(20, 22, 17, '#050C0F', { opacity: 0.4 }) +
    circle(20, 20, 17, linear([gold1, gold3, gold4]), { stroke: gold5, width: 2 }) +
    circle(20, 20, 11, 'none', { stroke: gold1, width: 1.4 }) +
    path('M20 14L26 20L20 26L14 20Z', gold5),
);

const dot = piece('dot', [28, 28], () => redDot(14, 13, 10));
const lock = piece('lock', [22, 24], () => padlock(4, 3));
const rising = piece('arrow-up', [20, 24], () => trendArrow(true));
const falling = piece('arrow-down', [20, 24], () => trendArrow(false));

/**
 * `x` serves for both coordinates, so the centre must lie on the diagonal of the canvas. A
 * strength of 0.8 falls to 0.4 at 0.45 of the reach and to nothing at its end.
 */
const warmLight = (x: number, reach: number, strength: number) =>
  radialAt(x, x, reach, [
    ['#FFF3C4', strength],
    ['#FFD27A', strength / 2, 0.45],
    ['#FFC964', 0],
  ]);

function rays(): string {
  let data = '';
  for (let i = 0; i < 16; i++) {
    // One corner of a ray, 158 from the centre, which stays 2 inside the canvas. Rays start every
    // 22.5 degrees, and the shift of 0.07 radians to either side makes each about 8 degrees wide.
    const edge = (shift: number) => {
      const angle = (i * Math.PI) / 8 + shift;
      return `${160 + 158 * Math.cos(angle)} ${160 + 158 * Math.sin(angle)}`;
    };
    // Adds a closed triangle from the centre, so that one path with one fill holds the sixteen
    // rays.
    data += `M160 160L${edge(-0.07)}L${edge(0.07)}Z`;
  }
  // The light's reach of 160 passes the rays' length by 2, so they have almost faded out at their
  // tips.
  return path(data, warmLight(160, 160, 0.8));
}

/** A page turned further: the chosen of several dots is gold. */
const pageDot = (chosen: boolean) =>
  circle(10, 10, 7, chosen ? linear([gold1, gold3, gold4]) : '#33565B', {
    stroke: chosen ? gold5 : '#0B171C',
    width: 2,
  });

const dropArrow = () => brushLine('M5 7L13 15L21 7', gold2, 3.4);

/**
 * The left arrow is the right one mirrored: scale(-1 1) turns x negative and the shift by 30
 * brings it back, so 8 becomes 22 and 23 becomes 7. The light tick of 6 over the dark one of 10
 * leaves an outline of 2 on each side; the plus, 6 over 9, leaves 1.5.
 */
export const pictures: Picture[] = [
  track,
  ...bars,
  knob,
  dot,
  piece('check-on', [38, 38], () => checkBox(2, 2, true)),
  piece('check-off', [38, 38], () => checkBox(2, 2, false)),
  lock,
  piece('arrow-next', [50, 24], () => nextArrow(gold4)),
  piece('arrow-drop', [26, 22], dropArrow),
  piece('arrow-left', [30, 40], () => place(30, 0, brushLine('M8 5L23 20L8 35', gold2, 5), 'scale(-1 1)')),
  piece('arrow-right', [30, 40], () => brushLine('M8 5L23 20L8 35', gold2, 5)),
  rising,
  falling,
  piece('stamp', [106, 70], () => stamp(53, 36, '')),
  piece('coin-jade', [30, 32], () => coins.jade(15, 16)),
  piece('coin-gold', [34, 24], () => coins.ingot(17, 12)),
  piece('coin-cash', [28, 28], () => coins.cash(14, 14)),
  piece('scroll-bar', [10, 40], () => rect(2, 0, 6, 40, paper4, { radius: 3, opacity: 0.8 }), [6, 0, 6, 0]),
  piece('fx-glow', [160, 160], () => circle(80, 80, 80, warmLight(80, 80, 0.95))),
  piece('fx-rays', [320, 320], rays),
  piece('fx-spark', [32, 32], () => path('M16 0Q17 15 32 16Q17 17 16 32Q15 17 0 16Q15 15 16 0Z', '#FFF6D8')),

  alias('atlas/common/tb_reddot.png', dot),
  alias('atlas/common/tb_jt2.png', rising),
  alias('atlas/common/tb_jt3.png', falling),
  alias('atlas/common/p9g_jd_3.png', track),
  alias('atlas/common/p9g_jd_4.png', bars[0]!),
  alias('atlas/common/pic_huakuai.png', knob),
  picture(
    'atlas/common/tb_gou.png',
    [40, 34],
    () => tick(7, 6, 25, '#0B171C', 10) + tick(7, 6, 25, '#7FE08F', 6),
  ),
  picture(
    'atlas/common/tb_add.png',
    [48, 48],
    () => brushLine('M24 8V40M8 24H40', '#0B171C', 9) + brushLine('M24 8V40M8 24H40', '#8FD0BE', 6),
  ),
  picture('atlas/pet/tb_p_point1.png', [20, 20], () => pageDot(true)),
  picture('atlas/pet/tb_p_point0.png', [20, 20], () => pageDot(false)),
];
