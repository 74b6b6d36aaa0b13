import type { PatternDefine } from '@/config/rows/pattern';
import { UserMaterial } from '../bag/UserMaterial';

/** One owned pattern. */
export class UserPattern extends UserMaterial<PatternDefine> {}
