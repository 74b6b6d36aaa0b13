import { dayOf, HOUR, MINUTE, startOfDay } from '@server/kit/calendar';
import type { Role } from '@server/kit/Role';
import { goal } from '@server/ledger/chain';
import { isFunctionOpen } from '@server/ledger/functions';
import { levelOf, vipOf } from '@server/ledger/level';
import { powerOfRole } from '@server/ledger/power';
import { journey, passedStages, stageOf } from '@server/story/journey';
import { vi } from 'vitest';
import { TaskType } from '@/core/const/TaskType';
import { leaveGame } from '@/game/sdk/restartGame';
import { msgGoaltask, msgStory } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type Game, restart } from '../game';
import { Pupil } from '../Pupil';
import { collect } from './collect';
import { grow } from './growth';
import { goOut } from './outings';
import { isWon, Visit } from './Visit';

/** He stays so long on his first day, also where he can only watch the fights. */
const FIRST_SITTING = 2 * HOUR;
/** Later he comes after breakfast, at noon and in the evening, and goes when nothing moves: hours after the day's reset. */
const VISITING_HOURS = [3, 7, 15, 27];
/** While the chain moves he looks after his growth, and goes out for the day's tries, no more often than this. */
const EVERY = { growth: 5 * MINUTE, outing: 30 * MINUTE };
/** On the open screen, with the pause that follows. */
const TAKES_MS = { idleFight: 9500, bossFight: 15_000 };
const FIGHTS_WATCHED = 8;
const SECONDS_FOR_ANSWER = 10;
const OF_THE_STORY: number[] = [TaskType.StoryStage, TaskType.StoryFight, TaskType.Level];

/** Where he stood at some moment; `time` counts from his first login. */
export interface Mark {
  time: number;
  task: number;
  level: number;
  power: number;
  vip: number;
  stages: number;
}

/** A new role's way through the game: lessons by taps on the real client, all between them by plain requests. */
export class Career {
  /** After each task. */
  readonly claims: Mark[] = [];
  /** By the function that opened. */
  readonly functions = new Map<number, Mark>();
  /** At each boss of the story that beat him, and whenever he could only watch or leave. */
  readonly defeats: Mark[] = [];
  readonly waits: Mark[] = [];
  time = 0;
  readonly #uid = ServiceCenter.playerService.userInfo.uid;
  readonly #last = { growth: -Infinity, outing: 0, task: 0, tick: 0 };
  #visit: Visit | undefined;

  constructor(private readonly game: Game) {}

  get isOver(): boolean {
    return !this.#task && this.closedFunctions.length === 0;
  }

  get closedFunctions(): number[] {
    const gates = this.game.world.tables.funcContainer.getAllFunOpenDefines();
    return gates.map(row => row.cfgData.id).filter(id => !this.functions.has(id));
  }

