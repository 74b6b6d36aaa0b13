import type { MapDefine } from '@/config/rows/map';
import { LoadGroup } from '@/core/const/LoadGroup';
import type { LocationIds } from '@/core/const/LocationIds';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import { GameSound } from '@/core/GameSound';
import { cellUnder, centreOf } from '@/core/map/MapPathUtil';
import { type MapInfo, Terrain } from '@/core/map/Terrain';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { sameId } from '@/core/util/sameId';
import { loader, Node, node, prefab, timers, tweens } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { msgScene } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CameraScript } from './CameraScript';
import { MapSubfaceScript } from './MapSubfaceScript';
import type { SceneElementRuntime } from './runtime/SceneElementRuntime';
import { GroundInput } from './scene/GroundInput';
import { MapSigns } from './scene/MapSigns';
import { cellsBetween, RoleControl } from './scene/RoleControl';
import { SceneElements } from './scene/SceneElements';
import { SceneLoop } from './scene/SceneLoop';
import { SceneNotices } from './scene/SceneNotices';
import { StagedCreation } from './scene/StagedCreation';

const FADE_IN_MS = 1000;
/** How far to the lower right the role begins its entry walk in the west copy. */
const ENTRY_WALK = 200;

export interface MapSceneArgs {
  /** Of the map's row. */
  id: number;
}

/** One map with all who stand on it. It opens, sleeps and closes the parts in "scene/", and is the way to them. */
export class MapSceneScript extends ViewScriptBase<MapSceneArgs> {
  cameraNode = node(Node);
  mapLayer = node(MapSubfaceScript);
  effectClick = node(MovieClipScript);
  avatarShadow = node(Node);
  avatarDown = node(Node);
  avatarMiddel = node(Node);
  avatarUp = node(Node);
  avatarEffect = node(Node);
  avatarName = node(Node);
  sceneElementPrefab = prefab();
  joysticksPrefab = prefab();
  findPathPrefab = prefab();

  cfgMap!: MapDefine;
  terrain!: Terrain;

  #camera!: CameraScript;
  #notices!: SceneNotices;
  #elements!: SceneElements;
  #control!: RoleControl;
  #input!: GroundInput;
  #loop!: SceneLoop;
  #creation!: StagedCreation;
  #isWakeUp = false;

  // ---- opening and closing

  protected override async prepare({ id }: MapSceneArgs): Promise<boolean> {
    const cfgMap = ServiceCenter.cfgService.battleContainer.getMapDefine(id);
    if (!cfgMap) return false;
    this.cfgMap = cfgMap;
    this.#notices = new SceneNotices(this);
    const [entered, preview, mapInfo] = await Promise.all([
      this.#enter(id),
      loader.load(cfgMap.smallUrl, { group: LoadGroup.Map, priority: 0 }),
      loader.load<MapInfo>(cfgMap.mapJson, { group: LoadGroup.Map }),
    ]);
    if (!preview || !mapInfo || this.destroyed) return false;
    console.log('小地图加载完毕');
    this.terrain = new Terrain(mapInfo.mask);
    this.cameraNode.setSize(mapInfo.width, mapInfo.height);
    this.mapLayer.setParam(cfgMap, mapInfo);
    this.#assemble(entered);
    return true;
  }

