/*
 * Draws the title boards and the realm tags from the game's own tables, so a new row there brings
 * a new picture. A title's rank picks its lacquer and its wings, and the length of its name sets
 * the width of the board. `halfBoard` serves both the picture's size and the drawing, which keeps
 * the two in step.
 */
import titleTables from '@content/table/lineup/title.table';
import playerTables from '@content/table/player.table';
import { scrollCloud } from '../land/cloud';
import { gold2, gold3, ink9, rose4, rose5 } from '../pen/colours';
import { textWidth } from '../pen/letters';
import { linear } from '../pen/paint';
import { line, mirrored, path, place } from '../pen/svg';
import { type Picture, picture } from '../picture';
import { plaque } from '../ui/ornament';
import { type TagLook, tagged, titleCloud } from '../ui/title';
import { words } from '../ui/word';
import { sparkle } from './paint';

export const about = 'Titles that float over a head, and the realm written before a name';

/** Lacquers from the most common title to the proudest. */
const lacquers = [
  ['#2F8C7D', '#17494A'],
  ['#3A78B4', '#1B3866'],
  ['#7E52B4', '#38215E'],
  [rose4, rose5],
];

/** Titles that are won in contest have ids below this. */
const firstBought = 200000;

const LETTER_SIZE = 28;
/** Beside the board, for its wings. */
const WING_ROOM = 48;

/** Four letters leave this much of the board free; a longer name has a wider one. */
const halfBoard = (name: string) => Math.max(136, textWidth(name, LETTER_SIZE, 'brush') + 24) / 2;

function title(name: string, rank: number): string {
  const half = halfBoard(name);
  const board = plaque(-half, -19, 2 * half, 38, 11);
  // The two lower ranks get a scroll cloud, the two upper ones a title cloud with a sparkle. Only
  // one side is drawn here; `mirrored` supplies the other.
  const wing =
    rank < 2
      ? place(half + 14, 2, scrollCloud('#F6F4E4', gold3, 5), 'scale(.26)')
      : place(half, -8, titleCloud(), 'scale(.52)') + sparkle(half + 12, -17, 6);
  const body = path(board, linear(lacquers[rank]!), { stroke: ink9, width: 5 }) + line(board, gold2, 2);
  return place(
    half + WING_ROOM,
    27,
    mirrored(wing) + body + words(0, 0, name, { size: LETTER_SIZE, face: 'brush' }),
  );
}

const titles = titleTables.cfgTitle ?? [];
const realms = playerTables.cfgTitle2 ?? [];
const realmLooks: TagLook[] = ['ink', 'jade', 'rose', 'gold'];

export const pictures: Picture[] = [
  ...titles.map(({ id, name, res }, i) => {
    // Contest titles take the last lacquer. The rest are ranked by their place in the whole table,
    // contest rows included: with 8 rows, row index 5 gives floor(2.5) = 2.
    const rank = id < firstBought ? lacquers.length - 1 : Math.floor((i / titles.length) * lacquers.length);
    // A short name has a half board of 68, so the picture is 2 × (68 + 48) = 232 wide.
    return picture(`texture/icon/chenghao/${res}.png`, [2 * (halfBoard(name) + WING_ROOM), 54], () =>
      title(name, rank),
    );
  }),
  ...realms.map(({ name, res }, i) =>
    tagged(
      `atlas/fuben/${res}.png`,
      name,
      realmLooks[Math.floor((i / realms.length) * realmLooks.length)],
      20,
    ),
  ),
];
