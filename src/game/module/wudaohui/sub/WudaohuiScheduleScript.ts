/*
 * Labels the rounds and moves the marker to the present one. #draw works everything out afresh
 * from the match index, the weekday and the server time, so the knockout event, enabling and a
 * timer of one second can all run it. The timer is cleared on disabling.
 */
import { GameConst } from '@/core/const/GameConst';
import { onLacquer } from '@/core/const/palette';
import { WudaohuiServiceEvents } from '@/core/events/contest/WudaohuiServiceEvents';
import { LANG } from '@/core/text/LANG';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Label, Node, node, nodes, Script, timers } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { WudaohuiUtil } from '@/services/wudaohui/WudaohuiUtil';

/** The weekday of each round, Sunday being 0. */
const DAYS = [6, 6, 0, 0];

/** The four rounds of the knockout and their times, with the present one marked. */
export class WudaohuiScheduleScript extends Script {
  imageSelect = node(Node);
  labelTimes = nodes(Label);

  override onEnable(): void {
    this.listen(ServiceCenter.wudaohuiService, WudaohuiServiceEvents.WudaohuiChangeKnockoutEvent, this.#draw);
    this.#draw();
    timers.every(this, 1000, this.#draw);
  }

  override onDisable(): void {
    timers.clear(this, this.#draw);
  }

  #draw(): void {
    const present = WudaohuiUtil.getNowMatchIndex();
    const today = ServerTimeUtil.getWeekday();
    this.imageSelect.visible = present >= 0;
    // Steps by the marker's own width: round 2 puts it at twice that width. A negative index needs
    // no care, as the marker is then hidden.
    this.imageSelect.x = present * this.imageSelect.width;
    for (const [round, label] of this.labelTimes.entries()) {
      const hasBegun =
        ServerTimeUtil.formatTargetServerTime(GameConst.wudaohui_open_time[round]!) === '00:00:00';
      // The semi-finals are drawn on Saturday night, at an hour later than theirs.
      const isUnderWay = round === present && hasBegun && today === DAYS[round];
      label.color = isUnderWay ? onLacquer.bad : onLacquer.text;
      if (isUnderWay) label.text = LANG('wudaohui.underWay');
      else if (round < present) label.text = LANG('wudaohui.over');
      else if (round > present && today !== DAYS[round]) label.text = LANG('common.unOpen');
      else label.text = round % 2 === 0 ? LANG('wudaohui.jinjistate3') : LANG('wudaohui.jinjistate4');
    }
  }
}
