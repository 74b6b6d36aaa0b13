/*
 * Keeps the player's spirits in one record, filled by a query and then changed by the replies to
 * wearing, activating and feeding. Each reply is written to the record before its event goes out,
 * so listeners can read the new state at once. The checks compare that record and the config
 * tables with the bag, and the red dot asks them.
 */
import { SpiritServiceEvents as Events } from '@/core/events/lineup/SpiritServiceEvents';
import { msgSpirit } from '@/generated/messages';
import { asks } from '../asks';
import { MaterialUtil } from '../bag/MaterialUtil';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { spiritGrade } from './growth';

/** The owned spirits, and which of them is worn. */
export class SpiritService extends ServiceBase {
  readonly #record = this.startRecord(msgSpirit.CSSpiritQuery);

  getSpirits(): readonly msgSpirit.Spirit[] {
    return this.#record.value.spirits;
  }

  /** The id of the worn spirit; 0 for none. */
  getPutOnSpirit(): number {
    return this.#record.value.putonSpiritId;
  }

  getSpiritInfoById(id: number): msgSpirit.Spirit | undefined {
    return this.getSpirits().find(spirit => spirit.id === id);
  }

  spiritPutOn(spiritId: number) {
    return this.ask(msgSpirit.CSSpiritPuton, { spiritId }, ({ putonSpiritId }) => {
      // The id comes from the reply, not from the request.
      this.#record.value.putonSpiritId = putonSpiritId;
      this.dispatchEvent(Events.SpiritPutOn);
    });
  }

  spiritTakeOff() {
    return this.ask(msgSpirit.CSSpiritTakeoff, {}, () => {
      // The reply isn't read; 0 is the value that stands for no worn spirit.
      this.#record.value.putonSpiritId = 0;
      this.dispatchEvent(Events.SpiritTakeOff);
    });
  }

  spiritActivate(spiritId: number) {
    return this.ask(msgSpirit.CSSpiritActivate, { spiritId }, ({ spirit }) => {
      this.updateSpiritData(spirit);
      this.dispatchEvent(Events.SpiritActivate);
    });
  }

  /** With `isBuy` the server buys the sweets that are missing. */
  spiritUpgrade(spiritId: number, isBuy: boolean) {
    const keep = ({ spirit, critRate }: msgSpirit.SCSpiritUpgrade) => {
      this.updateSpiritData(spirit);
      this.dispatchEvent(Events.SpiritUpGrade, critRate);
    };
    // isFeeding looks for this same key, so the two must change together.
    return this.ask(msgSpirit.CSSpiritUpgrade, { spiritId, isBuy }, keep, ['spirit', spiritId]);
  }

  isFeeding(spiritId: number): boolean {
    return asks.awaits(['spirit', spiritId]);
  }

  /**
   * A known spirit is replaced at its place and a new one goes to the end: with ids 1 and 2 owned,
   * 2 keeps its place and 3 is appended. The list is built anew, not changed in place.
   */
  updateSpiritData(spirit: msgSpirit.Spirit): void {
    const owned = this.getSpirits();
    this.#record.value.spirits = this.getSpiritInfoById(spirit.id)
      ? owned.map(other => (other.id === spirit.id ? spirit : other))
      : [...owned, spirit];
  }

  /**
   * False without a row or an unlock cost. It doesn't ask whether the spirit is owned already;
   * checkUpOrActive does.
   */
  checkActivate(id: number): boolean {
    const unlock = ServiceCenter.cfgService.spiritContainer.getSpiritById(id)?.unlock;
    return !!unlock && MaterialUtil.hasMaterialCount(unlock);
  }

  checkUpGrade(id: number): boolean {
    const spirit = this.getSpiritInfoById(id);
    const row = spirit && spiritGrade(ServiceCenter.cfgService, id, spirit.grade);
    // At the row's maximum the answer is false even if the bag holds the cost: with a max of 100,
    // 99 exp may pass and 100 may not.
    return !!row && spirit.exp < row.max && MaterialUtil.hasMaterialCount(row.cost);
  }

  checkUpOrActive(id: number): boolean {
    return this.getSpiritInfoById(id) ? this.checkUpGrade(id) : this.checkActivate(id);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    spiritService: SpiritService;
  }
}
registerService('spiritService', SpiritService, { place: 41 });
