import {
  gold1,
  gold2,
  gold3,
  gold4,
  gold6,
  ink6,
  ink8,
  ink9,
  jade3,
  jade6,
  rose3,
  rose4,
  rose5,
  shadow,
} from '../pen/colours';
import { lettering, textWidth } from '../pen/letters';
import { linear } from '../pen/paint';
import { brushLine, line, path } from '../pen/svg';
import { type Picture, picture } from '../picture';
import { goldLine, plaque } from './ornament';

/** The lacquer board that carries a window's title, centred on (x, y). */
export function titleBoard(x: number, y: number, w: number, h = 74): string {
  const shape = plaque(x - w / 2, y - h / 2, w, h, 18);
  return (
    path(plaque(x - w / 2, y - h / 2 + 5, w, h, 18), shadow, { opacity: 0.45 }) +
    path(shape, linear(['#3A7276', ['#1F4B53', 1, 0.5], '#14333B']), { stroke: ink9, width: 7 }) +
    line(shape, goldLine(), 3.2) +
    line(plaque(x - w / 2 + 8, y - h / 2 + 6, w - 16, h - 12, 16), gold3, 1.2, { strokeOpacity: 0.45 })
  );
}

/** Gold cloud beside a title, tail outward to the right. */
export const titleCloud = () =>
  path(
    'M-6 22C-4 4 10-2 22 4C36-8 56 0 54 14C66 14 72 22 84 22C70 30 52 28 40 28H8C0 28-6 28-6 22Z',
    linear([gold2, gold4]),
    { stroke: ink9, width: 2.5 },
  ) + brushLine('M12 18a8 8 0 1 1 12-6M34 18a9 9 0 1 1 13-7M37 16a4 4 0 1 1 5-4', gold6, 2.2);

/** Brush lettering of titles: white to gold with an ink rim. */
export const brushTitle = (x: number, y: number, text: string, size = 48) =>
  lettering(x, y, text, {
    size,
    face: 'brush',
    gap: size / 6,
    fill: linear(['#FFFFFF', ['#FFF3CF', 1, 0.5], '#F2CB7E']),
    rim: ink9,
    rimWidth: size / 8,
  });

const tagLooks = {
  ink: { fill: [ink6, ink8], rim: gold3 },
  jade: { fill: ['#2A7D72', jade6], rim: jade3 },
  rose: { fill: [rose4, rose5], rim: rose3 },
  red: { fill: ['#F0654A', '#B82618'], rim: gold2 },
  gold: { fill: [gold1, gold3], rim: gold6 },
} as const;
export type TagLook = keyof typeof tagLooks;

/** Small plate for a word or two: level, kind, realm. */
export const tag = (x: number, y: number, w: number, h: number, look: TagLook) =>
  path(plaque(x, y, w, h, 7), linear(tagLooks[look].fill), { stroke: tagLooks[look].rim, width: 1.6 });

/** A tag with its words, as a picture of its own. */
export function tagged(path: string, text: string, look: TagLook = 'ink', size = 18): Picture {
  const [width, height] = [Math.ceil(textWidth(text, size, 'serif')) + 26, size + 10];
  const fill = look === 'gold' ? gold6 : gold1;
  return picture(
    path,
    [width, height],
    () =>
      tag(1.5, 1.5, width - 3, height - 3, look) +
      lettering(width / 2, height / 2 + size * 0.37, text, { size, fill }),
  );
}
