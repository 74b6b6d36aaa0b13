import type { PoolSign } from '@/core/const/PoolSign';
import { GamePool } from '@/core/GamePool';
import { NodeRecoverUtil } from '@/core/util/NodeRecoverUtil';
import { type Node, type Template, timers, tweens } from '@/engine';

/** One leg of a label's way: after `wait` it takes `ms` to reach a scale and an alpha and to rise so many pixels. */
export interface Step {
  ms: number;
  wait?: number;
  scale?: number;
  alpha?: number;
  rise?: number;
}

export interface LabelKind {
  sign: PoolSign;
  /** How much later than the one before each label of a fighter appears. */
  stagger?: number;
  steps: readonly Step[];
}

/** The pooled labels of one kind that float over one fighter. */
export class FloatingLabels {
  readonly #shown = new Set<Node>();

  constructor(private readonly kind: LabelKind) {}

  /** The caller fills and places the label; it goes back to the pool by itself. */
  launch(prefab: Template, fill: (label: Node) => void): void {
    const { sign, stagger = 0 } = this.kind;
    const label = GamePool.shared.getItemByCreateFun(sign, () => prefab.create());
    fill(label);
    const delay = stagger * this.#shown.size;
    this.#shown.add(label);
    label.visible = false;
    if (delay > 0) timers.once(label, delay, () => this.#step(label, 0));
    else this.#step(label, 0);
  }

  clear(): void {
    for (const label of this.#shown) this.#end(label);
  }

  #step(label: Node, index: number): void {
    if (index === this.kind.steps.length) {
      this.#end(label);
      return;
    }
    const { ms, wait, scale = label.scaleX, alpha = label.alpha, rise = 0 } = this.kind.steps[index];
    label.visible = true;
    tweens.to(label, { scaleX: scale, scaleY: scale, alpha, y: label.y - rise }, ms, {
      delay: wait,
      done: () => this.#step(label, index + 1),
    });
  }

  #end(label: Node): void {
    this.#shown.delete(label);
    if (!label.destroyed) GamePool.shared.recover(this.kind.sign, NodeRecoverUtil.recoverNode(label));
  }
}