  async #enter(id: number): Promise<msgScene.SCSceneEnter> {
    const entered = await ServiceCenter.mapService.enterScene(id);
    this.#notices.sceneUid = entered.secneUid;
    return entered;
  }

  #assemble(entered: msgScene.SCSceneEnter): void {
    const { cfgMap, terrain } = this;
    const elements = new SceneElements({
      cfgMap,
      terrain,
      prefab: this.sceneElementPrefab,
      containers: this.#containers,
      onRoleChange: role => this.#onRoleChange(role),
    });
    const signs = new MapSigns(this.effectClick, this.findPathPrefab);
    const control = new RoleControl(elements, { cfgMap, terrain, signs, isAwake: () => this.#isWakeUp });
    this.#camera = this.node.getComponent(CameraScript)!;
    this.#elements = elements;
    this.#control = control;
    this.#loop = new SceneLoop(elements, terrain.mask);
    this.#input = new GroundInput({
      ground: this.mapLayer.node,
      joysticksPrefab: this.joysticksPrefab,
      elements,
      control,
    });
    this.#creation = new StagedCreation(elements, { cfgMap, entered }, () => {
      this.#notices.applyTo({ elements, control });
      this.wakeUp();
      control.continueFindNpc();
    });
  }

  override onEnable(): void {
    if (this.cfgMap.cfgData.click === 1) this.#input.listenWith(this);
    this.playBGM();
    this.#creation.start();
    tweens.from(this.mapLayer.node, { alpha: 0 }, FADE_IN_MS);
  }

  override onDisable(): void {
    for (const part of [this.#creation, this.#loop, this.#control, this.#input]) timers.clearAll(part);
    this.#isWakeUp = false;
    this.#camera.setTarget(undefined);
    this.#elements.clear();
  }

  /** Also for a scene that has loaded its files and was never shown. */
  override onDestroy(): void {
    loader.releaseGroup(LoadGroup.Map);
    DragonBonesRes.shared.clearGroup(LoadGroup.Map);
  }

  #onRoleChange(role: SceneElementRuntime | undefined): void {
    const { cameraPos } = this.cfgMap.cfgData;
    if (cameraPos) this.#camera.setCameraPos(centreOf({ x: Number(cameraPos.x), y: Number(cameraPos.y) }));
    else this.#camera.setTarget(role);
    this.#control.continueFindNpc();
  }

  get #containers() {
    const { avatarShadow, avatarDown, avatarMiddel, avatarUp, avatarEffect, avatarName } = this;
    return {
      shadow: avatarShadow,
      down: avatarDown,
      middle: avatarMiddel,
      up: avatarUp,
      effect: avatarEffect,
      name: avatarName,
    };
  }

  // ---- sleeping and waking

  /** Hides the figures and stops all that moves; the ground stays, for a battle to be fought on. */
  sleep(): void {
    this.#isWakeUp = false;
    this.#camera.updateCamera();
    this.#camera.sleep();
    this.#showElements(false);
    this.#creation.pause();
    this.#loop.stop();
    this.#input.sleep();
    this.#control.sleep();
    for (const player of this.#elements.players) this.#elements.walks.stop(player);
  }

  /** A scene that fell asleep before it was filled goes on with that, and counts as awake afterwards. */
  wakeUp(): void {
    this.#camera.wakeUp();
    this.#showElements(true);
    this.#input.wakeUp();
    this.playBGM();
    if (!this.#creation.isFinished) {
      this.#creation.resume();
      return;
    }
    this.#isWakeUp = true;
    ServiceCenter.mapService.dispatchEvent(MapEventNames.SceneChange);
    this.#loop.start();
    this.allPlayerAutoMove();
    // NPCs may have come during a fight. Not at once, so that the map screen can still call the search off.
    this.#control.continueFindNpcSoon();
  }

  /** Sets everybody off, on a map where players wander. */
  allPlayerAutoMove(): void {
    this.#control.allPlayerAutoMove();
  }

  isWakeUp(): boolean {
    return this.#isWakeUp;
  }

  playBGM(): void {
    const { bgm } = this.cfgMap.cfgData;
    if (bgm) GameSound.playMusic(GameSound.getMusicUrl(bgm));
    else GameSound.stopMusic();
  }

  #showElements(shown: boolean): void {
    for (const container of Object.values(this.#containers)) container.visible = shown;
  }

  // ---- for map screens, the NPC finder and jumps

  /** Whether the server has sent the player out of this scene. */
  isTicked(): boolean {
    return this.#notices.isKicked;
  }

  getMainPlayer(): SceneElementRuntime | undefined {
    return this.#elements.role;
  }

  getAllPlayers(): SceneElementRuntime[] {
    return this.#elements.players;
  }

  getAllNpcs(): SceneElementRuntime[] {
    return this.#elements.npcs;
  }

  /** By the id of its row, also where its turn to appear hasn't come yet. */
  findNpc(cid: number): SceneElementRuntime | undefined {
    this.#creation.bringForward(cid);
    return this.getAllNpcs().find(npc => sameId(npc.getElementVo().cid, cid));
  }

  getAllPets(): SceneElementRuntime[] {
    return this.#elements.pets;
  }

  getSubFaceScript(): MapSubfaceScript {
    return this.mapLayer;
  }

  /** In cells; infinite without a role. */
  getMainPlayerDistance(element: SceneElementRuntime): number {
    const { role } = this.#elements;
    return role ? cellsBetween(role, element) : Number.POSITIVE_INFINITY;
  }

  simulateClickElement(element: SceneElementRuntime): void {
    this.#control.handleClick(element);
  }

  mainPlayerAutoMove(): void {
    const { role } = this.#elements;
    if (role) this.#control.wander(role);
  }

  startAutoFindNpc(): void {
    this.#control.startAutoFindNpc();
  }

  stopAutoFindNpc(): void {
    this.#control.stopAutoFindNpc();
  }

  /** The uid of the NPC that the role is walking to. */
  getClickTarget(): string | undefined {
    return this.#control.clickTarget;
  }

  clearClickTarget(): void {
    this.#control.abandonWalk();
  }

  /** The role walks in from the lower right to where it stands. A walk that is cut short ends there, too. */
  westRoleEnterMove(onEnd: (scene: MapSceneScript) => void): void {
    const { role, walks } = this.#elements;
    if (!role) {
      onEnd(this);
      return;
    }
    const { x, y } = role;
    role.position.set(x + ENTRY_WALK, y + ENTRY_WALK);
    walks.follow(role, {
      path: [cellUnder({ x, y })],
      onEnd: walker => {
        walker.position.set(x, y);
        onEnd(this);
      },
    });
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Map.MapScene]: MapSceneArgs;
  }
}
