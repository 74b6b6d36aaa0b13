import type { PetEquipDefine } from '@/config/rows/pet';
import { UserMaterial } from '../bag/UserMaterial';

/** One owned piece of pet equipment. */
export class UserPetEquip extends UserMaterial<PetEquipDefine> {}
