import { MapTileConst } from '@/core/const/adventure/map';
import { LoadGroup } from '@/core/const/LoadGroup';
import { PoolSign } from '@/core/const/PoolSign';
import { ResPath } from '@/core/const/ResPath';
import { GamePool } from '@/core/GamePool';
import { NodeRecoverUtil } from '@/core/util/NodeRecoverUtil';
import { Image, loader } from '@/engine';

/** A pooled square of a map's ground. Rows and columns count from 1. */
export class MapTile extends Image {
  static create(resId: number, row: number, col: number): MapTile {
    const tile = GamePool.shared.getItemByClass(PoolSign.MapTile, MapTile);
    tile.row = row;
    tile.col = col;
    tile.position.set((col - 1) * MapTileConst.MapTileWidth, (row - 1) * MapTileConst.MapTileHeight);
    tile.group = LoadGroup.Map;
    tile.skin = `${ResPath.MapBase}${resId}/${col}_${row}.jpg`;
    return tile;
  }

  row = 0;
  col = 0;

  recover(): void {
    // A picture that came after the map had closed would be released by nobody.
    loader.cancel(this.skin);
    this.skin = '';
    this.row = 0;
    this.col = 0;
    GamePool.shared.recover(PoolSign.MapTile, NodeRecoverUtil.recoverNode(this));
  }
}
