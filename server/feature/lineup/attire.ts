/*
 * Activates, shows and raises weapon and clothes looks, activates suits, and turns spare fragments
 * into essence. The wardrobe knows which looks are owned and shown, while the state here adds
 * raised levels and suits, so both are read together to get a look's level. Requests about a
 * single look run one step, recompute the power and answer with the whole record. The share of
 * power is derived from the same levels and suits.
 */
import { MaterialType } from '@/core/const/items';
import { AttireRefusal } from '@/core/const/lineup/attire';
import { TaskType } from '@/core/const/TaskType';
import { msgFashion } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { type LookKind, lookTables, piecesOfSuit } from '@/services/attire/looks';
import { answer, feature } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { grant, rewardItems } from '../../ledger/grant';
import { showLook, wardrobe } from '../../ledger/lineup/looks';
import { askedCount, countOf, pay } from '../../ledger/pay';
import { addLineupShare, recompute } from '../../ledger/power';
import { has } from '../../ledger/progress';

/**
 * The order matters: a suit piece's type is an index into the longer list below, where 0 means
 * weapon and 1 clothes.
 */
const KINDS = ['weapon', 'clothes'] as const;
/** By `AppearanceType`. */
const PIECE_KINDS = [...KINDS, 'mount', 'wing', 'spirit'] as const;
/**
 * Goes by position: the first listed look of each kind gets level 5, the second 3 and the third 2.
 */
const PREPARED_LEVELS = [5, 3, 2];
const PREPARED_SUITS = [1, 2];

/** The levels of the looks that have been raised, and the activated suits. */
const attire = roleState('attire', () => ({
  weapon: {} as Record<number, number>,
  clothes: {} as Record<number, number>,
  suitIds: [] as number[],
}));

addLineupShare({
  gains: role => [
    ...KINDS.flatMap(kind =>
      levelsOf(role, kind).flatMap(
        ([id, level]) => lookTables(kind, role.tables).level(id, level)?.cfgData ?? [],
      ),
    ),
    ...attire(role).suitIds.flatMap(id => role.tables.userContainer.getUserSuitDefine(id)?.cfgData ?? []),
  ],
  // Reports the total over both kinds: three weapon looks and two clothes count as 5.
  onRecomputed: role => has(role, TaskType.Fashions, KINDS.flatMap(kind => levelsOf(role, kind)).length),
});

/** Weapon looks, clothes and suits, and the essence that spare fragments yield. */
export default feature({
  requests: [
    answer(msgFashion.CSFashionQuery, recordOf),
    answer(msgFashion.CSFashionWeaponActive, change('weapon', activate)),
    answer(msgFashion.CSFashionArmourActive, change('clothes', activate)),
    answer(msgFashion.CSFashionWeaponShow, change('weapon', show)),
    answer(msgFashion.CSFashionArmourShow, change('clothes', show)),
    answer(msgFashion.CSFashionWeaponUpgarde, change('weapon', upgrade)),
    answer(msgFashion.CSFashionArmourUpgarde, change('clothes', upgrade)),

    answer(msgFashion.CSFashionSuitActive, (role, { suitId }) => {
      const suit = role.tables.userContainer.getUserSuitDefine(suitId) ?? refuse(AttireRefusal.SuitNotFound);
      if (attire(role).suitIds.includes(suitId)) refuse(AttireRefusal.SuitActivated);
      // Owning each piece is enough; its level and whether it is worn don't matter.
      for (const { type, id } of piecesOfSuit(suit, role.leadid))
        if (!wardrobe(role, PIECE_KINDS[type]).owned.includes(id)) refuse(AttireRefusal.SuitIncomplete);
      attire(role).suitIds.push(suitId);
      recompute(role);
      return recordOf(role);
    }),

    answer(msgFashion.CSBagFashionDecompose, (role, { awards }) => {
      // Entries are charged one after the other, so a fragment that is listed twice is paid for
      // twice.
      const yields = awards.flatMap(({ t, id, n }) => {
        if (n === 0) return [];
        const row = role.tables.recoveryContainer.getRecoveryDefine(id)?.cfgData;
        if (t !== MaterialType.Fashion || row?.type !== t) refuse(ResultCode.BadRequest);
        pay(role, [{ t, id, n: askedCount(n) }]);
        // The reward is per fragment: three fragments that yield 10 each give 30.
        return rewardItems(role, row.reward).map(item => ({ ...item, n: item.n * n }));
      });
      // Granted only after every entry has passed, so a refusal at a later one hands out nothing.
      return { awards: grant(role, yields) };
    }),
  ],

  card: role => ({ weaponSkin: wardrobe(role, 'weapon').shown, armourSkin: wardrobe(role, 'clothes').shown }),

  onPrepare(role, account) {
    if (account !== 'rich') return;
    for (const kind of KINDS) {
      const looks = lookTables(kind, role.tables).listed(role.leadid);
      for (const [index, level] of PREPARED_LEVELS.entries())
        attire(role)[kind][looks[index].cfgData.id] = level;
    }
    // Copied, because activating a suit pushes onto this array and would otherwise change the
    // shared constant.
    attire(role).suitIds = [...PREPARED_SUITS];
  },
});

