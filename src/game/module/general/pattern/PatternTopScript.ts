/*
 * Draws a wearer's face, power and one cell per slot, and opens the card of the pattern that is
 * tapped.
 */
import { Digits, node, nodes, Script } from '@/engine';
import { PATTERN_SLOTS } from '@/services/pattern/patternRules';
import { HeroFaceScript } from '../HeroFaceScript';
import { PatternItemScript } from './PatternItemScript';
import type { PatternWearer } from './PatternWearer';
import { showPatternInfo } from './patternLooks';

/** A wearer's head and power between the six slots. */
export class PatternTopScript extends Script {
  face = node(HeroFaceScript);
  fontPower = node(Digits);
  slots = nodes(PatternItemScript, PATTERN_SLOTS.length);

  #wearer!: PatternWearer;

  /**
   * The handlers are bound once and look up the wearer at the tap, so they follow later updates.
   * Their `!` relies on empty slots being hidden.
   */
  override onAwake(): void {
    for (const [index, cell] of this.slots.entries())
      this.onClick(cell.node, () => showPatternInfo(this.#wornAt(index)!, this.#wearer));
  }

  updateData(wearer: PatternWearer): void {
    this.#wearer = wearer;
    this.face.showFace(wearer.face);
    this.fontPower.value = wearer.power;
    for (const [index, cell] of this.slots.entries()) cell.show(this.#wornAt(index));
  }

  /**
   * Matches by slot type, since positions in the worn list need not agree with slot numbers.
   */
  #wornAt(index: number) {
    return this.#wearer.worn.find(({ define }) => define.cfgData.stype === PATTERN_SLOTS[index]);
  }
}
