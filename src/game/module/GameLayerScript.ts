import { byName } from '@/core/byName';
import { PoolSign } from '@/core/const/PoolSign';
import { LayerType } from '@/core/const/views';
import { GamePool } from '@/core/GamePool';
import { LayerViewBox } from '@/core/LayerViewBox';
import { ArrayUtil } from '@/core/util/ArrayUtil';
import { Node, node, Script, taps } from '@/engine';
import { notchInsets } from '../view/notchInsets';
import { SHAKE } from '../view/TweenUtil';

const MASK_ALPHA = 0.6;

/** Owns the fourteen layers of the game scene and the masks that dim what lies behind a window. */
export class GameLayerScript extends Script {
  /** That of the newest game scene. */
  static shared: GameLayerScript | undefined;

  /** Its children are the layers, in the order of `LayerType`. */
  layer = node(Node);
  /** The masks of all layers, in the order they were added. */
  readonly arrayLayerMask: LayerViewBox[] = [];

  /** Whether the player is in a window that dims what lies below it. */
  static get isInWindow(): boolean {
    return GameLayerScript.shared?.window !== undefined;
  }

  /** The newest window that dims what lies below it. An announcement on the alerts' layer does so by itself. */
  get window(): Node | undefined {
    return this.arrayLayerMask.at(-1)?.getTargetView() ?? this.getLayer(LayerType.Alert).nodes.at(-1);
  }

  override onAwake(): void {
    GameLayerScript.shared = this;
  }

  override onEnable(): void {
    const insets = notchInsets();
    if (!insets) return;
    console.log('需要适配刘海屏');
    this.layer.top = insets.top;
    this.layer.bottom = insets.bottom;
  }

  getLayer(type: LayerType): Node {
    return this.layer.children[type] as Node;
  }

  addToMapLayer(view: Node): Node {
    return this.addToLayer(view, this.getLayer(LayerType.Map));
  }

  addToMapUILayer(view: Node): Node {
    return this.addToLayer(view, this.getLayer(LayerType.MapUI));
  }

  addToBattleLayer(view: Node): Node {
    return this.addToLayer(view, this.getLayer(LayerType.Battle));
  }

  addToBattleUILayer(view: Node): Node {
    return this.addToLayer(view, this.getLayer(LayerType.BattleUI));
  }

  addToViewLayer(view: Node, withMask = false): Node {
    return this.addToLayer(view, this.getLayer(LayerType.View), { withMask });
  }

  addToDialogLayer(view: Node, withMask = false, alpha = MASK_ALPHA): Node {
    return this.addToLayer(view, this.getLayer(LayerType.Dialog), { withMask, alpha });
  }

  addToAlertLayer(view: Node, withMask = false): Node {
    return this.addToLayer(view, this.getLayer(LayerType.Alert), { withMask });
  }

  addToTipsLayer(view: Node): Node {
    return this.addToLayer(view, this.getLayer(LayerType.Tips));
  }

  addToLayer(view: Node, layer: Node, { withMask = false, alpha = MASK_ALPHA } = {}): Node {
    if (view.parent === layer) return view;
    // Whoever taps beside it may close it unseen.
    if (withMask) taps.came(layer.addChild(this.#takeMask(view, alpha)));
    taps.came(view);
    return layer.addChild(view);
  }

  /** Takes a view and its masks off the screen. */
  removeView(view: Node, destroy = true): void {
    taps.went(view);
    for (const mask of this.arrayLayerMask.filter(other => other.getTargetView() === view)) {
      taps.went(mask);
      ArrayUtil.removeValue(this.arrayLayerMask, mask);
      mask.removeFromParent();
      mask.offClick(this);
      mask.dispose();
      GamePool.shared.recover(PoolSign.LayerMask, mask);
    }
    view.removeFromParent();
    if (destroy) view.destroy();
  }

  /** Only one mask dims the screen: the newest of those whose window wants any dimming. */
  updateMaskAlpha(): void {
    let chosen = false;
    for (const mask of this.arrayLayerMask.toReversed()) {
      const wanted = paramsOf(mask)?.m ?? 0;
      if (chosen) mask.alpha = 0;
      else if (wanted > 0) mask.alpha = wanted;
      chosen ||= wanted > 0;
    }
  }

  onMaskClicked(mask: LayerViewBox): void {
    if (!mask.parent) return;
    const view = mask.getTargetView();
    if (!view) {
      console.error('遮罩携带信息错误');
      return;
    }
    if (paramsOf(mask)?.clickBlankClose) byName('ViewUtil')?.shared.removeView(view);
  }

  #takeMask(view: Node, alpha: number): LayerViewBox {
    const mask = GamePool.shared.getItemByClass(PoolSign.LayerMask, LayerViewBox);
    mask.setTargetView(view);
    mask.fill = '#000000';
    mask.alpha = alpha;
    mask.touch = 'catch';
    // The layers keep clear of a notch, and some are shaken; the dimming covers the screen all the same.
    mask.top = -(this.layer.top ?? 0) - SHAKE;
    mask.bottom = -(this.layer.bottom ?? 0) - SHAKE;
    mask.left = -SHAKE;
    mask.right = -SHAKE;
    this.onClick(mask, this.onMaskClicked, mask);
    this.arrayLayerMask.push(mask);
    return mask;
  }
}

function paramsOf(mask: LayerViewBox) {
  const view = mask.getTargetView();
  return view && byName('LocationUtil')?.shared.getLocationCfgByView(view)?.getTypeParam();
}
