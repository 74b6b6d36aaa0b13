import type { EquipDefine } from '@/config/rows/equip';
import { UserMaterial } from '../bag/UserMaterial';

/** One owned piece of seat equipment. */
export class UserEquip extends UserMaterial<EquipDefine> {}
