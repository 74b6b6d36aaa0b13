/*
 * Draws one list row for four kinds of data: daily tasks, timed events, missed tasks to retrieve,
 * and ways to grow stronger. Each update first resets the row to a bare state, then hands it to
 * the refresh method for its kind, which shows only the parts it needs. Those methods also store
 * what a tap on each part should do, and the click handlers, attached once on awake, look that up
 * at the moment of the tap. A part without a stored action ignores the tap.
 */
import {
  type DailyTaskDefine,
  DailyTaskRetrieveDefine,
  DailyTaskTimeDefine,
  StrongerDefine,
} from '@/config/rows/task';
import { LocationIds } from '@/core/const/LocationIds';
import { onPaper } from '@/core/const/palette';
import { TaskType } from '@/core/const/TaskType';
import { LANG } from '@/core/text/LANG';
import { Button, Image, Label, Node, node, taps } from '@/engine';
import { ListItemBase } from '@/framework/ui/list/ListItemBase';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { type JumpStep, JumpUtil } from '@/game/view/JumpUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { ROW_SKINS } from '../kit/claims';
import { closedGate } from './closedGate';
import { TipsType } from './DailyTaskTips';
import { isUnderWay } from './isUnderWay';

export type DailyRow = DailyTaskDefine | DailyTaskTimeDefine | DailyTaskRetrieveDefine | StrongerDefine;

const { DailyTaskMainView, DailyTaskTipsView, RetrieveView } = LocationIds.DailyTask;

/**
 * Tasks about spending get a text of their own with the amount to spend; the other types get the
 * plain one with the points.
 */
const SPENDING_TEXTS: Record<number, string | undefined> = {
  [TaskType.IngotsSpent]: 'dailytask.costyb',
  [TaskType.CouponsSpent]: 'dailytask.costjj',
};

/** One row of any tab of the daily window. */
export class DailyTaskItem extends ListItemBase<DailyRow> {
  imageRow = node(Image);
  imageIcon = node(Image);
  labelName = node(Label);
  labelTips = node(Label);
  boxCanBuy = node(Node);
  labelLeft = node(Label);
  btnBuy = node(Node);
  boxSingle = node(Node);
  labelCount = node(Label);
  boxStrong = node(Node);
  stars = node(Node);
  labelWaiting = node(Label);
  btnClaim = node(Button);
  imageRed = node(Node);
  btnGo = node(Button);
  imageDone = node(Node);

  protected override readonly onlyGives = true;

  /** What a tap on each part does for the present row. */
  #onTap: Partial<Record<'row' | 'buy' | 'claim' | 'go', () => unknown>> = {};

