/*
 * Runs the hunts of one activity: the chosen tab picks a table row, and that row with the activity
 * id finds the player's state. Choosing a tab fills the prices, the turntable and the rest; later
 * draws renew only what can change. A draw or a refresh first passes its price check, then asks
 * the service, then plays its animation. While either animation runs, tabs, draws and refreshes
 * are held back, and the end of a draw triggers the redraw that was put off.
 */
import { ActType } from '@/core/const/activity/activity';
import { HUNT_GATES } from '@/core/const/activity/draws';
import { LocationIds } from '@/core/const/LocationIds';
import { ShopType } from '@/core/const/trade/shop';
import { LANG } from '@/core/text/LANG';
import { ServerTimeUtil } from '@/core/util/ServerTimeUtil';
import { Button, Image, Label, Node, node, nodes } from '@/engine';
import { CustomProgressBar } from '@/framework/ui/CustomProgressBar';
import { LocationUtil } from '@/game/view/LocationUtil';
import { checkAndPay, followPrice, verifyMaterialEnough } from '@/game/view/shortage';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { owns } from '@/services/activity/redRules';
import { listenToBag } from '@/services/bag/listenToBag';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { CountdownScript } from '../../kit/CountdownScript';
import { PurseScript } from '../../kit/PurseScript';
import { playOnce } from '../../kit/playOnce';
import { TabsScript } from '../../kit/TabsScript';
import { MaterialCostScript } from '../../material/MaterialCostScript';
import { type ActivityViewArgs, ActivityViewBase } from '../ActivityViewBase';
import { ActTanBaoLuckyScript } from './ActTanBaoLuckyScript';
import { ActTanBaoTurntableScript } from './ActTanBaoTurntableScript';
import { huntOf, milestoneState, slotOf } from './hunts';

/**
 * Without a tab, the choice of the first one is left to the tabs script.
 */
type HuntArgs = ActivityViewArgs & { tab?: number };

const tables = () => ServiceCenter.cfgService.activityContainer;

/** The three treasure hunts, a tab each. */
export class ActTanBaoMainScript extends ActivityViewBase<HuntArgs> {
  protected readonly actType = ActType.ActType15;

  tabs = node(TabsScript);
  tabDots = nodes(Node);
  imageBg = node(Image);
  hunt = node(ActTanBaoTurntableScript);
  effectRefresh = node(Node);
  purse = node(PurseScript);
  btnShop = node(Node);
  btnOdds = node(Node);
  freeIn = node(CountdownScript);
  btnRefresh = node(Node);
  labelFree = node(Node);
  boxPaid = node(Node);
  imageRefreshCost = node(Image);
  labelRefreshCost = node(Label);
  labelLucky = node(Label);
  bar = node(CustomProgressBar);
  milestones = nodes(ActTanBaoLuckyScript);
  btnOne = node(Button);
  btnTen = node(Button);
  costOne = node(MaterialCostScript);
  costTen = node(MaterialCostScript);

  /**
   * Counts from 0 and indexes the activity's rows, while pictures and the odds table count from 1.
   */
  #tab = 0;

