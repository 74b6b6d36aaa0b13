/*
 * Binds five config tables to their row classes and hands each one out whole through a getter,
 * with no lookup by key.
 */
import { CfgContainer } from '../CfgContainer';
import {
  LingXiaoDefine,
  LingXiaoUnitDefine,
  LingxiaoRefineDefine,
  LingxiaoSuitDefine,
  LingxiaoSuitProDefine,
} from '../rows/partSet';

/** The Lingxiao part set. */
export class LingXiaoContainer extends CfgContainer {
  /**
   * The table names have a small x where the fields have a capital one. The string is what `table`
   * receives, so it must not be changed to match the field.
   */
  readonly LingXiaoMap = this.table('cfgLingxiao', LingXiaoDefine);
  readonly getLingXiaoMap = () => this.LingXiaoMap;

  readonly LingXiaoUnitMap = this.table('cfgLingxiaoUnit', LingXiaoUnitDefine);
  readonly getLingXiaoUnitMap = () => this.LingXiaoUnitMap;

  readonly LingXiaoRefineMap = this.table('cfgLingxiaoRefine', LingxiaoRefineDefine);
  readonly getLingXiaoRefineMap = () => this.LingXiaoRefineMap;

  readonly LingXiaoSuitMap = this.table('cfgLingxiaoSuit', LingxiaoSuitDefine);
  readonly getLingXiaoSuitMap = () => this.LingXiaoSuitMap;

  readonly LingXiaoSuitProMap = this.table('cfgLingxiaoSuitPro', LingxiaoSuitProDefine);
  readonly getLingXiaoSuitProMap = () => this.LingXiaoSuitProMap;
}
