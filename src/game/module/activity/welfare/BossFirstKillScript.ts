/*
 * Shows the chosen boss with its two rewards, one for the whole server and one for the player. A
 * tap on a head and each redraw both end in `#show`, which reads the row and the record afresh and
 * hands each prize panel its state and actions.
 */
import type { Act20Define } from '@/config/rows/activityTypes';
import { LANG } from '@/core/text/LANG';
import { Label, node } from '@/engine';
import { JumpUtil } from '@/game/view/JumpUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { claimState } from '../../kit/claims';
import { ActivityListBase } from '../ActivityListBase';
import { FirstKillPrizeScript } from './FirstKillPrizeScript';

const MINGYU_FUNCTION = 7100022;

/** For each mingyu boss, what everybody gets once it has fallen, and what the player gets for felling it himself. */
export class BossFirstKillScript extends ActivityListBase<Act20Define> {
  labelBoss = node(Label);
  server = node(FirstKillPrizeScript);
  personal = node(FirstKillPrizeScript);

  /**
   * Kept across redraws, so new data does not throw the player back to the first boss.
   */
  #chosen = 0;

  override onEnable(): void {
    // Set before the base class starts, so that a selection made during its start finds the
    // handler.
    this.rows.setSelectHandler(index => this.#show(index));
    super.onEnable();
  }

  protected entries(): Act20Define[] {
    return ServiceCenter.cfgService.activityContainer.getAct20Defines(this.actId);
  }

  protected override draw(): void {
    super.draw();
    this.rows.selectItem(this.#chosen, false);
    // Called directly so that both prizes follow the new data even though the choice is the same.
    this.#show(this.#chosen);
  }

  #show(index: number): void {
    const { activityService: service, cfgService } = ServiceCenter;
    const { id, actid, boss, server, personal, guide } = this.entries()[index].cfgData;
    const foe = cfgService.bossContainer.getMingyuBossInfoById(boss)?.cfgData;
    const killer = this.record.act20?.serverKillDict[id];
    this.#chosen = index;
    // The condition names the boss's minimum level, or its plain level where no minimum is given.
    this.labelBoss.text = foe
      ? LANG('activity.nameandcondition', foe.name, foe.restrict.minlv ?? foe.restrict.level)
      : '';
    this.server.labelNote.text = LANG(
      killer === undefined ? 'activity.noFirstKiller' : 'activity.firstKiller',
      killer,
    );
    // No `go` is passed, so an unreached server reward shows the waiting label instead of a
    // button.
    this.server.show({
      reward: server,
      state: claimState(service.isAllSerGet(id, actid), service.isAllSerGoted(id, actid)),
      claim: () => service.act20ServerClaims(actid, id),
    });
    this.personal.show({
      reward: personal,
      state: claimState(service.isSelfGet(id, actid), service.isSelfGoted(id, actid)),
      claim: () => service.act20PersonalClaims(actid, id),
      // The jump runs only if the function is open to the player.
      go: () => LocationUtil.shared.isFunOpened(MINGYU_FUNCTION) && JumpUtil.runAction(guide),
    });
  }
}
