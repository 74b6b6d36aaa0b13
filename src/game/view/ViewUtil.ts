import { byName, registerName } from '@/core/byName';
import { LocationGroup } from '@/core/const/views';
import { ArrayUtil } from '@/core/util/ArrayUtil';
import type { Node } from '@/engine';
import { GameLayerScript } from '../module/GameLayerScript';

/** Knows which views are open and which holds each group, and is the one road by which a view is closed. */
export class ViewUtil {
  static readonly shared = new ViewUtil();

  /** The views of the View layer, in opening order. */
  readonly currentViews: Node[] = [];
  /** Dialogs and alerts, in opening order. */
  readonly currentDialogs: Node[] = [];
  readonly #group2view = new Map<string, Node>();

  get hasCurrentPanel(): boolean {
    return this.currentViews.length > 0;
  }

  showMapView(view: Node, group: string = LocationGroup.Map): void {
    this.#takeGroup(view, group);
    layers().addToMapLayer(view);
  }

  showMapUIView(view: Node, group: string = LocationGroup.MapUI): void {
    this.#takeGroup(view, group);
    layers().addToMapUILayer(view);
  }

  showBattleView(view: Node, group: string = LocationGroup.Battle): void {
    this.#takeGroup(view, group);
    layers().addToBattleLayer(view);
  }

  showBattleUIView(view: Node, group: string = LocationGroup.BattleUI): void {
    this.#takeGroup(view, group);
    layers().addToBattleUILayer(view);
  }

  showView(view: Node, group?: string, withMask = false): void {
    this.#takeGroup(view, group);
    this.currentViews.push(view);
    layers().addToViewLayer(view, withMask);
  }

  showDialog(view: Node, group?: string, { withMask = true, alpha = 0.8 } = {}): void {
    this.#takeGroup(view, group);
    this.currentDialogs.push(view);
    layers().addToDialogLayer(view, withMask, alpha);
  }

  showAlert(view: Node, group?: string, withMask = true): void {
    this.#takeGroup(view, group);
    this.currentDialogs.push(view);
    layers().addToAlertLayer(view, withMask);
  }

  getViewByGroup(group: string): Node | undefined {
    return this.#group2view.get(group);
  }

  /** Closes and destroys a view; without one, the newest of the View layer. */
  removeView(view = this.currentViews.at(-1)): void {
    if (!view) return;
    for (const [group, holder] of this.#group2view) {
      if (holder === view) this.#group2view.delete(group);
    }
    ArrayUtil.removeValue(this.currentViews, view);
    ArrayUtil.removeValue(this.currentDialogs, view);
    byName('LocationUtil')?.shared.onRemoveView(view);
    layers().removeView(view);
    this.updateMaskAlpha();
  }

  removeDialog(view: Node): void {
    this.removeView(view);
  }

  removeAlert(view: Node): void {
    this.removeView(view);
  }

  removeAllView(): void {
    for (const view of this.currentViews.toReversed()) this.removeView(view);
  }

  /** Closes dialogs and alerts. */
  removeAllDialog(): void {
    for (const view of this.currentDialogs.toReversed()) this.removeView(view);
  }

  removeViewByGroup(group: string): void {
    const holder = this.#group2view.get(group);
    if (holder) this.removeView(holder);
  }

  updateMaskAlpha(): void {
    layers().updateMaskAlpha();
  }

  /** For a restart, which closes the scene with all its views. */
  clear(): void {
    this.#group2view.clear();
    this.currentViews.length = 0;
    this.currentDialogs.length = 0;
  }

  /** The books are kept before a view is placed, because it may close itself the moment it is enabled. */
  #takeGroup(view: Node, group: string | undefined): void {
    if (!group || this.#group2view.get(group) === view) return;
    this.removeViewByGroup(group);
    this.#group2view.set(group, view);
  }
}

function layers(): GameLayerScript {
  if (!GameLayerScript.shared) throw new Error('Views are shown in the game scene, and it is not open yet');
  return GameLayerScript.shared;
}

declare module '@/core/byName' {
  interface NamedClasses {
    ViewUtil: typeof ViewUtil;
  }
}
registerName('ViewUtil', ViewUtil);
