import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/neighbours';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { Game } from './game';

/** From one look at the screen to the next. */
const LOOK_MS = 500;
const FRAME_MS = 100;
/** With nothing pointed at, the task box is tried this often. */
const LOOKS_TO_WAIT = 4;
/** A task that takes longer has left the player behind. */
const MOST_LOOKS_A_TASK = 600;

/** A player who knows nothing, and taps only where the guide points or else on the task box. */
export class Pupil {
  #looks = 0;

  constructor(private readonly game: Game) {}

  /** Plays until the task is claimed. */
  async finish(taskId: number): Promise<void> {
    const { taskService } = ServiceCenter;
    while (!hasClaimed(taskId)) {
      const current = taskService.getCurTaskId();
      for (let looks = 0; taskService.getCurTaskId() === current; looks++) {
        if (looks > MOST_LOOKS_A_TASK)
          throw new Error(
            `Stuck at task ${current} in ${LocationUtil.shared.openIds}: ${this.game.texts().join(' | ')}`,
          );
        await this.look();
      }
    }
  }

  /** Waits a moment and taps; tells whether the guide pointed at something. */
  async look(): Promise<boolean> {
    this.game.skipServerTime(LOOK_MS);
    // Only while he waits for robots: elsewhere the world's own doings would come between him and his lesson.
    if (ServiceCenter.teamdungeonService.getTeam()) this.game.passInWorld(LOOK_MS);
    await this.game.pass(LOOK_MS, FRAME_MS);
    const { mainGuide, mainUI } = mainScreen()!;
    const pointedAt = mainGuide!.pointedAt;
    const taskBox = mainUI!.getGuideNode(0)!;
    if (pointedAt) await this.game.tap(pointedAt);
    else if (++this.#looks % LOOKS_TO_WAIT === 0 && taskBox.isShown) await this.game.tap(taskBox);
    return pointedAt !== undefined;
  }
}

export function hasClaimed(taskId: number): boolean {
  const { taskService } = ServiceCenter;
  return taskService.hasTaskAcitivited(taskId) && taskService.getCurTaskId() !== taskId;
}
