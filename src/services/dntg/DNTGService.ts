/*
 * Holds the player's record in the event and the last result, and sends the player's actions to
 * the server. Most replies and the change notice end in the same method, which replaces or updates
 * the record and announces the change together with the direction of a floor switch. Refresh times
 * take a shorter path with an event of their own. Entering the map always begins with a query,
 * since the record is blank until the server has answered.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { DNTGServiceEvents } from '@/core/events/contest/DNTGServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { msgTiangong } from '@/generated/messages';
import { ImmediateService } from '../ImmediateService';
import { registerService } from '../ServiceCenter';
import { windows } from '../windows';
import { TiangongInfo } from './TiangongInfo';

type Body = { tiangong?: msgTiangong.Tiangong | null };

/** The havoc in heaven; the player's record is asked for on entering. */
export class DNTGService extends ImmediateService {
  /**
   * Starts with a blank record, floor 0, which differs from no record at all: that means the event
   * is over.
   */
  readonly #records = this.perLogin((): { info?: TiangongInfo; result?: msgTiangong.SCTiangongStat } => ({
    info: new TiangongInfo(),
  }));

  override init(): void {
    this.onNotice('SCTiangongChange', body => this.#apply(body));
    this.onNotice('SCTiangongRefreshTime', body => this.#applyRefreshTime(body));
    this.onNotice('SCTiangongStat', result => {
      this.#records.result = result;
      this.dispatchEvent(DNTGServiceEvents.NoticyTiangongResultEvent);
    });
    this.onNotice('SCTingongScoreChange', () =>
      this.dispatchEvent(DNTGServiceEvents.TingongScoreChangeEvent),
    );
    // Comes last, so that the notice handlers are already registered when the base class starts.
    super.init();
  }

  /** None once the event is over for the player. */
  getTiangongInfo(): TiangongInfo | undefined {
    return this.#records.info;
  }

  getResultInfo(): msgTiangong.SCTiangongStat | undefined {
    return this.#records.result;
  }

  /** The way into the event. */
  async enter(actId: number, shown?: () => void): Promise<void> {
    // A failed query ends here without opening anything. After a good one, floor 0 or a missing
    // record leads to the tip instead of the map.
    if (!(await this.tiangongQuery())) return;
    if (this.#records.info?.tiangongId)
      windows()?.showLocationView(LocationIds.DaNaoTianGong.DNTGMapUIView, { actId }, shown);
    else Tips.shared.showTips(LANG('dntg.acttips'));
  }

  tiangongQuery() {
    return this.ask(msgTiangong.CSTiangongQuery, {}, reply => this.#apply(reply));
  }

  tiangongEnter(tiangongId: number) {
    return this.ask(msgTiangong.CSTiangongEnter, { tiangongId }, reply => {
      // The record may be gone by the time the reply comes.
      if (this.#records.info) this.#records.info.isFirstEnter = reply.isFirstEnter;
      this.#applyRefreshTime(reply);
    });
  }

  /** `isSafe` pays to keep the floor. */
  tiangongRelive(isSafe: boolean) {
    return this.ask(msgTiangong.CSTiangongRelive, { isSafe }, reply => this.#apply(reply), [
      'heaven revival',
    ]);
  }

  tiangongBattle(npcUid: number) {
    return this.ask(msgTiangong.CSTiangongBattle, { npcUid }, reply => this.#apply(reply));
  }

  tiangongFight(tarUid: string) {
    return this.ask(msgTiangong.CSTiangongFight, { tarUid }, reply => this.#apply(reply));
  }

  #apply({ tiangong }: Body): void {
    // Read before the update, because update changes the same object in place and the old floor
    // would be lost.
    const from = this.#records.info?.tiangongId;
    this.#records.info = tiangong ? (this.#records.info ?? new TiangongInfo()) : undefined;
    if (tiangong) this.#records.info?.update(tiangong);
    const to = this.#records.info?.tiangongId;
    // From floor 3 to 4 is a switch and a climb, from 4 to 3 only a switch. From 0 to 1 is a
    // switch but no climb, as there was no floor to climb from. If the record is missing before or
    // after, it is neither.
    const isSwitch = from !== undefined && to !== undefined && from !== to;
    this.dispatchEvent(DNTGServiceEvents.ChangedTianGongInfoEvent, {
      isSwitch,
      isAdd: isSwitch && from > 0 && to > from,
    });
  }

  #applyRefreshTime({ refreshTime }: { refreshTime: number }): void {
    // A time of 0 counts as none given: the known time stays and no event goes out.
    if (!refreshTime || !this.#records.info) return;
    this.#records.info.refreshTime = refreshTime;
    this.dispatchEvent(DNTGServiceEvents.ChangedMonsterRefreshTime);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    dntgService: DNTGService;
  }
}
registerService('dntgService', DNTGService, { place: 50 });
