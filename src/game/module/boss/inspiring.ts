/** Inspiring: a share more strength against one boss, bought again and again. */
import { type BossType, FIELD_KINDS } from '@/core/const/contest/boss';
import { GameConst } from '@/core/const/GameConst';
import type { ItemRef } from '@/core/const/items';
import type { EventDispatcher } from '@/core/EventDispatcher';
import { BossServiceEvents } from '@/core/events/contest/BossServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { ServiceCenter } from '@/services/ServiceCenter';

export interface Inspiring {
  cost: ItemRef;
  max: number;
  /** What one adds; 1 is a hundred percent. */
  share: number;
  des(): string;
  count(bossId: number): number;
  buy(bossId: number): void;
  /** The event that tells of a new count. */
  changes(): [service: EventDispatcher, event: string];
}

const kinds = new Map<BossType, Inspiring>();

/** A kind whose records another service keeps says so at the top of its map screen's file. */
export function addInspiring(kind: BossType, rules: Inspiring): void {
  kinds.set(kind, rules);
}

export const inspiringOf = (kind: BossType) => kinds.get(kind);

/** The terms of all but the sect bosses. */
export const USUAL_INSPIRING = {
  cost: GameConst.boss_inspire_cost,
  max: GameConst.boss_inspire_max,
  share: GameConst.boss_inspire_prop,
  des: () => LANG('boss.BossInspireDec1'),
};

export const percentOf = (rules: Inspiring, bossId: number) =>
  Math.round(100 * rules.share * rules.count(bossId));

/** If no more can be bought, a tip says so. */
export function canInspire(rules: Inspiring, bossId: number): boolean {
  const isFull = rules.count(bossId) >= rules.max;
  if (isFull) Tips.shared.showTips(LANG('boss.BossInspireTips'));
  return !isFull;
}

for (const kind of FIELD_KINDS) {
  addInspiring(kind, {
    ...USUAL_INSPIRING,
    count: bossId => ServiceCenter.bossService.getBossInfo(kind).getBossPlayerInfoById(bossId)?.inspire ?? 0,
    buy: bossId => ServiceCenter.bossService.bossInspire(kind, bossId),
    changes: () => [ServiceCenter.bossService, BossServiceEvents.BossPlayerChange],
  });
}