/** The activated looks; a default one may be shown, but is none of them. */
function levelsOf(role: Role, kind: LookKind): [id: number, level: number][] {
  const { look } = lookTables(kind, role.tables);
  const activated = wardrobe(role, kind).owned.filter(id => look(id)?.cfgData.cost);
  // Activation stores no level, so a missing entry means level 1. The first upgrade then writes 2.
  return activated.map(id => [id, attire(role)[kind][id] ?? 1]);
}

function recordOf(role: Role) {
  return {
    weaponDict: Object.fromEntries(levelsOf(role, 'weapon')),
    armourDict: Object.fromEntries(levelsOf(role, 'clothes')),
    weaponSkin: wardrobe(role, 'weapon').shown,
    armourSkin: wardrobe(role, 'clothes').shown,
    suitIds: attire(role).suitIds,
  };
}

/**
 * Wraps a step as a request handler. A step signals failure by refusing, which skips both the
 * recompute and the reply.
 */
function change(kind: LookKind, step: (role: Role, kind: LookKind, id: number) => void) {
  return (role: Role, { fashionId }: { fashionId: number }) => {
    step(role, kind, fashionId);
    recompute(role);
    return recordOf(role);
  };
}

function askedLook(role: Role, kind: LookKind, id: number) {
  const { cost, lead } = lookTables(kind, role.tables).look(id)?.cfgData ?? {};
  // Catches unknown ids and default looks alike, since neither has a cost.
  if (!cost) refuse(AttireRefusal.LookNotFound);
  if (lead !== role.leadid) refuse(AttireRefusal.LookOfOtherSex);
  // The level is undefined for a look that isn't activated, which is how the callers tell the two
  // apart.
  return { cost, level: new Map(levelsOf(role, kind)).get(id) };
}

/** A new look is put on at once. */
function activate(role: Role, kind: LookKind, id: number): void {
  const { cost, level } = askedLook(role, kind, id);
  if (level) refuse(AttireRefusal.LookActivated);
  pay(role, cost);
  showLook(role, kind, id);
}

function show(role: Role, kind: LookKind, id: number): void {
  // An id of 0 takes the look off and needs no check. Any other must be an activated look.
  if (id && !askedLook(role, kind, id).level) refuse(AttireRefusal.LookNotActivated);
  showLook(role, kind, id || undefined);
}

/** The look's own fragments go first, since essence serves every look. */
function upgrade(role: Role, kind: LookKind, id: number): void {
  const level = askedLook(role, kind, id).level ?? refuse(AttireRefusal.LookNotActivated);
  // The row of the current level holds the price of the next one, so a row without a price marks
  // the top.
  const { cost1, cost2 } = lookTables(kind, role.tables).level(id, level)?.cfgData ?? {};
  if (!cost1) refuse(AttireRefusal.LookAtTop);
  // The two prices are never mixed: if the first asks for 10 fragments and only 9 are there, the
  // second is paid in full and the 9 stay. Without a second price the first is charged anyway, and
  // the payment decides.
  pay(role, cost2 && cost1.some(item => countOf(role, item) < item.n) ? cost2 : cost1);
  attire(role)[kind][id] = level + 1;
}
