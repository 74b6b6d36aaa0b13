/*
 * Joins the city's fixed NPCs, three strolling townsfolk and the capture NPC into one table, and
 * gives the townsfolk their lines as dialogue rows. The rows here hold no positions.
 */
import { lineId } from '@/config/rows/battle';
import { NpcType, PreyNpc } from '@/core/const/adventure/map';
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../defineTables';
import { cityNpcs } from './cityFolk';

/** Those whom the local world lets stroll through the city. */
const TOWNSFOLK = [
  {
    id: 9101,
    name: '铁匠老周',
    avatar: 3004,
    lines: ['好剑须得百炼成！', '炉火正旺，谁来锻刀？', '歇口气，再打三百锤。'],
  },
  {
    id: 9102,
    name: '小铃儿',
    avatar: 2002,
    lines: ['桃花又开啦！', '池里的锦鲤好胖呀。', '我长大也要御剑飞！', '谁见到我的风筝了？'],
  },
  {
    id: 9103,
    name: '云游道人',
    avatar: 2006,
    lines: ['云在青天水在瓶。', '道友印堂发亮，必有奇遇。', '山中方一日，世上已千年。'],
  },
];

/**
 * Each line's id comes from the speaker's id and the line's position, so reordering `lines`
 * changes which id says what. The three speakers give ten rows.
 */
export default defineTables({
  cfgNpc: [
    ...cityNpcs.map(({ row }) => row),
    ...TOWNSFOLK.map(({ id, name, avatar }) => ({ id, type: NpcType.Placed, name, avatar, direction: 1 })),
    {
      id: PreyNpc.Hero,
      type: NpcType.Placed,
      name: '捉妖NPC',
      direction: 1,
      openParam: { loc: LocationIds.Battle.CoreCatchUI },
    },
  ],
  cfgDialogue: TOWNSFOLK.flatMap(({ id, lines }) =>
    lines.map((talk, index) => ({ id: lineId(id, index), talk })),
  ),
});
