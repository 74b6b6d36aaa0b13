/*
 * Moves each seat along chains of table rows: one for its vein, and two for every mental art it
 * has learned. The state holds only row ids; gains, skills, ratings and task totals are looked up
 * from them when needed. Paid requests go one row at a time through payStep, while the gm command
 * follows the same chains through after without paying. Preparation sets ids directly and
 * recomputes.
 */
import { powerOf } from '@/config/rows/properties';
import type { ItemRef } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgSeat } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import {
  ART_LEARNED,
  FIRST_VEIN,
  STEPS_A_GRADE,
  VEIN_FUN_ID,
  VEIN_POINTS,
  XINFA_FUN_ID,
} from '@/services/meridian/meridianRules';
import { feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { requireFunction } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { lineup, type Seat, seatState, takenSeats } from '../../ledger/lineup/lineup';
import { addSeatFields, answerSeat } from '../../ledger/lineup/seats';
import { pay } from '../../ledger/pay';
import { addSeatShare, addShare, recompute } from '../../ledger/power';
import { did, has } from '../../ledger/progress';

/**
 * The two ids belong to separate chains and advance independently, each by its own request.
 */
interface Art {
  proId: number;
  skillId: number;
}

/**
 * The vein stays undefined until its first paid step, and arts has an entry only for those
 * activated.
 */
const meridians = seatState('meridians', (): { vein?: number; arts: Record<number, Art> } => ({ arts: {} }));

const veinRow = (role: Role, id: number | undefined) =>
  role.tables.userContainer.getVeinInfoById(id)?.cfgData;
const starRow = (role: Role, art: Art) => role.tables.materialContainer.getXinfaProDefine(art.proId)?.cfgData;
const artsOf = (role: Role, seat: Seat) => Object.values(meridians(role, seat).arts);

addSeatFields((role, seat) => {
  const { vein, arts } = meridians(role, seat);
  // The spread makes a new object, so the power is sent with the art but never stored in the
  // seat's state.
  const rated = Object.entries(arts).map(([id, art]) => [
    id,
    { ...art, power: powerOf(starRow(role, art) ?? {}) },
  ]);
  return { vein, xinfaDict: Object.fromEntries(rated) };
});
// A vein not yet begun has no row, and falling back to an empty list drops it from the gains.
addSeatShare((role, seat) =>
  [veinRow(role, meridians(role, seat).vein), ...artsOf(role, seat).map(art => starRow(role, art))].flatMap(
    row => row ?? [],
  ),
);
addShare({
  skills: (role, seat) => artsOf(role, seat).map(art => art.skillId),
  onRecomputed(role) {
    const rows = lineup(role).flatMap(seat => veinRow(role, meridians(role, seat).vein) ?? []);
    // Counts the full grades below the current one plus the level within it: grade 3, level 4
    // comes to 2 * STEPS_A_GRADE + 4. Seats without a vein were dropped above, and the start value
    // 0 covers a lineup that has none.
    has(
      role,
      VEIN_POINTS,
      rows.reduce((sum, { grade, level }) => sum + (grade - 1) * STEPS_A_GRADE + level, 0),
    );
    const arts = lineup(role).flatMap(seat => artsOf(role, seat));
    has(
      role,
      TaskType.XinfaPower,
      arts.reduce((sum, art) => sum + powerOf(starRow(role, art) ?? {}), 0),
    );
  },
});

/** The vein and the mental arts of each seat. */
export default feature({
  requests: [
    answerSeat(msgSeat.CSSeatVein, (role, seat) => {
      requireFunction(role, VEIN_FUN_ID);
      const state = meridians(role, seat);
      // The first request pays the price on FIRST_VEIN's row and lands on that row, leaving the
      // returned id unused. Later requests pay the price of the row they stand on and move to the
      // next.
      const next = payStep(role, veinRow(role, state.vein ?? FIRST_VEIN));
      state.vein = state.vein ? next : FIRST_VEIN;
    }),

    answerSeat(msgSeat.CSXinfaActivate, (role, seat, { xinfaId }) => {
      requireFunction(role, XINFA_FUN_ID);
      const { arts } = meridians(role, seat);
      const row = role.tables.materialContainer.getXinfaDefine(xinfaId) ?? refuse(ResultCode.NotFound);
      // Activating again would charge a second time and put both ids back to the art's starting
      // rows, so this check has to precede the payment.
      if (arts[xinfaId]) refuse(ResultCode.ConditionNotMet);
      pay(role, [row.unlock]);
      arts[xinfaId] = { proId: row.cfgData.pro, skillId: row.cfgData.skill };
      did(role, ART_LEARNED);
    }),

    answerSeat(msgSeat.CSXinfaProUpgrade, (role, seat, { xinfaId }) => {
      const art = askedArt(role, seat, xinfaId);
      // payStep either returns the next id or refuses, so the art keeps its old row when the step
      // can't be paid for.
      art.proId = payStep(role, starRow(role, art));
    }),

    answerSeat(msgSeat.CSXinfaSkillUpgrade, (role, seat, { xinfaId }) => {
      const art = askedArt(role, seat, xinfaId);
      art.skillId = payStep(role, role.tables.materialContainer.getXinfaSkillDefine(art.skillId)?.cfgData);
    }),
  ],

  gm: {
    meridians: {
      param: '200',
      desc: '把主角的经脉、已激活的心法及其技能各提升若干级（重新登录后显示）',
      run(role, param) {
        const [steps] = gmNumbers(param);
        // Only the first taken seat is changed. A vein not yet begun counts from FIRST_VEIN, so
        // even 0 steps would open it.
        const state = meridians(role, takenSeats(role)[0]);
        const rows = role.tables.materialContainer;
        state.vein = after(steps, state.vein ?? FIRST_VEIN, id => veinRow(role, id));
        for (const art of Object.values(state.arts)) {
          art.proId = after(steps, art.proId, id => rows.getXinfaProDefine(id)?.cfgData);
          art.skillId = after(steps, art.skillId, id => rows.getXinfaSkillDefine(id)?.cfgData);
        }
        recompute(role);
        return '经脉与心法已提升';
      },
    },
  },

  onPrepare(role, account) {
    if (account !== 'rich') return;
    const [lead, ...partners] = takenSeats(role).map(seat => meridians(role, seat));
    // These ids are reached by adding, not by following next, so they must exist in the vein
    // table; without a row a vein adds no gains.
    lead.vein = FIRST_VEIN + 305;
    for (const partner of partners) partner.vein = FIRST_VEIN + 109;
    // The first two arts go to the first seat at different heights: an art with id 2 starts 106
    // rows past its first pro id and 2 past its first skill id.
    for (const {
      cfgData: { id, pro, skill },
    } of role.tables.materialContainer.getXinfaDefines().slice(0, 2))
      lead.arts[id] = { proId: pro + 100 + 3 * id, skillId: skill + id };
    recompute(role);
  },
});

/**
 * Both upgrades come through here, so an art has to be activated on this very seat before it can
 * be raised.
 */
function askedArt(role: Role, seat: Seat, xinfaId: number): Art {
  return meridians(role, seat).arts[xinfaId] ?? refuse(ResultCode.ConditionNotMet);
}

/** The row so many steps on, or the last. */
function after(steps: number, id: number, rowOf: (id: number) => { next?: number } | undefined): number {
  // Recurses once per step and stops early at a row without a next. On a chain 7, 8, 9, five steps
  // from 7 give 9.
  const next = rowOf(id)?.next;
  return next && steps > 0 ? after(steps - 1, next, rowOf) : id;
}

/** Takes the price of leaving a row, and returns the id of the next. */
function payStep(role: Role, row: { next?: number; cost?: ItemRef[] } | undefined): number {
  // A missing row, the end of the chain and a row without a cost all count as the limit, and
  // nothing has been taken by then.
  if (!row?.next || !row.cost) refuse(ResultCode.AtTheLimit);
  pay(role, row.cost);
  return row.next;
}
