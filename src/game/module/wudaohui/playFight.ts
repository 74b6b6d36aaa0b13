import { LocationIds } from '@/core/const/LocationIds';
import type { Script } from '@/engine';
import { ViewUtil } from '@/game/view/ViewUtil';
import type { msgBattle } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { fightAwayFrom } from '../battle/fightAwayFrom';

/** Leaves the windows for a battle and comes back to the arena's. Only a fight of one's own is mourned when lost. */
export async function playFight(battle: msgBattle.Battle, isOwn: boolean): Promise<void> {
  ViewUtil.shared.removeAllDialog();
  // Over the present map, also that of the city.
  const fight = { battle, showsDefeat: isOwn, map: undefined };
  await fightAwayFrom(LocationIds.Arena.ArenaMainView, fight, { tab: 1 });
}

export async function playReport(asker: Script, reportId: number): Promise<void> {
  const report = await asker.whileEnabled(ServiceCenter.wudaohuiService.wudaohuiReplay(reportId));
  if (report) await playFight(report.battle, false);
}
