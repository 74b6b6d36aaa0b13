/*
 * Binds five config tables to their row classes and sets a lookup by key beside each. Callers go
 * through the lookup fields, and only `cfgMedicine` can also be listed in full.
 */
import { CfgContainer } from '../CfgContainer';
import { allOf, byKey } from '../CfgTable';
import { ShenbingDefine, ShenbingSkillsDefine, ShenbingUpgradeDefine } from '../rows/godWeapon';
import { MedicineDefine, MedicineNumDefine } from '../rows/user';

/** God weapons and pills. */
export class GrowUpContainer extends CfgContainer {
  readonly shenBingMap = this.table('cfgShenbing', ShenbingDefine);
  /**
   * Must stay below its table: class fields are set from top to bottom, and `byKey` takes the
   * table at that moment.
   */
  readonly getShenbingDefine = byKey(this.shenBingMap);

  readonly shenBingUpGradeMap = this.table('cfgShenbingUpgrade', ShenbingUpgradeDefine);
  readonly getShenbingUpGradeDefine = byKey(this.shenBingUpGradeMap);

  readonly shenBingSkillMap = this.table('cfgShenbingSkills', ShenbingSkillsDefine);
  readonly getShenbingSkillDefine = byKey(this.shenBingSkillMap);

  readonly danyaoMap = this.table('cfgMedicine', MedicineDefine);
  readonly getDanYaoDefine = byKey(this.danyaoMap);
  readonly getAllDanYaoDefines = allOf(this.danyaoMap);

  readonly danyaoNumMap = this.table('cfgMedicineNum', MedicineNumDefine);
  readonly getDanYaoNumDefine = byKey(this.danyaoNumMap);
}