  override onAwake(): void {
    // The action is looked up inside the handler, because the same row object may be given other
    // data after awake.
    this.onClick(this.imageRow, () => this.#onTap.row?.());
    this.onClick(this.btnBuy, () => this.#onTap.buy?.());
    this.onClick(this.btnClaim, async () => {
      await this.#onTap.claim?.();
      taps.movedUp(this.imageRow, this.btnGo);
    });
    this.onClick(this.btnGo, () => this.#onTap.go?.());
  }

  override updateItem(): void {
    const row = this.data;
    // Dropping the old actions keeps a tap from acting on the row shown before.
    this.#onTap = {};
    // The refresh methods only switch parts on, so whatever the last row showed has to be hidden
    // here first.
    for (const part of [
      this.boxCanBuy,
      this.boxSingle,
      this.boxStrong,
      this.labelWaiting,
      this.btnClaim,
      this.btnGo,
      this.imageDone,
    ])
      part.visible = false;
    this.imageRow.skin = ROW_SKINS.open;
    this.imageIcon.skin = row.iconPath;
    // A locked row greys its icon, and nothing else turns it back.
    this.imageIcon.grey = false;
    if (row instanceof StrongerDefine) this.refreshStrong(row);
    else if (row instanceof DailyTaskRetrieveDefine) this.refreshDailyTaskRetrieve(row);
    else if (row instanceof DailyTaskTimeDefine) this.refreshDailyTaskTimeItem(row);
    else this.refreshDailyTaskItem(row);
  }

  /**
   * The states are tried in order: locked, claimable, finished, still to do. Claimable comes
   * before finished, so a finished task with rewards waiting still offers its claim.
   */
  refreshDailyTaskItem(row: DailyTaskDefine): void {
    const { id, name, open, guide, acttype, time = '' } = row.cfgData;
    const { dailyTaskService } = ServiceCenter;
    this.labelName.text = name;
    // Set before the lock is checked, so a locked task still opens its tips.
    this.#onTap.row = () => showTips(id, TipsType.Daily);
    if (this.#showLock(open)) return;
    this.#showCounts(row);
    if (dailyTaskService.DailyTaskRecieve(id)) {
      const { completeNum, claimsNum } = dailyTaskService.getTask(id);
      this.imageRow.skin = ROW_SKINS.ready;
      this.labelWaiting.visible = true;
      // With 3 completed and 1 claimed, 2 are waiting.
      this.labelWaiting.text = LANG('dailytask.waiting', completeNum - claimsNum);
      this.#showClaim(LANG('vip.get'), false, () => dailyTaskService.dailyTaskClaims(id));
    } else if (dailyTaskService.getTask(id).isFinished) {
      this.imageRow.skin = ROW_SKINS.done;
      this.imageDone.visible = true;
    } else {
      // A task tied to no activity can be done at any time; one that is tied shows its hours in
      // the warning colour and a grey button until the activity is under way.
      const isRunning = acttype === undefined || isUnderWay(acttype);
      if (!isRunning) this.#say(time, onPaper.bad);
      this.#showGo(guide, isRunning);
    }
  }

  /**
   * A locked event keeps its description in a quieter colour and gets no go button, while an open
   * one outside its time gets a grey one.
   */
  refreshDailyTaskTimeItem({ cfgData: { id, name, des, open, guide, acttype } }: DailyTaskTimeDefine): void {
    const isOpen = ServiceCenter.functionOpenService.isOpen(open);
    this.labelName.text = name;
    this.#onTap.row = () => showTips(id, TipsType.Timed);
    this.#say(des, isOpen ? onPaper.text : onPaper.quiet);
    if (isOpen) this.#showGo(guide, isUnderWay(acttype));
  }

  /**
   * With nothing missed the row only says so, and has neither count nor button.
   */
  refreshDailyTaskRetrieve({ id, name, cost }: DailyTaskRetrieveDefine): void {
    const { dailyTaskService } = ServiceCenter;
    const count = dailyTaskService.getMissed(id);
    this.labelName.text = name;
    this.#say(count > 0 ? LANG('dailytask.value', cost) : LANG('dailytask.retrieve.nocount'));
    if (count <= 0) return;
    this.boxSingle.visible = true;
    this.labelCount.text = count;
    // The button doesn't retrieve anything itself; it opens the view in which that is done.
    this.#showClaim(LANG('dailytask.findback'), dailyTaskService.RetrieveRed(id), () =>
      LocationUtil.shared.showLocationView(RetrieveView, { id }),
    );
  }

  refreshStrong(row: StrongerDefine): void {
    const { cfgData, star, des, guide } = row;
    this.labelName.text = cfgData.name;
    // The gate that is closed, if there is one, supplies the lock text, and the rest of the row is
    // then left out.
    if (this.#showLock(closedGate(row))) return;
    this.#say(des);
    this.boxStrong.visible = true;
    // A star value of 3 shows the images at index 0, 1 and 2 and hides the rest.
    for (const [index, image] of this.stars.nodes.entries()) image.visible = index < star;
    this.#showGo(guide);
  }

  /**
   * Writes the points line and what is left. The uses left of a limited task take precedence, then
   * completions against the maximum, and last the amount still to spend: 500 needed with 120 spent
   * gives 380. The last text is seen only on spending tasks, since the box is hidden for others
   * without a maximum.
   */
  #showCounts({
    cfgData: { id, active = 0, max, frequency, taskType = 0, taskMax = 1 },
  }: DailyTaskDefine): void {
    const { cfgService, dailyTaskService, timesService } = ServiceCenter;
    const { num, completeNum } = dailyTaskService.getTask(id);
    const spending = SPENDING_TEXTS[taskType];
    this.#say(spending ? LANG(spending, taskMax, active) : LANG('dailytask.value', active));
    this.boxCanBuy.visible = max !== undefined || spending !== undefined;
    // Not every use earns points, so what is left of the points isn't what is left of the uses.
    if (frequency)
      this.labelLeft.text = `${LANG('common.subNumDec')}：${timesService.getSubNumById(frequency)}`;
    else if (max !== undefined) this.labelLeft.text = LANG('dailytask.completed', completeNum, max);
    else this.labelLeft.text = LANG('dailytask.needmore', taskMax - num);
    // Uses can be bought only where the task has a frequency id and its times entry names a first
    // cost.
    const isSold = frequency && cfgService.coreContainer.getTimesInfoById(frequency)?.firstCost;
    this.btnBuy.visible = Boolean(isSold);
    if (isSold) this.#onTap.buy = () => CommonViewUtil.showBuyTimesView(frequency, LANG('common.battledes'));
  }

  /** Tells when a locked function opens; false where it is open. */
  #showLock(funId: number | undefined): boolean {
    // A missing or 0 function id counts as open, so rows without a gate pass.
    const { functionOpenService } = ServiceCenter;
    if (!funId || functionOpenService.isOpen(funId)) return false;
    this.imageIcon.grey = true;
    this.#say(functionOpenService.closedText(funId), onPaper.bad);
    return true;
  }

  #say(words: string, colour: string = onPaper.text): void {
    this.labelTips.text = words;
    this.labelTips.color = colour;
  }

  #showClaim(caption: string, isLit: boolean, claim: () => unknown): void {
    this.btnClaim.visible = true;
    this.btnClaim.caption = caption;
    this.imageRed.visible = isLit;
    this.#onTap.claim = claim;
  }

  /**
   * An unusable button stays visible but grey, and gets no action, so a tap on it does nothing.
   */
  #showGo(steps: readonly JumpStep[] | undefined, isUsable = true): void {
    this.btnGo.visible = true;
    this.btnGo.caption = LANG('vip.go');
    this.btnGo.grey = !isUsable;
    if (!isUsable) return;
    this.#onTap.go = async () => {
      // The daily window closes only after the jump has arrived; with any other outcome the player
      // keeps it open.
      if ((await JumpUtil.runAction(steps)) === 'arrived')
        LocationUtil.shared.removeLocationView(DailyTaskMainView);
    };
  }
}

function showTips(id: number, type: TipsType): void {
  LocationUtil.shared.showLocationView(DailyTaskTipsView, { id, type });
}
