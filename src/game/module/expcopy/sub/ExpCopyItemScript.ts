/*
 * Draws one layer by comparing it with the layer the service names as the player's own, and starts
 * or resumes a run in it. Changes of the run count or of the player's level redraw the row through
 * the same updateItem. Both the add button and a battle without runs left lead to the same
 * purchase window.
 */
import type { ExpDungeonDefine } from '@/config/rows/copy';
import { COPY_WINDOW } from '@/core/const/adventure/copy';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { listenToLevel } from '@/services/player/listenToLevel';
import { ServiceCenter } from '@/services/ServiceCenter';

/** One layer: outgrown, the player's own, or still locked. */
export class ExpCopyItemScript extends ListItemBase<ExpDungeonDefine> {
  imageRow = node(Image);
  imageLayer = node(Image);
  labelName = node(Label);
  labelDes = node(Label);
  imageLock = node(Node);
  boxCurrent = node(Node);
  labelTimes = node(Label);
  btnAdd = node(Node);
  btnBattle = node(Node);
  redDot = node(Node);

  override onEnable(): void {
    this.onClick(this.btnBattle, this.#onBattle);
    this.onClick(this.btnAdd, () => buyRun());
    this.listen(ServiceCenter.timesService, TimesServiceEvents.RefreshTimes, this.updateItem);
    listenToLevel(this, this.updateItem);
  }

  override updateItem(): void {
    const { expCopyService } = ServiceCenter;
    const { id, name, level } = this.data.cfgData;
    const current = expCopyService.getBattleCfgData();
    // Compares the objects themselves, so the service must hand out the same define that the list
    // was filled with.
    const isCurrent = this.data === current;
    // The measure is the level of the player's own layer, not his exact level. With an own layer
    // of level 30, one of level 40 is locked and one of level 20 is outgrown. Without an own layer
    // the measure is 0.
    const isLocked = level > (current?.cfgData.level ?? 0);
    this.imageRow.skin = isCurrent ? 'atlas/common/panel-row-ready.png' : 'atlas/common/panel-row.png';
    this.imageLayer.grey = isLocked;
    this.imageLock.visible = isLocked;
    this.labelName.text = name;
    this.boxCurrent.visible = isCurrent;
    this.labelTimes.text = `${LANG('common.subNumDec')}: ${runsLeft()}`;
    this.redDot.visible = expCopyService.checkExpcopyTimes(this.data);
    this.labelDes.visible = !isCurrent;
    // The best stage is stored from zero: a record of 4 reads as 5, and a layer without a record
    // reads as 1.
    this.labelDes.text = isLocked
      ? level + LANG('common.level') + LANG('expcopy.lockdes')
      : LANG('expcopy.passdes', (expCopyService.getExpTopDict()[id] ?? 0) + 1);
  }

  async #onBattle(): Promise<void> {
    const { id } = this.data.cfgData;
    // A run that can be resumed may be entered even when no runs are left.
    const mayEnter = runsLeft() > 0 || ServiceCenter.expCopyService.canResume(this.data);
    // The purchase is offered just when neither way is open; unless it succeeds, nothing is
    // entered.
    if (!mayEnter && !(await buyRun())) return;
    const locations = LocationUtil.shared;
    // The copy window goes away after the map view has opened, so a refused entry leaves the
    // player at the list.
    if (await locations.showLocationView(LocationIds.ExpCopy.ExpCopyMapUIView, { id }))
      locations.removeLocationView(COPY_WINDOW);
  }
}

/**
 * Asked anew at each call, so a redraw after RefreshTimes shows the new count.
 */
const runsLeft = () => ServiceCenter.timesService.getSubNumById(TimesId.Exdungeon);
const buyRun = () => CommonViewUtil.showBuyTimesView(TimesId.Exdungeon, LANG('common.battledes'));
