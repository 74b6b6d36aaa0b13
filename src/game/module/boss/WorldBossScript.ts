import type { FieldBossDefine } from '@/config/rows/boss';
import { BossType } from '@/core/const/contest/boss';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { LANG } from '@/core/text/LANG';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Label, Node, node, timers } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { gateOf } from '@/services/boss/bossRules';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../kit/CountdownScript';
import { BossPageBase } from './BossPageBase';
import { DRAWER_EVENTS, type ListedKind, type WorldBossItemScript } from './WorldBossItemScript';

const FIRST_DRAWER_MS = { [BossType.WorldBoss]: 300, [BossType.MingYuBoss]: 200 };

/** The list of the world bosses, or of the mingyu bosses, with the attempts that are left. */
export class WorldBossScript extends BossPageBase {
  bossType: ListedKind = BossType.WorldBoss;

  list = node(CustomListScript<FieldBossDefine>);
  labelTimes = node(Label);
  labelRecover = node(CountdownScript);
  labelBottom = node(Label);
  btnAdd = node(Node);
  btnRemind = node(Node);

  protected fill(): void {
    const { bossService, cfgService, timesService } = ServiceCenter;
    const { bossContainer: rows } = cfgService;
    this.onClick(this.btnAdd, () => CommonViewUtil.showBuyTimesView(this.#timesId, LANG('common.battledes')));
    this.onClick(this.btnRemind, this.#openReminders);
    this.listen(timesService, TimesServiceEvents.RefreshTimes, this.#drawAttempts);
    this.listen(bossService, DRAWER_EVENTS[this.bossType], ({ data }) =>
      this.list.changeItemSizeByIndex(data.index, data.size),
    );
    this.labelBottom.text = LANG('boss.rewardDec2');
    this.list.setParam([
      ...(this.bossType === BossType.WorldBoss ? rows.getWorldBossArr() : rows.getMingyuBossArr()),
    ]);
    this.#drawAttempts();
    timers.once(this, FIRST_DRAWER_MS[this.bossType], () => this.list.selectItem(0));
  }

  getGuideNode(cell: number): Node | undefined {
    return (this.list.getItemListScriptByIndex(cell) as WorldBossItemScript | undefined)?.btnBattle;
  }

  get #timesId(): number {
    return gateOf(ServiceCenter.cfgService, this.bossType).timesId;
  }

  #drawAttempts(): void {
    const { timesService } = ServiceCenter;
    const recoverTime = timesService.getTimesById(this.#timesId)?.recoverTime ?? 0;
    this.labelTimes.text = `${timesService.getSubNumById(this.#timesId)}/${timesService.getTimesMax(this.#timesId)}`;
    this.labelRecover.node.visible = ServerTimeUtil.after(recoverTime);
    this.labelRecover.pattern = `{p0}${LANG('boss.reviveTimeDec')}`;
    this.labelRecover.until(recoverTime);
  }

  #openReminders(): void {
    LocationUtil.shared.showLocationView(LocationIds.Boss.WorldBossReviveView, { bossType: this.bossType });
    ServiceCenter.bossService.setBossCheckStateMap(this.bossType, undefined, true);
  }
}
