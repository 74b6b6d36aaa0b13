/*
 * Keeps a role's pets and which one is deployed, and feeds that one into the role's power and its
 * fighters. A pet's own strength is stored on its record, while pills and patterns are read anew
 * whenever power or a fighter is worked out.
 */
import { type Properties, powerOf } from '@/config/rows/properties';
import { MaterialType } from '@/core/const/items';
import { msgPet } from '@/generated/messages';
import { addFighters, petFighter } from '../battle/fighters';
import type { Role } from '../kit/Role';
import { roleState } from '../kit/state';
import { looksChanged } from './looks';
import { type Piece, Pieces } from './Pieces';
import { petPatternProperties, petPatternSkills } from './patterns';
import { petPillProperties } from './pills';
import { addShare, rated, recompute, sumOf } from './power';

interface PetState {
  level: number;
  grow: number;
  gengu: number;
  wuxing: number;
  zizhiHpmax: number;
  zizhiAtt: number;
  zizhiDef: number;
  baseSkills: number[];
  prop: Properties;
  power: number;
}

export const pets = new Pieces<PetState>('pets', {
  kind: MaterialType.Pet,
  fresh(role, id) {
    // Nothing is rolled: all three aptitudes equal the row's `zizhi`, and `grow` is its first
    // entry. `sumOf` picks only the property columns out of the row.
    const row = role.tables.materialContainer.getPetInfoById(id)!.cfgData;
    const aptitudes = { zizhiHpmax: row.zizhi, zizhiAtt: row.zizhi, zizhiDef: row.zizhi };
    const training = { level: 1, gengu: 1, wuxing: 1, grow: row.grow[0], baseSkills: [...row.skills] };
    return { ...training, ...aptitudes, ...rated(sumOf([row])) };
  },
  push: (role, records) => role.push(msgPet.SCPetChange, { pets: records }),
});

const deployed = roleState('deployedPet', (): { uid?: number } => ({}));

export function deployedPet(role: Role): Piece<PetState> | undefined {
  return pets.get(role, deployed(role).uid);
}

/** No pet lets the deployed one rest. */
export function deployPet(role: Role, pet: Piece | undefined): void {
  deployed(role).uid = pet?.uid;
  recompute(role);
  looksChanged(role);
}

addShare({
  power(role) {
    const pet = deployedPet(role);
    // Pills and patterns are rated apart and added to the stored power; a resting pet adds
    // nothing.
    return pet ? pet.power + powerOf(petPillProperties(role)) + powerOf(petPatternProperties(role)) : 0;
  },
});

addFighters(role => {
  const pet = deployedPet(role);
  if (!pet) return [];
  // For battle the same three sources are merged into one set of properties instead.
  const prop = sumOf([pet.prop, petPillProperties(role), petPatternProperties(role)]);
  return [petFighter(pet.id, prop, [...pet.baseSkills, ...petPatternSkills(role)])];
});
