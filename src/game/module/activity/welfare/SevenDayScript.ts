/*
 * Runs the window of daily rewards, where one day is chosen at a time and its full reward and
 * button are shown. A draw compares the states of all days with those last drawn, and after a
 * change refreshes the boxes and chooses the first unclaimed day. A tap on a box goes straight to
 * `#choose`, which sets the index that `#showRewards` and `#claim` read later.
 */
import { ActType } from '@/core/const/activity/activity';
import { GuideTrigger } from '@/core/events/GuideTrigger';
import { LANG } from '@/core/text/LANG';
import { Button, Label, type Node, node, nodes, timers } from '@/engine';
import { GuideManager } from '@/services/guide/GuideManager';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type ClaimState, claimState } from '../../kit/claims';
import { MaterialListScript } from '../../material/MaterialListScript';
import { ActivityViewBase, CLOSE_NODE } from '../ActivityViewBase';
import { SevenDayBoxScript } from './SevenDayBoxScript';

const nameOf = (day: number) => LANG('common.dijitian', LANG(`Number.num${day}`));

/** A reward for each of a player's first seven days. */
export class SevenDayScript extends ActivityViewBase {
  days = nodes(SevenDayBoxScript);
  labelChosen = node(Label);
  rewards = node(MaterialListScript);
  btnClaim = node(Button);
  btnIdle = node(Button);
  labelTips = node(Label);

  protected readonly actType = ActType.ActType12;

  #chosen = 0;
  /** The states as last drawn; news of other activities leaves the player's choice alone. */
  #drawn = '';

  get #rows() {
    return ServiceCenter.cfgService.activityContainer.getAct12Defines(this.actId).map(row => row.cfgData);
  }

  override onAwake(): void {
    // Boxes are matched to config rows by index, so both must stand in the same order.
    for (const [index, box] of this.days.entries()) this.onClick(box.node, this.#choose, index);
    this.onClick(this.btnClaim, this.#claim);
  }

  protected override guideNodes(): Partial<Record<number, Node>> {
    // The spread array gives key 0 to the claim button and 1 to 7 to the days; the close button
    // has a key of its own.
    return { ...[this.btnClaim, ...this.days.map(box => box.node)], [CLOSE_NODE]: this.btnClose };
  }

  protected draw(): void {
    const states = this.#rows.map(row => this.#stateOf(row));
    // The states are compared as one joined string. The empty starting value differs from any real
    // list, so the first draw goes through.
    if (String(states) === this.#drawn) return;
    this.#drawn = String(states);
    for (const [index, { day, reward }] of this.#rows.entries())
      this.days[index].show(nameOf(day), reward, states[index]);
    // With days 1 and 2 claimed this picks index 2, the third day. When all are claimed
    // `findIndex` gives -1, which is raised to 0.
    this.#choose(
      Math.max(
        0,
        states.findIndex(state => state !== 'done'),
      ),
    );
  }

  #stateOf({ id, day }: { id: number; day: number }): ClaimState {
    return claimState(
      day <= ServiceCenter.activityService.activityAct12Day,
      !!this.record.act12?.gotIds.includes(id),
    );
  }

  #choose(chosen: number): void {
    const row = this.#rows[chosen];
    const state = this.#stateOf(row);
    // On login day 1, day 2 is not far off and gets the idle button, while day 3 is and gets the
    // tip instead of a button.
    const isFarOff = row.day > ServiceCenter.activityService.activityAct12Day + 1;
    // Set before the rewards are scheduled, as `#showRewards` looks the row up by this index when
    // it runs.
    this.#chosen = chosen;
    for (const [index, box] of this.days.entries()) box.imageSelect.visible = index === chosen;
    this.labelChosen.text = nameOf(row.day);
    // With the days it would hold the page for long as the window opens; it is still done before the frame is drawn.
    timers.later(this, this.#showRewards);
    this.btnClaim.visible = state === 'ready';
    this.btnClaim.caption = LANG('vip.get');
    this.btnIdle.visible = state !== 'ready' && !isFarOff;
    this.btnIdle.caption = LANG(state === 'done' ? 'zhizun.geted' : 'activity.act12next');
    this.btnIdle.grey = state === 'done';
    this.labelTips.text = isFarOff ? LANG('activity.actfirstchargedes1', row.day) : '';
    // The index is appended to the trigger's name, so the second day ends in 1.
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerActiviteItemClick + chosen);
  }

  #showRewards(): void {
    this.rewards.updateReward(this.#rows[this.#chosen].reward);
  }

  #claim(): void {
    GuideManager.getInstance().onTrigger(GuideTrigger.TriggerActiviteSevenLoginClick);
    ServiceCenter.activityService.activityAct12Claims(this.actId, this.#rows[this.#chosen].id);
  }
}
