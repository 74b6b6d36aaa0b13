/*
 * Keeps a role's pets, remembers which one is deployed, and derives their properties, power and
 * fighter. Gains that all pets share come from lists that other features extend, and count for the
 * deployed pet alone. Changes only ask for a recomputation; when it runs, the stored `prop` and
 * `power` of the pets are refreshed, changed records are marked, and the task holdings are
 * reported from the new values.
 */
import { type Properties, powerOf } from '@/config/rows/properties';
import { GameConst } from '@/core/const/GameConst';
import { MaterialType } from '@/core/const/items';
import { PET_DEPLOYED, PET_FUNCTION, PetCode } from '@/core/const/lineup/pet';
import { TaskType } from '@/core/const/TaskType';
import { msgPet } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';
import { APTITUDE_KEYS, type Aptitudes, ownProperties } from '@/services/pet/formulas';
import { addFighters, petFighter } from '../../battle/fighters';
import type { Role } from '../../kit/Role';
import { between } from '../../kit/random';
import { refuse } from '../../kit/refuse';
import { roleState } from '../../kit/state';
import { jewelsIn } from '../equipment/jewels';
import { type Piece, Pieces } from '../equipment/Pieces';
import { petPatternProperties, petPatternSkills } from '../equipment/patterns';
import { petPillProperties } from '../equipment/pills';
import { isFunctionOpen, requireFunction } from '../functions';
import { addShare, recompute, sumOf } from '../power';
import { has } from '../progress';
import { looksChanged } from './looks';
import { petParts } from './petEquips';

export type Pet = Piece<
  Aptitudes & {
    level: number;
    grow: number;
    gengu: number;
    wuxing: number;
    baseSkills: number[];
    isHantai: boolean;
    nick?: string;
    /** By the last wash, until it is saved. */
    washed?: Aptitudes;
    /** These two as the client was last told them. A pet at rest has no power. */
    prop?: Properties;
    power: number;
  }
>;

/** Growth is rolled in thousandths. */
export const GROWTH_STEPS = 1000;
export const VARIANT_CHANCE = 0.05;

export const pets = new Pieces<Omit<Pet, 'id' | 'uid'>>('pets', {
  kind: MaterialType.Pet,
  // Before the pet window opens nobody could make room.
  hindrance: (role, count) =>
    count > GameConst.pet_pack_max && isFunctionOpen(role, PET_FUNCTION) ? PetCode.PET_PACK_FULL : undefined,
  // Every aptitude gets its own roll of 600 to 800 thousandths of the kind's `zizhi`: 1500 with a
  // roll of 700 gives 1050. The skills are copied, so that a change to this pet cannot reach the
  // table row.
  fresh(role, id) {
    const { zizhi, grow, skills } = kindOf(role, { id });
    // Bounds become whole steps before the roll. Rounding is needed because 1.005 * 1000 falls
    // just short of 1005 in floating point.
    const [lowest, highest] = grow.map(rate => Math.round(rate * GROWTH_STEPS));
    // This only queues work for the turn's end. The new pet starts without `prop`, so its first
    // recomputation finds a difference and fills it in.
    recompute(role);
    return {
      ...aptitudesBy(() => Math.round((zizhi * between(600, 800)) / 1000)),
      level: 1,
      grow: between(lowest, highest) / GROWTH_STEPS,
      gengu: between(1, 3),
      wuxing: between(1, 3),
      baseSkills: [...skills],
      isHantai: Math.random() < VARIANT_CHANCE,
      power: 0,
    };
  },
  push: (role, records) => role.push(msgPet.SCPetChange, { pets: records }),
});

const deployed = roleState('deployedPet', (): { uid?: number } => ({}));

/**
 * Functions rather than values, since they are called anew for each calculation and so see the
 * role's present state.
 */
const shares: ((role: Role) => readonly Properties[])[] = [
  role => [petPillProperties(role), petPatternProperties(role)],
  role => Object.values(petParts(role)).flatMap(part => jewelsIn(role, part.jewelDict)),
];
const skillShares: ((role: Role) => readonly number[])[] = [petPatternSkills];
const slotFields: ((role: Role) => Fields<msgPet.SCPetQuery>)[] = [];

