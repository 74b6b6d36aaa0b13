/*
 * Runs the custom gift's page: a free gift, and a paid one made of a fixed reward and the player's
 * picks. Picks are places in the row's optional list, not reward ids. They live in #picked until
 * the record holds a choice of its own, which then takes over. Choosing happens in a separate
 * window that answers by an event of the service, and claiming sends the places to the server.
 */
import { qualityBackdrop } from '@/config/rows/paths';
import { CUSTOM_GIFT_CHOICES } from '@/core/const/activity/activity';
import { Quality } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { onPaper } from '@/core/const/palette';
import { ActivityServiceEvents } from '@/core/events/activity/ActivityServiceEvents';
import { LANG } from '@/core/text/LANG';
import { Button, Label, Node, node, nodes } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { type ClaimState, claimState, itemsIn } from '../../kit/claims';
import { MaterialIconSimpleScript } from '../../material/MaterialIconSimpleScript';
import { openItemInfo } from '../../material/openItemInfo';
import { ActivityBaseScript } from '../ActivityBaseScript';

/**
 * Typed by ClaimState, so a new state won't compile without a caption.
 */
const CAPTIONS: Record<ClaimState, string> = {
  open: 'common.gotorecharge',
  ready: 'Common.Reward',
  done: 'zhizun.geted',
};

/** For a day's recharge: a fixed reward and two that the player picks. A small gift is free. */
export class Activity34View extends ActivityBaseScript {
  bannerNote = node(Label);
  labelTotal = node(Label);
  btnFree = node(Node);
  free = node(MaterialIconSimpleScript);
  labelFree = node(Label);
  imageFreeRed = node(Node);
  fixed = node(MaterialIconSimpleScript);
  choices = nodes(MaterialIconSimpleScript);
  addMarks = nodes(Node);
  swapMarks = nodes(Node);
  btnClaim = node(Button);
  imageRed = node(Node);

  /**
   * The picks not yet claimed, as places in the row's optional list. They are lost with this
   * script, as nothing else holds them.
   */
  #picked: readonly number[] = [];

  get #row() {
    return ServiceCenter.cfgService.activityContainer.getAct34Defines(this.actId)!.cfgData;
  }

  /** Whether the record holds a choice, which then can't be changed. */
  get #isSettled(): boolean {
    return !!this.record.act34?.optionalIdxs.length;
  }

  get #chosen(): readonly number[] {
    return this.#isSettled ? this.record.act34!.optionalIdxs : this.#picked;
  }

  get #state(): ClaimState {
    const { activityService } = ServiceCenter;
    return claimState(
      activityService.getAct34RechargeCanClaims(this.actId),
      activityService.getAct34RechargeIsClaimed(this.actId),
    );
  }

  override onAwake(): void {
    this.onFirstClick(this.btnFree, this.#takeFree);
    this.onClick(this.btnClaim, this.#claim);
    for (const [slot, { node }] of this.choices.entries()) this.onClick(node, this.#tapSlot, slot);
  }

  override onEnable(): void {
    super.onEnable();
    // The selection window has no link to this page, so its answer comes through the service. It
    // replaces the earlier picks as a whole.
    this.listen(ServiceCenter.activityService, ActivityServiceEvents.Activity34Select, ({ data }) => {
      this.#picked = data;
      this.redraw();
    });
  }

  protected override draw(): void {
    const { rmb, reward, free } = this.#row;
    // Before the first record arrives, the page shows nothing recharged, nothing received and the
    // free gift still to take.
    const { rechargeNum = 0, gotAwards = [], isClaimsFree = false } = this.record.act34 ?? {};
    this.bannerNote.text = LANG('act34.rule', rmb);
    this.labelTotal.text = LANG('common.yuan', rechargeNum);
    if (free) this.free.updataView(itemsIn(free)[0]);
    this.labelFree.text = LANG(isClaimsFree ? 'zhizun.geted' : 'act34.canrecieve');
    this.labelFree.color = isClaimsFree ? onPaper.quiet : onPaper.good;
    this.imageFreeRed.visible = !isClaimsFree;
    // The award actually received goes before the one in the config.
    this.fixed.updataView(gotAwards[0] ?? itemsIn(reward)[0]);
    for (const slot of this.choices.keys()) this.#drawSlot(slot);
    this.btnClaim.caption = LANG(CAPTIONS[this.#state]);
    this.btnClaim.grey = this.#state === 'done';
    this.imageRed.visible = this.#state === 'ready';
  }

  /**
   * Goes from slot to place to reward id: with optional [11, 12, 13] and chosen [2, 0], slot 0
   * shows 13 and slot 1 shows 11. A slot without a pick gives undefined at both steps and is drawn
   * empty with the add mark. The swap mark needs a pick that isn't settled yet.
   */
  #drawSlot(slot: number): void {
    const [icon, rewardId] = [this.choices[slot], this.#row.optional[this.#chosen[slot]]];
    this.addMarks[slot].visible = !rewardId;
    this.swapMarks[slot].visible = !!rewardId && !this.#isSettled;
    if (rewardId) {
      icon.updataView(itemsIn(rewardId)[0]);
      return;
    }
    icon.showEmpty();
    icon.bgDi.skin = qualityBackdrop(Quality.Orange);
  }

  /**
   * A settled slot can only be looked at, so a tap opens the item's info. Before that, a tap opens
   * the selection, unless the gift is already claimed.
   */
  #tapSlot(slot: number): void {
    const { material } = this.choices[slot];
    if (this.#isSettled && material) openItemInfo(material);
    else if (this.#state !== 'done') this.#choose();
  }

  #choose(): void {
    LocationUtil.shared.showLocationView(LocationIds.Activity.LangHuanSelectView, [
      this.#row.optional,
      this.#chosen,
    ]);
  }

  #takeFree(): void {
    if (!this.record.act34?.isClaimsFree) ServiceCenter.activityService.activityAct34FreeClaims(this.actId);
    else if (this.free.material) openItemInfo(this.free.material);
  }

  /**
   * An open gift leads to recharging and a claimed one does nothing. A ready one with too few
   * picks opens the selection instead of claiming. The picks are read before #picked is emptied,
   * since #chosen may return that very list.
   */
  async #claim(): Promise<void> {
    if (this.#state === 'open') ActivityUtil.showRechargeView();
    if (this.#state !== 'ready') return;
    const chosen = this.#chosen;
    if (chosen.length < CUSTOM_GIFT_CHOICES) return this.#choose();
    // The answer shows the next gift, for which nothing is chosen yet.
    this.#picked = [];
    // A failed claim gets its picks back, so the player needn't choose again.
    if (!(await ServiceCenter.activityService.activityAct34Claims(this.actId, [...chosen])))
      this.#picked = chosen;
  }
}
