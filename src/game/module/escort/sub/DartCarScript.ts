import { LocationIds } from '@/core/const/LocationIds';
import { TimeFormatUtil } from '@/core/text/TimeFormatUtil';
import { MathUtil } from '@/core/util/MathUtil';
import { Label, Node, node, Script, timers } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { EscortCarInfo } from '@/services/escort/EscortInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { askPlayer } from '../../kit/askPlayer';
import { CountdownScript } from '../../kit/CountdownScript';

/** One car on the road. While it is there, its parts stand in the road's layers. */
export class DartCarScript extends Script {
  imageMyCar = node(Node);
  spriteEffect = node(Node);
  clip = node(MovieClipScript);
  boxWords = node(Node);
  labelName = node(Label);
  labelSubTime = node(CountdownScript);

  /** The parts that are lent out, with their places in the prefab. */
  #lent: { part: Node; x: number; y: number }[] = [];
  #car!: EscortCarInfo;

  override onEnable(): void {
    this.onClick(this.spriteEffect, this.#onClick);
  }

  updataView(
    car: EscortCarInfo,
    imageLayer: Node,
    movieLayer: Node,
    labelLayer: Node,
    framesAStep: number,
  ): void {
    this.#car = car;
    this.#lend(this.imageMyCar, imageLayer);
    this.#lend(this.spriteEffect, movieLayer);
    this.#lend(this.boxWords, labelLayer);
    this.imageMyCar.visible = car.isOwn;
    this.labelName.text = '';
    askPlayer(this.node, car.uid, { nick: true }, ({ nick }) => {
      this.labelName.text = nick;
    });
    this.clip.setSkin(car.define.carPath, 'dartCar');
    this.labelSubTime.until(car.endTime!, {
      format: seconds => TimeFormatUtil.formatTimeString(seconds),
      done: () => ServiceCenter.escortService.takeOffRoad(car),
    });
    this.#standAt(this.spriteEffect.x, imageLayer.width);
    timers.everyFrames(this, framesAStep, this.#step, imageLayer.width);
  }

  override onDisable(): void {
    timers.clearAll(this);
    for (const { part, x, y } of this.#lent.splice(0)) this.node.addChild(part).position.set(x, y);
  }

  #lend(part: Node, layer: Node): void {
    this.#lent.push({ part, x: part.x, y: part.y });
    part.moveTo(layer);
  }

  /** Whoever reaches the end of the road begins it anew, so that cars and words are always to be seen whole. */
  #step(roadWidth: number): void {
    const { x, width } = this.spriteEffect;
    this.#standAt(x + width >= roadWidth ? 0 : x + 1, roadWidth);
  }

  /** The words are wider than the car, and stay on the road at its ends. */
  #standAt(x: number, roadWidth: number): void {
    for (const { part, x: home } of this.#lent) part.x = x + home;
    this.boxWords.x = MathUtil.clamp(this.boxWords.x, 0, roadWidth - this.boxWords.width);
  }

  #onClick(): void {
    if (this.#car.isFairGame)
      LocationUtil.shared.showLocationView(LocationIds.Sect.EscortCarInfoView, { uid: this.#car.uid });
  }
}
