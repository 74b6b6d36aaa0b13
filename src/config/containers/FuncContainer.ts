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

  /** Whether the game has the window that a function's preview names, and lets players into it. */
  hasFunction(funId: number): boolean {
    const { viewId, isWithheld } = this.getFunDesDefine(funId)?.cfgData ?? {};
    return !isWithheld && (viewId === undefined || this.getLocationDefine(viewId) !== undefined);
  }

  /** The previews of the functions that the game has, in their order. */
  getPreviews(): FunDesDefine[] {
    return this.getAllFunDesDefines()
      .filter(row => this.hasFunction(row.cfgData.id))
      .sort((a, b) => a.cfgData.sort - b.cfgData.sort);
  }

  /** By id, or by name when given a text. */
  getLocationDefine(idOrName: Key): LocationDefine | undefined {
    return typeof idOrName === 'number'
      ? this.locationMap.get(idOrName)
      : this.locationMap.first({ name: idOrName });
  }
}
