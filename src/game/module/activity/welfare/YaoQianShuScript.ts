/*
 * Runs the money tree, where each shake pays coins and the price depends on how many were made
 * before. The record's count picks the next config row, from which the draw takes coins, cost and
 * visibility. A press pays if there is a cost, then `#shake` sends the request and shows the
 * outcome. When no next row exists the tree is spent and the button goes away.
 */
import type { Act23Define } from '@/config/rows/activityTypes';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { NumberUtil } from '@/core/util/NumberUtil';
import { Label, Node, node, tweens } from '@/engine';
import { CritEffectUtil } from '@/game/view/CritEffectUtil';
import { checkAndPay, followPrice } from '@/game/view/shortage';
import { ServiceCenter } from '@/services/ServiceCenter';
import { playOnce } from '../../kit/playOnce';
import { MaterialCostScript } from '../../material/MaterialCostScript';
import { ActivityBaseScript } from '../ActivityBaseScript';

/** The angles through which the tree sways. */
const SWAY = [4, -3.5, 2.5, -1.5, 0];
/**
 * Both the length of one swing and the gap between starts, so five swings take 400 ms.
 */
const SWAY_MS = 80;

/** The money tree. */
export class YaoQianShuScript extends ActivityBaseScript {
  boxTree = node(Node);
  boxEffect = node(Node);
  boxCrit = node(Node);
  labelTitle = node(Label);
  labelCoins = node(Label);
  labelUnit = node(Label);
  labelFree = node(Node);
  boxCost = node(Node);
  cost = node(MaterialCostScript);
  btnShake = node(Node);
  imageRed = node(Node);
  labelLeft = node(Label);

  /**
   * Rows are keyed by activity and shake number, counted from 1: after four shakes the key ends in
   * `-5`. Past the last shake there is no row, which the rest reads as finished.
   */
  get #next(): Act23Define | undefined {
    const id = `${this.actId}-${(this.record.act23?.num ?? 0) + 1}`;
    return ServiceCenter.cfgService.activityContainer.getAct23Define(id);
  }

  override onAwake(): void {
    this.onClick(this.btnShake, this.#pay);
    // The coins shown depend on the player's level, so a property change has to redraw them.
    this.listen(ServiceCenter.playerService, PlayerServiceEvent.PropertyChange, this.redraw);
  }

  protected override draw(): void {
    const { activityService, cfgService, playerService } = ServiceCenter;
    const next = this.#next;
    const cost = next?.cfgData.cost;
    // The last row's number serves as the daily total, so the rows must ascend; no rows give 0.
    const most = cfgService.activityContainer.getAct23Defines(this.actId).at(-1)?.cfgData.num ?? 0;
    this.labelTitle.text = LANG(next ? 'activity.yqsrewardtitle' : 'activity.yqsyaowan');
    this.labelCoins.text = next ? NumberUtil.num2Str(next.coinsAt(playerService.userInfo.level)) : '';
    this.labelUnit.text = next ? LANG('common.coin') : '';
    followPrice(this.btnShake, cost);
    // A next row without a cost is a free shake, whereas no next row is not free but finished.
    this.labelFree.visible = !!next && !cost;
    this.boxCost.visible = !!cost;
    if (cost) this.cost.updateMaterial(cost);
    this.btnShake.visible = !!next;
    this.imageRed.visible = activityService.checkActRedState(this.actId);
    this.labelLeft.text = `${LANG('activity.yqssubdes')}:${most - (this.record.act23?.num ?? 0)}/${most}`;
  }

  /**
   * Returns the pending work to the click handler. The shake is sent from the payment's callback
   * when there is a cost, and at once when there is none.
   */
  #pay(): unknown {
    const cost = this.#next?.cfgData.cost;
    return cost ? checkAndPay(cost, () => this.#shake()) : this.#shake();
  }

  async #shake(): Promise<void> {
    const reply = await ServiceCenter.activityService.activityAct23Buy(this.actId);
    // Without a reply nothing moves and no reward is shown.
    if (!reply) return;
    // The page may be gone by the time the reply arrives; then the animation is skipped, but the
    // player is still told of the awards.
    if (!this.destroyed) this.#celebrate(reply.critRate);
    Tips.shared.showMaterials(reply.awards);
  }

  #celebrate(critRate: number): void {
    // Stops swings still under way, which would otherwise pull at the angle together with the new
    // ones.
    tweens.clear(this.boxTree);
    // Starts fall at 0, 80, 160, 240 and 320 ms, each where the one before ends, and the last
    // brings the tree back to upright.
    for (const [step, angle] of SWAY.entries())
      tweens.to(this.boxTree, { angle }, SWAY_MS, { delay: step * SWAY_MS });
    playOnce(this.boxEffect);
    // A rate of 1 is an ordinary shake and gets no effect.
    if (critRate > 1) void CritEffectUtil.showCritEffect(this.boxCrit, String(critRate));
  }
}
