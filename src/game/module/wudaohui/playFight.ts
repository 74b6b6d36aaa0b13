import { LocationIds } from '@/core/const/LocationIds';
import type { Script } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewUtil } from '@/game/view/ViewUtil';
import type { msgBattle } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { showFight } from '../battle/showFight';
import { GameLayerScript } from '../GameLayerScript';

/** Leaves the windows for a battle and comes back to the arena's. Only a fight of one's own is mourned when lost. */
export async function playFight(battle: msgBattle.Battle, isOwn: boolean): Promise<void> {
  ViewUtil.shared.removeAllDialog();
  await showFight(GameLayerScript.shared!, { battle, showsDefeat: isOwn });
  LocationUtil.shared.showLocationView(LocationIds.Arena.ArenaMainView, { tab: 1 });
}

export async function playReport(asker: Script, reportId: number): Promise<void> {
  const report = await asker.whileEnabled(ServiceCenter.wudaohuiService.wudaohuiReplay(reportId));
  if (report) await playFight(report.battle, false);
}
