/*
 * Adds the feast, beasts, treasury boxes and tasks to what the membership half does. Answers are
 * written into the player's `UserSectInfo`, then events tell listeners to look again, and the
 * check methods work out the red dots from that record, the configuration and other services. The
 * sect itself is asked for first; only an answer that brings one leads on to the four further
 * queries. Boxes and tasks share a single alarm, set for the soonest end among them.
 */
import { byName } from '@/core/byName';
import { ActType } from '@/core/const/activity/activity';
import { GameConst } from '@/core/const/GameConst';
import { TimesId } from '@/core/const/TimesId';
import { SectServiceEvents as Events } from '@/core/events/sect/SectServiceEvents';
import { Tips } from '@/core/Tips';
import { alarm } from '@/core/util/alarm';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { msgSect } from '@/generated/messages';
import { DayTurn, ServiceEvents } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { SectMembership } from './SectMembership';
import { SectUtil } from './SectUtil';
import { SectBoxInfo } from './UserSectInfo';

const RED = Events.SectRedChangeEvent;
/** None is accepted unseen while others are on their way. */
const ERRANDS = ['errands'] as const;
/** All of them can be claimed at once. */
const BOXES = ['sect boxes'] as const;
/** With fewer accepted than this, the tasks' dot asks for more. */
const TASKS_AT_ONCE = 2;

/** The player's sect, with its feast, beasts, treasury and tasks. */
export class SectService extends SectMembership {
  /** No notice tells that a task has run its time, or a box. */
  readonly #timeUpAt = alarm(this, () => this.#followTime());

  override init(): void {
    super.init();
    this.onNotice('SCSectbeastChange', () => {});
    this.onNotice('SCSectpartyChange', ({ party }) => {
      // A party that comes before the feast query has been answered is not kept, though the event
      // still goes out.
      if (this.#own.sectParty) this.#own.sectParty.party = party;
      this.dispatchEvent(Events.SectpartyChangeEvent);
    });
    this.onNotice('SCSectboxChange', async () => {
      // The notice only prompts a new query. Without an answer to it the event is not sent.
      if (await this.sectboxQuery()) this.dispatchEvent(Events.SectInfoChangeEvent);
    });
    this.sectQuery();
  }

  sectQuery(): void {
    const keep = (reply: msgSect.SCSectQuery) => {
      this.#own.devote = reply.devote;
      // Silent, so `SectInfoChangeEvent` is not sent from here; `#queryAll` announces the renewed
      // records once they are in.
      this.changeUserSectInfo(reply, true);
      if (reply.sect) void this.#queryAll();
    };
    this.startQuery(msgSect.CSSectQuery, {}, keep, DayTurn.Reset);
  }

  /** These answer after the start, when the dots have been worked out without them. */
  async #queryAll(): Promise<void> {
    // The four run side by side, and the one event after them waits for the slowest.
    await Promise.all([
      this.sectpartyQuery(),
      this.sectbeastQuery(),
      this.sectboxQuery(),
      this.secttaskQuery(),
    ]);
    this.dispatchEvent(ServiceEvents.RecordsRenewed, this);
  }

  sectpartyQuery() {
    return this.ask(msgSect.CSSectpartyQuery, {}, reply => {
      // The whole reply is kept as the record; the party notice and `sectpartyClaim` later change
      // single fields of it.
      this.#own.sectParty = reply;
    });
  }

  sectpartyEat(partyId: number) {
    return this.ask(msgSect.CSSectpartyEat, { partyId }, () => {
      this.dispatchEvent(Events.SectPartyEatEvent);
      this.dispatchEvent(RED);
    });
  }

