import { LEAD_UID, SEATS } from '@/services/seat/seats';
import type { Role } from '../../kit/Role';
import { roleState } from '../../kit/state';

export { LEAD_UID };

export interface Seat {
  /** 0 to 3; seat 0 is the player's own. */
  id: number;
  /** None on an empty seat. */
  heroUid?: number;
  /** The uids of what is worn, by `EquipPart`. */
  equipUids: Record<number, number>;
}

export const lineup = roleState('lineup', (): Seat[] =>
  SEATS.map(id => ({ id, heroUid: id === 0 ? LEAD_UID : undefined, equipUids: {} })),
);

export function takenSeats(role: Role): Seat[] {
  return lineup(role).filter(seat => seat.heroUid !== undefined);
}

/** As `roleState`, for what a feature keeps on each seat. It stays there when the hero changes. */
export function seatState<T extends object>(key: string, start: () => T): (role: Role, seat: Seat) => T {
  const bySeat = roleState(key, () => SEATS.map(start));
  return (role, seat) => bySeat(role)[seat.id];
}
