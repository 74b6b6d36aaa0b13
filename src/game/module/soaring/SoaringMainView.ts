/*
 * Shows a season's level and progress above one of two pages. prepare settles which season is
 * meant, and onEnable then binds the listeners and opens a page, whose callback draws. #draw
 * refreshes the heading and passes the season on to the open page through their common base, so a
 * page needn't listen for these events itself. When the activity refreshes, the window closes if
 * the season is over, or else draws and claims waiting level rewards.
 */
import { ROAD_TAB } from '@/core/const/activity/soaring';
import type { LocationIds } from '@/core/const/LocationIds';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { TabsScript } from '../kit/TabsScript';
import { offerCard, passOf } from './pass';
import { SoaringTabBase } from './SoaringTabBase';
import { SoaringTaskView } from './SoaringTaskView';

interface SoaringArgs {
  /** A closed one stands for the open season of its edition. */
  actId?: number;
  /** From 1, the tab of the task page to begin on. */
  index?: number;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Soaring.SoaringMainView]: SoaringArgs;
    [LocationIds.Soaring.SoaringMainViewTwo]: SoaringArgs;
  }
}

/**
 * Indices of the pages in tabs, which the guide and the opening rely on.
 */
const [REWARD_PAGE, TASK_PAGE] = [0, 1];

/** The soaring pass of either edition: how far the player is, over its rewards and its tasks. */
export class SoaringMainView extends ViewScriptBase<SoaringArgs> {
  tabs = node(TabsScript);
  labelLevel = node(Label);
  imgProgressBar = node(CustomProgressBar);
  imgTitle = node(Image);
  imgActivate = node(Node);

  /**
   * Set by prepare, and may differ from args.actId; everything after it uses this one.
   */
  #actId = 0;

  protected override prepare({ actId = 0 }: SoaringArgs): boolean {
    const { activityService } = ServiceCenter;
    const open = activityService.getActIdsByActTypeId(activityService.getActTypeIdByActId(actId) ?? 0);
    // A season that is still open is kept. If 5 is asked for while 7 and 8 are open, the last, 8,
    // is taken; with none open the result is 0, which brings the tip and a false answer.
    this.#actId = open.includes(actId) ? actId : (open.at(-1) ?? 0);
    if (!this.#actId) Tips.shared.showTips(LANG('activity.actopendes1'));
    return this.#actId > 0;
  }

  override onEnable(): void {
    const { activityService } = ServiceCenter;
    const { index } = this.args;
    // The id is bound as a value here, which works because prepare has set it before.
    this.onClick(this.imgActivate, offerCard, this.#actId);
    this.listen(activityService, ActivityServiceEvents.ActivityInfoChangeEvent, this.#draw);
    this.listen(activityService, ActivityServiceEvents.ActivityInfoRefreshEvent, this.#onRefresh);
    this.tabs.open(index ? TASK_PAGE : REWARD_PAGE, () => this.#draw());
    // Follows tabs.open because the page has to exist. index counts from 1, so 2 becomes tab 1 of
    // the task page, and a missing one is falsy and leaves the reward page.
    if (index) this.tabs.page(SoaringTabBase)!.refreshView(this.#actId, index - 1);
  }

  /** Node 1 is whichever button leads on to the present stage. */
  override getGuideNode(index: number): Node | undefined {
    if (index === 0) return this.btnClose;
    // Leads one step at a time: first the tab of the task page, then the road's tab, and on the
    // road the battle button.
    if (this.tabs.index !== TASK_PAGE) return this.tabs.buttons[TASK_PAGE];
    const page = this.tabs.page(SoaringTaskView);
    return page?.taskBox.index === ROAD_TAB ? page.road.imgBattleBtn : page?.taskBox.buttons[ROAD_TAB];
  }

  #onRefresh(): void {
    // Tested before drawing, so a season that has ended is neither drawn nor claimed from.
    if (!ServiceCenter.activityService.activityIsOpenByActId(this.#actId)) {
      this.close();
      return;
    }
    this.#draw();
    if (passOf(this.#actId).hasLevelRewards)
      ServiceCenter.activityService.activityAct8LevelClaims(this.#actId);
  }

  #draw(): void {
    const { activityContainer } = ServiceCenter.cfgService;
    const { level, exp, title, isUpgarde } = passOf(this.#actId);
    const needed = activityContainer.getAct8rewardDefine(this.#actId, level)?.cfgData.exp;
    // Takes the last row for the highest level, so the rows must be in order of level and there
    // must be at least one.
    const top = activityContainer.getAct8rewardDefines(this.#actId).at(-1)!.cfgData.level;
    this.labelLevel.text = LANG('soaring.level', level, top);
    this.imgProgressBar.show(exp, needed, LANG('common.maxlevel'));
    this.imgTitle.skin = ActivityUtil.getAct8Title(title);
    this.imgActivate.visible = !isUpgarde;
    // Goes to whichever page is open, rewards or tasks.
    this.tabs.page(SoaringTabBase)!.refreshView(this.#actId);
  }
}
