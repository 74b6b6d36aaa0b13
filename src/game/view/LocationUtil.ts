import type { LocationDefine } from '@/config/rows/func';
import { byName, registerName } from '@/core/byName';
import { SpecialLocation } from '@/core/const/LocationIds';
import { LoadingStyle, LocationGroup, LocationType } from '@/core/const/views';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { GameSound } from '@/core/GameSound';
import { Tips } from '@/core/Tips';
import { guarded, type Node, type Tap, taps, timers, untilGone } from '@/engine';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GameLayerScript } from '../module/GameLayerScript';
import { errand } from './errand';
import { LoadingViewMgr } from './LoadingViewMgr';
import { idOf, type Location, MAIN_CITY, OpenLocations, STORY_MAP } from './OpenLocations';
import { placeWindow } from './placeWindow';
import type { ArgsOf, Opening, ShownHandler } from './ViewArgs';
import { ViewUtil } from './ViewUtil';
import { loadErrorMap, WindowLoad } from './WindowLoad';

const OVERLAY_DELAY_MS = 1000;
/** On no line that can be played on does a window take so long; what waits behind it goes first. */
const LONGEST_LOAD_MS = 60_000;

interface OpenRequest {
  row: LocationDefine;
  args: object | undefined;
  shown: ShownHandler | undefined;
  tap: Tap | undefined;
  answer(view?: Node): void;
}

/** Opens every window by its id, one at a time. */
export class LocationUtil extends OpenLocations {
  static readonly shared = new LocationUtil();

  /** For each window, when the one last asked for has gone again or isn't coming. */
  readonly #ends = new Map<number, Promise<void>>();
  #loading: WindowLoad | undefined;
  #preViewList: OpenRequest[] = [];
  #preMapUILocId = 0;

  // ---- opening and closing

  /**
   * Asks for a window. The answer is its view once it is on the screen, or nothing where it isn't coming; `shown` runs
   * with the view at that very moment.
   */
  showLocationView<Id extends number>(id: Id, ...[args, shown]: Opening<Id>): Promise<Node | undefined> {
    return this.#turnTo(id, args as object | undefined, shown);
  }

  /**
   * For what the game shows the player in between: asks for a window and answers once he is back from it, whether it came
   * at all.
   */
  async visit<Id extends number>(id: Id, ...[args, shown]: Opening<Id>): Promise<boolean> {
    const view = await this.#request(id, args as object | undefined, shown);
    await untilGone(view);
    return view !== undefined;
  }

  /**
   * For a question that the game asks by itself: it waits until the player has answered an open one, and the next that
   * this brings. `argsNow` has nothing to give where the question has settled itself by then.
   */
  async showInTurn<Id extends number>(id: Id, argsNow: () => ArgsOf<Id> | undefined): Promise<void> {
    for (let question = this.questionId; question; question = this.questionId) {
      await this.untilClosed(question);
      await new Promise<void>(next => timers.later(GameLayerScript.shared!, next));
    }
    const args = argsNow();
    if (args) void taps.unasked(() => this.showLocationView<number>(id, { ...args, isUnasked: true }));
  }

  /** For what several may ask for at once: while it is there or on its way, nothing is asked for. */
  showOnce<Id extends number>(id: Id, ...opening: Opening<Id>): void {
    if (!this.isComing(id)) void this.showLocationView(id, ...opening);
  }

  /** For a window that somebody else has opened: answers once it has gone, also where it is still on its way. */
  async untilClosed(id: number): Promise<void> {
    await this.#ends.get(id);
  }

  /**
   * For the news that the game can't go on: whatever loads or waits is dropped, and an open window of this id
   * gives way to the new one.
   */
  showLocationViewFirst<Id extends number>(id: Id, ...opening: Opening<Id>): void {
    this.#dropWaiting(() => true);
    this.#abandonLoad();
    LoadingViewMgr.instance.retire();
    this.#close(id);
    void this.showLocationView(id, ...opening);
  }

  /** Closes a window. One that is still on its way never shows. */
  removeLocationView(id: number): void {
    this.#dropWaiting(row => idOf(row) === id);
    if (this.isLocationLoading(id)) this.#abandonLoad();
    this.#close(id);
    this.#loadNext();
  }

