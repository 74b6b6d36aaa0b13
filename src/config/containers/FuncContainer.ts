import { CfgContainer } from '../CfgContainer';
import { allOf, byKey } from '../CfgTable';
import type { Key } from '../column';
import { FunDesDefine, FunOpenDefine, LocationDefine } from '../rows/func';

/** Locations and the gates and previews of functions. */
export class FuncContainer extends CfgContainer {
  readonly locationMap = this.table('cfgLocation', LocationDefine);

  readonly funOpenMap = this.table('cfgFunOpen', FunOpenDefine);
  readonly getFunOpenDefine = byKey(this.funOpenMap);
  readonly getAllFunOpenDefines = allOf(this.funOpenMap);

  readonly funDesMap = this.table('cfgFunDes', FunDesDefine);
  readonly getFunDesDefine = byKey(this.funDesMap);
  readonly getAllFunDesDefines = allOf(this.funDesMap);

  /** The level that a function asks for; 0 where it asks for none. */
  getLevelFor(funId: number): number {
    return this.getFunOpenDefine(funId)?.cfgData.condition?.level ?? 0;
  }

  /** Whether a function turns players away, so that it is neither previewed nor announced. */
  isWithheld(funId: number): boolean {
    return this.getFunDesDefine(funId)?.cfgData.isWithheld ?? false;
  }

  /** The previews of the functions that players can have, in their order. */
  getPreviews(): FunDesDefine[] {
    return this.getAllFunDesDefines()
      .filter(row => !this.isWithheld(row.cfgData.id))
      .sort((a, b) => a.cfgData.sort - b.cfgData.sort);
  }

  /** The function that opens a window or a map screen, if it has one. */
  gateOf(locationId: number | undefined): number | undefined {
    return locationId === undefined ? undefined : this.locationMap.get(locationId)?.cfgData.funId;
  }

  /** By id, or by name when given a text. */
  getLocationDefine(idOrName: Key): LocationDefine | undefined {
    return typeof idOrName === 'number'
      ? this.locationMap.get(idOrName)
      : this.locationMap.first({ name: idOrName });
  }
}
