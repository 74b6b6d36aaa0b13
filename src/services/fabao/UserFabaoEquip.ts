import type { FabaoEquipDefine } from '@/config/rows/fabao';
import { UserMaterial } from '../bag/UserMaterial';

/** One owned piece of a magic treasure. */
export class UserFabaoEquip extends UserMaterial<FabaoEquipDefine> {}
