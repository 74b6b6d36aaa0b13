/*
 * Lists each plate look in each size, then the round buttons. Pictures that are wanted under a
 * second path are held in constants, and alias() is given that same picture instead of a new
 * drawing.
 */
import { alias, type Picture, picture } from '../picture';
import { type ButtonLook, backButton, closeButton, countButton, plate } from './button';

export const about = 'Button plates in three sizes, and the round buttons';

/** l: windows. m: popups and rows. s: beside text. */
const sizes = { l: [120, 84], m: [100, 64], s: [80, 48] } as const;
const looks: ButtonLook[] = ['gold', 'gold-pressed', 'dark', 'dark-pressed', 'grey', 'disabled'];

function plates(size: keyof typeof sizes): Picture[] {
  const [width, height] = sizes[size];
  // Width of the end pieces, wide enough for the cut corner: 30 for l, 26 for m, 23 for s. Two of
  // them must stay narrower than the plate; for s that is 46 of 80.
  const end = Math.ceil(height * 0.21 + 12);
  return looks.map(look =>
    picture(
      `atlas/common/btn-${look}-${size}.png`,
      [width, height + 6],
      () => plate(2, 1, width - 4, height, look),
      [0, end, 0, end],
    ),
  );
}

const middle = plates('m');
/**
 * Found by name, so the order of `looks` may change. The exclamation mark silences the check for a
 * missing entry, so the name must stay in that list.
 */
const gold = middle[looks.indexOf('gold')]!;
const dark = middle[looks.indexOf('dark')]!;
const close = picture('atlas/common/btn-close.png', [58, 60], () => closeButton(29, 28, 26));
const add = picture('atlas/common/btn-add.png', [32, 32], () => countButton(16, 16, 14, 'plus'));
const back = picture('atlas/common/btn-back.png', [72, 74], () => backButton(36, 34, 33));

export const pictures: Picture[] = [
  ...plates('l'),
  ...middle,
  ...plates('s'),
  close,
  add,
  back,
  alias('atlas/common/p9g_but13.png', gold),
  alias('atlas/common/p9g_but_3.png', dark),
  alias('atlas/common/tb_close.png', close),
  alias('atlas/common/tb_add2.png', add),
  picture('atlas/common/wz_jia.png', [48, 48], () => countButton(24, 24, 22, 'plus')),
  picture('atlas/common/wz_jian.png', [48, 48], () => countButton(24, 24, 22, 'minus')),
  alias('atlas/boss/tb_back.png', back),
];
