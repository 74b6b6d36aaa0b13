/*
 * Gathers the grounds that windows are built of into one exported array, each entry tying a name
 * or atlas path to SVG that a function draws. Shapes come from the panel and title helpers or are
 * drawn here, and many entries add four edge widths in the order top, right, bottom, left. A
 * picture wanted under several paths is built once as a constant, listed under its own name, and
 * handed as the same object to `alias` for the others.
 */
import {
  gold2,
  gold3,
  gold4,
  gold5,
  ink7,
  ink9,
  jade2,
  jade6,
  paper1,
  paper2,
  paper3,
  paper4,
  shadow,
} from '../pen/colours';
import { linear, linearBetween } from '../pen/paint';
import { line, path, place, rect } from '../pen/svg';
import { alias, type Picture, picture, piece } from '../picture';
import { cutCorners, goldLine } from './ornament';
import { glass, lacquer, pill, row, sheet } from './panel';
import { tag, titleBoard, titleCloud } from './title';

export const about = 'Panels, sheets, rows, tabs, tags, bubbles and bands that windows are built of';

/** Gold hair line that fades toward both ends of a band. */
const bandLine = (width: number) => linearBetween([0, 0], [width, 0], [[gold2, 0], gold2, [gold2, 0]]);

/**
 * The ground is clear at both ends and 0.95 opaque from a quarter to three quarters of its width,
 * which is x 60 to 180 of 240. The side edges of 80 given with it therefore hold the whole fade,
 * and the part between 80 and 160 has one even ground.
 */
const tipBand = (colour = '#0B1B21') =>
  rect(
    0,
    1,
    240,
    44,
    linear(
      [
        [colour, 0],
        [colour, 0.95, 0.25],
        [colour, 0.95, 0.75],
        [colour, 0],
      ],
      'right',
    ),
  ) + line('M0 1H240M0 45H240', bandLine(240), 1.6);

/** The ground of a result, as wide as the screen; it stretches in height. */
function resultBand(name: string, height: number, [edge, middle, far]: [string, string, string]): Picture {
  // The outer lines are 2.4 thick and run 1.2 from the edge, so they end flush with the picture.
  // The foot is reckoned from `height`, which lets one drawing serve bands of 212 and of 32.
  const draw = () =>
    rect(
      0,
      1,
      720,
      height - 2,
      linear(
        [
          [edge, 0.3],
          [middle, 0.98, 0.16],
          [far, 0.98, 0.84],
          [edge, 0.3],
        ],
        'right',
      ),
    ) +
    line(`M0 1.2H720M0 ${height - 1.2}H720`, bandLine(720), 2.4) +
    line(`M60 7H660M60 ${height - 7}H660`, gold3, 1, { strokeOpacity: 0.35 });
  // Edges of 12 at top and foot hold the gold lines at 1.2 and 7, so stretching touches only the
  // plain ground. Keep `height` above 24: a band of 32 leaves 8 to stretch.
  return piece(name, [720, height], draw, [12, 0, 12, 0]);
}
const rewardBand = resultBand('band-reward', 212, ['#173C44', '#1B464E', '#12303A']);

/**
 * Both states fill a picture of the same size and end at y 64, so a change of state does not move
 * the foot. The chosen tab starts at 2 instead of 8 and so stands 6 taller.
 */
function tab(chosen: boolean): string {
  const top = chosen ? 2 : 8;
  // This outline is stroked twice, 4 thick in ink and then 2 thick in gold, which leaves 1 of ink
  // showing on either side. The 2 around it is room for the outer half of the ink.
  const shape = cutCorners(2, top, 56, 64 - top, 9);
  const face = linear(chosen ? [paper1, paper3] : ['#28565D', '#14333B']);
  return (
    path(shape, face, { stroke: ink9, width: 4 }) +
    line(shape, chosen ? gold4 : goldLine(), 2) +
    (chosen ? line(cutCorners(7, 7, 46, 52, 8), gold4, 1.2, { strokeOpacity: 0.6 }) : '')
  );
}