/** For what all pets share: its gains and skills go to whichever is deployed. Call `recompute` when they change. */
export function addPetShare(gains: (typeof shares)[number], skills?: (typeof skillShares)[number]): void {
  shares.push(gains);
  if (skills) skillShares.push(skills);
}

/** What a feature adds to the reply of the pet query. */
export function addPetFields(fields: (typeof slotFields)[number]): void {
  slotFields.push(fields);
}

/**
 * Where two features return the same field, the one registered later wins.
 */
export function addedPetFields(role: Role): Fields<msgPet.SCPetQuery> {
  return Object.assign({}, ...slotFields.map(fields => fields(role)));
}

export function aptitudesBy(value: (key: keyof Aptitudes) => number): Aptitudes {
  return Object.fromEntries(APTITUDE_KEYS.map(key => [key, value(key)])) as Aptitudes;
}

export function kindOf(role: Role, { id }: Pick<Pet, 'id'>) {
  return role.tables.materialContainer.getPetInfoById(id)!.cfgData;
}

/**
 * The function is checked before the uid, so a role that lacks it learns nothing about the pet.
 */
export function askedPet(role: Role, uid: number): Pet {
  requireFunction(role, PET_FUNCTION);
  return pets.get(role, uid) ?? refuse(PetCode.PET_NOT_FOUND);
}

export function deployedPet(role: Role): Pet | undefined {
  return pets.get(role, deployed(role).uid);
}

/** No pet lets the deployed one rest. */
export function deployPet(role: Role, pet: Piece | undefined): void {
  deployed(role).uid = pet?.uid;
  recompute(role);
  looksChanged(role);
}

export function propertiesOfPet(role: Role, pet: Pet): Properties {
  return sumOf(gainsOf(role, pet));
}

/** The record for a reply. That comes after the notices, so it must not tell an older strength than they. */
export function grownPet(role: Role, pet: Pet) {
  // The order matters: `recompute` only queues, `settle` lets the queued work run now, and the
  // record is read last. Read earlier, it would still hold the strength from before the growth.
  pets.changed(role, pet);
  recompute(role);
  role.turn.settle();
  return pets.record(role, pet);
}

function gainsOf(role: Role, pet: Pet): Properties[] {
  // Compared by reference, so pass the object that `pets` holds; a copy of the deployed pet would
  // lose the shared gains.
  const shared = pet === deployedPet(role) ? shares.flatMap(share => share(role)) : [];
  return [ownProperties(kindOf(role, pet), pet), ...shared];
}

/** Each gain is rated by itself, as its window rates it. */
function deployedPower(role: Role): number {
  const pet = deployedPet(role);
  return pet ? gainsOf(role, pet).reduce((sum, gain) => sum + powerOf(gain), 0) : 0;
}

addShare({
  power: deployedPower,
  onRecomputed(role) {
    const all = pets.all(role);
    // Goes through resting pets too: when one pet replaces another, the old one must drop to power
    // 0 and lose the shared gains.
    for (const pet of all) {
      const prop = propertiesOfPet(role, pet);
      const power = pet === deployedPet(role) ? deployedPower(role) : 0;
      // Comparing as text works because `sumOf` builds its keys in a fixed order. Without this
      // check every recomputation would mark all pets as changed.
      if (power === pet.power && JSON.stringify(prop) === JSON.stringify(pet.prop)) continue;
      pets.changed(role, Object.assign(pet, { prop, power }));
    }
    has(role, PET_DEPLOYED, deployedPet(role) ? 1 : 0);
    has(role, TaskType.Pets, all.length);
    // The leading 0 covers a role without pets, for whom `Math.max` would otherwise give minus
    // infinity.
    has(role, TaskType.PetLevel, Math.max(0, ...all.map(pet => pet.level)));
    // Must follow the loop, which has just written the power that is read here.
    has(role, TaskType.PetPower, deployedPet(role)?.power ?? 0);
  },
});

addFighters(role => {
  const pet = deployedPet(role);
  if (!pet) return [];
  // The pet's own skills come first, and a skill that is also shared stays in the list twice.
  const skills = [...pet.baseSkills, ...skillShares.flatMap(share => share(role))];
  return [petFighter(kindOf(role, pet), propertiesOfPet(role, pet), skills)];
});