  get mark(): Mark {
    return this.#see(role => ({
      time: this.time,
      task: goal(role).id,
      level: levelOf(role),
      power: powerOfRole(role),
      vip: vipOf(role),
      stages: passedStages(role).length,
    }));
  }

  /** A lesson, a task, or a try at one. */
  async step(): Promise<void> {
    const task = this.#task;
    if (task?.gIds?.length) await this.#tapThrough(task.id);
    else await this.#playFreely();
    if (task && this.#task !== task) this.claims.push(this.mark);
    const closed = this.closedFunctions;
    for (const id of this.#see(role => closed.filter(id => isFunctionOpen(role, id))))
      this.functions.set(id, this.mark);
  }

  async #tapThrough(taskId: number): Promise<void> {
    if (this.#visit) {
      this.#visit.end();
      this.#visit = undefined;
      await restart(this.game);
    }
    await new Pupil(this.game, ms => this.#wait(ms)).finish(taskId);
  }

  async #playFreely(): Promise<void> {
    const visit = this.#visit ?? (await this.#logIn());
    const task = this.#task;
    if (await this.#isComplete(visit)) {
      // The claim before a lesson is made on the screen, where the lesson begins with it.
      const next = visit.tables.coreContainer.getTargetTaskDefine(task!.next ?? 0)?.cfgData;
      if (next?.gIds?.length) await this.#tapThrough(task!.id);
      else await visit.try(msgGoaltask.CSGoaltaskClaim, { taskId: task!.id });
      return;
    }
    if (task && !OF_THE_STORY.includes(task.taskType) && (await this.#seeTo(visit, task.id))) return;
    await this.#tend(visit, EVERY);
    if (task?.taskType === TaskType.StoryFight) return void (await this.#fight(visit, false));
    if (await this.#advanceStory(visit)) return;

    const before = this.mark;
    await this.#tend(visit, { growth: 0, outing: this.time < FIRST_SITTING ? EVERY.growth : 0 });
    if (this.mark.power > 1.01 * before.power || (await this.#isComplete(visit))) return;
    this.waits.push(this.mark);
    if (this.time > FIRST_SITTING) return this.#comeBackLater(visit);
    for (let fights = 0; fights < FIGHTS_WATCHED && !(await this.#isComplete(visit)); fights++)
      await this.#fight(visit, false);
  }

  /** The first try at a task that asks for something beside the story; whether that did it. */
  async #seeTo(visit: Visit, taskId: number): Promise<boolean> {
    if (this.#last.task === taskId) return false;
    this.#last.task = taskId;
    await this.#tend(visit, { growth: 0, outing: Infinity });
    if (!(await this.#isComplete(visit))) await this.#tend(visit, { growth: 0, outing: 0 });
    // Robots answer by the world's ticks.
    for (let left = SECONDS_FOR_ANSWER; left > 0 && !(await this.#isComplete(visit)); left--)
      this.#wait(1000);
    return this.#isComplete(visit);
  }

  async #tend(visit: Visit, every: typeof EVERY): Promise<void> {
    if (this.time - this.#last.outing >= every.outing) {
      await goOut(visit);
      this.#last.outing = this.time;
    }
    if (this.time - this.#last.growth >= every.growth) {
      this.#wait(0);
      await collect(visit);
      await grow(visit);
      this.#last.growth = this.time;
    }
  }

  /** Whether he got a stage further. */
  async #advanceStory(visit: Visit): Promise<boolean> {
    const isPassed = visit.see(role => journey(role).chapterPass);
    // The way into the next chapter is left to its lesson, if one is still to come.
    if (isPassed && this.#task && this.#task.taskType !== TaskType.StoryStage) return false;
    if (isPassed && !(await visit.try(msgStory.CSStoryEnter, { isNext: true }))) return false;
    while (visit.see(role => journey(role).killNum < stageOf(role).kill))
      if (!(await this.#fight(visit, false))) return false;
    if (await this.#fight(visit, true)) return true;
    this.defeats.push(this.mark);
    return false;
  }

  async #fight(visit: Visit, isBoss: boolean): Promise<boolean> {
    const ms = isBoss ? TAKES_MS.bossFight : TAKES_MS.idleFight;
    const hasWon = isWon(await visit.try(msgStory.CSStoryBattleBegin, { isBoss }, ms));
    if (hasWon) await visit.try(msgStory.CSStoryBattleEnd, {}, 0);
    return hasWon;
  }

  async #isComplete(visit: Visit): Promise<boolean> {
    const task = this.#task;
    const reply = await visit.try(msgGoaltask.CSGoaltaskQuery, {}, 0);
    return task !== undefined && reply!.taskDict[task.id].num >= task.taskMax;
  }

  async #comeBackLater(visit: Visit): Promise<void> {
    visit.end();
    const now = this.#see(role => role.now);
    const visits = VISITING_HOURS.map(hours => startOfDay(dayOf(now)) + hours * HOUR);
    // With the chain behind him, once a day.
    this.#wait(visits.slice(this.#task ? 0 : -1).find(time => time > now)! - now);
    await this.#logIn();
  }

  async #logIn(): Promise<Visit> {
    if (!this.#visit) {
      leaveGame();
      await this.game.settle();
    }
    this.#visit = await Visit.begin(this.game.world, this.game.account, ms => this.#spend(ms));
    return this.#visit;
  }

  /** Moves both clocks, the world's and the device's. */
  #spend(ms: number): void {
    this.time += ms;
    vi.setSystemTime(Date.now() + ms);
    this.game.world.turn(turn => turn.shiftClock(ms));
  }

  /** The same, and the world does what is due, which it looks at once a second. */
  #wait(ms: number): void {
    this.#spend(ms);
    if (this.time - this.#last.tick < 1000) return;
    this.#last.tick = this.time;
    this.game.world.tick();
  }

  get #task() {
    return this.game.world.tables.coreContainer.getTargetTaskDefine(this.#see(goal).id)?.cfgData;
  }

  #see<T>(read: (role: Role) => T): T {
    return this.game.world.turn(turn => read(turn.role(this.#uid)!));
  }
}
