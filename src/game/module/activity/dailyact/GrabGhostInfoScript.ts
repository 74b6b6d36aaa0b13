/*
 * Shows one ghost of the story map and lets the player raise its stars for a price or fight it.
 * The window's arguments give the ghost's uid for requests and its star level for the first
 * drawing; later levels come from the answer to a refresh or from the ghost service. Card,
 * remaining hunts and ghost are drawn separately, each by its own event. A fight goes on outside
 * the window, which is closed first, and may end in an offer of a card or in the next ghost.
 */
import { FULL_STAR } from '@/core/const/activity/activity';
import { ClientDataKey } from '@/core/const/ClientDataKey';
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { TimesId } from '@/core/const/TimesId';
import { GrabGhostServiceEvents } from '@/core/events/activity/GrabGhostServiceEvents';
import { MainCopyEvents } from '@/core/events/adventure/MainCopyEvents';
import { PlayerServiceEvent } from '@/core/events/PlayerServiceEvent';
import { TimesServiceEvents } from '@/core/events/TimesServiceEvents';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Image, Label, Node, node, nodes } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { LocationUtil } from '@/game/view/LocationUtil';
import { confirmAndPay } from '@/game/view/shortage';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import type { msgHunts } from '@/generated/messages';
import { ActivityUtil } from '@/services/activity/ActivityUtil';
import { ServiceCenter } from '@/services/ServiceCenter';
import { showFight } from '../../battle/showFight';
import { GameLayerScript } from '../../GameLayerScript';
import { showFigure } from '../../kit/showFigure';
import { MaterialListScript } from '../../material/MaterialListScript';

interface GhostArgs {
  /** Of the ghost's NPC. */
  uid: number | string;
  /**
   * Doubles as the ghost's star level: it picks the config row and the number of lit stars.
   */
  huntsId: number;
}

const { Activity, Soaring, Zhizun } = LocationIds;
const CARD_FUNCTION = 4;

/**
 * Undefined for a level that the table does not hold; prepare and #draw both rely on that.
 */
const rowOf = (star: number) => ServiceCenter.cfgService.activityContainer.getGrabGhostDefine(star);
const hasCard = () => ServiceCenter.playerService.userInfo.hasZhiZun();
const huntsLeft = () => ServiceCenter.timesService.getSubNumById(TimesId.Hunts);

/** One ghost of the story map: its stars and reward, the refresh to full star, and the fight. */
export class GrabGhostInfoScript extends ViewScriptBase<GhostArgs> {
  boxModel = node(MovieClipScript);
  stars = nodes(Image);
  btnRefresh = node(Node);
  labelStar = node(Label);
  labelDes = node(Label);
  rewards = node(MaterialListScript);
  labelTimes = node(Label);
  btnFight = node(Node);
  boxCard = node(Node);
  labelCard = node(Label);
  labelLink = node(Label);

  /**
   * A level without a row is turned down before the window opens, so the first drawing finds its
   * data.
   */
  protected override prepare({ huntsId }: GhostArgs): boolean {
    return rowOf(huntsId) !== undefined;
  }

  protected override guideNodes() {
    return [this.btnFight];
  }

