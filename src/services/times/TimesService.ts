/*
 * Tells how many uses of a counter remain: the maximum from the config, raised by VIP level and
 * cards, less the uses that the server has reported. Reports are stored by counter id, and the
 * maximum is worked out at each call. Since either side can change the result, both new reports
 * and changes of the player's status send the refresh event.
 */
import type { TimesDefine } from '@/config/rows/core';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { msgTimes } from '@/generated/messages';
import { MaterialUtil } from '../bag/MaterialUtil';
import { DayTurn, ServiceBase, ServiceState } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { usesGranted } from './usesGranted';

/** The use counters: how often something may still be done. */
export class TimesService extends ServiceBase {
  readonly #counters = this.perLogin((): Record<number, msgTimes.Times | undefined> => ({}));

  override init(): void {
    super.init();
    this.onNotice('SCTimesChangeNoitce', ({ times }) => this.#change(times.id, times));
    const keep = ({ allTimes }: msgTimes.SCTimesQuery) => {
      for (const times of allTimes) {
        // Before the service is complete, counters are only stored. A reply that comes later also
        // announces each of them.
        if (this.status === ServiceState.Complete) this.#change(times.id, times);
        else this.#counters[times.id] = times;
      }
    };
    this.startQuery(msgTimes.CSTimesQuery, {}, keep, DayTurn.Reset);
    // They raise what is granted, of which the server tells nothing more.
    this.listen(ServiceCenter.playerService, PlayerServiceEvent.PropertyChange, ({ data: { key } }) => {
      // Only these properties enter into getTimesMax. Any of them can move many maxima at once, so
      // each row's counter is refreshed, reported or not.
      if (key !== 'vip' && key !== 'zhizun' && key !== 'zhufu') return;
      for (const { cfgData } of ServiceCenter.cfgService.coreContainer.timesMap.values())
        this.dispatchEvent(TimesServiceEvents.RefreshTimes, cfgData.id);
    });
  }

  getTimesById(id: number): msgTimes.Times | null {
    const times = this.#counters[id];
    // Warns on a counter not reported; getSubNumById reads the record directly and takes such a
    // counter as unused.
    if (!times) console.warn('timesMap Non-existent this id');
    return times ?? null;
  }

  /** 0 for a counter without a row. */
  getTimesMax(id: number): number {
    const row = rowOf(id);
    if (!row) return 0;
    const { cfgService, playerService } = ServiceCenter;
    const user = playerService.userInfo;
    const zhizun = user.hasZhiZun() ? cfgService.vipTaskContainer.getZhiZun() : undefined;
    // The supreme card's extra comes on top of the blessing's: a maximum of 5 that the blessing
    // doubles, with an extra of 2, gives 12, not 14.
    return usesGranted(row, { vip: user.vip, zhizun, isBlessed: user.hasZhufu() });
  }

  /** The uses left. Of a counter that the server never reported, none is spent. */
  getSubNumById(id: number): number {
    // A maximum of 5 with 2 used leaves 3. The floor of 0 covers a count above the maximum.
    return Math.max(0, this.getTimesMax(id) - (this.#counters[id]?.num ?? 0));
  }

  /** The purchases left. */
  getBuySubNumById(id: number): number {
    // Purchases have a counter of their own, named by this row, and so follow the same rules of
    // cards and maximum.
    const buyId = rowOf(id)?.cfgData.buyId;
    return buyId ? this.getSubNumById(buyId) : 0;
  }

  /** Whether a use is left, or one of the items with which another is bought. */
  isHasNumAndProp(id: number): boolean {
    // Only the first item of the first cost is looked at; without one, the uses alone decide.
    const ticket = rowOf(id)?.firstCost?.[0];
    return this.getSubNumById(id) > 0 || (ticket !== undefined && MaterialUtil.getMeterialCount(ticket) > 0);
  }

  timesBuy(timesId: number, buyNum: number) {
    return this.ask(msgTimes.CSTimesBuy, { timesId, buyNum }, ({ times }) => this.#change(timesId, times));
  }

  /**
   * Stores first, as a listener will ask for the uses left when the event comes.
   */
  #change(id: number, times: msgTimes.Times): void {
    this.#counters[id] = times;
    this.dispatchEvent(TimesServiceEvents.RefreshTimes, id);
  }
}

function rowOf(id: number): TimesDefine | undefined {
  return ServiceCenter.cfgService.coreContainer.getTimesInfoById(id);
}

declare module '@/services/ServiceCenter' {
  interface Services {
    timesService: TimesService;
  }
}
registerService('timesService', TimesService, { place: 33, priority: 8 });
