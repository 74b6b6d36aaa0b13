/*
 * Fills the guard event's page with its daily hours, rules and rewards, and takes the player to
 * the event's map. The page is filled once each time it is enabled and listens to no events. The
 * join button looks the event up again when clicked, so its answer doesn't hang on what was found
 * when the page was drawn.
 */
import { ActType } from '@/core/const/activity/activity';
import { LocationIds } from '@/core/const/LocationIds';
import { SectRule } from '@/core/const/sect/sect';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { DateUtil } from '@/core/util/DateUtil';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Label, Node, node, RichText, Script } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { leaveIdleFight } from '@/services/battle/leaveIdleFight';
import { ServiceCenter } from '@/services/ServiceCenter';
import { SectUtil } from '@/services/sect/SectUtil';
import { MaterialListScript } from '../material/MaterialListScript';

const { Sect } = LocationIds;

/** What the guard event is, when it runs, and the way in. */
export class SectGuardScript extends Script {
  labelTime = node(Label);
  textHelp = node(RichText);
  rewards = node(MaterialListScript);
  btnJoin = node(Node);

  override onEnable(): void {
    const { activityService, cfgService } = ServiceCenter;
    const [actId] = activityService.getActIdsByActTypeId(ActType.ActType6, false);
    const run = activityService.getActivityDataByActId(actId);
    const clock = (time: number) => ServerTimeUtil.formatDate(time, DateUtil.DATE_PATTERN_HHNN);
    // Only the clock times of the run are shown, under the word for "every day". If no run is
    // known the label stays blank.
    this.labelTime.text = run ? `每天${clock(run.openTime)}-${clock(run.endTime)}` : '';
    this.textHelp.text = cfgService.coreContainer.getRuleTipsDefine(SectRule.Guard)?.cfgData.content ?? '';
    this.rewards.updataMaterials(SectUtil.getSectGuareReward());
    this.onClick(this.btnJoin, this.#join);
  }

  async #join(): Promise<void> {
    const [actId] = ServiceCenter.activityService.getActIdsByActTypeId(ActType.ActType6);
    // Without an id there is no event to enter, so the player gets a tip and stays here, before
    // the idle fight is touched.
    if (actId === undefined) {
      Tips.shared.showTips(LANG('activity.actopendes1'));
      return;
    }
    const locations = LocationUtil.shared;
    // The idle fight is left before the map is switched, not after.
    leaveIdleFight();
    // The sect's main view is removed only once the switch has succeeded; if it fails, the player
    // still has the view to come back to.
    if (await locations.switchMapUI(Sect.SectGuardMapUIView, { actId }))
      locations.removeLocationView(Sect.SectMainView);
  }
}
