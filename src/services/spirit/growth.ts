/*
 * Looks up a spirit's grade rows and derives its properties and skills from them, with the tables
 * passed in by the caller.
 */
import type { Containers } from '@/config/Containers';
import { gradeProperties } from '../hero/formulas';

export interface SpiritGrowth {
  id: number;
  grade: number;
  exp: number;
}

type Tables = Pick<Containers, 'spiritContainer'>;

/**
 * Rows are keyed by both numbers: spirit 3 at grade 2 is "3-2".
 */
export function spiritGrade({ spiritContainer }: Tables, id: number, grade: number) {
  return spiritContainer.getSpiritGradeDefine(`${id}-${grade}`);
}

/** What a spirit gives to each seat. */
export function spiritProperties(tables: Tables, { id, grade, exp }: SpiritGrowth) {
  return gradeProperties(each => spiritGrade(tables, id, each), grade, exp);
}

/** Each with the grade that opens it. */
export function spiritSkills({ spiritContainer }: Tables, id: number): { grade: number; skill: number }[] {
  // The grade is the row's position plus one, so the rows must come in grade order from 1. Skills
  // 0, 7, 0, 9 give 7 at grade 2 and 9 at grade 4.
  return spiritContainer
    .getGradesOf(id)
    .flatMap(({ skill }, index) => (skill ? { grade: index + 1, skill } : []));
}
