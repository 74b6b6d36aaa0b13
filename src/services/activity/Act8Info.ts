import type { msgActivity } from '@/generated/messages';

/** The progress of one task. What a message doesn't carry stays as it was. */
export class TaskProgressInfo {
  num = 0;
  claimed = false;

  parse(task: msgActivity.Act8Task): this {
    return Object.assign(this, task);
  }
}

/** The record of a soaring pass. Unlike the other kinds' it is merged, as a message names only the tasks that moved. */
export class Act8Info {
  title = 0;
  level = 0;
  exp = 0;
  /** The paid card is active. */
  isUpgarde = false;
  readonly taskDict: Record<number, TaskProgressInfo | undefined> = {};
  gotIds: readonly number[] = [];
  upgradeIds: readonly number[] = [];
  stageId = 0;
  stagePass = false;
  #redBall = true;

  /** Whether the stage page is still to be looked at. */
  get redBall(): boolean {
    return this.#redBall && !this.stagePass;
  }

  set redBall(isLit: boolean) {
    this.#redBall = isLit;
  }

  get hasLevelRewards(): boolean {
    return this.gotIds.length < this.level || (this.isUpgarde && this.upgradeIds.length < this.level);
  }

  parse(message: msgActivity.Act8): this {
    const { taskDict, title, level, exp, ...carried } = message;
    Object.assign(this, carried, { title, level, exp });
    for (const [id, task] of Object.entries(taskDict)) {
      this.taskDict[Number(id)] = (this.taskDict[Number(id)] ?? new TaskProgressInfo()).parse(task);
    }
    if (this.stagePass) this.#redBall = false;
    return this;
  }
}
