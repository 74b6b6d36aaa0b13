/*
 * Fits jewels into holes, takes them out, and merges lower ones into higher. Callers describe a
 * spot as a Hole whose dictionary is changed in place, while the bag changes through pay and
 * grant. Fitting pays for the new jewel and then hands back the old one. Both merges share one
 * routine that plans the cost, buys what is lacking if the order allows it, and uses up owned
 * jewels from the highest level down.
 */
import type { JewelDefine } from '@/config/rows/equip';
import { type ItemRef, MaterialType } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { ResultCode } from '@/net/ResultCode';
import {
  type HoleRule,
  type JewelStack,
  planMerge,
  unmetCondition,
  worthOf,
} from '@/services/jewel/jewelRules';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { grant } from '../grant';
import { levelOf, rebirthOf, vipOf } from '../level';
import { askedCount, pay } from '../pay';
import { did } from '../progress';
import { stackCount } from '../stacks';

/** Hole to jewel id; an empty hole has no entry. */
export type JewelDict = Record<number, number>;

/** One hole of a part, of a seat or of the pets. */
export interface Hole {
  /**
   * The functions write to this object directly, so it has to be the stored dictionary and not a
   * copy.
   */
  jewels: JewelDict;
  index: number;
  rule: HoleRule;
}

interface MergeOrder {
  num: number;
  isBuy: boolean;
}

/** Now and then a merge of low jewels makes double. */
const CRIT = { chance: 0.05, rate: 2, lastLevel: 7 };

const stack = (id: number, n = 1): ItemRef => ({ t: MaterialType.Jewel, id, n });

function jewelRow(role: Role, id: number | undefined): JewelDefine['cfgData'] | undefined {
  return role.tables.materialContainer.getJewelInfoById(id)?.cfgData;
}

export function jewelsIn(role: Role, jewels: JewelDict = {}): JewelDefine['cfgData'][] {
  return Object.values(jewels).flatMap(id => jewelRow(role, id) ?? []);
}

/**
 * A role without a rebirth counts as reborn 0.
 */
export function isOpen(role: Role, { rule }: Hole): boolean {
  return !unmetCondition(rule, { level: levelOf(role), vip: vipOf(role), reborn: rebirthOf(role)?.id ?? 0 });
}

/** The jewel that the hole held goes back to the bag. */
export function putOn(role: Role, hole: Hole, jewelId: number): void {
  if (!isOpen(role, hole)) refuse(ResultCode.NotOpen);
  if (jewelRow(role, jewelId)?.stype !== hole.rule.type) refuse(ResultCode.ConditionNotMet);
  pay(role, [stack(jewelId)]);
  // takeOff refuses an empty hole, so it is called only when there is a jewel to give back.
  if (hole.jewels[hole.index]) takeOff(role, hole);
  hole.jewels[hole.index] = jewelId;
  did(role, TaskType.JewelInlay);
}

export function putOnBest(role: Role, holes: readonly Hole[]): void {
  for (const hole of holes.filter(hole => isOpen(role, hole))) {
    const best = ownedOfKind(role, hole.rule.type).at(-1)?.define.cfgData;
    // Only a strictly higher level replaces what is there, so an equal jewel causes no swap. The
    // bag is read again for each hole, since the previous putOn has changed it.
    if (best && best.level > (jewelRow(role, hole.jewels[hole.index])?.level ?? 0))
      putOn(role, hole, best.id);
  }
}

export function takeOff(role: Role, { jewels, index }: Hole): void {
  // The id must be read before the entry is deleted.
  grant(role, [stack(jewels[index] ?? refuse(ResultCode.NotFound))]);
  delete jewels[index];
}

/** Makes jewels of an id out of those below it. */
export function mergeInBag(role: Role, jewelId: number, order: MergeOrder) {
  // Searches backwards, for the row whose `next` is the wanted jewel. The lowest jewel of a line
  // is nobody's `next` and is refused.
  const from = role.tables.materialContainer.jewelMap.first({ next: jewelId }) ?? refuse(ResultCode.NotFound);
  const { made, cirtNum } = merge(role, from.cfgData, order, false);
  return { awards: grant(role, [made]), cirtNum };
}

/** One of the jewels that are made stays in the hole. */
export function mergeInHole(role: Role, { jewels, index }: Hole, order: MergeOrder) {
  const { made, cirtNum } = merge(
    role,
    jewelRow(role, jewels[index]) ?? refuse(ResultCode.NotFound),
    order,
    true,
  );
  // Overwriting the entry is what uses up the jewel that was in the hole; no pay covers it.
  jewels[index] = made.id;
  // If 3 are made, 2 go to the bag. If 1 is made, the count is 0 and grant drops it from the
  // awards.
  return { awards: grant(role, [stack(made.id, made.n - 1)]), cirtNum };
}

function merge(role: Role, from: JewelDefine['cfgData'], { num, isBuy }: MergeOrder, isInHole: boolean) {
  // The default runs only for a row without `next`, which ends its line.
  const { stype, level, next = refuse(ResultCode.AtTheLimit) } = from;
  const owned = ownedOfKind(role, stype).filter(({ define }) => define.cfgData.level <= level);
  const { needed, toBuy } = planMerge(owned, level, askedCount(num), isInHole);
  if (toBuy > 0 && !isBuy) refuse(ResultCode.NotEnoughItems);
  // The shop row is read even when nothing is bought, so each stype that can be merged needs one.
  pay(role, [role.tables.shopContainer.getJewelShopInfoByStype(stype)!.cost], toBuy);
  // A bought jewel covers one unit of worth; owned jewels have to cover the rest.
  let due = needed * worthOf(level) - toBuy;
  for (const { define, count } of owned.toReversed()) {
    const worth = worthOf(define.cfgData.level);
    // Takes whole jewels without exceeding what is due. With 10 due and 5 jewels worth 4 each, it
    // takes 2 and leaves 2 for the lower levels.
    const taken = Math.min(count, Math.floor(due / worth));
    pay(role, [stack(define.cfgData.id, taken)]);
    due -= taken * worth;
  }
  const cirtNum = level <= CRIT.lastLevel && Math.random() < CRIT.chance ? CRIT.rate : 0;
  // An order of 3 yields 6 with cirtNum 2 on a double, else 3 with cirtNum 0.
  return { made: stack(next, num * (cirtNum || 1)), cirtNum };
}

/** By rising level. */
function ownedOfKind(role: Role, stype: number): JewelStack[] {
  // Nothing is sorted here: the order is that of the table's rows, and putOnBest and merge both
  // rely on it.
  const rows = role.tables.materialContainer.jewelMap.where({ stype });
  return rows
    .map(define => ({ define, count: stackCount(role, define.cfgData.id) }))
    .filter(({ count }) => count > 0);
}
