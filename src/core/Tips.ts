import { ease, loader, type Node, registry, type Template, timers, tweens } from '@/engine';
import type { TipsMaterialScript } from '@/game/module/core/tips/TipsMaterialScript';
import type { TipsPowerChangeScript } from '@/game/module/core/tips/TipsPowerChangeScript';
import type { TipsScript } from '@/game/module/core/tips/TipsScript';
import type { GameLayerScript } from '@/game/module/GameLayerScript';
import { byName } from './byName';
import type { ItemRef } from './const/items';
import { PoolSign } from './const/PoolSign';
import { GamePool } from './GamePool';
import { NodeRecoverUtil } from './util/NodeRecoverUtil';

const LAYER_SCRIPT = 'game/module/GameLayerScript';
const TEXT_SCRIPT = 'game/module/core/tips/TipsScript';
const MATERIAL_SCRIPT = 'game/module/core/tips/TipsMaterialScript';
const POWER_SCRIPT = 'game/module/core/tips/TipsPowerChangeScript';

const RISE = 150;
const TEXT_RISE_MS = 350;
const ITEM_RISE_MS = 400;
const HOLD_MS = 700;
const POWER_HOLD_MS = 500;
/** No text or item tip outlives this, whatever becomes of its tween. */
const LONGEST_LIFE_MS = 2000;

/** Short messages that float up over everything and vanish by themselves: texts, gained items, a change of power. */
export class Tips {
  static readonly shared = new Tips();

  #showTipsArray: string[] = [];
  #tipsPrefab: Template | undefined;
  #powerChangePrefab: Template | undefined;
  /** Every tip on screen, with the prefab it was made from. */
  readonly #shown = new Map<Node, Template>();
  /** Text tips that have risen, oldest first. */
  readonly #holding = new Set<Node>();

  /** Loads the look of text and item tips; the login screens and the game each have their own. */
  async init(prefabUrl: string): Promise<void> {
    const prefab = await loader.load<Template>(prefabUrl);
    if (!prefab) return;
    GamePool.shared.clearBySign(PoolSign.TipsPrefab);
    this.#tipsPrefab = prefab;
    for (const text of this.#showTipsArray.splice(0)) this.showTips(text);
  }

  async initPowerChangePrefab(prefabUrl: string): Promise<void> {
    this.#powerChangePrefab = await loader.load<Template>(prefabUrl);
  }

  /** Shows a text, as soon as there is a prefab for it. */
  showTips(text: string): void {
    if (!this.#tipsPrefab) {
      this.#showTipsArray.push(text);
      return;
    }
    const tip = this.#take(PoolSign.TipsPrefab, this.#tipsPrefab);
    tip.getComponent<TipsScript>(TEXT_SCRIPT)?.setTips(text);
    if (!this.#centre(tip)) return;
    const done = () => this.#stackAbove(tip);
    tweens.to(tip, { y: tip.y - RISE }, TEXT_RISE_MS, { ease: ease.circIn, done });
  }

  /** Shows the text of a result code, where the error table has one. */
  error(code: number): void {
    const row = byName('ServiceCenter')?.cfgService?.coreContainer.getErrorCode(code);
    if (row) this.showTips(row.cfgData.desc);
  }

  /** Shows a gained item; `index` is its line in a column that rises together. */
  showMaterial(item: ItemRef, index = 0): void {
    if (!this.#tipsPrefab) {
      console.warn('Tips showMaterial 找不到预制节点');
      return;
    }
    const tip = this.#take(PoolSign.TipsPrefab, this.#tipsPrefab);
    tip.getComponent<TipsMaterialScript>(MATERIAL_SCRIPT)?.setMaterial(item);
    if (!this.#centre(tip)) return;
    const done = () => this.#removeAfter(tip, HOLD_MS);
    tweens.to(tip, { y: tip.y - RISE - index * tip.height }, ITEM_RISE_MS, { ease: ease.circIn, done });
  }

  /** `line` is the first one's: a text that is told with them has line 0. */
  showMaterials(items: readonly ItemRef[] = [], line = 0): void {
    for (const [index, item] of items.entries()) this.showMaterial(item, line + index);
  }

  /** Counts the player's power from the old value to the new one, in place of a count that is still shown. */
  showPowerChange(oldPower: number, newPower: number): void {
    const layers = gameLayers();
    if (!this.#powerChangePrefab || !layers) return;
    for (const [earlier, prefab] of [...this.#shown]) {
      if (prefab === this.#powerChangePrefab) this.#remove(earlier);
    }
    const tip = this.#take(PoolSign.PowerChangePrefab, this.#powerChangePrefab);
    layers.addToTipsLayer(tip);
    tip
      .getComponent<TipsPowerChangeScript>(POWER_SCRIPT)
      ?.playPowerNum(oldPower, newPower, () => this.#removeAfter(tip, POWER_HOLD_MS));
  }

  /** For a restart: takes every tip down. Texts that still wait are shown after the next `init`. */
  clear(): void {
    for (const tip of [...this.#shown.keys()]) this.#remove(tip);
    this.#tipsPrefab = undefined;
  }

  #take(sign: PoolSign, prefab: Template): Node {
    const tip = GamePool.shared.getItemByCreateFun(sign, () => this.#create(prefab));
    this.#shown.set(tip, prefab);
    return tip;
  }

  #create(prefab: Template): Node {
    const tip = prefab.create();
    // A tip goes down with the scene it stands in.
    tip.once('destroyed', () => this.#forget(tip));
    return tip;
  }

  /** Puts a tip in the middle of the screen; false where there is none, between two scenes. */
  #centre(tip: Node): boolean {
    const startScene = byName('GameManager')?.getInstance().startScrit?.node;
    const layers = gameLayers();
    const screen = startScene ?? layers?.node;
    if (!screen) {
      this.#remove(tip);
      return false;
    }
    tip.position.set((screen.width - tip.width) / 2, (screen.height - tip.height) / 2);
    if (startScene) startScene.addChild(tip);
    else layers?.addToTipsLayer(tip);
    this.#removeAfter(tip, LONGEST_LIFE_MS);
    return true;
  }

  #stackAbove(tip: Node): void {
    let y = tip.y;
    for (const earlier of [...this.#holding].reverse()) {
      y -= earlier.height;
      earlier.y = y;
    }
    this.#holding.add(tip);
    this.#removeAfter(tip, HOLD_MS);
  }

  #removeAfter(tip: Node, ms: number): void {
    timers.clearAll(tip);
    timers.once(tip, ms, () => this.#remove(tip));
  }

  #remove(tip: Node): void {
    const prefab = this.#shown.get(tip);
    this.#forget(tip);
    NodeRecoverUtil.recoverNode(tip);
    if (prefab === this.#tipsPrefab) GamePool.shared.recover(PoolSign.TipsPrefab, tip);
    else if (prefab === this.#powerChangePrefab) GamePool.shared.recover(PoolSign.PowerChangePrefab, tip);
    // A login tip that outlived its prefab must not turn up among the game's.
    else tip.destroy();
  }

  #forget(tip: Node): void {
    this.#shown.delete(tip);
    this.#holding.delete(tip);
  }
}

function gameLayers(): GameLayerScript | undefined {
  const layers = (registry.get(LAYER_SCRIPT) as typeof GameLayerScript | undefined)?.shared;
  return layers?.node.onStage ? layers : undefined;
}
