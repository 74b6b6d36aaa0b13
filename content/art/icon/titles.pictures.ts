import titleTables from '@content/table/lineup/title.table';
import playerTables from '@content/table/player.table';
import { scrollCloud } from '../land/cloud';
import { gold2, gold3, ink9, rose4, rose5 } from '../pen/colours';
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

function title(name: string, rank: number): string {
  const board = plaque(-68, -19, 136, 38, 11);
  const wing =
    rank < 2
      ? place(82, 2, scrollCloud('#F6F4E4', gold3, 5), 'scale(.26)')
      : place(68, -8, titleCloud(), 'scale(.52)') + sparkle(80, -17, 6);
  const body = path(board, linear(lacquers[rank]!), { stroke: ink9, width: 5 }) + line(board, gold2, 2);
  return place(116, 27, mirrored(wing) + body + words(0, 0, name, { size: 28, face: 'brush' }));
}

const titles = titleTables.cfgTitle ?? [];
const realms = playerTables.cfgTitle2 ?? [];
const realmLooks: TagLook[] = ['ink', 'jade', 'rose', 'gold'];

export const pictures: Picture[] = [
  ...titles.map(({ id, name, res }, i) => {
    const rank = id < firstBought ? lacquers.length - 1 : Math.floor((i / titles.length) * lacquers.length);
    return picture(`texture/icon/chenghao/${res}.png`, [232, 54], () => title(name, rank));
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
