/*
 * Small lookups shared by the windows of this module.
 */
import { TitleId } from '@/core/const/lineup/attire';
import { LANG } from '@/core/text/LANG';
import { ServiceCenter } from '@/services/ServiceCenter';

export const numeralOf = (floor: number) => LANG(`Number.num${floor}`);

/**
 * Needs a configured floor: the `!` hides a missing row from the compiler, and reading its
 * `cfgData` would throw.
 */
export const floorRow = (floor: number) =>
  ServiceCenter.cfgService.activityContainer.getTiangongDefine(floor)!.cfgData;

/** 0 for a player who is on none. */
export const ownFloor = () => ServiceCenter.dntgService.getTiangongInfo()?.tiangongId ?? 0;

export const titlePicture = () =>
  ServiceCenter.cfgService.userContainer.getTitleDefine(TitleId.DNTGFirst)?.res;
