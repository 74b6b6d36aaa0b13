/*
 * Decides which entrances the player has, places them in six corners and shows or hides whole
 * areas. `#gatherEnters` fills the trees from the config rows that meet their conditions and lays
 * them out at once; `#rebuildIcons` follows later and brings the icons in line with the trees.
 * Separately, `updateButtons` turns the requested flags, the forces and the function gates into
 * the final areas, which icons and smaller views obey. `loadViews` must have completed before
 * `updateButtons` runs, because that touches the views without a check.
 */
import { EnterLayout } from '@/core/const/adventure/map';
import { LocationIds } from '@/core/const/LocationIds';
import { PoolSign } from '@/core/const/PoolSign';
import { ViewUrl } from '@/core/const/ResPath';
import { ScreenAdapterConst } from '@/core/const/views';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { TaskServiceEventNames } from '@/core/events/adventure/TaskServiceEventNames';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { SectServiceEvents } from '@/core/events/sect/SectServiceEvents';
import { GamePool } from '@/core/GamePool';
import { type Class, Node, node, prefab, Script, timers } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceEvents } from '@/services/ServiceBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ActivityPreviewScript } from '../activity/ActivityPreviewScript';
import { MainChatInfoScript } from '../chat/MainChatInfoScript';
import { FunctionPreviewTipsScript } from '../functionopen/FunctionPreviewTipsScript';
import { NpcFindViewScript } from '../maincopy/NpcFindViewScript';
import { TargetTaskMainScript } from '../task/TargetTaskMainScript';
import { EnterCondition } from './EnterCondition';
import { type EnterInfo, EnterTree } from './EnterTree';
import { loadFixedView } from './loadFixedView';
import { MainEnterScript } from './MainEnterScript';
import { QuickControlButtonsScript } from './QuickControlButtonsScript';
import { followSize, isVeryWide, isWide } from './screenWidth';

/** The groups that open windows can hide. The first six are the corners, in the order of `EnterLayout`. */
export enum ShowArea {
  /**
   * The value is the index of the area in the flag arrays, so it has to agree with the order in
   * which callers pass their flags. For a corner it is the `EnterLayout` value less one.
   */
  LeftDown = 2,
  RightTop = 3,
  RightUp = 4,
  TargetTask = 6,
  QuickButtons = 7,
  FunctionPreview = 8,
  ActivityPreview = 9,
}

/** The function that an area waits for. */
const AREA_GATES: Record<number, number | undefined> = {
  [ShowArea.LeftDown]: 8,
  [ShowArea.RightTop]: 7,
  [ShowArea.RightUp]: 9,
  [ShowArea.FunctionPreview]: 15,
};

/** The highest that the right column starts. */
const RIGHT_COLUMN_TOP = 350;

/** 1 shows an area and 0 hides it, whatever the open windows ask. */
type Force = number | null | undefined;

/** What lies over the map between the two bars: the entrances in their corners, and six smaller views. */
export class MainUIScript extends Script {
  boxIcon = node(Node);
  boxRedBall = node(Node);
  boxMoviceClip = node(Node);
  boxLabel = node(Node);
  /**
   * The corner boxes. Their position and size are the input of the trees; the icons themselves go
   * into the shared layers above.
   */
  leftTopButtoms = node(Node);
  leftUpButtoms = node(Node);
  leftBottonButtoms = node(Node);
  rightTopButtoms = node(Node);
  rightUpButtoms = node(Node);
  rightBottonButtoms = node(Node);
  enterPrefab = prefab();

  /** The six are there once `loadViews` has completed, which is before the main UI is shown. */
  chat!: MainChatInfoScript;
  quickButtons!: QuickControlButtonsScript;
  targetTask!: TargetTaskMainScript;
  npcFinder!: NpcFindViewScript;
  activityPreview!: ActivityPreviewScript;
  functionPreview!: FunctionPreviewTipsScript;

  #trees: EnterTree[] = [];
  /**
   * By entrance id. It lags behind the trees between a gathering and the rebuild that follows.
   */
  readonly #icons = new Map<number, MainEnterScript>();
  readonly #forces: Force[] = [];
  /** The flags that were applied last. */
  #areas: number[] | undefined;

  /**
   * The views load one after another, so they are added in this order whatever the loading times.
   */
  async loadViews(): Promise<void> {
    this.chat = await this.#loadView(ViewUrl.MainChatView, MainChatInfoScript);
    this.quickButtons = await this.#loadView(ViewUrl.QuickControlButtons, QuickControlButtonsScript);
    this.targetTask = await this.#loadView(ViewUrl.TargetTaskView, TargetTaskMainScript);
    this.npcFinder = await this.#loadView(ViewUrl.NpcFindView, NpcFindViewScript);
    // Starting hidden makes the first `updateButtons` in the city count as an appearance, which
    // resets the finder.
    this.npcFinder.node.visible = false;
    this.activityPreview = await this.#loadView(ViewUrl.ActivityPreview, ActivityPreviewScript);
    this.functionPreview = await this.#loadView(ViewUrl.FunctionPreviewTips, FunctionPreviewTipsScript);
    // The finder's list drops over whatever lies below it.
    this.node.addChild(this.npcFinder.node);
  }

