import { type Node, Script } from '@/engine';
import { mainScreen } from '@/game/view/mainScreen';
import { isVeryWide } from '../main/screenWidth';

/** From the middle of a wide screen, which has room beside its fighters. */
const ASIDE = 560;

/** Ends the opening story. */
export class SkipStoryScript extends Script {
  override onAwake(): void {
    this.onClick(this.node, () => mainScreen()?.breakStroy());
  }

  override onEnable(): void {
    this.listen(this.node.parent as Node, 'resize', this.#standClear);
    this.#standClear();
  }

  #standClear(): void {
    this.node.centerX = isVeryWide(this.node.parent as Node) ? ASIDE : 0;
  }
}
