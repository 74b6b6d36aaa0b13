/*
 * Keeps the player's place in the tongtian tower and sends the requests for querying, fighting,
 * sweeping and recommended power. Query and fight replies both go through moveTo, which writes the
 * floor and the end flag into the per-login record of the base class. Sweep and power replies
 * leave the floor alone and end in an event.
 */
import { byName } from '@/core/byName';
import { FLOORS_BEFORE_SWEEP } from '@/core/const/adventure/tower';
import { TongTianServiceEvents } from '@/core/events/adventure/TongTianServiceEvents';
import { msgImmortal } from '@/generated/messages';
import { registerService } from '../ServiceCenter';
import { type Position, TowerServiceBase } from './TowerServiceBase';

/** The tongtian tower. */
export class TongTianTowerService extends TowerServiceBase {
  /** The floor to fight next. */
  get getId(): number {
    return this.tower.id;
  }

  get isAutoFight(): boolean {
    return this.tower.climbsByItself;
  }
  set isAutoFight(isOn: boolean) {
    this.tower.climbsByItself = isOn;
  }

  get isSweepOpen(): boolean {
    // The comparison is strict because getId is the floor still to be fought. With a constant of
    // 10, floor 10 is still closed and floor 11 opens the sweep.
    return this.getId > FLOORS_BEFORE_SWEEP;
  }

  override init(): void {
    super.init();
    this.query();
  }

  query(): void {
    this.startQuery(msgImmortal.CSImmortalQuery, {}, reply => this.moveTo(reply));
  }

  battle() {
    return this.ask(msgImmortal.CSImmortalBattle, {}, reply => this.moveTo(reply));
  }

  saodang() {
    return this.ask(msgImmortal.CSImmortalSaodang, {}, ({ awards }) =>
      this.showSweep(awards, TongTianServiceEvents.UpdateSaoDang),
    );
  }

  getTowerPower(id: number) {
    return this.ask(msgImmortal.CSImmortalPower, { id }, ({ power }) =>
      this.keepPower(power, TongTianServiceEvents.UpdatePower),
    );
  }

  protected override moveTo(position: Position): void {
    super.moveTo(position);
    // Runs for the query reply as well as after fights, so a floor can be reported without having
    // changed. Where the manager or its SDK is absent, the report is skipped.
    void byName('GameManager')?.getInstance().currentSDK?.reportData('TowerofBabel', position.id);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    tongTianTowerService: TongTianTowerService;
  }
}
registerService('tongTianTowerService', TongTianTowerService, { place: 48 });
