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
/** Each lane is moved along so much further than the last, as a share of a car's room, so that they make no columns. */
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
    // Who has just started leads his lane's row from the left edge.
    cars.sort((a, b) => Number(hasJustStarted(b)) - Number(hasJustStarted(a)));
    const draw = Math.random();
    for (let lane = 0; lane < LANES.count; lane++) {
      const row = cars.filter((_, index) => index % LANES.count === lane);
      const shift = row.some(hasJustStarted) ? 0 : (draw + lane * STRIDE) % 1;
      // One pace for all of a lane: nobody's plate comes to lie on another's.
      const framesAStep = Math.ceil(10 + 20 * Math.random());
      for (const [index, car] of row.entries())
        this.#add(car, (index + shift) / row.length, lane, framesAStep);
    }
    this.boxCarMovie.sortChildrenBy((a, b) => a.y - b.y);
    this.listen(escortService, EscortServiceEvents.UserEscortCarChangeEvent, this.#onCarChange);
  }

  #add(car: EscortCarInfo, along: number, lane: number, framesAStep: number): void {
    const item = GamePool.shared.getItemByCreateFun(POOL_SIGN, () => this.dartCarPrefab.create());
    this.#cars.set(car.uid, this.imageMap.addChild(item));
    item.position.set(along * (this.boxCarImage.width - item.width), LANES.top + lane * LANES.height);
    const layers = [this.boxCarImage, this.boxCarMovie, this.boxCarLabel] as const;
    item.getComponent(DartCarScript)!.updataView(car, ...layers, framesAStep);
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

function hasJustStarted({ endTime, define }: EscortCarInfo): boolean {
  const secondsLeft = Math.trunc((endTime! - ServerTimeUtil.now()) / DateUtil.TimeSecond);
  return define.cfgData.time - secondsLeft <= JUST_STARTED_SECONDS;
}