  override onAwake(): void {
    // Each tree holds the box node itself, not a copy of its numbers, so a later layout picks up
    // where `#fit` has moved it. The pair is the distance between icons, across and down.
    this.#trees = [
      new EnterTree(this.leftTopButtoms, EnterLayout.LeftTop, [100, 100]),
      new EnterTree(this.leftUpButtoms, EnterLayout.LeftUp, [90, 85]),
      new EnterTree(this.leftBottonButtoms, EnterLayout.LeftDown, [100, 90]),
      new EnterTree(this.rightTopButtoms, EnterLayout.RightTop, [82, 85]),
      new EnterTree(this.rightUpButtoms, EnterLayout.RightUp, [80, 85]),
      new EnterTree(this.rightBottonButtoms, EnterLayout.RightDown, [100, 100]),
    ];
    // The trees have to exist by now, since `#fit` lays them out and expects to find the top right
    // one.
    followSize(this, this.#fit);
  }

  override onEnable(): void {
    console.log('mainUIScript onEnable');
    const { playerService, activityService, taskService, sectService, competitionService } = ServiceCenter;
    this.#gatherEnters();
    this.listen(playerService, PlayerServiceEvent.PropertyChange, ({ data: { key } }) => {
      if (key === 'level' || key === 'vip') this.refreshEnterButtons();
    });
    this.listen(activityService, ActivityServiceEvents.ActivityInfoRefreshEvent, this.refreshEnterButtons);
    this.listen(activityService, ActivityServiceEvents.ActivityInfoChangeEvent, this.refreshEnterButtons);
    this.listen(taskService, TaskServiceEventNames.TargetTaskChange, this.refreshEnterButtons);
    this.listen(sectService, SectServiceEvents.SectInfoChangeEvent, this.refreshEnterButtons);
    // An entrance can depend on records that the server refused at first. When they arrive after
    // all, the conditions have to be tested again.
    for (const service of [sectService, competitionService])
      this.listen(service, ServiceEvents.RecordsRenewed, this.refreshEnterButtons);
  }

  // ---- show areas

  /** Applies the flags that the open windows ask for, one for each area. */
  updateButtons(wanted: readonly number[]): void {
    if (!this.node.onStage) return;
    const locations = LocationUtil.shared;
    const previous = this.#areas;
    // A closed gate gives 0 whatever else is asked. Otherwise a force of 0 or 1 replaces the flag,
    // and null or undefined lets it through: force 0 with flag 1 gives 0, force null with flag 1
    // gives 1.
    const areas = wanted.map((flag, area) => {
      const gate = AREA_GATES[area];
      return gate && !locations.isFunOpened(gate, false) ? 0 : (this.#forces[area] ?? flag);
    });
    // Stored before anything is shown, because `#isShown` reads it.
    this.#areas = areas;

    for (const icon of this.#icons.values()) this.#showIfAreaIs(icon);
    this.targetTask.node.visible = this.#isShown(ShowArea.TargetTask);
    this.quickButtons.node.visible = this.#isShown(ShowArea.QuickButtons);
    this.functionPreview.node.visible = this.#isShown(ShowArea.FunctionPreview);
    this.activityPreview.visible = this.#isShown(ShowArea.ActivityPreview) && this.activityPreview.visible;

    const inCity = locations.isLoctionOpen(LocationIds.MainCity.MainCityMapView);
    // The reset happens only when the finder appears. A further call while the player stays in the
    // city leaves an unfolded list as it is.
    if (inCity && !this.npcFinder.node.visible) this.npcFinder.resetView();
    this.npcFinder.node.visible = inCity;

    // The guide is told last, when the nodes are already in their new state. The first call has
    // nothing to compare with and triggers nothing.
    for (const [area, flag] of areas.entries()) {
      if (!previous || previous[area] === flag) continue;
      GuideManager.getInstance().onTrigger(
        flag === 1 ? GuideTrigger.TriggerMainUIAreaShow : GuideTrigger.TriggerMainUIAreaHide,
        area,
      );
    }
  }

  /** Takes effect with the next `updateButtons`. */
  forceShowButtons(forces: readonly Force[]): void {
    for (const [area, force] of forces.entries()) this.#forces[area] = force;
  }

  /**
   * Until flags have been applied for the first time, no area counts as shown.
   */
  #isShown(area: number): boolean {
    return this.#areas?.[area] === 1;
  }

  #showIfAreaIs(icon: MainEnterScript): void {
    icon.visible = this.#isShown(icon.getEnterInfo().layout - 1);
  }

  // ---- entrances

