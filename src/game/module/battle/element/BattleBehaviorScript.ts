import type { AttackPhase } from '@/core/const/battle/battle';
import { AvatarAction } from '@/core/util/AvatarDirectionUtil';
import { Script, tweens } from '@/engine';
import type { BattleElementRuntime } from '../runtime/BattleElementRuntime';

type Done = () => void;
type Leg = readonly [dx: number, dy: number, ms: number];

/** By the `skillAction` of a skill. */
const SKILL_ACTIONS: Partial<Record<number, AvatarAction>> = {
  1: AvatarAction.Attack,
  2: AvatarAction.Skill,
};
const KNOCK_BACK = 30;
const REELING: Leg = [-80, -50, 80];
const FLYING_OUT: Leg = [800, 1000, 300];

/** What a fighter does: run, strike, reel and fall. Whoever waits for one of these always hears of its end. */
export class BattleBehaviorScript extends Script {
  declare node: BattleElementRuntime;

  /** Waits for the action that is playing. */
  #waiting: Done | undefined;
  #hasFallen = false;

  /** Without `seconds` it goes at its own pace. */
  moveTo(_phase: AttackPhase, x: number, y: number, seconds: number | undefined, done?: Done): void {
    const element = this.node;
    const distance = Math.hypot(x - element.x, y - element.y);
    if (!this.#hasFallen) tweens.clear(element);
    if (this.#hasFallen || distance === 0) {
      done?.();
      return;
    }
    this.#play(AvatarAction.Move, true);
    tweens.to(element, { x, y }, (seconds ?? distance / element.getBattleVo().moveSpeed) * 1000, { done });
  }

  toStand(): void {
    this.#play(AvatarAction.Stand, true);
  }

  /** A skill without an action is over at once. */
  attack(skillAction: number | undefined, done: Done): void {
    const action = SKILL_ACTIONS[skillAction ?? 0];
    if (action === undefined) done();
    else this.#play(action, false, done);
  }

  hit(done: Done): void {
    this.#play(AvatarAction.Hit, false, done);
  }

  /** It does nothing more from then on. */
  toDead(done?: Done): void {
    this.#play(AvatarAction.Down, false, done);
    this.#hasFallen = true;
  }

  /** Flies off the field, and does nothing more. */
  outScene(): void {
    if (this.#hasFallen) return;
    this.#hasFallen = true;
    const legs = this.node.getBattleVo().isAttacker ? [FLYING_OUT] : [REELING, FLYING_OUT];
    // A wide screen shows where the flight ends.
    this.#slide(legs, () => this.node.fadeTo(0));
  }

  hitBack(done?: Done): void {
    const back = this.node.getBattleVo().isAttacker ? KNOCK_BACK : -KNOCK_BACK;
    this.#slide(
      [
        [back, back, 200],
        [-back, -back, 150],
      ],
      done,
    );
  }

  get hasFallen(): boolean {
    return this.#hasFallen;
  }

  clear(): void {
    tweens.clear(this.node);
    this.#waiting = undefined;
    this.#hasFallen = false;
  }

  /** An action that is cut short counts as over: a fighter may be struck in the middle of its own blow. */
  #play(action: AvatarAction, loop: boolean, done?: Done): void {
    while (this.#waiting && !this.#hasFallen) this.#endAction();
    if (this.#hasFallen) {
      done?.();
      return;
    }
    this.#waiting = done;
    this.node.showAction(action, loop, done && (() => this.#endAction()));
  }

  #endAction(): void {
    const done = this.#waiting;
    this.#waiting = undefined;
    done?.();
  }

  #slide([[dx, dy, ms], ...rest]: readonly Leg[], done?: Done): void {
    const element = this.node;
    tweens.to(element, { x: element.x + dx, y: element.y + dy }, ms, {
      done: rest.length > 0 ? () => this.#slide(rest, done) : done,
    });
  }
}
