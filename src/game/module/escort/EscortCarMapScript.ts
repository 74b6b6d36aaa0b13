import { EscortServiceEvents } from '@/core/events/sect/EscortServiceEvents';
import { GamePool } from '@/core/GamePool';
import { DateUtil } from '@/core/util/DateUtil';
import { NodeRecoverUtil } from '@/core/util/NodeRecoverUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Node, node, prefab, Script } from '@/engine';
import type { EscortCarInfo } from '@/services/escort/EscortInfo';
import type { CarRemoval } from '@/services/escort/EscortService';
import { ServiceCenter } from '@/services/ServiceCenter';
import { DartCarScript } from './sub/DartCarScript';

const POOL_SIGN = 'DartCarItem';
/** One below the other, each with room for a car and the plate under it. */
const LANES = { count: 4, top: -40, height: 100 };
/** The share of its room by which each car of a lane may be moved along, so that the lanes make no columns. */
const MOST_SHIFT = 0.35;
/** Each lane is moved so much further than the last. */
const STRIDE = 0.36;
const JUST_STARTED_SECONDS = 3;

/** The cars that were on their run when the window opened. */
export class EscortCarMapScript extends Script {
  dartCarPrefab = prefab();
  imageMap = node(Node);
  boxCarImage = node(Node);
  boxCarMovie = node(Node);
  boxCarLabel = node(Node);

  /** By their owners: a claim may have taken the run's id from the record. */
  readonly #cars = new Map<string, Node>();

  /** Not on enabling, when the layers into which the cars' parts move are still asleep. */
  override onStart(): void {
    const { escortService } = ServiceCenter;
    const cars = Object.values(escortService.getEscortInfo().carDict).filter(car => car.isUnderWay);
    // One draw for all: cars drawn one by one pile up.
    const draw = Math.random();
    for (const [index, car] of cars.entries()) {
      const lane = index % LANES.count;
      const room = this.boxCarMovie.width / Math.ceil((cars.length - lane) / LANES.count);
      const shift = MOST_SHIFT * ((draw + lane * STRIDE) % 1);
      this.#add(car, room * (Math.floor(index / LANES.count) + shift), LANES.top + lane * LANES.height);
    }
    this.boxCarMovie.sortChildrenBy((a, b) => a.y - b.y);
    this.listen(escortService, EscortServiceEvents.UserEscortCarChangeEvent, this.#onCarChange);
  }

  #add(car: EscortCarInfo, x: number, y: number): void {
    const item = GamePool.shared.getItemByCreateFun(POOL_SIGN, () => this.dartCarPrefab.create());
    const secondsLeft = Math.trunc((car.endTime! - ServerTimeUtil.now()) / DateUtil.TimeSecond);
    const hasJustStarted = car.define.cfgData.time - secondsLeft <= JUST_STARTED_SECONDS;
    this.#cars.set(car.uid, this.imageMap.addChild(item));
    item.position.set(hasJustStarted ? 0 : x, y);
    item.getComponent(DartCarScript)!.updataView(car, this.boxCarImage, this.boxCarMovie, this.boxCarLabel);
  }

  #onCarChange({ data }: { data?: unknown }): void {
    const uid = (data as CarRemoval | undefined)?.carInfo.uid ?? '';
    const item = this.#cars.get(uid);
    if (!item) return;
    GamePool.shared.recover(POOL_SIGN, NodeRecoverUtil.recoverNode(item));
    this.#cars.delete(uid);
    ServiceCenter.escortService.getEscortInfo().removeCarInfo(uid);
  }
}
