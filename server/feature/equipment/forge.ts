/*
 * Keeps three lists of levels for each seat, one per kind, and lets players, the gm command and
 * account preparation raise them. A list runs by position in CYCLE, not by part id, so code that
 * starts from a part has to translate it first. The calls made while the module loads hook the
 * same state into the part fields, the seat's power and the task totals. Requests pay before a
 * level moves, whereas the gm command and preparation overwrite whole lists and then recompute.
 */
import type { Properties } from '@/config/rows/properties';
import { ForgeDataKey } from '@/core/const/equipment/forge';
import { TaskType } from '@/core/const/TaskType';
import { msgSeat } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import {
  CYCLE,
  capOf,
  FORGE_KINDS,
  stagesOf,
  stepCost,
  stepsOf,
  valuesAtLevel,
} from '@/services/forge/forgeRules';
import { feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { equipRow, wornPiece } from '../../ledger/equipment/equips';
import { requireFunction } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { grant } from '../../ledger/grant';
import { levelOf } from '../../ledger/level';
import { lineup, type Seat, seatState, takenSeats } from '../../ledger/lineup/lineup';
import { addPartFields, answerSeat } from '../../ledger/lineup/seats';
import { payForPress } from '../../ledger/pay';
import { addSeatShare, addShare, recompute } from '../../ledger/power';
import { did, has } from '../../ledger/progress';

const KINDS = Object.values(ForgeDataKey);
const { EquipStreng, EquipRefine, EquipForge } = ForgeDataKey;

/** What tasks count: the parts raised, and the levels of all parts together. */
const TASKS = {
  [EquipStreng]: { deed: TaskType.EquipStrengthen, holding: TaskType.StrengthenLevels },
  [EquipRefine]: { deed: TaskType.EquipRefine, holding: TaskType.RefineLevels },
  [EquipForge]: { deed: TaskType.EquipForge, holding: TaskType.ForgeLevels },
};

/** How far toward its caps a prepared account has come. */
const PREPARED_SHARES = { new: 0, lv30: 0.3, rich: 0.6 };

/** By kind, in the order of the cycle. */
const levels = seatState('forgeLevels', () => ({
  [EquipStreng]: CYCLE.map(() => 0),
  [EquipRefine]: CYCLE.map(() => 0),
  [EquipForge]: CYCLE.map(() => 0),
}));

// The lists know positions only, so the part id is turned into its place in CYCLE before the level
// is read.
addPartFields((role, seat, part) =>
  Object.fromEntries(KINDS.map(kind => [kind, levels(role, seat)[kind][CYCLE.indexOf(part)]])),
);

addSeatShare((role, seat) => KINDS.flatMap(kind => gainsOf(role, seat, kind)));

addShare({
  onRecomputed(role) {
    for (const kind of KINDS) {
      // Joins the lists of one kind from every seat in the lineup. The sum below has no start
      // value, so it needs at least one seat: reduce throws on an empty array.
      const all = lineup(role).flatMap(seat => levels(role, seat)[kind]);
      has(
        role,
        TASKS[kind].holding,
        all.reduce((sum, level) => sum + level),
      );
    }
  },
});

/** Strengthening, refining and forging the parts of a seat. */
export default feature({
  requests: [
    answerSeat(msgSeat.CSSeatEquipStre, (role, seat) => raise(role, seat, EquipStreng)),
    answerSeat(msgSeat.CSSeatEquipRefine, (role, seat) => raise(role, seat, EquipRefine)),
    answerSeat(msgSeat.CSSeatEquipForge, (role, seat) => raise(role, seat, EquipForge)),
  ],

  gm: {
    forge: {
      param: '20 8 5',
      desc: '设定所有上阵部位的强化、精炼、锻造等级（重新登录后显示）',
      run(role, param) {
        const wanted = gmNumbers(param);
        // Level 0 passes outright; a higher level passes only if the step leading to it has a
        // cost. For '20 8 5' the costs looked up are those at 19, 7 and 4. A number left out
        // becomes -1, so it is not mistaken for 0.
        const isLevel = (kind: ForgeDataKey, level = -1) =>
          level === 0 || stepCost(role.tables.forgetContainer, kind, level - 1);
        if (!KINDS.every((kind, index) => isLevel(kind, wanted[index]))) refuse(ResultCode.BadRequest);
        setLevels(role, kind => CYCLE.map(() => wanted[KINDS.indexOf(kind)]));
        return '部位等级已设定';
      },
    },
  },

  onPrepare(role, account) {
    if (account === 'lv30')
      grant(
        role,
        KINDS.map(kind => stepCost(role.tables.forgetContainer, kind, 0)!),
        40,
      );
    // Takes a share of the cap, rounded down, and puts the first three positions one level ahead
    // so that the cycle stands partway. A cap of 45 at share 0.3 gives 13, so the list starts 14,
    // 14, 14 and goes on with 13. At level 0 nothing is added, which keeps a new account at zero.
    setLevels(role, kind => {
      const level = Math.floor(capOf(kind, levelOf(role)) * PREPARED_SHARES[account]);
      return CYCLE.map((_, position) => (level > 0 && position < 3 ? level + 1 : level));
    });
  },
});

/**
 * The possible steps are worked out from the current list and the role's level, and payForPress
 * returns those paid for. Its entries are used as positions in the list, not as part ids. Payment
 * comes first, so a refused one leaves the levels as they were.
 */
function raise(role: Role, seat: Seat, kind: ForgeDataKey): void {
  requireFunction(role, FORGE_KINDS[kind].funId);
  const cycle = levels(role, seat)[kind];
  const parts = payForPress(role, stepsOf(role.tables.forgetContainer, kind, cycle, levelOf(role)));
  for (const part of parts) cycle[part]++;
  did(role, TASKS[kind].deed, parts.length);
}

/** What each part's level adds, and the seat's stage. */
function gainsOf(role: Role, seat: Seat, kind: ForgeDataKey): Properties[] {
  const tables = role.tables.forgetContainer;
  const cycle = levels(role, seat)[kind];
  // The worn piece goes in along with the level, so a change of equipment can change these gains
  // too. The stage is judged on the whole list, and an empty object stands in while none is
  // reached.
  const ofParts = CYCLE.map((part, position) => {
    const piece = equipRow(role, wornPiece(role, seat, part)?.id);
    return valuesAtLevel(tables, kind, { part, piece, level: cycle[position] });
  });
  return [...ofParts, stagesOf(tables, kind, cycle).reached?.cfgData ?? {}];
}

/**
 * Calls cycleOf anew for each seat and kind. It must return a fresh array every time: with a
 * shared one, raise on one seat would also lift the others.
 */
function setLevels(role: Role, cycleOf: (kind: ForgeDataKey) => number[]): void {
  for (const seat of takenSeats(role)) for (const kind of KINDS) levels(role, seat)[kind] = cycleOf(kind);
  recompute(role);
}
