import type { MountEquipDefine } from '@/config/rows/mount';
import { UserMaterial } from '../bag/UserMaterial';

/** One owned piece of mount equipment. */
export class UserMountEquip extends UserMaterial<MountEquipDefine> {}
