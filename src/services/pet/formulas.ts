/** The arithmetic of pets, for the windows' previews and for the world alike. */
import type { Containers } from '@/config/Containers';
import type { PetDefine, PetNeidanDefine, PetSkillDefine } from '@/config/rows/pet';
import { BASE_KEYS, GROW_KEYS, type Properties, roundedUp } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import { type ItemRef, MaterialType, ResourceId } from '@/core/const/items';
import { CoreType, PET_SKILL_SLOTS } from '@/core/const/lineup/pet';

type Tables = Pick<Containers, 'materialContainer'>;
type Kind = PetDefine['cfgData'];

/** In the order of `BASE_KEYS`. */
export const APTITUDE_KEYS = ['zizhiHpmax', 'zizhiAtt', 'zizhiDef'] as const;
export type Aptitudes = Record<(typeof APTITUDE_KEYS)[number], number>;

/** Root bone and comprehension. */
export type Gift = 'gengu' | 'wuxing';

export function aptitudeCap(kind: Kind, gengu: number): number {
  return roundedUp(kind.zizhi * (1 + 0.025 * gengu));
}

/** What a level adds, with its fraction. Speed, at index 3, doesn't grow. */
export function growthOfALevel(kind: Kind, index: number, grow: number, aptitude: number): number {
  return (kind[GROW_KEYS[index]] ?? 0) * grow * (1 + 0.002 * aptitude);
}

export function propertyAt(kind: Kind, index: number, grow: number, aptitude: number, level: number): number {
  const first = kind[BASE_KEYS[index] ?? 'speed'];
  return roundedUp(first + growthOfALevel(kind, index, grow, aptitude) * (level - 1));
}

/** What a pet has without all that the pets share. */
export function ownProperties(kind: Kind, pet: Aptitudes & { grow: number; level: number }): Properties {
  const [hpmax, att, def] = APTITUDE_KEYS.map((key, index) =>
    propertyAt(kind, index, pet.grow, pet[key], pet.level),
  );
  return { hpmax, att, def, speed: kind.speed };
}

/** What it takes to leave a level; none at the top. */
export function levelCost({ materialContainer }: Tables, level: number): ItemRef {
  const n = materialContainer.getPetUpgradeInfoByLevel(level)?.cfgData.cost ?? 0;
  return { t: MaterialType.Props, id: ResourceId.PetExp, n };
}

/** The price of the next attempt, and the highest value. A value below the table's first counts as that. */
export function trainingOf({ materialContainer: rows }: Tables, gift: Gift, value: number) {
  const [rowOf, most] =
    gift === 'gengu'
      ? [rows.getPetGenguDefine, rows.getMaxGenguLevel()]
      : [rows.getPetWuxingDefine, rows.getMaxWuxingLevel()];
  return { cost: rowOf(Math.min(Math.max(value, 1), most))!.cfgData.cost ?? [], most };
}

/** How many learned skills a pet with so many skills may lock. */
export function allowedLocks(skillCount: number): number {
  return Object.entries(GameConst.pet_study_lock).findLast(([from]) => skillCount >= Number(from))?.[1] ?? 0;
}

/** The first of these skills that is of the same type as `skill`. */
export function kindredSkill(tables: Tables, skills: readonly number[], skill: PetSkillDefine) {
  return skills
    .map(id => tables.materialContainer.getPetSkillDefine(id))
    .find(other => other?.cfgData.stype === skill.cfgData.stype);
}

/** Whether a book has nothing to teach a pet with these skills. */
export function knowsAsMuch(tables: Tables, skills: readonly number[], book: PetSkillDefine): boolean {
  return (kindredSkill(tables, skills, book)?.cfgData.qual ?? 0) >= book.cfgData.qual;
}

/** The most that a merged pet can have: the main pet's innate skill, and the better one of every type. */
export function mergedSkills(tables: Tables, main: readonly number[], second: readonly number[]): number[] {
  const unpaired = second.slice(1);
  const kept = main.slice(1).map(id => {
    const own = tables.materialContainer.getPetSkillDefine(id);
    const other = own && kindredSkill(tables, unpaired, own);
    if (!other) return id;
    unpaired.splice(unpaired.indexOf(other.cfgData.id), 1);
    return own.cfgData.qual >= other.cfgData.qual ? id : other.cfgData.id;
  });
  return [...main.slice(0, 1), ...kept, ...unpaired].slice(0, PET_SKILL_SLOTS);
}

export interface Core {
  id: number;
  level: number;
}

/** By hole; an empty one has no entry. */
export type Cores = Partial<Record<number, Core>>;

export const coreTypeOf = (hole: number) => (hole === 0 ? CoreType.Great : CoreType.Plain);

export const isHoleOpen = (hole: number, playerLevel: number) =>
  GameConst.pet_neidan_unlock[hole] <= playerLevel;

export function coreProperties(core: PetNeidanDefine, level: number): Properties {
  const keys = core.props.filter(key => (core.cfgData[key] ?? 0) > 0);
  return Object.fromEntries(keys.map(key => [key, core.cfgData[key]! * level]));
}

export function coreSkill(core: PetNeidanDefine, level: number): number | undefined {
  return Object.entries(core.cfgData.skills ?? {}).findLast(([from]) => level >= Number(from))?.[1];
}

/** The items that it takes to leave a level: 0 at the last, and none beyond it. */
export function coreCost({ materialContainer }: Tables, core: PetNeidanDefine, level: number) {
  return materialContainer.getPetNeidanCostDefine(`${core.cfgData.type}-${level}`)?.cfgData.cost;
}

/** A core's own item, and the essence that stands in for it. */
export function coreItems({ cfgData }: PetNeidanDefine): [own: ItemRef, essence: ItemRef] {
  const one = (id: number) => ({ t: MaterialType.Props, id, n: 1 });
  return [one(cfgData.upgradeitem), one(cfgData.forgetitem)];
}
