/** Those who fight on an event's map, as plain data for a feature's state: their score, their deaths and their inspiring. */
import { BossRefusal } from '@/core/const/contest/boss';
import type { ItemRef } from '@/core/const/items';
import { ResultCode } from '@/net/ResultCode';
import type { Battle } from '../battle/Fighter';
import type { Role } from '../kit/Role';
import { seededRandom } from '../kit/random';
import { refuse } from '../kit/refuse';
import type { Server } from '../kit/state';
import { pay } from '../ledger/pay';

export interface Contender {
  /** The damage dealt, or the score. */
  hurt: number;
  inspire: number;
  reliveTime?: number;
  killerName?: string;
}

/** By uid. */
export type Contenders = Record<string, Contender>;

/** What a record takes on the screen: an opening that nobody can skip, and its attacks for one who skips some. */
const SHOW_MS = { opening: 6000, attack: 1000, longest: 30_000 };

/** Enters the role where it is new. */
export function contenderOf(all: Contenders, { uid }: Role): Contender {
  all[uid] ??= { hurt: 0, inspire: 0 };
  return all[uid];
}

export function isDown(contender: Pick<Contender, 'reliveTime'> | undefined, now: number): boolean {
  return (contender?.reliveTime ?? 0) > now;
}

export function requireAlive(contender: Pick<Contender, 'reliveTime'> | undefined, now: number): void {
  if (isDown(contender, now)) refuse(BossRefusal.PlayerIsDown);
}

interface Defeat {
  now: number;
  seconds: number;
  killerName?: string;
  /** The fight that the loser is about to watch: the wait begins after it, or he would never see it. */
  shown?: Battle;
}

export function strikeDown(contender: Partial<Contender>, { now, seconds, killerName, shown }: Defeat): void {
  const attacks = shown?.rounds?.flatMap(round => round.attacks ?? []).length ?? 0;
  const show = shown ? Math.min(SHOW_MS.longest, SHOW_MS.opening + attacks * SHOW_MS.attack) : 0;
  contender.reliveTime = now + show + seconds * 1000;
  contender.killerName = killerName;
}

/** Refuses one who lives, so that nobody pays for nothing. */
export function relive(
  role: Role,
  contender: Partial<Contender> | undefined,
  price: readonly ItemRef[],
): void {
  if (!contender || !isDown(contender, role.now)) refuse(BossRefusal.PlayerIsAlive);
  pay(role, price);
  contender.reliveTime = contender.killerName = undefined;
}

export function buyInspire(
  role: Role,
  inspired: Pick<Contender, 'inspire'>,
  price: readonly ItemRef[],
  most: number,
): void {
  if (inspired.inspire >= most) refuse(ResultCode.AtTheLimit);
  pay(role, price);
  inspired.inspire += 1;
}

/** All who have scored, the best first. */
export function ranked(
  all: Record<string, Pick<Contender, 'hurt'>>,
): { uid: string; rank: number; hurt: number }[] {
  return Object.entries(all)
    .filter(([, { hurt }]) => hurt > 0)
    .sort(([, a], [, b]) => b.hurt - a.hurt)
    .map(([uid, { hurt }], index) => ({ uid, rank: index + 1, hurt }));
}

/** A robot's power never changes, and its card is dear to draw. */
const robotPowers = new Map<string, number>();

export function powerOfRobot(robot: Role): number {
  if (!robotPowers.has(robot.uid)) robotPowers.set(robot.uid, robot.card.power ?? 1);
  return robotPowers.get(robot.uid)!;
}

/** The uids of some robots of about this power; the same for the same seed. */
export function rivalsFor({ turn, sid }: Server, power: number, count: number, seed: string): string[] {
  const random = seededRandom(seed);
  const drawn = turn
    .robots(sid)
    .map(robot => ({ uid: robot.uid, gap: Math.abs(Math.log(powerOfRobot(robot) / power)) + random() }));
  return drawn
    .sort((a, b) => a.gap - b.gap)
    .slice(0, count)
    .map(({ uid }) => uid);
}
