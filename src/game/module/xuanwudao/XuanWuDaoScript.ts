/*
 * Draws the chart when it opens: each island button gets the config row at its own index, and the
 * counters below come from the times service and the bag. The counters are drawn once on opening
 * and again at each RefreshTimes event, so a catch or fight that changes the times is seen without
 * reopening.
 */
import { TimesId } from '@/core/const/TimesId';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, nodes } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { IslandButtonScript } from './IslandButtonScript';

/** The chart of the five pet islands, with what is left of the day's catches and rewards. */
export class XuanWuDaoScript extends ViewScriptBase {
  islands = nodes(IslandButtonScript);
  boxFree = node(Node);
  labelFree = node(Label);
  boxCost = node(Node);
  imageNet = node(Image);
  labelNets = node(Label);
  labelFights = node(Label);

  override onEnable(): void {
    const { timesService, cfgService } = ServiceCenter;
    const rows = cfgService.copyContainer.getXuanWuDaoDefines();
    // Pairing is by position alone, so the order of the buttons must match the order of the rows.
    for (const [index, button] of this.islands.entries()) button.show(rows[index]);
    this.listen(timesService, TimesServiceEvents.RefreshTimes, this.#showCounters);
    // The listener covers later changes only, so the first values need a call of their own.
    this.#showCounters();
  }

  override getGuideNode(index: number): Node | undefined {
    return this.islands[index]?.imageLock;
  }

  #showCounters(): void {
    const { timesService, cfgService } = ServiceCenter;
    const catches = timesService.getSubNumById(TimesId.XuanwudaoGrab);
    // The first entry of the first cost is the net's material id; a missing times row or cost
    // would throw here.
    const [net] = cfgService.coreContainer.getTimesInfoById(TimesId.XuanwudaoGrab)!.firstCost!;
    this.boxFree.visible = catches > 0;
    this.boxCost.visible = catches === 0;
    this.labelFree.text = catches + LANG('commmon.wzci');
    this.imageNet.skin = MaterialUtil.getMaterialCfg(net)?.iconPath;
    this.labelNets.text = MaterialUtil.getMeterialCount(net);
    this.labelFights.text = timesService.getSubNumById(TimesId.XunwudaoBattle) + LANG('commmon.wzci');
  }
}