  refreshEnterButtons(): void {
    // The areas are worked out again as well, since the change that brings an entrance, such as a
    // new level, may also open a gate.
    this.#gatherEnters();
    LocationUtil.shared.updateMainUIShowArea();
  }

  getMainEnterById(id: number): MainEnterScript | undefined {
    return this.#icons.get(id);
  }

  /**
   * The guide uses one number range for everything: 0 is the target task, 1 and 2 are quick
   * buttons, 10 to 19 lie in the finder, and the rest are entrance ids. An entrance that is not
   * there gives undefined.
   */
  getGuideNode(index: number): Node | undefined {
    if (index === 0) return this.targetTask.getGuideNode();
    if (index === 1 || index === 2) return this.quickButtons.getGuideNode(index);
    if (index >= 10 && index <= 19) return this.npcFinder.getGuideNode(index);
    return this.getMainEnterById(index)?.node;
  }

  /**
   * The trees are emptied and refilled in one go, with places of 0, 0 that `#layOut` overwrites
   * before anyone reads them. A row with an unknown corner is reported and skipped, so the others
   * still appear.
   */
  #gatherEnters(): void {
    for (const tree of this.#trees) tree.clear();
    for (const cfg of ServiceCenter.cfgService.coreContainer.getAllEnters()) {
      const { id, layout } = cfg.cfgData;
      const tree = this.#treeOf(layout);
      if (!tree) console.warn(`Entrance ${id} names the corner ${layout}, and there is none such`);
      else if (EnterCondition.condition(cfg)) tree.add({ layout, cfg, x: 0, y: 0 });
    }
    this.#layOut();
    timers.later(this, this.#rebuildIcons);
  }

  #rebuildIcons(): void {
    const enters = new Map(
      this.#trees.flatMap(tree => tree.getEnters()).map(enter => [enter.cfg.cfgData.id, enter]),
    );
    // Removing the current entry while walking a Map is allowed and skips none of the others.
    for (const [id, icon] of this.#icons) {
      if (enters.has(id)) continue;
      this.#icons.delete(id);
      icon.clear();
    }
    for (const [id, enter] of enters) {
      const icon = this.#icons.get(id);
      // A kept icon needs the new object: the gathering made fresh ones, and later layouts write
      // their places there and no longer into the old one.
      if (icon) icon.updateEnterInfo(enter);
      else this.#icons.set(id, this.#createIcon(enter));
    }
  }

  #createIcon(enter: EnterInfo): MainEnterScript {
    const parts = GamePool.shared.getItemByCreateFun(PoolSign.MainEnterPrefab, () =>
      this.enterPrefab.create(),
    );
    // The script sits on the icon, not on the prefab's root. `initEnter` moves the parts into the
    // layers and destroys the root, so it must not be used afterwards.
    const icon = parts.child('ImageIcon')!.getComponent(MainEnterScript)!;
    icon.initEnter(enter, {
      icon: this.boxIcon,
      redBall: this.boxRedBall,
      label: this.boxLabel,
      movieClip: this.boxMoviceClip,
    });
    // An icon can arrive while its area is hidden, so it takes on the current state at once.
    this.#showIfAreaIs(icon);
    return icon;
  }

  #treeOf(layout: EnterLayout): EnterTree | undefined {
    return this.#trees.find(tree => tree.corner === layout);
  }

  // ---- layout

  #fit(): void {
    const lift = ScreenAdapterConst.BottomMoveDownHeight;
    this.leftBottonButtoms.bottom = isWide(this.node) ? 200 : 250 + lift;
    this.rightBottonButtoms.bottom = isWide(this.node) ? 200 : 200 + lift;
    Object.assign(
      this.rightTopButtoms,
      isVeryWide(this.node) ? { top: 75, right: 120 } : { top: 150, right: -10 },
    );
    // The corners have moved, so the places are computed first and the icons then put there; the
    // other way round they would keep the old places.
    this.#layOut();
    for (const icon of this.#icons.values()) icon.updatePos();
  }

  /** The right column gives way to the top rows, which grow in number with the running activities. */
  #layOut(): void {
    // The top rows come first because the column's start depends on their last icon. With the box
    // at y 150 and steps of 85, seven icons end in the second row at 235, and 235 + 85 = 320 stays
    // below the minimum, so the column starts at 350. Thirteen icons end at 320 and push it to
    // 405. With no icons the minimum holds.
    const topRows = this.#treeOf(EnterLayout.RightTop)!;
    topRows.layout();
    const lastRow = topRows.getEnters().at(-1)?.y ?? 0;
    this.rightUpButtoms.top = Math.max(RIGHT_COLUMN_TOP, lastRow + topRows.space[1]);
    for (const tree of this.#trees) tree.layout();
  }

  async #loadView<T extends Script>(url: ViewUrl, type: Class<T>): Promise<T> {
    const script = await loadFixedView(url, type);
    this.node.addChild(script.node);
    return script;
  }
}
