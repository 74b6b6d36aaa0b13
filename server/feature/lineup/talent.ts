/*
 * Spends talent points on the lead's skill tree and gives them back on a reset. The state holds a
 * level per talent id; learned joins it with the table rows for the skills, the seat power and the
 * reset. Single steps and automatic spending both go through raise, which checks for obstacles,
 * pays and recomputes power.
 */
import type { UserTalentDefine } from '@/config/rows/user';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType, ResourceId } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgHero } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { HeroCode } from '@/services/hero/HeroCode';
import { type TalentObstacle, talentObstacle } from '@/services/hero/talents';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { requireFunction } from '../../ledger/functions';
import { grant, resource } from '../../ledger/grant';
import { levelOf } from '../../ledger/level';
import { LEAD_UID } from '../../ledger/lineup/lineup';
import { countOf, pay } from '../../ledger/pay';
import { addShare, recompute } from '../../ledger/power';
import { did } from '../../ledger/progress';

const TALENTS = 2000011;
/** Talents are skills, whose worth no property tells. */
const POWER_A_LEVEL = 300;
const PREPARED_LEVELS = 18;

/**
 * Typed as a full record, so a new kind of obstacle won't compile until it has a code here.
 */
const REFUSALS: Record<TalentObstacle, number> = {
  top: HeroCode.HERO_MAX_TALENT,
  prerequisite: HeroCode.HERO_PRE_TALENT,
  playerLevel: ResultCode.LevelTooLow,
  points: ResultCode.NotEnoughItems,
};

/** Talent id to its level. */
export const talents = roleState('talents', (): Record<number, number> => ({}));

addShare({
  // Level 1 takes the first entry of skills. A level without an entry adds nothing, and seats
  // other than the lead's get undefined.
  skills: (role, { heroUid }) =>
    heroUid === LEAD_UID ? learned(role).flatMap(({ skills, level }) => skills[level - 1] ?? []) : undefined,
  // Talents at levels 2 and 3 make 5 levels, worth 1500.
  seatPower: (role, { heroUid }) =>
    heroUid === LEAD_UID ? learned(role).reduce((sum, { level }) => sum + level * POWER_A_LEVEL, 0) : 0,
});

/** The skill tree of the player's own character. */
export default feature({
  requests: [
    answer(msgHero.CSHeroTalen, (role, request) => {
      requireFunction(role, TALENTS);
      const asked = role.tables.userContainer.getUserTalentInfo(request.talentId);
      // Leaving out talentId asks for automatic spending, while an id that is sent but unknown is
      // refused. Checking asked alone would confuse the two.
      if (Object.hasOwn(request, 'talentId')) raise(role, asked ?? refuse(HeroCode.HERO_NO_TALENT));
      else if (spendPoints(role) === 0) refuse(HeroCode.HERO_NOTHING_TO_LEARN);
      return { talentDict: talents(role) };
    }),

    answer(msgHero.CSHeroTalenReset, role => {
      const known = learned(role);
      if (known.length === 0) refuse(HeroCode.HERO_NOTHING_LEARNED);
      pay(role, [GameConst.user_talent_reset_cost]);
      for (const { id, cost, level } of known) {
        // Returns the price of each level reached: at level 2 with costs 1, 2 and 3, it gives back
        // 1 and 2. The loop runs over copies made by learned, so deleting levels doesn't disturb
        // it.
        grant(role, cost.slice(0, level).map(points));
        delete talents(role)[id];
      }
      recompute(role);
      return { talentDict: talents(role) };
    }),
  ],

  onPrepare(role, account) {
    if (account === 'rich') spendPoints(role, PREPARED_LEVELS);
  },
});

const points = (n: number) => resource(ResourceId.Talent, n);

function learned(role: Role) {
  const rows = role.tables.userContainer.getAllUserTalentDefines().map(row => row.cfgData);
  return rows.map(row => ({ ...row, level: talents(role)[row.id] ?? 0 })).filter(({ level }) => level > 0);
}

function obstacleOf(role: Role, talent: UserTalentDefine): TalentObstacle | undefined {
  const held = countOf(role, { t: MaterialType.Resource, id: ResourceId.Talent });
  return talentObstacle(talent, { levels: talents(role), playerLevel: levelOf(role), points: held });
}

function priceOf(role: Role, { cfgData: { id, cost } }: UserTalentDefine): number {
  // The present level is the index of the next step's price: level 0 reads the first cost. At the
  // top there is none left, so callers rule out obstacles first.
  return cost[talents(role)[id] ?? 0];
}

function raise(role: Role, talent: UserTalentDefine): void {
  const obstacle = obstacleOf(role, talent);
  if (obstacle) refuse(REFUSALS[obstacle]);
  // Payment has to come before the level rises, because priceOf reads the current level and would
  // otherwise charge for the step after.
  pay(role, [points(priceOf(role, talent))]);
  talents(role)[talent.cfgData.id] = (talents(role)[talent.cfgData.id] ?? 0) + 1;
  did(role, TaskType.SkillUpgrade);
  recompute(role);
}

/** Takes the cheapest step again and again, and returns how many it took. */
function spendPoints(role: Role, most = Number.POSITIVE_INFINITY): number {
  const all = role.tables.userContainer.getAllUserTalentDefines();
  for (let steps = 0; ; steps++) {
    // Filtered anew each round, since a step uses up points and may open talents that depend on
    // it.
    const open = all.filter(talent => !obstacleOf(role, talent));
    if (open.length === 0 || steps >= most) return steps;
    // The sort works on the filtered copy and leaves the table's order alone. Talents at the same
    // price keep that order, so the outcome is predictable.
    raise(role, open.sort((a, b) => priceOf(role, a) - priceOf(role, b))[0]);
  }
}
