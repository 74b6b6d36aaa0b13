/** What the client and the world must agree on. */
import type { Containers } from '@/config/Containers';
import type { FieldBossDefine } from '@/config/rows/boss';
import { BossFunction, BossType, type FieldKind } from '@/core/const/contest/boss';
import { TimesId } from '@/core/const/TimesId';

type Tables = Pick<Containers, 'bossContainer' | 'userContainer'>;

export function meetsRestriction(
  tables: Tables,
  restrict: FieldBossDefine['restrict'],
  level: number,
): boolean {
  if (restrict.reborn)
    return restrict.reborn <= (tables.userContainer.getRebornOfLevel(level)?.cfgData.id ?? 0);
  return restrict.level !== undefined && restrict.level <= level;
}

/** The counter of attempts and the function of a kind, or of a shenyu series; a series that isn't offered has no function. */
export function gateOf(tables: Tables, kind: BossType, series?: number): { timesId: number; funId?: number } {
  if (kind === BossType.WorldBoss) return { timesId: TimesId.Worldboss, funId: BossFunction.World };
  if (kind === BossType.MingYuBoss) return { timesId: TimesId.Mingyuboss, funId: BossFunction.Mingyu };
  const row = tables.bossContainer.getShenyuBossSeriesInfoById(series)?.cfgData;
  return { timesId: row?.num ?? 0, funId: row?.funId };
}

/** In the order of their ids. */
export function bossRowsOf({ bossContainer: rows }: Tables, kind: FieldKind): FieldBossDefine[] {
  if (kind === BossType.WorldBoss) return rows.worldBossMap.values();
  return (kind === BossType.MingYuBoss ? rows.mingyuBossMap : rows.shenyuBossMap).values();
}
