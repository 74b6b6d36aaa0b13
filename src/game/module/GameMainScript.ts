/*
 * Builds the main screen view by view, opens the first map, and then serves as the shared entry
 * point to those views. Start-up is one chain of awaited loads, each view put on its layer once it
 * is ready; a step that throws skips all the later ones and ends in a fatal alert whose answer
 * restarts the game. The map and battle scripts are looked up through LocationUtil at each access
 * and never stored here. The end of a shake and the delayed preload hang on timers bound to this
 * script, so disabling it drops them.
 */
import { registerName } from '@/core/byName';
import { LoadGroup } from '@/core/const/LoadGroup';
import { LocationIds } from '@/core/const/LocationIds';
import { PrefabUrl, ResPath, ViewUrl } from '@/core/const/ResPath';
import { LayerType, LocationGroup } from '@/core/const/views';
import { GameSound } from '@/core/GameSound';
import { LoadError } from '@/core/LoadError';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { host, loader, type Node, node, Script, stage, timers, tweens } from '@/engine';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { GameManager } from '../GameManager';
import { AlertUtil } from '../view/AlertUtil';
import { LocationUtil } from '../view/LocationUtil';
import { TweenUtil } from '../view/TweenUtil';
import { GameLayerScript } from './GameLayerScript';
import { GuideMainScript } from './guide/GuideMainScript';
import { ControlBarScript } from './main/ControlBarScript';
import { loadFixedView } from './main/loadFixedView';
import { MainTitleScript } from './main/MainTitleScript';
import { MainUIScript } from './main/MainUIScript';
import { OpenCloudEffect } from './main/OpenCloudEffect';
import type { MapSceneScript } from './map/MapSceneScript';

const { Battle, Copy, Guide } = LocationIds;
const SHAKE_MS = 2000;
const PRELOAD_DELAY_MS = 5000;
const PRELOADED_ATLASES = ['pet', 'font', 'jjc'];

type ShakeHandler = (root: GameMainScript) => void;

/** The root of the game: builds the main screen, opens the first map, and is the way to both for everyone else. */
export class GameMainScript extends Script {
  /** That of the newest game scene. */
  static shared: GameMainScript | undefined;

  openCloudScript = node(OpenCloudEffect);

  /** Each of the four is absent until its view has loaded. */
  mainTitle: MainTitleScript | undefined;
  mainGuide: GuideMainScript | undefined;
  mainUI: MainUIScript | undefined;
  controlBar: ControlBarScript | undefined;

  /**
   * Found by a string name, with the class imported as a type only, so this module doesn't pull in
   * the map's code at run time. It is undefined while the map scene isn't there, so callers must
   * allow for that at each use.
   */
  get mapScene(): MapSceneScript | undefined {
    return LocationUtil.shared
      .getLocationView(LocationIds.Map.MapScene)
      ?.getComponent('game/module/map/MapSceneScript');
  }

  get mapUI(): Node | undefined {
    return LocationUtil.shared.getLocationViewByGroup(LocationGroup.MapUI);
  }

  get battleScene(): { isBoss(): boolean } | undefined {
    return LocationUtil.shared
      .getLocationView(Battle.BattleMain)
      ?.getComponent('game/module/battle/BattleMainScript');
  }

  override onAwake(): void {
    GameMainScript.shared = this;
  }