const input = () => path(cutCorners(1, 1, 38, 38, 7), linear([ink9, ink7]), { stroke: gold4, width: 1.6 });

/**
 * The body spans x 10 to 58 and y 2 to 50; the tail leaves its left side between y 16 and 28 and
 * ends at (2, 20). The top edge of 30 and left edge of 22 in `pictures` keep the tail out of the
 * stretched part.
 */
const bubble =
  'M18 2H50A8 8 0 0 0 58 10V42A8 8 0 0 0 50 50H18A8 8 0 0 0 10 42V28L2 20L10 16V10A8 8 0 0 0 18 2Z';
const bubbles = {
  other: () => path(bubble, linear([paper1, paper2]), { stroke: gold5, width: 1.8 }),
  // The mirror turns x into 60 - x, so the tail tip moves from 2 to 58. Its side edges are swapped
  // to match: 22 on the right and 14 on the left.
  own: () =>
    place(60, 0, path(bubble, linear([jade2, '#A9DCC8']), { stroke: jade6, width: 1.8 }), 'scale(-1 1)'),
};

/** Talk over a head: the tail points down from the middle of a short stretch at the left. */
const speech = () =>
  path(
    'M14 2H66A8 8 0 0 0 74 10V40A8 8 0 0 0 66 48H40L32 58L28 48H14A8 8 0 0 0 6 40V10A8 8 0 0 0 14 2Z',
    linear([paper1, paper2]),
    { stroke: gold5, width: 1.8 },
  );

const veil = () => rect(0, 0, 8, 8, shadow, { opacity: 0.62 });

/**
 * This and the constants after it must stand before `pictures`, which lists them and also passes
 * them to `alias`.
 */
const tipPanel = piece('band-tip', [240, 46], () => tipBand(), [0, 80, 0, 80]);
const smallPanel = piece('panel-lacquer-plain', [60, 64], () => lacquer(2, 2, 56, 54), [20, 20, 24, 20]);
/**
 * The shadow lies 3 lower than the row, hence a picture 56 high for a row of 48 and a foot edge of
 * 20 against 16 elsewhere. The inner line's corner ends at 2 + 5 + 8 = 15, just inside the 16.
 */
const paperRow = piece('panel-row', [52, 56], () => row(2, 2, 48, 48, 'plain'), [16, 16, 20, 16]);
const readyRow = piece('panel-row-ready', [52, 56], () => row(2, 2, 48, 48, 'ready'), [16, 16, 20, 16]);
const chosenTab = piece('tab-on', [60, 66], () => tab(true), [20, 20, 20, 20]);
/**
 * The top edge is 24, not 20, because this tab starts 6 lower in its picture.
 */
const otherTab = piece('tab-off', [60, 66], () => tab(false), [24, 20, 20, 20]);
const speechBubble = piece('bubble-speech', [80, 60], speech, [14, 14, 18, 44]);
const mask = piece('mask', [8, 8], veil);

/** Row of a ranking. */
function rankRow(top: string, foot: string, rim: string): string {
  // Same inset and corner as the inner line of `row`, in white instead of gold. The whole box
  // repeats a `row` of 48 by 48 at (2, 2), so the edge widths of the other rows fit here too.
  const inner = line(cutCorners(7, 7, 38, 38, 8), '#FFFFFF', 1.3, { strokeOpacity: 0.5 });
  return (
    path(cutCorners(2, 5, 48, 48, 9), shadow, { opacity: 0.35 }) +
    path(cutCorners(2, 2, 48, 48, 9), linear([top, foot]), { stroke: rim, width: 2 }) +
    inner
  );
}
/** The first three places lie on metal of their own. */
const rankRows = [
  ['#FFF0BE', '#EFC56A', '#9A6A22'],
  ['#F2F6F4', '#BCCBCB', '#64787A'],
  ['#FBE0C2', '#D9A271', '#87532C'],
].map(([top, foot, rim], i) =>
  picture(`atlas/common/p9g_ph${i + 1}.png`, [52, 56], () => rankRow(top!, foot!, rim!), [16, 16, 20, 16]),
);

