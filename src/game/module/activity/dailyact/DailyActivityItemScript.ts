/*
 * Draws one entry of the list of recurring events and leads the player to it. The fixed parts are
 * set when the row gets its data; what depends on the moment is drawn separately, and again
 * whenever activities or daily counts change. Two events are hunts on the story map, described in
 * a small table, and differ from the rest in title, count, red dot and destination. A tap on the
 * go button looks up the open activity at that moment.
 */
import type { DailyActDefine } from '@/config/rows/activity';
import { CAPTURE_FUNCTION, DailyActId, GHOST_FUNCTION } from '@/core/const/activity/activity';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { MaterialListScript } from '../../material/MaterialListScript';
import { listenToActivities } from '../follow';

const { Activity, Copy, DaNaoTianGong } = LocationIds;

interface Hunt {
  /** The function that opens it. */
  gate: number;
  counter: TimesId;
  /**
   * A function, so the text is looked up at each draw and not while the module loads.
   */
  title: () => string;
}

/** The two that take place on the story map, so many times a day. */
const HUNTS: Partial<Record<DailyActId, Hunt>> = {
  [DailyActId.ZhuoYao]: {
    gate: CAPTURE_FUNCTION,
    counter: TimesId.GrabFree,
    title: () => LANG('activity.grabghostdes1'),
  },
  [DailyActId.ZhuoGuei]: {
    gate: GHOST_FUNCTION,
    counter: TimesId.Hunts,
    title: () => LANG('activity.grabghostdes2'),
  },
};

/** One recurring event: when it runs, what it yields, and the way to it. */
export class DailyActivityItemScript extends ListItemBase<DailyActDefine> {
  imagePicture = node(Image);
  labelName = node(Label);
  labelRank = node(Node);
  labelTime = node(Label);
  labelTitle = node(Label);
  labelCount = node(Label);
  btnAdd = node(Node);
  rewards = node(MaterialListScript);
  btnRule = node(Node);
  btnGo = node(Node);
  imageRed = node(Node);

  get #id(): DailyActId {
    return this.data.cfgData.id;
  }

  /**
   * Undefined while no activity of this type is open; with several, the first one stands for the
   * event.
   */
  get #openId(): number | undefined {
    return ServiceCenter.activityService.getActIdsByActTypeId(this.data.cfgData.acttype)[0];
  }

  override onAwake(): void {
    this.onClick(this.btnAdd, () => CommonViewUtil.showBuyTimesView(TimesId.GrabFree, LANG('common.catch')));
    this.onClick(this.btnRule, () => CommonViewUtil.showRuleTipsView(this.data.cfgData.explain));
    this.onClick(this.labelRank, this.#showRankRewards);
    this.onClick(this.btnGo, this.#go);
  }

  /**
   * Both sources lead to the same redraw, so a count that is bought or an event that opens shows
   * while the list is up.
   */
  override onEnable(): void {
    listenToActivities(this, this.#drawState);
    this.listen(ServiceCenter.timesService, TimesServiceEvents.RefreshTimes, this.#drawState);
  }

  override updateItem(): void {
    const { reward, isrank, timedes } = this.data.cfgData;
    this.imagePicture.skin = this.data.res;
    this.labelName.text = LANG(`activity.dailyname${this.#id}`);
    this.labelRank.visible = isrank === 1;
    this.labelTime.text = timedes;
    this.rewards.updateReward(reward);
    this.#drawState();
  }

  /**
   * Sets every part that can change on each call, because a row may go from closed to open and
   * back while it is shown.
   */
  #drawState(): void {
    const { functionOpenService, timesService: times } = ServiceCenter;
    const hunt = HUNTS[this.#id];
    // An event outside the table has no gate and passes undefined here.
    const isOpen = functionOpenService.isOpen(hunt?.gate);
    this.btnAdd.visible = this.#id === DailyActId.ZhuoYao && isOpen;
    this.btnGo.visible = isOpen;
    // Hunts never show the dot, even while open; for the others it means that the event is
    // running.
    this.imageRed.visible = !hunt && this.#openId !== undefined;
    // Emptied first, so that the count stays blank in the two cases below that do not set it.
    this.labelCount.text = '';
    if (!hunt) this.labelTitle.text = this.data.cfgData.des;
    else if (!isOpen) this.labelTitle.text = functionOpenService.closedText(hunt.gate);
    else {
      this.labelTitle.text = `${hunt.title()}：`;
      // With 3 of 10 left this reads "3/10".
      this.labelCount.text = `${times.getSubNumById(hunt.counter)}/${times.getTimesMax(hunt.counter)}`;
    }
  }

  #showRankRewards(): void {
    const locations = LocationUtil.shared;
    const rankDatas = ServiceCenter.cfgService.copyContainer.getGongchengRankDefines();
    // This event has a reward window of its own; the others share the one that takes brackets as
    // an argument.
    if (this.#id === DailyActId.DNTG) locations.showLocationView(DaNaoTianGong.DNTGRewardView);
    else locations.showLocationView(Activity.DailyActRankView, { rankDatas });
  }

  #go(): void {
    const actId = this.#openId;
    // The button can be visible while the event is not running, since its visibility follows the
    // function and not the activity.
    if (actId === undefined) {
      Tips.shared.showTips(LANG('activity.actopendes1'));
      return;
    }
    const { dntgService, mainCopyService } = ServiceCenter;
    const locations = LocationUtil.shared;
    // Handed on to each way out instead of being called here, so the list is not taken away before
    // the destination is asked for.
    const close = () => locations.removeLocationView(Activity.DailyActivityView);
    if (HUNTS[this.#id])
      locations.switchMapUI(Copy.MainCopyMapUI, { chapterId: mainCopyService.mainCopyInfo.chapterId }, close);
    else if (this.#id === DailyActId.DNTG) dntgService.enter(actId, close);
    else locations.showLocationView(this.data.cfgData.localid, undefined, close);
  }
}
