/*
 * Opens a window for each button of a scrolling row and marks the arrows when a lit button lies
 * outside the view. Arrow presses move the panel; the dots are worked out again on the panel's
 * scroll event and on that of the red ball service. Buttons, red balls and view ids belong
 * together by index.
 */
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { RedBallEvents } from '@/core/events/RedBallEvents';
import { Node, node, nodes, Panel, Script, tweens } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';

const SCROLL_MS = 200;

/** The scrolling row of ways in which a seat grows. An arrow has a dot while one lies out of sight on its side. */
export class GrowthRowScript extends Script {
  panelRow = node(Panel);
  buttons = nodes(Node);
  ImageRedBall = nodes(Node);
  btnLeft = node(Node);
  btnRight = node(Node);
  imageRedLeft = node(Node);
  imageRedRight = node(Node);

  /** The window of each button. */
  viewIds: number[] = [];

  override onEnable(): void {
    for (const [index, button] of this.buttons.entries())
      this.onClick(button, () => LocationUtil.shared.showLocationView(this.viewIds[index]));
    this.onClick(this.btnLeft, () => this.#scroll(0, GuideTrigger.TriggerHeroArrawLeftClick));
    this.onClick(this.btnRight, () =>
      this.#scroll(this.panelRow.maximum, GuideTrigger.TriggerHeroArrawRightClick),
    );
    this.listen(this.panelRow, 'scroll', this.checkArrawRedball);
    this.listen(ServiceCenter.redBallService, RedBallEvents.DotsShown, this.checkArrawRedball);
  }

  checkArrawRedball(): void {
    const { value, width } = this.panelRow;
    const lit = this.buttons.filter((_, index) => this.ImageRedBall[index].visible);
    // The button's centre, measured from the left edge of the view. At x 300, width 100 and scroll
    // 400 it is -50, so the left arrow gets its dot; a button less than half hidden counts as in
    // sight.
    const places = lit.map(button => button.x + button.width / 2 - value);
    this.imageRedLeft.visible = places.some(x => x < 0);
    this.imageRedRight.visible = places.some(x => x > width);
  }

  #scroll(value: number, trigger: GuideTrigger): void {
    // Stops a scroll still running, which would otherwise work on the same value.
    tweens.clear(this.panelRow);
    tweens.to(this.panelRow, { value }, SCROLL_MS);
    GuideManager.getInstance().onTrigger(trigger);
  }
}
