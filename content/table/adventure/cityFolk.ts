/** Who stands in the main city: the people of office, and lights that drift over its corners. */

import { NpcType } from '@/core/const/adventure/map';
import { LocationIds } from '@/core/const/LocationIds';
import { SceneEventKey } from '@/core/events/adventure/SceneEventKey';
import { type Cell, cityPlaces } from '../../map/places';
import type { RawRows } from '../defineTables';

/**
 * Taken from the table's own row type, so a change to `cfgNpc` shows up here when types are
 * checked.
 */
type Row = RawRows['cfgNpc'];

/**
 * One entry supplies both the NPC's row and the cell where it stands.
 */
interface Officer {
  id: number;
  name: string;
  /**
   * The label in the path finder, while `name` is the person's own.
   */
  office: string;
  /** Of its three pictures. */
  key: string;
  avatar: number;
  /**
   * Looks up the cell, which also settles the facing: 1 when its x is below that of the spawn,
   * otherwise 2.
   */
  place: keyof typeof cityPlaces.npcs;
  /**
   * Either a window to open by `loc` or a scene event to send by `evt`; only the sect uses an
   * event.
   */
  opens: Row['openParam'];
}

const { Activity, Arena, Call, Market, MaterialCopy, Tower, XuanWuDao } = LocationIds;

/** In the order of the NPC finder. */
// biome-ignore format: a table
const OFFICERS: Officer[] = [
  { id: 104, name: '接引仙子', office: '召唤', key: 'zaohuan', avatar: 3007, place: 'summon', opens: { loc: Call.CallMainView } },
  { id: 14001, name: '老村长', office: '副本', key: 'fuben', avatar: 3002, place: 'copies', opens: { loc: MaterialCopy.CopyMainView } },
  { id: 11001, name: '守山道童', office: '宗门', key: 'zongmen', avatar: 3009, place: 'sect', opens: { evt: SceneEventKey.Sect } },
  { id: 108, name: '镇塔天兵', office: '挑战', key: 'tiaozhan', avatar: 3006, place: 'towers', opens: { loc: Tower.TowerMainView } },
  { id: 107, name: '擂台教头', office: '竞技场', key: 'jjc', avatar: 3010, place: 'arena', opens: { loc: Arena.ArenaMainView } },
  { id: 106, name: '百草药师', office: '活动', key: 'huodong', avatar: 3005, place: 'events', opens: { loc: Activity.DailyActivityView } },
  { id: 13002, name: '渡海渔翁', office: '玄武岛', key: 'xuanwu', avatar: 3008, place: 'island', opens: { loc: XuanWuDao.XuanWuDaoView } },
  { id: 105, name: '钱掌柜', office: '拍卖', key: 'paimai', avatar: 3003, place: 'market', opens: { loc: Market.MarketMainView } },
];

/**
 * The position in `OFFICERS` is added, so the eight take 700101 to 700108. An officer inserted in
 * the middle shifts the ids of all who follow.
 */
const FIRST_RED_DOT = 700101;
/**
 * The townsfolk in the NPC table begin at 9101, so up to 100 scenery cells fit before ids collide.
 */
const FIRST_SCENERY = 9001;
/**
 * An avatar, not an NPC id, although the second scenery row has the same number as its id.
 */
const DRIFTING_LIGHTS = 9002;

/** Down and towards the middle of the city. */
const facingAt = ({ x }: Cell) => (x < cityPlaces.spawn.x ? 1 : 2);

/**
 * Row and cell stay paired because two tables read this list: the NPC table takes the rows, the
 * map table the ids and cells. An NPC added here thus gets both its definition and its place in
 * the city.
 */
export const cityNpcs: { row: Row; cell: Cell }[] = [
  ...OFFICERS.map(({ id, name, office, key, avatar, place, opens }, index) => ({
    cell: cityPlaces.npcs[place],
    row: {
      id,
      type: NpcType.Base,
      name,
      avatar,
      direction: facingAt(cityPlaces.npcs[place]),
      openParam: opens,
      info: { titleRes: `npc_${key}_title`, nameRes: `npc_${key}_name` },
      findPathInfo: { name: office, res: `npc_${key}2`, rid: FIRST_RED_DOT + index },
    },
  })),
  ...cityPlaces.scenery.map((cell, index) => ({
    cell,
    row: { id: FIRST_SCENERY + index, type: NpcType.Effect, avatar: DRIFTING_LIGHTS, direction: 1 },
  })),
];
