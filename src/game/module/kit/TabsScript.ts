import { type Class, type Node, Panel, Script, timers, type ViewStack } from '@/engine';
import { CustomRadioGroup } from '@/framework/ui/CustomRadioGroup';
import { LocationUtil } from '@/game/view/LocationUtil';
import { GuideManager } from '@/services/guide/GuideManager';

/** Whose tabs turn the pages of a stack. */
const owners = new WeakMap<object, TabsScript>();

/**
 * The tabs of a `TabWindow` or `TabBar`: gates, pages, title and the guide's trigger. Pages that are not shown are only
 * hidden, and their scripts stay enabled. Its owner calls `open` in `onEnable`.
 */
export class TabsScript extends Script {
  /** For each tab the function that must be open, or 0. */
  funcIds: number[] = [];
  trigger = '';
  stack: ViewStack | undefined;
  /** Where tabs share pages; by default each has the page of its own index. */
  pageOfTab: number[] = [];
  titles: ViewStack | undefined;

  #index = 0;
  #draw: ((index: number) => void) | undefined;

  get index(): number {
    return this.#index;
  }

  /** The tab that leads to a node on a page that isn't shown. */
  static leadingTo(target: Node): Node | undefined {
    for (let page = target; page.parent; page = page.parent as Node) {
      const owner = page.visible ? undefined : owners.get(page.parent);
      if (owner) return owner.#tabOf(page);
    }
    return undefined;
  }

  /** For guide nodes. */
  get buttons(): Node[] {
    return this.node.nodes;
  }

  /** The script of a tab's page, by default of the shown one. */
  page<T>(type: Class<T>, index = this.#index): T | undefined {
    return this.stack?.nodes[this.pageOfTab[index] ?? index]?.getComponent(type);
  }

  /**
   * Shows the first tab, by default that on the left. Where it is still closed, the player hears what opens it and sees
   * the first that is open. `draw` runs now and after every change.
   */
  open(wanted = 0, draw?: (index: number) => void): void {
    this.#draw = draw;
    if (this.stack) owners.set(this.stack, this);
    this.#radios.onChange(tapped => this.choose(tapped));
    this.show(this.#firstTab(wanted));
    // The guide must first hear that the window has opened.
    timers.later(this, this.#tellGuide);
  }

  /** What a tap does. */
  choose(index: number): void {
    if (index === this.#index) return;
    if (!this.#admits(index)) {
      this.#radios.changeSelected(this.#index);
      return;
    }
    this.show(index);
    this.#tellGuide();
  }

  /** Changes the tab by code. */
  show(index: number): void {
    this.#index = index;
    this.#radios.changeSelected(index);
    if (this.stack) this.stack.selectedIndex = this.pageOfTab[index] ?? index;
    if (this.titles) this.titles.selectedIndex = index;
    timers.later(this, this.#scrollIntoView);
    this.#draw?.(index);
  }

  get #radios(): CustomRadioGroup {
    return this.node.getComponent(CustomRadioGroup)!;
  }

  #firstTab(wanted: number): number {
    if (this.buttons[wanted] && this.#admits(wanted)) return wanted;
    return Math.max(
      0,
      this.buttons.findIndex((_, index) => this.#admits(index, false)),
    );
  }

  /** Whether it is open; if not, a tip says what opens it. */
  #admits(index: number, showTip = true): boolean {
    const funcId = this.funcIds[index];
    return !funcId || LocationUtil.shared.isFunOpened(funcId, showTip);
  }

  #tabOf(page: Node): Node | undefined {
    const index = this.stack!.nodes.indexOf(page);
    return this.buttons.find((_, tab) => (this.pageOfTab[tab] ?? tab) === index);
  }

  #tellGuide(): void {
    if (this.trigger) GuideManager.getInstance().onTrigger(this.trigger, this.#index);
  }

  /** The chosen tab moves to the middle, so that its neighbours can be reached. */
  #scrollIntoView(): void {
    const { x, width } = this.buttons[this.#index];
    if (this.node instanceof Panel) this.node.value = x + (width - this.node.width) / 2;
  }
}
