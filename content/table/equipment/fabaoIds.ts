import { type ItemRef, MaterialType } from '@/core/const/items';
import { range } from '../amounts';
import type { Form } from '../lineup/heroIds';

export const FABAO_GRADES = range(1, 12);
/** The higher grades come only in orange and red, and lie close together under the last level. */
export const PLAIN_FABAO_GRADES = range(1, 6);

export const fabaoWearLevel = (grade: number) => (grade <= 6 ? 30 * grade : 162 + 3 * grade);

export const fabaoPieceId = (treasure: number, slot: number, grade: number, { qual, star }: Form) =>
  (180 + treasure) * 1000000 + qual * 100000 + star * 10000 + slot * 1000 + fabaoWearLevel(grade);

/** The four starless pieces of a treasure. */
export const fabaoSet = (treasure: number, grade: number, qual: number) =>
  range(1, 4).map(
    (slot): ItemRef => ({
      t: MaterialType.FabaoEquip,
      id: fabaoPieceId(treasure, slot, grade, { qual, star: 0 }),
      n: 1,
    }),
  );

/** The gifts of a grade: a plain piece by chance, an orange one by choice. */
export const fabaoPouch = (grade: number) => 130300000 + grade;
export const fabaoChest = (grade: number) => 130300100 + grade;
