import { AvatarAction, AvatarDirectionUtil, type Facing } from '@/core/util/AvatarDirectionUtil';
import { Script, tweens } from '@/engine';
import type { AvatarHandler } from '@/game/avatar/Avatar';
import type { SceneElementRuntime } from '../runtime/SceneElementRuntime';

/** Walks and turns an element of the map. */
export class ElementBehaviorScript extends Script {
  declare node: SceneElementRuntime;

  #moving = false;

  initScript(): void {
    this.#moving = false;
    this.faceDirection(this.node.getElementVo().direction);
  }

  isMoving(): boolean {
    return this.#moving;
  }

  /** Walks straight to a point, by default at its own speed. A walk under way ends, and its `done` never runs. */
  moveTo(x: number, y: number, seconds?: number, done?: () => void): void {
    const { node } = this;
    this.stop();
    const distance = Math.hypot(x - node.x, y - node.y);
    if (distance === 0) {
      done?.();
      return;
    }
    this.faceTo(x, y);
    this.showAction(AvatarAction.Move, true);
    this.#moving = true;
    const ms = 1000 * (seconds || distance / node.getElementVo().moveSpeed);
    tweens.to(node, { x, y }, ms, {
      done: () => {
        this.stop();
        done?.();
      },
    });
  }

  /** Does nothing, not even `done`, for no offset. */
  moveBy(dx: number, dy: number, seconds?: number, done?: () => void): void {
    if (dx !== 0 || dy !== 0) this.moveTo(this.node.x + dx, this.node.y + dy, seconds, done);
  }

  faceTo(x: number, y: number): void {
    const dx = x - this.node.x;
    const dy = y - this.node.y;
    if (dx !== 0 || dy !== 0) this.faceDirection(AvatarDirectionUtil.getDirection(dx, dy));
  }

  faceDirection(facing: Facing): void {
    this.node.faceDirection(facing);
  }

  showAction(action: AvatarAction, loop: boolean, onEnd?: AvatarHandler): void {
    this.node.showAction(action, loop, onEnd);
  }

  /** Under the joystick the legs keep going, since its next move is about to come. */
  stop(): void {
    this.clear();
    if (!this.node.getJoyStickCtr()) this.showAction(AvatarAction.Stand, true);
  }

  clear(): void {
    tweens.clear(this.node);
    this.#moving = false;
  }
}
