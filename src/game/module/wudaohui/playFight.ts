import { BattleResult } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import type { Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewUtil } from '@/game/view/ViewUtil';
import type { msgBattle } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';

const { CoreBattleUI } = LocationIds.Battle;

/** Leaves the windows for a battle and comes back to the arena's. Only a fight of one's own is mourned when lost. */
export function playFight(battle: msgBattle.Battle, isOwn: boolean): void {
  const locations = LocationUtil.shared;
  const back = () => {
    locations.removeLocationView(CoreBattleUI);
    locations.showLocationView(LocationIds.Arena.ArenaMainView, { tab: 1 });
  };
  const endHandler = (result: BattleResult) =>
    isOwn && result === BattleResult.Lose ? CommonViewUtil.showBattleFailView(back) : back();
  ViewUtil.shared.removeAllDialog();
  locations.switchBattleUI(CoreBattleUI, { battle, endHandler });
}

export function playReport(asker: Script, reportId: number): void {
  ServiceCenter.wudaohuiService.wudaohuiReplay(
    reportId,
    asker.whileEnabled(({ battle }) => playFight(battle, false)),
  );
}
