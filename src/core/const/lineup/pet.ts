/** The function that opens the pet window. */
export const PET_FUNCTION = 2;

/** The kind of task that asks for a deployed pet. */
export const PET_DEPLOYED = 20310;

export const PET_SKILL_SLOTS = 10;

/** The holes for inner cores. */
export const CORE_HOLES = [0, 1, 2, 3];

/** The `type` of an inner core. */
export enum CoreType {
  /** For the first hole; it brings a skill. */
  Great = 1,
  Plain = 2,
}

export enum PetRule {
  Merge = 1012,
  Skills = 1025,
}

/** Why the server refuses a request about pets. */
export enum PetCode {
  PET_NOT_FOUND = 2301,
  PET_MAX_GENGU,
  PET_MAX_LEVEL,
  PET_MAX_ZIZHI,
  PET_NO_SKILL,
  PET_HAS_SKILL,
  PET_LOCK_LIMIT,
  PET_HOLE_TAKEN,
  PET_NO_NEIDAN,
  PET_NEIDAN_TYPE,
  PET_HOLE_EMPTY,
  PET_MAX_NEIDAN,
  PET_MAX_WUXING,
  PET_NOT_WASHED,
  PET_DEPLOYED,
  PET_PACK_FULL,
  PET_MAX_STRENG,
}

/** The deeds of the pets' equipment that tasks count. */
export enum PetEquipTask {
  Wear = 21101,
  Strengthen = 21102,
}
