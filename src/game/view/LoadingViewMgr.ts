import { LoadingStyle } from '@/core/const/views';
import type { Node } from '@/engine';
import { LoadingViewScript } from '../module/core/loading/LoadingViewScript';
import { GameLayerScript } from '../module/GameLayerScript';

/** Holds the one loading overlay, shown while a window loads or an answer is late. */
export class LoadingViewMgr {
  static readonly instance = new LoadingViewMgr();

  #overlay: LoadingViewScript | undefined;

  /** Start-up loading hands the view over. */
  init(view: Node): void {
    this.#overlay = view.getComponent(LoadingViewScript);
  }

  show(delayMs = 500, style = LoadingStyle.Nomal): void {
    if (!this.#overlay || this.#overlay.destroyed) return;
    this.#overlay.setParam(delayMs, style);
    GameLayerScript.shared?.addToTipsLayer(this.#overlay.node);
  }

  hide(): void {
    this.#overlay?.node.removeFromParent();
  }

  /** Until the next start: it lies above the alerts, and would swallow the tap on the last one. */
  retire(): void {
    this.hide();
    this.#overlay = undefined;
  }
}
