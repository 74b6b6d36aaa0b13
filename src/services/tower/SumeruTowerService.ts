import { SumeruServiceEvents } from '@/core/events/adventure/SumeruServiceEvents';
import { msgSumerutower } from '@/generated/messages';
import { registerService } from '../ServiceCenter';
import { type FloorFightHandler, TowerServiceBase } from './TowerServiceBase';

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
    return this.isEnd || floor < this.id;
  }

  querrySumerutower(): void {
    this.startQuery(msgSumerutower.CSSumerutowerQuery, {}, reply => this.moveTo(reply));
  }

  sumeruTowerBattle(show: FloorFightHandler, onFailed?: () => void): void {
    this.requestOnce(msgSumerutower.CSSumerutowerBattle, {}, this.afterFight(show), onFailed);
  }

  saodangSumeru(): void {
    this.requestOnce(msgSumerutower.CSSumerutowerSaodang, {}, ({ awards }) =>
      this.showSweep(awards, SumeruServiceEvents.SumeruSaodang),
    );
  }

  getSumeruPower(id: number): void {
    this.request(msgSumerutower.CSSumerutowerPower, { id }, ({ power }) =>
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
