import { GameConst } from '@/core/const/GameConst';

/** The player's own character is a hero like the partners, under this uid, and never leaves seat 0. */
export const LEAD_UID = 0;

/** They are filled from the first upward, without gaps. */
export const PARTNER_SEATS: readonly number[] = [1, 2, 3];
export const SEATS: readonly number[] = [0, ...PARTNER_SEATS];

/** Seat to hero uid; an empty seat has no entry. */
export type SeatMap = Record<number, number>;

/** The VIP level from which a seat is open. */
export function vipOfSeat(seat: number): number {
  return GameConst.hero_limitOpen[seat - 1] ?? 0;
}
