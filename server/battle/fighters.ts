import type { Containers } from '@/config/Containers';
import { HeroKind } from '@/config/rows/hero';
import type { PetDefine } from '@/config/rows/pet';
import { BASE_KEYS, type Properties, powerOf } from '@/config/rows/properties';
import { MaterialType } from '@/core/const/items';
import type { Role } from '../kit/Role';
import { heroOfSeat, skillsOfSeat } from '../ledger/lineup/heroes';
import { takenSeats } from '../ledger/lineup/lineup';
import { propertiesOfSeat } from '../ledger/power';
import { figureOf } from '../scene/figureOf';
import { BACK_ROW, type Fighter, FRONT_ROW } from './Fighter';

/** Monsters by their hero rows, and the power that they have together. */
export interface Pack {
  monsters: readonly number[];
  power: number;
  /** The first one leads: larger, behind the others, and as strong as three of them. */
  hasBoss?: boolean;
}

/** By seat: the player stands behind, nobody in line with another, nor under the buttons beside an idle fight. */
const SEAT_PLACES = [8, 1, 2, 9];
/** Beside him too: in front, a young pet falls before it has the energy for its art. */
const PET_PLACE = 7;
const BOSS = { weight: 3, scale: 1.25, place: BACK_ROW[0] };
/** On both sides of a boss; the place that would hide him is the last to be taken. */
const BESIDE_BOSS = [3, 5, 2, 1, 4];

const companies: ((role: Role) => Fighter[])[] = [];

/** For a feature that sends somebody into a player's fights beside the seats. */
export function addFighters(company: (role: Role) => Fighter[]): void {
  companies.push(company);
}

/** The line-up of a player or a robot, online or not, as it is now. */
export function fightersOf(role: Role): Fighter[] {
  if (role.robot) return robotFighters(role);
  const seated = takenSeats(role).map(seat =>
    seatFighter(
      role,
      seat.id,
      heroOfSeat(role, seat)!.id,
      propertiesOfSeat(role, seat),
      skillsOfSeat(role, seat),
    ),
  );
  return [...seated, ...companies.flatMap(company => company(role))];
}

/** The line-up of a pack, or of a row of cfgGroup, whose property columns give its power. */
export function monstersOf(tables: Containers, packOrGroup: Pack | number): Fighter[] {
  const { monsters, power, hasBoss } =
    typeof packOrGroup === 'number' ? packOf(tables, packOrGroup) : packOrGroup;
  const places = hasBoss ? [BOSS.place, ...BESIDE_BOSS, ...BACK_ROW.slice(1)] : [...FRONT_ROW, ...BACK_ROW];
  const share = power / (monsters.length + (hasBoss ? BOSS.weight - 1 : 0));
  return monsters.map((cid, index) => {
    const row = tables.materialContainer.getHeroDefine(cid)!.cfgData;
    const isBoss = hasBoss && index === 0;
    return {
      unit: {
        cid,
        itemType: MaterialType.Hero,
        ...(isBoss && {
          scale: BOSS.scale,
          dialogueIds: tables.battleContainer.getDialogueIds(row.avatarId),
        }),
      },
      kind: 'monster',
      place: places[index],
      prop: scaledTo(isBoss ? share * BOSS.weight : share, isBoss ? asBoss(row) : row),
      skills: row.skills,
    };
  });
}

export function petFighter(
  { id, attack }: PetDefine['cfgData'],
  prop: Properties,
  skills: number[],
): Fighter {
  const unit = { cid: id, itemType: MaterialType.Pet };
  return { unit, kind: 'pet', place: PET_PLACE, prop, skills: attack ? [attack, ...skills] : skills };
}

function seatFighter(role: Role, seatId: number, cid: number, prop: Properties, skills: number[]): Fighter {
  const unit = { cid, itemType: MaterialType.Hero };
  const partner: Fighter = { unit, kind: 'partner', place: SEAT_PLACES[seatId], prop, skills };
  if (seatId > 0) return partner;
  const { nick, armourSkin, weaponSkin, wingSkin, mountSkin, spiritId } = figureOf(role);
  const weapons = role.tables.userContainer.userWeaponMap;
  // Whoever shows no weapon draws the plain one for a fight.
  const weapon = (weapons.get(weaponSkin) ?? weapons.first({ lead: role.leadid }))?.cfgData;
  return {
    ...partner,
    kind: 'lead',
    // Of several normal attacks the first is used.
    skills: weapon?.attack ? [weapon.attack, ...skills] : skills,
    unit: { ...unit, nick, armourSkin, weaponSkin: weapon?.id, wingSkin, mountSkin, spiritId },
  };
}

/** A robot fights with those whom its card shows, and its own hero has the power that they leave. */
function robotFighters(role: Role): Fighter[] {
  const { power = 0, heros, pet } = role.card;
  const { materialContainer: rows } = role.tables;
  const partners = (heros?.heros ?? []).filter(({ seatId }) => seatId !== 0);
  const lead = {
    id: rows.heroMap.where({ stype: HeroKind.Lead })[role.leadid].cfgData.id,
    seatId: 0,
    power: [...partners, pet].reduce((left, other) => left - (other?.power ?? 0), power),
  };
  const seated = [lead, ...partners].map(({ id, seatId, power }) => {
    const row = rows.getHeroDefine(id!)!.cfgData;
    return seatFighter(role, seatId!, row.id, scaledTo(power!, row), row.skills);
  });
  const beast = rows.getPetInfoById(pet?.id)?.cfgData;
  return beast ? [...seated, petFighter(beast, scaledTo(pet!.power!, beast), beast.skills)] : seated;
}

function packOf(tables: Containers, groupId: number): Pack {
  const row = tables.masterContainer.getGroupById(groupId)!.cfgData;
  const monsters = Object.values(row.group).filter(id => id > 0);
  const boss = monsters.indexOf(row.show ?? 0);
  if (boss > 0) monsters.unshift(...monsters.splice(boss, 1));
  return { monsters, power: powerOf(row), hasBoss: boss >= 0 };
}

/** A boss lasts rather than fells with one blow. */
function asBoss({ hpmax = 0, att, def, speed }: Properties): Properties {
  return { hpmax: 2 * hpmax, att, def, speed };
}

/** Life, attack and defence in the proportions of `build`, so that they make up this power. */
function scaledTo(power: number, build: Properties): Properties {
  const base = (factor: number) =>
    Object.fromEntries(BASE_KEYS.map(key => [key, Math.round((build[key] ?? 0) * factor)]));
  return { ...base(power / powerOf(base(1))), speed: build.speed };
}
