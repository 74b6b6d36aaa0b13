/*
 * Holds the fabao of each seat with the pieces put on it, and feeds what they give into the role's
 * power and skills. The pieces live in one store per role; a seat's `putonDict` names only their
 * uids, and `setPieces` joins these with the table rows. Properties and skills both start from
 * that list, and after a recompute the results go on to task progress.
 */
import { powerOf } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType, Quality } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgFabao } from '@/generated/messages';
import {
  FABAO_LEVEL,
  isSkillInForce,
  type SetPiece,
  skillStep,
  treasureProperties,
} from '@/services/fabao/fabaoRules';
import type { Role } from '../../kit/Role';
import { lineup, type Seat, seatState } from '../lineup/lineup';
import { addShare } from '../power';
import { has } from '../progress';
import { Pieces } from './Pieces';
import { addSmeltable } from './smelting';
import { type Washed, Washing } from './Washing';

/** Each star adds one. */
const FIRST_LINES = 2;

/** As it travels; the level is 0 until it is activated. */
export const fabaoOf = seatState(
  'fabaos',
  (): { level: number; exp: number; fabaoId?: number; putonDict: Record<number, number> } => ({
    level: 0,
    exp: 0,
    putonDict: {},
  }),
);

export const pieceRow = (role: Role, id: number) => role.tables.materialContainer.getFabaoEqupDefine(id);

export const washing = new Washing({
  rows(role, id) {
    const { qual, grade } = pieceRow(role, id)!.cfgData;
    // The id of a wash row, without its last two digits, tells which pieces it serves: Red of
    // grade 3 gives 203 and so takes ids 20300 to 20399.
    const hundreds = (qual === Quality.Red ? 200 : 100) + grade;
    const all = role.tables.materialContainer.fabaoWashMap.values().map(row => row.cfgData);
    return all.filter(row => Math.floor(row.id / 100) === hundreds);
  },
  // A piece without a wash cost is born without lines; with one, 2 stars make 4 lines.
  lines: (role, id) => (pieceRow(role, id)!.washCost ? FIRST_LINES + pieceRow(role, id)!.star : 0),
  cost: (role, id) => pieceRow(role, id)?.washCost,
  surcharges: GameConst.fabao_wash_cost,
});

export const fabaoEquips = new Pieces<Washed>('fabaoEquips', {
  kind: MaterialType.FabaoEquip,
  fresh: (role, id) => washing.born(role, id),
  push: (role, fabaoequips) => role.push(msgFabao.SCFabaoequipChange, { fabaoequips }),
});

/** Also by a seat whose hero has left. */
export function isWorn(role: Role, uid: number): boolean {
  return lineup(role).some(seat => Object.values(fabaoOf(role, seat).putonDict).includes(uid));
}

/** In slot order. */
export function setPieces(role: Role, seat: Seat): SetPiece[] {
  return Object.values(fabaoOf(role, seat).putonDict).flatMap(uid => {
    // Each uid that is put on must still be in the store: removing a worn piece without clearing
    // its slot would make this throw.
    const { id, wash = [] } = fabaoEquips.get(role, uid)!;
    const define = pieceRow(role, id);
    // A piece whose row has left the table drops out of the set, and its wash lines with it.
    return define ? { define, wash } : [];
  });
}

function propertiesOf(role: Role, seat: Seat) {
  const { level, exp } = fabaoOf(role, seat);
  return treasureProperties(role.tables.materialContainer, setPieces(role, seat), level, exp);
}

addShare({
  seat: propertiesOf,
  skills(role, seat) {
    const pieces = setPieces(role, seat);
    const step = skillStep(role.tables.materialContainer, fabaoOf(role, seat).fabaoId, pieces);
    return step && isSkillInForce(pieces) ? [step] : [];
  },
  onRecomputed(role) {
    const seats = lineup(role);
    // This takes the highest level among the seats, while the power below is summed over them all.
    has(role, FABAO_LEVEL, Math.max(...seats.map(seat => fabaoOf(role, seat).level)));
    has(
      role,
      TaskType.FabaoPower,
      seats.reduce((sum, seat) => sum + powerOf(propertiesOf(role, seat)), 0),
    );
  },
});

addSmeltable(fabaoEquips, isWorn);
