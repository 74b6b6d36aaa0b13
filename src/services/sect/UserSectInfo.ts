import type { SectPowerDefine } from '@/config/rows/sect';
import type { SectJob } from '@/core/const/social/social';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import type { msgSect } from '@/generated/messages';
import { ServiceCenter } from '../ServiceCenter';
import type { SectInfo } from './SectInfo';

/** The player's part of the treasury. */
export class SectBoxInfo {
  claimBoxes: msgSect.Box[] = [];
  mineBoxes: msgSect.Box[] = [];
  boxScore = 0;

  parse({ claimBoxes, mineBoxes, boxScore }: msgSect.SCSectboxQuery): this {
    return Object.assign(this, { claimBoxes: [...claimBoxes], mineBoxes: [...mineBoxes], boxScore });
  }

  changeClaimBoxs(boxUids: readonly number[]): void {
    this.claimBoxes = this.claimBoxes.filter(({ boxUid }) => !boxUids.includes(boxUid));
  }

  dropExpired(): void {
    const lasts = ({ endTime }: msgSect.Box) => ServerTimeUtil.after(endTime);
    this.claimBoxes = this.claimBoxes.filter(lasts);
    this.mineBoxes = this.mineBoxes.filter(lasts);
  }
}

export class SectTaskInfo {
  id = 0;
  star = 0;
  /** Null until it is accepted. */
  endTime: number | null = null;
  isGot = false;

  constructor(readonly taskIdx: number) {}

  /** Whether its reward waits. */
  get isFinished(): boolean {
    return !this.isGot && this.endTime !== null && this.endTime <= ServerTimeUtil.now();
  }

  parse({ id, star, endTime, isGot }: msgSect.Task): void {
    Object.assign(this, { id, star, endTime: endTime || null, isGot });
  }
}

/** The player's sect, and all that he has in it. Each of the four records is unset until it has been asked for. */
export class UserSectInfo {
  createTime = 0;
  quitTime = 0;
  devote = 0;
  sect: SectInfo | null = null;
  sectParty?: msgSect.SCSectpartyQuery;
  sectBeast?: msgSect.SCSectbeastQuery;
  sectBoxInfo?: SectBoxInfo;
  readonly #tasks: SectTaskInfo[] = [];

  get job(): SectJob | null {
    return this.sect?.getMemberInfo(ServiceCenter.playerService.userInfo.uid)?.job ?? null;
  }

  /** Those of the player's job; none without a sect. */
  get rights(): SectPowerDefine | undefined {
    return ServiceCenter.cfgService.sectContainer.getSectPowerDefine(this.job ?? undefined);
  }

  /** What was the sect's is forgotten with it. */
  dropSect(): void {
    Object.assign(this, { sect: null, sectParty: undefined, sectBeast: undefined, sectBoxInfo: undefined });
  }

  isMeSectMember(uid: string): boolean {
    return this.sect?.getMemberInfo(uid) !== undefined;
  }

  /** None for a beast that has not been activated. */
  getBeastInfoById(id: number): msgSect.Beast | undefined {
    return this.sectBeast?.beasts.find(beast => beast.id === id);
  }

  changeBeastInfo(beast: msgSect.Beast): void {
    if (this.sectBeast)
      this.sectBeast.beasts = [...this.sectBeast.beasts.filter(({ id }) => id !== beast.id), beast];
  }

  getSectTaskInfos(): readonly SectTaskInfo[] {
    return this.#tasks;
  }

  getSectTaskInfo(taskIdx: number): SectTaskInfo | undefined {
    return this.#tasks[taskIdx];
  }

  changeSectTaskInfo(taskIdx: number, task: msgSect.Task): void {
    this.#tasks[taskIdx] ??= new SectTaskInfo(taskIdx);
    this.#tasks[taskIdx].parse(task);
  }

  setSectTaskInfos(tasks: readonly msgSect.Task[]): void {
    for (const [taskIdx, task] of tasks.entries()) this.changeSectTaskInfo(taskIdx, task);
  }
}
