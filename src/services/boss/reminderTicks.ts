/** The bosses of whose return the player wants to hear. They are kept in his client data. */

import { ClientDataKey } from '@/core/const/ClientDataKey';
import { BossSeriesType, BossType, type FieldKind } from '@/core/const/contest/boss';
import { ServiceCenter } from '../ServiceCenter';

/** A kind of boss, or a shenyu series: each has one reminder. */
export interface ReminderSlot {
  id: number;
  kind: FieldKind;
  series?: BossSeriesType;
}

export const REMINDER_SLOTS: readonly ReminderSlot[] = [
  { id: 1, kind: BossType.WorldBoss },
  { id: 2, kind: BossType.MingYuBoss },
  { id: 3, kind: BossType.ShenYuBoss, series: BossSeriesType.LinXiaoBoss },
  { id: 4, kind: BossType.ShenYuBoss, series: BossSeriesType.ShenJingBoss },
  { id: 5, kind: BossType.ShenYuBoss, series: BossSeriesType.ShenYuanBoss },
];

export function slotOf(kind: BossType, series?: number): number {
  return REMINDER_SLOTS.find(slot => slot.kind === kind && (!slot.series || slot.series === series))?.id ?? 0;
}

const asObject = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? { ...value } : {};

/** A text that is broken counts as empty. */
function read(key: ClientDataKey): Record<string, unknown> {
  try {
    return asObject(JSON.parse(ServiceCenter.playerService.getClientData(key) || '{}'));
  } catch {
    console.warn(`The client data "${key}" is no JSON`);
    return {};
  }
}

function write(key: ClientDataKey, changes: object): void {
  ServiceCenter.playerService.updateClientData(key, JSON.stringify({ ...read(key), ...changes }));
}

const allTicks = () => asObject(read(ClientDataKey.BossInfo).remindTypeMap);

export function tickedIds(kind: BossType): number[] {
  return Object.entries(asObject(allTicks()[kind])).flatMap(([id, value]) => (value === 1 ? Number(id) : []));
}

export function setTick(kind: BossType, bossId: number, value: 0 | 1): void {
  const ticks = allTicks();
  write(ClientDataKey.BossInfo, {
    remindTypeMap: { ...ticks, [kind]: { ...asObject(ticks[kind]), [bossId]: value } },
  });
}

/** The boss that the game itself ticked last in a slot. */
export function lastTicked(slot: number): number {
  return Number(read(ClientDataKey.BossMaxLevelInfo)[slot]) || 0;
}

export function setLastTicked(slot: number, bossId: number): void {
  write(ClientDataKey.BossMaxLevelInfo, { [slot]: bossId });
}
