/*
 * Queries, fights and sweeps the sumeru tower on top of the shared tower base. Query and battle
 * replies both go to moveTo; sweeps and power replies have handlers of their own.
 */
import { SumeruServiceEvents } from '@/core/events/adventure/SumeruServiceEvents';
import { msgSumerutower } from '@/generated/messages';
import { registerService } from '../ServiceCenter';
import { TowerServiceBase } from './TowerServiceBase';

/** The sumeru tower. */
export class SumeruTowerService extends TowerServiceBase {
  /** The floor to fight next. */
  get id(): number {
    return this.tower.id;
  }

  override init(): void {
    super.init();
    this.querrySumerutower();
  }

  isCleared(floor: number): boolean {
    // The current floor is still to be fought: at 5, floor 4 is cleared and 5 isn't. At the end
    // every floor counts, which the comparison alone wouldn't give for the last.
    return this.isEnd || floor < this.id;
  }

  querrySumerutower(): void {
    this.startQuery(msgSumerutower.CSSumerutowerQuery, {}, reply => this.moveTo(reply));
  }

  sumeruTowerBattle() {
    return this.ask(msgSumerutower.CSSumerutowerBattle, {}, reply => this.moveTo(reply));
  }

  saodangSumeru() {
    // A sweep hands over only its awards and doesn't call moveTo.
    return this.ask(msgSumerutower.CSSumerutowerSaodang, {}, ({ awards }) =>
      this.showSweep(awards, SumeruServiceEvents.SumeruSaodang),
    );
  }

  getSumeruPower(id: number) {
    return this.ask(msgSumerutower.CSSumerutowerPower, { id }, ({ power }) =>
      this.keepPower(power, SumeruServiceEvents.SumeruPower),
    );
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    sumeruTowerService: SumeruTowerService;
  }
}
registerService('sumeruTowerService', SumeruTowerService, { place: 63 });
