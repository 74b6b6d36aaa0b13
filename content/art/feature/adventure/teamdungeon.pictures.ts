import { solid } from '../../icon/paint';
import type { Stuff } from '../../pen/colours';
import { clip } from '../../pen/paint';
import { clipped, path, place } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { type Air, scenery } from '../../place/scenery';
import { cutCorners } from '../../ui/ornament';

export const about = 'The cards of the three team copies';

const [WIDTH, HEIGHT] = [212, 300];

const COPIES: [air: Air, glyph: string, stuff: Stuff][] = [
  ['dawn', 'horse-head', 'gold'],
  ['azure', 'feathered-wing', 'water'],
  ['dusk', 'fox-head', 'fire'],
];

export const pictures: Picture[] = COPIES.map(([air, glyph, stuff], index) =>
  picture(`atlas/teamdungeon/pic_modal${index + 1}.png`, [WIDTH, HEIGHT], () =>
    clipped(
      clip(path(cutCorners(0, 0, WIDTH, HEIGHT, 12), '#000')),
      place(WIDTH / 2 - 328, 0, scenery(air, HEIGHT, 328, 40 + index)) +
        solid({ glyph, stuff }, WIDTH / 2, 116, 124),
    ),
  ),
);
