/** The head pictures that a player may wear. */
import type { UserHeadDefine } from '@/config/rows/user';
import type { PlayerInfo } from '@/services/player/PlayerInfo';
import { ServiceCenter } from '@/services/ServiceCenter';

/** Those of the two lead roles. */
const FREE_HEADS = [1, 2];

export function ownHeadPicture(): string | undefined {
  const { headId } = ServiceCenter.playerService.userInfo;
  return ServiceCenter.cfgService.userContainer.getUserHeadDefine(headId)?.iconYPath;
}

/** The head that a player wears, or else that of the lead role. */
export function headPictureOf({ headId, leadid }: Pick<PlayerInfo, 'headId' | 'leadid'>): string | undefined {
  return ServiceCenter.cfgService.userContainer.getUserHeadDefine(headId || leadid + 1)?.iconYPath;
}

export function isWorn(head: UserHeadDefine): boolean {
  return head.cfgData.id === ServiceCenter.playerService.userInfo.headId;
}

export function isUnlocked({ cfgData: { id, hero, clothes } }: UserHeadDefine): boolean {
  const { cfgService, callService, attireService } = ServiceCenter;
  if (FREE_HEADS.includes(id)) return true;
  if (!hero) return Boolean(clothes && clothes in attireService.getAttireInfo().armourDict);
  const family = cfgService.materialContainer.getHeroDefine(hero)?.cfgData.same;
  return family !== undefined && callService.getCallInfo().handbooks.includes(family);
}

/** All for the player's sex: the worn one, then the unlocked, then the rest, each by falling id. */
export function offeredHeads(): UserHeadDefine[] {
  const { leadid } = ServiceCenter.playerService.userInfo;
  const rankOf = (head: UserHeadDefine) => (isWorn(head) ? 2 : Number(isUnlocked(head)));
  return ServiceCenter.cfgService.userContainer
    .getAllUserHeadDefines()
    .filter(head => (head.cfgData.lead ?? leadid) === leadid)
    .sort((a, b) => rankOf(b) - rankOf(a) || b.cfgData.id - a.cfgData.id);
}
