/*
 * Draws the pictures that come in numbered series: grades, stars, ranks, discounts, flags and
 * similar marks. `numbered` runs a drawing function over an inclusive range, while lists of names
 * are mapped by position, which is then turned into the number in the file name. Small helpers
 * return SVG text for a single mark, and the list at the end binds them to paths and sizes.
 * Colours of graded words come from the shared table of qualities through `inkOf`.
 */
import { onPaper } from '@/core/const/palette';
import {
  cinnabar,
  gold1,
  gold2,
  gold3,
  gold6,
  ink9,
  mix,
  qualities,
  type Stuff,
  stuffs,
} from '../pen/colours';
import { lettering } from '../pen/letters';
import { linear } from '../pen/paint';
import { circle, line, mirrored, path, place } from '../pen/svg';
import { type Picture, picture } from '../picture';
import { starMark } from '../ui/frame';
import { tagged } from '../ui/title';
import { type Ink, inks, word, words } from '../ui/word';
import { solid } from './paint';

export const about = 'Grades, ranks, VIP marks, discounts and flags: whatever is counted from one up';

/** The pictures for the numbers from one to another. */
const numbered = (from: number, to: number, draw: (number: number) => Picture) =>
  Array.from({ length: to - from + 1 }, (_, i) => draw(from + i));

/** A number below 100 in Chinese letters. */
function numeral(number: number): string {
  // The position of a letter is its value, so 零 has to stay first.
  const digits = '零一二三四五六七八九';
  if (number < 10) return digits[number]!;
  // A leading one is not written before 十, nor a zero after it: 10 gives 十, 12 gives 十二, 20 gives
  // 二十 and 30 gives 三十.
  const [tens, ones] = [Math.floor(number / 10), number % 10];
  return `${tens > 1 ? digits[tens] : ''}十${ones ? digits[ones] : ''}`;
}

function inkOf(quality: number): Ink {
  // Callers here pass 1 to 6; a quality that the table lacks would throw at this destructuring.
  const { light, onDark, body, shade } = qualities[quality]!;
  return { fill: [light, onDark, body], rim: mix(shade, ink9, 0.7) };
}

const metal = (stuff: Stuff) => linear(stuffs[stuff]);

/** A place in a ranking: a medal on ribbons. */
function rankMedal(rank: number): string {
  // Ranks 1 to 3 take gold, steel and bronze; rank 4 runs past the list and falls back to jade.
  const stuff = (['gold', 'steel', 'bronze'] as const)[rank - 1] ?? 'jade';
  // Later pieces paint over earlier ones, so the disc hides the upper ends of the ribbons and the
  // number comes last.
  return (
    place(
      32,
      0,
      mirrored(path('M2 40L12 68L17 59L27 61L17 34Z', cinnabar, { stroke: ink9, width: 2, join: 'round' })),
    ) +
    circle(32, 29, 26, metal(stuff), { stroke: ink9, width: 2.5 }) +
    circle(32, 29, 20, 'none', { stroke: stuffs[stuff][2], width: 1.5 }) +
    lettering(32, 41, String(rank), { size: 33, fill: mix(stuffs[stuff][2], ink9, 0.55) })
  );
}

const flagCloths = ['#B9402E', '#2F6FA8', '#2A7D72', '#6E459C'];

function flag(number: number): string {
  // Takes flags 1 to 4, one cloth for each; a fifth flag needs a fifth colour first.
  const cloth = flagCloths[number - 1]!;
  // Drawn for a box of 96 by 120. The pole follows the cloth to cover its upper edge, and its
  // narrower light stroke over the dark one leaves a dark border. The last line is a circle of
  // radius 26 around (48, 53), made of two half arcs.
  return (
    path('M12 10H84V96L48 116L12 96Z', linear([mix(cloth, '#FFFFFF', 0.15), mix(cloth, ink9, 0.35)]), {
      stroke: ink9,
      width: 3,
    }) +
    line('M18 12V92L48 109L78 92V12', gold3, 2) +
    line('M5 9H91', gold6, 9, { cap: 'round' }) +
    line('M5 9H91', gold2, 5, { cap: 'round' }) +
    line('M22 53a26 26 0 1 0 52 0a26 26 0 1 0-52 0', gold2, 1.6)
  );
}

/** The six kinds of pattern, by the number of their picture. */
const runeStuffs: Stuff[] = ['ruby', 'amethyst', 'sapphire', 'gold', 'leaf', 'water'];
/**
 * Letters pair with `runeStuffs` by position, so both lists must keep the same length and order.
 */
const runeLetters = '乾离坤艮震坎';

/**
 * The hexagon is 44 units high around the origin and scaled by `size / 48`: at size 36 it is 33
 * high, which leaves room for its stroke. `slice(1)` drops the lightest tone of the stuff from the
 * gradient.
 */
const runeSeal = (size: number, stuff: Stuff, letter: string) =>
  place(
    size / 2,
    size / 2,
    path('M0-22L19-11V11L0 22L-19 11V-11Z', linear(stuffs[stuff].slice(1)), {
      stroke: ink9,
      width: 2.5,
      join: 'round',
    }) + words(0, 0, letter, { size: 21 }),
    `scale(${size / 48})`,
  );

/**
 * The number is the share of the price still to pay: 3折 means three tenths, or 70% off.
 */
