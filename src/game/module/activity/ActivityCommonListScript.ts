import { LocationIds } from '@/core/const/LocationIds';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Image, loader, Node, node, type Template, taps, timers } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ActivityBaseScript } from './ActivityBaseScript';
import { CLOSE_NODE } from './ActivityViewBase';
import { listenToActivities } from './follow';

interface ActivityListArgs {
  actEnterId: number;
  /** The tab to begin with. Where it isn't open, another that has its page stands in; without one, the first. */
  actId?: number;
  mainEnterId?: number;
}

/** Guide indexes below this are tabs, the others belong to the page. */
const GUIDED_TABS = 5;
const TABS_BEFORE_CHOSEN = 2;

/** The open activities of one entrance, a tab and a page each. A page is loaded at its first showing, and kept. */
export class ActivityCommonListScript extends ViewScriptBase<ActivityListArgs> {
  imageTitle = node(Image);
  panelTitleList = node(CustomListScript<number>);
  boxContent = node(Node);

  #actIds: number[] = [];
  #actId = 0;
  readonly #actContentMap = new Map<number, Node>();

  protected override async prepare({ actId }: ActivityListArgs): Promise<boolean> {
    const open = this.#openIds();
    if (open.length === 0) {
      Tips.shared.showTips(LANG('activity.actenddes1'));
      return false;
    }
    this.#actId = open.find(id => id === actId) ?? open.find(id => pageOf(id) === pageOf(actId)) ?? open[0];
    await this.#loadPage(this.#actId);
    return this.#openIds().length > 0;
  }

  override onEnable(): void {
    const { activityContainer } = ServiceCenter.cfgService;
    this.imageTitle.skin = activityContainer.getActEnterDefine(this.args.actEnterId)?.actIconRes;
    this.panelTitleList.setSelectHandler(index => {
      void this.#show(index);
      this.#tellGuide();
    });
    listenToActivities(this, this.#fillTabs);
    this.#fillTabs();
  }

  override getGuideNode(index: number): Node | undefined {
    if (index === CLOSE_NODE) return this.btnClose;
    if (index < GUIDED_TABS) return this.panelTitleList.getItemByIndex(index);
    return this.#actContentMap.get(this.#actId)?.getComponent(ActivityBaseScript)?.getGuideNode(index);
  }

  #openIds(): number[] {
    return ServiceCenter.activityService.getActIdsByEnterId(this.args.actEnterId, true);
  }

  #fillTabs(): void {
    const open = this.#openIds();
    if (open.length === 0) {
      this.close();
      return;
    }
    if (String(open) === String(this.#actIds)) return;
    const index = this.#actIds.length > 0 ? 0 : Math.max(0, open.indexOf(this.#actId));
    this.#actIds = open;
    this.panelTitleList.setParam(open);
    this.panelTitleList.scrollToItemMiddle(index, TABS_BEFORE_CHOSEN);
    this.panelTitleList.selectItem(index, false);
    void this.#show(index);
    // The guide must first hear that the window has opened.
    timers.afterFrames(this, 2, this.#tellGuide);
  }

  async #show(index: number): Promise<void> {
    const turns = this.#actId !== this.#actIds[index];
    this.#actId = this.#actIds[index];
    for (const [actId, page] of this.#actContentMap) page.visible = actId === this.#actId;
    const tap = taps.current;
    const page = await this.#loadPage(this.#actId);
    taps.resume(tap);
    // Where another activity has ended, it has turned under the player's finger.
    if (page && turns) taps.came(page);
  }

  #tellGuide(): void {
    GuideManager.getInstance().onTrigger(
      GuideTrigger.TriggerFuliTabChange,
      this.#actIds.indexOf(this.#actId),
    );
  }

  async #loadPage(actId: number): Promise<Node | undefined> {
    const path = pageOf(actId);
    const prefab = path && !this.#actContentMap.has(actId) && (await loader.load<Template>(path));
    // The tab may have been tapped again meanwhile, or left.
    if (prefab && !this.destroyed && !this.#actContentMap.has(actId)) {
      const page = prefab.create();
      page.getComponent(ActivityBaseScript)?.setParam({ actId });
      page.visible = actId === this.#actId;
      this.#actContentMap.set(actId, this.boxContent.addChild(page));
    }
    return this.#actContentMap.get(actId);
  }
}

/** The description of an activity's page. */
function pageOf(actId: number | undefined): string | undefined {
  const { getActivityDefine, getActPanelDefine } = ServiceCenter.cfgService.activityContainer;
  return getActPanelDefine(getActivityDefine(actId)?.param?.id)?.cfgData.path;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.ActivityCommonListView]: ActivityListArgs;
    [LocationIds.Activity.ActivityFuliCommonListView]: ActivityListArgs;
  }
}
