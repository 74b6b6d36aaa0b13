/*
 * Binds seven config tables to their row classes. There is no lookup by key here: each getter
 * hands out its whole table, and the caller picks the rows.
 */
import { CfgContainer } from '../CfgContainer';
import {
  LeiMingDefine,
  LeiMingPartCostDefine,
  LeiMingPartDefine,
  LeiMingRefineDefine,
  LeiMingSuitDefine,
  LeiMingSuitProDefine,
  LeiMingUnitDefine,
} from '../rows/partSet';

/** The Leiming part set. */
export class LeiMingContainer extends CfgContainer {
  readonly LeiMingMap = this.table('cfgLeiMing', LeiMingDefine);
  /**
   * The arrow function keeps `this`, so the getter still works when passed on without its
   * container. The caller gets the table object itself, shared with everyone else who asks.
   */
  readonly getLeiMingMap = () => this.LeiMingMap;

  readonly LeiMingUnitMap = this.table('cfgLeiMingUnit', LeiMingUnitDefine);
  readonly getLeiMingUnitMap = () => this.LeiMingUnitMap;

  readonly LeiMingRefineMap = this.table('cfgLeiMingRefine', LeiMingRefineDefine);
  readonly getLeiMingRefineMap = () => this.LeiMingRefineMap;

  readonly LeiMingSuitMap = this.table('cfgLeiMingSuit', LeiMingSuitDefine);
  readonly getLeiMingSuitMap = () => this.LeiMingSuitMap;

  readonly LeiMingSuitProMap = this.table('cfgLeiMingSuitPro', LeiMingSuitProDefine);
  readonly getLeiMingSuitProMap = () => this.LeiMingSuitProMap;

  readonly LeiMingPartMap = this.table('cfgLeiMingPart', LeiMingPartDefine);
  readonly getLeiMingPartMap = () => this.LeiMingPartMap;

  readonly LeiMingPartCostMap = this.table('cfgLeiMingPartCost', LeiMingPartCostDefine);
  readonly getLeiMingPartCostMap = () => this.LeiMingPartCostMap;
}
