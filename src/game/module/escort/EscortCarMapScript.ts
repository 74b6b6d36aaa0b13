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
/** How far along and across the road a car may be placed; there its words are still on the road. */
const SPREAD = { x: 500, y: 270 };
/** Each car stands so far along from the last: only every third comes near the same place, and by then lower down. */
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
    // One draw for all: cars drawn one by one pile up. Each has a strip of the road to itself, so that all can be read.
    const draw = Math.random();
    for (const [index, car] of cars.entries())
      this.#add(car, (draw + index * STRIDE) % 1, (draw + index / cars.length) % 1);
    this.boxCarMovie.sortChildrenBy((a, b) => a.y - b.y);
    this.listen(escortService, EscortServiceEvents.UserEscortCarChangeEvent, this.#onCarChange);
  }

  #add(car: EscortCarInfo, along: number, across: number): void {
    const item = GamePool.shared.getItemByCreateFun(POOL_SIGN, () => this.dartCarPrefab.create());
    const secondsLeft = Math.trunc((car.endTime! - ServerTimeUtil.now()) / DateUtil.TimeSecond);
    const hasJustStarted = car.define.cfgData.time - secondsLeft <= JUST_STARTED_SECONDS;
    this.#cars.set(car.uid, this.imageMap.addChild(item));
    item.position.set(hasJustStarted ? 0 : SPREAD.x * along, SPREAD.y * across);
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