  /** For `ViewUtil`, which closes every view. */
  onRemoveView(view: Node): void {
    const id = this.idOfView(view);
    if (id === undefined) return;
    this.loc2node.delete(id);
    this.updateMainUIShowArea();
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerLocClose + id);
  }

  /** For a restart, after which nobody waits for an answer. */
  clear(): void {
    this.#preViewList = [];
    this.#stopLoading();
    this.loc2node.clear();
    this.#ends.clear();
    this.curMainPanelLoctionId = 0;
    this.#preMapUILocId = 0;
    loadErrorMap.clear();
  }

  /** Another map ends the player's errand, a window that he opens himself doesn't. Offers and cards lie on other layers. */
  #turnTo(id: number, args: object | undefined, shown: ShownHandler | undefined): Promise<Node | undefined> {
    const view = this.#request(id, args, shown);
    if (!this.isComing(id)) return view;
    const type = ServiceCenter.cfgService.funcContainer.getLocationDefine(id)?.cfgData.type;
    if (type === LocationType.MapUI) errand.end();
    if (type === LocationType.Dialog && taps.current) errand.lookAt(this.untilClosed(id));
    return view;
  }

  async #request(
    id: number,
    args: object | undefined,
    shown: ShownHandler | undefined,
  ): Promise<Node | undefined> {
    console.log('开始打开定位：', id);
    if (id === SpecialLocation.SVIP) {
      byName('GameManager')?.getInstance().currentSDK?.callMethod('openSVIP');
      return undefined;
    }
    const row = ServiceCenter.cfgService.funcContainer.getLocationDefine(id);
    if (!row) {
      console.error('无效locationId:', id);
      return undefined;
    }
    const objection = this.#objectionTo(row);
    if (objection) {
      console.error(objection, id, row.cfgData.name);
      return undefined;
    }
    const coming = new Promise<Node | undefined>(answer =>
      this.#preViewList.push({ row, args, shown, answer, tap: taps.current }),
    );
    this.#ends.set(id, coming.then(untilGone));
    this.#close(id);
    this.#loadNext();
    return coming;
  }

  #objectionTo(row: LocationDefine): string | undefined {
    const { funId, group } = row.cfgData;
    // Windows that a restart closes may ask for others as they go.
    if (!this.hasScene) return 'No game scene is open for';
    if (funId && !this.isFunOpened(funId)) return '功能还未开放';
    if (this.isLoctionOpen(row) && !group) return '定位已经打开，请确认是不是单例定位:';
    if (this.isLocationLoading(row)) return '定位正在加载中';
    if (this.isWaiting(row)) return '定位已经在预打开列表中！！！！';
    return undefined;
  }

  #loadNext(): void {
    if (this.#preViewList.length === 0) return;
    if (this.#loading) console.log('当前有页面在加载中！', idOf(this.#loading.row));
    else void this.#load(this.#preViewList.shift()!);
  }

  async #load({ row, args, shown, answer, tap }: OpenRequest): Promise<void> {
    const load = new WindowLoad(row, args ?? row.cfgData.args, answer, tap);
    this.#loading = load;
    if (load.hasOverlay) LoadingViewMgr.instance.show(OVERLAY_DELAY_MS, LoadingStyle.Nomal);
    timers.once(load, LONGEST_LOAD_MS, () => {
      void load.tellFailure();
      this.#abandonLoad();
      this.#loadNext();
    });
    const view = await load.run();
    timers.clearAll(load);
    if (this.#loading !== load) return;
    if (load.hasOverlay) LoadingViewMgr.instance.hide();
    // No fault in showing one window may keep the next from loading.
    guarded(() => view && this.#show(view, row));
    if (this.#loading === load) this.#loading = undefined;
    const isShown = view && !view.destroyed;
    guarded(() => isShown && shown?.(view));
    answer(isShown ? view : undefined);
    this.#loadNext();
  }

  #show(view: Node, row: LocationDefine): void {
    const { id, type, sound } = row.cfgData;
    if (view.destroyed) return;
    if (type === LocationType.MapUI) this.curMainPanelLoctionId = id;
    placeWindow(view, row);
    // It has closed itself as it was enabled.
    if (view.destroyed) return;
    this.loc2node.set(id, { row, view });
    console.log('打开面板成功', id);
    if (row.getTypeParam().m !== undefined) ViewUtil.shared.updateMaskAlpha();
    this.updateMainUIShowArea();
    this.updateBossTipsView();
    this.updateMainCityButtonState();
    this.updateMainTitle();
    if (sound) GameSound.playSound(GameSound.getSoundUrl(sound));
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerLocOpen + id);
  }

  #close(id: number): void {
    const view = this.getLocationView(id);
    if (view) ViewUtil.shared.removeView(view);
  }

  #dropWaiting(isMeant: (row: LocationDefine) => boolean): void {
    const dropped = this.#preViewList.filter(({ row }) => isMeant(row));
    this.#preViewList = this.#preViewList.filter(({ row }) => !isMeant(row));
    for (const { answer } of dropped) answer();
  }

  #abandonLoad(): void {
    this.#stopLoading()?.answer();
  }

  #stopLoading(): WindowLoad | undefined {
    const load = this.#loading;
    if (!load) return undefined;
    this.#loading = undefined;
    timers.clearAll(load);
    if (load.hasOverlay) LoadingViewMgr.instance.hide();
    load.abandon();
    return load;
  }

  // ---- map and battle screens

  /**
   * Replaces the map screen and remembers the old one; without an id it only closes it. It answers as
   * `showLocationView` does.
   */
  async switchMapUI<Id extends number>(
    id?: Id,
    args?: Opening<Id>[0],
    shown?: ShownHandler,
  ): Promise<Node | undefined> {
    const current = this.getLocationViewByGroup(LocationGroup.MapUI);
    this.#preMapUILocId = (current && this.idOfView(current)) ?? this.#preMapUILocId;
    if (id) return this.#turnTo(id, { ...args, fromLocId: this.#preMapUILocId }, shown);
    ViewUtil.shared.removeViewByGroup(LocationGroup.MapUI);
    return undefined;
  }

  /** Goes back to the main city if that is where the player came from, else to the story. */
  async switchPreMapUI(id?: number, shown?: ShownHandler): Promise<Node | undefined> {
    const target = id || this.#preMapUILocId;
    if (!target) return undefined;
    if (target === MAIN_CITY) return this.switchMapUI(MAIN_CITY, undefined, shown);
    const { chapterId } = ServiceCenter.mainCopyService.mainCopyInfo;
    return this.switchMapUI(STORY_MAP, { chapterId }, shown);
  }

  /** Replaces the battle interface; without an id it only closes it. */
  async switchBattleUI<Id extends number>(
    id?: Id,
    args?: Opening<Id>[0],
    shown?: ShownHandler,
  ): Promise<Node | undefined> {
    if (id) return this.#request(id, args as object | undefined, shown);
    ViewUtil.shared.removeViewByGroup(LocationGroup.BattleUI);
    return undefined;
  }

  // ---- questions

  get hasScene(): boolean {
    return GameLayerScript.shared?.node.onStage ?? false;
  }

  /** Whether a function is unlocked; if not, a tip says what it takes. */
  isFunOpened(funId: number, showTip = true): boolean {
    const functions = ServiceCenter.functionOpenService;
    if (functions.isOpen(funId)) return true;
    const text = showTip && functions.closedText(funId);
    if (text) Tips.shared.showTips(text);
    return false;
  }

  isLocationLoading(location: Location): boolean {
    return this.#loading !== undefined && idOf(this.#loading.row) === idOf(location);
  }

  /** Whether it waits for another window to load. */
  isWaiting(location: Location): boolean {
    return this.#preViewList.some(request => idOf(request.row) === idOf(location));
  }

  /** Whether it is open or on its way. */
  isComing(location: Location): boolean {
    return this.isLoctionOpen(location) || this.isLocationLoading(location) || this.isWaiting(location);
  }

  /** Whether another map screen is on its way. */
  get isChangingMap(): boolean {
    return this.#comingRows.some(({ cfgData }) => cfgData.type === LocationType.MapUI);
  }

  /** The windows in front of the main screen, also those on their way. */
  get dialogIds(): number[] {
    return this.#idsFrom(LocationType.Dialog);
  }

  /** One that the player has yet to answer. */
  get questionId(): number | undefined {
    return this.#idsFrom(LocationType.Alert)[0];
  }

  /** Of the windows that are open or on their way, on this layer or in front of it. */
  #idsFrom(layer: LocationType): number[] {
    const open = [...this.loc2node.values()].map(({ row }) => row);
    return [...open, ...this.#comingRows]
      .filter(({ cfgData }) => (cfgData.type ?? LocationType.Dialog) >= layer)
      .map(idOf);
  }

  get #comingRows(): LocationDefine[] {
    const waiting = this.#preViewList.map(({ row }) => row);
    return this.#loading ? [this.#loading.row, ...waiting] : waiting;
  }

  /** Whether any window is loading. */
  get busy(): boolean {
    return this.#loading !== undefined;
  }
}

declare module '@/core/byName' {
  interface NamedClasses {
    LocationUtil: typeof LocationUtil;
  }
}
registerName('LocationUtil', LocationUtil);
