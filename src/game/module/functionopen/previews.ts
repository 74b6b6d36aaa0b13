import type { FunDesDefine } from '@/config/rows/func';
import { ServiceCenter } from '@/services/ServiceCenter';

export const previewsInOrder = (): FunDesDefine[] =>
  ServiceCenter.cfgService.funcContainer
    .getAllFunDesDefines()
    .sort((a, b) => a.cfgData.sort - b.cfgData.sort);

export const isClaimed = (funId: number) =>
  ServiceCenter.playerService.userInfo.systemOpenGotIds.includes(funId);
