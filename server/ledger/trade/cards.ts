import { calendarDayOf, dayOf } from '../../kit/calendar';
import type { Role } from '../../kit/Role';
import { roleState } from '../../kit/state';
import { playerChanges } from '../playerChanges';
import { recompute } from '../power';

/** The two paid cards, each with the time of its last claim; a card that isn't held is absent. */
export const cards = roleState(
  'cards',
  (): { zhizun?: { claimedTime: number }; zhufu?: { claimedTime: number } } => ({}),
);

/** The weekday of day 0, Sunday being 0. */
const THURSDAY = 4;

export type CardName = 'zhizun' | 'zhufu';

/** The cards as the client keeps them. */
export function cardFields(role: Role) {
  const { zhizun, zhufu } = cards(role);
  return { zhizun: zhizun && { claimed: !canClaim(role, 'zhizun') }, zhufu };
}

export function giveCard(role: Role, card: CardName): void {
  cards(role)[card] ??= { claimedTime: 0 };
  announceCard(role, card);
  recompute(role);
}

export function announceCard(role: Role, card: CardName): void {
  Object.assign(playerChanges(role), { [card]: cardFields(role)[card] });
}

/** The supreme card pays once a game day, the blessing once a week. */
export function canClaim(role: Role, card: CardName): boolean {
  const period = card === 'zhizun' ? dayOf : weekFromSunday;
  const claimedTime = cards(role)[card]?.claimedTime;
  return claimedTime !== undefined && period(role.now) > period(claimedTime);
}

/** The client lights the blessing's button at midnight before Sunday, not at a reset. */
function weekFromSunday(time: number): number {
  return Math.floor((calendarDayOf(time) + THURSDAY) / 7);
}

const SUPREME_COUPONS = 5;

/** How many times over bosses and field battles drop their coupons. */
export function couponFactor(role: Role): number {
  return cards(role).zhizun ? SUPREME_COUPONS : 1;
}
