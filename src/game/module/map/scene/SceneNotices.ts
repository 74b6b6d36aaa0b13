import { LocationIds } from '@/core/const/LocationIds';
import { AlertStyle } from '@/core/const/views';
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import type { EventName } from '@/core/GameEvent';
import { centreOf } from '@/core/map/MapPathUtil';
import type { Script } from '@/engine';
import { AlertUtil } from '@/game/view/AlertUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgScene } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { SceneElementRuntime } from '../runtime/SceneElementRuntime';
import type { RoleControl } from './RoleControl';
import { isOwnUid, type SceneElements } from './SceneElements';

const CITY = LocationIds.MainCity.MainCityMapView;

interface Subjects {
  elements: SceneElements;
  control: RoleControl;
}

/**
 * Keeps a map's elements in step with the server. It listens from before the scene is entered and holds back what
 * it hears until all elements stand: else whoever left meanwhile would stay for ever.
 */
export class SceneNotices {
  /** The instance that was entered; notices for any other are ignored. */
  sceneUid: number | undefined;
  isKicked = false;
  #subjects: Subjects | undefined;
  readonly #backlog: ((subjects: Subjects) => void)[] = [];

  constructor(private readonly script: Script) {
    this.#hear(MapEventNames.SceneElementMove, onMove);
    this.#hear(MapEventNames.SceneElementEnter, onEnter);
    this.#hear(MapEventNames.SceneElementLeave, onLeave);
    this.#hear(MapEventNames.SceneElementLookUpdate, onLook);
    this.#hear(MapEventNames.SceneElementAttrUpdate, onAttributes);
    this.#hear(MapEventNames.SceneElemetJump, onJump);
    script.listen(ServiceCenter.mapService, MapEventNames.SceneTickNotice, ({ data }) => this.#onKick(data));
    script.listen(ServiceCenter.mapService, MapEventNames.SceneBattleStatusChange, ({ data }) => {
      for (const unitUid of [data.attUnitUid, data.defUnitUid]) {
        this.#subjects?.elements.getElementByUnitId(unitUid)?.showBattleStatus();
      }
    });
  }

  /** Catches up, and from now on acts at once. */
  applyTo(subjects: Subjects): void {
    this.#subjects = subjects;
    for (const apply of this.#backlog.splice(0)) apply(subjects);
  }

  #hear<Notice extends { secneUid: number }>(
    event: EventName<Notice>,
    handle: (notice: Notice, subjects: Subjects) => void,
  ): void {
    this.script.listen<Notice>(ServiceCenter.mapService, event, ({ data }) => {
      const apply = (subjects: Subjects) => data.secneUid === this.sceneUid && handle(data, subjects);
      if (this.#subjects) apply(this.#subjects);
      else this.#backlog.push(apply);
    });
  }

  async #onKick({ secneUid }: msgScene.SCSceneKickNotice): Promise<void> {
    if (secneUid !== this.sceneUid) return;
    this.isKicked = true;
    // After a battle, the map screen asks by itself.
    if (LocationUtil.shared.isLoctionOpen(LocationIds.Battle.BattleMain)) return;
    // There is one alert at a time, and a second would be dropped.
    await this.script.whileEnabled(LocationUtil.shared.untilClosed(LocationIds.Core.AlertView));
    const style = AlertStyle.SingleButton;
    await this.script.whileEnabled(AlertUtil.show('踢出场景,回到主城！', { style }));
    leaveMap();
  }
}

/** For the city, which is opened anew if the kick was from there; for the story while the city is still closed. */
function leaveMap(): void {
  const locations = LocationUtil.shared;
  const { funId } = ServiceCenter.cfgService.funcContainer.getLocationDefine(CITY)!.cfgData;
  locations.removeLocationView(CITY);
  if (funId && !locations.isFunOpened(funId, false)) locations.switchMapUI(LocationIds.Copy.MainCopyMapUI);
  else locations.switchMapUI(CITY);
}

function onMove({ uid, npcUid, pos }: msgScene.SCSceneMoveNotice, { elements }: Subjects): void {
  const send = (element: SceneElementRuntime | undefined, key: string | number) => {
    if (element) elements.walks.goTo(element, pos);
    else console.log('找不到元素移动：', key);
  };
  if (uid && !isOwnUid(uid)) send(elements.player(uid), uid);
  if (npcUid > 0) send(elements.npc(npcUid), npcUid);
}

function onEnter({ player, npcs }: msgScene.SCSceneEnterNotice, { elements, control }: Subjects): void {
  if (player) elements.createPlayer(player);
  for (const record of npcs) {
    elements.removeNpc(record.npcUid);
    elements.createSpecialNpc(record);
  }
  if (npcs.length > 0) control.continueFindNpcSoon();
}

function onLeave({ uid, npcUids }: msgScene.SCSceneLeaveNotice, { elements }: Subjects): void {
  if (uid) elements.removePlayer(uid);
  for (const npcUid of npcUids) elements.removeNpc(npcUid);
}

function onLook({ player, npc }: msgScene.SCSceneShowNotice, { elements }: Subjects): void {
  if (player) elements.redressPlayer(player);
  if (npc) elements.redressNpc(npc);
}

function onAttributes({ player, npc }: msgScene.SCSceneAttrNotice, { elements }: Subjects): void {
  const setPower = (element: SceneElementRuntime | undefined, power: number) => {
    if (element) element.getElementVo().power = power;
  };
  if (player) setPower(elements.player(player.uid), player.power);
  if (npc) setPower(elements.npc(npc.npcUid), npc.power);
}

function onJump({ unitUid, pos }: msgScene.SCSceneJumpNotice, { elements, control }: Subjects): void {
  const element = elements.getElementByUnitId(unitUid);
  if (!element) return;
  if (element === elements.role) control.abandonWalk();
  elements.walks.stop(element);
  element.position.copyFrom(centreOf(pos));
  const vo = element.getElementVo();
  if (!vo.isPlayer()) return;
  // The old track would lead the pet back to where they came from.
  element.getTrackArray().splice(0, Number.POSITIVE_INFINITY, { x: pos.x, y: pos.y });
  const pet = elements.petOf(vo.uid);
  if (!pet) return;
  elements.walks.stop(pet);
  pet.position.copyFrom(centreOf(elements.petCellBeside(pos, vo)));
}
