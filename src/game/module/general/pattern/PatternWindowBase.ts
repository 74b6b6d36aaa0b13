/*
 * Drives a pattern window for whichever wearer the subclass names. It asks for that wearer at
 * every draw and passes it to the top and lower parts, so a change of seat needs nothing more than
 * another draw. Events for wearing, strengthening and decomposing lead to the same draw.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { PatternServiceEvents as Events } from '@/core/events/equipment/PatternServiceEvents';
import { Node, node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { PatternTopScript } from './PatternTopScript';
import { PatternUnderScript } from './PatternUnderScript';
import type { PatternWearer } from './PatternWearer';

const { PatternDecomposeView, PatternInfoView } = LocationIds.General;

/** The pattern window of a seat or of the pets. */
export abstract class PatternWindowBase extends ViewScriptBase {
  patternTop = node(PatternTopScript);
  patternUnder = node(PatternUnderScript);
  btnDecompose = node(Node);

  protected abstract wearer(): PatternWearer;

  override onEnable(): void {
    const { battleListService, petService, patternService } = ServiceCenter;
    this.onClick(this.btnDecompose, () => LocationUtil.shared.showLocationView(PatternDecomposeView));
    for (const wearers of [battleListService, petService])
      this.listen(wearers, Events.PatternChangeEvent, this.#onChanged);
    this.listen(patternService, Events.PatternStreEvent, this.draw);
    this.listen(patternService, Events.PatternDecomposeEvent, this.draw);
    this.draw();
  }

  protected override guideNodes() {
    // Node 0 depends on the open page: the bag's tab first, then the bag's first cell.
    return { 0: this.patternUnder.getGuideNode(), 100: this.btnClose };
  }

  protected draw(): void {
    this.patternTop.updateData(this.wearer());
    this.patternUnder.updateData(this.wearer());
  }

  /**
   * Putting on or taking off also closes the info card. Strengthening goes straight to the draw,
   * so the card stays open behind that window.
   */
  #onChanged(): void {
    LocationUtil.shared.removeLocationView(PatternInfoView);
    this.draw();
  }
}
