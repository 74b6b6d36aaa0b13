/*
 * Makes up the card that shows a robot to players. `robotCard` derives level and power from
 * strength, then hands one seeded random source to `looksOf` and `companyOf`, which choose looks,
 * partners and pet from the tables. Nothing is stored; the same robot and tables give the same
 * card, except that `logoutTime` moves with `now`.
 */
import type { Containers } from '@/config/Containers';
import { HeroKind } from '@/config/rows/hero';
import { powerOf } from '@/config/rows/properties';
import { Quality } from '@/core/const/items';
import { PARTNER_SEATS } from '@/services/seat/seats';
import { spiritProperties } from '@/services/spirit/growth';
import { HOUR } from '../kit/calendar';
import type { Card } from '../kit/feature';
import { pick, seededRandom } from '../kit/random';
import type { Robot } from './robots';

const LOWEST_LEVEL = 8;
const HIGHEST_LEVEL = 80;
const HIGHEST_VIP = 8;
/** Of mount and wings; spirits stay one below. */
const HIGHEST_GRADE = 5;

type Random = () => number;

/** A robot's level, looks and line-up, drawn from the tables: the stronger it is, the more it has to show. */
export function robotCard(robot: Robot, tables: Containers, now: number): Card {
  const { strength } = robot;
  // The draws are taken in a fixed order, so adding, removing or moving one changes whatever is
  // drawn after it.
  const random = seededRandom(robot.uid);
  // The exponent keeps the weaker ones low: strength 0.25 gives 8 + 72 × 0.125 = 17, and strength
  // 1 gives 80.
  const level = Math.round(LOWEST_LEVEL + (HIGHEST_LEVEL - LOWEST_LEVEL) * strength ** 1.5);
  // The cube lets the top stand out: strength 0.5 has 124,500 and strength 1 has 922,000.
  const power = Math.round(2000 + 900_000 * strength ** 3 + 20_000 * strength);
  const isOnline = random() < 0.4;
  return {
    level,
    power,
    vip: Math.floor(random() * strength * (HIGHEST_VIP + 1)),
    isOnline,
    logoutTime: now - Math.ceil(random() * 48) * HOUR,
    ...looksOf(robot, tables, random),
    ...companyOf({ level, power, strength }, tables, random),
  };
}

function looksOf({ leadid, strength }: Robot, tables: Containers, random: Random): Card {
  const { userContainer: user, spiritContainer } = tables;
  // Draws a second time only on a hit. A likelihood of 1 or more, as `0.4 + strength` is from 0.6
  // on, always hits.
  const perhaps = <T>(likelihood: number, choices: T[]) =>
    random() < likelihood ? pick(choices, random) : undefined;
  // Takes the first one to five entries, so it relies on the tables listing lower grades first.
  // Strength 0.5 reaches three.
  const inReach = <T>(grades: T[]) => grades.slice(0, 1 + Math.round(strength * (HIGHEST_GRADE - 1)));
  const wing = perhaps(strength, inReach(user.wingMap.values()))?.cfgData;
  const mount = perhaps(strength * 0.7, inReach(user.mountMap.values()))?.cfgData;
  const spirit = perhaps(strength * 0.5, spiritContainer.spiritMap.values());
  // Strength 0.5 gives grade 1 + round(1.5) = 3 and 20 `exp`; the top grade is 4.
  const growth = spirit && {
    id: spirit.id,
    grade: 1 + Math.round(strength * (HIGHEST_GRADE - 2)),
    exp: Math.floor(strength * 40),
  };
  return {
    head: user.headMap.first({ lead: leadid })?.cfgData.id,
    armourSkin: perhaps(0.4 + strength, user.userClothesMap.where({ lead: leadid }))?.cfgData.id,
    weaponSkin: perhaps(0.4 + strength, user.userWeaponMap.where({ lead: leadid }))?.cfgData.id,
    title: perhaps(strength * 0.5, user.titleMap.values())?.cfgData.id,
    wing: wing && { level: wing.id, skinShow: pick([wing.skin, ...user.getWingSkinList()], random) },
    mount: mount && { level: mount.id, skinShow: pick([...user.getMountOSKinList(), mount.skin], random) },
    spirit: growth,
    superSpirit: growth && { ...growth, power: powerOf(spiritProperties(tables, growth)) },
  };
}

function companyOf(
  { level, power, strength }: { level: number; power: number; strength: number },
  { materialContainer }: Containers,
  random: Random,
): Card {
  // Each partner and the pet show a sixth of the power. With at most four partners that makes no
  // more than five sixths.
  const share = Math.round(power / 6);
  const best = Quality.Blue + Math.round(strength * (Quality.Orange - Quality.Blue));
  // Keeps base forms only, where `id` equals `same`, of the best quality in reach or the one below
  // it.
  const free = materialContainer.heroMap
    .where({ stype: HeroKind.Partner })
    .filter(({ cfgData: { id, same, qual } }) => id === same && qual <= best && qual >= best - 1);
  // The number of seats is capped by the candidates, so the splice below always finds one.
  const heros = PARTNER_SEATS.slice(0, Math.min(free.length, 1 + Math.round(strength * 3))).map(seatId => {
    // Taking the form out of `free` keeps a partner from sitting in two seats.
    const [form] = free.splice(Math.floor(random() * free.length), 1);
    return { id: form.cfgData.id, level: form.levelCap(level), power: share, seatId };
  });
  const pet =
    random() < strength * 0.6 ? pick(materialContainer.petMap.values(), random)?.cfgData : undefined;
  return {
    heros: { heros },
    pet: pet && { id: pet.id, nick: pet.name, grow: pet.grow[0], level, power: share },
  };
}
