import { growthGrade } from '@/config/rows/pet';
import { quaColors2 } from '@/core/const/ColorConfig';

/** Item views and the map colour a pet by its growth, not by its kind. */
export class PetUtil {
  /** The grade, from 2 to 6, of a growth rate. */
  static getGrowKey(grow: number): number {
    return growthGrade(grow);
  }

  static getGrowColor(grow: number): string {
    return quaColors2[growthGrade(grow)];
  }
}
