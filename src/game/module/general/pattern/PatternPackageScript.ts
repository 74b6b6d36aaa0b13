/*
 * Lists the unworn patterns in a padded grid under a row of slot filters. The chosen filter is
 * kept between refreshes, and a tapped pattern opens its card for the current wearer.
 */
import { node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { PATTERN_SLOTS } from '@/services/pattern/patternRules';
import type { UserPattern } from '@/services/pattern/UserPattern';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PatternTabBaseScript } from './PatternTabBaseScript';
import type { PatternWearer } from './PatternWearer';
import { padded, showPatternInfo } from './patternLooks';

/** The patterns that nobody wears, all or of one slot. */
export class PatternPackageScript extends PatternTabBaseScript {
  filters = node(CustomListScript<number>);
  grid = node(CustomListScript<UserPattern | null>);

  #filter = 0;

  refreshView(wearer: PatternWearer): void {
    this.filters.setParam([0, ...PATTERN_SLOTS]);
    this.filters.selectItem(this.#filter, false);
    // The handler's first argument is the list index, and it serves directly as the slot type.
    // That holds as long as PATTERN_SLOTS counts up from 1 without gaps after the leading 0.
    this.filters.setSelectHandler(filter => {
      this.#filter = filter;
      this.#fill();
      this.grid.scrollToItem(0);
    });
    this.grid.setSelectHandler((_, pattern) => pattern && showPatternInfo(pattern, wearer));
    this.#fill();
  }

  #fill(): void {
    this.grid.setParam(padded(ServiceCenter.patternService.getPatternByType(this.#filter, false)));
  }
}
