/*
 * Queries and fights the star tower. The replies to both go to the base class's moveTo, and the
 * getters read the tower state that the base holds, so this class stores nothing itself.
 */
import { StarTowerServiceEvents } from '@/core/events/adventure/StarTowerServiceEvents';
import { msgStartower } from '@/generated/messages';
import { registerService } from '../ServiceCenter';
import { TowerServiceBase } from './TowerServiceBase';

/** The star tower. */
export class StarTowerService extends TowerServiceBase {
  /** The floor to fight next. */
  get towerId(): number {
    return this.tower.id;
  }

  get autoBattle(): boolean {
    return this.tower.climbsByItself;
  }
  /**
   * The switch lives in the shared tower state, not in a field here.
   */
  set autoBattle(isOn: boolean) {
    this.tower.climbsByItself = isOn;
  }

  override init(): void {
    super.init();
    this.starTowerQuery();
  }

  starTowerQuery(): void {
    this.startQuery(msgStartower.CSStartowerQuery, {}, reply => this.moveTo(reply));
  }

  starTowerBattle() {
    return this.ask(msgStartower.CSStartowerBattle, {}, reply => this.moveTo(reply));
  }

  /**
   * The power isn't returned from a store: it arrives with the reply, and keepPower gets it
   * together with the event's name.
   */
  getTowerPower(id: number) {
    return this.ask(msgStartower.CSStartowerPower, { id }, ({ power }) =>
      this.keepPower(power, StarTowerServiceEvents.UpdatePower),
    );
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    starTowerService: StarTowerService;
  }
}
registerService('starTowerService', StarTowerService, { place: 47 });
