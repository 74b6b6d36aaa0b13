/*
 * Draws the player's qualifying state from the tournament service and offers to change the rivals
 * for a price. The full draw in updateView also runs the two smaller ones, for the buff and for
 * the remaining fights, which are separate so that a change of popularity or of tries redraws just
 * its own part. The fight itself is started by the rival items.
 */
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { WudaohuiServiceEvents as Events } from '@/core/events/contest/WudaohuiServiceEvents';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, nodes, Script } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { checkAndPay } from '@/game/view/shortage';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialCostScript } from '../material/MaterialCostScript';
import { WudaohuiBattlePlayerInfoItem } from './sub/WudaohuiBattlePlayerInfoItem';
import { WudaohuiBuffScript } from './sub/WudaohuiBuffScript';

/** The qualifying: the player's points, three rivals to choose from, and the fights that are left. */
export class WudaohuiYuxuanInfoScript extends Script {
  labelScore = node(Label);
  labelRank = node(Label);
  imageFirst = node(Node);
  buff = node(WudaohuiBuffScript);
  rivals = nodes(WudaohuiBattlePlayerInfoItem);
  labelTimes = node(Label);
  cost = node(MaterialCostScript);
  btnAdd = node(Node);
  btnRefresh = node(Node);
  btnLog = node(Node);

  override onAwake(): void {
    this.onClick(this.btnAdd, () =>
      CommonViewUtil.showBuyTimesView(TimesId.WudaohuiFree, LANG('common.battledes')),
    );
    this.onClick(this.btnRefresh, this.#changeRivals);
    this.onClick(this.btnLog, () =>
      LocationUtil.shared.showLocationView(LocationIds.Wudaohui.WudaohuiBattleLogView),
    );
  }

  override onEnable(): void {
    const { wudaohuiService, timesService } = ServiceCenter;
    this.listen(wudaohuiService, Events.WudaohuiChangeQualifyingEvent, this.updateView);
    this.listen(wudaohuiService, Events.WudaohuiChangeHotEvent, this.#drawBuff);
    this.listen(timesService, TimesServiceEvents.RefreshTimes, this.#drawTimes);
    // Shows the same constant that #changeRivals charges; the two must stay the same.
    this.cost.updateMaterial(GameConst.wudaohui_refresh_cost);
    this.updateView();
  }

  updateView(): void {
    // Before the player has qualifying data, the defaults give a score of 0, no rank and no
    // rivals.
    const { score = 0, rank, enemys = [] } = ServiceCenter.wudaohuiService.info.qualifying ?? {};
    this.labelScore.text = score;
    // A rank of 0 is treated like a missing one.
    this.labelRank.text = rank || LANG('common.unranked');
    this.imageFirst.visible = rank === 1;
    // The item's own enemyIdx selects the rival, not its position in the list. An index past the
    // end gives undefined, and the item hides itself.
    for (const rival of this.rivals) rival.updateView(enemys.at(rival.enemyIdx));
    this.#drawBuff();
    this.#drawTimes();
  }

  #drawBuff(): void {
    this.buff.show(ServiceCenter.wudaohuiService.info.hot);
  }

  #drawTimes(): void {
    // Shows the number of fights left, the same count that a rival item tests before a challenge.
    this.labelTimes.text = ServiceCenter.timesService.getSubNumById(TimesId.WudaohuiFree);
  }

  #changeRivals(): Promise<void> {
    // The request is the action handed to checkAndPay together with the cost. The page is redrawn
    // after a truthy answer; otherwise the old rivals stay.
    return checkAndPay(GameConst.wudaohui_refresh_cost, async () => {
      if (await this.whileEnabled(ServiceCenter.wudaohuiService.wudaohuiChangeEnemy())) this.updateView();
    });
  }
}
