/*
 * Lets the player tick unworn patterns, by hand or by star rule, and sends the chosen uids to the
 * pattern service. The two rule boxes work on the grid's current data, and the shared record of
 * spared uids keeps a rule from ticking again what the player has unticked. Decomposing may first
 * ask for a confirmation, and the service's decompose event then refills the grid and the count.
 */
import { GameConst } from '@/core/const/GameConst';
import { CustomListEvents } from '@/core/events/CustomListEvents';
import { PatternServiceEvents } from '@/core/events/equipment/PatternServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { CustomRadio } from '@/framework/ui/CustomRadio';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { AlertUtil } from '@/game/view/AlertUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { UserPattern } from '@/services/pattern/UserPattern';
import { ServiceCenter } from '@/services/ServiceCenter';
import { Spared } from '../../kit/Spared';
import { SELECTING } from './PatternPackageItemScript';
import { padded } from './patternLooks';

const starOf = (pattern: UserPattern) => pattern.define.cfgData.star;

/** Turns the ticked spare patterns into essence. */
export class PatternDecomposeScript extends ViewScriptBase {
  grid = node(CustomListScript<UserPattern | null>);
  labelCount = node(Label);
  checkThree = node(CustomRadio);
  checkFour = node(CustomRadio);
  btnDecompose = node(Node);

  readonly #spared = new Spared();

  override onEnable(): void {
    this.#bindTick(this.checkThree, star => star <= 3);
    this.#bindTick(this.checkFour, star => star === 4);
    this.onClick(this.btnDecompose, this.#decompose);
    this.listen(ServiceCenter.patternService, PatternServiceEvents.PatternDecomposeEvent, this.#fill);
    this.grid.setItemStyle(SELECTING);
    this.grid.setSelectHandler((index, pattern) => {
      if (pattern) this.#spared.hear(this.grid, index, pattern.uid);
    });
    this.#fill();
  }

  #fill(): void {
    // Type 0 takes in all slots and false leaves out what is worn. The count uses this list and
    // not the padded one, so two spares in a bag of 600 read 2/600.
    const spare = ServiceCenter.patternService.getPatternByType(0, false);
    this.grid.setParam(padded(spare));
    this.labelCount.text = `${spare.length}/${GameConst.zhanwen_pack_max}`;
  }

  #bindTick(tick: CustomRadio, covers: (star: number) => boolean): void {
    this.listen(tick.node, CustomListEvents.CustomSelectChange, () => {
      for (const [index, pattern] of this.grid.getDataSource().entries()) {
        if (!pattern || !covers(starOf(pattern))) continue;
        // Unticking the box, or meeting a spared pattern, ends in the clearing branch, which also
        // removes ticks set by hand on the stars it covers.
        if (tick.selected && !this.#spared.has(pattern.uid)) this.grid.selectItem(index, false);
        else this.grid.clearSelectItem(index);
      }
    });
  }

  async #decompose(): Promise<void> {
    const chosen = this.grid.getSelectedDatas().filter(pattern => pattern !== null);
    const question = doubtAbout(chosen);
    // No question means no wait: the request goes out at once. A refused question ends here and
    // leaves the ticks as they are.
    if (!question || (await AlertUtil.show(LANG(question))))
      await ServiceCenter.patternService.decomposePattern(chosen.map(({ uid }) => uid));
  }
}

/** The text of what the player is asked first, if anything. */
function doubtAbout(patterns: readonly UserPattern[]): string | undefined {
  // Strengthening is asked about before stars, so a five-star pattern at +1 brings up the first
  // text alone.
  if (patterns.some(({ stre }) => stre > 0)) return 'pattern.decompose1';
  return patterns.some(pattern => starOf(pattern) > 4) ? 'pattern.decompose2' : undefined;
}
