/*
 * Draws the arena's figures from the service's enemy list and carries a tap through to a finished
 * duel. Slots, models and enemies belong together by index. The first `updateView` draws the page,
 * and later changes come through the events that `onEnable` listens to. A tap runs `#challenge`,
 * which checks the rules and may sell a challenge before `playDuel` asks the server for the battle
 * and hands it over to be shown.
 */
import { BattleType } from '@/core/const/battle/battle';
import { ARENA_MAP, FIRST_RANK_CHALLENGERS } from '@/core/const/contest/arena';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { ArenaServiceEvents } from '@/core/events/contest/ArenaServiceEvents';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, nodes } from '@/engine';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { showGain } from '@/game/view/showGain';
import type { msgArena } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { fightAwayFrom } from '../battle/fightAwayFrom';
import { ShowPlayerModelScript } from '../common/ShowPlayerModelScript';
import { ArenaSlotScript } from './ArenaSlotScript';
import { PkTabBaseScript } from './PkTabBaseScript';

const COUNTER = TimesId.AreanChallenge;
const HONOUR_SHOP = 2;

/** The arena's page: six of the ladder on their pedestals, of whom a tap challenges one. */
export class ArenaScript extends PkTabBaseScript {
  slots = nodes(ArenaSlotScript);
  models = nodes(ShowPlayerModelScript);
  /** Shared by the six figures, from the back to the front. */
  layers = nodes(Node);
  labelTimes = node(Label);
  btnAdd = node(Node);
  btnRank = node(Node);
  dotRank = node(Node);
  btnShop = node(Node);

  /**
   * Set by the first `updateView`; from then on the service's events redraw the page, so showing
   * the tab again costs nothing.
   */
  #isDrawn = false;

  override onAwake(): void {
    // The names follow the order of the nodes in `layers`: the first holds the wings, the last the
    // weapons. A changed order there has to be matched here.
    const [wing, mountBody, body, mountHead, spirit, weapon] = this.layers;
    for (const model of this.models)
      model.initContainer({ wing, mountBody, body, mountHead, spirit, weapon });
    // The entry is looked up at the time of the tap, so a refreshed list needs no new handlers.
    for (const [index, slot] of this.slots.entries())
      this.onClick(slot.node, () => this.#challenge(this.#entries[index]));
    this.onClick(this.btnAdd, () => CommonViewUtil.showBuyTimesView(COUNTER, LANG('common.battledes')));
    this.onClick(this.btnRank, this.#showRanks);
    this.onClick(this.btnShop, () =>
      LocationUtil.shared.showLocationView(LocationIds.Shop.ShopMain, { tab: HONOUR_SHOP }),
    );
  }

  override onEnable(): void {
    const { arenaService, timesService } = ServiceCenter;
    this.listen(timesService, TimesServiceEvents.RefreshTimes, this.#drawTimes);
    this.listen(arenaService, ArenaServiceEvents.refreshArenaInfo, this.#draw);
    this.listen(arenaService, ArenaServiceEvents.rewardRedStateChangeEvent, this.#drawDot);
  }

  override updateView(): void {
    if (!this.#isDrawn) this.#draw();
    this.#isDrawn = true;
  }

  get #entries(): readonly msgArena.Enemy[] {
    return ServiceCenter.arenaService.getAreanInfo()?.enemys ?? [];
  }

  #draw(): void {
    this.#drawTimes();
    for (const [index, slot] of this.slots.entries()) {
      const entry = this.#entries.at(index);
      slot.show(entry);
      // The figure's own tap keeps the entry it was drawn with, and each redraw hands it a new
      // one.
      if (entry) this.models[index].updataview(entry.uid, () => this.#challenge(entry));
    }
    this.#drawDot();
  }

  #drawTimes(): void {
    const { timesService } = ServiceCenter;
    const [left, most] = [timesService.getSubNumById(COUNTER), timesService.getTimesMax(COUNTER)];
    this.labelTimes.text = `${LANG('arena.timesLeft')}:${left}/${most}`;
  }

  #drawDot(): void {
    this.dotRank.visible = ServiceCenter.arenaService.rewardRedState;
  }

  async #showRanks(): Promise<void> {
    // The ladder's page reads the rank info as it opens, so the answer is awaited first.
    // `whileEnabled` ties the wait to this page.
    if (await this.whileEnabled(ServiceCenter.arenaService.arenaLeaderBoard()))
      LocationUtil.shared.showLocationView(LocationIds.Arena.ArenaRankView);
  }

  /**
   * The checks run from the cheapest refusal to the one that may cost the player something: his
   * own figure, the general bar to battles, the rule for the first rank, and last the challenges
   * left.
   */
  async #challenge({ uid, rank }: msgArena.Enemy): Promise<void> {
    const { arenaService, playerService, timesService } = ServiceCenter;
    if (uid === playerService.userInfo.uid || !CommonViewUtil.isCanEnterBattle()) return;
    // The limit concerns the first rank alone. With the limit at ten, a player at 11 is turned
    // away from rank 1 but may still challenge the others.
    if (rank === 1 && arenaService.getAreanInfo()!.rank > FIRST_RANK_CHALLENGERS) {
      Tips.shared.showTips(LANG('arena.topTenOnly'));
      return;
    }
    if (timesService.getSubNumById(COUNTER) === 0) {
      Tips.shared.showTips(LANG('arena.battleNumTips'));
      const offer = CommonViewUtil.showBuyTimesView(COUNTER, LANG('common.battledes'), { showTip: false });
      // A declined offer ends here. After a purchase the duel goes on without a second tap.
      if (!(await offer)) return;
    }
    await playDuel(uid);
  }
}

/** The window makes way for the duel. */
async function playDuel(uid: string): Promise<void> {
  const { arenaService, playerService } = ServiceCenter;
  const duel = await arenaService.arenaBattle(uid);
  // Without a battle in the answer nothing has been closed yet, so the page simply stays.
  if (!duel) return;
  const { battle, rank, diffRank, awards } = duel;
  // Serves victory and defeat alike, as `battle.result` tells the result window which it was. The
  // name is read when the result is shown, and is blank if the card isn't there.
  const showResult = () => {
    // The page has asked for his card.
    const name = playerService.getPlayer(uid)?.nick ?? '';
    const result = { result: battle.result, rank, diffRank, name, materials: awards };
    return showGain(LocationIds.Common.CommonArenaResultView, result, awards);
  };
  const fight = { battle, map: ARENA_MAP, battleFrom: BattleType.Arena, awards };
  await fightAwayFrom(LocationIds.Arena.ArenaMainView, {
    ...fight,
    showWin: showResult,
    showLoss: showResult,
  });
}
