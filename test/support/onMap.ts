/** The game in Node with the role on a map, and the hands to play it there. */

import { scenes } from '@server/scene/Scenes';
import { vi } from 'vitest';
import { MainCityMapID } from '@/core/const/adventure/map';
import { LocationIds } from '@/core/const/LocationIds';
import { type Cell, cellUnder, centreOf } from '@/core/map/MapPathUtil';
import { clock, pointer } from '@/engine';
import { goToMap } from '@/game/module/map/goToMap';
import { MapSceneScript } from '@/game/module/map/MapSceneScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgGm, msgScene, type Notices, noticeTypes } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import { NetManager } from '@/net/NetManager';
import { type Game, openGame } from './game';
import { lineIsQuiet } from './localLine';

const LONGEST_WAIT_MS = 60_000;

export class OnMap {
  readonly #requests = vi.spyOn(NetManager.getInstance().socketClient, 'request');

  constructor(readonly game: Game) {}

  get scene(): MapSceneScript {
    return LocationUtil.shared.getLocationView(LocationIds.Map.MapScene)!.getComponent(MapSceneScript)!;
  }

  get role() {
    return this.scene.getMainPlayer()!;
  }

  get cell(): Cell {
    return cellUnder(this.role);
  }

  /** A player, by uid, or an NPC, by the id of its row. */
  element(cid: string | number) {
    const all = [...this.scene.getAllPlayers(), ...this.scene.getAllNpcs()];
    return all.find(element => element.getElementVo().cid === String(cid))!;
  }

  /** Shows the map; its figures are still to come. */
  async show(mapId: number): Promise<void> {
    goToMap(mapId);
    while (LocationUtil.shared.busy) await lineIsQuiet();
  }

  /** Lets frames pass until something holds, and then lets the line settle. */
  async until(holds: () => unknown): Promise<void> {
    for (const end = clock.now + LONGEST_WAIT_MS; !holds(); clock.step()) {
      if (clock.now > end) throw new Error(`Waited in vain until ${holds}`);
    }
    await this.game.settle();
  }

  arrival(): Promise<void> {
    return this.until(() => !this.role.isElementMove());
  }

  /** Where a cell's centre is on the stage. */
  placeOf(cell: Cell): [x: number, y: number] {
    const { x, y } = this.scene.cameraNode.toGlobal(centreOf(cell));
    return [x, y];
  }

  tap(cell: Cell): void {
    pointer.press(...this.placeOf(cell));
    pointer.release(...this.placeOf(cell));
  }

  async gm(order: string, param = ''): Promise<void> {
    await NetManager.asyncRequest(msgGm.CSGmDo, { order, param });
    await this.game.settle();
  }

  /** Has the world push a notice for the role's scene, unless the fields name another. */
  async push<Name extends keyof Notices>(name: Name, fields: Fields<Notices[Name]>): Promise<void> {
    this.game.world.turn(turn => {
      const [role] = turn.onlinePlayers();
      scenes(turn).withPerson(role, scene =>
        role.push(noticeTypes[name], { secneUid: scene.uid, ...fields }),
      );
    });
    await this.game.settle();
  }

  /** The fields of the requests of a type that went out since it was last asked for. */
  sent(type: { command: string }): unknown[] {
    const { calls } = this.#requests.mock;
    const wanted = calls.filter(([{ command }]) => command === type.command);
    calls.splice(0, calls.length, ...calls.filter(call => !wanted.includes(call)));
    return wanted.map(([, fields]) => fields);
  }

  /** The cells that the role has reported. */
  reports(): unknown[] {
    return this.sent(msgScene.CSSceneMove).map(fields => (fields as { pos: Cell }).pos);
  }
}

/** Without the main screen, and with a world that stands still. */
export async function openMap(mapId = MainCityMapID, { crowd = true } = {}): Promise<OnMap> {
  const map = new OnMap(await openGame('lv30', { mainScreen: false }));
  if (!crowd) map.game.sendCrowdsAway();
  await map.show(mapId);
  await map.until(() => map.scene.isWakeUp());
  // What has come by itself hears no tap before the player has had time to see it.
  await map.game.pass(50);
  return map;
}
