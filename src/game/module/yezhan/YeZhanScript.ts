/*
 * Lists the opponents and keeps the count of tries up to date. The opponents are fetched in
 * prepare, before the window shows, so onEnable can hand them to the list at once. Each
 * RefreshTimes event redraws the tries and the countdown to the next one, but leaves the list
 * alone.
 */
import { TimesId } from '@/core/const/TimesId';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node } from '@/engine';
import { CustomListScript } from '@/framework/ui/list/CustomListScript';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { msgYezhan } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../kit/CountdownScript';
import { YeZhanItemScript } from './YeZhanItemScript';

/**
 * A guide index for the close button, far above the row numbers that the same method takes.
 */
const GUIDE_CLOSE = 100;

/** The opponents of the field battles, and the tries that are left. */
export class YeZhanScript extends ViewScriptBase {
  bannerNote = node(Label);
  labelPower = node(Label);
  targets = node(CustomListScript<msgYezhan.Target>);
  labelTimes = node(Label);
  btnAdd = node(Node);
  recovery = node(CountdownScript);

  protected override async prepare(): Promise<boolean> {
    const { yeZhanService } = ServiceCenter;
    // Known opponents are kept and no match is requested. Otherwise one is asked for, and a
    // missing answer makes the result false.
    return yeZhanService.getTargets().length > 0 || (await yeZhanService.yezhanMatch()) !== undefined;
  }

  override onEnable(): void {
    const { yeZhanService, playerService, timesService } = ServiceCenter;
    this.onClick(this.btnAdd, () =>
      CommonViewUtil.showBuyTimesView(TimesId.Yezhan, LANG('common.battledes')),
    );
    this.listen(timesService, TimesServiceEvents.RefreshTimes, this.#showTries);
    this.bannerNote.text = LANG('yezhan.yeZhanDec');
    this.labelPower.text = playerService.userInfo.power;
    // The braces of {p0} have no dollar sign, so it stays in the text as the place for the
    // remaining time.
    this.recovery.pattern = `{p0}${LANG('boss.reviveTimeDec')}`;
    this.targets.setParam(yeZhanService.getTargets());
    this.#showTries();
  }

  override getGuideNode(index: number): Node | undefined {
    if (index === GUIDE_CLOSE) return this.btnClose;
    // A row that the list doesn't hold gives undefined instead of an error.
    return this.targets.getItemByIndex(index)?.getComponent(YeZhanItemScript)?.btnBattle;
  }

  #showTries(): void {
    const { timesService } = ServiceCenter;
    // Zero stands both for no record and for nothing to recover, and hides the countdown.
    const recoverTime = timesService.getTimesById(TimesId.Yezhan)?.recoverTime ?? 0;
    // Tries left over the maximum, such as 19/20 after one fight from a full count.
    this.labelTimes.text = `${timesService.getSubNumById(TimesId.Yezhan)}/${timesService.getTimesMax(TimesId.Yezhan)}`;
    this.recovery.node.visible = recoverTime > 0;
    this.recovery.until(recoverTime);
  }
}