const discount = (tenths: number) =>
  path('M2 2H54V40L28 54L2 40Z', linear(['#F0654A', '#B82618']), { stroke: gold2, width: 2 }) +
  lettering(28, 31, `${tenths}折`, { size: 24, fill: gold1 });

/**
 * A count of zero leaves the star bare.
 */
const star = (count: number) =>
  starMark(20, 21, 1.9) + (count > 0 ? lettering(20, 28, String(count), { size: 17, fill: gold6 }) : '');

/**
 * Coloured from quality 2 for N up to 6 for UR.
 */
const rarities = ['N', 'R', 'SR', 'SSR', 'UR'];
const growths = ['平庸', '普通', '优秀', '杰出', '卓越', '完美'];
const beastKinds = ['神兽', '变异神兽', '灵兽', '变异灵兽', '变异'];
/**
 * File numbers start at 0 here, unlike the other name lists; the last two jobs get the rose tag.
 */
const jobs = ['成员', '精英', '长老', '副门主', '门主'];

/**
 * Some numbers are shifted on the way. `tb_star1` is the bare star and `tb_star8` shows 7, while
 * `tb_star9` is a small star without a number. Of the letters 天地玄黄 the first has quality 6 and the
 * last quality 3, and each is drawn twice: suffix 0 in ash, suffix 1 in colour. The words on
 * `wz_biaoche` 1 to 5 take paper colours 2 to 6. The flags under `juezhanls` are the same drawings
 * at half size.
 */
export const pictures: Picture[] = [
  ...numbered(0, 30, n =>
    word(`atlas/general/wz_jie${n}.png`, `${numeral(n)}阶`, { size: 34, face: 'brush' }),
  ),
  ...numbered(1, 13, n => tagged(`atlas/general/wz_yijie${n}.png`, `${numeral(n)}阶`)),
  ...numbered(1, 13, n =>
    word(`atlas/general/wz_yizhuan_${n}.png`, `${numeral(n)}转`, { size: 54, face: 'brush' }),
  ),
  ...rarities.flatMap((text, i) =>
    ['n', 'pz'].map(kind => word(`atlas/general/tb_${kind}${i + 1}.png`, text, { ink: inkOf(i + 2) })),
  ),
  ...growths.map((text, i) => word(`atlas/pet/pic_cjl${i + 1}.png`, text, { ink: inkOf(i + 1) })),
  ...beastKinds.map((text, i) => tagged(`atlas/pet/wz_p_shensou${i + 1}.png`, text, i < 2 ? 'rose' : 'jade')),
  ...jobs.map((text, i) => tagged(`atlas/zongmen/wz_member${i}.png`, text, i > 2 ? 'rose' : 'jade')),
  ...['tian', 'di', 'xuan', 'huang'].flatMap((name, i) =>
    [inks.ash, inkOf(6 - i)].map((ink, lit) =>
      word(`atlas/general2/wz_${name}${lit}.png`, '天地玄黄'[i]!, { size: 34, face: 'brush', ink }),
    ),
  ),
  ...numbered(1, 8, n => picture(`atlas/general/tb_star${n}.png`, [40, 40], () => star(n - 1))),
  picture('atlas/general/tb_star9.png', [22, 22], () => starMark(11, 11)),
  ...runeStuffs.flatMap((stuff, i) => [
    picture(`atlas/general/tb_zw${i + 1}.png`, [36, 36], () => runeSeal(36, stuff, runeLetters[i]!)),
    picture(`atlas/general/tb_zwb${i + 1}.png`, [64, 64], () => runeSeal(64, stuff, runeLetters[i]!)),
  ]),
  picture('atlas/general/tb_zwall.png', [64, 64], () => runeSeal(64, 'ink', '全')),
  ...numbered(1, 12, n => word(`atlas/vip/wz_vip${n}.png`, `VIP${n}`, { size: 44, ink: inks.gold })),
  ...numbered(0, 12, n => word(`atlas/vip/wz_v${n}.png`, `VIP${n}专属特权`, { size: 30, ink: inks.gold })),
  ...numbered(1, 9, n => picture(`atlas/mall/pic_zk${n}.png`, [56, 56], () => discount(n))),
  ...numbered(1, 4, n => picture(`atlas/jjc/tb_rank${n}.png`, [64, 70], () => rankMedal(n))),
  picture('atlas/jjc/tb_rank5.png', [64, 64], () =>
    solid({ glyph: 'laurel-crown', stuff: 'gold' }, 32, 31, 56),
  ),
  ...numbered(1, 8, n => word(`atlas/jjc/tb_wd_num${n}.png`, String(n), { size: 34, ink: inks.gold })),
  ...numbered(1, 10, n => tagged(`atlas/activity/bq_day${n}.png`, `第${numeral(n)}天`, 'rose')),
  ...numbered(1, 4, n => picture(`atlas/zongmen/pic_qizhi${n}.png`, [96, 120], () => flag(n))),
  ...numbered(1, 4, n =>
    picture(`atlas/juezhanls/tb_zmq${n}.png`, [48, 60], () => place(0, 0, flag(n), 'scale(.5)')),
  ),
  ...numbered(1, 5, n =>
    picture(`atlas/zongmen/wz_biaoche${n}.png`, [130, 36], () =>
      lettering(65, 28, `${numeral(n)}星镖车`, { size: 26, fill: onPaper.quality[n + 1]! }),
    ),
  ),
];
