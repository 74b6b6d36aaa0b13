/*
 * Binds the `cfgGroup` table to its row class, with a lookup by key.
 */
import { CfgContainer } from '../CfgContainer';
import { byKey } from '../CfgTable';
import { GroupDefine } from '../rows/battle';

/** Groups of monsters. */
export class MasterContainer extends CfgContainer {
  readonly groupmap = this.table('cfgGroup', GroupDefine);
  readonly getGroupById = byKey(this.groupmap);
}
