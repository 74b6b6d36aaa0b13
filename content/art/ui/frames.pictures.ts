/*
 * Makes the item cells for qualities 1 to 6, the empty and chosen states, the sockets and the
 * stars. Whole frames come from qualityFrame, and the same cell is also given out as rim and field
 * apart, with equal position and size so that the two line up.
 */
import { gold1, gold3, gold4, gold6 } from '../pen/colours';
import { linear } from '../pen/paint';
import { path } from '../pen/svg';
import { alias, type Picture, picture } from '../picture';
import { emptyCell, qualityField, qualityFrame, qualityRim, selection, socket, starMark } from './frame';
import { cutCorners } from './ornament';

export const about = 'Item cells of every quality, sockets and stars';

const grades = [1, 2, 3, 4, 5, 6];
const cell: [number, number] = [120, 120];

const empty = picture('atlas/common/frame-0.png', cell, () => emptyCell(6, 5, 108));
const frames = grades.map(q =>
  picture(`atlas/common/frame-${q}.png`, cell, () => qualityFrame(6, 6, 108, q)),
);
/**
 * Takes the full 120 of the cell. The main line covers 1.8 to 5.2 and so runs just outside a
 * frame, which starts at 6.
 */
const chosen = picture('atlas/common/frame-select.png', cell, () => selection(120, 14));
const star = picture('atlas/common/star.png', [22, 22], () => starMark(11, 11));

/**
 * The gold plate spans 2 to 110 and the socket over it 8 to 104, leaving a border of 6 all round.
 */
const litSocket = () =>
  path(cutCorners(2, 2, 108, 108, 12), linear([gold1, gold3, gold4]), { stroke: gold6, width: 2 }) +
  socket(8, 8, 96);

export const pictures: Picture[] = [
  empty,
  ...frames,
  chosen,
  picture('atlas/common/socket.png', [100, 104], () => socket(3, 3, 94)),
  picture('atlas/common/socket-on.png', [112, 116], litSocket),
  star,
  picture('atlas/common/star-off.png', [22, 22], () => starMark(11, 11, 1, false)),

  alias('atlas/common/pic_iconbg_0.png', empty),
  ...grades.map(q => picture(`atlas/common/pic_pz${q}a.png`, cell, () => qualityRim(6, 6, 108, q))),
  ...grades.map(q => picture(`atlas/common/pic_pz${q}b.png`, cell, () => qualityField(6, 6, 108, q))),
  alias('atlas/common/pic_select2.png', chosen),
  alias('atlas/common/tb_star1.png', star),
];
