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
const RISE_MS = 350;
const HOLD_MS = 700;
const POWER_HOLD_MS = 500;
const LOOT_MS = 1500;
const LOOT_MARGIN = 4;

/** Short messages that float up over everything and vanish by themselves: texts, gained items, a change of power. */
export class Tips {
  static readonly shared = new Tips();

  #showTipsArray: string[] = [];
  #tipsPrefab: Template | undefined;
  #powerChangePrefab: Template | undefined;
  /** Every tip on screen, with the prefab it was made from. */
  readonly #shown = new Map<Node, Template>();
  /** Text and item tips stand in one column; the lowest is last. */
  #column: Node[] = [];
  #loot: Node | undefined;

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
    if (this.#centre(tip)) this.#raise([tip]);
  }

  /** Shows the text of a result code, where the error table has one. */
  error(code: number): void {
    const row = byName('ServiceCenter')?.cfgService?.coreContainer.getErrorCode(code);
    if (row) this.showTips(row.cfgData.desc);
  }

  showMaterial(item: ItemRef): void {
    this.showMaterials([item]);
  }

  /** Shows gained items as a column, the first at its foot. */
  showMaterials(items: readonly ItemRef[] = []): void {
    const tips = items.flatMap(item => this.#takeForItems([item]) ?? []);
    if (tips.length > 0) this.#raise(tips.reverse());
  }

  /**
   * Shows what the role has gained by itself, in one line at its feet, or at the foot of the screen while the player is
   * in a window: he may be reading what lies in the middle.
   */
  showLoot(items: readonly ItemRef[] = []): void {
    if (items.length === 0) return;
    this.hideLoot();
    this.#loot = this.#takeForItems(items);
    const tip = this.#loot;
    if (!tip?.parent) return;
    if (gameLayers()?.window) tip.y = tip.parent.height - tip.height - LOOT_MARGIN;
    this.#keepLootBelow();
    this.#removeAfter(tip, LOOT_MS);
  }

  /** Takes that line away for what is to be seen in its place. */
  hideLoot(): void {
    if (this.#loot) this.#remove(this.#loot);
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

  /** A tip in the middle of the screen; none where there is no prefab or no screen. */
  #takeForItems(items: readonly ItemRef[]): Node | undefined {
    if (!this.#tipsPrefab) {
      console.warn('Tips showMaterial 找不到预制节点');
      return undefined;
    }
    const tip = this.#take(PoolSign.TipsPrefab, this.#tipsPrefab);
    tip.getComponent<TipsMaterialScript>(MATERIAL_SCRIPT)?.setMaterial(...items);
    return this.#centre(tip) ? tip : undefined;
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
    return true;
  }

  /** Lets tips rise from the middle, or from below those still shown, which make way above them: none passes another. */
  #raise(tips: Node[]): void {
    const middle = tips[tips.length - 1].y;
    const lowest = this.#column.at(-1);
    const starts = placesAbove(middle, tips);
    const overlap = lowest ? Math.max(lowest.y + lowest.height - starts[0], 0) : 0;
    for (const [index, tip] of tips.entries()) {
      tip.y = starts[index] + overlap;
      this.#removeAfter(tip, RISE_MS + HOLD_MS);
    }
    this.#column.push(...tips);
    const goals = placesAbove(middle - RISE, this.#column);
    for (const [index, tip] of this.#column.entries()) {
      tweens.clear(tip);
      tweens.to(tip, { y: goals[index] }, RISE_MS, { ease: ease.circIn });
    }
    this.#keepLootBelow();
  }

  #keepLootBelow(): void {
    const lowest = this.#column.at(-1);
    if (lowest && this.#loot) this.#loot.y = Math.max(this.#loot.y, lowest.y + lowest.height);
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
    this.#column = this.#column.filter(other => other !== tip);
    if (this.#loot === tip) this.#loot = undefined;
  }
}

/** The places of tips that stand one above another, the last of them at `y`. */
function placesAbove(y: number, tips: readonly Node[]): number[] {
  const places = tips.map(() => y);
  for (let index = tips.length - 2; index >= 0; index--)
    places[index] = places[index + 1] - tips[index].height;
  return places;
}

function gameLayers(): GameLayerScript | undefined {
  const layers = (registry.get(LAYER_SCRIPT) as typeof GameLayerScript | undefined)?.shared;
  return layers?.node.onStage ? layers : undefined;
}
