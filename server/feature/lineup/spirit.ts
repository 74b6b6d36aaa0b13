/*
 * Unlocks, wears and feeds spirits, and turns them into strength for the line-up. Ownership and
 * the worn spirit live in the wardrobe of looks, while grade and experience live in growths;
 * recordOf joins the two into the record that requests, the card and the power share use. Requests
 * that change a spirit pass through begin first.
 */
import { LINEUP_FACTOR, powerOf } from '@/config/rows/properties';
import { FIRST_SPIRIT, SpiritTask } from '@/core/const/lineup/spirit';
import { RankType } from '@/core/const/social/social';
import { TaskType } from '@/core/const/TaskType';
import { msgSpirit } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { spiritGrade, spiritProperties, spiritSkills } from '@/services/spirit/growth';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { requireFunction } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { feed } from '../../ledger/lineup/feeding';
import { LEAD_UID } from '../../ledger/lineup/lineup';
import { ownLook, showLook, wardrobe } from '../../ledger/lineup/looks';
import { pay } from '../../ledger/pay';
import { addLineupShare, lineupPower, recompute } from '../../ledger/power';
import { did, has } from '../../ledger/progress';
import { cardBoard } from '../../ledger/social/boards';

/**
 * The function that must be open for the role before a spirit can be changed.
 */
const SPIRITS = 2000016;
const PREPARED_GRADES = { 1: 8, 2: 5, 3: 3, 7: 6 };
const UNFED = { level: 1, exp: 0 };

/** Of the spirits that have been fed; `level` is the grade. */
const growths = roleState('spirits', (): Record<number, typeof UNFED> => ({}));

const gains = (role: Role) => awake(role).map(spirit => spiritProperties(role.tables, spirit));

addLineupShare({
  gains,
  skills(role, { heroUid }) {
    const spirit = worn(role);
    // Skills go to the lead alone, while the gains above count for the line-up.
    if (!spirit || heroUid !== LEAD_UID) return undefined;
    // Skills add up with the grade: a spirit at grade 3 lends those listed for grades 1 to 3.
    return spiritSkills(role.tables, spirit.id).flatMap(({ grade, skill }) =>
      grade <= spirit.grade ? skill : [],
    );
  },
  onRecomputed(role) {
    has(role, TaskType.SpiritPower, lineupPower(gains(role)));
    // The leading 0 covers a role with no spirit awake, for which Math.max would return -Infinity.
    has(role, SpiritTask.Grade, Math.max(0, ...awake(role).map(({ grade }) => grade)));
    has(role, SpiritTask.Worn, worn(role) ? 1 : 0);
  },
});

/** Spirits. Each that is awake strengthens the line-up; the worn one follows its owner and lends its skills. */
export default feature({
  requests: [
    answer(msgSpirit.CSSpiritQuery, role => ({
      putonSpiritId: worn(role)?.id,
      spirits: ownedIds(role).map(id => recordOf(role, id)),
    })),

    answer(msgSpirit.CSSpiritActivate, (role, { spiritId }) => {
      begin(role);
      const { unlock } = role.tables.spiritContainer.getSpiritById(spiritId) ?? refuse(ResultCode.NotFound);
      // The first spirit counts as owned from the start, so it can't be bought.
      if (ownedIds(role).includes(spiritId)) refuse(ResultCode.AlreadyClaimed);
      // A spirit without an unlock cost is refused here, before anything is paid.
      pay(role, unlock ?? refuse(ResultCode.ConditionNotMet));
      ownLook(role, 'spirit', spiritId);
      return { spirit: recordOf(role, spiritId) };
    }),

    answer(msgSpirit.CSSpiritPuton, (role, { spiritId }) => {
      begin(role, spiritId);
      showLook(role, 'spirit', spiritId);
      return { putonSpiritId: spiritId };
    }),

    answer(msgSpirit.CSSpiritTakeoff, role => {
      begin(role);
      showLook(role, 'spirit', undefined);
    }),

    answer(msgSpirit.CSSpiritUpgrade, (role, { spiritId, isBuy }) => {
      begin(role, spiritId);
      // The first spirit passes begin without being in the wardrobe. Feeding enters it there, and
      // from then on awake includes it.
      ownLook(role, 'spirit', spiritId);
      // Copies UNFED, since feeding the shared object would change the starting values of other
      // spirits and roles.
      growths(role)[spiritId] ??= { ...UNFED };
      const growth = growths(role)[spiritId];
      const row = spiritGrade(role.tables, spiritId, growth.level)!;
      // A max of 0 marks the last grade, which takes no more experience.
      if (row.max === 0) refuse(ResultCode.AtTheLimit);
      const critRate = feed(role, growth, row, isBuy);
      did(role, TaskType.SpiritUpgrade);
      return { spirit: recordOf(role, spiritId), critRate };
    }),
  ],

  gm: {
    spiritgrade: {
      param: '1 5 0',
      desc: '设定精灵的阶数与经验：精灵ID 阶数 经验（重新登录后显示）',
      run(role, param) {
        const [id, level, exp = 0] = gmNumbers(param, 2);
        const { max } = spiritGrade(role.tables, id, level) ?? refuse(ResultCode.NotFound);
        // Experience must stay below what the grade needs: with a max of 50, 0 to 49 will do. At
        // the last grade max is 0, and only 0 passes.
        if (exp < 0 || exp >= Math.max(max, 1)) refuse(ResultCode.BadRequest);
        ownLook(role, 'spirit', id);
        growths(role)[id] = { level, exp };
        recompute(role);
        return `精灵 ${id} 已是${level}阶`;
      },
    },
  },

  boards: {
    [RankType.SpiritPower]: cardBoard(({ superSpirit }) => LINEUP_FACTOR * (superSpirit?.power ?? 0)),
  },

  // Sorting in place is harmless, as awake builds a new array on each call. With no spirit awake
  // superSpirit is undefined, and the board counts 0.
  card: role => ({ spirit: worn(role), superSpirit: awake(role).sort((a, b) => b.power - a.power)[0] }),

  onPrepare(role, account) {
    if (account !== 'rich') return;
    // Experience grows with the square of the grade, so grade 8 starts with 640.
    for (const [id, level] of Object.entries(PREPARED_GRADES))
      growths(role)[Number(id)] = { level, exp: 10 * level ** 2 };
  },
});

function ownedIds(role: Role): number[] {
  // The set keeps the first spirit from appearing twice once the wardrobe holds it too.
  return [...new Set([FIRST_SPIRIT, ...wardrobe(role, 'spirit').owned])];
}

/** The first spirit is everybody's, but sleeps until it is first worn or fed. */
function awake(role: Role) {
  return wardrobe(role, 'spirit').owned.map(id => recordOf(role, id));
}

function worn(role: Role) {
  const { shown } = wardrobe(role, 'spirit');
  return shown ? recordOf(role, shown) : undefined;
}

function recordOf(role: Role, id: number) {
  // A spirit that was never fed has no entry and counts as grade 1 with no experience.
  const { level: grade, exp } = growths(role)[id] ?? UNFED;
  return { id, grade, exp, power: powerOf(spiritProperties(role.tables, { id, grade, exp })) };
}

/** Of every request that changes a spirit. */
function begin(role: Role, ownedId = FIRST_SPIRIT): void {
  requireFunction(role, SPIRITS);
  // Without an ownedId the check falls back to the first spirit, which everybody owns, so it can't
  // fail.
  if (!ownedIds(role).includes(ownedId)) refuse(ResultCode.NotFound);
  recompute(role);
}
