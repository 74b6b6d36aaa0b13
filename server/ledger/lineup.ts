import type { Role } from '../kit/Role';
import { roleState } from '../kit/state';

export interface Seat {
  /** 0 to 3; seat 0 is the player's own. */
  id: number;
  /** None on an empty seat. */
  heroUid?: number;
  /** The uids of what is worn, by `EquipPart`. */
  equipUids: Record<number, number>;
}

/** The player's own character is a hero like the partners, under this uid. */
export const LEAD_UID = 0;

export const lineup = roleState('lineup', (): Seat[] =>
  [0, 1, 2, 3].map(id => ({ id, heroUid: id === 0 ? LEAD_UID : undefined, equipUids: {} })),
);

export function takenSeats(role: Role): Seat[] {
  return lineup(role).filter(seat => seat.heroUid !== undefined);
}