  override onAwake(): void {
    this.onClick(this.btnRefresh, this.#refresh);
    this.onClick(this.btnFight, this.#fight);
    this.onClick(this.labelLink, this.#showCard);
  }

  override onEnable(): void {
    this.listen(ServiceCenter.playerService, PlayerServiceEvent.PropertyChange, this.#drawCard);
    this.listen(ServiceCenter.timesService, TimesServiceEvents.RefreshTimes, this.#drawTimes);
    this.listen(
      ServiceCenter.grabGhostService,
      GrabGhostServiceEvents.GrabGhostChangeEvent,
      this.#followCard,
    );
    this.#drawCard();
    this.#drawTimes();
    // The arguments hold the level at opening and are not updated afterwards, so they serve for
    // this first drawing alone.
    this.#draw(this.args.huntsId);
  }

  #drawTimes(): void {
    this.labelTimes.text = `${LANG('common.subNumDec')}:${huntsLeft()}`;
  }

  #draw(star: number): void {
    const row = rowOf(star);
    // Leaves the picture as it was when no row matches, instead of drawing half of it.
    if (!row) return;
    showFigure(this.boxModel, ServiceCenter.cfgService.materialContainer.getHeroDefine(row.cfgData.role)!);
    // Indexes count from 0: a ghost of 2 stars lights images 0 and 1.
    for (const [index, image] of this.stars.entries())
      image.skin = index < star ? 'atlas/main/pic_star3.png' : 'atlas/main/pic_star2.png';
    // At full star there is nothing left to raise, and the way to pay goes with the button.
    this.btnRefresh.visible = star < FULL_STAR;
    this.labelStar.text = `${LANG('grabGhost.star', star)}：`;
    this.labelDes.text = row.cfgData.des;
    this.rewards.updataMaterials(row.rewards);
  }

  /** A card that is bought meanwhile raises all ghosts, this one too. */
  #followCard(): void {
    const stars = Object.values(ServiceCenter.grabGhostService.getGrabGhostDict());
    // The lowest ghost decides: if all have full star, so has this one, whichever it is. A single
    // ghost raised elsewhere changes nothing here, and an empty dictionary gives Infinity, which
    // does not match either.
    if (Math.min(...stars) === FULL_STAR) this.#draw(FULL_STAR);
  }

  #drawCard(): void {
    this.boxCard.visible = !ServiceCenter.rechargeService.isCloseRecharge();
    this.labelCard.text = LANG('grabGhost.des');
    // The link changes its words for an owner of the card, and #showCard then ignores the tap.
    this.labelLink.text = hasCard() ? LANG('forge.activate') : LANG('grabGhost.gobuydes');
  }

  #showCard(): void {
    const locations = LocationUtil.shared;
    if (!hasCard() && locations.isFunOpened(CARD_FUNCTION))
      locations.showLocationView(Zhizun.ZhizunCardMainView);
  }

  #refresh(): Promise<void> {
    // The setting may be one price or a list of them; wrapping and flattening takes the first in
    // both cases.
    const [price] = [GameConst.grabGhost_refresh_cost].flat();
    return confirmAndPay(LANG('grabGhost.refrshstardes', price.n), price, async () => {
      // The request is sent from the callback, after the player has confirmed and can pay.
      const ghost = await this.whileEnabled(
        ServiceCenter.grabGhostService.huntsRefresh(Number(this.args.uid)),
      );
      // Draws the level from the answer, not an assumed full star; without an answer the picture
      // stays.
      if (ghost) this.#draw(ghost.huntsId);
    });
  }

  async #fight(): Promise<void> {
    // Checked before sending, so a player without hunts gets a tip and no request goes out.
    if (huntsLeft() === 0) {
      Tips.shared.showTips(LANG('arena.battleNumTips'));
      return;
    }
    const hunt = await ServiceCenter.grabGhostService.huntsBattle(Number(this.args.uid));
    // Without an answer the window stays open; playHunt is what closes it.
    if (hunt) await playHunt(hunt);
  }
}

/** The window closes for the fight, so the game scene sees it through. */
async function playHunt({ battle, awards }: msgHunts.SCHuntsBattle): Promise<void> {
  // From here on nothing may depend on the window, which is why this is a plain function that gets
  // battle and awards from the answer.
  LocationUtil.shared.removeLocationView(Activity.GrabGhostInfoView);
  await showFight(GameLayerScript.shared!, { battle, awards });
  // On to the next ghost, as other fights lead back to their window.
  if (!offerCardOnce() && huntsLeft() > 0 && !GameLayerScript.isInWindow)
    ServiceCenter.mainCopyService.dispatchEvent(MainCopyEvents.GhostClick);
}

/** After his first hunt, a player without either card hears of the soaring card. */
function offerCardOnce(): boolean {
  const { playerService, rechargeService } = ServiceCenter;
  // While recharge is closed the hunt is not noted, so the offer can still come after a later one.
  if (playerService.getClientData(ClientDataKey.GrabGhostFirstBattle) || rechargeService.isCloseRecharge())
    return false;
  // Noted before the card checks: a player who needs no offer now is not asked after later hunts
  // either.
  playerService.updateClientData(ClientDataKey.GrabGhostFirstBattle, 'true');
  const actId = ActivityUtil.getAct8Or9ActId();
  if (!actId || hasCard() || ActivityUtil.act8Or9IsActivation()) return false;
  void LocationUtil.shared.showLocationView(Soaring.SoaringBuyView, { actId });
  // True tells playHunt that a window is opening, so it does not call up the next ghost over it.
  return true;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Activity.GrabGhostInfoView]: GhostArgs;
  }
}
