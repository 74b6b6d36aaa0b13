/*
 * Fills a list with hero families and narrows it by quality when a button is tapped. The chosen
 * group is the one piece of state: it sets the filter, the mark on the buttons and what the detail
 * window is told.
 */
import type { HeroDefine } from '@/config/rows/hero';
import { Quality } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, nodes } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';

/**
 * A button's place is its index here, so the order must match the buttons; the first one covers
 * two qualities.
 */
const GROUPS = [[Quality.White, Quality.Green], [Quality.Blue], [Quality.Purple], [Quality.Orange]];
/**
 * Lies outside both arrays, so looking it up gives undefined: no filter for the list and no button
 * to carry the mark.
 */
const ALL = -1;

/** Every family of partners, or those of one quality. */
export class CallHandbookScript extends ViewScriptBase {
  bannerNote = node(Label);
  heroList = node(CustomListScript<HeroDefine>);
  btnQualities = nodes(Node, GROUPS.length);
  imageChosen = node(Node);

  #chosen = ALL;

  override onEnable(): void {
    const info = ServiceCenter.callService.getCallInfo();
    const all = info.getHandbookInfosByQuals();
    this.bannerNote.text = LANG(
      'call.collected',
      all.filter(hero => info.isCollected(hero)).length,
      all.length,
    );
    // A second tap on the chosen button returns to the full list: with 2 chosen, button 2 gives
    // ALL and button 3 gives 3.
    for (const [index, button] of this.btnQualities.entries())
      this.onFirstClick(button, () => this.#choose(index === this.#chosen ? ALL : index));
    // The index counts within the list as filtered, so the qualities have to go with it.
    this.heroList.setSelectHandler(index =>
      LocationUtil.shared.showLocationView(LocationIds.Call.HandbookHeroInfoView, {
        index,
        quals: GROUPS[this.#chosen],
      }),
    );
    this.#choose(ALL);
  }

  #choose(group: number): void {
    this.#chosen = group;
    this.imageChosen.visible = group !== ALL;
    this.btnQualities[group]?.addChild(this.imageChosen);
    this.heroList.setParam(ServiceCenter.callService.getCallInfo().getHandbookInfosByQuals(GROUPS[group]));
  }
}
