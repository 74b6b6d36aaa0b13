import { ViewUrl } from '@/core/const/ResPath';
import { LaunchManager } from '@/core/LaunchManager';
import type { Node } from '@/engine';
import { type LoginAlert, LoginAlertViewScript } from './script/LoginAlertViewScript';

/** The alerts of the start scene: one at a time, the others wait their turn. */
export class LoginAlerts {
  /** The first is the one that shows, or is about to. */
  #queue: LoginAlert[] = [];
  #view?: Node;

  constructor(readonly scene: Node) {}

  get pending(): readonly LoginAlert[] {
    return this.#queue;
  }

  show(alert: LoginAlert): void {
    this.#queue.push(alert);
    if (this.#queue.length === 1) void this.#open(alert);
  }

  /** Closes the first one unanswered. */
  close(): void {
    this.#view?.destroy();
    this.#view = undefined;
    this.#queue.shift();
    if (this.#queue.length > 0) void this.#open(this.#queue[0]);
  }

  closeAll(): void {
    this.#queue = [];
    this.close();
  }

  async #open(alert: LoginAlert): Promise<void> {
    const view = await LaunchManager.instance
      .loadView(ViewUrl.LoginAlertView)
      .catch(error => console.error(error));
    if (this.scene.destroyed || this.#queue[0] !== alert) {
      view?.destroy();
      return;
    }
    const answer = (choice: 0 | 1) => {
      this.close();
      alert.handler?.(choice);
    };
    // An alert that can't be shown mustn't keep the road waiting.
    if (!view) return answer(1);
    view.getComponent(LoginAlertViewScript)?.setParam({ ...alert, handler: answer });
    this.#view = this.scene.addChild(view);
  }
}
