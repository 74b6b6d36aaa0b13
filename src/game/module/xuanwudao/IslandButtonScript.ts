/*
 * Shows an island as locked or open by its unlock condition. A tap on an open one goes through
 * sailTo, which switches the map and removes the chart in the callback; a locked one gets no click
 * handler here.
 */
import type { XuanwudaoDefine } from '@/config/rows/copy';
import { LocationIds } from '@/core/const/LocationIds';
import { Label, Node, node, Script } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { BossUtil } from '@/services/boss/BossUtil';

const { XuanWuDaoMapUIView, XuanWuDaoView } = LocationIds.XuanWuDao;

/** One island on the chart. */
export class IslandButtonScript extends Script {
  imageLock = node(Node);
  labelLock = node(Label);

  show(island: XuanwudaoDefine): void {
    const isOpen = BossUtil.isOpenBoss(island.unlock);
    this.imageLock.visible = !isOpen;
    this.labelLock.text = island.unlockDec ?? '';
    if (isOpen) this.onClick(this.node, () => sailTo(island));
  }
}

function sailTo({ cfgData: { id, map } }: XuanwudaoDefine): void {
  const locations = LocationUtil.shared;
  // Further taps while the map is loading are ignored, so the switch isn't started twice.
  if (locations.isLocationLoading(XuanWuDaoMapUIView)) return;
  locations.switchMapUI(XuanWuDaoMapUIView, { id, mapId: map }, () =>
    locations.removeLocationView(XuanWuDaoView),
  );
}
