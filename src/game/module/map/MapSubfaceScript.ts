import type { MapDefine } from '@/config/rows/map';
import { MapTileConst } from '@/core/const/adventure/map';
import { LoadGroup } from '@/core/const/LoadGroup';
import type { MapInfo } from '@/core/map/Terrain';
import type { Rect } from '@/core/util/MathUtil';
import { Image, Node, node, Script } from '@/engine';
import { MapTile } from './MapTile';

const { MapTileWidth, MapTileHeight } = MapTileConst;

/** The ground: a blurred preview of the whole map, and over it the sharp tiles of the part that is in view. */
export class MapSubfaceScript extends Script {
  smallMapImage = node(Image);
  tileLayer = node(Node);

  /** By column and row: "3_2". */
  readonly tileMap = new Map<string, MapTile>();
  #resId = 0;
  #mapInfo: MapInfo | undefined;
  /** What has come into view since the tiles were last laid. */
  #pendingView: Rect | undefined;

  setParam(cfgMap: MapDefine, mapInfo: MapInfo): void {
    this.#resId = cfgMap.cfgData.resId;
    this.#mapInfo = mapInfo;
    this.node.setSize(mapInfo.width, mapInfo.height);
    this.smallMapImage.setSize(mapInfo.width, mapInfo.height);
    this.smallMapImage.group = LoadGroup.Map;
    this.smallMapImage.skin = cfgMap.smallUrl;
  }

  setRenerView(view: Rect): void {
    this.#pendingView = view;
  }

  override onUpdate(): void {
    const [view, map] = [this.#pendingView, this.#mapInfo];
    if (!view || !map) return;
    this.#pendingView = undefined;
    const cols = tilesAlong(view.x, view.width, map.width, MapTileWidth);
    const rows = tilesAlong(view.y, view.height, map.height, MapTileHeight);

    for (const [key, tile] of this.tileMap) {
      if (cols.includes(tile.col) && rows.includes(tile.row)) continue;
      this.tileMap.delete(key);
      tile.recover();
    }
    for (const col of cols) {
      for (const row of rows) this.#lay(col, row);
    }
  }

  override onDisable(): void {
    for (const tile of this.tileMap.values()) tile.recover();
    this.tileMap.clear();
  }

  #lay(col: number, row: number): void {
    const key = `${col}_${row}`;
    if (this.tileMap.has(key)) return;
    this.tileMap.set(key, this.tileLayer.addChild(MapTile.create(this.#resId, row, col)));
  }
}

/** The columns, or the rows, that a stretch of the map touches. */
function tilesAlong(start: number, length: number, mapLength: number, tileLength: number): number[] {
  const first = Math.max(1, 1 + Math.floor(start / tileLength));
  const last = Math.min(1 + Math.floor((start + length) / tileLength), Math.ceil(mapLength / tileLength));
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}