/** What is the player's own among others: jade, as his words are in the chat. */
const ownRow = picture(
  'atlas/common/p9g_y3.png',
  [52, 56],
  () => rankRow('#E2F3E8', '#B2DCC8', jade6),
  [16, 16, 20, 16],
);

/**
 * Edge widths must clear the corner ornament. In the first entry the frets start at 2 + 13 and are
 * 26 long, ending at 41, within the edge of 44. The window panel has frets only at the top, so 28
 * is enough at its foot while the top needs 50.
 */
export const pictures: Picture[] = [
  piece('panel-lacquer', [120, 124], () => lacquer(2, 2, 116, 114, 14, 'all'), [44, 44, 48, 44]),
  smallPanel,
  piece('panel-window', [132, 136], () => lacquer(2, 2, 128, 126, 18, 'top'), [50, 50, 28, 50]),
  piece('panel-paper', [52, 52], () => sheet(1, 1, 50, 50), [16, 16, 16, 16]),
  paperRow,
  readyRow,
  piece('panel-row-done', [52, 56], () => row(2, 2, 48, 48, 'done'), [16, 16, 20, 16]),
  piece('panel-glass', [48, 48], () => glass(1, 1, 46, 46), [14, 14, 14, 14]),
  piece('panel-input', [40, 40], input, [12, 12, 12, 12]),
  piece('pill', [60, 32], () => pill(1, 1, 58, 30), [0, 20, 0, 20]),
  piece('stripe', [20, 46], () => rect(0, 0, 20, 46, paper4, { opacity: 0.24 })),
  tipPanel,
  rewardBand,
  mask,
  piece('title-plaque', [120, 88], () => titleBoard(60, 42, 108), [0, 36, 0, 36]),
  piece('title-cloud', [96, 42], () => place(8, 10, titleCloud())),
  chosenTab,
  otherTab,
  ...(['ink', 'jade', 'rose', 'red', 'gold'] as const).map(look =>
    piece(`tag-${look}`, [60, 28], () => tag(1.5, 1.5, 57, 25, look), [0, 14, 0, 14]),
  ),
  piece('bubble-other', [60, 52], bubbles.other, [30, 14, 14, 22]),
  piece('bubble-own', [60, 52], bubbles.own, [30, 22, 14, 14]),
  speechBubble,

  alias('atlas/common/p9g_piaozidi.png', tipPanel),
  alias('atlas/login/p9g_l_piaozidi.png', tipPanel),
  alias('atlas/common/p9g_qipao3.png', speechBubble),
  alias('atlas/battle/p9g_qipao5.png', speechBubble),
  alias('atlas/common/p9g_but_1.png', otherTab),
  alias('atlas/common/p9g_but_2.png', chosenTab),
  alias('atlas/login/p9g_l_but1.png', readyRow),
  alias('atlas/login/p9g_l_but2.png', paperRow),
  alias('atlas/common/pic_zhezhao.png', mask),
  alias('atlas/common/p9g_w4.png', paperRow),
  alias('atlas/common/p9g_w16.png', paperRow),
  ownRow,
  ...rankRows,
  alias('atlas/common/p9g_jiangli1.png', rewardBand),
  resultBand('p9g_failbg', 32, ['#2A2E33', '#3A3F45', '#25292E']),
  picture('atlas/common/p9g_wzdi4.png', [240, 46], () => tipBand('#6E4A16'), [0, 80, 0, 80]),
  picture('atlas/common/p9g_wzdi5.png', [240, 46], () => tipBand('#33383D'), [0, 80, 0, 80]),
  alias('atlas/main/p9g_attdi2.png', tipPanel),
  alias('atlas/main/p9g_wanfa.png', smallPanel),
];
