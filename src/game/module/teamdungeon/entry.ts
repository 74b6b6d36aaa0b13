import { TimesId } from '@/core/const/TimesId';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

export const triesLeft = () => ServiceCenter.timesService.getSubNumById(TimesId.Teamdungeon);

/** Whether the player may found or join a team; if not, a tip says why. */
export function mayTeamUp(): boolean {
  if (!CommonViewUtil.isCanEnterBattle()) return false;
  if (triesLeft() === 0) Tips.shared.showTips(LANG('arena.battleNumTips'));
  return triesLeft() > 0;
}
