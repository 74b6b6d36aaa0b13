/*
 * Hosts the senior and friendly panels, which do their own summoning, and keeps the energy bar in
 * step with the call info. Taps either open one of three side windows or try to exchange the
 * energy. Leaving the window also clears up what is shared with others: the request held in
 * CallRequestUtil and the activity handler run on closing.
 */
import { ActId, ActivityState } from '@/core/const/activity/activity';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { CallServiceEvents } from '@/core/events/lineup/CallServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CallItemScript } from './CallItemScript';
import { CallRequestUtil } from './CallRequestUtil';

const { Call } = LocationIds;
/**
 * Used for both the description and the bar, so the two agree on what full means.
 */
const FULL = GameConst.zhaohuan_score_max;

/** The two summons, the energy that they gather, and the ways to book, rules and line-ups. */
export class CallMainScript extends ViewScriptBase {
  seniorPanel = node(CallItemScript);
  friendlyPanel = node(CallItemScript);
  labelScoreDes = node(Label);
  barScore = node(CustomProgressBar);
  btnExchange = node(Node);
  btnHandbook = node(Node);
  btnRecommend = node(Node);
  btnRule = node(Node);

  override onAwake(): void {
    const open = (id: number) => LocationUtil.shared.showLocationView(id);
    this.onClick(this.btnHandbook, open, Call.CallHandbookView);
    this.onClick(this.btnRecommend, open, Call.CallRecommendView);
    this.onClick(this.btnRule, open, Call.CallRuleInfoView);
    this.onClick(this.btnExchange, this.#exchange);
  }

  override onEnable(): void {
    this.labelScoreDes.text = LANG('call.scoredes', FULL);
    this.listen(ServiceCenter.callService, CallServiceEvents.RefreshCallInfoEvent, this.#showScore);
    this.#showScore();
  }

  /**
   * The remembered summon belongs to this visit and is given up whenever the window is disabled,
   * not just when it is closed.
   */
  override onDisable(): void {
    CallRequestUtil.forget();
  }

  /**
   * The handler runs after the base class has closed the window, and only on this path, not on
   * every disable.
   */
  override close(): void {
    super.close();
    ActivityUtil.callSuccessHandler();
  }

  /**
   * The numbers are keys, so a new button needs a new number and the old ones must stay with their
   * nodes. Two of the nodes belong to the senior panel's buttons and one to the friendly panel's.
   */
  protected override guideNodes() {
    const { btnOne, btnTen } = this.seniorPanel.buttons;
    return {
      0: btnOne,
      1: this.btnClose,
      2: this.btnHandbook,
      3: this.btnRecommend,
      4: this.btnExchange,
      5: btnTen,
      6: this.friendlyPanel.buttons.btnTen,
    };
  }

  #showScore(): void {
    this.barScore.show(ServiceCenter.callService.getCallInfo().score, FULL);
  }

  /**
   * Each check ends the attempt at the first thing in the way. The guide is told before them, so
   * it hears of the tap even when nothing is exchanged.
   */
  #exchange(): void {
    const { activityService, callService } = ServiceCenter;
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerZhaoHuanFreeClick);
    const firstCharge = activityService.getActivityDataByActId(ActId.Act17);
    // Stops the exchange only while the activity is open and its time is missing or 0. With no
    // data for it, or any other status, the attempt goes on.
    if (firstCharge?.status === ActivityState.Open && !firstCharge.act7?.time) {
      Tips.shared.showTips(LANG('call.scoretips2'));
      return;
    }
    // Room is checked before energy, so when both are lacking the energy tip doesn't appear.
    if (!CallRequestUtil.hasRoomFor(1)) return;
    if (callService.checkCallScoreRed()) callService.zhaohuanScoreExchange();
    else Tips.shared.showTips(LANG('call.scoretips'));
  }
}
