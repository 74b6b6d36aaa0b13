/*
 * Chooses the colour of a name: one that the element brings along goes first, otherwise its kind
 * selects a code for ColorConfig.
 */
import { ColorConfig } from '@/core/const/ColorConfig';
import { mainScreen } from '@/game/view/mainScreen';
import { ServiceCenter } from '@/services/ServiceCenter';
import type { SceneElementVo } from './SceneElementVo';

const CODES = { own: 42, player: 10, enemy: 30, npc: 61 };

/** The colour of the name over an element. */
export function nameColourOf(vo: SceneElementVo): string {
  return vo.color ?? ColorConfig.getColor(CODES[kindOf(vo)])!;
}

function kindOf(vo: SceneElementVo): keyof typeof CODES {
  if (!vo.isPlayer()) return 'npc';
  if (vo.uid === ServiceCenter.playerService.userInfo.uid) return 'own';
  // Before the own role is on the map there is no camp to compare, and other players count as
  // friendly.
  const role = mainScreen()?.mapScene?.getMainPlayer();
  return role && role.getElementVo().camp !== vo.camp ? 'enemy' : 'player';
}
