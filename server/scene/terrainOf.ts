import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { MapDefine } from '@/config/rows/map';
import { type MapInfo, Terrain } from '@/core/map/Terrain';

const BUILT = join(import.meta.dirname, '../../build/assets');

/** By row, so that tables read anew bring their maps anew. */
const terrains = new WeakMap<MapDefine, Terrain>();

/** From the same file that the client walks by. */
export function terrainOf(map: MapDefine): Terrain {
  if (!terrains.has(map)) {
    const { mask }: MapInfo = JSON.parse(readFileSync(join(BUILT, map.mapJson), 'utf8'));
    terrains.set(map, new Terrain(mask));
  }
  return terrains.get(map)!;
}
