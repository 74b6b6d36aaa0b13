import { MainCityMapID } from '@/core/const/adventure/map';
import { GameConst } from '@/core/const/GameConst';
import { type Cell, centreOf } from '@/core/map/MapPathUtil';
import type { Scene, Unit } from './Scene';

/** What somebody does, step by step; each step yields the seconds that it takes. */
export type Doing = Generator<number, void>;

/** A unit that the world itself moves about. */
export abstract class Stroller<Own extends Unit = Unit> {
  /** It stands, with nothing begun. */
  isIdle = true;
  #doing: Doing | undefined;
  #secondsLeft = 0;

  constructor(
    protected readonly scene: Scene,
    readonly unit: Own,
  ) {}

  /** Drops whatever it was about. */
  begin(doing: Doing): void {
    this.isIdle = false;
    this.#doing = doing;
    this.#secondsLeft = 0;
  }

  tick(): void {
    this.#secondsLeft -= 1;
    while (this.#secondsLeft <= 0) {
      const step = this.#doing?.next();
      if (!step || step.done) this.begin(this.nextDoing());
      else this.#secondsLeft = step.value;
    }
  }

  /** Must take some time. */
  protected abstract nextDoing(): Doing;

  /**
   * The world's second is too coarse to call out corners, so only the goal is told: the clients plan the same way
   * to it, with the same code. It yields the time that this way takes.
   */
  protected *walkTo(goal: Cell): Doing {
    const from = this.unit.pos;
    const points = [from, ...this.scene.terrain.route(centreOf(from), goal)].map(centreOf);
    if (points.length === 1) return;
    const length = points
      .slice(1)
      .reduce((sum, { x, y }, leg) => sum + Math.hypot(x - points[leg].x, y - points[leg].y), 0);
    const inCity = this.scene.map.cfgData.id === MainCityMapID;
    this.scene.move(this.unit, goal);
    yield Math.ceil(length / (inCity ? GameConst.common_user_move_maincity : GameConst.common_user_move));
  }

  protected *linger(leastSeconds: number, mostSeconds: number): Doing {
    this.isIdle = true;
    yield leastSeconds + Math.random() * (mostSeconds - leastSeconds);
    this.isIdle = false;
  }
}
