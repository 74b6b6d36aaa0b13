import { msgSeat } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The four line-up seats; seat 0 holds the player's own character. */
export class BattleListService extends ServiceBase {
  readonly #lineup = this.startRecord(msgSeat.CSSeatQuery);

  getFighterInfoByIndex(index: number): msgSeat.Seat | null {
    return this.#lineup.value.seats.find(seat => seat.id === index) ?? null;
  }

  /** The uid of the hero on a seat; none for an empty seat, as 0 is a hero too. */
  getHeroUid(index: number): number | undefined {
    const seat = this.getFighterInfoByIndex(index);
    return seat && Object.hasOwn(seat, 'heroUid') && seat.heroUid >= 0 ? seat.heroUid : undefined;
  }

  getOnlineHeros(): number[] {
    return this.#lineup.value.seats.flatMap(seat => this.getHeroUid(seat.id) ?? []);
  }

  /** The uids of all worn equipment. */
  getOnlineEquips(): number[] {
    const parts = this.#lineup.value.seats.flatMap(seat => Object.values(seat.partsDict));
    return parts.map(part => part.equipUid).filter(uid => uid > 0);
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    battleListService: BattleListService;
  }
}
registerService('battleListService', BattleListService, { place: 19 });
