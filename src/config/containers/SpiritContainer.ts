/*
 * Binds the spirit and grade tables to their row classes, with lookups by key and access to the
 * whole tables. `getGradesOf` builds on the grade lookup to collect the grades of one spirit.
 */
import { CfgContainer } from '../CfgContainer';
import { byKey } from '../CfgTable';
import { SpiritDefine, SpiritGradeDefine } from '../rows/spirit';

/** Spirits and their grades. */
export class SpiritContainer extends CfgContainer {
  readonly spiritMap = this.table('cfgSpirit', SpiritDefine);
  readonly getSpiritMap = () => this.spiritMap;
  readonly getSpiritById = byKey(this.spiritMap);

  readonly spiritGradeMap = this.table('cfgSpiritGrade', SpiritGradeDefine);
  readonly getSpiritGradeMap = () => this.spiritGradeMap;
  readonly getSpititGradeById = byKey(this.spiritGradeMap);
  readonly getSpiritGradeDefine = byKey(this.spiritGradeMap);

  /** From grade 1 up. */
  getGradesOf(spiritId: number): SpiritGradeDefine[] {
    const grades: SpiritGradeDefine[] = [];
    for (;;) {
      // The key joins spirit and grade. For spirit 7 it tries `7-1`, `7-2` and so on; the grades
      // must run without a gap, because the first missing one ends the list.
      const next = this.getSpiritGradeDefine(`${spiritId}-${grades.length + 1}`);
      if (!next) return grades;
      grades.push(next);
    }
  }
}
