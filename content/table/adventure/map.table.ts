import { AutoMoveMode, MainCityMapID, PLAYER_POINT } from '@/core/const/adventure/map';
import { IMMORTAL_NPC } from '@/core/const/trade/vip';
import { type Cell, cityPlaces, copyRes, fieldPlaces, islandRes, mapRes, towerRes } from '../../map/places';
import { defineTables, type RawRows } from '../defineTables';
import { cityNpcs } from './cityFolk';
import { STORY_MAPS } from './storyChapters';

type Row = RawRows['cfgMap'];
const LANDS = { ...mapRes, ...copyRes, ...towerRes, ...islandRes };

export type Land = keyof typeof LANDS;

/** Those farthest from the square, which is full enough with its people of office and all who cross it. */
const CITY_POINTS = 12;
const MYSTIC_LANDS: Land[] = [
  'marsh',
  'seaPalace',
  'heaven',
  'dreamland',
  'coralPalace',
  'kelpPalace',
  'kingsPalace',
  'skyTerrace',
  'starTerrace',
];

const playerPoints = (cells: Cell[]) => cells.map(cell => ({ t: PLAYER_POINT, ...cell }));

/** A map that a player has alone, unless the row says `synchro`. */
export const field = (id: number, name: string, land: Land, more: Partial<Row> = {}): Row => ({
  id,
  name,
  resId: LANDS[land],
  bgm: MYSTIC_LANDS.includes(land) ? 'mystic.mp3' : 'field.mp3',
  direction: 1,
  click: 1,
  bron: [fieldPlaces.spawn],
  ...more,
});

/** The ground behind a battle. */
export const backdrop: Partial<Row> = { click: 0, cameraPos: fieldPlaces.centre };

/** Where everybody walks the round by themselves. */
const patrolled: Partial<Row> = {
  ai: AutoMoveMode.AllPlayerAutoMove,
  aiMove: fieldPlaces.round,
  randomPlayerPos: 1,
  // In every chapter, as the story can run ahead of the task that leads to him.
  npcs: [{ id: IMMORTAL_NPC, ...fieldPlaces.posts.at(-1)! }],
};

export default defineTables({
  cfgMap: [
    {
      id: MainCityMapID,
      name: '栖云城',
      resId: mapRes.city,
      bgm: 'city.mp3',
      direction: 1,
      synchro: 1,
      click: 1,
      bron: [cityPlaces.spawn],
      npcs: cityNpcs.map(({ row, cell }) => ({ id: row.id, ...cell })),
      grabHero: playerPoints(cityPlaces.strolls.slice(-CITY_POINTS)),
    },
    ...Object.entries(STORY_MAPS).map(([land, { id, name }]) => field(id, name, land as Land, patrolled)),
    field(12001, '枫林野渡', 'maple', {
      synchro: 1,
      pk: 1,
      grabHero: playerPoints([fieldPlaces.centre, ...fieldPlaces.round]),
    }),
  ],
});
