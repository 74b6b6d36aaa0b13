/*
 * Draws a forecast window from what a subclass returns in describe: the prize, the chosen
 * participants by slot, and the time left. Nothing of the forecast is kept here. Drawing and
 * clicking both call describe afresh, and two events of the service bring a redraw, so a
 * withdrawal shows once the service reports it.
 */
import { WudaohuiServiceEvents as Events } from '@/core/events/contest/WudaohuiServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Node, node, nodes } from '@/engine';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { WudaohuiUtil } from '@/services/wudaohui/WudaohuiUtil';
import { CountdownScript } from '../kit/CountdownScript';
import { itemsIn } from '../kit/claims';
import { MaterialIconSimpleScript } from '../material/MaterialIconSimpleScript';
import { WudaohuiForecastSlotScript } from './sub/WudaohuiForecastSlotScript';

export interface Forecast {
  reward: number;
  isOpen: boolean;
  /** By slot. */
  uids: Partial<Record<number, string>>;
  withdraw(uid: string): void;
}

/** The window of a forecast. A filled slot can be emptied; an empty one sends the player back to choose. */
export abstract class WudaohuiForecastBase extends ViewScriptBase {
  prize = node(MaterialIconSimpleScript);
  slots = nodes(WudaohuiForecastSlotScript);
  deadline = node(CountdownScript);
  btnBack = node(Node);

  /**
   * Called on every draw and every slot click, so it should be cheap and return the present state,
   * not a copy kept from earlier.
   */
  protected abstract describe(): Forecast;

  override onAwake(): void {
    this.onClick(this.btnBack, this.close);
    for (const [index, slot] of this.slots.entries())
      this.onFirstClick(slot.btnOperate, () => {
        // Read at the click, not in onAwake, because the slot may have been filled or emptied
        // since.
        const { uids, withdraw } = this.describe();
        if (uids[index]) withdraw(uids[index]);
        else this.close();
      });
  }

  override onEnable(): void {
    this.listen(ServiceCenter.wudaohuiService, Events.WudaohuiOperateEvent, this.#draw);
    this.listen(ServiceCenter.wudaohuiService, Events.WudaohuiChangeKnockoutEvent, this.#draw);
    this.#draw();
  }

  #draw(): void {
    const { reward, isOpen, uids } = this.describe();
    const end = WudaohuiUtil.getKnockoutTime();
    // The icon has room for one item, so the reward must hold at least one and any further ones
    // are not shown.
    this.prize.updataView(itemsIn(reward)[0]);
    for (const [index, slot] of this.slots.entries()) slot.show(uids[index], isOpen);
    this.deadline.until(end, {
      // The time left is worked out at each call, while isOpen is the value of this draw; the
      // caption passes to the closed wording with a redraw.
      format: () =>
        isOpen
          ? LANG('wudaohui.forecastEndsIn', WudaohuiUtil.getTimeDec(end))
          : LANG('wudaohui.forecastEnded'),
    });
  }
}
