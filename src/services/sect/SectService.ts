import { ActType } from '@/core/const/activity/activity';
import { GameConst } from '@/core/const/GameConst';
import { TimesId } from '@/core/const/TimesId';
import { SectServiceEvents as Events } from '@/core/events/sect/SectServiceEvents';
import { Tips } from '@/core/Tips';
import { timers } from '@/engine/timers';
import { msgSect } from '@/generated/messages';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { windows } from '../windows';
import { type Done, SectMembership } from './SectMembership';
import { SectUtil } from './SectUtil';
import { SectBoxInfo } from './UserSectInfo';

const RED = Events.SectRedChangeEvent;
/** With fewer accepted than this, the tasks' dot asks for more. */
const TASKS_AT_ONCE = 2;
const LOOK_MS = 1000;

/** The player's sect, with its feast, beasts, treasury and tasks. */
export class SectService extends SectMembership {
  readonly #seen = this.perLogin(() => ({ hasFinishedTask: false }));

  override init(): void {
    super.init();
    this.onNotice('SCSectbeastChange', () => {});
    this.onNotice('SCSectpartyChange', ({ party }) => {
      if (this.#own.sectParty) this.#own.sectParty.party = party;
      this.dispatchEvent(Events.SectpartyChangeEvent);
    });
    this.onNotice('SCSectboxChange', () =>
      this.sectboxQuery(() => this.dispatchEvent(Events.SectInfoChangeEvent)),
    );
    timers.every(this, LOOK_MS, this.#noteTimesUp);
    this.sectQuery();
  }

  /** For a window that waits for its record; false when that doesn't come. */
  loadRecord(query: `sect${'party' | 'beast' | 'box' | 'task'}Query`): Promise<boolean> {
    return new Promise(resolve =>
      this[query](
        () => resolve(true),
        () => resolve(false),
      ),
    );
  }

  sectQuery(): void {
    this.startQuery(msgSect.CSSectQuery, {}, reply => {
      this.#own.devote = reply.devote;
      this.changeUserSectInfo(reply, true);
      if (!reply.sect) return;
      // These answer after the start, when the dots have been worked out without them.
      const relight = () => this.dispatchEvent(RED);
      this.sectpartyQuery();
      this.sectbeastQuery(relight);
      this.sectboxQuery(relight);
      this.secttaskQuery(relight);
    });
  }

  sectpartyQuery(onDone?: Done, onFailed?: Done): void {
    const keep = (reply: msgSect.SCSectpartyQuery) => {
      this.#own.sectParty = reply;
      onDone?.();
    };
    this.request(msgSect.CSSectpartyQuery, {}, keep, onFailed, onFailed);
  }

  sectpartyEat(partyId: number): void {
    this.requestOnce(msgSect.CSSectpartyEat, { partyId }, () => this.follow(Events.SectPartyEatEvent, RED));
  }

  sectpartyClaim(partyboxId: number, onDone?: Done): void {
    this.requestOnce(msgSect.CSSectpartyClaim, { partyboxId }, ({ partyGotIds, awards }) => {
      if (this.#own.sectParty) this.#own.sectParty.partyGotIds = partyGotIds;
      Tips.shared.showMaterials(awards);
      this.follow(onDone, RED);
    });
  }

  sectbeastQuery(onDone?: Done, onFailed?: Done): void {
    const keep = (reply: msgSect.SCSectbeastQuery) => {
      this.#own.sectBeast = reply;
      onDone?.();
    };
    this.request(msgSect.CSSectbeastQuery, {}, keep, onFailed, onFailed);
  }

  sectbeastActivate(beastId: number, onDone?: Done): void {
    this.requestOnce(msgSect.CSSectbeastActivate, { beastId }, this.#keepBeast(onDone));
  }

  sectbeastUpgrade(beastId: number, onDone?: Done): void {
    this.requestOnce(msgSect.CSSectbeastUpgrade, { beastId }, this.#keepBeast(onDone));
  }

  sectbeastPuton(beastId: number, onDone?: Done): void {
    this.requestOnce(msgSect.CSSectbeastPuton, { beastId }, ({ putonBeastId }) => {
      if (this.#own.sectBeast) this.#own.sectBeast.putonBeastId = putonBeastId;
      onDone?.();
    });
  }

  sectboxQuery(onDone?: Done, onFailed?: Done): void {
    const keep = (reply: msgSect.SCSectboxQuery) => {
      this.#own.sectBoxInfo = (this.#own.sectBoxInfo ?? new SectBoxInfo()).parse(reply);
      onDone?.();
    };
    this.request(msgSect.CSSectboxQuery, {}, keep, onFailed, onFailed);
  }

  /** Without a box it claims all. */
  sectboxClaim(boxUid?: number, onDone?: Done): void {
    this.requestOnce(msgSect.CSSectboxClaim, { boxUid }, ({ boxUids, awards }) => {
      this.#own.sectBoxInfo?.changeClaimBoxs(boxUids);
      Tips.shared.showMaterials(awards);
      this.follow(RED, onDone);
    });
  }

  sectboxExchange(onDone?: Done): void {
    this.requestOnce(msgSect.CSSectboxExchange, {}, ({ boxScore, awards }) => {
      if (this.#own.sectBoxInfo) this.#own.sectBoxInfo.boxScore = boxScore;
      windows.showRewards(awards);
      this.follow(onDone, RED);
    });
  }

  secttaskQuery(onDone?: Done, onFailed?: Done): void {
    this.request(msgSect.CSSecttaskQuery, {}, this.#keepTasks(onDone), onFailed, onFailed);
  }

  secttaskStart(taskIdx: number, onDone?: Done): void {
    this.requestOnce(msgSect.CSSecttaskStart, { taskIdx }, ({ task }) => {
      this.#own.changeSectTaskInfo(taskIdx, task);
      this.follow(onDone, Events.SectTaskStartEvent, RED);
    });
  }

  secttaskClaim(taskIdx: number, onDone?: Done): void {
    this.requestOnce(msgSect.CSSecttaskClaim, { taskIdx }, reply => {
      Tips.shared.showMaterials(reply.awards);
      this.#keepTasks(onDone, RED)(reply);
    });
  }

  secttaskRefresh(onDone?: Done): void {
    this.requestOnce(msgSect.CSSecttaskRefresh, {}, this.#keepTasks(onDone, RED));
  }

  checkPartyRed(): boolean {
    return this.#own.sect !== null && ServiceCenter.timesService.getSubNumById(TimesId.Sectparty) > 0;
  }

  checkSectBeastActOrUpgradeRed(): boolean {
    const beasts = ServiceCenter.cfgService.sectContainer.getSectBeastDefines();
    return beasts.some(
      ({ cfgData: { id } }) => this.checkSectBeastUpgradeRed(id) || this.checkSectBeastActivateRed(id),
    );
  }

  checkSectBeastActivateRed(beastId: number): boolean {
    const { sect, sectBeast, rights } = this.#own;
    if (!sect || !sectBeast || !rights?.isBeast || this.#own.getBeastInfoById(beastId)) return false;
    return sect.wealth >= ServiceCenter.cfgService.sectContainer.getSectBeastDefine(beastId)!.cfgData.unlock;
  }

  checkSectBeastUpgradeRed(beastId: number): boolean {
    const level = this.#own.getBeastInfoById(beastId)?.level;
    const row = ServiceCenter.cfgService.sectContainer.getSectBeastUpgradeDefine(`${beastId}-${level}`);
    return Boolean(row?.cfgData.exp) && SectUtil.getSectBeastDonateCosts().some(({ n }) => n > 0);
  }

  checkSectClaimBoxRed(): boolean {
    return SectUtil.getSectClaimBoxes().length > 0;
  }

  checkSectBoxGiftRed(): boolean {
    return (this.#own.sectBoxInfo?.boxScore ?? 0) >= GameConst.crops_box_gift_score;
  }

  checkSectTaskRed(): boolean {
    const tasks = this.#own.getSectTaskInfos();
    if (!this.#own.sect || tasks.length === 0) return false;
    const canAccept = ServiceCenter.timesService.getSubNumById(TimesId.SectTask) > 0;
    return (canAccept && SectUtil.getSectTaskNum() < TASKS_AT_ONCE) || tasks.some(task => task.isFinished);
  }

  checkEscortRed(): boolean {
    return this.#own.sect !== null && ServiceCenter.escortService.checkEscortRewardRed();
  }

  checkSectGuardRedState(): boolean {
    return ServiceCenter.activityService.activityIsOpenByActTypeId(ActType.ActType6);
  }

  get #own() {
    return this.getUserSectInfo();
  }

  /** No notice tells that a task has run its time, or a box. */
  #noteTimesUp(): void {
    const hasFinishedTask = this.#own.getSectTaskInfos().some(task => task.isFinished);
    const hasLostBoxes = this.#own.sectBoxInfo?.dropExpired();
    if (hasLostBoxes) this.dispatchEvent(Events.SectBoxChangeEvent, {});
    if (hasLostBoxes || hasFinishedTask !== this.#seen.hasFinishedTask) this.dispatchEvent(RED);
    this.#seen.hasFinishedTask = hasFinishedTask;
  }

  #keepBeast(onDone?: Done) {
    return ({ beast }: { beast: msgSect.Beast }) => {
      this.#own.changeBeastInfo(beast);
      this.follow(onDone, RED);
    };
  }

  #keepTasks(...steps: (Done | string | undefined)[]) {
    return ({ tasks }: { tasks: readonly msgSect.Task[] }) => {
      this.#own.setSectTaskInfos(tasks);
      this.follow(...steps);
    };
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    sectService: SectService;
  }
}
registerService('sectService', SectService, { place: 44 });
