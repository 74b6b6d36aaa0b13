/*
 * Checks a jewel hole's demands on level, VIP and rebirth, in that order, and words the first one
 * unmet.
 */
import type { PetEquipJewelDefine } from '@/config/rows/equip';
import { LANG } from '@/core/text/LANG';
import { GeneralUtil } from '@/services/hero/GeneralUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

export type HoleRule = ReturnType<PetEquipJewelDefine['getJewel']>;

export const HOLES = [0, 1, 2];

/** What the player still lacks for a hole; nothing once it is open. */
export function lockTextOf({ level = 0, vip = 0, reborn = 0 }: HoleRule): string | undefined {
  const player = ServiceCenter.playerService.userInfo;
  // Strict, so a demand for level 30 is met at exactly 30; a demand left out counts as 0.
  if (level > player.level) return LANG('pet.openleveldes', level);
  if (vip > player.vip) return LANG('equip_jewel_unlock1', vip);
  if (reborn > GeneralUtil.getPlayerReborn(player.level)) return LANG('equip_jewel_unlock2', reborn);
  return undefined;
}
