import { ServiceCenter } from '@/services/ServiceCenter';
import { LEAD_UID, PARTNER_SEATS, type SeatMap, vipOfSeat } from '@/services/seat/seats';

/** The lineup while it is being edited. The hero service keeps it; its partners stay packed from seat 1 upward. */
export class LineupDraft {
  static get seats(): SeatMap {
    return ServiceCenter.heroService.getHeroSeatsInfo();
  }

  static get partners(): number[] {
    return PARTNER_SEATS.flatMap(seat => LineupDraft.seats[seat] ?? []);
  }

  static get isChanged(): boolean {
    const saved = ServiceCenter.battleListService.getHeroBattleMap();
    return PARTNER_SEATS.some(seat => saved[seat] !== LineupDraft.seats[seat]);
  }

  static reload(): void {
    ServiceCenter.heroService.setHeroSeatsInfo(ServiceCenter.battleListService.getHeroBattleMap());
  }

  /** Why a partner that is not in it can't join; nothing when it can. */
  static objectionTo(uid: number): string | undefined {
    const { heroService, playerService } = ServiceCenter;
    const open = PARTNER_SEATS.filter(seat => vipOfSeat(seat) <= playerService.userInfo.vip);
    if (LineupDraft.partners.length >= open.length) return '上阵已经达到上限';
    const familyOf = (hero: number) => heroService.getUserHeroByUid(hero)?.same;
    return LineupDraft.partners.some(other => familyOf(other) === familyOf(uid))
      ? '有相同的伙伴上阵'
      : undefined;
  }

  static putOn(uid: number): void {
    LineupDraft.#seat([...LineupDraft.partners, uid]);
  }

  static takeOff(uid: number): void {
    LineupDraft.#seat(LineupDraft.partners.filter(other => other !== uid));
  }

  /** A merge may use up a partner that was seated here and not yet saved. */
  static dropLost(): void {
    LineupDraft.#seat(LineupDraft.partners.filter(uid => ServiceCenter.heroService.getUserHeroByUid(uid)));
  }

  static #seat(partners: readonly number[]): void {
    ServiceCenter.heroService.setHeroSeatsInfo(Object.fromEntries([LEAD_UID, ...partners].entries()));
  }
}