  sectpartyClaim(partyboxId: number) {
    return this.ask(msgSect.CSSectpartyClaim, { partyboxId }, ({ partyGotIds, awards }) => {
      if (this.#own.sectParty) this.#own.sectParty.partyGotIds = partyGotIds;
      Tips.shared.showMaterials(awards);
      this.dispatchEvent(RED);
    });
  }

  sectbeastQuery() {
    return this.ask(msgSect.CSSectbeastQuery, {}, reply => {
      this.#own.sectBeast = reply;
    });
  }

  sectbeastActivate(beastId: number) {
    return this.ask(msgSect.CSSectbeastActivate, { beastId }, reply => this.#keepBeast(reply));
  }

  sectbeastUpgrade(beastId: number) {
    return this.ask(msgSect.CSSectbeastUpgrade, { beastId }, reply => this.#keepBeast(reply));
  }

  sectbeastPuton(beastId: number) {
    return this.ask(msgSect.CSSectbeastPuton, { beastId }, ({ putonBeastId }) => {
      if (this.#own.sectBeast) this.#own.sectBeast.putonBeastId = putonBeastId;
    });
  }

  sectboxQuery() {
    return this.ask(msgSect.CSSectboxQuery, {}, reply => {
      // An existing record is filled again rather than replaced, so references to it stay good.
      this.#own.sectBoxInfo = (this.#own.sectBoxInfo ?? new SectBoxInfo()).parse(reply);
      this.#followTime();
    });
  }

  /** Without a box it claims all. What a claim before it has taken is left alone. */
  sectboxClaim(boxUid?: number) {
    const keep = ({ boxUids, awards }: msgSect.SCSectboxClaim) => {
      this.#own.sectBoxInfo?.changeClaimBoxs(boxUids);
      Tips.shared.showMaterials(awards);
      this.dispatchEvent(RED);
      this.dispatchEvent(Events.SectBoxChangeEvent);
    };
    // Claiming box 12 goes under both 'sect boxes' and 12, claiming all under 'sect boxes' alone.
    // The shared word is what relates the two.
    const about = boxUid ? ([...BOXES, boxUid] as const) : BOXES;
    return this.inTurn(about, () => {
      // Looked up inside the turn, not before it, so that boxes taken by an earlier claim are
      // already gone. Without a `boxUid` one box of any kind is enough; with no record or no
      // match, nothing is sent.
      const isThere = this.#own.sectBoxInfo?.claimBoxes.some(box => !boxUid || box.boxUid === boxUid);
      return isThere ? this.ask(msgSect.CSSectboxClaim, { boxUid }, keep, about) : undefined;
    });
  }

  sectboxExchange() {
    return this.ask(msgSect.CSSectboxExchange, {}, ({ boxScore, awards }) => {
      if (this.#own.sectBoxInfo) this.#own.sectBoxInfo.boxScore = boxScore;
      byName('CommonViewUtil')?.showRewardPanel({ materials: awards });
      this.dispatchEvent(RED);
    });
  }

  secttaskQuery() {
    return this.ask(msgSect.CSSecttaskQuery, {}, ({ tasks }) => {
      // Tasks are matched by their position in the list, which is the `taskIdx` that the other
      // requests send.
      this.#own.setSectTaskInfos(tasks);
      this.#followTime();
    });
  }

  secttaskStart(taskIdx: number) {
    const keep = ({ task }: msgSect.SCSecttaskStart) => {
      this.#own.changeSectTaskInfo(taskIdx, task);
      // The new task may end sooner than what the alarm was set for, so the next time is worked
      // out again.
      this.#followTime();
      this.dispatchEvent(Events.SectTaskStartEvent);
    };
    return this.ask(msgSect.CSSecttaskStart, { taskIdx }, keep, [...ERRANDS, taskIdx]);
  }

  secttaskClaim(taskIdx: number) {
    const keep = ({ tasks, awards }: msgSect.SCSecttaskClaim) => {
      this.#own.setSectTaskInfos(tasks);
      Tips.shared.showMaterials(awards);
      this.dispatchEvent(RED);
    };
    return this.ask(msgSect.CSSecttaskClaim, { taskIdx }, keep, [...ERRANDS, taskIdx]);
  }

  secttaskRefresh() {
    const keep = ({ tasks }: msgSect.SCSecttaskRefresh) => {
      this.#own.setSectTaskInfos(tasks);
      this.dispatchEvent(RED);
    };
    return this.ask(msgSect.CSSecttaskRefresh, {}, keep, ERRANDS);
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
    // No dot while the sect or its beasts are unknown, for a job without the beast right, or for a
    // beast that is already active.
    if (!sect || !sectBeast || !rights?.isBeast || this.#own.getBeastInfoById(beastId)) return false;
    // It is the sect's wealth that counts, not the player's, and having exactly the price is
    // enough.
    return sect.wealth >= ServiceCenter.cfgService.sectContainer.getSectBeastDefine(beastId)!.cfgData.unlock;
  }

  checkSectBeastUpgradeRed(beastId: number): boolean {
    const level = this.#own.getBeastInfoById(beastId)?.level;
    // Beast 3 at level 2 looks up '3-2'. A beast that is not active has no level, so its key ends
    // in 'undefined' and finds no row.
    const row = ServiceCenter.cfgService.sectContainer.getSectBeastUpgradeDefine(`${beastId}-${level}`);
    // A row whose `exp` is 0 gives no dot either. Otherwise a single piece of any food in the bag
    // is enough.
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
    // With one task accepted and one try left, 1 < 2 lights the dot. With two accepted, only a
    // finished task does. Finished ones still count as accepted, since their `endTime` stays set.
    return (canAccept && SectUtil.getSectTaskNum() < TASKS_AT_ONCE) || tasks.some(task => task.isFinished);
  }

  checkEscortRed(): boolean {
    return this.#own.sect !== null && ServiceCenter.escortService.checkEscortRewardRed();
  }

  checkSectGuardRedState(): boolean {
    return ServiceCenter.activityService.activityIsOpenByActTypeId(ActType.ActType6);
  }

  get #own() {
    // Fetched anew on each use, so a late answer is written to the record that stands when it
    // arrives.
    return this.getUserSectInfo();
  }

  /**
   * Drops what has run out, and awaits what runs out next. Answers call it, too: after a sleep they may come before the
   * alarm, which never rings for a time that had passed when it was set.
   */
  #followTime(): void {
    const { sectBoxInfo } = this.#own;
    // Comes before the events, whose listeners would otherwise still find the expired boxes.
    sectBoxInfo?.dropExpired();
    this.dispatchEvent(Events.SectBoxChangeEvent);
    this.dispatchEvent(RED);
    const { claimBoxes = [], mineBoxes = [] } = sectBoxInfo ?? {};
    const timed = [...this.#own.getSectTaskInfos(), ...claimBoxes, ...mineBoxes];
    // Tasks not yet accepted have a null `endTime`; as 0 it is filtered out with all other times
    // gone by.
    const times = timed.map(({ endTime }) => endTime ?? 0).filter(ServerTimeUtil.after);
    // At 1000, ends of 900, 1300 and 1200 set the alarm for 1200; when it rings, this method runs
    // again and picks 1300. The 0 stands in for an empty list, of which `Math.min` would make
    // Infinity.
    this.#timeUpAt(times.length > 0 ? Math.min(...times) : 0);
  }

  #keepBeast({ beast }: { beast: msgSect.Beast }): void {
    // Serves activation and upgrade alike: the beast's old entry is replaced by id, and a new
    // beast is appended.
    this.#own.changeBeastInfo(beast);
    this.dispatchEvent(RED);
  }
}

/**
 * Only tells the type checker of the property; the call below is what registers the class under
 * the same name.
 */
declare module '@/services/ServiceCenter' {
  interface Services {
    sectService: SectService;
  }
}
registerService('sectService', SectService, { place: 44 });
