/*
 * Shows the reward for the first place of the knockout, a countdown to the opening, and the
 * worship control. The countdown is drawn once at once and then every second by a timer that lives
 * from onEnable to onDisable. The worship state comes from the rank service and is redrawn when
 * its records are renewed or the tournament's status changes.
 */
import { WudaohuiStatus } from '@/core/const/contest/wudaohui';
import { WudaohuiServiceEvents } from '@/core/events/contest/WudaohuiServiceEvents';
import { LANG } from '@/core/text/LANG';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Image, Label, node, Script, timers } from '@/engine';
import { ServiceEvents } from '@/services/ServiceBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { WudaohuiUtil } from '@/services/wudaohui/WudaohuiUtil';
import { MaterialListScript } from '../material/MaterialListScript';

const CHAMPIONS_ROW = 1;

/** Between two editions: the last champion, what the next will win, and when it begins. */
export class WudaohuiStartScript extends Script {
  rewards = node(MaterialListScript);
  labelOpening = node(Label);
  btnWorship = node(Image);

  override onAwake(): void {
    this.onClick(this.btnWorship, this.#worship);
    this.listen(ServiceCenter.rankService, ServiceEvents.RecordsRenewed, this.#drawWorship);
  }

  override onEnable(): void {
    this.listen(
      ServiceCenter.wudaohuiService,
      WudaohuiServiceEvents.WudaohuiChangeStatusEvent,
      this.#drawWorship,
    );
    this.#drawWorship();
    // The row must exist in the configuration; without it, reading cfgData would throw.
    this.rewards.updateReward(
      ServiceCenter.cfgService.wudaohuiContainer.getTaotaiDefine(CHAMPIONS_ROW)!.cfgData.reward,
    );
    this.#drawOpening();
    timers.every(this, 1000, this.#drawOpening);
  }

  override onDisable(): void {
    // The timer is found by the same pair of owner and method it was started with, so a closure in
    // either place would leave it running.
    timers.clear(this, this.#drawOpening);
  }

  #drawWorship(): void {
    const { isRunning, lastOpenTime } = ServiceCenter.wudaohuiService.info;
    this.btnWorship.visible = isRunning && lastOpenTime > 0;
    this.btnWorship.skin = ServiceCenter.rankService.isWorship
      ? 'atlas/paihang/tb_mobai2.png'
      : 'atlas/paihang/tb_mobai.png';
  }

  async #worship(): Promise<void> {
    const { rankService } = ServiceCenter;
    // The control is a plain image that is not disabled after worship, so the state is checked
    // here before any request is sent.
    if (!rankService.isWorship && (await this.whileEnabled(rankService.rankWorship()))) this.#drawWorship();
  }

  /**
   * There are three cases: a closed edition counts down to nextOpenTime, one whose opening is
   * still ahead counts down to lastOpenTime, and otherwise the text says that matching is under
   * way.
   */
  #drawOpening(): void {
    const { status, lastOpenTime, nextOpenTime } = ServiceCenter.wudaohuiService.info;
    if (status === WudaohuiStatus.Close)
      this.labelOpening.text = LANG('wudaohui.nextOpensIn', WudaohuiUtil.getTimeDec(nextOpenTime));
    else if (ServerTimeUtil.after(lastOpenTime))
      this.labelOpening.text = LANG('wudaohui.opensIn', WudaohuiUtil.getTimeDec(lastOpenTime));
    else this.labelOpening.text = LANG('wudaohui.matching');
  }
}
