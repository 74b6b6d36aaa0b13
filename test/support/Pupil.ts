import type { Node } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { mainScreen } from '@/game/view/mainScreen';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { Game } from './game';

/** From one look at the screen to the next. */
const LOOK_MS = 500;
const FRAME_MS = 100;
/** After so long with nothing pointed at and nothing new to be seen, the task box is tried. */
const LOOKS_TO_WAIT = 4;
/** A task that takes longer has left the player behind. The experience copy alone lasts a well-dressed role five minutes. */
const MOST_LOOKS_A_TASK = 900;

/** A player who knows nothing, and taps only where the guide points or else on the task box. Offers he closes. */
export class Pupil {
  /** Whether he turns to the task box where nothing is pointed at. */
  findsTaskBox = true;
  #looks = 0;
  #screen = '';

  /** `moveClocks` is for a test that keeps the world's time itself. */
  constructor(
    private readonly game: Game,
    private readonly moveClocks = (ms: number) => moveClientClock(game, ms),
  ) {}

  /** Plays until the task is claimed. */
  async finish(taskId: number, mostLooks = MOST_LOOKS_A_TASK): Promise<void> {
    const { taskService } = ServiceCenter;
    while (!hasClaimed(taskId)) {
      const current = taskService.getCurTaskId();
      for (let looks = 0; taskService.getCurTaskId() === current; looks++) {
        if (looks > mostLooks)
          throw new Error(
            `Stuck at task ${current} in ${LocationUtil.shared.openIds}: ${this.game.texts().join(' | ')}`,
          );
        await this.look();
      }
    }
  }

  /** Waits a moment and taps; tells whether the guide pointed at something. */
  async look(): Promise<boolean> {
    this.moveClocks(LOOK_MS);
    await this.game.pass(LOOK_MS, FRAME_MS);
    const { mainGuide, mainUI } = mainScreen()!;
    const pointedAt = mainGuide!.pointedAt;
    const taskBox = mainUI!.getGuideNode(0)!;
    const screen = String(LocationUtil.shared.openIds);
    if (screen !== this.#screen) this.#looks = 0;
    this.#screen = screen;
    if (pointedAt) await this.game.tap(pointedAt);
    else if (++this.#looks % LOOKS_TO_WAIT === 0) {
      const next = this.#wayOutOfOffer() ?? (this.findsTaskBox ? taskBox : undefined);
      if (next?.isShown) await this.game.tap(next);
    }
    return pointedAt !== undefined;
  }

  #wayOutOfOffer(): Node | undefined {
    const isAsked = this.game.texts().some(text => text.includes('是否前往购买'));
    return isAsked ? this.game.find('取消') : (closeButtonOfOffer() ?? this.game.find('点击任意处继续'));
  }
}

/** Of a window that the game has put before him, and in which no lesson takes place. */
function closeButtonOfOffer(): Node | undefined {
  const { guideMap } = ServiceCenter.cfgService.coreContainer;
  const offers = LocationUtil.shared.openIds.filter(locId => !guideMap.first({ locId }));
  return offers
    .map(id => LocationUtil.shared.getLocationView(id)?.getComponent(ViewScriptBase)?.btnClose)
    .findLast(button => button?.isShown);
}

/** The world moves only while he waits for robots. */
function moveClientClock(game: Game, ms: number): void {
  game.skipServerTime(ms);
  if (ServiceCenter.teamdungeonService.getTeam()) game.passInWorld(ms);
}

export function hasClaimed(taskId: number): boolean {
  const { taskService } = ServiceCenter;
  return taskService.hasTaskAcitivited(taskId) && taskService.getCurTaskId() !== taskId;
}
