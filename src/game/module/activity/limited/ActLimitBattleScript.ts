/*
 * Shows a boss with its rewards and remaining tries, and fights it on a tap. The request goes to
 * the server first, and the reply carries both the battle to play and the awards. playChallenge
 * then shows the fight, or just the awards if a battle can't be entered any more.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { LANG } from '@/core/text/LANG';
import { Button, Label, node } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import type { msgActivity } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { fightAwayFrom } from '../../battle/fightAwayFrom';
import { showVictory } from '../../battle/showFight';
import { showFigure } from '../../kit/showFigure';
import { MaterialListScript } from '../../material/MaterialListScript';
import { ActivityBaseScript } from '../ActivityBaseScript';

/**
 * A function rather than a constant, so the config service is looked up at use and not while the
 * module loads.
 */
const tables = () => ServiceCenter.cfgService.activityContainer;

/** A boss that may be fought a few times a day, and pays whether or not it falls. */
export class ActLimitBattleScript extends ActivityBaseScript {
  boxModel = node(MovieClipScript);
  rewards = node(MaterialListScript);
  labelTimes = node(Label);
  btnFight = node(Button);

  override onAwake(): void {
    this.onClick(this.btnFight, this.#fight);
  }

  protected override draw(): void {
    const { role, frequency, show } = tables().getAct39Define(this.actId)!.cfgData;
    const left = ServiceCenter.timesService.getSubNumById(frequency);
    showFigure(this.boxModel, ServiceCenter.cfgService.materialContainer.getHeroDefine(role)!);
    this.rewards.updataMaterials(show);
    this.labelTimes.text = LANG('jzlx.revivedec', left);
    this.btnFight.greyedOut = left <= 0;
  }

  async #fight(): Promise<void> {
    // Taken before the wait, so the reply is played for the activity that was fought even if the
    // script has moved to another.
    const { actId } = this;
    // Checked before the request, so no try is asked for when the battle couldn't be shown.
    if (!CommonViewUtil.isCanEnterBattle()) return;
    const reply = await ServiceCenter.activityService.activityAct39Battle(actId);
    // Without a reply there is nothing to play, and the method ends quietly.
    if (reply) playChallenge(actId, reply);
  }
}

/** The fight is counted and paid by now, so its awards show even where it can't. */
function playChallenge(actId: number, { battle, awards }: msgActivity.SCActivityAct39Battle): void {
  if (!CommonViewUtil.isCanEnterBattle()) {
    ServiceCenter.activityService.showRewardView(awards);
    return;
  }
  const args = { actEnterId: tables().getActivityDefine(actId)?.cfgData.entrance?.[0], actId };
  // A loss shows the victory screen with the same awards, since they are paid either way.
  const fight = { battle, awards, showLoss: () => showVictory(awards) };
  void fightAwayFrom(LocationIds.Activity.ActivityCommonListView, fight, args);
}
