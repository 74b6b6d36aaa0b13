import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { Opening } from '@/game/view/ViewArgs';

const { Battle, Boss } = LocationIds;
type Field = typeof Boss.BossMapUIView | typeof Boss.SectBossMapUIView;

/** Onto a boss's field, out of an idle fight. The boss windows stay where the field isn't coming. */
export async function enterField<Id extends Field>(viewId: Id, args: Opening<Id>[0]): Promise<void> {
  const locations = LocationUtil.shared;
  locations.removeLocationView(Battle.CoreBattleUI);
  if (!(await locations.switchMapUI(viewId, args))) return;
  for (const id of [Boss.BossMainView, Boss.BossShenyuMainView]) locations.removeLocationView(id);
}
