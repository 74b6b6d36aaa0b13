import type { MapDefine } from '@/config/rows/map';
import { MainCityMapID, PLAYER_POINT } from '@/core/const/adventure/map';
import { type Cell, drawCell, type Mask } from '@/core/map/MapPathUtil';
import { MathUtil } from '@/core/util/MathUtil';

const MOST_DRAWS = 51;

/** Deals out the cells for other players on a map that doesn't take them from the server. */
export class RandomCells {
  #undealt: Cell[] = [];

  constructor(
    private readonly cfgMap: MapDefine,
    private readonly mask: Mask,
  ) {}

  next(): Cell | undefined {
    return this.cfgMap.cfgData.id === MainCityMapID ? this.#nextOfCity() : drawCell(this.mask, MOST_DRAWS);
  }

  /** No point comes twice before all have come once. */
  #nextOfCity(): Cell | undefined {
    if (this.#undealt.length === 0) {
      const points = this.cfgMap.cfgData.grabHero ?? [];
      this.#undealt = points.filter(({ t }) => t === PLAYER_POINT).map(({ x, y }) => ({ x, y }));
    }
    return this.#undealt.splice(MathUtil.randRange_Int(0, this.#undealt.length - 1), 1).at(0);
  }
}
