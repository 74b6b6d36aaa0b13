/** What the views of items read off an item's row, whatever its kind. */
import type { ItemDefine } from '@/config/rows/ItemDefine';
import { PetDefine } from '@/config/rows/pet';
import { MaterialType } from '@/core/const/items';
import { onLacquer, onPaper } from '@/core/const/palette';

const { Hero, PetEquip, FabaoEquip, WingEquip, MountEquip } = MaterialType;

/** Equipment that is told apart by its level rather than by its name. */
export const GEAR_KINDS: readonly MaterialType[] = [PetEquip, WingEquip, MountEquip];
const STARRED_KINDS: readonly MaterialType[] = [Hero, FabaoEquip, ...GEAR_KINDS];

/** A pet goes by its growth. */
export function qualityOf(define: ItemDefine): number {
  return define instanceof PetDefine ? define.qual : define.cfgData.qual;
}

export function nameColorOf(define: ItemDefine, isOnLacquer: boolean): string {
  return (isOnLacquer ? onLacquer : onPaper).quality[qualityOf(define)];
}

export function starsOf({ cfgData }: ItemDefine): number {
  return STARRED_KINDS.includes(cfgData.type) ? (cfgData.star ?? 0) : 0;
}
