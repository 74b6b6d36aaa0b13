import type { FieldKind } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';

const { Battle, Boss } = LocationIds;

/** Out of the boss windows, and of an idle fight behind them, onto a boss's field. */
export function enterField(bossType: FieldKind, bossId: number): void {
  const locations = LocationUtil.shared;
  for (const id of [Battle.CoreBattleUI, Boss.BossMainView, Boss.BossShenyuMainView])
    locations.removeLocationView(id);
  locations.switchMapUI(Boss.BossMapUIView, { bossType, bossId });
}
