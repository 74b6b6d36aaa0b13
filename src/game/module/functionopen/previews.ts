/*
 * Reads the function previews in their configured order and tells whether the player already holds
 * one's reward.
 */
import type { FunDesDefine } from '@/config/rows/func';
import { ServiceCenter } from '@/services/ServiceCenter';

export const previewsInOrder = (): FunDesDefine[] => ServiceCenter.cfgService.funcContainer.getPreviews();

export const isClaimed = (funId: number) =>
  ServiceCenter.playerService.userInfo.systemOpenGotIds.includes(funId);
