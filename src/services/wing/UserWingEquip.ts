import type { WingEquipDefine } from '@/config/rows/mount';
import { UserMaterial } from '../bag/UserMaterial';

/** One owned piece of wing equipment. */
export class UserWingEquip extends UserMaterial<WingEquipDefine> {}