  override onEnable(): void {
    this.listen(stage, 'focus', this.#onFocus);
  }

  override onStart(): void {
    // Neither prefab is awaited, so the main screen doesn't wait for the tips, and `#onFailure`
    // answers only for `#start`.
    void Tips.shared.init(PrefabUrl.TipsPrefabUrl);
    void Tips.shared.initPowerChangePrefab(PrefabUrl.PowerChangePrefabUrl);
    this.#start().catch(error => this.#onFailure(error));
  }

  override onDisable(): void {
    // A shake cut short here never reaches `#endShake`, so the handler given to `shakeBattleLayer`
    // isn't called then.
    timers.clearAll(this);
  }

  override onDestroy(): void {
    GameSound.clear();
    console.log('GameMainDestroy');
  }

  /**
   * Shakes the map layer as well as the battle layer. After 2000 ms `#endShake` puts both back and
   * passes this script to the handler, if there is one.
   */
  shakeBattleLayer(handler?: ShakeHandler): void {
    for (const layer of this.#shakenLayers) TweenUtil.sceneShake(layer);
    timers.once(this, SHAKE_MS, this.#endShake, handler);
  }

  /** Leaves a cut-scene for the story map. */
  breakStroy(): void {
    const locations = LocationUtil.shared;
    locations.removeLocationView(Guide.GuideTalkView);
    locations.removeLocationView(Battle.CGBattleUIView);
    locations.switchMapUI(Copy.MainCopyMapUI, {
      chapterId: ServiceCenter.mainCopyService.mainCopyInfo.chapterId,
    });
    if (this.controlBar) this.controlBar.node.visible = true;
    GuideManager.getInstance().lockAutoFight();
  }

  /** The opening story has played to its end. */
  endOpeningStory(): void {
    // The end view isn't one of the two that `breakStroy` removes, so that call doesn't take it
    // away again.
    LocationUtil.shared.showLocationView(Guide.GuideCGEndView);
    this.breakStroy();
  }

  reconnect(): void {
    GameManager.getInstance().restart();
  }

  /**
   * The loads run one after another, so the fields fill in the order title, guide, main UI,
   * control bar. The first map opens only when all four are in place.
   */
  async #start(): Promise<void> {
    this.mainTitle = this.#place(
      await loadFixedView(ViewUrl.MainTitle, MainTitleScript),
      LayerType.MainTitle,
    );
    this.mainGuide = this.#place(
      await loadFixedView(ViewUrl.GuideMainView, GuideMainScript),
      LayerType.Guide1,
    );
    const mainUI = await loadFixedView(ViewUrl.MainUIView, MainUIScript);
    // The main UI loads its own parts before it joins its layer, so it isn't put on the screen
    // half built.
    await mainUI.loadViews();
    this.mainUI = this.#place(mainUI, LayerType.MainUI);
    this.controlBar = this.#place(
      await loadFixedView(ViewUrl.ControlBar, ControlBarScript),
      LayerType.ControlUI,
    );

    this.#openFirstScene();
    // The delay counts from the opening of the first scene, which keeps these extra loads out of
    // the start-up itself.
    timers.once(this, PRELOAD_DELAY_MS, this.#preload);
    GameManager.getInstance().currentSDK?.enterGameHandler();
  }

  /**
   * Hands the view back so that a field can be set in the same expression, which also means that a
   * filled field holds a view already on its layer.
   */
  #place<View extends Script>(view: View, type: LayerType): View {
    this.#layers.addToLayer(view.node, this.#layers.getLayer(type));
    return view;
  }

  #onFailure(error: unknown): void {
    // The awaited loads can fail after the scene has gone; an alert would then appear over
    // whatever came next.
    if (this.destroyed) return;
    // A failed load is told to the player with its path but not reported to the host. Any other
    // error is reported, and the player sees only a general text.
    if (!(error instanceof LoadError)) host.reportError(error);
    const text = error instanceof LoadError ? LANG('main.loadFailed', error.path) : LANG('main.startFailed');
    AlertUtil.showFatal(text, () => this.reconnect());
  }

  #openFirstScene(): void {
    const locations = LocationUtil.shared;
    locations.updateMainUIShowArea();
    const { mainCopyInfo, hook } = ServiceCenter.mainCopyService;
    locations.switchMapUI(Copy.MainCopyMapUI, { chapterId: mainCopyInfo.chapterId });
    if (hook) locations.showLocationView(Copy.OffLineRewardView);
  }

  async #preload(): Promise<void> {
    const options = { priority: 4, group: LoadGroup.PreLoginGroup };
    // Each name becomes a path: 'pet' gives the atlas folder followed by `pet.atlas`.
    const atlases = PRELOADED_ATLASES.map(name => `${ResPath.Atlas}${name}.atlas`);
    for (const atlas of atlases) loader.keep(atlas);
    await loader.loadAll(atlases, options);
    console.log('预加载完毕');
  }

  #onFocus(): void {
    if (!GameSound.isCloseMusic) GameSound.playDefaultMusic();
  }

  #endShake(handler: ShakeHandler | undefined): void {
    for (const layer of this.#shakenLayers) {
      // The tweens must stop before the position is reset, or one still running would move the
      // layer off again. The reset takes (0, 0) to be the resting place of both layers.
      tweens.clear(layer);
      layer.position.set(0, 0);
    }
    handler?.(this);
  }

  get #layers(): GameLayerScript {
    return this.node.getComponent(GameLayerScript)!;
  }

  get #shakenLayers(): Node[] {
    // The start and the end of a shake both take their layers from here, so each layer that was
    // shaken is also put back.
    return [LayerType.Map, LayerType.Battle].map(type => this.#layers.getLayer(type));
  }
}

registerName('GameMainScript', GameMainScript);
