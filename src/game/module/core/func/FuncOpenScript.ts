import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { TaskServiceEventNames } from '@/core/events/adventure/TaskServiceEventNames';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { type Node, Script } from '@/engine';
import { ServiceCenter } from '@/services/ServiceCenter';

/** Greys a node while its function is locked. */
export class FuncOpenScript extends Script {
  funcId = 0;
  /** By default the node this script stands on. */
  funcNode: Node | undefined;
  /** With false the node is left alone. */
  gray = true;
  /** Shown while it is locked. */
  lockMark: Node | undefined;

  override onEnable(): void {
    const { playerService, activityService, taskService } = ServiceCenter;
    this.listen(playerService, PlayerServiceEvent.PropertyChange, this.#refresh);
    this.listen(activityService, ActivityServiceEvents.ActivityInfoRefreshEvent, this.#refresh);
    this.listen(activityService, ActivityServiceEvents.ActivityInfoChangeEvent, this.#refresh);
    this.listen(taskService, TaskServiceEventNames.TargetTaskChange, this.#refresh);
    this.#refresh();
  }

  #refresh(): void {
    if (this.funcId <= 0 || !this.gray) return;
    const locked = !ServiceCenter.functionOpenService.isOpen(this.funcId);
    (this.funcNode ?? this.node).grey = locked;
    if (this.lockMark) this.lockMark.visible = locked;
  }
}
