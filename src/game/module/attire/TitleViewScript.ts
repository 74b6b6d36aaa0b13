/*
 * Shows the chosen title and lets the player activate it and put it on or take it off. `tryOn`
 * handles what follows from the config row, and `draw` what depends on ownership, task progress
 * and time. A timer runs while the tab is enabled: each second `#tick` renews the remaining time
 * of the chosen title, or deletes the title and redraws once its end has passed.
 */
import type { TitleDefine } from '@/config/rows/attire';
import { AttireTab } from '@/core/const/lineup/attire';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { daysAndClock } from '@/core/util/daysAndClock';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Button, Label, Node, node, timers } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { verifyMaterialEnough } from '@/game/view/shortage';
import { AttireUtil } from '@/services/attire/AttireUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ActivationCostScript } from './ActivationCostScript';
import { ListTabBase, shownPower } from './ListTabBase';

const titles = () => ServiceCenter.attireService.getTitleInfo();

/** The titles: how each is gained, how long it lasts, and which is worn. */
export class TitleViewScript extends ListTabBase<TitleDefine> {
  labelValue = node(Label);
  labelPower = node(Label);
  labelTime = node(Label);
  labelDes = node(Label);
  bar = node(CustomProgressBar);
  activation = node(ActivationCostScript);
  btnActivate = node(Node);
  imageMissing = node(Node);
  btnWear = node(Button);

  protected readonly tab = AttireTab.Title;

  override onEnable(): void {
    super.onEnable();
    this.onClick(this.btnActivate, this.#activate);
    this.onFirstClick(this.btnWear, this.#wear);
    timers.every(this, DateUtil.TimeSecond, this.#tick);
  }

  override onDisable(): void {
    // Owner and method must be the same pair that was given to `timers.every`, or the timer would
    // go on.
    timers.clear(this, this.#tick);
  }

  override get guideNode(): Node | undefined {
    const { attireService } = ServiceCenter;
    return this.nextToActivate(
      ({ cfgData }) => attireService.checkTitleActiateRedInfo(cfgData.id),
      this.btnActivate,
    );
  }

  protected rows(): TitleDefine[] {
    return AttireUtil.getTitleDefines();
  }

  protected wornId(): number | undefined {
    return titles().titleShow;
  }

  protected tryOn(title: TitleDefine): void {
    this.preview.updateTitlIcon(title);
    this.preview.updatePower(shownPower(title));
    this.labelPower.text = shownPower(title);
    this.labelValue.text = `${LANG(title.baseKey[0])}+${title.baseValue[0]}`;
  }

  protected draw({ cfgData: { id, cost, des, taskMax = 0 } }: TitleDefine): void {
    const isOwned = titles().owns(id);
    const canActivate = ServiceCenter.attireService.checkTitleActiateRedInfo(id);
    // Progress is shown only for a title that is not owned, has a cost, cannot be activated yet
    // and has a task goal; `taskMax` defaults to 0, which hides the bar.
    const showsTask = !isOwned && !!cost && !canActivate && taskMax > 0;
    // A title whose task has no entry yet counts as 0 done.
    const done = titles().taskDict[id]?.num ?? 0;
    this.btnWear.visible = this.labelTime.visible = isOwned;
    this.btnWear.caption = LANG(titles().titleShow === id ? 'attire.takeOff' : 'attire.wear');
    this.btnActivate.visible = canActivate;
    this.imageMissing.visible = !isOwned && !canActivate;
    this.activation.show(isOwned ? undefined : cost?.[0]);
    this.labelDes.visible = !isOwned;
    this.labelDes.text = des;
    // The parent is hidden rather than the bar, so whatever surrounds the bar goes with it.
    this.bar.node.parent!.visible = showsTask;
    this.bar.show(done, taskMax);
    if (isOwned) this.#drawTime();
  }

  #drawTime(): void {
    const end = titles().titleDict[this.chosen.cfgData.id];
    const seconds = ServerTimeUtil.secondsUntil(end);
    // A title without an end is shown as lasting for ever, and the seconds computed above go
    // unused.
    this.labelTime.text = LANG('common.subTimeTitle', end ? daysAndClock(seconds) : LANG('common.forever'));
  }

  #tick(): void {
    const id = this.chosen?.cfgData.id;
    const end = titles().titleDict[id];
    // Nothing to count down: no title is chosen yet, or the chosen one has no end recorded.
    if (!end) return;
    // At the very moment of its end a title still holds.
    if (ServerTimeUtil.now() <= end) {
      this.#drawTime();
      return;
    }
    // Deleted before the redraw, so that `draw` finds the title gone and hides the wear button and
    // the time.
    titles().deleteTitle(id);
    this.redraw();
  }

  async #activate(): Promise<void> {
    // A title without a cost goes through the check with an empty list.
    const { id, cost = [] } = this.chosen.cfgData;
    if (verifyMaterialEnough(cost)) await ServiceCenter.attireService.titleActive(id);
  }

  async #wear(): Promise<void> {
    const { id } = this.chosen.cfgData;
    // Wearing the title that is already worn sends undefined, which takes it off.
    if (titles().owns(id))
      await ServiceCenter.attireService.titleShow(titles().titleShow === id ? undefined : id);
    else Tips.shared.showTips(LANG('attire.titletips1'));
  }
}