  override onAwake(): void {
    const locations = LocationUtil.shared;
    // The last argument is the index into the row's cost options, and it is also what the service
    // receives.
    this.onClick(this.btnOne, this.#onClickTanBao, 0);
    this.onClick(this.btnTen, this.#onClickTanBao, 1);
    this.onClick(this.btnRefresh, this.#onClickRefresh);
    this.onClick(this.btnShop, () =>
      locations.showLocationView(LocationIds.Shop.ShopMain, { tab: ShopType.Act15Shop - 1 }),
    );
    // The rows are looked up at the tap, so they belong to the tab shown then: tab 0 asks for 1.
    this.onClick(this.btnOdds, () =>
      locations.showLocationView(LocationIds.Activity.ActTanBaoExplainView, {
        listData: tables().getAct15ExplainDefines(this.#tab + 1),
      }),
    );
    for (const [index, { node }] of this.milestones.entries()) this.onClick(node, this.#claim, index);
  }

  override onEnable(): void {
    super.onEnable();
    // A change in the bag can make a draw affordable, so the prices and the tab dots are renewed
    // without a full draw.
    listenToBag(this, this.#showPrices);
    this.tabs.open(this.args.tab, tab => this.#showTab(tab));
  }

  override close(): void {
    super.close();
    ActivityUtil.callSuccessHandler();
  }

  /** While the light runs, nothing gives its end away. */
  protected draw(): void {
    this.#showPrices();
    // Prices may change during the run, but the score, the greyed prizes and the logs would reveal
    // the result. They wait until settled calls this again.
    if (this.hunt.turntable.isDrawing) return;
    this.#showLuck();
    this.#showFreeRefresh();
    this.hunt.refreshRewardState();
    this.hunt.refreshLogs();
  }

  get #row() {
    return tables().getACt15Defines(this.actId)[this.#tab].cfgData;
  }

  /**
   * Can be undefined, so its readers fall back to a score of 0 and a free time of 0.
   */
  get #state() {
    return huntOf(this.actId, this.#row.id);
  }

  /**
   * Covers both animations, as either would be spoilt by a change of the slots.
   */
  get #isBusy(): boolean {
    return this.hunt.turntable.isDrawing || this.effectRefresh.active;
  }

  get #isFree(): boolean {
    // Without a state the time is 0, so the refresh counts as free.
    return ServerTimeUtil.now() >= (this.#state?.freeTime ?? 0);
  }

  #showTab(tab: number): void {
    if (this.#isBusy) {
      // Puts the tab bar back on the hunt still shown. The comparison stops a further call, should
      // show report that same tab here.
      if (tab !== this.#tab) this.tabs.show(this.#tab);
      return;
    }
    // Must be set before the row is read, since #row depends on it.
    this.#tab = tab;
    const { id, cost, refresh } = this.#row;
    this.imageBg.skin = `texture/bigImage/bg_tanbao${tab + 1}.png`;
    this.btnOne.caption = LANG('activity.tanbaobutdes', cost[0].num);
    this.btnTen.caption = LANG('activity.tanbaobutdes', cost[1].num);
    this.purse.show(cost[1].cost);
    this.imageRefreshCost.skin = MaterialUtil.getMaterialCfg(refresh[0])?.iconPath;
    this.labelRefreshCost.text = refresh[0].n;
    // The prizes are laid out here and not in draw, which only greys them.
    this.hunt.updateView(this.actId, id);
    this.draw();
  }

  #showPrices(): void {
    this.costOne.updateMaterial(this.#row.cost[0].cost);
    this.costTen.updateMaterial(this.#row.cost[1].cost);
    const hunts = tables().getACt15Defines(this.actId);
    // A dot needs an open hunt and a reason: a milestone ready to claim, or enough in the bag for
    // the first draw option. It is worked out for every tab and not just the chosen one.
    this.tabDots.forEach((dot, tab) => {
      const { id, cost } = hunts[tab].cfgData;
      const waits = tables()
        .getAct15LuckyDefines(id)
        .some(row => milestoneState(row, huntOf(this.actId, id)) === 'ready');
      // The greater hunts share their charms, and the last opens later.
      const isOpen = ServiceCenter.functionOpenService.isOpen(HUNT_GATES[tab]);
      dot.visible = isOpen && (waits || owns(cost[0].cost));
    });
  }

  #showLuck(): void {
    const { id, maxlucky } = this.#row;
    const score = this.#state?.score ?? 0;
    const rows = tables().getAct15LuckyDefines(id);
    this.labelLucky.text = LANG('activity.act15lickydes', score);
    this.bar.value = score / maxlucky;
    // Milestones and rows are paired by index, so the table must have at least as many rows as
    // there are milestone nodes.
    this.milestones.forEach((milestone, index) => {
      milestone.show(rows[index], milestoneState(rows[index], this.#state));
      // Half the node's own width is taken off so that its middle marks the score. On a bar 400
      // wide with a maxlucky of 200, a milestone at 50 and 40 wide gets x = 100 - 20 = 80.
      milestone.node.x = (this.bar.width * rows[index].cfgData.lucky) / maxlucky - milestone.node.width / 2;
    });
  }

  #showFreeRefresh(): void {
    // Passing undefined while the refresh is free leaves the button without a price to follow.
    followPrice(this.btnRefresh, this.#isFree ? undefined : this.#row.refresh[0]);
    this.labelFree.visible = this.#isFree;
    this.boxPaid.visible = !this.labelFree.visible;
    // When the countdown ends, this runs again and turns the button to free without waiting for a
    // message.
    this.freeIn.until(this.#state?.freeTime ?? 0, { done: () => this.#showFreeRefresh() });
  }

  #onClickTanBao(option: number): void {
    if (this.#isBusy) return;
    const { id, cost: options } = this.#row;
    const { num, cost } = options[option];
    const draw = this.whileEnabled(() =>
      this.hunt.turntable.draw({
        costMaterial: cost,
        againBtnDes: LANG('activity.tanbaobutdes', num),
        send: async () => {
          // A reply without content is passed on as it is. Otherwise the first reward id decides
          // the slot, even when the option draws several times.
          const reply = await ServiceCenter.activityService.act15Loot(this.actId, id, option);
          return reply && { slot: slotOf(reply.claimsRewardIds[0] ?? ''), awards: reply.awards };
        },
        again: () => this.#onClickTanBao(option),
        settled: () => this.draw(),
      }),
    );
    // With a cost of 10 and 7 owned, 3 are missing. The lower bound of 1 keeps the number positive
    // when enough is owned.
    const missing = Math.max(1, cost.n - MaterialUtil.getMeterialCount(cost));
    // The draw starts at once if the cost is covered; otherwise it is handed over as the callback
    // for a purchase.
    if (verifyMaterialEnough(cost, true, { num: missing, buyCb: draw })) draw();
  }

  #onClickRefresh(): void {
    if (this.#isBusy) return;
    const { id, refresh } = this.#row;
    const send = async () => {
      // The effect plays only after a successful answer, so a refused refresh leaves the slots as
      // they are.
      if (await this.whileEnabled(ServiceCenter.activityService.act15Refresh(this.actId, id)))
        this.#playRefresh();
    };
    // A free refresh skips the price check.
    if (this.#isFree) send();
    else checkAndPay(refresh[0], send);
  }

  #playRefresh(): void {
    const slots = this.hunt.turntable.node;
    // Hidden during the effect, so that the old prizes are not seen changing; the new ones are
    // laid out when it ends.
    slots.visible = false;
    playOnce(this.effectRefresh, () => {
      slots.visible = true;
      this.hunt.updateView(this.actId, this.#row.id);
    });
  }

  #claim(index: number): void {
    const row = tables().getAct15LuckyDefines(this.#row.id)[index];
    // Only a milestone already done sends nothing; for the others the service is asked, ready or
    // not.
    if (milestoneState(row, this.#state) !== 'done')
      ServiceCenter.activityService.act15Claims(this.actId, row.cfgData.id);
  }
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.ActTanBaoMainView]: HuntArgs;
  }
}
