/*
 * Keeps a small box up to date that leads to the full preview. It is drawn on enabling and again
 * when the target task, a player property or a received reward changes. It stays until every
 * preview is claimed, so it can be on show when no function is left to open.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { TaskServiceEventNames } from '@/core/events/adventure/TaskServiceEventNames';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, Script } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { isClaimed, previewsInOrder } from './previews';

/** Names the function that opens next, and what it takes. */
export class FunctionPreviewTipsScript extends Script {
  boxMain = node(Node);
  imageIcon = node(Image);
  labelTitle = node(Label);
  labelCondition = node(Label);

  override onAwake(): void {
    const { playerService, taskService } = ServiceCenter;
    this.onClick(this.boxMain, () =>
      LocationUtil.shared.showLocationView(LocationIds.Function.FunctionPreviewMainView),
    );
    this.listen(taskService, TaskServiceEventNames.TargetTaskChange, this.#draw);
    this.listen(playerService, PlayerServiceEvent.PropertyChange, this.#draw);
    this.listen(playerService, PlayerServiceEvent.SystemOpenRecived, this.#draw);
  }

  override onEnable(): void {
    this.#draw();
  }

  #draw(): void {
    const { functionOpenService, taskService } = ServiceCenter;
    const rows = previewsInOrder().map(row => row.cfgData);
    this.boxMain.visible = rows.some(({ id }) => !isClaimed(id));
    // The task service must hold the new state before the event goes out, since listeners may ask
    // it. Both also happen when the box is hidden, hence the early return only after them.
    taskService.setFunctionTipsVisibel(this.boxMain.visible);
    taskService.dispatchEvent(TaskServiceEventNames.FunctionOpenTipsViewVisibleChange);
    if (!this.boxMain.visible) return;
    const next = soonestOf(rows.filter(({ id }) => !functionOpenService.isOpen(id)));
    // Everything is open but some reward is unclaimed: the last row lends its icon and name. There
    // is at least one row, or the box would be hidden.
    const { icon, name } = next ?? rows[rows.length - 1];
    this.imageIcon.skin = icon;
    this.labelTitle.text = LANG('function.unlock') + name;
    this.labelCondition.text = next ? conditionText(next.id) : LANG('function.allUnlocked');
  }
}

/**
 * A function without a row or condition gives an empty object, so callers can read its fields
 * freely.
 */
const conditionOf = (funId: number) =>
  ServiceCenter.cfgService.funcContainer.getFunOpenDefine(funId)?.cfgData.condition ?? {};

/** The first of the closed functions, unless the chain of tasks opens another before it. */
function soonestOf<Row extends { id: number }>(closed: Row[]): Row | undefined {
  const taskOf = ({ id }: Row) => conditionOf(id).taskId ?? 0;
  // A first function that waits for no task is taken as it is; so is undefined when nothing is
  // closed.
  if (closed.length === 0 || !taskOf(closed[0])) return closed[0];
  // Only functions with a task compete here, and the lowest task id wins: if the first waits for
  // task 40 and a later one for task 25, the later one is named.
  return closed.filter(taskOf).toSorted((a, b) => taskOf(a) - taskOf(b))[0];
}

/** A gate of days or of the sect words its condition itself, as does one of tasks. */
function conditionText(funId: number): string {
  const { level, vip, serverOpenDelay, sectLevel } = conditionOf(funId);
  // With neither of these gates, VIP is named before level if both are set. Whatever remains gets
  // the service's own text.
  if (!serverOpenDelay && !sectLevel) {
    if (vip) return LANG('function.atVip', vip);
    if (level) return LANG('function.atLevel', level);
  }
  return ServiceCenter.functionOpenService.closedText(funId);
}
