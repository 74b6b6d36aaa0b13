/*
 * Shows either the qualifying or the knockout panel under a head with the stage picture, the goal
 * and the time. The first updateView picks the panel and draws the head; from then on the status
 * event redraws the head alone. #drawHead goes by the match index, where no matching round means
 * the qualifying.
 */
import { WudaohuiStatus } from '@/core/const/contest/wudaohui';
import { WudaohuiServiceEvents } from '@/core/events/contest/WudaohuiServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';
import { WudaohuiUtil } from '@/services/wudaohui/WudaohuiUtil';
import { CountdownScript } from '../kit/CountdownScript';
import { WudaohuiTabBaseScript } from './WudaohuiTabBaseScript';

/** By match index. */
const roundTexts = () => [
  { goal: LANG('wudaohui.roundGoal', 8), time: LANG('wudaohui.top8Time') },
  { goal: LANG('wudaohui.roundGoal', 4), time: LANG('wudaohui.top4Time') },
  { goal: LANG('wudaohui.roundGoal', 2), time: LANG('wudaohui.top2Time') },
  { goal: LANG('wudaohui.finalGoal'), time: LANG('wudaohui.top1Time') },
];

/** The page of the fights: under its head the qualifying or the bracket, whichever ran when it was first shown. */
export class WudaohuiBattleScript extends WudaohuiTabBaseScript {
  imageStage = node(Image);
  labelGoal = node(Label);
  time = node(CountdownScript);
  qualifying = node(Node);
  knockout = node(Node);

  override onEnable(): void {
    this.listen(
      ServiceCenter.wudaohuiService,
      WudaohuiServiceEvents.WudaohuiChangeStatusEvent,
      this.#drawHead,
    );
  }

  override updateView(): void {
    // An active panel means the choice is made, so both have to start inactive or none would ever
    // be picked here.
    if (this.qualifying.active || this.knockout.active) return;
    const isQualifying = ServiceCenter.wudaohuiService.info.status === WudaohuiStatus.Qualifying;
    (isQualifying ? this.qualifying : this.knockout).active = true;
    this.#drawHead();
  }

  #drawHead(): void {
    // Indexes 0 to 3 are the knockout rounds, so 1 gives the goal with 4; outside that range round
    // is undefined.
    const round = roundTexts()[WudaohuiUtil.getNowMatchIndex()];
    this.imageStage.skin = round ? 'atlas/jjc/tb_taotai.png' : 'atlas/jjc/tb_yuxuan.png';
    this.labelGoal.text = round?.goal ?? LANG('wudaohui.qualifyingGoal');
    if (round) {
      // The countdown shares its node with the fixed text and is stopped first, so that it cannot
      // write over it.
      this.time.stop();
      this.time.node.text = round.time;
      return;
    }
    this.time.until(WudaohuiUtil.getKnockoutTime());
  }
}
