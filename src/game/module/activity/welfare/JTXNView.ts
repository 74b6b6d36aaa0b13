/*
 * Shows the goddess's tasks as cards, and a final prize that can be claimed when they are all
 * done. The prize and its figure are drawn once on waking, while `draw` refreshes the cards, the
 * progress and the end button. Cards and rows are matched by their place in the sorted list, which
 * `draw` and `#pursue` both rely on.
 */
import { ActType, NEXT_DAY_TASK } from '@/core/const/activity/activity';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Button, Label, Node, node, nodes } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { JumpUtil } from '@/game/view/JumpUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type ClaimState, claimState, itemsIn } from '../../kit/claims';
import { showFigure } from '../../kit/showFigure';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';
import { ActivityViewBase } from '../ActivityViewBase';
import { JTXNTaskScript } from './JTXNTaskScript';

/** Four tasks, and the goddess as a partner for who has done them all. */
export class JTXNView extends ActivityViewBase {
  boxModel = node(MovieClipScript);
  prize = node(MaterialIconSimpleScript);
  tasks = nodes(JTXNTaskScript);
  labelTips = node(Label);
  labelProgress = node(Label);
  btnEnd = node(Button);
  imageRed = node(Node);

  protected readonly actType = ActType.ActType21;

  /**
   * `map` makes a new array, so sorting it leaves the configured order alone.
   */
  get #rows() {
    const rows = ServiceCenter.cfgService.activityContainer.getAct21TaskDefines(this.actId);
    return rows.map(row => row.cfgData).sort((a, b) => a.sort - b.sort);
  }

  override onAwake(): void {
    for (const [index, { btnReady, btnGo }] of this.tasks.entries()) {
      // Both buttons share one handler, which decides by the task's state at the click and not by
      // the button.
      for (const button of [btnReady, btnGo]) this.onClick(button, this.#pursue, index);
    }
    this.onClick(this.btnEnd, this.#claimPrize);
    this.#showPrize();
  }

  protected draw(): void {
    const rows = this.#rows;
    for (const [index, row] of rows.entries()) {
      this.tasks[index].show(row, this.#stateOf(row.id));
      // The next-day task gets a "go" caption even when ready, as its button leads elsewhere
      // instead of claiming.
      this.tasks[index].btnReady.caption = LANG(row.id === NEXT_DAY_TASK.id ? 'common.go1' : 'zhizun.get');
    }
    const done = rows.filter(({ id }) => this.#stateOf(id) === 'done').length;
    this.labelProgress.text = LANG('common.taskprogress', done, rows.length);
    this.btnEnd.caption = LANG(done === rows.length ? 'zhizun.get' : 'common.nocomplete');
    // With 3 of 4 tasks done the button is grey and reads as not complete.
    this.btnEnd.grey = done < rows.length;
    this.imageRed.visible = done === rows.length;
  }

  #showPrize(): void {
    const { activityContainer, materialContainer } = ServiceCenter.cfgService;
    const { reward, des } = activityContainer.getAct21Defines(this.actId)[0].cfgData;
    const [prize] = itemsIn(reward);
    this.labelTips.text = des;
    this.prize.updataView(prize);
    const goddess = materialContainer.getHeroDefine(prize.id);
    // The figure appears only if the prize's id belongs to a hero.
    if (goddess) showFigure(this.boxModel, goddess);
  }

  #stateOf(taskId: number): ClaimState {
    const { activityService } = ServiceCenter;
    // The next-day task has its own test, as its state is not read from the task record. Any other
    // task missing from the record is taken as claimed.
    const isDone =
      taskId === NEXT_DAY_TASK.id
        ? activityService.isNextDayTaskDone()
        : (this.record.act21?.taskDict[taskId]?.claimed ?? true);
    return claimState(activityService.isCanAct21Claimed(this.actId, taskId), isDone);
  }

  async #pursue(index: number): Promise<void> {
    const { id, guide } = this.#rows[index];
    // A ready task is claimed and the window stays open; the next-day task goes on to the jump
    // whatever its state.
    if (id !== NEXT_DAY_TASK.id && this.#stateOf(id) === 'ready') {
      ServiceCenter.activityService.taskClaimsAct21(this.actId, id);
      return;
    }
    // The window closes only on arrival, so a jump that ends otherwise leaves the player here.
    if ((await this.whileEnabled(JumpUtil.runAction(guide))) === 'arrived') this.close();
  }

  #claimPrize(): void {
    const { activityService } = ServiceCenter;
    // Asks the service, not the button's look, and answers with a tip when the prize cannot be
    // claimed yet.
    if (activityService.canAct21EndClaim(this.actId)) activityService.endClaimsAct21(this.actId);
    else Tips.shared.showTips(LANG('common.nocomplete'));
  }
}
