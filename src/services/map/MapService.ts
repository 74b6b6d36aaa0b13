/*
 * Turns the server's scene notices into events of this service, with the payload passed on as it
 * came, and sends the player's entering, moving and challenges the other way. It stores nothing
 * about the scene, so a listener that misses an event can't ask for it here later.
 */
import { MapEventNames } from '@/core/events/adventure/MapEventNames';
import type { EventName } from '@/core/GameEvent';
import type { Cell } from '@/core/map/MapPathUtil';
import { msgScene, type Notices } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { ImmediateService } from '../ImmediateService';
import { registerService } from '../ServiceCenter';

/** Talks to the server about the scene that the player stands in, and sends its notices on as events. */
export class MapService extends ImmediateService {
  override init(): void {
    this.#forward('SCSceneEnterNotice', MapEventNames.SceneElementEnter);
    this.#forward('SCSceneMoveNotice', MapEventNames.SceneElementMove);
    this.#forward('SCSceneLeaveNotice', MapEventNames.SceneElementLeave);
    this.#forward('SCSceneBattleNotice', MapEventNames.SceneBattleStatusChange);
    this.#forward('SCSceneShowNotice', MapEventNames.SceneElementLookUpdate);
    // The name changes on the way: a kick notice is heard as `SceneTickNotice`.
    this.#forward('SCSceneKickNotice', MapEventNames.SceneTickNotice);
    this.#forward('SCSceneJumpNotice', MapEventNames.SceneElemetJump);
    this.#forward('SCSceneAttrNotice', MapEventNames.SceneElementAttrUpdate);
    super.init();
  }

  /**
   * Hands the reply itself to the caller, and a failed request rejects there too.
   */
  async enterScene(sceneId: number): Promise<msgScene.SCSceneEnter> {
    return (await NetManager.asyncRequest(msgScene.CSSceneEnter, { sceneId })).data;
  }

  requestBattle(uid: string) {
    return this.ask(msgScene.CSScenePK, { uid });
  }

  /** Reports the cell that the role is heading for, or has stopped on. */
  move(pos: Cell): void {
    this.tell(msgScene.CSSceneMove, { pos });
  }

  /**
   * `Name` ties the two arguments together, so an event whose payload type doesn't fit the notice
   * fails to compile.
   */
  #forward<Name extends keyof Notices>(name: Name, event: EventName<Notices[Name]>): void {
    this.onNotice(name, notice => this.dispatchEvent(event, notice));
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    mapService: MapService;
  }
}
registerService('mapService', MapService, { place: 3 });
