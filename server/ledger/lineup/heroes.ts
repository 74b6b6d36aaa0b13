import { type HeroDefine, HeroKind } from '@/config/rows/hero';
import { type Properties, powerOf } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import { msgHero, msgZhaohuan } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { HeroCode } from '@/services/hero/HeroCode';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { type Piece, Pieces } from '../equipment/Pieces';
import { levelOf, rebirthOf } from '../level';
import { addedSkills, addShare, powerOfSeat, propertiesOfSeat, sumOf } from '../power';
import { has } from '../progress';
import { LEAD_UID, type Seat, takenSeats } from './lineup';

interface HeroState {
  level: number;
  /** As last recomputed: with all that the seat adds while the hero is on one. */
  prop: Properties;
  power: number;
}

export type Hero = Piece<HeroState>;

/** The hero families of which the player has ever owned one. */
export const handbook = roleState('handbook', (): number[] => []);

export const heroes: Pieces<HeroState> = new Pieces<HeroState>('heroes', {
  kind: MaterialType.Hero,
  fresh(role, id) {
    noteInHandbook(role, rowOf(role, id)?.cfgData.same);
    return { level: 1, ...ownStrength(role, id, 1) };
  },
  push(role, heros) {
    role.push(msgHero.SCHeroChange, { heros });
    reportPartners(role);
  },
});

const errands: ((role: Role) => readonly number[])[] = [];

/** A feature that sends heroes away tells their uids here, so that nothing uses them up meanwhile. */
export function addErrand(uidsAway: (role: Role) => readonly number[]): void {
  errands.push(uidsAway);
}

/** A partner that a client has named; refuses what the player doesn't own, and the player's own character. */
export function askedPartner(role: Role, uid: number): Hero {
  const hero = heroes.get(role, uid);
  return hero && rowOf(role, hero.id)?.cfgData.stype === HeroKind.Partner
    ? hero
    : refuse(ResultCode.NotFound);
}

/** Takes a partner away for good; refuses one that is seated or on an errand. */
export function useUp(role: Role, hero: Hero): void {
  if (seatOf(role, hero)) refuse(HeroCode.HERO_SEATED);
  if (errands.some(uidsAway => uidsAway(role).includes(hero.uid))) refuse(HeroCode.HERO_AWAY);
  heroes.remove(role, hero);
}

/** Refuses where the bag, which holds the partners without a seat, has no room for so many more. */
export function needRoomFor(role: Role, partners: number): void {
  if (partners === 0) return;
  const inBag = heroes.all(role).length - takenSeats(role).length;
  if (inBag + partners > GameConst.hero_pack_max) refuse(HeroCode.HERO_PACK_FULL);
}

export function formOf(role: Role, hero: Hero): HeroDefine {
  return rowOf(role, hero.id) ?? refuse(ResultCode.NotFound);
}

/** The hero of a seat that is taken. */
export function heroOfSeat(role: Role, seat: Seat): Hero {
  return heroes.get(role, seat.heroUid)!;
}

/** What the hero of a seat fights with: the skills of its form, the normal attack first, then those of growth. */
export function skillsOfSeat(role: Role, seat: Seat): number[] {
  return [...(rowOf(role, heroOfSeat(role, seat).id)?.cfgData.skills ?? []), ...addedSkills(role, seat)];
}

addShare({
  seat: (role, seat) => seatedStrength(role, seat).prop,
  seatPower: (role, seat) => seatedStrength(role, seat).power,
  onRecomputed(role) {
    has(role, TaskType.SeatedHeroes, takenSeats(role).length - 1);
    for (const hero of heroes.all(role)) {
      const seat = seatOf(role, hero);
      const level = levelOfHero(role, hero);
      const strength = seat
        ? { prop: propertiesOfSeat(role, seat), power: powerOfSeat(role, seat) }
        : ownStrength(role, hero.id, level);
      const current = { ...hero, level, ...strength };
      if (JSON.stringify(current) !== JSON.stringify(hero))
        heroes.changed(role, Object.assign(hero, current));
    }
  },
});

addShare({ seat: (role, { heroUid }) => (heroUid === LEAD_UID ? rebirthOf(role) : undefined) });

export function seatOf(role: Role, { uid }: Hero): Seat | undefined {
  return takenSeats(role).find(seat => seat.heroUid === uid);
}

function levelOfHero(role: Role, hero: Hero): number {
  return hero.uid === LEAD_UID ? levelOf(role) : hero.level;
}

function seatedStrength(role: Role, seat: Seat) {
  const hero = heroes.get(role, seat.heroUid);
  return hero ? ownStrength(role, hero.id, levelOfHero(role, hero)) : { prop: {}, power: 0 };
}

/** The power counts life, attack and defence alone, as every list of heroes shows it. */
function ownStrength(role: Role, id: number, level: number): { prop: Properties; power: number } {
  const form = rowOf(role, id);
  const grown = form?.propertiesAt(level) ?? {};
  return { prop: sumOf([{ ...form?.cfgData, ...grown }]), power: powerOf(grown) };
}

/** None for a hero that was given before its row left the table. */
function rowOf(role: Role, id: number): HeroDefine | undefined {
  return role.tables.materialContainer.getHeroDefine(id);
}

function reportPartners(role: Role): void {
  const partners = heroes.all(role).filter(hero => hero.uid !== LEAD_UID);
  const best = (value: (hero: Hero) => number) => Math.max(0, ...partners.map(value));
  has(role, TaskType.Heroes, partners.length);
  has(
    role,
    TaskType.HeroLevel,
    best(hero => hero.level),
  );
  has(
    role,
    TaskType.HeroStar,
    best(hero => rowOf(role, hero.id)?.cfgData.star ?? 0),
  );
  has(
    role,
    TaskType.HeroPower,
    best(hero => hero.power),
  );
}

function noteInHandbook(role: Role, family: number | undefined): void {
  if (!family || handbook(role).includes(family)) return;
  handbook(role).push(family);
  role.atEnd(pushHandbook);
}

function pushHandbook(role: Role): void {
  role.push(msgZhaohuan.SCZhaohuanHandbooks, { handbooks: handbook(role) });
}
