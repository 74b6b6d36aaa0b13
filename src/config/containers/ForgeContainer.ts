/*
 * Binds the cost and property tables of equipment work and derives a lookup by key from each.
 * Costs and properties of refining and forging sit in separate tables, so one step may need a row
 * from both. The two property tables can also be had whole, and the god cost table can list its
 * ids.
 */
import { CfgContainer } from '../CfgContainer';
import { byKey, idsOf } from '../CfgTable';
import {
  EquipForgeCostDefine,
  EquipForgePropDefine,
  EquipGodCostDefine,
  EquipRefineCostDefine,
  EquipRefinePropDefine,
  EquipStrengCostDefine,
  EquipStrengDefine,
  EquipWashDefine,
  PetEquipJewelDefine,
} from '../rows/equip';

/** Strengthening, refining, forging and washing of equipment. */
export class ForgeContainer extends CfgContainer {
  readonly equipStrengCostMap = this.table('cfgEquipStrengCost', EquipStrengCostDefine);
  readonly getEquipStrengCostById = byKey(this.equipStrengCostMap);

  readonly equipStrengDefineMap = this.table('cfgEquipStreng', EquipStrengDefine);
  readonly getEquipStrengDefineById = byKey(this.equipStrengDefineMap);

  readonly equipRefineCostMap = this.table('cfgEquipRefineCost', EquipRefineCostDefine);
  readonly getEquipRefineCostById = byKey(this.equipRefineCostMap);

  readonly equipRefinePropMap = this.table('cfgEquipRefineProp', EquipRefinePropDefine);
  readonly getEquipRefinePropById = byKey(this.equipRefinePropMap);
  /**
   * Exposes the live table rather than a copy, so callers should treat it as read-only.
   */
  readonly getEquipRefinePropMap = () => this.equipRefinePropMap;

  readonly equipForgeCostMap = this.table('cfgEquipForgeCost', EquipForgeCostDefine);
  readonly getEquipForgeCostById = byKey(this.equipForgeCostMap);

  readonly equipForgePropMap = this.table('cfgEquipForgeProp', EquipForgePropDefine);
  readonly getEquipForgePropById = byKey(this.equipForgePropMap);
  readonly getEquipForgePropMap = () => this.equipForgePropMap;

  readonly equipWashMap = this.table('cfgEquipWash', EquipWashDefine);
  readonly getEquipWashById = byKey(this.equipWashMap);

  readonly equipGodMap = this.table('cfgEquipGodCost', EquipGodCostDefine);
  readonly getEquipGodCostById = byKey(this.equipGodMap);
  /**
   * Despite its name, this lists ids, not cost rows; pass an id to `getEquipGodCostById` to get
   * the row.
   */
  readonly getEquipGodCostList = idsOf(this.equipGodMap);

  /**
   * The row class carries a pet prefix that the table and the accessor lack.
   */
  readonly equipJewelMap = this.table('cfgEquipJewel', PetEquipJewelDefine);
  readonly getEquipJewelById = byKey(this.equipJewelMap);
}
