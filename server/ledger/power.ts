import { LINEUP_FACTOR, PROPERTY_KEYS, type Properties, powerOf, roundedUp } from '@/config/rows/properties';
import type { Role } from '../kit/Role';
import { roleState } from '../kit/state';
import { type Seat, takenSeats } from './lineup/lineup';
import { playerChanges } from './playerChanges';

/** What one feature adds to a player's strength. */
export interface Share {
  /** What it adds to the hero of a seat. */
  seat?(role: Role, seat: Seat): Properties | undefined;
  /** What that is worth, where the feature's window shows another figure than the power of those properties. */
  seatPower?(role: Role, seat: Seat): number;
  /** The ids of the skills that it gives the hero of a seat. */
  skills?(role: Role, seat: Seat): readonly number[] | undefined;
  /** Power that belongs to no one seat, like the pet's. */
  power?(role: Role): number;
  /** Runs after every recomputation, for a feature whose records show properties. */
  onRecomputed?(role: Role): void;
}

/** Properties and power travel as int32: one more, and the login reply could not be written. */
const HIGHEST_VALUE = 2 ** 31 - 1;

const shares: Share[] = [];
const strength = roleState('power', () => ({ power: 0 }));

export function addShare(share: Share): void {
  shares.push(share);
}

/** For a feature whose windows rate its gains one by one: the seat's power is then the sum of those figures. */
export function addSeatShare(gains: (role: Role, seat: Seat) => readonly Properties[]): void {
  addShare({
    seat: (role, seat) => sumOf(gains(role, seat)),
    seatPower: (role, seat) => gains(role, seat).reduce((sum, gain) => sum + powerOf(gain), 0),
  });
}

/** For what strengthens every seat alike, and counts in full however many of them are taken. */
export function addLineupShare({
  gains,
  ...more
}: { gains(role: Role): readonly Properties[] } & Pick<Share, 'skills' | 'onRecomputed'>): void {
  addShare({
    seat: role => sumOf(gains(role)),
    seatPower: () => 0,
    power: role => lineupPower(gains(role)),
    ...more,
  });
}

export function lineupPower(gains: readonly Properties[]): number {
  return LINEUP_FACTOR * gains.reduce((sum, gain) => sum + powerOf(gain), 0);
}

/** The power as it was last recomputed, which is the one that the client has been told. */
export function powerOfRole(role: Role): number {
  return strength(role).power;
}

export function propertiesOfSeat(role: Role, seat: Seat): Properties {
  return sumOf(shares.map(share => share.seat?.(role, seat)));
}

/** Each share is rounded by itself, as its window does, so that a step adds just what its preview showed. */
export function powerOfSeat(role: Role, seat: Seat): number {
  const worth = (share: Share) => share.seatPower?.(role, seat) ?? powerOf(share.seat?.(role, seat) ?? {});
  return capped(shares.reduce((sum, share) => sum + worth(share), 0));
}

export function powerBesideSeats(role: Role): number {
  return shares.reduce((sum, share) => sum + (share.power?.(role) ?? 0), 0);
}

/** The skills that growth has added to those of the hero's own row. */
export function addedSkills(role: Role, seat: Seat): number[] {
  return shares.flatMap(share => share.skills?.(role, seat) ?? []);
}

/** Whole numbers. It reads the property columns of table rows too. */
export function sumOf(parts: readonly (Properties | undefined)[]): Properties {
  const sums = PROPERTY_KEYS.map(key => [
    key,
    capped(roundedUp(parts.reduce((sum, part) => sum + (part?.[key] ?? 0), 0))),
  ]);
  return Object.fromEntries(sums.filter(([, value]) => value !== 0));
}

/** What the record of a hero or a pet tells of its strength. */
export function rated(prop: Properties): { prop: Properties; power: number } {
  return { prop, power: capped(powerOf(prop)) };
}

/** To be called after any growth: at the turn's end the power is worked out once, and pushed if it changed. */
export function recompute(role: Role): void {
  role.atEnd(recomputeNow);
}

function recomputeNow(role: Role): void {
  const ofSeats = takenSeats(role).map(seat => powerOfSeat(role, seat));
  const power = capped(ofSeats.reduce((sum, part) => sum + part, powerBesideSeats(role)));
  if (power !== strength(role).power) playerChanges(role).power = power;
  strength(role).power = power;
  for (const share of shares) share.onRecomputed?.(role);
}

function capped(value: number): number {
  return Math.min(value, HIGHEST_VALUE);
}
