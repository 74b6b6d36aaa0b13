import { GameConst } from '@/core/const/GameConst';
import { Quality } from '@/core/const/items';
import { LANG } from '@/core/text/LANG';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import type { WashedPiece } from '@/services/equip/WashedPiece';

export const MOST_LINES = 5;

/** What sets the three wash pages apart. */
export interface WashFace {
  /** The texts over the right half: beside a roll, and over the rules that stand there before. */
  titles: { roll: string; rules: string };
  /** The stones added by the number of locks; no more locks are offered than have a price. */
  surcharges: Readonly<Record<number, number>>;
  /** So many lines, all at their top, make a piece perfect. */
  perfectFrom: number;
  washesPerfect: boolean;
  /** A line at its top says so. */
  marksMax: boolean;
  /** Locks stay with the piece's record; else they begin from the saved ones whenever a piece is shown. */
  remembersLocks: boolean;
}

const usual = {
  titles: { roll: 'jingmai.washtitledec1', rules: 'jingmai.washtitledec2' },
  perfectFrom: MOST_LINES,
  washesPerfect: true,
  marksMax: true,
  remembersLocks: true,
};

export const WASH_FACES = {
  seat: { ...usual, surcharges: GameConst.equip_wash_cost },
  treasure: { ...usual, surcharges: GameConst.fabao_wash_cost },
  pet: {
    titles: { roll: 'pet.washTitle', rules: 'pet.washRules' },
    surcharges: GameConst.pet_equip_wash_cost,
    perfectFrom: 1,
    washesPerfect: false,
    marksMax: false,
    remembersLocks: false,
  },
} satisfies Record<string, WashFace>;

export interface RatedLine {
  /** "攻击+120", "生命+1.6%". */
  text: string;
  /** Where the value lies in its own row's range, from 0 to 1: by this, lines of any property compare. */
  place: number;
  grade: number;
  isFine: boolean;
  isMax: boolean;
}

/** A piece's own lines, or those of a roll for it. */
export function rateLines(piece: WashedPiece, lines = piece.wash): RatedLine[] {
  return lines.map(line => {
    const row = piece.washRowOf(line);
    if (!row) return { text: '', place: 0, grade: 0, isFine: false, isMax: false };
    const { prop, min, max, percent = 1 } = row;
    const grade = MaterialUtil.getAttributeQua(line.val, min, max);
    const value = percent > 1 ? `${Math.floor((line.val * 10) / percent) / 10}%` : line.val;
    return {
      text: `${LANG(prop)}+${value}`,
      place: MaterialUtil.getAttributeVaule(line.val, min, max),
      grade,
      isFine: grade >= Quality.Orange,
      isMax: line.val >= max,
    };
  });
}

export function isPerfect(face: WashFace, lines: readonly RatedLine[]): boolean {
  return lines.length >= face.perfectFrom && lines.every(line => line.isMax);
}

/** One line is always rolled. */
export function mostLocks(face: WashFace, lineCount: number): number {
  return Math.min(lineCount, Object.keys(face.surcharges).length) - 1;
}
