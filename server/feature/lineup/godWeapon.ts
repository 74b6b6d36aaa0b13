/*
 * Keeps the level, experience and skills of each god weapon and turns them into strength for the
 * lineup. Requests find their weapon through `askedWeapon`, change it in the `weapons` state and
 * answer with a record that includes its power. The share registered with `addLineupShare` reads
 * the same state: level rows give properties, learned skills go to the lead alone. Levels come
 * from fodder items, skills from a cost and a sufficient weapon level.
 */
import { powerOf } from '@/config/rows/properties';
import { TaskType } from '@/core/const/TaskType';
import { msgShenbing } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { godWeaponRows } from '@/services/godweapon/rules';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { requireFunction } from '../../ledger/functions';
import { gmNumbers } from '../../ledger/gmNumbers';
import { LEAD_UID } from '../../ledger/lineup/lineup';
import { countOf, pay } from '../../ledger/pay';
import { addLineupShare, lineupPower, recompute } from '../../ledger/power';
import { has } from '../../ledger/progress';

const GOD_WEAPONS = 2000018;
/**
 * Matched to the weapons by position in the table's order; a weapon without an entry stays at
 * level 0.
 */
const PREPARED: Partial<Weapon>[] = [
  { level: 52, exp: 480, skillLevelDict: { 1: 5, 2: 3, 3: 1 } },
  { level: 18, exp: 900, skillLevelDict: { 1: 1 } },
];

interface Weapon {
  id: number;
  level: number;
  /**
   * Experience within the current level, not a total: `feed` subtracts the level's need at each
   * rise.
   */
  exp: number;
  /**
   * Level by skill place. A place that was never taught has no key and counts as level 0.
   */
  skillLevelDict: Record<number, number>;
}

const weapons = roleState('godWeapons', (role): Weapon[] =>
  role.tables.growUpContainer.shenBingMap
    .values()
    .map(({ cfgData: { id } }) => ({ id, level: 0, exp: 0, skillLevelDict: {} })),
);

const gains = (role: Role) => weapons(role).map(weapon => levelRow(role, weapon));

addLineupShare({
  gains,
  skills: (role, { heroUid }) =>
    heroUid === LEAD_UID ? weapons(role).flatMap(weapon => skillsOf(role, weapon)) : undefined,
  onRecomputed: role => has(role, TaskType.GodWeaponPower, lineupPower(gains(role))),
});

/** The three god weapons: fed level by level, and taught their skills. */
export default feature({
  requests: [
    answer(msgShenbing.CSShenbingQuery, role => ({
      shenbings: weapons(role).map(weapon => recordOf(role, weapon)),
    })),

    answer(msgShenbing.CSShenbingUpgrade, (role, { shenbingId, firstItemId }) => {
      const weapon = askedWeapon(role, shenbingId);
      feed(role, weapon, firstItemId);
      return { shenbing: recordOf(role, weapon) };
    }),

    answer(msgShenbing.CSShenbingSkillUpgrade, (role, { shenbingId, skillPlace }) => {
      const weapon = askedWeapon(role, shenbingId);
      // Asks for the row of the next level. If even level 1 has no row, the place doesn't exist;
      // if a higher one has none, the skill is at its limit.
      const level = (weapon.skillLevelDict[skillPlace] ?? 0) + 1;
      const { unlock, cost } =
        godWeaponRows(role.tables, weapon.id).skill(skillPlace, level) ??
        refuse(level > 1 ? ResultCode.AtTheLimit : ResultCode.NotFound);
      // Measured against the weapon's own level, not the player's.
      if (weapon.level < unlock) refuse(ResultCode.LevelTooLow);
      pay(role, cost);
      weapon.skillLevelDict[skillPlace] = level;
      return { shenbing: recordOf(role, weapon) };
    }),
  ],

  gm: {
    godweapon: {
      param: '1 10',
      desc: '设定神兵的等级：神兵ID 等级（重新登录后显示）',
      run(role, param) {
        const [id, level] = gmNumbers(param, 2);
        // Checked before the state is touched, because `levelRow` relies on each stored level
        // having a row.
        if (!godWeaponRows(role.tables, id).level(level)) refuse(ResultCode.NotFound);
        Object.assign(weapons(role).find(weapon => weapon.id === id)!, { level, exp: 0 });
        recompute(role);
        return `神兵 ${id} 已是${level}级`;
      },
    },
  },

  onPrepare(role, account) {
    if (account !== 'rich') return;
    // Each role needs its own copy: `skillLevelDict` is changed in place when a skill is taught,
    // and a shared one would carry that over to other roles and to the constant.
    for (const [index, growth] of PREPARED.entries())
      Object.assign(weapons(role)[index], structuredClone(growth));
  },
});

function askedWeapon(role: Role, id: number): Weapon {
  requireFunction(role, GOD_WEAPONS);
  recompute(role);
  return weapons(role).find(weapon => weapon.id === id) ?? refuse(ResultCode.NotFound);
}

/** Uses the chosen fodder and then the others, the least first, until the level is full. No experience is lost. */
function feed(role: Role, weapon: Weapon, firstItemId: number): void {
  const rows = godWeaponRows(role.tables, weapon.id);
  // What the current level still needs. Zero or less means that it is full; undefined means that
  // there is no next level.
  const lacking = () => (rows.level(weapon.level + 1) ? levelRow(role, weapon).exp - weapon.exp : undefined);
  if (lacking() === undefined) refuse(ResultCode.AtTheLimit);
  const held = rows.fodder.filter(item => countOf(role, item) > 0);
  if (held.length === 0) refuse(ResultCode.NotEnoughItems);
  // The chosen item sorts to the front, and the stable sort leaves the rest in the order of
  // `rows.fodder`. `held` is a filtered copy, so the table's own list isn't reordered.
  for (const item of held.sort((a, b) => Number(b.id === firstItemId) - Number(a.id === firstItemId))) {
    const each = rows.weapon!.cfgData.cost[item.id];
    // Rounded up, so the last item may overshoot. If 250 is lacking and an item gives 100, three
    // are used and 50 is left over; with only two held, the next kind covers the remaining 50.
    // Once the level is full, the later kinds are used zero times.
    const used = Math.min(countOf(role, item), Math.ceil(Math.max(lacking()!, 0) / each));
    pay(role, [item], used);
    weapon.exp += used * each;
  }
  // One overshoot may fill several levels. At the last level `lacking` is undefined, the 1 stands
  // in, and the loop ends with the surplus kept.
  while ((lacking() ?? 1) <= 0) {
    // Subtract first: `levelRow` goes by the current level, so raising it earlier would take off
    // the next level's need.
    weapon.exp -= levelRow(role, weapon).exp;
    weapon.level++;
  }
}

function levelRow(role: Role, { id, level }: Weapon) {
  return godWeaponRows(role.tables, id).level(level)!;
}

function skillsOf(role: Role, { id, skillLevelDict }: Weapon): number[] {
  const { skill } = godWeaponRows(role.tables, id);
  // Object keys are strings, so the place is turned back into a number for the lookup. A level
  // without a row adds no skill.
  return Object.entries(skillLevelDict).flatMap(([place, level]) => skill(Number(place), level)?.skill ?? []);
}

function recordOf(role: Role, weapon: Weapon) {
  return { ...weapon, power: powerOf(levelRow(role, weapon)) };
}
