/*
 * Each row of a small table becomes a card: a sky with a figure in front, cut to a panel with
 * clipped corners. The cards differ in air, figure and seed, and share their size and layout.
 */
import { clip } from '../../pen/paint';
import { clipped, path, place } from '../../pen/svg';
import { type Picture, picture } from '../../picture';
import { actor, mount, pet, player } from '../../place/actors';
import { type Air, type Motif, scenery } from '../../place/scenery';
import { cutCorners } from '../../ui/ornament';

export const about = 'The cards of the three team copies';

/**
 * Used for the field, the clip and the centring, so the three stay in step.
 */
const [WIDTH, HEIGHT] = [212, 300];

const COPIES: [Air, Motif][] = [
  ['dawn', () => actor(mount(6007), { size: 0.62 })],
  ['azure', () => actor(player(1022, { wings: 7011 }), { size: 0.6, does: 'hails' })],
  ['dusk', () => actor(pet(20008), { size: 0.84 })],
];

/**
 * The scenery has its middle at 328, and moving it by 106 - 328 = -222 brings that to the middle
 * of the card. The clip is needed because the scenery would otherwise spill over the cut corners.
 * Seeds 40, 41 and 42 go to the three cards.
 */
export const pictures: Picture[] = COPIES.map(([air, hero], index) =>
  picture(`atlas/teamdungeon/pic_modal${index + 1}.png`, [WIDTH, HEIGHT], () =>
    clipped(
      clip(path(cutCorners(0, 0, WIDTH, HEIGHT, 12), '#000')),
      place(WIDTH / 2 - 328, 0, scenery(air, HEIGHT, 328, 40 + index)) + place(WIDTH / 2, 180, hero()),
    ),
  ),
);
