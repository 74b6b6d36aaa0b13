import { isRunning, WudaohuiStatus } from '@/core/const/contest/wudaohui';
import type { msgWudaohui } from '@/generated/messages';

/** What the client knows of the tournament. */
export class WudaohuiInfo {
  status = WudaohuiStatus.Unopen;
  qualifying: msgWudaohui.Qualifying | undefined;
  knockout: msgWudaohui.Knockout | undefined;
  kingUid = '';
  /** The forecast of the best eight: uid to slot. */
  idol8Dict: Readonly<Record<string, number>> = {};
  idolKing = '';
  /** Given in this edition. */
  flower = 0;
  todayFlower = 0;
  flowerGotIds: readonly number[] = [];
  todayFlowerGotIds: readonly number[] = [];
  /** The player's own popularity. */
  hot = 0;
  /** The opening that the start page counts down to; 0 while it is not known. */
  lastOpenTime = 0;
  nextOpenTime = 0;

  /** Slot to uid. */
  get idol8Dict2(): Partial<Record<number, string>> {
    return Object.fromEntries(Object.entries(this.idol8Dict).map(([uid, slot]) => [slot, uid]));
  }

  get isRunning(): boolean {
    return isRunning(this.status);
  }

  /** From the draw of the bracket until its first game. */
  get isKingForecastOpen(): boolean {
    return this.status === WudaohuiStatus.Top8 && this.knockout?.top8?.round === 0;
  }

  /** By match index; those not yet drawn are absent. */
  get rounds(): (msgWudaohui.Round | undefined)[] {
    const { top8, top4, top2, top1 } = this.knockout ?? {};
    return [top8, top4, top2, top1];
  }

  resetEdition(): void {
    this.hot = this.flower = this.todayFlower = 0;
    this.flowerGotIds = this.todayFlowerGotIds = [];
    this.idolKing = '';
  }
}
