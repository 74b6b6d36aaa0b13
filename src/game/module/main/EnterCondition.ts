/*
 * Decides whether an entrance of the main screen is shown, by going through its conditions and
 * stopping at the first that fails. The platform and the debug setting come first, then the
 * activity, the player's level and vip, the task, the competition and the sect. Conditions that a
 * row leaves out don't hold it back. For activities, `hasOffers` also asks whether there is
 * anything left to get.
 */
import type { MainEnterDefine } from '@/config/rows/map';
import { EnvManager } from '@/core/EnvManager';
import { GameManager } from '@/game/GameManager';
import { ServiceCenter } from '@/services/ServiceCenter';

const DEBUG_ENTRANCES = [10101, 10102, 10103];
const SECT_ENTRANCE = 20120;

/** The activity entrances that go once the player has had all they offer. */
enum ActEnterId {
  Investment = 70123,
  Share = 70126,
}

/** Decides which entrances of the main screen exist at the moment. */
export class EnterCondition {
  static condition(enter: MainEnterDefine): boolean {
    const { id } = enter.cfgData;
    const { actEnterId, level = 0, vip = 0, task, taskAct = 0, competition } = enter.conditon;
    const { playerService, taskService, competitionService, sectService } = ServiceCenter;
    // Compared with false because without an SDK the result is undefined, which must let the
    // entrance pass.
    if (GameManager.getInstance().currentSDK?.isIconVisible(enter) === false) return false;
    if (DEBUG_ENTRANCES.includes(id) && !EnvManager.getInstance().debug) return false;
    if (actEnterId && !hasOffers(actEnterId)) return false;
    if (playerService.userInfo.level < level || playerService.userInfo.vip < vip) return false;
    // With `taskAct` above 0 the task has to be complete; otherwise it is enough that it is
    // activated.
    if (task && !(taskAct > 0 ? taskService.hasTaskComplete(task) : taskService.hasTaskAcitivited(task)))
      return false;
    if (competition && (competitionService.isEnd() || !competitionService.isBegain())) return false;
    return id !== SECT_ENTRANCE || Boolean(sectService.getUserSectInfo().sect);
  }
}

function hasOffers(actEnterId: number): boolean {
  const activities = ServiceCenter.activityService;
  if (!activities.activityIsOpenByActEnterId(actEnterId)) return false;
  if (actEnterId === ActEnterId.Share) return !activities.activityActShareFinished;
  if (actEnterId !== ActEnterId.Investment) return true;
  const [actId] = activities.getActIdsByEnterId(actEnterId);
  const claimed = activities.getActivityDataByActId(actId)?.act26?.gotIds.length;
  // With two rewards, one claimed gives 1 against 2 and the entrance stays; two claimed hide it.
  // Missing data gives undefined, which differs from any length, so the entrance stays then, too.
  return claimed !== ServiceCenter.cfgService.activityContainer.getAct26Defines(actId).length;
}
