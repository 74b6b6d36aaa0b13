/*
 * Shows the summed properties of a wearer's patterns and the list of suits they form; choosing a
 * suit opens its skill window with that entry as the argument. Everything comes from the wearer
 * handed in at each refresh.
 */
import { MAIN_KEYS } from '@/config/rows/pattern';
import { LocationIds } from '@/core/const/LocationIds';
import { Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { type SuitEntry, suitsOf } from '@/services/pattern/patternRules';
import { PropertyRowsScript } from '../../kit/PropertyRowsScript';
import { PatternTabBaseScript } from './PatternTabBaseScript';
import type { PatternWearer } from './PatternWearer';

/** What the worn patterns add up to, and their suits. */
export class PatternDetailScript extends PatternTabBaseScript {
  totals = node(PropertyRowsScript);
  suits = node(CustomListScript<SuitEntry>);
  labelNoSuit = node(Node);

  refreshView({ totals, worn }: PatternWearer): void {
    this.totals.showGains(totals, MAIN_KEYS);
    // This depends on worn patterns, not on suits: a single worn pattern already hides the label.
    this.labelNoSuit.visible = worn.length === 0;
    this.suits.updateView(suitsOf(worn));
    this.suits.setSelectHandler((_, suit) =>
      LocationUtil.shared.showLocationView(LocationIds.General.PatternSkillInfoView, suit),
    );
  }
}
